import { useEffect } from 'react';
import { remote } from '../../dev/host/remoteControl';
import { renderScreen } from '../../test/renderScreen';
import { settle } from '../../test/steps';
import { ROUTERS } from '../constants/ROUTERS';
import { MerchantContext } from '../context/MerchantContext';
import { NetworkApiService } from '../net/NetworkApiService';
import { NavigationHelper } from '../routing/NavigationHelper';
import { redirectNotification } from '../routing/redirectNotification';
import { wayOut } from '../routing/wayOut';
import { TrelvinDataSourceHelper } from '../session/TrelvinDataSourceHelper';
import { topScreen } from './openScreens';
import { useIsOnTop } from './useIsOnTop';

const PATH = 'apis/shop/v1/orders';

/** Whom the job found current each time that it came to the top. */
let seen: string[];

const Job = (): null => {
  const isOnTop = useIsOnTop();
  useEffect(() => {
    if (isOnTop) seen.push(MerchantContext.getMerchantId());
  }, [isOnTop]);
  return null;
};

const openJob = () => renderScreen({ route: ROUTERS.Branding, screen: Job, beneath: [ROUTERS.ZubDashboard] });

const notify = (key: string, merchantId: string) =>
  settle(() => {
    redirectNotification({ nav: { key } });
    MerchantContext.setMerchantId(merchantId);
  });

const goBack = () => settle(() => NavigationHelper.goBack());

/** Sends a request, and lets its answer arrive under a notification. Gives whom the answer finds current. */
async function answerUnderNotification(): Promise<string[]> {
  const held = remote.hold(PATH);
  const found: string[] = [];
  void NetworkApiService.get(PATH).then(() => found.push(MerchantContext.getMerchantId()));
  await notify(ROUTERS.HelpOptions, 'B');
  await settle(() => held.answer({ success: true }));
  return found;
}

beforeEach(() => {
  jest.useFakeTimers();
  seen = [];
  MerchantContext.setMerchantId('A');
});

test('each of two notifications gives back the merchant that it has covered, before any effect', async () => {
  await openJob();
  await notify(ROUTERS.HelpOptions, 'B');
  await notify(ROUTERS.Sos, 'C');
  await goBack();
  expect(MerchantContext.getMerchantId()).toBe('B');
  await goBack();
  expect(seen).toEqual(['A', 'A']);
});

test.each<[string, () => Promise<void>]>([
  [
    "the app's own navigation",
    async () => {
      await settle(() => NavigationHelper.push(ROUTERS.HelpOptions));
      MerchantContext.setMerchantId('B');
      await goBack();
    },
  ],
  [
    'a way out that names the covered screen',
    async () => {
      await notify(ROUTERS.HelpOptions, 'B');
      await settle(() => wayOut(topScreen(), ROUTERS.Branding));
    },
  ],
])('%s hands a new merchant back', async (_how, visit) => {
  await openJob();
  await visit();
  expect(seen).toEqual(['A', 'B']);
});

test.each<[string, () => unknown, string]>([
  ['is back', () => NavigationHelper.goBack(), 'A'],
  ['has left the job', () => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard), 'B'],
])("a covered job's answer waits until the agent %s", async (_until, move, merchantId) => {
  await openJob();
  const found = await answerUnderNotification();
  expect(found).toEqual([]);
  await settle(move);
  expect(found).toEqual([merchantId]);
});

test("the dashboard's answers don't wait: the page above it needs the profile too", async () => {
  await renderScreen({ route: ROUTERS.ZubDashboard, screen: Job });
  expect(await answerUnderNotification()).toEqual(['B']);
});

test("the courses' token that a covered screen has asked for reaches the screen above", async () => {
  await openJob();
  const held = remote.hold('apis/sarnet/v1/learningManagement/user/generateSsoToken');
  await settle(() => TrelvinDataSourceHelper.getTrelvinAuthToken());
  await notify(ROUTERS.HelpOptions, 'B');
  const onToken = jest.fn();
  void TrelvinDataSourceHelper.getTrelvinAuthToken().then(onToken);
  await settle(() => held.answer());
  expect(onToken).toHaveBeenCalledWith(expect.objectContaining({ success: true }));
});
