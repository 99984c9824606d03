import { stickerText } from '../../world/merchants';
import { state, type World } from '../../world/World';
import { nextPayment } from '../payments/paymentsTopic';
import type { Workflow } from './workflows';
import { refuse } from './workflows';

/** How long a payment stays open after the app has first asked for its status. */
export const PAYMENT_GRACE_MS = 30_000;

interface Payment {
  upiIntent: string;
  status: 'OPEN' | 'PAID' | 'FAILED';
  /** Resolves when the merchant has paid, or the payment has failed. */
  outcome: Promise<void>;
  failsAt?: number;
}

/** The fee of a workflow, in paise, and the newest attempt to pay it. Each flow names these states in its own words. */
export interface DeviceOrder {
  amount: number;
  payment?: Payment;
}

/** By the id of the workflow. */
export const deviceOrdersOf = state(() => new Map<string, DeviceOrder>());

/** A workflow has one order, however often it is asked for. */
export function createDeviceOrder(world: World, { id }: Workflow, amount: number): void {
  if (!deviceOrdersOf(world).has(id)) deviceOrdersOf(world).set(id, { amount });
}

export const deviceOrderOf = (world: World, { id }: Workflow): DeviceOrder =>
  deviceOrdersOf(world).get(id) ?? refuse('STEP_OUT_OF_ORDER', 'The order comes first');

/** Gives the text of the QR code. Refused while an earlier payment is open, and after one was paid. */
export function startPayment(world: World, order: DeviceOrder, onPaid: () => void): string {
  if (order.payment?.status === 'PAID') refuse('TRANSACTION_CANNOT_BE_INITIATED', 'The order is paid');
  if (order.payment?.status === 'OPEN') refuse('ANOTHER_TRANSACTION_IN_PROGRESS', 'A payment is under way');
  const payment: Payment = {
    upiIntent: `${stickerText('devicefees')}&am=${order.amount / 100}&tr=${world.nextId('TX')}`,
    status: 'OPEN',
    outcome: nextPayment(world).then((isPaid) => {
      if (payment.status !== 'OPEN') return;
      payment.status = isPaid ? 'PAID' : 'FAILED';
      if (isPaid) onPaid();
    }),
  };
  order.payment = payment;
  return payment.upiIntent;
}

/** For a long poll: returns once the fee is paid. */
export async function awaitPayment({ payment }: DeviceOrder): Promise<void> {
  await payment?.outcome;
  if (payment?.status !== 'PAID') refuse('PAYMENT_FAILED', 'The payment has failed');
}

export function paymentStatus({ payment }: DeviceOrder): {
  status: Payment['status'] | 'NONE';
  etaTillFailure: number;
} {
  if (payment?.status !== 'OPEN') return { status: payment?.status ?? 'NONE', etaTillFailure: 0 };
  payment.failsAt ??= Date.now() + PAYMENT_GRACE_MS;
  const etaTillFailure = payment.failsAt - Date.now();
  // The app counts in whole seconds, and asks when less than one is left.
  if (etaTillFailure < 1000) payment.status = 'FAILED';
  return { status: payment.status, etaTillFailure: Math.max(0, etaTillFailure) };
}
