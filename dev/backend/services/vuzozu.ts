import { ok } from '../answers';
import type { Service } from '../server';

/** Support tickets. */
export const vuzozu: Service = (world) => ({
  'POST apis/vuzozu/v1/auth/init': () => ok({ accessToken: world.nextId('ticket-token-') }),
});
