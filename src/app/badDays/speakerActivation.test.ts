/*
 * Scans and activates a speaker, once the consent part of the same deployment has been walked.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { moveOf } from '../../../test/badDays/Road';
import { DEPLOYMENT_CONSENT, DEPLOYMENT_DEVICE, SPEAKER_READS } from '../../../test/badDays/speakerRoads';

// moveOf turns the consent steps into bare moves, so their commits belong to the lead-in here.
describeBadDays('a speaker is scanned and activated', {
  isDeviceFlow: true,
  leadIn: DEPLOYMENT_CONSENT.map(moveOf),
  steps: DEPLOYMENT_DEVICE,
  success: /Device activation is successful/,
  reads: SPEAKER_READS,
});
