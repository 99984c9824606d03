/*
 * Drives the merchant list screen through a simulated backend and checks the requests it sends,
 * the rows it holds and the routes it opens. Each test starts as a logged-in agent with a sector
 * chosen and no filters, then opens the screen above the dashboard. The helpers call the list's
 * scroll handlers directly, because no real scrolling happens here, and wait for the answers
 * before the next check.
 */
import { screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { sampleIds, startAsAgent, withAnswers } from '../../../../test/storeSteps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { ACTION_TYPE } from '../../../store/ACTION_TYPE';
import { AppStore } from '../../../store/AppStore';
import { readNumber } from '../../../utils/read';
import { clearSelectedFilters, loadSelectedFilters } from './listingActions';
import { MerchantListing } from './MerchantListing';

const LIST = 'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list';
const OPTIONS = 'GET apis/merchant-onboarding/v3/fos-app/filter/options';

const open = async () => {
  await renderScreen({
    route: ROUTERS.MerchantListing,
    screen: MerchantListing,
    beneath: [ROUTERS.ZubDashboard],
  });
  await withAnswers();
};
const list = () => screen.UNSAFE_getAllByType(FlatList)[0]?.props;
const reachEnd = () => withAnswers(() => list()?.onEndReached());
/**
 * The momentum event plays the part of the user's gesture; without it the screen ignores the end
 * of the list.
 */
const scrollToEnd = async () => {
  await withAnswers(() => list()?.onMomentumScrollBegin());
  await reachEnd();
};
const pages = () => remote.requests(LIST).map(({ body }) => readNumber(body, 'pageNo'));

// The store is shared by the tests, so filters left by one would otherwise show up in the next
// one's request body.
beforeEach(async () => {
  await startAsAgent();
  AppStore.dispatch(clearSelectedFilters());
  AppStore.dispatch({ type: ACTION_TYPE.LOAD_SELECTED_SECTOR_ID, sectorId: KORAMANGALA });
});

it('lists the stores that are due, a page for each scroll to the end', async () => {
  await open();
  expect(remote.lastRequest(LIST)?.body).toEqual({
    lastServiceAt: 'due',
    pageNo: 1,
    pageSize: 10,
    sectorId: KORAMANGALA,
  });
  // The end is reached without a gesture, so no second page may be requested.
  await reachEnd();
  expect(pages()).toEqual([1]);
  // The first scroll brings page 2 and the second page 3. With 10 + 10 + 5 = 25 rows the list is
  // complete, so the third scroll asks for nothing.
  for (let scrolls = 0; scrolls < 3; scrolls += 1) await scrollToEnd();
  expect(pages()).toEqual([1, 2, 3]);
  expect(list()?.data).toHaveLength(25);
});

it('tells of a failed further page, keeps the count and asks for the same page again', async () => {
  await open();
  remote.fail(LIST);
  await scrollToEnd();
  expect(remote.toasts()).toEqual(['It did not work']);
  expect(screen.getByText('25 Merchant(s)')).toBeOnTheScreen();
  await scrollToEnd();
  expect(pages()).toEqual([1, 2, 2]);
});

// Either failure leaves the list empty with a retry: the options come first and the stores wait
// for them.
it.each([OPTIONS, LIST])('offers a retry after a failure of %s', async (path) => {
  remote.fail(path);
  await open();
  expect(screen.getByText('0 Merchant(s)')).toBeOnTheScreen();
  expect(screen.queryByText('No merchants.')).toBeNull();
  remote.restore(path);
  await press('RETRY AGAIN');
  expect(await screen.findByText('Chai Katta')).toBeOnTheScreen();
});

it('starts over with a new filter, and drops the page that was out', async () => {
  await open();
  // Page 2 is held back until the filter has been applied, so its answer arrives after the new
  // first page and must not be appended.
  const held = remote.hold(LIST);
  await scrollToEnd();
  remote.restore(LIST);
  for (const text of ['Filters', 'CLEAR', 'Tier', 'Gold', 'APPLY']) await press(text);
  await withAnswers(() => held.answer());
  // A selection that holds only `tags` isn't empty, so the "due" preset stays out and the service
  // time falls back to `now`.
  expect(remote.lastRequest(LIST)?.body).toMatchObject({ tags: ['GOLD'], lastServiceAt: 'now', pageNo: 1 });
  expect(list()?.data).toEqual(
    Array(10).fill(expect.objectContaining({ profile: expect.objectContaining({ tag: 'GOLD' }) })),
  );
});

// An array is joined by commas when it becomes a string; an empty one gives an empty string, which
// is replaced by `now`.
it.each([
  [['due', 'now-7d'], 'due,now-7d'],
  [[], 'now'],
])('sends the service times %j as "%s"', async (lastServiceAt, sent) => {
  AppStore.dispatch(loadSelectedFilters({ lastServiceAt }));
  await open();
  expect(remote.lastRequest(LIST)?.body).toMatchObject({ lastServiceAt: sent });
});

it('opens a store with its place in the list, and forgets its filters when it is left', async () => {
  await open();
  await press('Lakshmi Provision Store');
  expect(topRoute()?.params).toMatchObject({
    parentScreen: 'MerchantListing',
    selectedStoreIndex: 0,
    merchantInfo: sampleIds('lakshmi'),
  });
  // The first step back leaves the store, the second leaves the list, which leads to the sector
  // though only the dashboard lay beneath.
  await withAnswers(NavigationHelper.goBack);
  await withAnswers(remote.pressBack);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'SectorDetail']);
  expect(AppStore.getState().filter.selectedFilters).toEqual({});
});
