import { describeLeftChanges } from '../../../test/badDays/leftChanges';
import { opens, taps } from '../../../test/badDays/moves';
import { scansWith, typesCode } from '../../../test/badDays/speakerRoads';

describeLeftChanges({
  "a speaker's language changes": {
    moves: [
      opens('SbServiceScanQR'),
      scansWith('SCAN QR', 'Speaker in a store, top'),
      taps('Device Language', 'हिन्दी'),
      taps('REQUEST OTP'),
      typesCode,
      taps('CONFIRM OTP'),
    ],
    request: 'POST apis/meridel/v1/device/sb/flow/language_update/:flowId/confirm',
    told: 'Otp Verified and language change request is successfull',
  },
  "a speaker's pickup is requested": {
    switches: ["Speaker pickup with the merchant's code"],
    moves: [
      opens('SbReversePickup'),
      scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
      taps('Device Status', 'Not working', 'SAVE'),
      taps('CONTINUE'),
      typesCode,
      taps('CONTINUE'),
    ],
    request: 'POST apis/meridel/v2/device/sb/flow/reverse_pickup/:flowId/service/request',
    told: 'The merchant has agreed to the pickup, and it has been requested.',
  },
});
