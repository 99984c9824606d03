import { failure, Refusal } from '../../answers';
import { state, type World } from '../../world/World';
import { settlePickup } from '../devices/pickupSteps';
import { refuse, workflowsOf } from '../devices/workflows';
import { nextPayment } from '../payments/paymentsTopic';

/** A service that a merchant pays for, from its creation to the outcome of its payment. */
export interface Checkout {
  /** Also called the service request id. */
  workflowId: string;
  /** "REGISTRATION" has plans with a setup fee; every other type has one fee. */
  serviceType: string;
  merchantId: string;
  storeId: string;
  orderReferenceId: string;
  /** The status is asked for by this id, also under the name `fulfilmentId`. */
  fulfilmentReferenceId: string;
  /** The plan or fee as the app sent it back. */
  selected?: unknown;
  /** Absent until the order has been started. */
  paymentStatus?: 'PENDING' | 'SUCCESS' | 'FAILED';
  answered?: Promise<void>;
  /** For a service that ends with its fee. */
  onPaid?: () => void;
}

export const checkoutsOf = state((): Checkout[] => []);

export function openCheckout(world: World, serviceType: string, storeId: unknown): Checkout {
  const store = world.store(storeId);
  const checkout = {
    workflowId: world.nextId('WORKFLOW'),
    serviceType,
    merchantId: store.merchantId,
    storeId: store.storeId,
    orderReferenceId: world.nextId('ORDER'),
    fulfilmentReferenceId: world.nextId('FULFILMENT'),
  };
  checkoutsOf(world).push(checkout);
  return checkout;
}

export function checkoutBy(
  world: World,
  id: 'workflowId' | 'fulfilmentReferenceId',
  value: unknown,
): Checkout {
  const checkout = checkoutsOf(world).find((known) => known[id] === value);
  if (!checkout) throw new Refusal(failure(404, 'CHECKOUT_NOT_FOUND', 'There is no such checkout'));
  return checkout;
}

/** A payment that is still open stays the same one, so that no second start can charge twice. */
export function startPayment(world: World, checkout: Checkout): void {
  if (checkout.paymentStatus === 'SUCCESS')
    throw new Refusal(failure(400, 'ALREADY_PAID', 'This order has been paid'));
  if (checkout.paymentStatus === 'PENDING') return;
  checkout.paymentStatus = 'PENDING';
  checkout.answered = nextPayment(world).then((isPaid) => {
    checkout.paymentStatus = isPaid ? 'SUCCESS' : 'FAILED';
    if (isPaid) checkout.onPaid?.();
  });
}

/** A pickup's fee is taken from the merchant's next settlement, once the service has recorded the pickup. */
export function startSettlement(world: World, checkout: Checkout): void {
  if (checkout.paymentStatus)
    throw new Refusal(failure(400, 'ORDER_EXISTS', 'The fee has been ordered already'));
  const pickup = workflowsOf(world).get(checkout.workflowId);
  if (!pickup?.done.has('items') || !pickup.done.has('image_upload'))
    refuse('STEP_OUT_OF_ORDER', 'The items and the photos come first');
  checkout.paymentStatus = 'PENDING';
  checkout.answered = settlePickup(world, pickup).then((isRecorded) => {
    checkout.paymentStatus = isRecorded ? 'SUCCESS' : 'FAILED';
  });
}

/** A new device has still to be brought; any other service is settled with its fee. */
export function fulfilmentStatusOf({ paymentStatus, serviceType }: Checkout): string {
  if (paymentStatus === 'SUCCESS') return serviceType === 'REGISTRATION' ? 'IN_PROGRESS' : 'CONFIRMED';
  return paymentStatus === 'FAILED' ? 'FAILED' : 'CREATED';
}
