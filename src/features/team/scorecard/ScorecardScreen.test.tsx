/*
 * Drives the scorecard and the list of agents through taps and typing against a simulated backend.
 * Besides the visible text, the tests check which requests, toasts, events and routes result.
 * Answers that are held back and released by hand fix the order in which replies arrive, which is
 * how late replies are tested. Fake timers let the search delay be stepped through exactly.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MANAGER } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import { openAs } from '../../../../test/openAs';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { scrollToEnd } from '../../../../test/scrollList';
import { letTimePass, nth, tap, topRoute } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readNumber, readText } from '../../../utils/read';
import { ScorecardTexts } from './ScorecardTexts';

beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  // Must run before the real timers return, since it drops what is still pending on the fake
  // clock.
  jest.clearAllTimers();
  jest.useRealTimers();
});

const SCORES = 'GET apis/sarnet/v3/scorecard/user/:id';
const REPORTEES = 'POST apis/sarnet/v1/scorecard/:id/reportees/search';
const MERCHANT_LIST = 'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list';

/**
 * The numeric 0 is deliberate input for the first test: a zero has to be drawn as "0", not left
 * blank.
 */
const figures = (categoryName: string) => ({
  success: true,
  data: {
    lastUpdatedAt: '2024-03-05T10:00:00',
    scorecardBucketedResponseList: [
      { categoryName, categoryValues: [{ key: 'k', displayText: 'Visits', value: 0 }] },
    ],
  },
});

const choose = async (from: string, to: string) => {
  for (const text of [from, to, 'APPLY']) await tap(text);
};

it('shows the first period’s figures, and after a failure none under the next period’s label', async () => {
  remote.answer(SCORES, figures('Work'));
  await openAs('Agent', 'ScorecardScreen');
  // Joining the query values gives period and kind, so both kinds are requested for the first
  // period, the agent's own first.
  expect(remote.requests(SCORES).map(({ query }) => Object.values(query).join())).toEqual([
    'TODAY,AS_EXECUTIONER',
    'TODAY,AGGREGATED',
  ]);
  for (const text of ['Visits', '0', 'Last Updated at : 05/03/2024'])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('VIEW ALL AGENTS')).toBeNull();
  // The first category starts open, so a single tap closes it.
  await tap('Work');
  expect(screen.queryByText('Visits')).toBeNull();

  remote.answer(SCORES, { success: false });
  await choose('Today', 'Yesterday');
  expect(remote.toasts()).toContain(ScorecardTexts.YOUR_SCORECARD_ERROR);
  // The date line goes as well, because it needs figures of the agent's own.
  expect(screen.queryByText(/Work|Last Updated/)).toBeNull();
  expect(remote.events('SCORECARD_DURATION_FILTER_CHANGE')).toMatchObject([
    { data: { fromReportsPeriod: 'TODAY', toReportsPeriod: 'YESTERDAY' } },
  ]);
});

it('a late answer for the period before does not count', async () => {
  let release = () => {};
  remote.answerWith(SCORES, async ({ query }) => {
    // Only the agent's own figures for today wait. The team's answer comes at once and ends the
    // loader, without which the filter could not be tapped.
    if (query.reportsPeriod === 'TODAY' && query.scorecardType === 'AS_EXECUTIONER')
      await new Promise<void>((resolve) => {
        release = resolve;
      });
    return { status: 200, body: figures(`Of ${query.reportsPeriod}`) };
  });
  await openAs('Agent', 'ScorecardScreen');
  await choose('Today', 'Yesterday');
  // Today's answer now arrives after yesterday's; if it counted, the tab would read "Of TODAY".
  await act(async () => release());
  expect(screen.getByText('Of YESTERDAY')).toBeTruthy();
});

it('"View List" pages through the period’s merchants, repeats a failed page and opens a store', async () => {
  await openAs('Agent', 'ScorecardScreen');
  await tap('View List');
  expect(remote.lastRequest(MERCHANT_LIST)?.body).toEqual({
    pageNo: 1,
    pageSize: 10,
    type: 'BOTH',
    reportsPeriod: 'TODAY',
    sortOn: 'lastServiceAt',
  });
  remote.fail(MERCHANT_LIST, 400, 'X', 'No page');
  await scrollToEnd();
  remote.restore(MERCHANT_LIST);
  await scrollToEnd();
  // The failed page 2 is asked for again on the next scroll, and page 3 is not tried in its place.
  expect(remote.requests(MERCHANT_LIST).map(({ body }) => readNumber(body, 'pageNo'))).toEqual([1, 2, 2]);
  expect(remote.toasts()).toEqual(['No page']);

  await tap(nth('Call', 0));
  expect(remote.calls('OutGoingCallListener.register')).toMatchObject([
    ['9845012345', { phoneNumber: '9845012345' }],
  ]);
  // The event about the call must not carry the phone number.
  expect(JSON.stringify(remote.events('MERCHANT_CALL_TRIGGERED'))).not.toContain('9845012345');
  await tap('Chai Katta');
  expect(topRoute()).toMatchObject({
    name: 'StoreDetail',
    params: { parentScreen: 'BdeMerchantList', selectedStoreIndex: 3 },
  });
});

describe('all agents', () => {
  const open = () =>
    openAs('Manager', 'AllAgentsList', { userId: MANAGER, selectedFilter: 'TODAY', durationText: 'Today' });
  const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search by Name'), text);
  // Joins page and search text, so "2" is page 2 without a search and "1Meera" is page 1 of that
  // search.
  const asked = () =>
    remote
      .requests(REPORTEES)
      .map(({ body }) => `${readNumber(body, 'pageNo')}${readText(body, 'searchText')}`);

  it('are read page by page, and only the newest search counts', async () => {
    await open();
    expect(remote.lastRequest(REPORTEES)?.body).toEqual({
      reportPeriod: 'TODAY',
      pageNo: 1,
      pageSize: 15,
      searchText: '',
    });
    // Page 2 stays unanswered while the restored route answers the searches that follow.
    const late = remote.hold(REPORTEES);
    await scrollToEnd();
    remote.restore(REPORTEES);
    type('M');
    await letTimePass(200);
    // Typed 200 ms after "M", before the search delay has run out, so "M" alone is never
    // requested.
    type('Meera');
    await letTimePass(300);
    await act(async () => late.answer());
    expect(asked()).toEqual(['1', '2', '1Meera']);
    // The released page 2 belongs to the old search; its rows must not join the single one found.
    expect(screen.getAllByText(/^Last Active/)).toHaveLength(1);
  });

  it('the cross clears a search with its timer, and without one closes the screen', async () => {
    await open();
    type('Nobody');
    await letTimePass(300);
    expect(screen.getByText('No results found')).toBeTruthy();
    type('Nobody at all');
    // The timer for "Nobody at all" is still running here. Clearing has to stop it, hence no
    // request with that text below.
    await tap('Clear');
    expect(asked()).toEqual(['1', '1Nobody', '1']);
    await tap('Clear');
    expect(openRouteNames()).toEqual([START]);
  });

  it('a failure closes the screen, but a late one no other', async () => {
    // Held before the screen opens, so its very first page is still out when the screen is
    // replaced.
    const late = remote.hold(REPORTEES);
    await open();
    await act(async () => NavigationHelper.replace('ScorecardScreen'));
    await act(async () => late.answer({ success: false, message: 'No team' }, 400));
    await tap('VIEW ALL AGENTS');
    // The late failure neither closed the scorecard nor raised a toast. The single toast belongs
    // to the list opened by the button, which closed itself again.
    expect([openRouteNames(), remote.toasts().length]).toEqual([[START, 'ScorecardScreen'], 1]);
  });
});

it('a scorecard that is still on its way does not read as empty', async () => {
  let release = () => {};
  remote.answerWith(SCORES, async ({ query }) => {
    // The team's empty answer ends the screen's loader while the agent's own tab is still waiting,
    // and that tab must not claim to have no data yet.
    if (query.scorecardType === 'AS_EXECUTIONER')
      await new Promise<void>((resolve) => {
        release = resolve;
      });
    return { status: 200, body: { success: true, data: {} } };
  });
  await openAs('Agent', 'ScorecardScreen');
  expect(screen.getByText('View List')).toBeTruthy();
  expect(screen.queryByText('No data for the selected period')).toBeNull();
  await act(async () => release());
  expect(screen.getByText('No data for the selected period')).toBeTruthy();
});
