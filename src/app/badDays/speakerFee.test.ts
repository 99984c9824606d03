/*
 * Pays a speaker's fee as the last of three deployment parts.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { moveOf } from '../../../test/badDays/Road';
import {
  DEPLOYMENT_CONSENT,
  DEPLOYMENT_DEVICE,
  DEPLOYMENT_FEE,
  SPEAKER_READS,
} from '../../../test/badDays/speakerRoads';

// Consent and device come first, in that order, as bare moves. The commits under test are those of
// DEPLOYMENT_FEE.
describeBadDays("a speaker's fee is paid", {
  isDeviceFlow: true,
  leadIn: [...DEPLOYMENT_CONSENT, ...DEPLOYMENT_DEVICE].map(moveOf),
  steps: DEPLOYMENT_FEE,
  success: /Payment is successful/,
  reads: SPEAKER_READS,
});
