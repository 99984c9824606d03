/*
 * Runs the store page through its tasks against a simulated backend and device: loading, becoming
 * the current store, going back, checking in, rejecting, adding a store and leading on to other
 * screens. The large block runs each of its cases for both versions of the page, which differ in
 * the endpoint of the record and in a few results marked by isV2. Cases usually shape the answers
 * or settings, open the page, press something and then read routes, requests, toasts or the app's
 * state. Two tests after the block cover the rule for "Add Store" and a change of version while
 * the page is open.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import {
  MERCHANTS,
  STICKERS,
  STORE_WITHOUT_PHOTOS,
  STORES,
} from '../../../../dev/backend/world/sampleMerchants';
import { KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { closeErrorModal, shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import {
  enterSamplePasscode,
  sampleIds,
  startAsAgent,
  storeSettings,
  withAnswers,
} from '../../../../test/storeSteps';
import { StoreServiceConfig } from '../../../config/families/StoreServiceConfig';
import { StoreConfig } from '../../../config/families/storeDetails/StoreConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { UserContext } from '../../../context/UserContext';
import { refresh } from '../../../navigation/navigationActions';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { closeOTPModal } from '../../../store/ModalActions';
import {
  loadCurrentMerchantBankDetails,
  makeMerchantCurrent,
  makeStoreCurrent,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { ImageApprovalsController } from '../../storeImages/shared/ImageApprovalsController';
import { requestMerchantPasscode } from '../requestMerchantPasscode';
import { entityIdOf } from '../shared/StoreDetailsNetworkHelper';
import { addStoreCTACheck } from './addStoreCTACheck';
import { StoreDetailsContainer } from './StoreDetailsContainer';

const CHECK_IN = 'POST apis/merchant-onboarding/v3/fos-app/checkin/servicer';
const REJECT = 'PUT apis/merchant-onboarding/v3/merchants/store/status';
const STATS = 'GET apis/holvern/v1/task/stats/:id';
const lakshmi = sampleIds('lakshmi');

/**
 * A function, because the state has to be read afresh after each action; a value kept from earlier
 * would not show the change.
 */
const current = () => AppStore.getState().currentMerchantDetails;

beforeEach(startAsAgent);

// The endpoint is part of the table, so counting requests to STORE also proves that the right
// version was loaded.
describe.each([
  ['v1', 'GET apis/sarnet/v1/merchantDetails/merchants/:merchantId/:storeId'],
  ['v2', 'GET apis/vuld-merchant/v2/merchant/:merchantId/:storeId'],
])('page %s', (version, STORE) => {
  const isV2 = version === 'v2';
  // The settings are stored before rendering, so the page begins in the wanted version. The case's
  // own settings are spread last and win. Of the two routes beneath, MerchantsServiceSearch is
  // directly under the page, which is where a plain step back leads.
  const open = async (merchantInfo: unknown = lakshmi, settings = {}, params = {}) => {
    storeSettings(StoreConfig.clazz.getInstance(), { storeDetailsv2Enabled: isV2, ...settings });
    await renderScreen({
      route: ROUTERS.StoreDetail,
      screen: StoreDetailsContainer,
      params: { merchantInfo, ...params },
      beneath: [ROUTERS.MerchantListing, ROUTERS.MerchantsServiceSearch],
    });
    await withAnswers();
  };
  // The button comes first because the scanner has to be open before a code can be delivered to
  // it.
  const checkInWith = async (code: string) => {
    await press('Check In');
    await withAnswers(() => remote.scanCode(code));
  };

  it('makes its store current, without anything of the last merchant', async () => {
    // Another merchant with bank details is made current first, so the last check shows that they
    // were really cleared and not just never set.
    AppStore.dispatch(makeMerchantCurrent(MERCHANTS.chai));
    AppStore.dispatch(loadCurrentMerchantBankDetails({ accountHolderName: 'Ganesh Pawar' }));
    await open();
    expect(screen.getByText('Priority Support')).toBeOnTheScreen();
    expect(screen.getByText('Food And Grocery | Grocery Store | Kirana')).toBeOnTheScreen();
    expect(current()).toMatchObject({
      merchantId: lakshmi.merchantId,
      currentStoreId: lakshmi.storeId,
      onboardingStage: 'ACTIVE',
    });
    expect(current().bankDetails).toEqual({});
  });

  it('is current again after a screen above has chosen another store, and ends the passcode session', async () => {
    await open();
    await press('PROCEED');
    expect(topRoute()).toEqual({
      name: 'ServiceOptions',
      params: { merchantInfo: lakshmi, parentScreen: 'StoreDetail' },
    });
    // Imitates what a screen above may do: it chooses another store, starts the passcode timer and
    // then goes back.
    await withAnswers(() => {
      AppStore.dispatch(makeStoreCurrent(STORES.lakshmiFar));
      new TimerDataProvider().startTimer();
      NavigationHelper.goBack();
    });
    expect(current().currentStoreId).toBe(lakshmi.storeId);
    expect(new TimerDataProvider().isTimerRunning()).toBe(false);
    // Coming back sets the current store again without a second load; only the refresh with
    // isRefresh below makes the count 2.
    expect(remote.requests(STORE)).toHaveLength(1);
    await withAnswers(() => refresh({ isRefresh: 1 }));
    expect(remote.requests(STORE)).toHaveLength(2);
  });

  it('offers nothing before the record, and drops the answer for an earlier store', async () => {
    // The first store's answer is held, so the page stays without a record and its actions must be
    // missing or disabled.
    const held = remote.hold(STORE);
    await open();
    expect(screen.getByLabelText('PROCEED')).toBeDisabled();
    expect(screen.queryByText('Add Store')).toBeNull();

    // From here on the endpoint answers at once again, while the first request is still waiting.
    remote.restore(STORE);
    // The statistics succeed but carry no data, which is why VIEW TASKS is still disabled at the
    // end.
    remote.answer(STATS, { success: true });
    await withAnswers(() => refresh({ merchantInfo: sampleIds('chai') }));
    // The late answer belongs to the first store. If it were accepted, it would replace Chai Katta
    // and its merchant.
    await withAnswers(() => held.answer());
    expect(screen.getByText('Chai Katta')).toBeOnTheScreen();
    expect(current().merchantId).toBe(MERCHANTS.chai);
    expect(screen.getByLabelText('VIEW TASKS')).toBeDisabled();
  });

  // The number is the count of requests expected: a link without ids must fail before it asks the
  // server. Both cases show the error modal, and closing it leads to the screen beneath.
  it.each([
    ['a failed load', lakshmi, 1],
    ['a link without ids', {}, 0],
  ])('leaves after the error of %s', async (_case, ids, requests) => {
    remote.fail(STORE);
    await open(ids);
    expect(remote.requests(STORE)).toHaveLength(requests);
    await closeErrorModal();
    expect(topRouteName()).toBe(ROUTERS.MerchantsServiceSearch);
  });

  it('keeps a link’s ids within their steps of the path', async () => {
    remote.answer(STORE, { success: true });
    remote.answer(STATS, { success: true });
    await open({ merchantId: 'M/1', storeId: 'S?1' });
    // The slash becomes %2F and the question mark %3F. Left as they are, the first would add a
    // step to the path and the second would begin a query.
    expect(remote.lastRequest(STORE)?.path).toMatch(/\/M%2F1\/S%3F1$/);
    // For the statistics both ids form one step, joined by an underscore: M/1 and S?1 give
    // M%2F1_S%3F1.
    expect(remote.lastRequest(STATS)?.path).toMatch(/\/M%2F1_S%3F1$/);
  });

  it('calls the merchant of its store', async () => {
    await open();
    await press('Call');
    // The call is registered with the merchant's id beside the number, so both are checked.
    expect(remote.calls('OutGoingCallListener.register')).toEqual([
      ['9845012345', expect.objectContaining({ merchantId: lakshmi.merchantId })],
    ]);
  });

  it('tells of refused task statistics only in the first version, and stays', async () => {
    // Status 200 makes this a refusal within an answered request, not a failure of the transport.
    remote.fail(STATS, 200);
    await open();
    // In v2 no modal is expected, so both sides are true; in v1 a modal is shown and both are
    // false.
    expect(shownErrorModal() === undefined).toBe(isV2);
    if (!isV2) await closeErrorModal();
    expect(topRouteName()).toBe(ROUTERS.StoreDetail);
    expect(current().merchantId).toBe(lakshmi.merchantId);
  });

  // A parent that is open is returned to directly, and MerchantsServiceSearch above it goes as
  // well. A name that is not among the open routes gives a plain step back, which leaves both.
  it.each([
    ['MerchantListing', ['MerchantListing']],
    ['Nowhere', ['MerchantListing', 'MerchantsServiceSearch']],
  ])('back with the parent %s', async (parentScreen, routes) => {
    await open(lakshmi, {}, { parentScreen });
    await withAnswers(remote.pressBack);
    expect(openRouteNames()).toEqual(routes);
  });

  it('checks in at the store once, without a position', async () => {
    await open();
    await press('Check In');
    // The same code is delivered twice in one go, before the page can react, and must still count
    // as one check-in.
    await withAnswers(() => [
      remote.scanCode('Store with a speaker'),
      remote.scanCode('Store with a speaker'),
    ]);
    // The comparison is exact, so a latitude or a client context in the body would fail it.
    expect(remote.requests(CHECK_IN).map(({ body }) => body)).toEqual([
      { ...lakshmi, qrCodeId: STICKERS.lakshmi, qrIntent: remote.code('Store with a speaker') },
    ]);
    expect(remote.toasts()).toEqual(['Successful Checkin']);
    expect(remote.events('QR_CHECKIN')).toHaveLength(1);
  });

  // The number is the count of requests expected. The phone's own test stops the check-in before
  // anything is sent, while the server has to receive the position to refuse it.
  it.each([
    ['the phone', true, 0],
    ['the server', false, 1],
  ])('too far by the test of %s, it leads to the service menu', async (_who, testsDistance, requests) => {
    remote.moveToStore(STORES.lakshmiFar);
    await open(lakshmi, { enablePointValidationForStoreCheckin: testsDistance || undefined });
    await checkInWith('Store with a speaker');
    // With 0 the expected list is empty; with 1 it holds a single body that must carry a position
    // and a device context.
    expect(remote.requests(CHECK_IN).map(({ body }) => body)).toEqual(
      Array(requests).fill(
        expect.objectContaining({ latitude: expect.any(Number), clientContext: expect.any(String) }),
      ),
    );
    // The second version posts no event for a failed request, the first posts one. When the phone
    // refuses, nothing was sent, so neither version posts any.
    expect(remote.events('QR_CHECKIN')).toHaveLength(isV2 ? 0 : requests);
    expect(screen.getByText('QR CHECKIN')).toBeOnTheScreen();
    // The page has a PROCEED button of its own, so the last match is taken as the one in the
    // prompt. The fallback to the root only satisfies the type, since at may return undefined.
    await withAnswers(() => fireEvent.press(screen.getAllByText('PROCEED').at(-1) ?? screen.root));
    expect(topRouteName()).toBe(ROUTERS.ServiceOptions);
  });

  // Two different refusals: the first code is not of the accepted kind, the second is readable but
  // belongs elsewhere.
  it.each([
    ['New SIM', 'Invalid QR or Barcode. Please scan a different one'],
    ['Store without a device', 'This QR code does not belong to the store'],
  ])('refuses the code "%s"', async (code, toast) => {
    await open();
    await checkInWith(code);
    expect(remote.toasts()).toEqual([toast]);
  });

  // Cancelling must leave an event behind and must not open the scanner.
  it('asks before the check-in at a store that earns no points', async () => {
    await open(sampleIds('greenLeaf'));
    expect(screen.queryByText('Add Store')).toBeNull();
    await press('Check In');
    await press('CANCEL');
    expect(remote.events('UNIDENTIFIED_BASE_PROMPT_CANCEL')).toHaveLength(1);
    expect(screen.queryByText('Scan QR')).toBeNull();
  });

  it('rejects a store without photos, and only once', async () => {
    await open(STORE_WITHOUT_PHOTOS);
    await press('No Image, Reject Store');
    await press('OK');
    // The refresh loads the record again, so the second refusal has to hold for a reloaded page
    // too.
    await withAnswers(() => refresh({ isRefresh: 1 }));
    await press('No Image, Reject Store');
    // One request for two presses: the second press is answered by a toast alone.
    expect(remote.requests(REJECT).map(({ body }) => body)).toEqual([
      { ...STORE_WITHOUT_PHOTOS, displayState: 'REJECTED' },
    ]);
    expect(remote.toasts()).toEqual(['Store Rejected', 'Store is already in rejected state!']);
  });

  it('adds a store behind the merchant’s passcode', async () => {
    await open();
    await press('Add Store');
    // The timer is checked on both sides of the passcode: asking for it starts no session,
    // entering it does.
    expect(new TimerDataProvider().isTimerRunning()).toBe(false);
    await enterSamplePasscode();
    expect(topRoute()).toEqual({ name: 'AddStoreDetails', params: { merchantId: lakshmi.merchantId } });
    expect(new TimerDataProvider().isTimerRunning()).toBe(true);
  });

  // In one case the passcode cannot be sent, in the other its modal is closed. Either way this
  // page must be done with the modal, which all screens share through the app's state.
  it.each(['failed', 'was closed'])(
    'shows no modal for another screen’s passcode after its own %s',
    async (outcome) => {
      if (outcome === 'failed') remote.fail('POST apis/merchant-onboarding/v3/fos-app/otp/send');
      await open();
      await press('Add Store');
      await withAnswers();
      await withAnswers(() => AppStore.dispatch(closeOTPModal()));
      // A new ScreenLife and another number make this the request of a different screen; its modal
      // must not appear on this page.
      await withAnswers(() =>
        AppStore.dispatch(requestMerchantPasscode(new ScreenLife(), 'TEST', '9000000001')),
      );
      expect(screen.queryByText('Enter Passcode')).toBeNull();
    },
  );

  // Each row gives the text to press, the route it leads to and the parameters that must be among
  // those passed. The Tonquil row depends on the version, because each version has its own product
  // screen.
  it.each([
    ['VIEW TASKS', 'TaskList', { taskViewType: 'DISCOVERY_VIEW', entityMeta: lakshmi }],
    ['VIEW ORDERS', 'OrderList', { entityMeta: { storeData: lakshmi } }],
    ['VIEW HISTORY', 'LeadHistoryList', lakshmi],
    ['GENERATE LEAD', 'GenerateLeadFromStore', { entityMeta: { entityId: entityIdOf(lakshmi) } }],
    ['Add Other QR', 'CompetitionQR', { merchantInfo: { ...lakshmi, phoneNumber: '9845012345' } }],
    [
      'Tonquil',
      isV2 ? 'StoreProductDetails' : 'MerchantProductDetails',
      { ...lakshmi, selectedProduct: { productType: 'TONQUIL' } },
    ],
    [
      'VIEW SUMMARY',
      'MerchantSummary',
      {
        merchantDetails: expect.arrayContaining([
          { field: 'storeId', value: lakshmi.storeId, displayName: 'Store ID' },
        ]),
      },
    ],
  ])('%s leads to %s', async (text, name, params) => {
    // Lead history is switched on for the VIEW HISTORY row; the other rows run with it too.
    await open(lakshmi, { enableLeadHistory: true });
    await press(text);
    expect(topRoute()).toMatchObject({ name, params });
  });

  it('generates no lead far from the store', async () => {
    // The phone is placed at another store before the page opens, so the distance is already too
    // great when the button is pressed.
    remote.moveToStore(STORES.lakshmiFar);
    await open();
    await press('GENERATE LEAD');
    expect(remote.toasts()).toEqual(['You are too far from store location']);
  });

  it('hands its store to the photo approval', async () => {
    const option = { module: 'qc', title: 'QC Approval', desc: 'Review the photos' };
    // The approval entries come from a different family of settings than the page's version, so
    // they are stored separately, before the page is rendered.
    storeSettings(StoreServiceConfig.clazz.getInstance(), { approvalOptions: [option] });
    await open();
    await press('QC Approval');
    expect(topRoute()).toEqual({
      name: 'ImageApprovalCategories',
      params: { title: 'QC Approval', meta: option },
    });
    // The route carries only the title and the option. The store itself is handed over through the
    // shared controller, so it has to be checked there.
    expect(ImageApprovalsController.getInstance().getStoreDetails()).toMatchObject({
      ...lakshmi,
      CBSname: 'Lakshmi Devi',
      sectorId: KORAMANGALA,
    });
  });
});

// The columns are merchant type, business unit, permissions and the result. In MASS_RETAIL the
// permission decides, while in LKA the unorganised merchant needs none. The P2P type and an empty
// type are refused even with LKA and the permission together.
it.each([
  ['OFFLINE_UNORGANISED', 'MASS_RETAIL', ['addStore_access'], true],
  ['OFFLINE_UNORGANISED', 'MASS_RETAIL', [], false],
  ['OFFLINE_UNORGANISED', 'LKA', [], true],
  ['P2P_MERCHANT', 'LKA', ['addStore_access'], false],
  ['', 'LKA', ['addStore_access'], false],
])('"Add Store" for a merchant "%s" in %s with %j: %s', (merchantType, businessUnit, permissions, shows) => {
  // The check reads the permissions from the shared user context and not from its arguments, so
  // they must be set before the call.
  UserContext.getInstance().setRolePermissions(permissions);
  expect(addStoreCTACheck({ merchantType, businessUnit })).toBe(shows);
});

// The page opens without a version being set, and PIDF is absent. The delivered settings then have
// to bring it in without the page being opened again.
it('changes its version while it is open', async () => {
  await renderScreen({
    route: ROUTERS.StoreDetail,
    screen: StoreDetailsContainer,
    params: { merchantInfo: lakshmi },
  });
  await withAnswers();
  expect(screen.queryByText('PIDF')).toBeNull();
  await withAnswers(() => deliverSettings('New store page'));
  // findByText waits for the text, since the other version may need time to load before it shows.
  expect(await screen.findByText('PIDF')).toBeOnTheScreen();
});
