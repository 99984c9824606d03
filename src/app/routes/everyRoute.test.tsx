/** Anybody can send a link. For one route alone: `npx jest everyRoute -t StoreDetail`. */
import { act } from '@testing-library/react-native';
import { matchPattern, parsePattern } from '../../../dev/backend/pathPattern';
import { currentHost } from '../../../dev/host/currentHost';
import { launchPayload, remote } from '../../../dev/host/remoteControl';
import { forgetEvents } from '../../../test/events';
import { paramNames } from '../../../test/paramNames';
import { renderScreen, START } from '../../../test/renderScreen';
import { letTimePass, topRoute, topRouteName } from '../../../test/steps';
import { getRegisteredRoutes } from '../../navigation/getRegisteredRoutes';
import type { SceneRecord } from '../../navigation/routeRecords';
import { isWebPage } from '../../routing/isWebPage';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { parseNotification } from '../../routing/parseNotification';
import { redirectNotification } from '../../routing/redirectNotification';
import { fetchUserInfo } from '../../session/SessionActions';
import { ErrorBoundary } from '../../uikit/status/ErrorBoundary';
import { RouteRegistry } from './RouteRegistry';

/** What a link may set off besides GET requests: reads that are sent as POST and, with `on`, a route's own job. */
const HARMLESS: { request: string; on?: string; why: string }[] = [
  { request: 'POST apis/merchant-onboarding/v1/stores/search', why: 'searches stores' },
  { request: 'POST apis/sarnet/v1/merchantDetails/mhdTicket/details', why: 'reads tickets' },
  { request: 'POST apis/merchant-insights/v1/agent/fulfillments/list', why: 'reads orders' },
  { request: 'POST apis/holvern/v2/flatMerchantStoreFeedback', why: 'reads a filled form' },
  { request: 'POST apis/holvern/v1/task/search', why: 'reads tasks' },
  { request: 'POST apis/pelmgard/v1/ownership/claims/asset/list', why: 'reads the devices to audit' },
  { request: 'POST apis/pelmgard/v1/zub/transfer/fetch', why: 'reads past transfers' },
  { request: 'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list', why: 'reads merchants' },
  { request: 'POST apis/sarnet/v1/scorecard/:userId/reportees/search', why: 'reads a team' },
  { request: 'POST apis/sarnet/v1/agent/tracker/fetch', why: 'reads an agent’s day' },
  { request: 'POST apis/holvern/v1/task/escalationTaskSearch', why: 'reads tasks' },
  { request: 'POST apis/holvern/v1/task/listing', why: 'reads tasks' },
  { request: 'POST apis/holvern/v1/task/list', why: 'reads tasks' },
  { request: 'POST apis/merchant-onboarding/v2/merchants/:id', why: 'reads a merchant' },
  { request: 'POST apis/holvern/v1/task/stats', why: 'counts tasks' },
  { request: 'POST apis/holvern/v3/task/filters', why: 'reads the filters of tasks' },
  { request: 'POST apis/holvern/v1/hotspots/accessDetails', why: 'reads the kinds of hotspots' },
  { request: 'POST apis/merchant-onboarding/v3/fos-app/merchant/listing', why: 'reads unfinished merchants' },
  {
    request: 'POST apis/vuzozu/v1/auth/init',
    on: 'ViewTickets',
    why: 'the token for the agent’s own tickets',
  },
];

/** Their events tell of the params as they came. */
const POSTS_PARAMS = ['TurnmossSurvey', 'TrelvinCourseModal'];

/**
 * Read while the file loads, because `it.each` needs the keys before any test runs.
 */
const { scenes, stacks, modals } = getRegisteredRoutes(RouteRegistry);
/**
 * Children of nested stacks are lifted to the top level, so they are tested like any other route.
 */
const routes: SceneRecord[] = [...scenes, ...stacks.flatMap(({ children }) => children), ...modals];
/**
 * A rule that only reserves params has no `leadsTo`, so its route still counts as open.
 */
const openToLinks = routes.filter(({ payloadRule }) => !payloadRule?.leadsTo).map(({ key }) => key);

const names = paramNames();
/**
 * Gives every known param name the same value: for the names `a` and `b`, `all('odd')` is `{ a:
 * 'odd', b: 'odd' }`.
 */
const all = (value: unknown) => Object.fromEntries(names.map((name) => [name, value]));

/** Whatever a param should be, most of these are something else. */
const PARAMS = {
  none: {},
  texts: all('odd'),
  records: all({ odd: {} }),
  lists: all([null, { odd: {} }]),
  nulls: all(null),
};

/** Long enough for the timed steps of a screen that has just opened. */
const SETTLE_MS = 3000;

/**
 * Goes back to the start before each payload, so that no screen or param of the previous round is
 * left, then sends the payload through the same parsing and redirecting as a real deep link.
 */
const follow = (key: string, params: object) =>
  act(async () => {
    NavigationHelper.navigateAndReset(START);
    redirectNotification(parseNotification(launchPayload({ key, params }, 'DEEPLINK')));
  });

/**
 * Lists the requests that are neither GET nor harmless. A row without `on` takes the current route
 * as its default and so matches everywhere; the `auth/init` row matches for `ViewTickets` alone
 * and counts as a change on any other route.
 */
const changesBy = (route: string) =>
  remote
    .requests()
    .filter(
      ({ method, path }) =>
        method !== 'GET' &&
        !HARMLESS.some(
          ({ request, on = route }) => on === route && matchPattern(parsePattern(request), method, path),
        ),
    )
    .map(({ method, path }) => `${method} ${path}`);

/**
 * An error boundary swallows render errors, so `follow` would not reject on them. The spy records
 * them and still runs the real method.
 */
const caught = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch');

// Fake timers come first so that the timers of the rendered app are fake as well. The record of
// crashes is cleared last, after the start screen is drawn.
beforeEach(async () => {
  jest.useFakeTimers();
  await fetchUserInfo(currentHost().session?.agentId ?? '');
  await renderScreen({ route: START });
  caught.mockClear();
});

afterEach(() => {
  // Must come before the switch to real timers, since it clears the fake ones that are still
  // pending.
  jest.clearAllTimers();
  jest.useRealTimers();
});

// Each route goes through five rounds, from no params to nulls, in one rendered app.
it.each(openToLinks)('a link to %s breaks nothing and changes nothing', async (route) => {
  // With any other address a web page would not open at all.
  const address = isWebPage(route) ? { uri: 'https://example.com', url: 'https://example.com' } : {};
  for (const [kind, params] of Object.entries(PARAMS)) {
    try {
      // The address is spread last and so replaces the odd `uri` and `url`. The round without
      // params stays empty even for a web page.
      await follow(route, kind === 'none' ? params : { ...params, ...address });
      await letTimePass(SETTLE_MS);
    } catch (error) {
      // The test's title names only the route, so the kind of params is added here; `cause` keeps
      // the original error.
      throw new Error(`It crashes on params that are ${kind}: ${String(error)}`, { cause: error });
    }
    const crashes = caught.mock.calls.map(([error]) => error);
    // `kind` stands on both sides only to show in the message of a failure which round it was.
    expect({ kind, crashes, changes: changesBy(route) }).toEqual({ kind, crashes: [], changes: [] });
  }
  if (POSTS_PARAMS.includes(route)) forgetEvents();
});

it('a link to an inner route opens one of those in its place', async () => {
  for (const { key, payloadRule } of routes) {
    if (!payloadRule?.leadsTo) continue;
    // The fallback must be open itself, otherwise one inner route could lead to another.
    expect(openToLinks).toContain(payloadRule.leadsTo);
    // Not awaited yet: the callback has no `await` of its own, so both navigation calls have run
    // by the time `act` returns its promise.
    const following = follow(key, PARAMS.texts);
    // Before the entry is drawn: it may go on by itself, to the error sheet or to another version of its flow.
    const opened = topRouteName();
    // Lets this navigation finish before the loop starts the next one, as `act` calls must not
    // overlap.
    await following;
    expect([key, opened]).toEqual([key, payloadRule.leadsTo]);
  }
});

it('the routes by which the host’s verification returns stay open', () => {
  // Checks only that these four are among the open routes; others may be added freely.
  expect(openToLinks).toEqual(
    expect.arrayContaining(['ReviewDetails', 'ServiceOptions', 'ZubDashboard', 'ZvWorkflowScreen']),
  );
});

it.each([
  ['UserKycContainer', 'userProfile'],
  ['addressCorrection', 'addressUpdateAllowed'],
])('a link to %s cannot set %s', async (route, param) => {
  await follow(route, { [param]: 'odd' });
  // The params are compared as a whole: `{ userProfile: 'odd' }` goes in, and only the `refresh`
  // text may come out.
  expect(topRoute()).toEqual({ name: route, params: { refresh: expect.any(String) } });
});
