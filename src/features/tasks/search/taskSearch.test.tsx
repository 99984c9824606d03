/*
 * Runs the task lists as whole screens against a simulated backend and checks both what the agent
 * sees and what was requested. A test usually sets up `remote` first, opens a route, acts by taps,
 * scrolls or navigation, and then reads the sent bodies, toasts, events and listed rows. Failures
 * stay in force until `restore`, and held requests are answered by hand, so the order of these
 * calls decides which request meets which answer.
 */
import { act, screen } from '@testing-library/react-native';
import { AGENT, MANAGER } from '../../../../dev/backend/world/people';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { HSR_LAYOUT, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { currentHost } from '../../../../dev/host/currentHost';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import { refusedEvents } from '../../../../test/events';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { nth, pressBack, settle, tap, topRoute } from '../../../../test/steps';
import {
  bodies,
  entityOf,
  giveTasks,
  listedTasks,
  navigate,
  open,
  reachEnd,
  shows,
  TASK_API,
  withTaskScreens,
} from '../../../../test/tasks';
import { AppConstants } from '../../../constants/AppConstants';
import { AppContext } from '../../../context/AppContext';
import { LocationHelper } from '../../../device/LocationHelper';
import { getLocationErrorObj } from '../../../device/locationErrors';
import { redirectNotification } from '../../../routing/redirectNotification';
import { formatWith, getStartEndMilliSecForDay } from '../../../utils/date';
import { getObjectValue } from '../../../utils/object';
import { readList, readNumber, readText } from '../../../utils/read';
import { AssignedTaskSearch } from '../shared/AssignedTaskSearch';

withTaskScreens();

/**
 * `remote` is given these full paths, whereas `bodies` takes just the last part, such as "search"
 * or "stats".
 */
const SEARCH = `${TASK_API}/search`;
const ESCALATIONS = `${TASK_API}/escalationTaskSearch`;
const SECTOR_LOOKUP = 'apis/sarnet/v1/agent/fetch/sectorId';

/**
 * Page numbers in the order of the requests, so [1, 2, 2] means that page 2 was asked for twice.
 */
const pages = (path = 'search') => bodies(path).map((body) => readNumber(body, 'pageNo'));
const filtersOf = (body: unknown) => readList(body, 'filters');

describe('My Tasks', () => {
  const openMyTasks = () => open('TaskSearch', { initialScreen: 'Assigned' });

  it('starts on the pending tasks, whatever their dates', async () => {
    await openMyTasks();
    // Two requests for the buckets are expected, in this order: one with a pair of completion-date
    // filters, then one with a single OR filter. The search below must carry the filters of the
    // second.
    expect(bodies('stats').map(filtersOf)).toMatchObject([
      [{ fieldName: 'completed_on' }, { fieldName: 'completed_on' }],
      [{ filterType: 'OR' }],
    ]);
    // `toEqual` compares the whole body, so an additional search or an unexpected field with a
    // value fails here as well.
    expect(bodies('search')).toEqual([
      {
        pageNo: 1,
        pageSize: 15,
        taskSearchRequestType: 'ASSIGNED_VIEW',
        location: { lat: expect.any(Number), lon: expect.any(Number) },
        sorter: 'LOCATION',
        filters: filtersOf(bodies('stats')[1]),
      },
    ]);
    expect(remote.events('TASK_FILTER__FIELD_SELECTED')).toMatchObject([
      { data: { fieldName: 'task_state', selectedValues: 'BOUNDED_ASSIGNED,SELF_ASSIGNED,STARTED' } },
    ]);
    // Under the pending bucket the date pill shows "-" and is disabled, so a tap on it must not
    // open the date choice.
    await tap('-');
    expect(shows('Select Date')).toBe(false);
  });

  // The first scroll asks for page 2 and fails, which leaves 15 rows and one toast. Of the two
  // calls after the restore just one may send a request: three requests in all, 1, 2 and the
  // repeated 2, bring the list to 30 rows.
  it('asks for one page for each scroll, and again for a page that failed', async () => {
    await openMyTasks();
    remote.fail(SEARCH);
    await reachEnd();
    expect(listedTasks()).toHaveLength(15);
    expect(remote.toasts()).toHaveLength(1);
    remote.restore(SEARCH);
    await reachEnd({ byScrolling: false });
    await reachEnd();
    expect(pages()).toEqual([1, 2, 2]);
    expect(listedTasks()).toHaveLength(30);
  });

  // The failed reload keeps the 15 old rows on screen, but they belong to the former place. The
  // next scroll must therefore ask for page 1 again and not for page 2; only the scroll after it
  // goes on to page 2. That gives [1, 1, 1, 2].
  it('does not end with the rows that a reload at another place has left when it failed', async () => {
    await openMyTasks();
    AppContext.getInstance().setCurrentLocation({ lat: 12.9, lon: 77.6 });
    remote.fail(SEARCH);
    await navigate('TaskSearch', { isRefresh: 1 });
    expect(listedTasks()).toHaveLength(15);
    remote.restore(SEARCH);
    await reachEnd();
    await reachEnd();
    expect(pages()).toEqual([1, 1, 1, 2]);
    expect(listedTasks()).toHaveLength(30);
  });

  it('never shows a slow answer under the bucket chosen later', async () => {
    await openMyTasks();
    // Both holds are set before the tap, so they catch the requests for "Approved". Restoring the
    // paths afterwards lets those for "Rejected" be answered at once, while the held ones stay
    // open until they are answered below.
    const slow = [remote.hold(SEARCH), remote.hold(`${TASK_API}/stats`)];
    await tap('Approved');
    remote.restore(SEARCH);
    remote.restore(`${TASK_API}/stats`);
    await tap('Rejected');
    slow[0]?.answer();
    slow[1]?.answer({ success: true, data: { stats: [] } });
    await settle();
    // The set must hold exactly this status: a row of "Approved" would add a second one, and an
    // empty list would give an empty set.
    expect(new Set(listedTasks().map(({ taskStatus }) => taskStatus))).toEqual(
      new Set(['VERIFICATION_FAILED']),
    );
    expect(shows(/You have missed out on/)).toBe(true);
  });

  // Each row puts one limit on the wrong side of the chosen days: the earliest day allowed is 3
  // days ahead, or the latest is 90 days back. `lastDay` is the day that is then picked, counted
  // from today.
  it.each([
    ['From', 'minDate', 3, 3],
    ['To', 'maxDate', -90, 0],
  ])('"Select %s Date" opens with a %s beyond the chosen days', async (end, limit, days, lastDay) => {
    const inDays = (count: number) => new Date(Date.now() + count * 86_400_000);
    remote.answer('apis/holvern/v3/task/filters', {
      success: true,
      data: { [limit]: inDays(days).getTime() },
    });
    await openMyTasks();
    await tap('In Review');
    await tap(/ - /);
    await tap(new RegExp(`^Select ${end} Date:`));
    // Without an open picker both limits are undefined and become NaN, for which the comparison
    // below fails, so the fallback object cannot hide a missing picker.
    const { earliest, latest, pick } = remote.datePicker() ?? {};
    expect(Number(earliest)).toBeLessThanOrEqual(Number(latest));
    await act(async () => pick?.(inDays(lastDay)));
    // The labels read "Select From Date: …" and "Select To Date: …", so the part after the colon
    // is the day. After the pick both ends must name the same one.
    const [from, to] = screen
      .getAllByLabelText(/^Select \w+ Date:/)
      .map(({ props }) => props.accessibilityLabel.split(': ')[1]);
    expect(to).toBe(from);
  });

  it('has its buckets, also where their second request has failed', async () => {
    let asked = 0;
    // Only the second request gets a 500; the others go on to the simulated server. The expected
    // count of 2 also shows that the failed one is not repeated.
    remote.answerWith(`${TASK_API}/stats`, (request) => {
      asked += 1;
      return asked === 2 ? { status: 500 } : currentHost().network.askServer(request);
    });
    await openMyTasks();
    expect([asked, listedTasks().length, shows('Approved')]).toEqual([2, 15, true]);
  });

  it('searches the picked days', async () => {
    await openMyTasks();
    await tap('In Review');
    await tap(/ - /);
    await tap(/^Select From Date:/);
    const day = new Date(Date.now() - 5 * 86_400_000);
    await act(async () => remote.datePicker()?.pick(day));
    await tap('APPLY');
    // The second filter of the last search carries the start of the range, which must be the
    // beginning of the picked day and not the time of the pick.
    expect(filtersOf(bodies('search').at(-1))[1]).toMatchObject({
      value: getStartEndMilliSecForDay(day).from,
    });
    expect(remote.events('TASK_AND_POINT_FILTERS')).toMatchObject([
      {
        data: {
          task_status: '["COMPLETED"]',
          selectedDate: expect.stringContaining(formatWith(day, "DD MMM'YY")),
        },
      },
    ]);
  });

  // The component is rendered directly with `userInfo`, without the route. The three expected
  // values stand for two requests for buckets and one search, each of which must name the agent
  // and not the signed-in manager.
  it('shows a manager another agent’s tasks, which lead to their stores', async () => {
    remote.signIn(MANAGER);
    await renderScreen(<AssignedTaskSearch userInfo={{ agentId: AGENT }} />);
    await settle();
    expect([...bodies('stats'), ...bodies('search')].map((body) => readText(body, 'assignedTo'))).toEqual([
      AGENT,
      AGENT,
      AGENT,
    ]);
    await tap(nth(entityOf(STORES.lakshmi).name, 0));
    expect(topRoute()).toMatchObject({
      name: 'StoreDetail',
      params: { merchantInfo: { storeId: STORES.lakshmi } },
    });
  });

  it('offers a retry when there is no position', async () => {
    const fix = jest.spyOn(LocationHelper, 'enableLocation');
    // Only the first call is replaced and reports an error instead of a position. The spy passes
    // later calls on to the real method, which is how "Retry" can succeed.
    fix.mockImplementationOnce(async (callback) => callback?.(null, getLocationErrorObj(undefined)));
    await openMyTasks();
    expect(shows('Error Occurred')).toBe(true);
    await tap('Retry');
    expect(listedTasks()).toHaveLength(15);
    fix.mockRestore();
  });

  it('offers a retry when the first buckets fail', async () => {
    remote.fail(`${TASK_API}/stats`);
    await openMyTasks();
    remote.restore(`${TASK_API}/stats`);
    await tap('Retry');
    expect(listedTasks()).toHaveLength(15);
  });

  // Unlike a failure on the first load, one during a reload must leave the rows in place and not
  // replace them with the retry view.
  it('keeps the list of cleared filters when only the buckets of a reload fail', async () => {
    await openMyTasks();
    await tap(/^Filters/);
    await tap('CLEAR');
    await pressBack();
    remote.fail(`${TASK_API}/stats`);
    await navigate('TaskSearch', { isRefresh: 1 });
    expect(listedTasks()).not.toEqual([]);
    expect(shows('Retry')).toBe(false);
  });

  it.each(['Reminders', 'VIEW MAP'])(
    'loads again after a change that was made by way of "%s"',
    async (way) => {
      // The task is given before the screen opens, with a reminder 1,000,000 ms ahead, a little
      // under 17 minutes, so that it can also be reached by way of the reminders.
      giveTasks(STORES.chai, { status: 'SELF_ASSIGNED', reminderAt: Date.now() + 1e6 });
      await openMyTasks();
      await tap(way);
      await tap(nth(entityOf(STORES.chai).name, 0));
      await tap('Unassign', 'Yes');
      await pressBack();
      await pressBack();
      // The route is checked first, so that the rows read next are those of the list that was left
      // and not of a screen in between.
      expect(topRoute()?.name).toBe('TaskSearch');
      expect(listedTasks().map(({ taskInstanceId }) => taskInstanceId)).not.toContain('T1');
    },
  );
});

describe('Discover', () => {
  const openDiscover = (params = {}) => open('TaskSearch', { initialScreen: 'Discovery', ...params });

  // The two known codes are explained on the screen without a toast. Any other failure, here
  // "BROKEN", shows the general empty text and one toast. Without a sector no search may be sent
  // in any of the three cases.
  it.each([
    ['NO_ACCESSIBLE_SECTOR_FOUND', 'You are outside of your assigned sectors', 0],
    ['NO_SECTOR_FOUND', /You have not been assigned to any sector yet/, 0],
    ['BROKEN', 'No task available', 1],
  ])('after the sector lookup’s %s', async (code, text, toasts) => {
    remote.fail(SECTOR_LOOKUP, 400, code);
    await openDiscover();
    expect(shows(text)).toBe(true);
    expect(remote.toasts()).toHaveLength(toasts);
    expect(bodies('search')).toEqual([]);
  });

  it('loads again for each choice of sectors', async () => {
    await openDiscover();
    for (const sectorId of [HSR_LAYOUT, KORAMANGALA]) {
      await tap('CHOOSE SECTOR');
      // The callback travels in the route's params, so calling it from here does the work of the
      // sector screen without tapping through it.
      const onSectorSelect = getObjectValue(topRoute(), 'params.onSectorSelect') as (
        ...lists: string[][]
      ) => Promise<void>;
      await act(() => onSectorSelect([sectorId], [HSR_LAYOUT, KORAMANGALA]));
      await settle();
      // The array must match in length too, so a new choice replaces the former sector instead of
      // being added to it, and paging starts over.
      expect(bodies('search').at(-1)).toMatchObject({ sectorIds: [sectorId], pageNo: 1 });
      expect(shows(sectorId)).toBe(true);
    }
    expect(remote.stored('DISCOVERY_SELECTED_SECTORS')).toBe(JSON.stringify([KORAMANGALA]));
  });

  // "CLEAR" is tapped without "APPLY", so it must not touch the list that is already loading. The
  // second search is the first page with the applied filter, and the next request must equal it in
  // all but the page number, which is 2.
  it('goes on with the first page’s filters after "CLEAR", and keeps the count when a later page fails', async () => {
    await openDiscover();
    await tap('FILTER');
    await tap('Speaker');
    await tap('Lead');
    await tap('APPLY');
    const [, first] = bodies('search');
    await tap('FILTER');
    await tap('CLEAR');
    remote.fail(SEARCH);
    await reachEnd();
    expect(filtersOf(first)).toHaveLength(1);
    expect(bodies('search').slice(2)).toEqual([{ ...(first as object), pageNo: 2 }]);
    // The pattern takes counts from 10 to 99, so a count that dropped to 0 with the failed page
    // would not match. Hidden elements are included so that the title is found even where it is
    // hidden from accessibility.
    expect(screen.getByText(/^All Tasks \([1-9]\d\)$/, { includeHiddenElements: true })).toBeTruthy();
  });

  // The first sector's search is held while the second sector's fails. When the held answer comes
  // at last, its rows must not fill the list, which now stands for another sector.
  it('drops the answers of the last sector', async () => {
    const slow = remote.hold(SEARCH);
    await openDiscover({ sectorIds: [HSR_LAYOUT] });
    remote.fail(SEARCH);
    await navigate('TaskSearch', { sectorIds: [KORAMANGALA] });
    slow.answer();
    await settle();
    expect(shows('No task available')).toBe(true);
  });

  // Without a hotspot the stored sector wins over the one in the params, and of the stored filters
  // only "LEAD" and the sorter survive; "GONE" and the unknown key are dropped. With a hotspot the
  // params' sector is used and the stored filters are left out.
  it.each([
    [{}, { sectorIds: [HSR_LAYOUT], sorter: 'CREATED_AT', filters: [{ filters: [{ value: 'LEAD' }] }] }],
    [
      { hotspotId: 'HS-MARKET' },
      { sectorIds: [KORAMANGALA], filters: [], taskSearchRequestType: 'HOTSPOT_DISCOVERY_VIEW' },
    ],
  ])('with remembering on and %j, takes what is still valid', async (params, request) => {
    remote.store('DISCOVERY_SELECTED_SECTORS', JSON.stringify([HSR_LAYOUT]));
    remote.store(
      'DISCOVERY_SELECTED_FILTERS',
      JSON.stringify({ task_type: ['GONE', 'LEAD'], sorter: 'CREATED_AT', gone: 'X' }),
    );
    await deliverSettings('Discover starts in the agent’s sector and remembers the choice');
    await openDiscover({ sectorIds: [KORAMANGALA], ...params });
    expect(bodies('search')).toMatchObject([request]);
  });
});

describe('Escalations', () => {
  it('starts over when the fix arrives, reloads with its selection, and leads to the store', async () => {
    await open('TaskSearch');
    // The list does not wait for a position: the first request goes out without a latitude above
    // 0, and a second follows once there is one.
    expect(bodies('escalationTaskSearch').map((body) => readNumber(body, 'location.lat') > 0)).toEqual([
      false,
      true,
    ]);
    await tap('Filters');
    await tap('Lead');
    await tap('APPLY');
    await navigate('TaskSearch', { isRefresh: 1 });
    // The first two requests belong to the opening. The next two come from "APPLY" and from the
    // reload, and both must carry the selection.
    expect(bodies('escalationTaskSearch').slice(2).map(filtersOf)).toMatchObject(
      Array(2).fill([{ filters: [{ value: 'LEAD' }] }]),
    );
    expect(refusedEvents()).toEqual([]);
    const { name = '', storeId } = listedTasks()[0]?.entityMeta ?? {};
    await tap(name);
    expect(topRoute()).toMatchObject({
      name: 'StoreDetail',
      params: { parentScreen: 'TaskSearch', merchantInfo: { storeId } },
    });
  });

  it('is empty after a failed first page, and says when it has no filters', async () => {
    remote.fail('apis/holvern/v3/task/filters');
    await open('TaskSearch');
    // This failure lies in the body and not in the status. Although two requests fail in this
    // test, the general message may appear only once in the exact list of toasts below.
    remote.answer(ESCALATIONS, { success: false });
    await navigate('TaskSearch', { isRefresh: 1 });
    await tap('Filters');
    expect(shows('No escalation task available')).toBe(true);
    expect(remote.toasts()).toEqual([
      AppConstants.SOMETHING_WENT_WRONG,
      'No filters available. Please try again.',
    ]);
  });
});

describe('the lists of reminders and of a given search', () => {
  // "TODAY" must limit the search to the last millisecond range of the current day, while without
  // a duration the end date reads as 0.
  it.each([
    ['TODAY', true],
    [undefined, false],
  ])('for %s', async (reminderDuration, hasEnd) => {
    await open('ReminderScreen', { reminderDuration });
    expect(bodies('search')).toMatchObject([{ sorter: 'RESCHEDULE', needScheduledTasks: true }]);
    expect(readNumber(bodies('search')[0], 'endDate')).toBe(
      hasEnd ? getStartEndMilliSecForDay(Date.now()).to : 0,
    );
  });

  // A reload sets paging back, so the scroll after it asks for page 2 and not for page 3. When
  // that page fails, the 15 rows of the reloaded first page stay.
  it('continue with page 2 after a reload, and tell of a failure', async () => {
    await open('FilteredTaskList');
    await reachEnd();
    await navigate('FilteredTaskList', { isRefresh: {} });
    remote.fail(SEARCH);
    await reachEnd();
    expect(pages()).toEqual([1, 2, 1, 2]);
    expect(listedTasks()).toHaveLength(15);
    expect(remote.toasts()).toHaveLength(1);
  });

  it('load again for a push of the same search', async () => {
    await open('FilteredTaskList');
    await act(async () => redirectNotification({ nav: { key: 'FilteredTaskList', params: {} } }));
    await settle();

    expect(pages()).toEqual([1, 1]);
  });

  // The push carries no sorter, so the former "RESCHEDULE" must give way to an empty one. Its
  // filters arrive as JSON text and are sent as a list, and `additionalPayload` sets the page
  // size. As the search fails, the new title must stand over an empty list.
  it('never keep the old list under the title of a push', async () => {
    await open('FilteredTaskList', { appBarTitle: 'Old', sorter: 'RESCHEDULE' });
    remote.fail(SEARCH);
    const params = { appBarTitle: 'New', filters: '[{"fieldName":"x"}]', additionalPayload: { pageSize: 5 } };
    await act(async () => redirectNotification({ nav: { key: 'FilteredTaskList', params } }));
    await settle();
    expect(bodies('search').at(-1)).toMatchObject({ pageSize: 5, sorter: '', filters: [{ fieldName: 'x' }] });
    expect(['New', 'No task available'].every(shows)).toBe(true);
  });
});

// Each row fails a request that its list depends on; for Discover that is the search in one row
// and the sector lookup before it in another. Leaving for another screen and coming back must be
// enough to load, without a retry or a refresh param.
it.each([
  ['TaskSearch', { initialScreen: 'Assigned' }, SEARCH],
  ['TaskSearch', { initialScreen: 'Discovery' }, SEARCH],
  ['TaskSearch', { initialScreen: 'Discovery' }, SECTOR_LOOKUP],
  ['TaskSearch', {}, ESCALATIONS],
  ['ReminderScreen', {}, SEARCH],
])(
  'a list of %s %j that could not be read is read when the agent is back',
  async (route, params, request) => {
    giveTasks(STORES.chai, { status: 'SELF_ASSIGNED', reminderAt: Date.now() + 1e6 });
    remote.fail(request);
    await open(route, params);
    expect(listedTasks()).toEqual([]);
    remote.restore(request);
    await navigate('HelpOptions');
    await pressBack();
    expect(listedTasks()).not.toEqual([]);
  },
);

// The expected names are the whole stack after the tap. A missing or unknown parent leads back to
// the start alone, while a known one is placed above it, and "HotspotMapView" leads to
// "ZubDashboard".
it.each([
  [{}, [START]],
  [{ parentScreen: 'Unknown' }, [START]],
  [{ parentScreen: 'ReminderScreen' }, [START, 'ReminderScreen']],
  [{ parentScreen: 'HotspotMapView' }, [START, 'ZubDashboard']],
])('the bar’s back with %j', async (params, routes) => {
  await open('TaskSearch', params);
  await tap('Back');
  expect(openRouteNames()).toEqual(routes);
});
