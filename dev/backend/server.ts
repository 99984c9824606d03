/*
 * Joins the services into one function that answers requests. Patterns are parsed once, and all
 * services share one `World`, so a change made by one request is seen by later ones.
 */
import { matchPattern, parsePattern } from './pathPattern';
import { holvern } from './services/holvern';
import { merchantOnboarding } from './services/merchantOnboarding';
import { sarnet } from './services/sarnet';
import { turnmoss } from './services/turnmoss';
import { vuzozu } from './services/vuzozu';
import type { Handler, Server } from './types';
import { World } from './World';

/** One REST service: its answers by "GET apis/...". */
export type Service = (world: World) => Record<string, Handler>;

/**
 * Routes are tried in this order and the first match answers.
 */
const services: Service[] = [sarnet, merchantOnboarding, holvern, turnmoss, vuzozu];

/** A sample backend in its first state. */
export function createServer(): Server {
  const world = new World();
  const routes = services.flatMap((service) =>
    Object.entries(service(world)).map(([path, handler]) => ({ pattern: parsePattern(path), handler })),
  );
  return (request) => {
    for (const { pattern, handler } of routes) {
      const params = matchPattern(pattern, request.method, request.path);
      // A route without parameters matches with an empty object, which is still truthy.
      if (params) {
        return handler({ ...request, params });
      }
    }
    return undefined;
  };
}
