import { matchPattern, parsePattern } from './pathPattern';
import { sarnet } from './services/sarnet';
import type { Handler, Server } from './types';

/** One service of the sample backend: what it answers, by "GET apis/...". Its state lives as long as the server. */
export type Service = () => Record<string, Handler>;

const services: Service[] = [sarnet];

/** A fresh sample backend in its first state. */
export function createServer(): Server {
  const routes = services.flatMap((service) =>
    Object.entries(service()).map(([path, handler]) => ({ pattern: parsePattern(path), handler })),
  );
  return (request) => {
    for (const { pattern, handler } of routes) {
      const params = matchPattern(pattern, request.method, request.path);
      if (params) {
        return handler({ ...request, params });
      }
    }
    return undefined;
  };
}
