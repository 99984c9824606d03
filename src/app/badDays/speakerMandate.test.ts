/*
 * Sets up autopay for a new speaker by opening the setup page and letting the merchant pay.
 */
import { DEVICES } from '../../../dev/backend/world/devices';
import { MERCHANTS } from '../../../dev/backend/world/sampleMerchants';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { opens } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { thenHappens } from '../../../test/badDays/speakerRoads';

const speaker = () => ({ deviceId: DEVICES.newSpeaker, merchantInfo: { merchantId: MERCHANTS.chai } });

// Opening the page is itself the committed move, as no tap is needed to send the setup. Success
// takes either text, so a mandate that already exists counts as done too.
describeBadDays("autopay is set up after a speaker's fee", {
  isDeviceFlow: true,
  steps: [commit(/mandate\/setup/, opens('MandateSetupInit', speaker), thenHappens('The merchant pays'))],
  success: /Autopay Mandate setup is completed successfully|mandate already exists/,
});
