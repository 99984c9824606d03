/*
 * Walks the KYC screens from end to end against a simulated backend and device, checking requests,
 * routes, toasts and events. The helpers open a store, render one screen with the others reachable
 * from it, and fill in forms as an agent would. The remote control makes endpoints fail, lose an
 * answer or refuse without a message. Store and clock need care: the store is shared between
 * tests, and the success pages move on only when the fake time passes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { KYC_NUMBERS } from '../../../../dev/backend/topics/onboarding/kycAnswers';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { refusedEvents } from '../../../../test/events';
import { enterPasscode } from '../../../../test/onboarding';
import { openStore, storeAt } from '../../../../test/openStore';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, nth, settle, tap, topRouteName } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { UserContext } from '../../../context/UserContext';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { AppStore } from '../../../store/AppStore';
import { closeAllModal, openOTPModal, openSessionExpiredModal } from '../../../store/ModalActions';
import { readText } from '../../../utils/read';
import { updateIDProofImagesList } from '../../onboarding/shared/actions/merchantDocumentActions';
import { loadSelectedBusinessType } from '../../onboarding/shared/actions/merchantKycActions';
import { AddPOADetails } from './addressProof/AddPOADetails';
import { PoBCollectionDocList } from './businessProof/PoBCollectionDocList';
import { PoBDocCollection } from './businessProof/PoBDocCollection';
import { BusinessTypeList } from './businessType/BusinessTypeList';
import { MerchantKycDoclist } from './documents/MerchantKycDoclist';
import { MerchantKycImagelist } from './documents/MerchantKycImagelist';
import { KYCHistoryList } from './history/KYCHistoryList';
import { AddKycDetails } from './kycNumber/AddKycDetails';
import { SuccessPOA, SuccessPOB } from './successPages';

/**
 * These keys name an endpoint to the remote control, both for reading its last request and for
 * making it fail.
 */
const KYC = 'POST apis/merchant-onboarding/v1/merchant/kyc';
const CONSENT = 'POST apis/merchant-onboarding/v1/merchant/kyc/consent';
const MANUAL = 'POST apis/merchant-onboarding/v3/fos-app/merchant/p2p/kyc/manualVerification';
const GST = '29ABCDE1234F1Z5';
/**
 * Months count from zero in a Date, so 4 is May and the screen shows 17-05-1990.
 */
const BORN = new Date(1990, 4, 17);

beforeEach(() => jest.useFakeTimers());
// AppStore outlives a single test, so a dialog left open would still be there in the next one.
afterEach(() => act(async () => void AppStore.dispatch(closeAllModal())));

/**
 * Also passed as others, so that a push from the screen under test reaches a real one. The keys
 * have to match the route names.
 */
const SCREENS = {
  BusinessTypeList,
  AddKycDetails,
  AddPOADetails,
  PoBDocCollection,
  PoBCollectionDocList,
  MerchantKycDoclist,
  MerchantKycImagelist,
  KYCHistoryList,
  SuccessPOA,
  SuccessPOB,
};

/**
 * ServiceOptions lies beneath the screen, which is why a finished flow is expected to leave that
 * route on its own.
 */
const show = async (storeId: string, route: string, params: object = {}) => {
  await openStore(storeId);
  await renderScreen({
    route,
    screen: SCREENS[route as keyof typeof SCREENS],
    others: SCREENS,
    params,
    beneath: [ROUTERS.ServiceOptions],
  });
  await settle();
};

const type = (label: string, text: string) => fireEvent.changeText(screen.getByLabelText(label), text);

const chooseBirthday = async () => {
  await tap('Select date of birth');
  // The picker belongs to the device, so the date is given through the remote control; act lets
  // the resulting state change settle.
  await act(async () => remote.datePicker()?.pick(BORN));
};

const fillPan = async (pan: string) => {
  type('Enter PAN Number', pan);
  type('Enter name..', 'KAVITHA');
  await chooseBirthday();
};

/**
 * Begins at the business type as the flow does. 'Individual' is what later appears as entityType
 * INDIVIDUAL in the requests.
 */
const start = async (storeId: string, params: object = {}) => {
  await show(storeId, ROUTERS.BusinessTypeList, params);
  await tap('Individual');
  await tap('PROCEED');
};

/**
 * The button differs by flow: TAKE A PHOTO in the ordinary KYC, PROCEED in a proof of business.
 */
const photograph = async (documentType: string, button = 'TAKE A PHOTO') => {
  await tap(documentType);
  await tap(button);
};

/**
 * All events as one string, so a leaked value is found in whatever field it sits.
 */
const eventTexts = () => JSON.stringify(remote.events());

describe('the KYC number', () => {
  test('a verified PAN ends an onboarding step on the hub; name and date stay in view over a change of document', async () => {
    await start(storeAt('ACCOUNT_LINKED'));
    // Typed in lower case on purpose: the request below has to carry it in capitals.
    await fillPan('abcde1234f');
    await tap('GST Number');
    await tap('PAN Card');
    expect(screen.getByLabelText('Enter name..')).toHaveDisplayValue('KAVITHA');
    expect(screen.getByText('17-05-1990')).toBeOnTheScreen();
    // The change of document has cleared the number, though name and date are kept, so the form is
    // incomplete until the number is typed again.
    expect(screen.getByText('PROCEED')).toBeDisabled();
    type('Enter PAN Number', 'abcde1234f');
    await tap('PROCEED');
    // The date travels as a string of digits and not in the form shown on the screen.
    expect(remote.lastRequest(KYC)?.body).toMatchObject({
      migrationStep: 'KYC',
      idNumber: 'ABCDE1234F',
      entityType: 'INDIVIDUAL',
      idName: 'KAVITHA',
      dateOfBirth: expect.stringMatching(/^\d+$/),
    });
    // This merchant is not active and no parent screen was given, so BusinessTypeList falls back
    // to ReviewDetails.
    expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions, ROUTERS.ReviewDetails]);
  });

  test('a name mismatch leads to documents, of which a bank proof alone is not enough', async () => {
    await start(STORES.greenLeaf);
    await fillPan(KYC_NUMBERS.nameMismatch);
    await tap('PROCEED');
    // The bank's name for the holder comes with the failed check and is passed on to the document
    // list.
    expect(screen.getByText('Account Holder Name: Kavitha Raj')).toBeOnTheScreen();
    await photograph('Bank Proof');
    expect(screen.getByText('PROCEED')).toBeDisabled();
    await tap('ADD ANOTHER IMAGE');
    await photograph('Trade License');
    await tap('PROCEED');
    // toEqual and not toMatchObject: outside a proof of business the flag is sent as false, not
    // left out.
    expect(remote.lastRequest(MANUAL)?.body).toEqual({
      merchantId: MERCHANTS.greenLeaf,
      pobSubmission: false,
    });
    expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions]);
    // Case is ignored because the name was typed in capitals and came back from the bank in mixed
    // case.
    expect(eventTexts()).not.toMatch(/kavitha|MISMA1234M/i);
  });

  test("a refused consent is asked for again, and the PAN's date does not travel with a licence", async () => {
    await start(storeAt('ACCOUNT_LINKED'));
    await fillPan('ABCDE1234F');
    await tap('Merchant does not have PAN number?');
    // The first consent fails after its passcode, so the agent has to go through proceeding and
    // passcode once more.
    remote.fail(CONSENT);
    await tap('PROCEED');
    await enterPasscode();
    await settle();
    remote.restore(CONSENT);
    await tap('PROCEED');
    await enterPasscode();
    await settle();
    type('Enter driving licence number..', 'KA01-2020');
    // A licence number alone is not enough. The birthday picked for the PAN must not count here,
    // so it has to be chosen again.
    expect(screen.getByText('PROCEED')).toBeDisabled();
    await chooseBirthday();
    await tap('PROCEED');
    expect(remote.lastRequest(KYC)?.body).toMatchObject({ migrationStep: 'CAPTURE_DL' });
    expect(remote.lastRequest(KYC)?.body).not.toHaveProperty('idName');
  });

  test('a consent whose answer was lost counts when the service takes none twice', async () => {
    await start(storeAt('ACCOUNT_LINKED'));
    await tap('Merchant does not have PAN number?');
    // The answer is lost on its way back, so the app cannot tell at first that the consent was
    // recorded.
    remote.loseAnswer(CONSENT);
    await tap('PROCEED');
    await enterPasscode();
    await settle();
    // Copied so that the comparison below is with the toasts of this moment, even if the recorded
    // list grows.
    const toasts = [...remote.toasts()];
    await tap('PROCEED');
    await enterPasscode();
    await settle();
    expect(screen.getByLabelText('Enter driving licence number..')).toBeOnTheScreen();
    // The second attempt adds no toast, as the consent already given is taken as a success.
    expect(remote.toasts()).toEqual(toasts);
  });

  test('the passcode that renews a session opens no consent dialog', async () => {
    await start(STORES.chai);
    await act(async () => {
      // Both dialogs are opened in the store together, as when a session is renewed. The KYC
      // screen must not take that passcode for its own.
      AppStore.dispatch(openSessionExpiredModal());
      AppStore.dispatch(openOTPModal());
    });
    expect(screen.queryByText('Enter Passcode')).toBeNull();
  });

  test('a blurred photo that the agent keeps goes up as the chosen type', async () => {
    await show(STORES.greenLeaf, ROUTERS.MerchantKycDoclist);
    remote.nextPicture({ blurry: true });
    await photograph('Trade License');
    // The upload waits for the agent's decision about the blur, so no event may exist before
    // Ignore is tapped.
    expect(remote.events('UPLOADED_KYC_DOCUMENTS')).toEqual([]);
    await tap('Ignore');
    await settle();
    expect(remote.events('UPLOADED_KYC_DOCUMENTS')[0]?.data).toMatchObject({ type: 'TRADE_LICENSE' });
  });

  test('skipping both number and documents in an onboarding leads to the sticker', async () => {
    await start(storeAt('ACCOUNT_LINKED'));
    // The first tap skips the number and the second, on the document list, the photo.
    await tap('SKIP KYC');
    await tap('SKIP KYC');
    // The flow did not start from ServiceOptions, so skip goes to AddQRPOS instead.
    expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions, ROUTERS.AddQRPOS]);
  });
});

test("an address proof carries only its own document's fields, and nothing of the last merchant", async () => {
  // Leftovers of another merchant are planted here: a business type that must not show up in the
  // request, and an image that must be gone at the end.
  AppStore.dispatch(loadSelectedBusinessType('PARTNERSHIP'));
  AppStore.dispatch(updateIDProofImagesList([{ id: 'last', type: 'COI' }]));
  await show(STORES.chai, ROUTERS.AddPOADetails, { migrationStep: 'POA_KYC' });
  await tap('DL ID');
  // Chosen for the driving licence only; the request for the voter ID must not contain it.
  await chooseBirthday();
  await tap('Voter ID');
  type('Enter VOTER ID', 'ab12');
  // The error is looked for after the field loses focus, with a number that is too short to pass.
  fireEvent(screen.getByLabelText('Enter VOTER ID'), 'blur');
  expect(screen.getByText('Incorrect Voter ID Number')).toBeOnTheScreen();
  type('Enter VOTER ID', 'abc1234567');
  type('Enter name..', 'GANESH');
  await tap('PROCEED');
  // An exact match is what proves the point: neither entityType nor dateOfBirth may be among the
  // fields.
  expect(remote.lastRequest(KYC)?.body).toEqual({
    migrationStep: 'POA_KYC',
    merchantId: MERCHANTS.chai,
    idNumber: 'ABC1234567',
    idType: 'VOTER_ID',
    idName: 'GANESH',
  });
  expect(AppStore.getState().imageList.idProof).toEqual([]);
  expect(screen.getByText('Voter Id is Verified')).toBeOnTheScreen();
  // The success page leaves by itself, so time has to be moved on before the routes are checked.
  await letTimePass(2000);
  expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions]);
});

describe('the proof of business', () => {
  test('a verified GST number completes it, without the PAN holder and without showing in an event', async () => {
    await start(STORES.greenLeaf, { isPoBFlow: true });
    await tap('PAN Card');
    // Filled in and then abandoned for the GST number, to show that none of it reaches the
    // request.
    await fillPan('ABCDE1234F');
    await tap('GST Number');
    type('Enter GST Number', GST);
    await tap('PROCEED');
    // Compared exactly, so an idName or dateOfBirth left over from the PAN would fail the test.
    expect(remote.lastRequest(KYC)?.body).toEqual({
      migrationStep: 'ADD_GST',
      merchantId: MERCHANTS.greenLeaf,
      idNumber: GST,
      entityType: 'INDIVIDUAL',
    });
    expect(screen.getByText('PoB Documents collected successfully.')).toBeOnTheScreen();
    await letTimePass(2000);
    // Checked after the success page has run its time, so that later events are covered as well.
    expect(eventTexts()).not.toContain(GST);
  });

  test('refusals without a message are told, and the flow goes on', async () => {
    // Both services answer, but with success false and no message, so the app has to supply a text
    // of its own.
    remote.answer(KYC, { success: false });
    remote.answer(MANUAL, { success: false });
    await start(STORES.chai, { isPoBFlow: true });
    type('Enter GST Number', GST);
    await tap('PROCEED');
    await photograph('Liquor License', 'PROCEED');
    // More than one PROCEED can be on display, so the last is taken: first the image list's
    // button, then the one in the confirmation that it opens.
    await tap(nth('PROCEED', -1));
    await tap(nth('PROCEED', -1));
    // Exactly two generic errors, one for the refused GST number and one for the refused manual
    // verification.
    expect(remote.toasts()).toEqual(Array(2).fill(getConfigErrorCodeMessage('GENERIC_ERROR')));
    expect(remote.lastRequest(MANUAL)?.body).toMatchObject({ pobSubmission: true });
    // The refused submission still closes the flow, because the image list's callback does not
    // look at the outcome.
    expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions]);
  });

  test('an entitled agent records by passcode that there is none', async () => {
    // Set before the screens are rendered; the declaration that there is no business proof is for
    // agents with this permission.
    UserContext.getInstance().setRolePermissions(['pob_bypass_access']);
    await start(STORES.chai, { isPoBFlow: true });
    await tap("Merchant doesn't have a GSTN");
    await tap('PROCEED');
    // The skipped GST number selects another document list, in which the certificate does not
    // occur.
    expect(screen.queryByText('GST Certificate')).toBeNull();
    await tap("Merchant doesn't have business proof");
    await tap('PROCEED');
    await tap('Cancel');
    // Cancelling takes the tick away again. With no document type selected either, the button is
    // disabled until the declaration is ticked anew.
    expect(screen.getByText('PROCEED')).toBeDisabled();
    await tap("Merchant doesn't have business proof");
    await tap('PROCEED');
    await tap('Proceed');
    // A failure with its own message, which has to reach the event as its error.
    remote.fail(CONSENT, 400, 'X', 'Not now');
    await enterPasscode();
    await settle();
    expect(remote.events('NO_POB_KYC_CONSENT')).toMatchObject([
      { data: { consent: 'FAILED', error: 'Not now' } },
    ]);

    remote.restore(CONSENT);
    // No new tick is needed here: a failed consent leaves the declaration in place, unlike a
    // cancelled one.
    await tap('PROCEED');
    await tap('Proceed');
    await enterPasscode();
    await settle();
    expect(refusedEvents()).toEqual([]);
    expect(remote.lastRequest(CONSENT)?.query).toEqual({
      merchantId: MERCHANTS.chai,
      kycConsentDoc: 'POB_SELF_DECLARATION',
    });
    expect(topRouteName()).toBe(ROUTERS.SuccessPOB);
    // Lets the success page finish its wait within this test.
    await letTimePass(2000);
  });
});

describe('the history', () => {
  test('uploaded documents are sent again; a refusal keeps the screen', async () => {
    await show(STORES.greenLeaf, ROUTERS.KYCHistoryList);
    // The first submission is made to fail; that the dialog can be opened again afterwards shows
    // that the screen has stayed.
    remote.fail(MANUAL);
    await tap('RESUBMIT KYC');
    await tap('SUBMIT');
    remote.restore(MANUAL);
    await tap('RESUBMIT KYC');
    await tap('SUBMIT');
    expect(remote.events('KYC_RESUBMITTED').map(({ data }) => readText(data, 'status'))).toEqual([
      'FAILED',
      'SUCCESS',
    ]);
    // Without a pobSubmission field, as the history passes no options to the manual submission.
    expect(remote.lastRequest(MANUAL)?.body).toEqual({ merchantId: MERCHANTS.greenLeaf });
    expect(openRouteNames()).toEqual([ROUTERS.ServiceOptions]);
  });

  test('a refusal without a message is told, and a new KYC can still be started', async () => {
    remote.answer('POST apis/merchant-onboarding/v3/fos-app/merchant/kyc/history', { success: false });
    await show(STORES.greenLeaf, ROUTERS.KYCHistoryList, { impsAllowed: true });
    expect(remote.toasts()).toEqual([getConfigErrorCodeMessage('GENERIC_ERROR')]);
    // A failed load leaves no images to send, while starting a new KYC does not depend on the
    // history.
    expect(screen.getByText('RESUBMIT KYC')).toBeDisabled();
    await tap('PROCEED');
    expect(topRouteName()).toBe(ROUTERS.AddAccountDetails);
  });
});
