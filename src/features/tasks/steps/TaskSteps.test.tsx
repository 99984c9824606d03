/*
 * Plays an agent's work on a task against a simulated service and device, and checks what the
 * agent sees and what is sent: routes, toasts, events and request bodies. `giveTasks` sets up a
 * store's tasks, which get the ids T1, T2 and so on in the order given. `remote` can hold, fail or
 * lose an answer, which fixes the order in which overlapping requests end. Such a setting has to
 * come before the press or navigation whose request it is meant for.
 */
import { act, screen } from '@testing-library/react-native';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { flowStep } from '../../../../dev/backend/world/taskKinds';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, nth, pressBack, settle, tap, topRoute, topRouteName } from '../../../../test/steps';
import {
  bodies,
  entityOf,
  giveTasks,
  navigate,
  open,
  shows,
  TASK_API,
  withTaskScreens,
} from '../../../../test/tasks';
import { ROUTERS } from '../../../constants/ROUTERS';
import { PermissionManager } from '../../../host/PermissionManager';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getObjectValue } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { TaskSteps } from './TaskSteps';

withTaskScreens();

const COMMAND = `${TASK_API}/instance/command`;
const DETAILS = `${TASK_API}/taskDetails/:id`;

/**
 * The command path is not for completions alone, so other commands are filtered out before
 * anything is counted.
 */
const completions = () =>
  bodies('instance/command').filter((body) => readText(body, 'command') === 'COMPLETE');

/**
 * `place` counts the "Go To Task" buttons on the list from 0, so `startTask(1)` opens the second.
 */
const startTask = async (place = 0) => {
  await open('TaskList', { entityMeta: entityOf(STORES.chai) });
  await tap(nth('Go To Task', place));
};

it('offers the ongoing task after the completed one, and takes nothing of that one along', async () => {
  // T2, with a reminder about 11.6 days ahead, is completed first. T3 has failed its verification
  // and is passed over, so T4 is the one offered.
  giveTasks(STORES.chai, {}, { reminderAt: Date.now() + 1e9 }, { status: 'VERIFICATION_FAILED' }, {});
  await startTask(1);
  await tap('Step 3: Report');
  await tap('STICKER IS FINE');
  await tap('MARK COMPLETE');
  expect(['Next task', 'Task 4'].every(shows)).toBe(true);

  // With the details held, the page stays between the two tasks, long enough to see whether
  // anything of T2 is left on it.
  const details = remote.hold(DETAILS);
  await tap('NEXT TASK');
  // Filtering instead of testing each text makes a failure name the leftovers.
  expect(['Task 2', /Reminder set for/, /^Step/].filter(shows)).toEqual([]);
  details.answer();
  await settle();
  expect(shows('GET DIRECTIONS')).toBe(true);
  await tap('MARK COMPLETE');
  // The outcome chosen in T2's third step belongs to T2 only; T4 is completed without any meta.
  expect(
    completions().map((body) => [readText(body, 'taskInstanceId'), getObjectValue(body, 'meta')]),
  ).toEqual([
    ['T2', { storeId: STORES.chai, outcome: 'STICKER_FINE' }],
    ['T4', undefined],
  ]);

  // Nothing follows T4, so the same button now leads back to the list. T1 is still open but comes
  // earlier, and it is not offered.
  expect(shows('Next task')).toBe(false);
  await tap('NEXT TASK');
  expect(openRouteNames()).toEqual([START, 'TaskList']);
  expect(remote.events('CANCEL_NEXT_TASK')).toMatchObject([{ data: { SID: STORES.chai } }]);
});

it('sends one completion for many presses, and stays when it is refused', async () => {
  await startTask();
  // Holding the command keeps the first completion under way while the second press arrives.
  const command = remote.hold(COMMAND);
  await tap('MARK COMPLETE');
  await tap('MARK COMPLETE');
  command.answer({ success: false, message: 'Too far' });
  await settle();
  expect(completions()).toHaveLength(1);
  expect(remote.toasts()).toEqual(['Too far']);
  // After a refusal the steps return in place of the loader, so the agent can try again.
  expect(shows(/^Step 1/)).toBe(true);
});

// Each row has the expected toast and the refusal to answer with; undefined lets the simulated
// service answer normally.
it.each([
  ['You have successfully submitted the task', undefined],
  ['Too far', { success: false, message: 'Too far' }],
])('an agent who goes back during the completion reads "%s"', async (text, refusal) => {
  giveTasks(STORES.chai, {}, {});
  await startTask();
  const command = remote.hold(COMMAND);
  await tap('MARK COMPLETE');
  await pressBack();
  // The agent is already back on the list while the command is unanswered, so both tasks still
  // count there.
  await letTimePass(2000);
  expect(openRouteNames()).toEqual([START, 'TaskList']);
  expect(shows('My Tasks - (2)')).toBe(true);
  if (refusal) command.answer(refusal);
  else command.answer();
  await letTimePass(3000);
  expect(remote.toasts()).toEqual([text]);
  expect(openRouteNames()).toEqual([START, 'TaskList']);
  // The list gains its completed section only if the service accepted the completion.
  expect(shows('Completed Tasks')).toBe(!refusal);
});

// The second entry of a row is what the agent does between the two presses: nothing, or a visit to
// another screen and back, which makes the page load its details again.
it.each([
  ['', async () => {}],
  [
    ', also after a look at the comments',
    async () => {
      await navigate(ROUTERS.TaskCommentsScreen, { taskInstanceId: 'T1' });
      await pressBack();
    },
  ],
])('a completion whose answer was lost counts, once the service can say so%s', async (_when, look) => {
  await startTask();
  // The command is carried out but its answer never arrives. The failing details then keep the app
  // from learning the outcome another way, so it must not claim success yet.
  remote.loseAnswer(COMMAND);
  remote.fail(DETAILS);
  await tap('MARK COMPLETE');
  expect(topRouteName()).toBe('TaskSteps');
  remote.restore(DETAILS);
  await look();
  await tap('MARK COMPLETE');
  expect(topRouteName()).toBe('TaskSuccess');
  // The second press finds the task completed and goes on to the success screen without sending
  // the command again.
  expect(completions()).toHaveLength(1);
});

it('a completion that the service has not made is no success, whatever the task was called before', async () => {
  // IN_PROGRESS is already a non-pending state. A check that the task is merely no longer pending
  // would take this failed command for a success.
  giveTasks(STORES.chai, { status: 'IN_PROGRESS' });
  await open('TaskSteps', { taskInstanceId: 'T1' });
  remote.fail(COMMAND);
  await tap('MARK COMPLETE');
  expect(topRouteName()).toBe('TaskSteps');
  expect(remote.toasts()).toEqual(['It did not work']);
});

it('a reload that fails during the completion neither closes the task nor speaks for it', async () => {
  await startTask();
  await navigate(ROUTERS.TaskCommentsScreen, { taskInstanceId: 'T1' });
  // Set after the first load, so it catches the reload that coming back from the comments starts.
  // That reload and the completion are then under way together.
  const details = remote.hold(DETAILS);
  const command = remote.hold(COMMAND);
  await pressBack();
  await tap('MARK COMPLETE');
  // The reload fails first, while the command is still open. Its message must not be shown as if
  // it were the completion's result.
  details.answer({ success: false, message: 'Internal Server error' });
  await settle();
  expect(topRouteName()).toBe('TaskSteps');
  command.answer();
  await settle();
  expect(topRouteName()).toBe('TaskSuccess');
  expect(remote.toasts()).toEqual([]);
});

it('sends no completion without a position', async () => {
  remote.setPermission(PermissionManager.LOCATION_PERMISSION, false);
  await startTask();
  await tap('MARK COMPLETE');
  // The dialog that offers a retry is still open: the search may yet succeed.
  await letTimePass(16_000);
  // The command carries the agent's position, so without one nothing may be sent, even after the
  // wait.
  expect(completions()).toEqual([]);
  expect(remote.toasts()).toContain('Error while capturing location, please retry again');
});

it('runs a pushed task without the ids of the store visited last', async () => {
  // `name` is also a field of the entity. The params expected below keep it as plain text, which
  // shows that the name of the store visited before was not filled in.
  const step = flowStep('Go', ROUTERS.TaskCommentsScreen, 'OPEN', { name: 'name' });
  // The blank first step is not drawn but still counts, hence "Step 2" on the screen and
  // `stepNumber` 2 in the event.
  giveTasks(STORES.noor, { steps: [{ title: '', description: '' }, step] });
  await open('TaskList', { entityMeta: entityOf(STORES.chai) });
  await navigate('TaskSteps', { taskInstanceId: 'T1' });
  await tap('Step 2: Go');
  await tap('OPEN');
  expect(topRoute()?.params).toMatchObject({
    storeId: STORES.noor,
    taskInstanceId: 'T1',
    name: 'name',
  });
  expect(remote.events('STEP_CTA_CLICKED')).toMatchObject([
    { data: { stepNumber: 2, actionId: 'SCREEN_NAV' } },
  ]);
});

// A screen on top closes when its first load fails. A covered one stays, because going back then
// would close the screen above it. The agent is told in both cases.
it.each([
  ['on top', [START]],
  ['covered', [START, 'TaskSteps', 'TaskCommentsScreen']],
])('a task that fails to load while its screen is %s', async (place, routes) => {
  const details = remote.hold(DETAILS);
  await open('TaskSteps', { taskInstanceId: 'T1' });
  if (place === 'covered') await navigate(ROUTERS.TaskCommentsScreen);
  details.answer({ success: false, message: 'Gone' });
  await settle();
  expect(openRouteNames()).toEqual(routes);
  expect(remote.toasts()).toEqual(['Gone']);
});

it('asks before it is left unfinished', async () => {
  await startTask();
  await pressBack();
  await tap('No');
  expect(topRouteName()).toBe('TaskSteps');
  await pressBack();
  await tap('Yes, leave');
  // `slice(1)` drops the start route. The list is told to refresh its last page, so the task shows
  // there as started.
  expect(openRoutes().slice(1)).toMatchObject([{ name: 'TaskList', params: { refreshLastPage: true } }]);
  expect(shows('Started')).toBe(true);
});

describe('while MARK COMPLETE waits for the position', () => {
  const QUESTION = 'Leave task incomplete ?';
  // Serves as both the length of the search and the time to let pass, so waiting this long brings
  // the search to its end.
  const SEARCH_MS = 10_000;

  const startWaiting = async (params = {}) => {
    giveTasks(STORES.chai, {}, {});
    await open('TaskList', { entityMeta: entityOf(STORES.chai) });
    // Set before the page opens, because the page looks for a position as soon as it is mounted.
    remote.delayPosition(SEARCH_MS);
    await navigate('TaskSteps', { taskInstanceId: 'T1', ...params });
    await tap('MARK COMPLETE');
  };

  it('going back leaves the task incomplete', async () => {
    await startWaiting();
    await pressBack();
    expect([shows(QUESTION), completions()]).toEqual([true, []]);
    await tap('Yes, leave');
    // The search ends after the agent chose to leave; its result must not send the completion any
    // more.
    await letTimePass(SEARCH_MS);
    expect(openRouteNames()).toEqual([START, 'TaskList']);
    expect([completions(), remote.toasts()]).toEqual([[], []]);
  });

  it('the question about that is taken back once the completion is sent', async () => {
    await startWaiting();
    // Both presses come before the question stands.
    await act(async () => {
      remote.pressBack();
      remote.pressBack();
    });
    expect(shows(QUESTION)).toBe(true);
    await letTimePass(SEARCH_MS);
    // Once the completion is sent there is nothing left to ask, so the question goes away by
    // itself.
    expect([topRouteName(), shows(QUESTION)]).toEqual(['TaskSuccess', false]);
    expect(completions()).toHaveLength(1);
  });

  // In these cases the agent never answers "Yes, leave", so the completion asked for goes ahead
  // although its page is no longer shown. A toast reports it in place of the success screen.
  it.each([
    ['goes back from a linked task', { source: 'deeplink', parentScreen: 'TaskList' }, pressBack],
    [
      'is led to another one before they answer the question',
      {},
      async () => {
        await pressBack();
        // The same route with another id replaces the page of T1 while its search is still
        // running.
        await navigate('TaskSteps', { taskInstanceId: 'T2' });
      },
    ],
  ])('the task of an agent who %s is completed', async (_how, params, leave) => {
    await startWaiting(params);
    await leave();
    expect(shows(QUESTION)).toBe(false);
    await letTimePass(SEARCH_MS);
    expect(completions()).toMatchObject([{ taskInstanceId: 'T1' }]);
    expect(remote.toasts()).toEqual(['You have successfully submitted the task']);
  });
});

// Without a parent, or with one that is no known route, back ends at the start screen. A known
// parent is opened even though it was never visited.
it.each([
  [undefined, [START]],
  ['Unknown', [START]],
  ['ReminderScreen', [START, 'ReminderScreen']],
])('back from a link with the parent %s', async (parentScreen, routes) => {
  giveTasks(STORES.chai, { steps: [] });
  await open('TaskSteps', { taskInstanceId: 'T1', source: 'deeplink', parentScreen });
  expect(shows('No steps available')).toBe(true);
  await pressBack();
  expect(openRouteNames()).toEqual(routes);
});

it('a change of the reminder that fails after the agent has left is told', async () => {
  giveTasks(STORES.chai, { reminderAt: Date.now() + 1e9 });
  await startTask();
  const change = remote.hold(`${TASK_API}/instance/reschedule`);
  // Each text is tapped in turn, as the later ones appear only after the earlier press.
  for (const text of ['Edit reminder', 'DELETE', 'CONFIRM']) await tap(text);
  await pressBack();
  await tap('Yes, leave');
  expect(openRouteNames()).not.toContain('TaskSteps');
  // The refusal comes after the page has closed, yet it must still be told, or the agent would
  // believe the reminder gone.
  change.answer({ success: false, message: 'Not today' });
  await settle();
  expect(remote.toasts()).toEqual(['Not today']);
});

it('a deleted reminder stays away, though an older answer still has it', async () => {
  const reminderAt = Date.now() + 1e9;
  giveTasks(STORES.chai, { reminderAt });
  await startTask();
  // Set after the first load, so it holds a later one, whose answer then arrives after the
  // deletion.
  const details = remote.hold(DETAILS);
  await tap('Edit reminder');
  await tap('DELETE');
  await tap('CONFIRM');
  // This answer still carries the old reminder time and must not bring the reminder back.
  details.answer({ success: true, data: { taskInstanceId: 'T1', resheduledAt: reminderAt } });
  await settle();
  // The "Set reminder" button is drawn only while the task has no reminder.
  expect(screen.getByLabelText('Set reminder')).toBeTruthy();
  expect(remote.calls('TaskReminder.removeReminder')).toEqual([['T1']]);
  expect(remote.events('CREATE_TASK_REMINDER')).toMatchObject([
    { data: { scheduleType: 'CANCEL', previousReminderSet: reminderAt } },
  ]);
});

// Each row has the lead's facts, the button they lead to and the intent that the form should
// receive.
it.each([
  [{}, 'ADD LEAD STATUS', undefined],
  [{ LEAD_INTENT: 'HOT' }, 'UPDATE LEAD', 'HOT'],
])('a lead with %j leads to its update by "%s"', async (facts, button, intent) => {
  giveTasks(STORES.chai, { taskType: 'LEAD', facts });
  await renderScreen({ route: 'TaskSteps', screen: TaskSteps, params: { taskInstanceId: 'T1' } });
  await settle();
  await tap(button);
  const { merchantId } = remote.world().store(STORES.chai);
  expect(topRoute()).toMatchObject({
    name: 'UpdateLeadFromTask',
    params: { taskInstanceId: 'T1', parentScreen: 'TaskSteps', intent },
  });
  // `toEqual` rather than `toMatchObject`, so an additional `entityId` would fail here.
  expect(getObjectValue(topRoute()?.params, 'entityMeta')).toEqual({ merchantId, storeId: STORES.chai });
});

it('keeps its own store and next task after a look at another list, before the reload has answered', async () => {
  giveTasks(STORES.chai, {}, {});
  await startTask();
  // Opening the list of another store changes which store was visited last, while this task's page
  // stays open beneath it.
  await act(async () => NavigationHelper.push(ROUTERS.TaskList, { entityMeta: entityOf(STORES.noor) }));
  await settle();
  // The reload on return gets no answer, so the page has to work with what it knew before.
  remote.hold(DETAILS);
  await act(async () => NavigationHelper.goBack());
  await tap('Step 3: Report');
  await tap('STICKER IS FINE');
  await tap('MARK COMPLETE');

  expect(completions()).toMatchObject([{ meta: { storeId: STORES.chai } }]);
  expect(remote.events('STEP_CTA_CLICKED')).toMatchObject([{ data: { SID: STORES.chai } }]);
  expect(['Next task', 'Task 2'].every(shows)).toBe(true);
});

it('offers no finished task after a pushed one, and leads to a list that has closed meanwhile', async () => {
  // Both other tasks have failed their verification, so none is left to offer.
  giveTasks(STORES.chai, {}, { status: 'VERIFICATION_FAILED' }, { status: 'VERIFICATION_FAILED' });
  await open('TaskList', { entityMeta: entityOf(STORES.chai), parentScreen: 'Unknown' });
  // Closes the list before the task is pushed, so CANCEL has to open it anew instead of going back
  // to it.
  await pressBack();
  await navigate('TaskSteps', { taskInstanceId: 'T1' });
  await tap('MARK COMPLETE');
  expect(shows('Next task')).toBe(false);

  await tap('CANCEL');
  expect(openRouteNames()).toEqual([START, 'TaskList']);
});

it('does not offer to complete a task whose details are missing', async () => {
  // An answer that reports success but has no data counts as a failed load: the page closes and
  // the agent is told once.
  remote.answer(DETAILS, { success: true, data: null });
  await open('TaskSteps', { taskInstanceId: 'T1' });

  expect(openRouteNames()).toEqual([START]);
  expect(remote.toasts()).toHaveLength(1);
});
