/*
 * Drives the base provider of the speaker screens from a mounted start screen, with the remote's
 * answers in place of a live backend. `openStart` binds a provider to that screen's life, and the
 * `scan` it returns plays the agent: it opens the scanner, goes back and hands in a code. The
 * tests then look at what a scan leaves behind, in the store, the posted events, the loader and
 * the error modal. The last two use the pictures and the data source without a provider.
 */
import { act, renderHook, waitFor } from '@testing-library/react-native';
import { DEVICES, topCodeOf } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { topRoute, topRouteName } from '../../../../test/steps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { emptyAgentStores } from '../../../utils/agentStore';
import { readText } from '../../../utils/read';
import { SbDataProvider } from './SbDataProvider';
import { SbDataSource } from './SbNetworkhelper';
import { getSbImage, useSbImages } from './sbImages';

const DETAILS = 'POST apis/meridel/v1/device/sb/qr/device/details/fetch';
const TASK = {
  sourceScreen: 'TaskSteps',
  merchantId: MERCHANTS.noor,
  storeId: STORES.noor,
  taskInstanceId: 'TI1',
};

/** A flow's start screen, which draws nothing. */
const Start = ({ onLife }: { onLife: (life: ScreenLife) => void }) => {
  onLife(useScreenLife());
  return null;
};

async function openStart(routeParams?: object) {
  const setLoader = jest.fn();
  const successCallBack = jest.fn();
  let life = new ScreenLife();
  await renderScreen({
    route: ROUTERS.SbReversePickup,
    screen: Start,
    params: {
      // The provider needs the life of the mounted screen, which exists only once that screen has
      // rendered, so the screen hands it out here before the provider is built.
      onLife: (own: ScreenLife) => {
        life = own;
      },
    },
    beneath: [ROUTERS.SbMapping],
  });
  const provider = new SbDataProvider(life, { setLoader, routeParams });
  provider.setSourceParams(routeParams);

  const scan = async (code: string, qrType = 'BOTTOM') => {
    await act(async () => provider.onScanDeviceQr({ headerTitle: 'Scan', qrType, successCallBack }));
    const scanner = topRoute()?.params as {
      types: string[];
      onProcessQR(record: object, success: boolean): void;
    };
    // The scanner closes before it delivers the code, so the start screen is on top again when the
    // provider asks whether the flow may go on.
    await act(async () => {
      NavigationHelper.goBack();
      scanner.onProcessQR({ code }, true);
    });
    return scanner.types;
  };
  return { provider, store: provider.store, scan, setLoader, successCallBack };
}

// The store outlives a single flow, so without this a merchant or variant from one test would show
// up in the next.
beforeEach(emptyAgentStores);

describe('the scan of a placed speaker', () => {
  it('finds device, store and merchant by the top code', async () => {
    const { store, scan, setLoader, successCallBack } = await openStart({
      ...TASK,
      deviceId: DEVICES.secondOfTwoSpeakers,
    });
    expect(await scan(topCodeOf(DEVICES.secondOfTwoSpeakers), 'TOP')).toEqual(['DAZEZADI_QRCODE']);
    expect([
      store.getMerchantId(),
      store.getStoreId(),
      store.getDeviceId(),
      store.getTQVariant(),
      store.getPhoneNumber(),
    ]).toEqual([MERCHANTS.noor, STORES.noor, DEVICES.secondOfTwoSpeakers, 'TQ_2_0', '9731045678']);
    // One pair of calls spans both requests, the device's and the merchant's.
    expect(setLoader.mock.calls).toEqual([[true], [false]]);
    expect(successCallBack).toHaveBeenCalledTimes(1);
  });

  // The refusals fall at three stages: the lookup itself fails, the device's store differs from
  // the task's, or the store fits but the device is not the one in the task's `deviceId`. The last
  // is found only after the merchant has been read.
  it.each([
    ['an unknown device', 'TQ9999999999', 'SB_DEVICE_QR_SCAN_RESOLUTION_FAILURE', /./],
    ["another store's device", DEVICES.speaker, 'WRONG_DEVICE_ATTEMPTED', /not related to the task/],
    [
      "another device than the task's",
      DEVICES.firstOfTwoSpeakers,
      'SB_WRONG_DEVICE_ATTEMPTED',
      /does not match with the device/,
    ],
  ])('refuses %s', async (_name, code, event, message) => {
    const { scan, setLoader, successCallBack } = await openStart({
      ...TASK,
      deviceId: DEVICES.secondOfTwoSpeakers,
    });
    await scan(code);
    expect(readText(shownErrorModal(), 'body')).toMatch(message);
    expect(remote.events(event)).toHaveLength(1);
    expect(setLoader).toHaveBeenLastCalledWith(false);
    expect(successCallBack).not.toHaveBeenCalled();
  });

  // After a newer scan the merchant and the single callback come from that scan alone; after the
  // screen has closed the store stays empty and the callback is not called.
  it.each([
    ['a newer scan', (scan: (code: string) => unknown) => scan(DEVICES.firstOfTwoSpeakers), MERCHANTS.noor],
    ['its screen has closed', () => act(async () => NavigationHelper.goBack()), ''],
  ])('drops a slow answer after %s', async (_name, meanwhile, merchantId) => {
    const { store, scan, successCallBack } = await openStart();
    const slow = remote.hold(DETAILS);
    await scan(DEVICES.speaker);
    // Lifted before the newer scan, so that only the first lookup is still waiting when
    // `slow.answer()` lets it through.
    remote.restore(DETAILS);
    await meanwhile(scan);
    await act(async () => slow.answer());
    expect(store.getMerchantId()).toBe(merchantId);
    expect(successCallBack).toHaveBeenCalledTimes(merchantId ? 1 : 0);
  });
});

// Over SbMapping the start screen above it is closed first, while over SbReversePickup it stays.
// The single ErrorModal in each list shows that the second call opened nothing.
it.each([
  ['SbMapping', ['SbMapping', 'ErrorModal']],
  ['SbReversePickup', ['SbMapping', 'SbReversePickup', 'ErrorModal']],
])('shows an expired session over %s, and leaves other failures to the caller', async (start, routes) => {
  const { provider } = await openStart();
  expect(provider.checkAndShowSessionExpiry('Your session has expired', start)).toBe(true);
  await act(async () =>
    expect(provider.checkAndShowSessionExpiry(getConfigErrorCodeMessage('SESSION_EXPIRED'), start)).toBe(
      false,
    ),
  );
  expect(openRouteNames()).toEqual(routes);
  expect(shownErrorModal()).toMatchObject({ heading: 'SESSION EXPIRED' });
});

// An empty workflow falls back to the pickup table. In the last two rows no next step is found, so
// the agent stays on SbReversePickup, where `openStart` began.
it.each([
  ['', 'TQ_2_0', 'SbReversePickup', 'SbPickupReason'],
  ['PICK_UP', 'TQ_1_0', 'SbPickupListItems', 'SbPickPlanSelection'],
  ['PICK_UP', 'TQ_9_0', 'SbPickupReason', 'SbReversePickup'],
  ['SIM_REPLACEMENT', 'TQ_1_0', 'SbPickupReason', 'SbReversePickup'],
])('in workflow "%s" with %s, after %s the agent is on %s', async (workFlow, variant, finished, route) => {
  const { provider, store } = await openStart();
  store.setTQWorkFlow(workFlow);
  store.setTQVariant(variant);
  await act(async () => provider.handlesFlowNextStep(finished));
  expect(topRouteName()).toBe(route);
});

it('draws a picture once the settings are read, and none for "TQ"', async () => {
  const { result } = renderHook(() => useSbImages()('HERO'));
  expect(result.current).toBeUndefined();
  await waitFor(() => expect(result.current).toMatch(/tq-hero-1/));
  expect(getSbImage('HERO', 'TQ')).toBeUndefined();
});

// Unescaped, the slash in `a/b?c` would add a step to the path and the question mark would start a
// query.
it('keeps an id from outside within its step of the path', async () => {
  remote.answer('POST apis/meridel/v1/device/sb/flow/sim_replacement/:id/confirm', { success: true });
  await SbDataSource.confirmWorkflow('sim_replacement', 'a/b?c', {});
  expect(remote.lastRequest()?.path).toBe('apis/meridel/v1/device/sb/flow/sim_replacement/a%2Fb%3Fc/confirm');
});
