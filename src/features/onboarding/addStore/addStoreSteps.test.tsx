/*
 * Checks two of the wrappers that turn onboarding screens into add-store steps: the photo step,
 * which must make its store current and read the stickers before going on, and the last step,
 * which must close the whole flow. A bare button stands in for each real page, so a press runs the
 * wrapper's handler and nothing else.
 */
import { MERCHANTS, STICKERS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { FOS, openMerchantAt, startWithoutMerchant } from '../../../../test/onboarding';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { tap, topRouteName } from '../../../../test/steps';
import { MerchantContext } from '../../../context/MerchantContext';
import { AppStore } from '../../../store/AppStore';
import { Button } from '../../../uikit/buttons/Button';
import { loadCurrentStoreDetails } from '../shared/actions/storeActions';
import { currentMerchant } from '../storeReaders';
import { withBrandImages, withCompetitionQR } from './addStoreSteps';

beforeEach(startWithoutMerchant);
afterEach(() => jest.useRealTimers());

const QR_READ = `GET ${FOS}/service/merchant/qrcode`;
/**
 * The store is named by the route's params in the first test and by the loaded store details in
 * the second.
 */
const ids = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmiFar };

test("the photo step makes its store the current one, and goes on once that store's stickers are read", async () => {
  await openMerchantAt('ACTIVE');
  const Step = withBrandImages(({ submitStoreImages }) => <Button text="Done" onPress={submitStoreImages} />);
  await renderScreen({ route: 'AddStoreBrandImage', screen: Step, params: ids });
  // The id has to arrive in both the Redux state and MerchantContext.
  expect([currentMerchant().currentStoreId, MerchantContext.getStoreId()]).toEqual([
    ids.storeId,
    ids.storeId,
  ]);

  // With the stickers unread the photo step stays open, and a second press reads them again.
  remote.fail(QR_READ);
  await tap('Done');
  expect(topRouteName()).toBe('AddStoreBrandImage');
  remote.restore(QR_READ);
  await tap('Done');
  expect(AppStore.getState().currentMerchantQRDetails.qrCode).toMatchObject([{ name: STICKERS.lakshmiFar }]);
  expect(topRouteName()).toBe('AddStoreQR');
});

// Whether or not a StoreDetail already lies beneath the steps, exactly one is open at the end.
test.each([[['ZubDashboard', 'StoreDetail']], [['ZubDashboard']]])(
  'over %j the last step closes all steps and shows the new store',
  async (start) => {
    // The last step takes its ids from these loaded details, which is why the screen below gets no
    // params.
    AppStore.dispatch(loadCurrentStoreDetails({ storeDetails: ids }));
    const Step = withCompetitionQR(({ submitAddedCompetitionQR }) => (
      <Button text="Done" onPress={submitAddedCompetitionQR} />
    ));
    await renderScreen({
      route: 'AddStoreCompetitionQR',
      screen: Step,
      beneath: [...start, 'AddStoreDetails', 'AddStoreQR'],
    });
    await tap('Done');
    expect(remote.toasts()).toEqual(['Store has been successfully created']);
    expect(openRoutes()).toMatchObject([
      { name: 'ZubDashboard' },
      { name: 'StoreDetail', params: { merchantInfo: ids } },
    ]);
  },
);
