import { ok } from '../answers';
import type { Service } from '../server';

export const sarnet: Service = () => ({
  'GET apis/sarnet/v1/user/permissions': () => ok([]),
});
