import { act } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { lastEvent } from '../../../../test/deviceFlow';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { MerchantContext } from '../../../context/MerchantContext';
import { AddQRPOS } from '../../../features/qrKyc/addQr/AddQRPOS';
import { getObjectValue } from '../../../utils/object';
import { QrNudgingEntryButton } from './QrNudgingEntryButton';

const NUDGES = 'GET apis/vesko/v1/qr/nudges';

const LastPage = () => (
  <QrNudgingEntryButton
    merchantId="M1"
    storeId="S1"
    sourceScreen="TaskSteps"
    hostScreen="SbSuccess"
    flow={[]}
  />
);

const open = () =>
  renderScreen({ route: 'SbSuccess', screen: LastPage, beneath: ['TaskSteps', 'SbScanStoreQR'] });

it('ends the flow without a request while nudging is off', async () => {
  await open();
  await press('PROCEED');
  expect(openRouteNames()).toEqual(['TaskSteps']);
  expect(remote.requests(NUDGES)).toEqual([]);
});

it.each([
  { success: true, data: { totalQrNudges: 0 } },
  { success: false, data: { totalQrNudges: 2 } },
])('ends the flow after %j', async (body) => {
  await deliverSettings('QR nudging after a speaker');
  remote.answer(NUDGES, body);
  await open();
  await press('ADD QR');
  expect(openRouteNames()).toEqual(['TaskSteps']);
});

it('leaves the sticker page of another merchant that is open beneath alone', async () => {
  await deliverSettings('QR nudging after a speaker');
  remote.answer(NUDGES, { success: true, data: { totalQrNudges: 2 } });
  await renderScreen({ route: 'SbSuccess', screen: LastPage, beneath: ['AddQRPOS', 'SbScanStoreQR'] });
  await press('ADD QR');
  expect(openRouteNames()).toEqual(['AddQRPOS', 'SbScanStoreQR', 'SbSuccess', 'AddQRPOS']);
});

it('has the missing QR codes added before the flow ends', async () => {
  const nudgingData = { totalQrNudges: 2, nudgesCountByType: { REGULAR_STAND: 2 } };
  await deliverSettings('QR nudging after a speaker');
  remote.answer(NUDGES, { success: true, data: nudgingData });
  await open();
  await press('ADD QR');
  const top = topRoute();
  expect(top).toMatchObject({
    name: 'AddQRPOS',
    params: {
      nudgingData,
      sourceScreen: 'SbSuccess',
      currentMerchantDetails: { merchantId: 'M1', currentStoreId: 'S1' },
    },
  });

  const complete = getObjectValue(top, 'params.tqDeploymentNudgingCompletionHandler') as () => void;
  await act(async () => complete());
  expect(openRouteNames()).toEqual(['TaskSteps']);
});

it("leaves no merchant to the next deployment's events", async () => {
  await deliverSettings('QR nudging after a speaker');
  remote.answer(NUDGES, { success: true, data: { totalQrNudges: 2 } });
  await renderScreen({
    route: 'SbSuccess',
    screen: LastPage,
    beneath: ['SbMapping', 'TaskSteps'],
    others: { AddQRPOS },
  });
  await press('ADD QR');
  expect(MerchantContext.getMerchantId()).toBe('M1');
  const complete = getObjectValue(topRoute(), 'params.tqDeploymentNudgingCompletionHandler') as () => void;
  await act(async () => complete());
  postBulkEvent(AnalyticsEvents.SB_CONFIGURE_DEVICE_CLICKED);
  expect(lastEvent(AnalyticsEvents.SB_CONFIGURE_DEVICE_CLICKED)).toMatchObject({ MID: '', SID: '' });
});
