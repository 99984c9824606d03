/*
 * Covers what an agent is told about speaker and card machine work left before the answer. Some
 * cases spell out their moves; others start from a shared road, whose steps moveOf turns into
 * moves, and cut it short or add to its end. Switches set the flow for a case, so the same opening
 * screen can lead to different requests.
 */
import { MERCHANTS, STORES } from '../../../dev/backend/world/sampleMerchants';
import { describeLeftChanges, SAVED } from '../../../test/badDays/leftChanges';
import { happens, opens, taps } from '../../../test/badDays/moves';
import { moveOf } from '../../../test/badDays/Road';
import {
  FULFILMENT,
  PAID_JOURNEY_REPLACEMENT,
  REPLACEMENT_OLD_DEVICE,
  scansWith,
  takesPhoto,
  typesCode,
} from '../../../test/badDays/speakerRoads';
import { pressAny } from '../../../test/badDays/walk';
import { letTimePass } from '../../../test/steps';
import { payloadBuilder } from '../../routing/payloadBuilder';

/**
 * Shared by the direct pickup, the pickup placed as an order and the pickup for a replacement:
 * three different requests that should read the same to the agent.
 */
const PICKUP_REQUESTED = 'The merchant has agreed to the pickup, and it has been requested.';

// The replacement case takes steps 0 to 4 of its road, so a step put in among them shifts where
// the case stops. The ordered speaker adds YES and an event to a full road; there the device
// coming online, not a tap, is the last move before the confirmation. The new speaker's journey
// lets 60,000 milliseconds, one minute, pass before LED IS BLUE is tapped. Two cases share the
// order request and two the confirm request, each with its own text, so the moves and switches
// tell them apart.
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
    told: PICKUP_REQUESTED,
  },
  "a speaker's pickup is ordered": {
    moves: [
      opens('SbReversePickup'),
      scansWith('SCAN DEVICE QR', 'Speaker in a store, top'),
      taps('Device Status', 'Not working', 'SAVE', 'CONTINUE'),
      taps('SIM*', 'DEVICE*', 'CHARGER', 'CONTINUE', 'PROCEED'),
      takesPhoto('store front photo'),
      takesPhoto('device front photo'),
      taps('CONTINUE'),
    ],
    request: 'POST apis/cadra/v2/checkout/product/order/init',
    told: PICKUP_REQUESTED,
  },
  'the pickup for a replacement is requested': {
    moves: REPLACEMENT_OLD_DEVICE.slice(0, 5).map(moveOf),
    request: 'POST apis/meridel/v1/device/sb/flow/device_replacement/:flowId/service/request',
    told: PICKUP_REQUESTED,
  },
  'an ordered speaker is placed': {
    moves: [...FULFILMENT.map(moveOf), taps('YES'), happens('The device comes online')],
    request: 'POST apis/meridel/v1/device/pre_fulfillment/zub/:flowId/confirm',
    told: 'The speaker has been confirmed. Check later whether its order is complete.',
  },
  'a journey takes a card machine back': {
    switches: ['Device journeys in place of the older flows'],
    moves: [
      opens('DevicesInitLanding', () =>
        payloadBuilder('PosCancelScanQR', { merchantId: MERCHANTS.balaji, storeId: STORES.balaji }),
      ),
      scansWith('SCAN DEVICE QR', 'Card machine in a store'),
      taps('Reason for pickup', 'Not working', 'SAVE', 'CONTINUE'),
      taps('Screen: Minor damage', 'Body: No damage', 'CONTINUE'),
      // The question's button has the same text as the step's.
      () => pressAny(/^CONTINUE$/),
      taps('Continue'),
      taps('Add device front photo', 'Add store front photo', 'CONTINUE'),
      taps('DEVICE*', 'CHARGER', 'SIM*', 'CONTINUE'),
    ],
    request: 'POST apis/cadra/v2/checkout/product/order/init',
    told: 'Your order is placed.',
  },
  'a journey places a new speaker': {
    switches: ['Device journeys in place of the older flows'],
    moves: [
      ...PAID_JOURNEY_REPLACEMENT,
      taps('CONFIRM', 'CONFIRM'),
      scansWith('SCAN QR', 'New speaker, top'),
      scansWith('SCAN QR', 'New speaker, bottom'),
      taps(/^Select New or Existing SIM/, 'Use Existing SIM card', 'Confirm', 'CONTINUE'),
      () => letTimePass(60_000),
      taps('LED IS BLUE'),
      happens('The device comes online'),
    ],
    request: 'POST apis/meridel/v1/device/pre_fulfillment/zub/:flowId/confirm',
    told: SAVED,
  },
});
