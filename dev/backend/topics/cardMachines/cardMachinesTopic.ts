/*
 * Joins the answers for selling, taking back and connecting card machines into one topic.
 * Connecting works on a list of tills computed from the card machines in the store; verifying a
 * till records its id for this world, and the list leaves out recorded ids the next time it is
 * asked for.
 */
import { field, ok } from '../../answers';
import type { Service, Topic } from '../../types';
import { state } from '../../world/World';
import { refuse } from '../devices/workflows';
import { cancellationAnswers } from './cancellationAnswers';
import { saleAnswers } from './saleAnswers';

/**
 * Also shown among the topic's codes, so the value displayed and the value checked cannot drift
 * apart.
 */
const DEMO_DIGITS = '4321';

/**
 * Holds till ids, not serial numbers, so the two tills of one machine are verified separately.
 */
const verifiedTerminalsOf = state(() => new Set<string>());

/** A store with a card machine has two tills to connect; one that is verified leaves the list. */
const billingAnswers: Service = (world) => ({
  'GET apis/tms/v2/onboarding/:merchantId/:storeId/integration': ({ params }) => {
    const { merchantId, storeId } = world.store(params.storeId);
    // A machine with serial number S1 gives S1T1 with BILL01 and S1T2 with BILL02. A store without
    // a card machine gets an empty list.
    const terminals = world.devices
      .filter((device) => device.kind === 'CARD_MACHINE' && device.storeId === storeId)
      .flatMap(({ serialNumber }) =>
        [1, 2].map((till) => ({ zqTerminalId: `${serialNumber}T${till}`, providerId: `BILL0${till}` })),
      );
    return ok({
      merchantId,
      storeId,
      zqContact: { phone: '08000000001', email: 'pos-help@zorvane.example' },
      providerContact: { phone: '08000000002', email: 'help@billing.example' },
      terminals: terminals.filter(({ zqTerminalId }) => !verifiedTerminalsOf(world).has(zqTerminalId)),
    });
  },
  'POST apis/tms/v2/onboarding/:merchantId/:terminalId/integration/verify': (request) => {
    // The comparison is strict, so the digits must arrive as a string; the number 4321 would be
    // refused.
    if (field(request, 'last4Digit') !== DEMO_DIGITS)
      refuse('NO_SUCH_TRANSACTION', 'No transaction ends in these digits');
    // The id from the path must equal a zqTerminalId of the list for the till to disappear from
    // it. Verifying it twice changes nothing, as this is a set.
    verifiedTerminalsOf(world).add(request.params.terminalId ?? '');
    return ok();
  },
});

export const cardMachinesTopic: Topic = {
  // If two of these groups define the same key, the later one wins.
  answers: (world) => ({ ...saleAnswers(world), ...cancellationAnswers(world), ...billingAnswers(world) }),
  codes: { 'Card machines': { 'Card machine: last digits of the demo transaction': DEMO_DIGITS } },
  settings: { appConfig: { generalConfig: { POS_CANCELLATION_ENTRY: true } } },
  switches: {
    'Card machine sales are closed': { PosConfig: { isPosSaleAllowed: false } },
    'A card machine’s vendor checks the position': { RnAppPrefs: { killSwitchPosLocationValidation: false } },
  },
};
