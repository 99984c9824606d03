import { screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { opens, scans, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { leaveForDashboard, walk } from '../../test/badDays/walk';
import { pressBack, sees, settle } from '../../test/deviceFlow';
import { enterPasscode } from '../../test/onboarding';
import { openRouteNames } from '../../test/renderScreen';
import { ROUTERS } from '../constants/ROUTERS';

jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());

const start = (...leadIn: Move[]) => walk({ leadIn, steps: [], success: '' }, 0);
const pushes = (key: string, params?: object) => () => settle(() => remote.push({ key, params }));
const aboveDashboard = () => openRouteNames().slice(1);

const pushesTask = (description: string) => () => {
  const task = remote.world().tasks.find((sample) => sample.description === description);
  return pushes(ROUTERS.TaskSteps, { taskInstanceId: task?.taskInstanceId })();
};

describe('a device flow that a push has covered', () => {
  const deployment = [taps('Tonquil', 'START NOW', 'CONTINUE', 'SCAN'), scans('Store without a device')];
  const sale = [taps(/^POS\s+Device$/, 'GET STARTED', 'SCAN'), scans('Store without a device')];

  it.each<[string, Move[], Move[], string[]]>([
    [
      'the push itself',
      deployment,
      [pushes(ROUTERS.SbSimReplacement)],
      [ROUTERS.SbMapping, ROUTERS.SbSimReplacement],
    ],
    [
      'a step of the pushed task',
      deployment,
      [pushesTask('Take the speaker back'), taps('PICK UP SPEAKER')],
      [ROUTERS.SbMapping, ROUTERS.TaskSteps, ROUTERS.SbReversePickup],
    ],
    [
      'a second push, which spares the screen of the first',
      sale,
      [pushes(ROUTERS.HelpOptions), pushes(ROUTERS.PosCancelScanQR)],
      [ROUTERS.PosLanding, ROUTERS.HelpOptions, ROUTERS.DevicesInitLanding, ROUTERS.PosCancelScanQR],
    ],
    [
      'the pushed landing page of the other device',
      sale,
      [pushes(ROUTERS.SbMapping), taps('Service')],
      [ROUTERS.PosLanding, ROUTERS.SbMapping, ROUTERS.SbServiceScanQR],
    ],
  ])('closes when another one is started by %s', async (_how, first, second, left) => {
    await start(...first);
    sees(/Step 2: /);
    for (const move of second) await move();
    expect(aboveDashboard()).toEqual(left);
  });

  it.each([ROUTERS.HelpOptions, ROUTERS.PosLanding, 'NoSuchScreen'])(
    'goes on after a look at %s',
    async (key) => {
      await start(taps('Tonquil', 'START NOW', 'CONTINUE'));
      const before = aboveDashboard();
      await pushes(key)();
      if (aboveDashboard().includes(key)) await pressBack();
      await taps('SCAN')();
      await scans('Store without a device')();
      expect(aboveDashboard()).toEqual([...before, ROUTERS.SbPlanDetails]);
    },
  );
});

describe('the service menu', () => {
  const menuOf = (shop: 'chai' | 'noor') => ({
    merchantData: { merchantId: MERCHANTS[shop], storeId: STORES[shop] },
  });
  const unlocked = [
    opens(ROUTERS.ServiceOptions, () => menuOf('chai')),
    taps('GENERATE PASSCODE'),
    () => enterPasscode(),
    () => settle(),
  ];

  it.each<[string, Move]>([
    ['above the first', () => settle()],
    ['after the first was left for the dashboard', leaveForDashboard],
  ])('of a second merchant is locked when it is pushed %s', async (_when, leave) => {
    await start(...unlocked);
    expect(screen.queryByText('GENERATE PASSCODE')).toBeNull();
    await leave();
    await pushes(ROUTERS.ServiceOptions, menuOf('noor'))();
    sees('GENERATE PASSCODE');
    const sessions = remote
      .requests()
      .filter(({ path }) => path.includes(MERCHANTS.noor))
      .map(({ merchantToken }) => merchantToken);
    expect(new Set(sessions)).toEqual(new Set(['']));
  });

  it('renames its own store after another one was looked at above it', async () => {
    await start(...unlocked, taps('Manage Store Display Name'), types('Enter Store Name', 'Chai Corner'));
    await pushes(ROUTERS.StoreDetail, { merchantInfo: menuOf('noor').merchantData })();
    sees('Noor Tailors and Textiles');
    await pressBack();
    await taps('PROCEED')();
    expect(remote.world().store(STORES.chai).name).toBe('Chai Corner');
    expect(remote.world().store(STORES.noor).name).toBe('Noor Tailors and Textiles');
  });
});
