/*
 * Runs the photo type picker against a simulated backend and device, from choosing a row to the
 * upload request and the return to the screen beneath. The cases cover the form fields sent, the
 * wait for the reloaded list, and a position that can't be had.
 */
import { screen } from '@testing-library/react-native';
import { HOME } from '../../../../dev/backend/world/places';
import { remote } from '../../../../dev/host/remoteControl';
import { FOS, openMerchantAt, startWithoutMerchant } from '../../../../test/onboarding';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { letTimePass, settle, tap } from '../../../../test/steps';
import { AppStore } from '../../../store/AppStore';
import { updateBrandingImagesList } from '../shared/actions/merchantDocumentActions';
import { Doclist } from './Doclist';

const UPLOAD = `POST ${FOS}/documents/upload`;
const LIST = `GET ${FOS}/documents/list-document/:merchantId`;

beforeEach(startWithoutMerchant);
afterEach(() => jest.useRealTimers());

/**
 * One more interior photo completes this set, while another business proof still leaves it short;
 * hence 'true' and 'false' for stageUpdate outside a review.
 */
const ALL_BUT_ONE_INTERIOR = ['INTERIOR_PHOTOS', 'EXTERIOR_PHOTOS', 'EXTERIOR_PHOTOS', 'BUSINESS_PROOF'];

const photograph = async (row: string, isAssistedReview = false) => {
  await openMerchantAt('CREATED');
  // Seeded after the merchant is opened and before the photo, because the provider counts the
  // stored list when the upload starts.
  AppStore.dispatch(updateBrandingImagesList(ALL_BUT_ONE_INTERIOR.map((type) => ({ type }))));
  await renderScreen({
    route: 'BrandingDocList',
    screen: Doclist,
    params: { isAssistedReview },
    beneath: ['Branding'],
  });
  await tap(row, 'TAKE A PHOTO');
};

test.each([
  ['Shop Images: Interior', false, { category: 'BRAND_IMAGE', type: 'INTERIOR_PHOTOS', stageUpdate: 'true' }],
  ['Shop Images: Interior', true, { stageUpdate: 'false' }],
  ['Business Proof', false, { category: 'BUSINESS_PROOF', type: 'BUSINESS_PROOF', stageUpdate: 'false' }],
])('%s, in a review: %s', async (row, isAssistedReview, form) => {
  await photograph(row, isAssistedReview);
  expect(remote.lastRequest(UPLOAD)?.form).toMatchObject({ ...form, ...HOME });
  // toMatchObject also compares array lengths, so the four seeded entries must have given way to
  // the single one in the reloaded list.
  expect(AppStore.getState().imageList.branding).toMatchObject([{ headerName: row }]);
  expect(openRouteNames()).toEqual(['Branding']);
});

test('the next photo waits for the list, which says whether it completes the set', async () => {
  const list = remote.hold(LIST);
  await photograph('Shop Images: Interior');
  // The upload is through but the list is held back, so the picker must still be open.
  expect(openRouteNames()).toEqual(['Branding', 'BrandingDocList']);
  await settle(() => list.answer());
  expect(openRouteNames()).toEqual(['Branding']);
});

test('without a position nothing is sent, and the picker is usable again', async () => {
  await renderScreen({ route: 'BrandingDocList', screen: Doclist });
  remote.failPosition(2);
  await tap('Catalog', 'TAKE A PHOTO');
  await letTimePass(5000);
  await tap('Retry', 'Retry', 'Retry', 'Retry', 'Cancel');
  expect(remote.requests(UPLOAD)).toEqual([]);
  expect(screen.getByText('TAKE A PHOTO')).toBeEnabled();
});
