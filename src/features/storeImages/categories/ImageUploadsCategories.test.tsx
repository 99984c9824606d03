/*
 * Renders the upload categories for a store, checks the statuses drawn and then opens a category
 * after the shared controller has been pointed at another store. The controller is a singleton, so
 * its state carries over between the steps.
 */
import { screen } from '@testing-library/react-native';
import { renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { StoreServiceConfigDefaultConfig } from '../../../config/families/StoreServiceConfig';
import { ROUTERS } from '../../../constants/ROUTERS';
import { ImageUploadController } from '../shared/ImageUploadController';
import { ImageUploadsCategories } from './ImageUploadsCategories';

test("shows the store's statuses, and opens a category for that store whatever came between", async () => {
  const controller = ImageUploadController.getInstance();
  // The month counts from zero, so 2 is March, and local time keeps the expected text the same in
  // every time zone.
  const storeImageAdditionalAttributes = {
    qc: 'Approved',
    qcReviewedAt: new Date(2026, 2, 4, 17, 8).getTime(),
    oqc: 'VERIFIED',
  };
  controller.setStoreDetails({ merchantId: 'M1', storeId: 'S1', storeImageAdditionalAttributes });
  // Taken from the default config, so its titles must match the lower-case keys above.
  const meta = StoreServiceConfigDefaultConfig.config.serviceOptions.find(
    ({ header }) => header === 'QC/OQC',
  );
  await renderScreen({
    route: ROUTERS.ImageUploadCategories,
    screen: ImageUploadsCategories,
    params: { title: 'Photos', meta },
  });
  expect(screen.getByText(/^Approved: +March 4, 2026 5:08 PM$/)).toBeOnTheScreen();
  expect(screen.getByText('Verified')).toBeOnTheScreen();

  // Another store takes over while the screen is open; the press has to bring S1 back.
  controller.setStoreDetails({ merchantId: 'M2', storeId: 'S2' });
  await press('OQC');
  expect(topRoute()?.params).toMatchObject({ title: 'OQC', categoryEnum: 'BUSINESS_PROOF' });
  expect(controller.getStoreDetails().storeId).toBe('S1');
});
