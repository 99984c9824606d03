import type { FlowRole, PayloadRule, SceneRecord } from './routeRecords';

/* What the lines of the route groups say of their routes, beside the screen. */

type RouteFacts = Pick<SceneRecord, 'payloadRule' | 'flowRole' | 'isBehindPasscode'>;

let routes = new Map<unknown, RouteFacts>();

/** The navigator hands in its routes when it is built, so that no route can be open without its rules. */
export const registerRoutes = (records: readonly ({ key: string } & RouteFacts)[]): void => {
  routes = new Map(records.map((record) => [record.key, record]));
};

export const payloadRuleOf = (route: unknown): PayloadRule => routes.get(route)?.payloadRule ?? {};

export const flowRoleOf = (route: string): FlowRole => routes.get(route)?.flowRole ?? 'outside';

export const isBehindPasscode = (route: string): boolean => routes.get(route)?.isBehindPasscode ?? false;
