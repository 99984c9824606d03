/*
 * Raises a lead for the Chai store with a follow-up date, then has the agent take it.
 */
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';

/**
 * The store's name is passed twice, as displayName and within entityMeta, and the entity ID is
 * merchant and store joined by an underscore.
 */
const chai = () => {
  const { merchantId, storeId, name } = remote.world().store(STORES.chai);
  return {
    merchantId,
    storeId,
    displayName: name,
    entityMeta: { entityId: `${merchantId}_${storeId}`, name },
  };
};

/**
 * 86,400,000 ms is 24 hours. The time is worked out at each call, and nothing is picked if no
 * picker is open.
 */
const pickTomorrow = () => settle(() => remote.datePicker()?.pick(new Date(Date.now() + 86_400_000)));

// pickTomorrow stands twice because the follow-up takes two picks. Raising and assigning the lead
// match the same pattern, so they are told apart by their place in the steps.
describeBadDays('a lead is raised and taken', {
  // Of the older service the configuration is asked for only once in the app's life.
  switches: ['Leads of the newer service'],
  steps: [
    opens('GenerateLeadFromStore', chai),
    taps('Product Line', 'Speaker', 'CONFIRM', 'Warm', 'Select Remarks', 'Compares offers', 'CONFIRM'),
    taps('Select Followup Date and Time'),
    pickTomorrow,
    pickTomorrow,
    commit(/instance\/command/, taps('GENERATE LEAD')),
    commit(/instance\/command/, taps('ASSIGN TO ME')),
  ],
  success: 'Follow up: speaker',
});
