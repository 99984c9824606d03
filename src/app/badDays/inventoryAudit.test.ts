/*
 * Describes the two ends of a device audit: the device is confirmed by its typed ID, or marked as
 * lost. Both use the same asset that is due for audit.
 */
import { ASSETS, maskedAssetId } from '../../../dev/backend/topics/inventory/assets';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens, taps, types } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';

// The list is tapped by the masked ID, but the field gets the full one, so the two values are not
// interchangeable.
describeBadDays('a device is audited', {
  steps: [
    taps('Inventory'),
    taps('START NOW'),
    taps(maskedAssetId(ASSETS.dueForAudit), 'ENTER ID MANUALLY'),
    types('Enter Device ID', ASSETS.dueForAudit),
    commit(/claims\/claim$/, taps('VERIFY')),
  ],
  success: /marked successfully audited/,
});

describeBadDays('a device is marked as lost', {
  leadIn: [opens('AuditInventory'), taps(maskedAssetId(ASSETS.dueForAudit))],
  steps: [taps('MARK AS LOST'), commit(/markAsLost/, taps('CONFIRM'))],
  success: 'Device marked as lost!',
});
