/*
 * Plays the setup of autopay for a speaker. A setup request stores a pending mandate and ties it
 * to the outcome of the next payment; the app then either waits for that outcome through poll/init
 * or asks for the status with its countdown. A mandate leaves PENDING once, by approval, refusal,
 * timeout or a newer setup for the same device, and keeps that result.
 */
import { deploymentSettings } from '../../../../src/constants/deploymentSettings';
import { failure, ok, Refusal, textField } from '../../answers';
import type { Topic } from '../../types';
import { state, type World } from '../../world/World';
import { nextPayment } from '../payments/paymentsTopic';

/** One QR code that was shown to a merchant. */
export interface Mandate {
  /**
   * Sent to the app as globalRefId; the later requests name the mandate by it.
   */
  referenceId: string;
  merchantId: string;
  productId: string;
  state: 'PENDING' | 'SUCCESS' | 'FAILED';
  /** Counts from the first question about its status. */
  failsAt?: number;
  /**
   * Resolves when the payment's outcome has been applied, for a refusal as well as an approval. It
   * carries no value: the result is read from the state.
   */
  answered: Promise<void>;
}

const TIME_TO_APPROVE_MS = 30_000;

export const mandatesOf = state((): Mandate[] => []);

/**
 * A flag for one use: the outside action sets it and the next setup clears it.
 */
const serviceOf = state(() => ({ refusesNext: false }));

/**
 * Throws the refusal, so that the handlers can use the mandate without a check of their own.
 */
const mandateOf = (world: World, referenceId: unknown): Mandate => {
  const mandate = mandatesOf(world).find((known) => known.referenceId === referenceId);
  if (!mandate) throw new Refusal(failure(404, 'MANDATE_NOT_FOUND', 'There is no such mandate'));
  return mandate;
};

/**
 * The first outcome stands. An approval that comes after the timeout changes nothing.
 */
const settle = (mandate: Mandate, isApproved: boolean): void => {
  if (mandate.state === 'PENDING') mandate.state = isApproved ? 'SUCCESS' : 'FAILED';
};

/** The autopay mandates of speakers: one for each merchant and device. */
export const mandatesTopic: Topic = {
  answers: (world) => ({
    'POST apis/ombrile/v1/mandate/setup': (request) => {
      const { merchantId } = world.merchant(textField(request, 'merchantId'));
      const productId = textField(request, 'productId');
      // Cleared before the refusal goes out, so a second try gets through. Earlier mandates are
      // left as they were.
      if (serviceOf(world).refusesNext) {
        serviceOf(world).refusesNext = false;
        return failure(400, 'SUBSCRIPTION_NOT_FOUND', 'This device has no subscription');
      }
      // Merchant and product must both match: another device of the same merchant has its own
      // mandate.
      const earlier = mandatesOf(world).filter(
        (known) => known.merchantId === merchantId && known.productId === productId,
      );
      if (earlier.some((known) => known.state === 'SUCCESS')) {
        return failure(400, 'MANDATE_EXIST_FOR_CONTEXT', 'Autopay is already set up for this device');
      }
      // None of these has succeeded. Failing those still pending leaves the new mandate as the
      // only one that can be approved for this device.
      for (const known of earlier) settle(known, false);

      const referenceId = world.nextId('MANDATE');
      // The callback names a constant declared on the next line. That works because a promise runs
      // its callbacks only after the current code has finished.
      const answered = nextPayment(world).then((isApproved) => settle(mandate, isApproved));
      const mandate: Mandate = { referenceId, merchantId, productId, state: 'PENDING', answered };
      mandatesOf(world).push(mandate);
      const intentUrl = `upi://mandate?pa=autopay@${deploymentSettings.PAYMENT_HANDLE_SUFFIXES[0]}&tr=${referenceId}`;
      return ok({ intentUrl, globalRefId: referenceId });
    },
    'POST apis/ombrile/v1/mandate/referenceId/:referenceId/poll/init': async ({ params }) => {
      const mandate = mandateOf(world, params.referenceId);
      // The state is read after the wait and decides the answer, not the payment itself: a mandate
      // that had timed out before the approval is still declined.
      await mandate.answered;
      return mandate.state === 'SUCCESS'
        ? ok()
        : failure(400, 'MANDATE_DECLINED', 'The bank has declined the mandate');
    },
    'POST apis/ombrile/v1/mandate/referenceId/:referenceId/status': ({ params }) => {
      const mandate = mandateOf(world, params.referenceId);
      // Only the first question sets the deadline, 30 seconds ahead; later ones keep it.
      mandate.failsAt ??= Date.now() + TIME_TO_APPROVE_MS;
      // Starts at 30000. Asked again 29.2 seconds later it is 800, and a mandate still pending
      // fails in this very answer, with an eta of 0.
      const etaTillFailure = mandate.failsAt - Date.now();
      // The app counts in whole seconds, and asks within the last one.
      if (etaTillFailure < 1000) settle(mandate, false);
      return ok({
        mandateSetupState: mandate.state,
        etaTillFailure: mandate.state === 'PENDING' ? etaTillFailure : 0,
      });
    },
  }),
  outside: {
    'The next mandate is refused for good': (world) => {
      serviceOf(world).refusesNext = true;
      return 'The next mandate will find no subscription.';
    },
  },
  switches: {
    'Page about autopay before the mandate': {
      appConfig: { generalConfig: { UPI_MANDATE_INFO_LINK: 'https://www.zorvane.example/about-autopay' } },
    },
  },
};
