/*
 * Describes two roads of a manager who reviews store photos card by card. One approves and rejects
 * photos of a store; the other rejects a flagged store's photo and goes on to a check-in.
 */
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { MERCHANT_READS } from '../../../test/badDays/merchantMoves';
import { opens, scans, taps } from '../../../test/badDays/moves';
import { commit, inTurn, type Road } from '../../../test/badDays/Road';
import { sampleIds } from '../../../test/storeSteps';

/**
 * Both roads spread this in, so they run as the same role, with the same switch and the same
 * reads.
 */
const REVIEWER: Pick<Road, 'as' | 'switches' | 'reads'> = {
  as: 'Manager',
  switches: ['Photo review card by card'],
  reads: MERCHANT_READS,
};

// The approval and the rejection match the same pattern. Three photos are put off between them, so
// the rejection falls on a later card.
describeBadDays('a manager reviews a store’s photos card by card, and goes on to the next store', {
  ...REVIEWER,
  leadIn: [
    taps(/^view$/i),
    taps('Today', 'This Month', 'APPLY'),
    taps('View List'),
    taps('Sri Balaji Medicals'),
  ],
  steps: [
    taps('Interior Photos'),
    commit(/image-status/, taps('Approve')),
    taps('Do Later', 'Do Later', 'Do Later'),
    taps('Reject', 'Wrong category tags'),
    commit(/image-status/, taps('SUBMIT FEEDBACK')),
  ],
  success: 'Image Rejected',
});

// The agent is moved to the Green Leaf store before its page opens, so that the later check-in
// happens at the place of the scanned store. Check-In and the scan form one commit, since the tap
// alone only leads to the scanner.
describeBadDays('a flagged store falls for its proof, and is checked in', {
  ...REVIEWER,
  leadIn: [
    async () => remote.moveToStore(STORES.greenLeaf),
    opens('StoreDetail', () => ({ merchantInfo: sampleIds('greenLeaf') })),
    taps('Interior Photos'),
  ],
  steps: [
    taps('Reject', 'CBS name does not match'),
    commit(/store\/status/, taps('SUBMIT FEEDBACK')),
    commit(/checkin/, inTurn(taps('Check-In'), scans('Store with pending KYC'))),
  ],
  success: 'Successful Checkin',
  exceptions: [
    {
      request: /store\/status$/,
      allows: ['never shows as done', 'is told to nobody'],
      reason:
        'The store falls by its photo’s verdict. That one is told, and the card goes on to the check-in.',
    },
  ],
});
