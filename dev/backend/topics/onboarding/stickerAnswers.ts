/*
 * Answers the requests that tie a QR code to a store and that add or remove those who are notified
 * of its payments. Assigning runs through a row of checks before it changes the code, then moves
 * the merchant's stage on. Adding a receiver takes two requests: one sends a passcode to the end
 * point, the next must bring back its token and the passcode. Receivers are kept as bare end
 * points on the code and become records in the answers.
 */
import { calculateDistance } from '../../../../src/device/distance';
import { readRecord } from '../../../../src/utils/read';
import { failure, field, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest, Service } from '../../types';
import type { World } from '../../world/World';
import { state } from '../../world/World';
import { refusePasscode, sendPasscode } from '../passcodes/passcodes';
import { advanceStage, qrRecordsOf, readPlace, receiverRecord } from './records';

/**
 * The limit itself still passes, because the check asks for more than this distance: 200 metres is
 * accepted, 201 is refused.
 */
const AT_THE_STORE_METRES = 200;

/** The competitors' codes that agents have found, as they were reported. */
export const competitorCodesOf = state((): unknown[] => []);

/**
 * The refusals come in a fixed order: unknown code, disabled code, code of another store, then
 * distance. Nothing is changed until they have all been passed, so a refused request leaves code
 * and merchant as they were.
 */
function assign(world: World, request: ServerRequest): ServerAnswer {
  const sticker = world.qrCodes.find(({ qrCodeId }) => qrCodeId === request.params.code);
  const store = world.store(field(request, 'storeId'));
  const merchant = world.merchant(store.merchantId);
  if (!sticker) return failure(400, 'INVALID_QRCODE_ID', 'No such code');
  if (!sticker.isEnabled) return failure(400, 'DISABLED_QR_CODE', 'The code is disabled');
  // A code that already belongs to this same store goes through, so a repeated assignment
  // succeeds.
  if (sticker.storeId && sticker.storeId !== store.storeId)
    return failure(400, 'QR_ALREADY_ASSIGNED', 'The code is in use');
  // A request with a merchant token skips the distance check; without one, the coordinates in the
  // body are measured against the store's place.
  if (
    !request.merchantToken &&
    calculateDistance(readPlace(request.body), store.place) > AT_THE_STORE_METRES
  ) {
    return failure(400, 'LOCATION_CHECK_FAILED_OTP_ENABLED', 'You are not at the store');
  }
  // Skipped for a repeated assignment, which keeps the terminal id and the receivers that were
  // added since.
  if (!sticker.storeId) {
    Object.assign(sticker, {
      storeId: store.storeId,
      terminalId: world.nextId('T'),
      receivers: [merchant.phoneNumber],
    });
  }
  // Merchants at other stages, such as active ones who get a further code, stay where they are.
  advanceStage(merchant, ['VERIFICATION_CALLBACK_PROCESSED', 'ACCOUNT_LINKED', 'ID_PROOF_ADDED'], 'MAPPED');
  return ok(receiverRecord(merchant.phoneNumber));
}

/** The stickers of a store, and who is told of their payments. */
export const stickerAnswers: Service = (world) => ({
  'POST apis/merchant-onboarding/v3/fos-app/QR_CODE/:code/assign': (request) => assign(world, request),
  'GET apis/merchant-onboarding/v3/fos-app/service/merchant/qrcode': ({ query }) =>
    ok(qrRecordsOf(world, [world.store(query.storeId)])),
  'POST apis/merchant-onboarding/v4/fos-app/otp/send': (request) =>
    ok(sendPasscode(world, textField(request, 'endPoint'))),
  'POST apis/merchant-onboarding/v4/fos-app/QR_CODE/:code/notification': (request) => {
    const { receivers } = world.qrCode(request.params.code);
    const endPoint = textField(request, 'endPoint');
    // `refusePasscode` looks for the receiver under `phoneNumber`, whereas this request names it
    // `endPoint`; the copy carries it under both names and leaves the original request alone.
    const refusal = refusePasscode(world, {
      ...request,
      body: { ...readRecord(request, 'body'), phoneNumber: endPoint },
    });
    if (refusal) return refusal;
    // Checked after the passcode, so a duplicate is reported just to those who have given a valid
    // one.
    if (receivers.includes(endPoint))
      return failure(400, 'NOTIFICATION_RECEIVER_ALREADY_EXISTS', 'Listed already');
    receivers.push(endPoint);
    return ok(receiverRecord(endPoint));
  },
  'PUT apis/merchant-onboarding/v3/fos-app/QR_CODE/:code/notification/deactivate': (request) => {
    const sticker = world.qrCode(request.params.code);
    // Records are not stored, so the id is rebuilt from each end point and compared. An id that
    // matches none leaves the receivers as they are, and the answer is still a success.
    sticker.receivers = sticker.receivers.filter(
      (endPoint) => receiverRecord(endPoint).id !== field(request, 'id'),
    );
    return ok();
  },
  'POST apis/merchant-onboarding/v3/fos-app/qrcode/addQrDetails': () => ok(),
  'POST apis/merchant-onboarding/v1/fos-app/competitor/qrcode': ({ body }) => {
    competitorCodesOf(world).push(body);
    return ok();
  },
});
