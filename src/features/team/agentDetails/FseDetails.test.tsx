/*
 * Drives the agent details screen from the outside: it opens the screen in a manager's session,
 * taps through the tabs and checks requests, store, events and routes. The remote control stands
 * in for the server, and its hold, fail, answer and restore calls decide when and how a request is
 * answered. Much of the suite is about order: late or failed answers, a second details screen
 * above the first, and what is left in the store afterwards.
 */
import { act, screen } from '@testing-library/react-native';
import { AGENT, TEAM_LEAD } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import { openAs } from '../../../../test/openAs';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { layOutShortList, scrollToEnd } from '../../../../test/scrollList';
import { letTimePass, nth, pressBack, tap, topRoute, topRouteName } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AppStore } from '../../../store/AppStore';
import { readNumber, readText } from '../../../utils/read';
import { loadCurrentStoreId } from '../../onboarding/shared/actions/currentMerchantSetters';
import { loadSelectedAgentId } from './fseDetailsActions';

beforeEach(() => void jest.useFakeTimers());
// Pending timers are cleared while the fake clock is still installed; after the switch back they
// could no longer be reached this way.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

const MERCHANT_LIST = 'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list';
const PENDING = 'POST apis/merchant-onboarding/v3/fos-app/merchant/listing';
const COUNTS = 'GET apis/merchant-onboarding/v1/users/flagged-merchant';

/**
 * The name differs from the one in the profile, so a test can tell which of the two was used.
 */
const open = (agentId = AGENT) =>
  openAs('Manager', 'FseDetails', { userInfo: { agentId, name: 'From the list' } });
const lastBody = () => remote.lastRequest(MERCHANT_LIST)?.body;

it('loads the scorecard once although the profile comes late, and leads to the agent’s day', async () => {
  // Held before opening, so that the first render has to do without the profile.
  const profile = remote.hold(`GET apis/sarnet/v1/user/${AGENT}/profile`);
  await open();
  // The button belongs to the profile block, which renders nothing until name and role are known.
  expect(screen.queryByText('Daily Activity')).toBeNull();
  await act(async () => profile.answer());
  // Counted after the profile has arrived: a reload caused by it would push the number above 2.
  expect(remote.requests('GET apis/sarnet/v3/scorecard/user/:id')).toHaveLength(2);
  await tap('Call agent');
  expect(remote.openedUrls()).toEqual(['tel:9876543210']);
  await tap('Daily Activity');
  // Asha Nair comes from the profile; the route would say "From the list" if the opening
  // parameters were used.
  expect(topRoute()).toEqual({
    name: 'AgentActivityMap',
    params: { userId: AGENT, name: 'Asha Nair', role: 'AGENT', phoneNumber: '9876543210' },
  });
});

it('the summary switches between filters and flagged merchants, and drops the list before', async () => {
  const common = { agentId: AGENT, pageNo: 1, pageSize: 10, sortOn: 'lastServiceAt' };
  await open();
  await tap(nth('Summary', 0));
  // Comparing the whole list of bodies also proves that opening the tab sent a single request.
  expect(remote.requests(MERCHANT_LIST).map(({ body }) => body)).toEqual([
    { ...common, type: 'BOTH', status: ['PENDING'], reportsPeriod: 'TODAY' },
  ]);

  // Holds the next page of the unfiltered list, which scrolling asks for. Restoring lets later
  // requests through while this one stays open, so its answer arrives after the switch to flagged
  // merchants.
  const late = remote.hold(MERCHANT_LIST);
  await scrollToEnd();
  remote.restore(MERCHANT_LIST);
  await tap(nth('Check-In Verification', 0));
  await act(async () => late.answer());
  expect(lastBody()).toEqual({ ...common, verificationStatus: 'FLAGGED' });
  // One page is 10 rows. Rows of the late page would show up as a longer list or as another
  // status.
  expect(
    AppStore.getState().fseDetails.fseMerchants.map((row) => readText(row, 'verificationStatus')),
  ).toEqual(Array(10).fill('FLAGGED'));

  for (const text of ['Select Duration Type', 'Yesterday', 'APPLY']) await tap(text);
  // Choosing a duration ends the flagged view: type, status and period are back, and
  // verificationStatus is gone.
  expect(lastBody()).toEqual({ ...common, type: 'BOTH', status: ['PENDING'], reportsPeriod: 'YESTERDAY' });
  expect(remote.events('DURATION_FILTER_SELECTED')).toMatchObject([{ data: { filters: '"YESTERDAY"' } }]);
  await tap(nth(/^M\d+$/, 0));
  expect(topRoute()).toMatchObject({ name: 'StoreDetail', params: { selectedStoreIndex: 0 } });
});

it('two levels down and back, each screen keeps its own agent and counts', async () => {
  // No parameters are passed this time, so the screen has to take its agent from the store.
  AppStore.dispatch(loadSelectedAgentId(TEAM_LEAD));
  await openAs('Manager', 'FseDetails');
  // The last tap opens a second details screen above the first, for another agent.
  for (const text of ['Summary', 'Scorecard', 'VIEW ALL AGENTS', 'Sneha Pillai']) await tap(nth(text, 0));
  // With the second agent's counts failing, any count on display could only be left over from the
  // first agent.
  remote.fail(COUNTS, 500);
  await tap(nth('Summary', 0));
  expect(screen.queryByText('Verification Pending')).toBeNull();
  await pressBack();
  await pressBack();
  await tap(nth('Summary', 0));
  expect(screen.getByText('Meera Kulkarni')).toBeTruthy();
  // The screen above has ended and emptied the shared store, yet the first screen still asks for
  // its own agent.
  expect(lastBody()).toMatchObject({ agentId: TEAM_LEAD });
});

it('the store is emptied however the screen ends', async () => {
  await open();
  // Leaves something behind in every place checked below: merchants, a changed filter, counts and
  // pending merchants.
  for (const text of ['Summary', 'Pending', 'Approved', 'APPLY', 'Pending Onboarding', 'Tasks'])
    await tap(nth(text, 0));
  await pressBack();
  await letTimePass(1000);
  const { fseDetails, merchantList } = AppStore.getState();
  expect(fseDetails).toMatchObject({ fseMerchants: [], filter: { reportType: 'PENDING' } });
  expect([openRouteNames(), fseDetails.fseStats, merchantList.agentPendingMerchantList]).toEqual([
    [START],
    {},
    [],
  ]);
});

it('a pending merchant is resumed with nothing of the last one, and the list is read anew afterwards', async () => {
  // Both rows share the merchant id and phone number, so only the stage can account for their
  // different treatment.
  const row = (name: string, onboardingStage: string) => ({
    name,
    onboardingStage,
    merchantId: 'M2406010046',
    phoneNumber: '9',
  });
  // The first read fails in order to bring up the retry button.
  remote.fail(PENDING, 500);
  await open();
  await tap(nth('Pending Onboarding', 0));
  remote.answer(PENDING, {
    success: true,
    data: { total: 2, response: [row('Sent', 'READY_TO_SUBMIT'), row('open shop', 'CREATED')] },
  });
  await tap('RETRY AGAIN');
  expect(remote.lastRequest(PENDING)?.body).toEqual({
    allowTerminalStage: false,
    agentId: AGENT,
    pageNo: 1,
    pageSize: 15,
  });
  await tap('Sent');
  // A merchant at READY_TO_SUBMIT is not resumed; the press ends in a toast.
  expect(remote.toasts().at(-1)).toBe('Request is already in process');

  // Plants the store id of an earlier merchant, which resuming this one has to get rid of.
  act(() => void AppStore.dispatch(loadCurrentStoreId('LAST')));
  await tap('OP');
  expect(topRouteName()).toBe('ReviewDetails');
  expect(AppStore.getState().currentMerchantDetails.merchantId).toBe('M2406010046');
  expect(AppStore.getState().currentMerchantDetails.currentStoreId).not.toBe('LAST');
  await act(async () => NavigationHelper.goBack());
  // The failed read, the retry and the one after coming back. The event below is nevertheless
  // posted once.
  expect(remote.requests(PENDING)).toHaveLength(3);
  expect(remote.events('AGENT_PENDING_ONBOARDING_SCREEN')).toMatchObject([
    { data: { openedFor: AGENT, bulk: true } },
  ]);
});

it('a failed page of pending merchants keeps the total and is asked for again; a late one joins no new list', async () => {
  await open();
  await tap(nth('Pending Onboarding', 0));
  const { totalAgentPendingMerchant } = AppStore.getState().merchantList;
  remote.fail(PENDING, 500);
  await scrollToEnd();
  // The second page has just failed, and the total from the first one must still be shown.
  expect(screen.getByText(`${totalAgentPendingMerchant} merchants`)).toBeTruthy();

  remote.restore(PENDING);
  // The repeated request for page 2 is held until the tab has been left and opened again.
  const late = remote.hold(PENDING);
  await scrollToEnd();
  remote.restore(PENDING);
  for (const tab of ['Scorecard', 'Pending Onboarding']) await tap(nth(tab, 0));
  await act(async () => late.answer());
  // First page, failed second page, the same page again, then page 1 of the new list.
  expect(remote.requests(PENDING).map(({ body }) => readNumber(body, 'pageNo'))).toEqual([1, 2, 2, 1]);
  // Exactly one page of 15: the late answer would have made the list longer.
  expect(AppStore.getState().merchantList.agentPendingMerchantList).toHaveLength(15);
});

it('a first page of pending merchants that leaves room brings the second, each time the list is read', async () => {
  const response = [{ name: 'Shop', merchantId: 'M1' }];
  await open();
  // The second round shows that asking for more without a scroll works on a fresh list too, not
  // just on the first one.
  for (let visit = 0; visit < 2; visit += 1) {
    const first = remote.hold(PENDING);
    await tap(nth('Pending Onboarding', 0));
    // The list is laid out while page 1 is still out, and again once it is there. With one row of
    // a total of 2, page 2 has to follow.
    await layOutShortList();
    remote.answer(PENDING, { success: true, data: { total: 2, response } });
    await act(async () => first.answer({ success: true, data: { total: 2, response } }));
    await layOutShortList();
    await tap(nth('Scorecard', 0));
  }
  expect(remote.requests(PENDING).map(({ body }) => readNumber(body, 'pageNo'))).toEqual([1, 2, 1, 2]);
});
