/*
 * Drives the screens for raising and updating a lead through their labels, against a simulated
 * backend and device, and checks the requests sent, the reminders set, the toasts and the routes
 * left open. Answers that should fail, be held or be lost are arranged on the remote before the
 * tap that sends the request; some are released later to show what happens once the agent has
 * gone. Time is faked throughout, so date windows and waits are exact enough to assert.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import dayjs from 'dayjs';
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { deliverSettings } from '../../../test/deliverSettings';
import { lastMoves, trackMoves } from '../../../test/events';
import { openRouteNames, openRoutes, renderScreen } from '../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute, topRouteName } from '../../../test/steps';
import { TurnmossButton } from '../../forms/TurnmossButton';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { LeadManagementDataStore } from './form/leadFlavours';
import { GenerateLeadFromStore } from './generate/GenerateLeadFromStore';
import { UpdateLeadSuccess } from './outcomes/LeadSuccess';
import { UpdateLeadFromTask } from './update/UpdateLeadFromTask';

/**
 * Shared by raising a lead and assigning its task; the command field in the body tells the two
 * apart.
 */
const COMMAND = 'POST apis/holvern/v1/task/instance/command';
const UPDATE = 'PUT apis/holvern/v1/task/instance/meta';
const COMMENTS = 'GET apis/holvern/v1/comments/taskInstanceId/:id';
const CONFIG = 'GET apis/holvern/v1/task/leads/config';
const FORM = 'POST apis/holvern/v2/formConfigAndFeedback';
const WAIT = 'Request is already in process';
const DAY = 86_400_000;

/**
 * Matches the submit button of either form and throws when neither is on screen, so a form that
 * has closed cannot pass for a disabled one.
 */
const isEnabled = () => !screen.getByLabelText(/^(GENERATE LEAD|UPDATE)$/).props.accessibilityState.disabled;
/**
 * Gives the params a store's screen would pass on. The entityId joins both ids: merchant M and
 * store S make M_S.
 */
const storeOf = (storeId: string) => {
  const { merchantId, name } = remote.world().store(storeId);
  const entityMeta = { entityId: `${merchantId}_${storeId}`, name, merchantId, storeId };
  return { merchantId, storeId, displayName: name, entityMeta };
};

beforeEach(() => {
  jest.useFakeTimers();
  // The configuration outlives a screen, so one left by an earlier test would spare the request
  // that the tests on CONFIG fail or count.
  LeadManagementDataStore.setLeadManagementConfigInStore(undefined);
});
afterEach(() => jest.useRealTimers());

describe('raising a lead', () => {
  const open = () =>
    renderScreen({
      route: 'GenerateLeadFromStore',
      screen: GenerateLeadFromStore,
      params: storeOf(STORES.chai),
      beneath: ['StoreDetail'],
    });
  // Fills in whatever the form needs for the default product, and returns the chosen follow-up in
  // milliseconds for comparison with the request. The first CONFIRM closes the product choice, the
  // second the remarks.
  const fill = async (product = 'Speaker', intent = 'Warm', remark = 'Compares offers') => {
    await tap(
      'Product Line',
      product,
      'CONFIRM',
      intent,
      'Select Remarks',
      remark,
      'CONFIRM',
      'Select Followup Date and Time',
    );
    // Rounding down to the hour still leaves a future moment: at 10:40 on Monday it gives
    // Wednesday 10:00, 47 hours and 20 minutes ahead.
    const followUp = dayjs().add(2, 'day').startOf('hour').toDate();
    // The picker is answered twice for one follow-up. Both picks carry the same moment, so the
    // result is that moment whichever part of it each one supplies.
    await act(async () => remote.datePicker()?.pick(followUp));
    await act(async () => remote.datePicker()?.pick(followUp));
    return followUp.getTime();
  };

  test('the older service gets the store and the task type; the reminder is set', async () => {
    await open();
    const rescheduleAt = await fill();
    await tap('GENERATE LEAD');
    const { merchantId, storeId } = storeOf(STORES.chai);
    // toEqual rather than toMatchObject, so an extra field with a value fails the test too.
    expect(remote.lastRequest(COMMAND)?.body).toEqual({
      command: 'USER_TASK_CREATION',
      userGenTaskType: 'SPEAKER_LEAD',
      rescheduleAt,
      leadIntent: 'WARM',
      remark: 'Compares offers',
      merchantId,
      storeId,
      entityType: 'STORE',
    });
    // The task created last is the one this lead made; its id ties the reminder to the backend's
    // answer, not to anything the form knew beforehand.
    const taskId = remote.world().tasks.at(-1)?.taskInstanceId;
    expect(remote.calls('TaskReminder.updateReminder')).toEqual([[taskId, 'Speaker', '', rescheduleAt]]);
    expect(openRouteNames()).toEqual(['StoreDetail', 'GenerateLeadSuccess']);
  });

  test('the newer service gets the definition and meta entries, within its own window', async () => {
    // Must come before the screen opens, which then renders with these settings.
    await deliverSettings('Leads of the newer service');
    await open();
    await tap('Product Line', 'Speaker', 'CONFIRM', 'Select Followup Date and Time');
    // Rounded to whole days, since the limit need not lie an exact multiple of 24 hours from now.
    expect(Math.round((Number(remote.datePicker()?.latest) - Date.now()) / DAY)).toBe(30);
    await act(async () => remote.datePicker()?.pick(new Date(Date.now() + DAY)));
    await act(async () => remote.datePicker()?.pick(new Date(Date.now() + DAY)));
    await tap('Cold', 'Select Remarks', 'Too few customers', 'CONFIRM', 'GENERATE LEAD');
    // Objects may hold more fields here, but toMatchObject compares arrays by length and order, so
    // intent and remark must be the only two meta entries.
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({
      command: 'CREATE',
      markAvailable: true,
      taskInstance: {
        taskDefinitionId: 'TD-SPEAKER_LEAD',
        entityId: storeOf(STORES.chai).entityMeta.entityId,
      },
      taskInstanceMeta: {
        taskMetaListing: [
          { type: 'LEAD_INTENT', value: 'COLD', displayInformation: true },
          { type: 'REMARK', value: 'Too few customers', displayInformation: true },
        ],
      },
    });
    expect(topRouteName()).toBe('GenerateLeadSuccess');
  });

  // Each row gives the status, the body, the screen that follows and its params. The last row is a
  // refusal that still ends on the success screen, because the task it names already exists and
  // can be offered: T7 is read from the context.
  test.each([
    [
      200,
      { code: 'ODD', message: 'Not today' },
      'GenerateLeadFailure',
      { message: 'Not today', errorCode: 'ODD' },
    ],
    [
      409,
      { code: 'ASSIGNED_TASK_ALREADY_PRESENT' },
      'GenerateLeadFailure',
      { errorCode: 'ASSIGNED_TASK_ALREADY_PRESENT' },
    ],
    [
      409,
      { code: 'DISCOVERABLE_TASK_ALREADY_PRESENT', context: { taskInstanceId: 'T7' } },
      'GenerateLeadSuccess',
      { taskInstanceId: 'T7' },
    ],
  ])('a refusal with status %d and %j sets no reminder', async (status, body, name, params) => {
    remote.answer(COMMAND, { success: false, ...body }, status);
    await open();
    await fill();
    await tap('GENERATE LEAD');
    expect(topRoute()).toMatchObject({ name, params });
    // The failure screen lies over the form, so the agent can go back and correct it; the success
    // screen takes the form's place.
    expect(openRouteNames().includes('GenerateLeadFromStore')).toBe(name === 'GenerateLeadFailure');
    expect(remote.calls('TaskReminder.updateReminder')).toEqual([]);
  });

  test.each([
    ['Lead generated successfully', { success: true, data: { taskInstanceId: 'T1' } }, 1],
    ['Not today', { success: false, code: 'NO', message: 'Not today' }, 0],
  ])('an agent who leaves after ten seconds still reads "%s"', async (text, answer, reminders) => {
    await open();
    await fill();
    // Held before the tap, so the request stays unanswered while the back key is tried.
    const held = remote.hold(COMMAND);
    await tap('GENERATE LEAD');
    // Pressed right after sending, this only brings the WAIT toast. The press after a further 8000
    // ms closes the form with the request still open.
    await pressBack();
    expect(openRouteNames()).toEqual(['StoreDetail', 'GenerateLeadFromStore']);
    await letTimePass(8000);
    await pressBack();
    await settle(() => held.answer(answer));
    expect(openRouteNames()).toEqual(['StoreDetail']);
    expect(remote.toasts()).toEqual([WAIT, text]);
    // The reminder belongs to the lead and not to the screen: it is set for a late success even
    // though the form has gone, and not for a late refusal.
    expect(remote.calls('TaskReminder.updateReminder')).toHaveLength(reminders);
  });

  test('a compulsory comment counts once it is saved, and the form stays due under another intent', async () => {
    await open();
    await fill('Business loan');
    fireEvent.changeText(screen.getByPlaceholderText(/^Max/), 'Needs two lakh');
    // Text that is typed but not sent does not count, although everything else is filled in.
    expect(isEnabled()).toBe(false);
    await act(async () => fireEvent.press(screen.getByLabelText('Send comment')));
    expect(isEnabled()).toBe(true);
    // Moves the intent away and back, then picks the remark again, so that the merchant form is
    // what still keeps the button disabled.
    await tap('Hot', 'Warm', 'Select Remarks', 'Compares offers', 'CONFIRM');
    screen.getByText('Please fill the Merchant Form to proceed');
    expect(isEnabled()).toBe(false);

    // Opening the form asks for its configuration with the survey type and the store being worked
    // on.
    await tap('Fill Form');
    const { merchantId, storeId } = storeOf(STORES.chai);
    expect(remote.lastRequest(FORM)?.body).toMatchObject({
      formType: 'LEAD_SURVEY',
      merchant: { merchantId, storeId },
    });
  });

  test('a submitted merchant form is due again only when the intent changes', async () => {
    const isFormDue = () => screen.queryByText('Please fill the Merchant Form to proceed') !== null;
    await open();
    await tap('Product Line', 'Business loan', 'CONFIRM', 'Hot');
    // Calls the button's callback directly, as a submitted form would, without going through the
    // form itself.
    await act(async () => screen.UNSAFE_getByType(TurnmossButton).props.onFormSubmitCallback(true));
    // Hot is chosen already, so tapping it again is no change and the submission still counts.
    await tap('Hot');
    expect(isFormDue()).toBe(false);
    // Ends on the same intent as before, yet the form is due: passing through Warm has already
    // dropped the submission.
    await tap('Warm', 'Hot');
    expect(isFormDue()).toBe(true);
  });

  test('another store in the params starts afresh', async () => {
    await open();
    await fill();
    // Navigates to the route that is already on top, so the mounted screen gets new params and has
    // to drop what was filled in for the first store.
    await act(async () => NavigationHelper.navigate('GenerateLeadFromStore', storeOf(STORES.noor)));
    screen.getByText(STORES.noor);
    expect(screen.queryByText('Compares offers')).toBeNull();
    // The configuration does not depend on the store, so the second store makes do with the one
    // already fetched.
    expect(remote.requests(CONFIG)).toHaveLength(1);
  });

  test('a failed configuration leads back to the store', async () => {
    // Set before opening, because the screen asks for its configuration as it opens.
    remote.fail(CONFIG, 500, 'DOWN', 'Later');
    await open();
    expect(openRouteNames()).toEqual(['StoreDetail']);
    expect(remote.toasts()).toEqual(['Later']);
  });
});

describe('updating a lead', () => {
  // Read afresh on each call, so it reflects the backend's tasks at that moment. The tests rely on
  // at least two leads existing, at index 0 and 1.
  const leads = () => remote.world().tasks.filter(({ taskType }) => taskType === 'LEAD');
  const paramsOf = (index: number) => ({
    taskInstanceId: leads()[index]?.taskInstanceId,
    taskType: 'LEAD',
    desc: 'Card machine',
  });
  // The extra params are spread last and so override those of the first lead.
  const open = (more: object = {}) =>
    renderScreen({
      route: 'UpdateLeadFromTask',
      screen: UpdateLeadFromTask,
      params: { ...paramsOf(0), ...more },
      beneath: ['TaskList', 'TaskSteps'],
    });

  // The params decide where a success leads. With an entityMeta the success screen replaces the
  // form; with only a parentScreen the stack unwinds to it, past TaskSteps; with neither, just the
  // form closes.
  test.each([
    [
      { entityMeta: { entityId: 'M_S' }, parentScreen: 'TaskList' },
      ['TaskList', 'TaskSteps', 'UpdateLeadSuccess'],
    ],
    [{ parentScreen: 'TaskList' }, ['TaskList']],
    [{}, ['TaskList', 'TaskSteps']],
  ])('with %j a success leaves no form behind', async (params, routes) => {
    const updateRefreshNeeded = jest.fn();
    await open({ ...params, updateRefreshNeeded });
    screen.getByText('Add Lead');
    await tap('Not interested', 'UPDATE');
    expect(openRouteNames()).toEqual(routes);
    // Compares the whole list of calls, so a second refresh would fail as well.
    expect(updateRefreshNeeded.mock.calls).toEqual([[true]]);
    expect(remote.calls('TaskReminder.removeReminder')).toEqual([[leads()[0]?.taskInstanceId]]);
  });

  test('a follow-up picked under an earlier intent is sent; a past due date allows 90 days', async () => {
    await open({ dueDate: Date.now() - DAY, taskStatus: 'STARTED' });
    await tap('Warm', 'Select Followup Date and Time');
    // The date is chosen on a route of its own, which gets the latest date and a callback in its
    // params; the test plays that screen's part.
    const { dueDate, onSave } = (topRoute()?.params ?? {}) as {
      dueDate: number;
      onSave: (time: number) => void;
    };
    // The due date passed in lies one day back, so it cannot serve as the limit.
    expect(Math.round((dueDate - Date.now()) / DAY)).toBe(90);
    await act(async () => {
      // Closes the date screen first and saves afterwards, both in one act, so the form receives
      // the date when it is on top again.
      NavigationHelper.goBack();
      onSave(dueDate);
    });
    // Warm needs more than a follow-up, so the button stays disabled until the intent changes to
    // one that asks for less.
    expect(isEnabled()).toBe(false);
    await tap('Not interested', 'UPDATE');
    expect(remote.lastRequest(UPDATE)?.body).toMatchObject({ rescheduleAt: dueDate });
    // slice(1) drops the task id and leaves the description, the status and the time.
    expect(remote.calls('TaskReminder.updateReminder')[0]?.slice(1)).toEqual([
      'Card machine',
      'STARTED',
      dueDate,
    ]);
  });

  test('another task in the params gets its own update', async () => {
    await open();
    await tap('Cold');
    // The same screen stays mounted with the second lead's params; an update bound to the first
    // lead's id would change the wrong task.
    await act(async () => NavigationHelper.navigate('UpdateLeadFromTask', paramsOf(1)));
    await tap('Not interested', 'UPDATE');
    expect(remote.lastRequest(UPDATE)?.body).toMatchObject({ taskInstanceId: leads()[1]?.taskInstanceId });
  });

  test('a refused update keeps the form, which asks before it is left', async () => {
    // Recording has to start before the moves that lastMoves reads at the end.
    await trackMoves();
    remote.fail(UPDATE, 400, 'NO', 'The lead is closed');
    await open({ intent: 'WARM' });
    await tap('Not interested', 'UPDATE');
    expect(remote.toasts()).toEqual(['The lead is closed']);
    // Presses the key on the device directly, since the question it raises is answered by the taps
    // that follow: Cancel keeps the form, Yes, Leave closes it.
    await act(async () => remote.pressBack());
    await tap('Cancel');
    // An intent in the params gives this heading; without one the screen says Add Lead.
    screen.getByText('Update Lead');
    await act(async () => remote.pressBack());
    await tap('Yes, Leave');
    expect(lastMoves(1)).toEqual(['goNavBack']);
    expect(topRouteName()).toBe('TaskSteps');
  });

  test('an agent who leaves after ten seconds is asked nothing, and reads once that the lead is updated', async () => {
    await open();
    const update = remote.hold(UPDATE);
    await tap('Not interested', 'UPDATE');
    await letTimePass(10_000);
    await pressBack();
    expect(topRouteName()).toBe('TaskSteps');
    await settle(() => update.answer());
    // The whole list of toasts is compared, so neither a WAIT toast nor a repeated message may
    // appear.
    expect(remote.toasts()).toEqual(['Lead Status Updated']);
  });

  test('an update whose answer was lost is not made again, or its comment would stand there twice', async () => {
    await open();
    await tap('Not interested');
    fireEvent.changeText(screen.getByPlaceholderText(/^Max/), 'Took it from the bank');
    await tap('Send comment');
    // The backend makes the update but its answer never arrives. With the comments failing too,
    // the form cannot find out whether it went through, so it stays open.
    remote.loseAnswer(UPDATE);
    remote.fail(COMMENTS);
    await tap('UPDATE');
    expect(topRouteName()).toBe('UpdateLeadFromTask');
    // Now the comments can be read and show the sent one, which proves the earlier update. The
    // second tap therefore closes the form without another request, leaving the count at 1.
    remote.restore(COMMENTS);
    await tap('UPDATE');
    expect(topRouteName()).toBe('TaskSteps');
    expect(remote.requests(UPDATE)).toHaveLength(1);
  });

  // A refusal can come with status 200 and success false, so the status alone must not count as
  // success.
  test.each([
    ['an update', UpdateLeadFromTask, UPDATE, ['Not interested', 'UPDATE']],
    ['an assignment', UpdateLeadSuccess, COMMAND, ['ASSIGN TO ME']],
  ])('%s that is refused with status 200 is told', async (_case, form, request, presses) => {
    remote.answer(request, { success: false, code: 'NO', message: 'The lead is closed' });
    await renderScreen({ route: 'Form', screen: form, params: paramsOf(0) });
    await tap(...presses);
    // Both facts are compared at once, so a failure shows the toasts and the route together.
    expect([remote.toasts(), topRouteName()]).toEqual([['The lead is closed'], 'Form']);
  });

  test('a refused assignment stays on the offer, and CLOSE reloads the task list', async () => {
    remote.fail(COMMAND, 400, 'NO', 'Somebody was faster');
    await renderScreen({
      route: 'UpdateLeadSuccess',
      screen: UpdateLeadSuccess,
      params: paramsOf(0),
      beneath: ['TaskList'],
    });
    await tap('ASSIGN TO ME');
    expect(remote.toasts()).toEqual(['Somebody was faster']);
    await tap('CLOSE');
    // The value only has to be a string: it is made anew for each close, and the changed param is
    // what tells the list to reload.
    expect(openRoutes()).toEqual([{ name: 'TaskList', params: { refreshLastPage: expect.any(String) } }]);
  });
});
