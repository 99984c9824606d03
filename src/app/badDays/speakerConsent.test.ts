/*
 * Walks the consent part of a speaker's deployment, which other roads use as their lead-in, up to
 * the fourth step.
 */
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { DEPLOYMENT_CONSENT, SPEAKER_READS } from '../../../test/badDays/speakerRoads';

describeBadDays("a speaker's plan is chosen, and the merchant agrees", {
  isDeviceFlow: true,
  steps: DEPLOYMENT_CONSENT,
  success: /^Step 4: /,
  reads: SPEAKER_READS,
});
