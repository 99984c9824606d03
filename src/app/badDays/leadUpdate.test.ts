/*
 * Opens a lead from a task, marks it as not interested with a comment, and names the request that
 * saves the update.
 */
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

/**
 * Builds the route's parameters from the sample world's first LEAD task. The entity ID joins
 * merchant and store with an underscore: merchant M1 and store S1 give "M1_S1".
 */
const openLead = () => {
  const lead = remote.world().tasks.find(({ taskType }) => taskType === 'LEAD');
  return {
    taskInstanceId: lead?.taskInstanceId,
    taskType: 'LEAD',
    desc: 'Card machine',
    entityMeta: { entityId: `${remote.world().store(lead?.storeId ?? '').merchantId}_${lead?.storeId}` },
  };
};

describeBadDays('a lead is updated', {
  steps: [
    opens('UpdateLeadFromTask', openLead),
    taps('Not interested'),
    types(/^Max/, 'Took it from the bank'),
    taps('Send comment'),
    commit(/instance\/meta/, taps('UPDATE')),
  ],
  success: /Lead Updated successfully/,
});
