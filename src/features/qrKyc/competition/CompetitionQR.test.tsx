/*
 * Drives the competitor QR screen through a simulated backend and device, and checks what is sent,
 * which toasts appear and which routes stay open. Each test first calls show, which makes a store
 * current, turns location on and renders the screen, and then scan, which feeds in one UPI code.
 * The code is the same every time, so a second scan within a visit is a duplicate.
 */
import { act } from '@testing-library/react-native';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openStore, storeAt } from '../../../../test/openStore';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, settle, topRoute } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { enableLocation } from '../../../device/locationActions';
import { AppStore } from '../../../store/AppStore';
import { getObjectValue } from '../../../utils/object';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { merchantFacts } from '../merchantFacts';
import { CompetitionQR } from './CompetitionQR';

const REPORT = 'POST apis/merchant-onboarding/v1/fos-app/competitor/qrcode';

beforeEach(() => jest.useFakeTimers());

/**
 * The store must be opened before rendering, because the provider reads the merchant and store ids
 * once, in its constructor. The StoreDetail route beneath gives the screen somewhere to return to.
 */
const show = async (storeId: string, params: object = {}) => {
  await openStore(storeId);
  await AppStore.dispatch(enableLocation());
  await renderScreen({
    route: ROUTERS.CompetitionQR,
    screen: CompetitionQR,
    params,
    beneath: [ROUTERS.StoreDetail],
  });
};

const scan = async () => {
  await settle();
  // Asserting true stops the test at the scan itself, rather than later at a missing toast or
  // request.
  await act(async () => expect(remote.scan('upi://pay?pa=shop@other&pn=OtherPay')).toBe(true));
  await settle();
};

test("a code is reported once a visit, measured against this store and not the last page's", async () => {
  // A store page record with coordinates but a foreign storeId. storePoint has to pass over it and
  // measure against the chai store instead.
  AppStore.dispatch(
    loadCurrentStoreDetails({ storeDetails: { storeId: 'LAST', latitude: 28.6, longitude: 77.2 } }),
  );
  await show(STORES.chai);
  await scan();
  // The scanner closes on each result, so a second scan needs it reopened through the add row.
  await press('ADD ANOTHER QR CODE');
  await scan();
  // Two toasts but one request: the second scan finds shop@other already in the list and stops
  // before reporting.
  expect(remote.toasts()).toEqual(['QR Added', 'QR Already Added']);
  expect(remote.requests(REPORT).map(({ body }) => body)).toMatchObject([
    { storeId: STORES.chai, providerName: 'OtherPay', vpa: 'shop@other' },
  ]);
  await press('PROCEED');
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
});

test("at the merchant's other store nothing is sent", async () => {
  await show(STORES.lakshmiFar);
  await scan();
  // Answers the dialog that a failed radius check raises, which comes before any report is made.
  await press('OK');
  expect(remote.requests(REPORT)).toEqual([]);
});

test('after an activation the checklist opens once, and leads home without the merchant', async () => {
  await show(storeAt('QR_DOC_ADDED'), { parentScreen: ROUTERS.ZubDashboard });
  await scan();
  // Both presses arrive before the first has finished leaving, so the isLeaving guard must drop
  // the second; otherwise the survey would open twice.
  await act(async () => {
    remote.pressBack();
    remote.pressBack();
  });
  await settle();
  expect(remote.events('TURNMOSS_SURVEY_OPENED')).toHaveLength(1);
  // The handler travels in the survey's route params, so the test can call it directly as the
  // survey's way back.
  const backHandler = getObjectValue(topRoute()?.params, 'backHandler') as () => void;
  await act(async () => backHandler());
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
  expect(merchantFacts().merchantId).toBe('');
});

test('a link that names the add-store flow leaves a way out', async () => {
  // Stands for a link that can carry text but no function. The typeof check must reject the string
  // and let the normal way out run.
  await show(STORES.chai, { addStoreFlow: true, submitAddedCompetitionQR: 'from a link' });
  await scan();
  await press('PROCEED');
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail]);
});
