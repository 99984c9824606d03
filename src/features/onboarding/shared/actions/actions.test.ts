/*
 * Runs the onboarding actions against the real store, with a scripted service behind them, and
 * checks what reaches the store, the callbacks and the agent's toasts. Much of it concerns order
 * and failure: answers that come after the agent has moved on, ended sessions, callbacks that
 * throw, and refusals. `remote` scripts an answer, holds it back or makes it fail, and afterwards
 * tells what was sent and shown. The tests share one store, so each begins from a reset with the
 * same merchant resumed.
 */
import { KYC_NUMBERS } from '../../../../../dev/backend/topics/onboarding/kycAnswers';
import { MERCHANTS, STICKERS, STORES } from '../../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../../dev/host/remoteControl';
import { FOS } from '../../../../../test/onboarding';
import { RnAppPrefsConfig } from '../../../../config/families/rnAppPrefs/RnAppPrefsConfig';
import { MerchantContext } from '../../../../context/MerchantContext';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { TimerDataProvider } from '../../../../session/TimerDataProvider';
import type { AppThunk } from '../../../../store/AppStore';
import { AppStore } from '../../../../store/AppStore';
import { FORGET_AGENT } from '../../../../store/rootReducer';
import { currentMerchant } from '../../storeReaders';
import { loadCurrentAddressDetails, makeStoreCurrent, resumeMerchant } from './currentMerchantSetters';
import { getMerchantBranding, getMerchantDetails, WHOLE_MERCHANT } from './getMerchantDetails';
import {
  getDocumentList,
  reloadDocumentList,
  updateBrandingImagesList,
  uploadDocuments,
} from './merchantDocumentActions';
import { addMerchantKyc, getKYCHistory } from './merchantKycActions';
import { getMerchantList, getMerchantOnboardedCount } from './merchantListActions';
import { addNewQRPOS, removeNotification } from './qrCodeActions';
import { getStoreAssignedQRsDetails, getStoreDetails } from './storeActions';

/**
 * getState is called anew wherever a result is read, since a state object taken earlier does not
 * follow later changes.
 */
const { dispatch, getState } = AppStore;
const MERCHANT = 'POST apis/merchant-onboarding/v2/merchants/:id';
const { lakshmi: merchantId } = MERCHANTS;
const { lakshmi: storeId } = STORES;

beforeEach(() => {
  // The reset comes first; in the other order it could undo the choice of merchant.
  dispatch({ type: FORGET_AGENT });
  dispatch(resumeMerchant(merchantId));
});

describe('the merchant record', () => {
  test('is built from the answer; what the answer lacks stays', async () => {
    // Gives the store a city that the answer below lacks: its address is empty, so the city has to
    // survive.
    dispatch(loadCurrentAddressDetails({ city: 'Mysuru' }));
    const data = {
      merchantId,
      superCategory: 'FOOD_AND_GROCERY',
      address: {},
      pennyStatusError: { code: 'INVALID_IFSC' },
      kycWorkflowError: {},
    };
    remote.answer(MERCHANT, { success: true, data });
    await dispatch(getMerchantDetails(merchantId, {}));
    // A missing category is null in merchantDetails but empty text in categoryDetails, which the
    // cards show. FOOD_AND_GROCERY is turned into readable words. A known error code gets its
    // configured message, and an error without a code gets the general one.
    expect(currentMerchant()).toMatchObject({
      merchantDetails: {
        category: null,
        pennyStatusMeta: { errorMsg: getConfigErrorCodeMessage('INVALID_IFSC') },
        kycWorkflowErrorMeta: { errorMsg: 'Something went wrong. Please try again' },
      },
      categoryDetails: { superCategory: 'Food And Grocery', category: '' },
      addressDetails: { city: 'Mysuru' },
    });
    expect(getState().ajaxStatus.state).toBe('completed');
  });

  // With no store selected the merchant's own first store in the sample becomes current, with its
  // 2 codes; a selected store wins over it, and this one has none.
  test.each([
    [undefined, storeId, 2],
    [STORES.lakshmiFar, STORES.lakshmiFar, 0],
  ])('with the selected store %s makes %s current and lists %i codes', async (selected, current, codes) => {
    await dispatch(getMerchantDetails(merchantId, WHOLE_MERCHANT, undefined, selected));
    // The current store is held both in the store's state and in MerchantContext, and the two must
    // agree.
    expect([currentMerchant().currentStoreId, MerchantContext.getStoreId()]).toEqual([current, current]);
    expect(getState().currentMerchantQRDetails.qrCode).toHaveLength(codes);
  });
});

// Each action is wrapped in a function, so that it is created inside the test, after the reset,
// and not while the table is being built.
test.each<[string, string, () => AppThunk<Promise<unknown>>]>([
  ['the merchant', MERCHANT, () => getMerchantDetails(merchantId, WHOLE_MERCHANT)],
  ['the summary', `GET ${FOS}/documents/summary/:id`, () => getMerchantBranding(merchantId, storeId)],
  [
    'the KYC history',
    `POST ${FOS}/merchant/kyc/history`,
    () => getKYCHistory({ merchantType: '', merchantId, storeId }),
  ],
  [
    'the stickers',
    `GET ${FOS}/service/merchant/qrcode`,
    () => getStoreAssignedQRsDetails(storeId, merchantId),
  ],
  [
    'the photos',
    `GET ${FOS}/documents/list-document/:id`,
    () => reloadDocumentList(merchantId, 'BRAND_IMAGE', storeId),
  ],
])(
  '%s, answered after the agent has turned to another merchant, changes nothing',
  async (_what, path, action) => {
    // The answer is held before the request goes out, so that it cannot arrive before the switch
    // to the other merchant.
    const held = remote.hold(path);
    const reading = dispatch(action());
    dispatch(resumeMerchant(MERCHANTS.chai));
    // The snapshot is taken after the switch, so any difference found later comes from the late
    // answer. ajaxStatus is left out because the request's end is meant to change it; it is
    // checked separately, so that no request stays marked as running.
    const { ajaxStatus: _running, ...before } = getState();
    held.answer();
    await reading;
    const { ajaxStatus, ...after } = getState();
    expect(after).toEqual(before);
    expect(ajaxStatus.state).not.toBe('inprogress');
  },
);

// The merchant is the same in both cases, so comparing merchants alone would let the second answer
// through: the store has to match as well. Choosing the same store again, as in the first case,
// must not discard the answer.
test.each([
  ['stayed at their store', storeId, 1],
  ["turned to the merchant's other store", STORES.lakshmiFar, 0],
])('of stickers answered after the agent has %s (%s), %i are listed', async (_case, current, listed) => {
  dispatch(makeStoreCurrent(storeId));
  const held = remote.hold(`GET ${FOS}/service/merchant/qrcode`);
  const reading = dispatch(getStoreAssignedQRsDetails(storeId, merchantId));
  dispatch(makeStoreCurrent(current));
  held.answer();
  await reading;
  expect(getState().currentMerchantQRDetails.qrCode).toHaveLength(listed);
});

test("a sticker's text cannot lead the request elsewhere", async () => {
  // The slashes, the question mark and the hash are percent-encoded, so the whole text stays one
  // segment of the path; unencoded, "/../" would change the path and "?" would begin a query.
  await dispatch(addNewQRPOS('QR_CODE', 'a/../b?c#', { merchantId, storeId, psp: 'zvn' }, []));
  expect(remote.lastRequest()?.record.subUrl).toBe(`${FOS}/QR_CODE/a%2F..%2Fb%3Fc%23/assign`);
});

// A verified number calls back with true alone. An unverified one brings the message and the name
// on record, and a mismatched name brings an empty message, the name and the failed response, from
// which a caller can tell the cases apart.
test.each([
  ['ABCDE1234F', [true]],
  [KYC_NUMBERS.unverified, [false, 'Merchant KYC document submitted successfully', 'Lakshmi Devi']],
  [KYC_NUMBERS.nameMismatch, [false, '', 'Lakshmi Devi', expect.objectContaining({ statusCode: 400 })]],
])('the KYC number %s calls back %j', async (idNumber, outcome) => {
  const callback = jest.fn();
  await dispatch(addMerchantKyc({ merchantId, idNumber }, callback));
  // Comparing the whole list of calls also proves that the callback ran exactly once.
  expect(callback.mock.calls).toEqual([outcome]);
});

test('an ended session reaches no callback, but ends the request and the timer', async () => {
  const callback = jest.fn();
  // The timer has to be running first, or its end could not be seen.
  new TimerDataProvider().startTimer();
  remote.fail(MERCHANT, 400, 'SMS_VERIFICATION_EXPIRED');
  await dispatch(getMerchantDetails(merchantId, {}, callback));
  expect(callback).not.toHaveBeenCalled();
  expect(remote.toasts()).toEqual(['Timer ended']);
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  // The status is completed and not error: an ended session is dealt with by the toast and the
  // stopped timer, and leaves nothing for the screen to handle.
  expect(getState().ajaxStatus.state).toBe('completed');
});

test('a callback that throws is reported; only the document list rejects with it', async () => {
  const broken = () => {
    throw new Error('broken');
  };
  // This promise resolves although the callback threw; the failure shows only in ajaxStatus and in
  // the report.
  await dispatch(getStoreDetails(storeId, merchantId, broken));
  expect(getState().ajaxStatus.state).toBe('error');
  // Whoever dispatches getDocumentList has to be ready for a rejection. The error is reported here
  // too, under the action's own tag.
  await expect(
    dispatch(getDocumentList(merchantId, 'QR_CODE', 'category=QR_CODE', storeId, broken)),
  ).rejects.toThrow('broken');
  expect(remote.calls('ExceptionLogger.captureException').map(([tag]) => tag)).toEqual([
    '_getStoreDetails',
    '_getDocumentList',
  ]);
});

test('a removed receiver leaves the list as the callback has left it', async () => {
  const list = [{ name: STICKERS.lakshmi, notificationList: [{ id: 'r1' }] }];
  // The callback removes the receiver from the very list that was passed in, so the store has to
  // end up with the emptied notificationList and not with the list as it was at the call.
  await dispatch(
    removeNotification('QR_CODE', { id: 'r1' }, list, STICKERS.lakshmi, () =>
      list[0]?.notificationList.pop(),
    ),
  );
  expect(getState().currentMerchantQRDetails.qrCode).toEqual([
    { name: STICKERS.lakshmi, notificationList: [] },
  ]);
  expect(remote.toasts()).toEqual(['Notification Receiver deleted successfully']);
});

test('photos are grouped in the order in which their types first occur', () => {
  // The two exterior photos are not neighbours, yet they form one group in first place. A type
  // without a known heading keeps its photo, in a group whose headerName is undefined.
  const documents = ['EXTERIOR_PHOTOS', 'INTERIOR_PHOTOS', 'EXTERIOR_PHOTOS', 'ODD'].map((type) => ({
    type,
  }));
  expect(
    updateBrandingImagesList(documents).brandingList.map(({ headerName, images }) => [
      headerName,
      images.length,
    ]),
  ).toEqual([
    ['Shop Images: Exterior', 2],
    ['Shop Images: Interior', 1],
    [undefined, 1],
  ]);
});

test("the agent's merchants are listed and counted, and a refusal empties both", async () => {
  // Dated now, so that the merchant falls under today's count.
  remote.world().merchant(merchantId).createdAt = Date.now();
  const read = async () => {
    await dispatch(getMerchantList());
    await dispatch(getMerchantOnboardedCount());
    return getState().merchantList;
  };
  // Reading successfully first matters: it fills the list and the count, so that the empty values
  // after the refusals show a clearing and not merely the initial state.
  const { merchantList, merchantCountDetails } = await read();
  expect(merchantList).toContainEqual(expect.objectContaining({ merchantId }));
  expect(merchantCountDetails.today).toBeGreaterThan(0);

  remote.fail(`GET ${FOS}/merchants`, 500);
  remote.fail(`GET ${FOS}/merchants/count`, 500);
  expect(await read()).toMatchObject({ merchantList: [], merchantCountDetails: { today: 0 } });
  // Two requests failed, but the agent sees a single toast.
  expect(remote.toasts()).toHaveLength(1);
});

test('a photo that has no position is not sent, and the agent hears why', async () => {
  // The configuration and the failing position are both set up before the upload, which asks for
  // the position before it sends anything.
  await RnAppPrefsConfig.clazz.getInstance().Config.setTo({ locationErrorConfig: { killSwitchOff: true } });
  remote.failPosition(3);
  const photo = { path: 'file:///photo.jpg', type: 'image/jpeg', fileName: 'photo.jpg' };
  await dispatch(uploadDocuments(photo, merchantId, 'QR_CODE', 'QR_CODE', storeId));
  expect(remote.requests()).toEqual([]);
  expect(remote.toasts()).toEqual(['Error while capturing location, please retry again']);
});

test('a sticker refused with status 200 is reported as refused', async () => {
  const callback = jest.fn();
  // The HTTP status says nothing of the refusal; only `success` in the body does. The callback
  // gets false together with the whole result, and StageStepsProvider relies on that pair to show
  // the failure to the agent.
  remote.answer(`POST ${FOS}/QR_CODE/:code/assign`, { success: false });
  await dispatch(addNewQRPOS('QR_CODE', 'Q1', { merchantId, storeId, psp: 'zvn' }, [], callback));
  expect(callback.mock.calls).toEqual([[false, expect.objectContaining({ data: { success: false } })]]);
});
