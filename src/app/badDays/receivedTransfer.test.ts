/*
 * Covers transfer requests from both ends: the agent approves one colleague's request and rejects
 * another's, then puts together an own request and cancels it. Both roads end on an empty list,
 * which shows that nothing stayed open.
 */
import { ASSETS, maskedAssetId } from '../../../dev/backend/topics/inventory/assets';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, scans, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The list is opened a third time after both decisions. The success text depends on both Meera's
// and Vikram's requests having left it.
describeBadDays('the requests of colleagues are decided', {
  // The audit's offer lies over the dashboard.
  leadIn: [taps('Inventory', 'Close')],
  steps: [
    taps('Requests Received'),
    taps('Meera Kulkarni'),
    taps('I consent to give the above mentioned items to the requestor.'),
    commit(/transfer\/approve/, taps('ACCEPT')),
    taps('OK', 'Close'),
    taps('Requests Received'),
    taps('Vikram Rao'),
    commit(/transfer\/reject/, taps('REJECT')),
    taps('Close'),
    taps('Requests Received'),
  ],
  success: 'You have no pending requests',
});

// One speaker is added by typed ID and another by scan, then the typed one is removed, so the
// request still holds a device when it is submitted. The removal is labelled with the masked ID,
// although the full one was typed. After the cancellation the sent list is opened again to see it
// empty.
describeBadDays('a request for devices is put together, and taken back', {
  leadIn: [
    opens('InventoryDashboard'),
    taps('Close', 'Receive Inventory'),
    types('Enter agent phone number', '9876500101'),
    taps('PROCEED', 'Tonquil', 'PROCEED'),
  ],
  steps: [
    taps('ENTER ID MANUALLY'),
    types('Enter the Device ID', ASSETS.colleaguesSpeaker),
    commit(/transfer\/add-asset/, taps('ADD')),
    commit(/transfer\/add-asset/, scans('Inventory: Arjun’s other speaker')),
    taps('PROCEED'),
    commit(
      /transfer\/remove-asset/,
      taps(`Remove ${maskedAssetId(ASSETS.colleaguesSpeaker)}`, 'YES, REMOVE'),
    ),
    commit(/transfer\/submit/, taps('REQUEST TRANSFER')),
    taps('OK', 'Close'),
    taps('Requests Sent'),
    taps('Arjun Reddy'),
    commit(/transfer\/reject/, taps('CANCEL REQUEST')),
    taps('Close'),
    taps('Requests Sent'),
  ],
  success: 'You have no pending requests',
});
