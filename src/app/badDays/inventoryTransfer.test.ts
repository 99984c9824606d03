/*
 * Covers both sides of a device transfer: an agent asks a colleague for a speaker, and an agent
 * approves a request that was received.
 */
import { TRANSFERS } from '../../../dev/backend/topics/inventory/transfers';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, scans, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// Two requests are named. The first, transfer/init, goes out at the PROCEED before the scan, and
// transfer/submit goes out at the end, once the scanned speaker is in the request.
describeBadDays('a colleague is asked for a device', {
  leadIn: [opens('ReceiveInventory'), types('Enter agent phone number', '9876500101')],
  steps: [
    taps('PROCEED'),
    taps('Tonquil'),
    commit(/transfer\/init/, taps('PROCEED')),
    scans('Inventory: Arjun’s speaker'),
    taps('PROCEED'),
    commit(/transfer\/submit/, taps('REQUEST TRANSFER')),
  ],
  success: 'Please ask Arjun Reddy to approve the transfer request',
  exceptions: [
    {
      request: /transfer\/init/,
      allows: ['goes on as after a success'],
      reason:
        'The scanner’s own screen opens the request, and shows a failure with RETRY in place of the camera.',
    },
  ],
});

// The request's details are opened directly by ID, with the type that marks it as a received one.
// The consent is tapped before ACCEPT.
describeBadDays('devices are handed over', {
  steps: [
    opens('TransferRequestDetails', () => ({
      requestId: TRANSFERS.fromTeamLead,
      requestType: 'receivedTransferRequests',
    })),
    taps('I consent to give the above mentioned items to the requestor.'),
    commit(/transfer\/approve/, taps('ACCEPT')),
  ],
  success: 'Inventory transfer successful!',
});
