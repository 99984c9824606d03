/*
 * Drives the task screens against a simulated backend and checks what they show, send and leave
 * open. A test gives a store its tasks, opens the screen and then steers the answers through
 * `remote`, by failing, holding, replacing or losing them. The order matters: an override set
 * before opening hits the first load, one set later only what follows. Tasks are numbered in the
 * order they are given, so T1 and "Task 1" are the first.
 */
import { act, screen } from '@testing-library/react-native';
import { View } from 'react-native';
import { AGENT, MANAGER } from '../../../../dev/backend/world/people';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { letTimePass, nth, press, pressBack, settle, tap, topRoute } from '../../../../test/steps';
import {
  bodies,
  entityOf,
  giveTasks,
  listedTasks,
  navigate,
  open,
  shows,
  TASK_API,
  withTaskScreens,
} from '../../../../test/tasks';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppContext } from '../../../context/AppContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TasksDataStore } from '../shared/TasksDataStore';

withTaskScreens();

/**
 * Overrides of this path decide how a tab's list loads, and leave commands alone.
 */
const LISTING = `${TASK_API}/listing`;
/**
 * Assigning, starting and giving back a task all go through this path, so one override stops any
 * of them.
 */
const COMMAND = `${TASK_API}/instance/command`;
/**
 * Spread into a task to make it free to take. A task given without it lies with the agent and
 * counts under My Tasks.
 */
const OPEN = { status: 'AVAILABLE', holderId: null } as const;
/**
 * The same id that the All Tasks tab asks for when its params name none, so tasks with it are
 * listed there.
 */
const SELF_ORDER = { actionId: 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER' };

const openList = (params = {}) => open('TaskList', { entityMeta: entityOf(STORES.chai), ...params });
const openOpenTasks = (params = {}) => openList({ taskViewType: 'DISCOVERY_VIEW', ...params });

/** Only tabs that know their size stay while another one shows. */
const layOut = () =>
  act(async () => {
    // The test renderer measures nothing, so one fixed size is reported to each view that listens
    // for its layout.
    const layout = { x: 0, y: 0, width: 360, height: 500 };
    for (const { props } of screen.UNSAFE_getAllByType(View))
      props.onLayout?.({ persist() {}, nativeEvent: { layout } });
  });

it('a failed listing never shows the tasks of the store before', async () => {
  giveTasks(STORES.chai, {});
  await openList();
  expect(shows('My Tasks - (1)')).toBe(true);
  remote.fail(LISTING);
  await navigate('TaskList', { entityMeta: entityOf(STORES.noor) });
  // Proves that the second store was really asked for; otherwise the empty list below would say
  // nothing about a failed listing.
  expect(bodies('listing').at(-1)).toMatchObject({ entityId: entityOf(STORES.noor).entityId });
  // Filtering for what shows makes a failing test name the leftover texts, which a plain boolean
  // would not.
  expect(['Task 1', 'Chai Katta', 'My Tasks - (1)'].filter(shows)).toEqual([]);
  expect(shows(/No Active Tasks/)).toBe(true);
  expect(remote.toasts()).not.toEqual([]);
});

it('completes its header from the first task, and sends the entity’s own filters along', async () => {
  // Three tasks are given but the tab counts 2: the LEAD does not match this filter, so the count
  // shows that the filter reached the listing.
  const own = { filterType: 'EQUALS', fieldName: 'task_type', value: 'STORE_AUDIT' };
  giveTasks(STORES.chai, {}, { status: 'IN_PROGRESS' }, { taskType: 'LEAD' });
  // Only the id and the filter are passed, so the name and the place used by Directions must come
  // from a loaded task.
  await openList({
    entityMeta: {
      entityId: entityOf(STORES.chai).entityId,
      listingRequestMeta: { additionalFilters: [own] },
    },
  });
  expect(
    ['Chai Katta', 'Store Details', 'Completed Tasks', 'Task in-progress', 'My Tasks - (2)'].every(shows),
  ).toBe(true);
  await tap('Directions');
  expect(remote.openedUrls()).toEqual([expect.stringContaining(`${entityOf(STORES.chai).location.lat},`)]);
});

it('dials the merchant once', async () => {
  await openList();
  await tap(nth('Call Merchant', 0));
  // The whole list is compared, so a second dial from the same tap would fail here.
  expect(remote.openedUrls()).toEqual([`tel:${entityOf(STORES.chai).phoneNumber}`]);
  expect(remote.events('ENTITY_PHONE_CALL_INITIATED')).toMatchObject([
    { data: { SID: STORES.chai, actionCTA: 'Call ' } },
  ]);
});

describe('Open Tasks', () => {
  it('moves the only task to My Tasks, and asks the screen beneath to reload', async () => {
    giveTasks(STORES.chai, OPEN);
    // Opened first so that it lies beneath the list, and named as the parent below, so going back
    // has to end there.
    await open('ReminderScreen');
    await navigate('TaskList', { entityMeta: entityOf(STORES.chai), parentScreen: 'ReminderScreen' });
    await layOut();
    await tap('VIEW OPEN TASKS');
    await press('Self Assign');
    // Stops between two states: after 70 ms the task has left Open Tasks while My Tasks has no
    // count yet, and a second later the count is 1.
    await letTimePass(70);
    // Compared as a whole list, so one press must send exactly one command.
    expect(bodies('instance/command')).toEqual([
      {
        command: 'ASSIGN',
        taskInstanceId: 'T1',
        actorCurrentLocation: AppContext.getInstance().getCurrentLocation(),
      },
    ]);
    expect(['Open Tasks', 'My Tasks', 'VIEW MY TASKS'].every(shows)).toBe(true);
    await letTimePass(1000);
    expect(shows('My Tasks - (1)')).toBe(true);
    await pressBack();
    expect(openRouteNames()).toEqual([START, 'ReminderScreen']);
    // The first search belongs to opening the screen beneath, the second to its reload on the way
    // back.
    expect(bodies('search')).toHaveLength(2);
  });

  it('shows a lead that the agent takes after its update among their tasks in the search too', async () => {
    giveTasks(STORES.chai, { ...OPEN, taskType: 'LEAD', facts: { LEAD_INTENT: 'HOT' } });
    await open('TaskSearch', { initialScreen: 'Assigned' });
    await navigate('TaskList', { entityMeta: entityOf(STORES.chai), taskViewType: 'DISCOVERY_VIEW' });
    await tap('Update\nLead', 'Not interested', 'UPDATE', 'ASSIGN TO ME');
    await pressBack();
    expect(openRouteNames()).toEqual([START, 'TaskSearch']);
    // Nobody held T1 when the search first loaded, so it can be among the agent's tasks only
    // through a change after that.
    expect(listedTasks().map(({ taskInstanceId }) => taskInstanceId)).toContain('T1');
  });

  it('are no longer offered in the search either when a colleague was faster', async () => {
    giveTasks(STORES.chai, OPEN);
    await open('TaskSearch', { initialScreen: 'Discovery' });
    await tap(nth(entityOf(STORES.chai).name, 0));
    // Changed in the backend alone: the open list still offers T1 and learns of it only through
    // the refused command.
    remote.world().task('T1').status = 'COMPLETED';
    await tap('Self Assign');
    await pressBack();
    expect(listedTasks().map(({ taskInstanceId }) => taskInstanceId)).not.toContain('T1');
  });

  // The agent sees no answer in either case, but the outcome differs. Offline the command never
  // arrives, so T1 is still open and stays listed; with only the answer lost T1 has been assigned,
  // so it must leave the list.
  it.each([
    ['stay listed beneath when the phone has lost its connection', () => remote.setOnline(false), true],
    ['leave the list beneath when only the answer was lost', () => remote.loseAnswer(COMMAND), false],
  ])('%s', async (_what, breakOff, isListed) => {
    giveTasks(STORES.chai, OPEN);
    await open('TaskSearch', { initialScreen: 'Discovery', sectorIds: [KORAMANGALA] });
    await tap(nth(entityOf(STORES.chai).name, 0));
    // Comes after the list has opened, so that the assignment is what breaks off and not the
    // loading before it.
    breakOff();
    await tap('Self Assign');
    await pressBack();
    expect(listedTasks().some(({ taskInstanceId }) => taskInstanceId === 'T1')).toBe(isListed);
  });

  it.each([
    ['Discovery', OPEN, 'Self Assign'],
    ['Assigned', { status: 'SELF_ASSIGNED' }, /Go To\s+Task/],
  ] as const)(
    'leave %s too when the refusal comes after the agent has gone back',
    async (tab, task, button) => {
      giveTasks(STORES.chai, task);
      await open('TaskSearch', { initialScreen: tab });
      await tap(nth(entityOf(STORES.chai).name, 0));
      // Held so that the agent can leave before the answer. The refusal then arrives with the list
      // closed, and has to reach both the toast and the search beneath.
      const command = remote.hold(COMMAND);
      await tap(button);
      await pressBack();
      remote.world().task('T1').status = 'COMPLETED';
      await settle(() => command.answer({ success: false, message: 'Too late' }, 400));
      await letTimePass(1000);
      expect(remote.toasts()).toEqual(['Too late']);
      expect(listedTasks().map(({ taskInstanceId }) => taskInstanceId)).not.toContain('T1');
    },
  );

  it('brings a refused card back, also when the reload fails', async () => {
    giveTasks(STORES.chai, OPEN, OPEN);
    await openOpenTasks();
    const command = remote.hold(COMMAND);
    await tap(nth('Self Assign', 1));
    // The command is still unanswered here, yet the second card is gone and the count has dropped
    // from 2 to 1: the tab does not wait for the service.
    expect(['Task 1', 'Task 2', 'Open Tasks - (1)'].filter(shows)).toEqual(['Task 1', 'Open Tasks - (1)']);
    // Set before the refusal is given, so the card cannot come back from a fresh listing but only
    // from what the app has kept.
    remote.fail(LISTING);
    command.answer({ success: false, message: 'Taken' });
    await settle();
    expect(['Task 2', 'Open Tasks - (2)'].every(shows)).toBe(true);
    // Only the first toast is checked, since the failed reload may add one of its own after it.
    expect(remote.toasts()[0]).toBe('Taken');
  });

  // A hot lead offers all three tiles. A lead without an intent has to be called first: with a
  // phone number it offers only the call, and without one, where no call is possible, only Self
  // Assign.
  it.each([
    [
      { taskType: 'LEAD', facts: { LEAD_INTENT: 'HOT' } },
      '98765',
      ['Call Merchant', 'Self Assign', 'Update Lead'],
    ],
    [{ taskType: 'LEAD' }, '98765', ['Call Merchant']],
    [{ taskType: 'LEAD' }, undefined, ['Self Assign']],
  ])('%j with the phone %s offers %j', async (task, phoneNumber, tiles) => {
    giveTasks(STORES.chai, { ...OPEN, ...task });
    // The number stands after the spread, so that undefined replaces the store's own.
    await openOpenTasks({ entityMeta: { ...entityOf(STORES.chai), phoneNumber } });
    expect(['Call Merchant', 'Self Assign', 'Update Lead'].filter(shows)).toEqual(tiles);
  });
});

describe('My Tasks', () => {
  it('offers to try a refused start again', async () => {
    giveTasks(STORES.chai, {});
    await openList();
    remote.answer(COMMAND, { success: false, message: 'Too far' });
    await tap('Go To Task');
    expect(shows('Too far')).toBe(true);
    // Lifted before the second try, so that the same start now succeeds and leads on to the steps.
    remote.restore(COMMAND);
    await tap('TRY AGAIN');
    // One event for each attempt, the refused one included.
    expect(remote.events('TASK_STARTED')).toHaveLength(2);
    expect(topRoute()).toMatchObject({ name: 'TaskSteps', params: { taskInstanceId: 'T1' } });
  });

  it.each([
    [true, [['T1']]],
    [false, []],
  ])('asks before giving back a task with a reminder; accepted: %s', async (isAllowed, removed) => {
    giveTasks(STORES.chai, { status: 'SELF_ASSIGNED', reminderAt: Date.now() + 1e9 }, {});
    await openList();
    if (!isAllowed) remote.fail(COMMAND);
    // Of the two tasks given, only the self-assigned one can be given back.
    expect(screen.getAllByLabelText('Unassign')).toHaveLength(1);
    await tap('Unassign');
    // Nothing may be sent while the question is still unanswered.
    expect(bodies('instance/command')).toEqual([]);
    await tap('Yes');
    // A refused command leaves the reminder on the phone, just as the card stays in the list.
    expect(remote.calls('TaskReminder.removeReminder')).toEqual(removed);
    expect(shows('Task 1')).toBe(!isAllowed);
  });

  it('changes the phone’s reminder only after the service has', async () => {
    giveTasks(STORES.chai, { reminderAt: Date.now() + 1e9 });
    await openList();
    remote.fail(`${TASK_API}/instance/reschedule`);
    await tap('Edit Reminder');
    await tap('DELETE');
    expect(shownErrorModal()).toMatchObject({ heading: 'Error' });
    // If the phone dropped its reminder first, a refusal by the service would leave the two in
    // disagreement.
    expect(remote.calls('TaskReminder.removeReminder')).toEqual([]);

    // Goes back one route, so that the card's reminder can be tapped once more.
    await act(async () => NavigationHelper.goBack());
    remote.restore(`${TASK_API}/instance/reschedule`);
    await tap('Edit Reminder');
    await tap('DELETE');
    await letTimePass(1000);
    expect(remote.calls('TaskReminder.removeReminder')).toEqual([['T1']]);
    expect(shows('Set Reminder')).toBe(true);
  });
});

describe('All Tasks', () => {
  const redirect = jest.fn();
  const ALL = { showAllTask: true, onEntityListEmptyRedirect: redirect };
  // The mock is shared by the whole block, so calls left from one test would count in the next.
  beforeEach(() => redirect.mockClear());

  it('lists what the agent may take over, and lets them', async () => {
    giveTasks(
      STORES.chai,
      { ...SELF_ORDER, holderId: MANAGER, status: 'STARTED' },
      { ...SELF_ORDER, holderId: MANAGER, status: 'COMPLETED' },
      SELF_ORDER,
      OPEN,
    );
    await openList(ALL);
    // Task 2 is completed, Task 3 already lies with the agent and Task 4 lacks the action asked
    // for, which leaves only the colleague's started Task 1.
    expect(['Task 1', 'Task 2', 'Task 3', 'Task 4'].filter(shows)).toEqual(['Task 1']);
    await tap('Self Assign');
    expect(remote.world().task('T1').holderId).toBe(AGENT);
    expect(shows('VIEW MY TASKS')).toBe(true);
    // The tab shows no card any more, but the listing still holds tasks of this action, and an
    // empty tab alone is no reason to redirect.
    expect(redirect).not.toHaveBeenCalled();
  });

  it('redirects when the store has no such task, also on a screen that was open before', async () => {
    await openList();
    // The list is already open without these params, so the redirect has to work from an update
    // and not only from a first mount.
    await navigate('TaskList', ALL);
    expect(redirect).toHaveBeenCalledTimes(1);
  });

  it('does not redirect for an answer whose list is null', async () => {
    // Accepted, but without a list: the tab looks empty, though the service has not said that
    // there are no tasks.
    remote.answer(LISTING, { success: true, data: { taskList: null } });
    await openList(ALL);

    expect(shows('VIEW MY TASKS')).toBe(true);
    expect(redirect).not.toHaveBeenCalled();
  });

  it('does not go on with its order for a store that was chosen in the search', async () => {
    giveTasks(STORES.chai, { ...SELF_ORDER, ...OPEN });
    await openList(ALL);
    await navigate('TaskSearch', { initialScreen: 'Assigned' });
    // Another store than the one the redirect was passed for, so the callback must not carry over
    // to it.
    await tap(nth(entityOf(STORES.lakshmi).name, 0));
    await settle();

    expect(shows('Ongoing Tasks')).toBe(true);
    expect(redirect).not.toHaveBeenCalled();
  });

  it('does not redirect after a failure', async () => {
    remote.fail(LISTING);
    await openList(ALL);
    expect(redirect).not.toHaveBeenCalled();
  });

  it('neither redirects nor fills the task store under another screen', async () => {
    // Held until the comments lie on top, so the answer meets a list that is still open but no
    // longer in front.
    const listing = remote.hold(LISTING);
    await openList(ALL);
    await navigate(ROUTERS.TaskCommentsScreen);
    listing.answer();
    await settle();
    expect(redirect).not.toHaveBeenCalled();
    expect(TasksDataStore.getInstance().getTasksEntity()).toBeUndefined();
  });
});

// Without a parent the way back ends at the search, and a parent that cannot be found leaves just
// the start screen.
it.each([
  [undefined, [START, 'TaskSearch']],
  ['Unknown', [START]],
])('back with the parent %s, which is not open, never leads here again', async (parentScreen, routes) => {
  await openList({ parentScreen });
  await pressBack();
  expect(openRouteNames()).toEqual(routes);
});
