import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { choosesSim, SPEAKER_READS, scansWith, thenHappens } from '../../../test/badDays/speakerRoads';

const order = () => ({
  ORDER_ID: 'ORDER-A',
  FLOW_ID: 'ORDER-FLOW-A',
  SKU: 'TQ_2_0',
  merchantId: remote.world().store(STORES.lakshmiFar).merchantId,
  storeId: STORES.lakshmiFar,
});

describeBadDays("a speaker's order is fulfilled", {
  isDeviceFlow: true,
  steps: [
    opens('SbOrderDetails', order),
    commit(/\/init$/, taps('PROCEED')),
    scansWith('SCAN', 'New speaker 2.0, top'),
    scansWith('SCAN', 'New speaker 2.0, bottom'),
    choosesSim,
    scansWith('SCAN', 'New SIM'),
    taps('PROCEED'),
    taps('LED IS BLUE'),
    commit(/\/confirm$/, taps('YES'), thenHappens('The device comes online')),
  ],
  success: /Order Status: IN PROGRESS/,
  reads: SPEAKER_READS,
  exceptions: [
    {
      request: /\/confirm$/,
      allows: ['goes on as after a success'],
      reason: "The order's status decides: the page that follows waits for it, and shows no success.",
    },
  ],
});
