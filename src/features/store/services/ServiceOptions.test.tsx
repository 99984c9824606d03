/*
 * Drives the rendered service menu with the backend, the host and the clock under the test's
 * control. A case usually calls open, which makes a store current, lays the menu over the
 * dashboard and the store page, and lets waiting answers land. Results are read from the route on
 * top, the texts on screen and the requests sent, above all whether a passcode was asked for. The
 * session timer is shared with the screen, so starting it before open normally unlocks the current
 * store's rows without a passcode.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { launchPayload, remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import {
  enterSamplePasscode,
  sampleIds,
  startAsAgent,
  storeSettings,
  withAnswers,
} from '../../../../test/storeSteps';
import { ServiceConfig } from '../../../config/families/ServiceConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { refresh } from '../../../navigation/navigationActions';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { parseNotification } from '../../../routing/parseNotification';
import { redirectNotification } from '../../../routing/redirectNotification';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { openOTPModal, openSessionExpiredModal } from '../../../store/ModalActions';
import {
  makeMerchantCurrent,
  makeStoreCurrent,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { ServiceOptions } from './ServiceOptions';

const MERCHANT = 'POST apis/merchant-onboarding/v2/merchants/:merchantId';
const STORE = 'GET apis/merchant-onboarding/v2/fos-app/service/merchants/:merchantId/store/:storeId';
const ELIGIBILITY =
  'GET apis/merchant-onboarding/v1/address/merchant/:merchantId/store/:storeId/update/eligibility';
const SEND = 'POST apis/merchant-onboarding/v3/fos-app/otp/send';
const SECTOR = 'GET apis/merchant-onboarding/v1/users/validate/sector';
const lakshmi = sampleIds('lakshmi');
const timer = new TimerDataProvider();

/**
 * Params are spread after the default parent, so a case can replace parentScreen or add
 * merchantData. The ids only set the current store; when merchantData names another, the menu
 * serves that one.
 */
const open = async (ids = lakshmi, params: object = {}) => {
  AppStore.dispatch(makeMerchantCurrent(ids.merchantId));
  AppStore.dispatch(makeStoreCurrent(ids.storeId));
  await renderScreen({
    route: ROUTERS.ServiceOptions,
    screen: ServiceOptions,
    params: { parentScreen: ROUTERS.StoreDetail, ...params },
    beneath: [ROUTERS.ZubDashboard, ROUTERS.StoreDetail],
  });
  await withAnswers();
};

beforeEach(async () => {
  await startAsAgent();
  // An allowed address is the default, because a failed answer would turn the address header into
  // the eligibility check.
  remote.answer(ELIGIBILITY, { success: true, data: { workflowAllowed: true, addressUpdateAllowed: true } });
});

it('keeps its rows locked until the merchant’s passcode is verified', async () => {
  await open();
  await press('Manage Store Display Name');
  expect(topRouteName()).toBe(ROUTERS.ServiceOptions);

  await press('GENERATE PASSCODE');
  await enterSamplePasscode();
  expect(remote.lastRequest(SEND)?.body).toEqual({ phoneNumber: '9845012345', profileType: 'SERVICER' });
  expect(screen.queryByText('GENERATE PASSCODE')).toBeNull();
  await press('Manage Store Display Name');
  expect(topRouteName()).toBe(ROUTERS.StoreNameUpdate);
});

it('offers nothing until the merchant has answered', async () => {
  const merchant = remote.hold(MERCHANT);
  await open();
  expect(screen.queryByText('Manage Store Details')).toBeNull();
  expect(screen.getByLabelText('GENERATE PASSCODE')).toBeDisabled();
  await withAnswers(() => merchant.answer());
  expect(screen.getByText('Lakshmi Provision Store')).toBeOnTheScreen();
});

// Both cases start from the dashboard, the store page and the menu. A named parent takes away just
// the menu; an empty one takes the store page with it and leaves the dashboard.
it.each([
  ['StoreDetail', ['ZubDashboard', 'StoreDetail']],
  ['', ['ZubDashboard']],
])('without the merchant it is left: parent "%s"', async (parentScreen, routes) => {
  remote.fail(MERCHANT);
  await open(lakshmi, { parentScreen });
  expect(remote.toasts()).toEqual(['Internal server error. Please try again.']);
  expect(openRouteNames()).toEqual(routes);
});

// A failed merchant load normally closes the menu. Once the agent has gone back, it must not close
// the store page as well, and a late passcode failure must not move it either.
it.each([MERCHANT, SEND])('a late failure of %s moves no other screen', async (path) => {
  const held = remote.hold(path);
  await open();
  await press('GENERATE PASSCODE');
  await withAnswers(remote.pressBack);
  await withAnswers(() => held.answer({ success: false }, 500));
  expect(topRouteName()).toBe(ROUTERS.StoreDetail);
});

it('services the store that it is given, without the last merchant’s name or session', async () => {
  // The earlier merchant leaves a named record and a running session behind. The store request
  // fails, so nothing replaces that record, and the header has to turn it down by its store id.
  AppStore.dispatch(
    loadCurrentStoreDetails({ storeDetails: { ...lakshmi, displayName: 'Lakshmi Provision Store' } }),
  );
  remote.fail(STORE);
  timer.startTimer();
  await open(lakshmi, {
    merchantData: sampleIds('chai'),
    parentScreen: 'PosAddressDetails',
    serviceToOpen: 'Manage Address',
  });
  expect(screen.queryByText('Lakshmi Provision Store')).toBeNull();
  // The timer was running, yet a passcode goes to the other merchant's number: a session does not
  // carry over to a new store.
  expect(remote.lastRequest(SEND)?.body).toMatchObject({ phoneNumber: '9900034567' });

  await enterSamplePasscode();
  // The passcode releases the service that the menu was opened for, and parentScreen is handed on
  // as successNavigation. The menu stays below, as the step back shows.
  expect(topRoute()).toEqual({ name: 'AddAddress', params: { successNavigation: 'PosAddressDetails' } });
  expect(AppStore.getState().currentMerchantDetails.currentStoreId).toBe(STORES.chai);
  await withAnswers(NavigationHelper.goBack);
  expect(topRouteName()).toBe(ROUTERS.ServiceOptions);
});

it('opens the address framework without a passcode, once the eligibility is known', async () => {
  storeSettings(ServiceConfig.clazz.getInstance(), { enableAddressFramework: true });
  remote.fail(ELIGIBILITY);
  await open();
  remote.answer(ELIGIBILITY, {
    success: true,
    data: { workflowAllowed: true, addressUpdateAllowed: false, ineligibilityReason: 'Too far' },
  });
  await press('Click to check address update eligibilty');
  // The same header, which takes a second press within a second for a double tap.
  await withAnswers();
  // The argument is read through the new spy, which still asks the real clock; from then on time
  // stands one second later, past the double-tap limit.
  const clock = jest.spyOn(Date, 'now').mockReturnValue(Date.now() + 1000);
  await withAnswers(() => fireEvent.press(screen.getAllByText('Manage Address')[0] ?? screen.root));
  clock.mockRestore();
  expect(topRoute()).toMatchObject({
    name: 'addressCorrection',
    params: { ...lakshmi, addressUpdateAllowed: false, ineligibilityReason: 'Too far' },
  });
  expect(remote.requests(SEND)).toEqual([]);
});

it('starts the KYC upgrade, and loads again when the host returns', async () => {
  timer.startTimer();
  await open();
  await press('KYC Servicing');
  expect(remote.calls('ZorvaneVerified.startKyc')).toEqual([
    [
      'MERCHANT_ONBOARDING_VERIFICATION',
      expect.any(String),
      'zub',
      lakshmi.merchantId,
      'ServiceOptions',
      JSON.stringify({ merchantId: lakshmi.merchantId, currentStoreId: lakshmi.storeId }),
    ],
  ]);
  // Nothing takes the focus from the menu here, so the changed param alone has to make it load
  // again.
  await withAnswers(() => refresh({ refresh: 'new' }));
  expect(screen.getByText('In progress')).toBeOnTheScreen();
});

// The same refusal is told apart by its status: 200 is a verdict on the sector and puts up the
// warning, while 500 is a failure that says nothing of the sector.
it.each([
  [200, true],
  [500, false],
])('a "no" with status %s on the sector warns: %s', async (status, warns) => {
  remote.fail(SECTOR, status);
  await open();
  expect(screen.queryByText('Outside Sector') !== null).toBe(warns);
});

it('leaves the renewal of a session to that session’s own modal', async () => {
  await open();
  await withAnswers(() => [AppStore.dispatch(openSessionExpiredModal()), AppStore.dispatch(openOTPModal())]);
  expect(screen.queryByText('Enter Passcode')).toBeNull();
});

it('asks before it ends the session, and has the store page load again', async () => {
  timer.startTimer();
  await open();
  fireEvent.press(screen.getByLabelText('Close'));
  await press('EXIT');
  expect(timer.isTimerRunning()).toBe(false);
  expect(topRoute()).toEqual({
    name: 'StoreDetail',
    params: { isRefresh: expect.any(Date), merchantInfo: lakshmi },
  });
});

// A case gives the merchant's fields, the text pressed and the route then on top; ServiceOptions
// means that the press led nowhere. With kycState UPLOADED the KYC row reads "Merchant KYC" and is
// disabled, while its status still leads to the history. A manual submission takes the press from
// that status and from the PoB row.
it.each([
  [{ kycState: 'PENDING' }, 'Complete Merchant KYC', 'AddAccountDetails'],
  [{ kycState: 'PENDING', impsAllowed: false }, 'Complete Merchant KYC', 'BusinessTypeList'],
  [{ kycState: 'UPLOADED' }, 'Merchant KYC', 'ServiceOptions'],
  [{ kycState: 'UPLOADED' }, 'RESUBMIT KYC', 'KYCHistoryList'],
  [{ kycState: 'UPLOADED', manualKycSubmitted: 'MANUAL_KYC_SUBMITTED' }, 'RESUBMIT KYC', 'ServiceOptions'],
  [{ poakycRequired: true }, 'Address Verification', 'AddPOADetails'],
  [{ pobkycCollectionRequired: true }, 'PoB Collection', 'BusinessTypeList'],
  [
    { pobkycCollectionRequired: true, manualKycSubmitted: 'MANUAL_KYC_SUBMITTED' },
    'PoB Collection',
    'ServiceOptions',
  ],
  [{}, 'QC / OQC Image Upload', 'ImageUploadCategories'],
  [{}, 'Manage QR Codes', 'AddQRPOS'],
])('for a merchant with %j, "%s" ends on %s', async (fields, text, route) => {
  remote.answer(MERCHANT, {
    success: true,
    data: { merchantId: MERCHANTS.greenLeaf, impsAllowed: true, ...fields },
  });
  timer.startTimer();
  await open(sampleIds('greenLeaf'));
  expect(screen.queryByText('KYC Servicing')).toBeNull();
  await press(text);
  expect(topRouteName()).toBe(route);
});

it('opens no service for a push, and keeps its ids within their steps of the path', async () => {
  // Unencoded, the slash would add a step to the path and the question mark would start a query;
  // M/1? has to arrive as M%2F1%3F.
  remote.answer(MERCHANT, { success: true, data: { merchantId: 'M/1?', phoneNumber: '9845012345' } });
  await renderScreen({ route: START });
  const params = {
    merchantData: { merchantId: 'M/1?', storeId: STORES.chai },
    serviceToOpen: 'Manage Address',
  };
  await withAnswers(() =>
    redirectNotification(parseNotification(launchPayload({ key: 'ServiceOptions', params }))),
  );
  expect(await screen.findByText('Manage Store Details')).toBeOnTheScreen();
  expect(remote.lastRequest(ELIGIBILITY)?.path).toContain('/M%2F1%3F/');
  // A service to open would have asked for a passcode first, so no request shows that the push's
  // service was dropped.
  expect(remote.requests(SEND)).toEqual([]);
});

it('hands the service that it was opened for to no merchant that a push names later', async () => {
  // While the eligibility fails, the first menu sends no passcode for its waiting service. Once it
  // is restored, a service that leaked into the second merchant's menu would send one, and the
  // last check would catch it.
  remote.fail(ELIGIBILITY);
  await open(lakshmi, { merchantData: lakshmi, serviceToOpen: 'Manage Address' });
  remote.restore(ELIGIBILITY);
  const params = { merchantData: sampleIds('chai') };
  await withAnswers(() =>
    redirectNotification(parseNotification(launchPayload({ key: 'ServiceOptions', params }))),
  );
  expect(await screen.findByText('Chai Katta')).toBeOnTheScreen();
  await withAnswers();
  expect(remote.requests(SEND)).toEqual([]);
});

it('leaves the record of a store above alone when its own comes late', async () => {
  // The menu's own store request is held while a screen above makes another store current. The
  // late answer must not overwrite the record loaded for that store.
  const held = remote.hold(STORE);
  await open();
  await withAnswers(() => {
    NavigationHelper.push(ROUTERS.MerchantSearch);
    AppStore.dispatch(makeStoreCurrent(STORES.chai));
    AppStore.dispatch(loadCurrentStoreDetails({ storeDetails: sampleIds('chai') }));
  });
  await withAnswers(() => held.answer());
  expect(AppStore.getState().storeDetails.storeDetails).toEqual(sampleIds('chai'));
});
