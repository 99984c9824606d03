import type { Topic } from '../../types';
import { Wait } from '../../Wait';
import { state, type World } from '../../world/World';

const paymentOf = state(() => new Wait<boolean>());

/** For every fee and mandate: true when the merchant pays, false when the payment fails. */
export const nextPayment = (world: World): Promise<boolean> => paymentOf(world).next();

export const paymentsTopic: Topic = {
  outside: {
    'The merchant pays': (world) => (paymentOf(world).end(true) ? 'The merchant has paid.' : undefined),
    'The payment fails': (world) => (paymentOf(world).end(false) ? 'The payment has failed.' : undefined),
  },
};
