/*
 * Checks what becomes of half-done work when a notification opens a screen above it. A job is
 * opened for merchant A, a notification brings another merchant, and the tests then go back, start
 * over or navigate. Two records tell the result: `seen` holds the merchant that the job's effect
 * found each time it came to the top, and `found` the one that a held answer met on arrival. The
 * current merchant is shared by the whole process, so it is set to A again before each test.
 */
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
import { keepLowest } from './navigationActions';
import { openScreens, topScreen } from './openScreens';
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

/**
 * Three screens are open afterwards, lowest first: the dashboard, the task search and the job
 * under the name of `Branding`.
 */
const openJob = () =>
  renderScreen({ route: ROUTERS.Branding, screen: Job, beneath: [ROUTERS.ZubDashboard, ROUTERS.TaskSearch] });

const notify = (key: string, merchantId: string) =>
  settle(() => {
    // The redirect comes first, while the covered merchant is still current. In the reverse order
    // there would be nothing but the notification's own merchant to give back.
    redirectNotification({ nav: { key } });
    MerchantContext.setMerchantId(merchantId);
  });

const goBack = () => settle(() => NavigationHelper.goBack());

/** Sends a request, and lets its answer arrive under a notification. Gives whom the answer finds current. */
async function answerUnderNotification(): Promise<string[]> {
  // The hold must be in place before the request goes out, or the answer could arrive ahead of the
  // notification.
  const held = remote.hold(PATH);
  const found: string[] = [];
  // Not awaited: the answer is held until further down, so waiting here would never end.
  void NetworkApiService.get(PATH).then(() => found.push(MerchantContext.getMerchantId()));
  await notify(ROUTERS.HelpOptions, 'B');
  await settle(() => held.answer({ success: true }));
  // The same array is filled later if the answer still waits, so a caller can look at it again
  // after its next move.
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
  // The first A is from the opening, the second from the return. Had the effect run before the
  // merchant was given back, the second would be B.
  expect(seen).toEqual(['A', 'A']);
});

test('two notifications that are left at once leave nothing behind', async () => {
  await openJob();
  await notify(ROUTERS.HelpOptions, 'B');
  await notify(ROUTERS.Sos, 'C');
  // Three screens stay, so both notifications close in one move. The oldest cover decides and
  // gives A back, and the newer one goes with it.
  await settle(() => keepLowest(3));
  await settle(() => NavigationHelper.push(ROUTERS.HelpOptions));
  // Nothing is covered any more, so D has to survive the way back. A cover left over would turn it
  // into A.
  MerchantContext.setMerchantId('D');
  await goBack();
  expect(seen).toEqual(['A', 'A', 'D']);
});

test("the app's own navigation hands a new merchant back", async () => {
  await openJob();
  // A plain push notes no cover, so the merchant that is set above the job is still current on
  // return.
  await settle(() => NavigationHelper.push(ROUTERS.HelpOptions));
  MerchantContext.setMerchantId('B');
  await goBack();
  expect(seen).toEqual(['A', 'B']);
});

describe('above covered work', () => {
  const target = { merchantInfo: 'B', isRefresh: 'now' };

  // Every one of these moves would reach the job or go beneath it. Each has to stop at the job,
  // the highest covered screen.
  test.each<[string, () => unknown]>([
    ['a way out that names it', () => wayOut(topScreen(), ROUTERS.Branding, { params: target })],
    ['a way out to a screen beneath it', () => wayOut(topScreen(), ROUTERS.TaskSearch, { params: target })],
    ['a way home', () => wayOut(topScreen(), ROUTERS.ZubDashboard)],
    ['a reset', () => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard)],
    ['a return to the dashboard', () => NavigationHelper.navigate(ROUTERS.ZubDashboard)],
  ])('%s ends there, and leaves it its merchant', async (_move, move) => {
    await openJob();
    const before = openScreens();
    await notify(ROUTERS.HelpOptions, 'B');
    await settle(move);
    // Keys are compared, not names, so a new screen of the same name in the job's place would
    // fail.
    expect(openScreens().map(({ key }) => key)).toEqual(before.map(({ key }) => key));
    expect(openScreens().at(-1)?.params ?? {}).not.toHaveProperty('merchantInfo');
    expect(seen).toEqual(['A', 'A']);
  });

  test.each([ROUTERS.Branding, ROUTERS.TaskSearch])('an open %s opens a second time', async (route) => {
    await openJob();
    const before = openScreens();
    await notify(ROUTERS.HelpOptions, 'B');
    await settle(() => NavigationHelper.navigate(route, target));
    // The covered screens keep their keys and params; the target's params go to a new screen on
    // top.
    expect(openScreens().slice(0, before.length)).toEqual(before);
    expect(openScreens().at(-1)).toMatchObject({ name: route, params: target });
  });
});

// Going back restores A before the waiting answer resumes, so it finds A. Starting over ends the
// wait without giving anything back, so it finds B.
test.each<[string, () => unknown, string]>([
  ['is back', () => NavigationHelper.goBack(), 'A'],
  ['has left the job', () => NavigationHelper.startOver(ROUTERS.ZubDashboard), 'B'],
])("a covered job's answer waits until the agent %s", async (_until, move, merchantId) => {
  await openJob();
  const found = await answerUnderNotification();
  expect(found).toEqual([]);
  await settle(move);
  expect(found).toEqual([merchantId]);
});

// The dashboard is the only screen beneath the notification, and its answer arrives at once, while
// B is current.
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
  // This second call comes from above the notification while the first request is still
  // unanswered. It must get the answer although the job beneath stays covered.
  void TrelvinDataSourceHelper.getTrelvinAuthToken().then(onToken);
  await settle(() => held.answer());
  expect(onToken).toHaveBeenCalledWith(expect.objectContaining({ success: true }));
});
