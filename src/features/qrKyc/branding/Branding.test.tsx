/*
 * Runs the Branding screen against a simulated backend and phone, and checks what the agent sees,
 * which requests go out and which routes stay open. Most cases go through one helper that opens a
 * store, picks the page and draws the screen above StoreDetail. The sample store's state decides
 * which branch of the provider is taken, so a changed sample can move a case to another exit.
 */
import { act, screen } from '@testing-library/react-native';
import { addDocument } from '../../../../dev/backend/topics/onboarding/records';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openStore, pressLabelled, storeAt } from '../../../../test/openStore';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press, settle, topRouteName } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppStore } from '../../../store/AppStore';
import { closeImageModal } from '../../../store/ModalActions';
import { clearMerchantDetails } from '../../onboarding/shared/actions/currentMerchantSetters';
import { updatePageType } from '../../onboarding/shared/actions/qrListActions';
import { Branding } from './Branding';

beforeEach(() => jest.useFakeTimers());

/**
 * The page type is dispatched before the screen is drawn because Branding reads it from the store.
 * StoreDetail lies beneath, which gives the exits a route to return to.
 */
const show = async (storeId: string, pageType: string, params: object = {}) => {
  await openStore(storeId);
  AppStore.dispatch(updatePageType(pageType));
  await renderScreen({ route: ROUTERS.Branding, screen: Branding, params, beneath: [ROUTERS.StoreDetail] });
  await settle();
};

test("a sticker's photo shows from the phone's own file and leads to the missed call", async () => {
  await show(storeAt('MAPPED'), 'QR');
  await pressLabelled('Take a photo');
  await settle();
  expect(screen.getByText('1 image(s) uploaded')).toBeOnTheScreen();
  expect(JSON.stringify(screen.toJSON())).toContain('"uri":"file://');
  await pressLabelled('Show Image 1');
  expect(screen.getByText('QR Branding Image Image')).toBeOnTheScreen();
  await act(async () => void AppStore.dispatch(closeImageModal()));
  await press('PROCEED');
  expect(openRouteNames()).toEqual([ROUTERS.StoreDetail, ROUTERS.ConfirmMissedCall]);
  // Leaving the screen runs the provider's close, which empties the photo lists.
  expect(AppStore.getState().imageList.qr).toEqual([]);
});

test('shop photos are deleted only above the minimum', async () => {
  addDocument(remote.world(), remote.world().store(STORES.chai), 'BRAND_IMAGE', 'INTERIOR_PHOTOS');
  await show(STORES.chai, 'BRANDING');
  await pressLabelled('Delete Image 3');
  await settle();
  await pressLabelled('Delete Image 2');
  // The second press stops at the minimum check, so the count stays at one request.
  expect(remote.requests('DELETE apis/merchant-onboarding/v3/fos-app/documents/:id')).toHaveLength(1);
  await press('PROCEED');
  expect(remote.toasts()).toEqual([
    'Minimum 2 branding images required to delete one',
    'Changes have been saved',
  ]);
});

test('too few shop photos say what is missing and do not go on', async () => {
  const storeId = storeAt('CREATED');
  // One photo is needed here: with an empty list the screen draws its empty state, which has no
  // footer and so no PROCEED to look at.
  addDocument(remote.world(), remote.world().store(storeId), 'BRAND_IMAGE', 'INTERIOR_PHOTOS');
  await show(storeId, 'BRANDING');
  expect(screen.getByText('1 image(s) uploaded/1 more image(s) required')).toBeOnTheScreen();
  expect(screen.getByText('PROCEED')).toBeDisabled();
});

test('an added store asks before it is left', async () => {
  // The handler is a string, as a link could pass it. PROCEED must neither throw nor leave, so
  // that the back press still finds the screen open.
  await show(STORES.chai, 'BRANDING', { addStoreFlow: true, submitStoreImages: 'from a link' });
  await press('PROCEED');
  await act(async () => remote.pressBack());
  await press('EXIT');
  expect(openRoutes()).toEqual([
    {
      name: ROUTERS.StoreDetail,
      params: { merchantInfo: { storeId: STORES.chai, merchantId: MERCHANTS.chai } },
    },
  ]);
});

test('after a deletion no bin shows until the shorter list has come', async () => {
  addDocument(remote.world(), remote.world().store(STORES.chai), 'BRAND_IMAGE', 'INTERIOR_PHOTOS');
  await show(STORES.chai, 'BRANDING');
  // Held only after the screen has loaded, so the first list arrives and just the reload after the
  // deletion waits.
  const list = remote.hold('GET apis/merchant-onboarding/v3/fos-app/documents/list-document/:id');
  await pressLabelled('Delete Image 3');
  await settle();
  expect(screen.queryAllByLabelText(/^Delete/)).toEqual([]);
  list.answer();
  await settle();
  expect(screen.getAllByLabelText(/^Delete/)).toHaveLength(5);
});

test('an editor that a link has opened without a store uploads nothing', async () => {
  // With editFlow set, opening does not check the ids. The check before the camera is therefore
  // the one that has to stop the upload and bring up the error.
  AppStore.dispatch(clearMerchantDetails());
  AppStore.dispatch(updatePageType('QR'));
  await renderScreen({ route: ROUTERS.EditImages, screen: Branding, params: { editFlow: true } });
  await pressLabelled('Take a photo');
  await settle();
  expect(remote.requests('POST apis/merchant-onboarding/v3/fos-app/documents/upload')).toEqual([]);
  expect(topRouteName()).toBe(ROUTERS.ErrorModal);
});
