/*
 * Carries the work on one task from reading its details, through its step actions and reminder, to
 * sending the completion and leaving the screen. The view state holds what is shown, while a step
 * action leaves its parameters in a private field that submit sends later. Requests overlap, so
 * reads, reminder changes and completions each take a ticket from the screen life, and an answer
 * that was overtaken is dropped wholly or in part. The tasks store is shared with other screens,
 * so this task's entity is put back into it before details are read and again when they arrive.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { AppLocation } from '../../../context/AppContext';
import { askAgent, openQuestion } from '../../../device/askAgent';
import { awaitAgentFix, awaitRenewal, enableLocation, lastKnownFix } from '../../../device/locationActions';
import { toastFailure } from '../../../errors/getErrorMsg';
import { TaskReminder } from '../../../host/TaskReminder';
import { showLongToast, showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { OnceOnly } from '../../../net/OnceOnly';
import { isUnanswered } from '../../../net/resultHandlers';
import { followUp } from '../../../routing/followUp';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { AppStore } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { returnToTaskList } from '../data/returnToTaskList';
import { actionEventData, entityEventData, TaskStepsDataProvider } from '../data/TaskStepsDataProvider';
import { createReminder, serverNow } from '../data/taskReminders';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { readTaskDetails } from '../shared/readTaskRecords';
import { TaskConstants } from '../shared/TaskConstants';
import { isLocalNotificationOn } from '../shared/TaskReminderDataProvider';
import { TasksDataStore } from '../shared/TasksDataStore';
import { DONE_STATES, NON_PENDING_STATES, PROMPT_TYPE, TaskStatusCommand } from '../shared/taskEnums';
import type { ActionMeta, TaskDetails, TaskInstance, TaskStep, TasksEntity } from '../shared/taskRecords';
import type { TaskRescheduleRequest } from '../shared/taskRequests';

interface TaskStepsState {
  /** None until the first answer. */
  task?: TaskDetails;
  /**
   * Zero-based, whereas the events count steps from 1.
   */
  openStep: number;
  /** 0 without a reminder. */
  reminderValue: number;
  objectives: readonly string[];
  isCompleting: boolean;
}

const NO_TASK_YET: TaskStepsState = { openStep: 0, reminderValue: 0, objectives: [], isCompleting: false };

/**
 * A missing message shows nothing. Only the ALERT type opens a dialog that has to be answered; a
 * missing or different type ends up as a toast.
 */
const showPrompt = ({ promptType, promptMsg }: ActionMeta): void => {
  if (!promptMsg) return;
  if (promptType === PROMPT_TYPE.ALERT) {
    askAgent({ heading: PROMPT_TYPE.ALERT, primaryMsg: promptMsg, primaryBtnTxt: AppConstants.BUTTON_OK });
  } else {
    showLongToast(promptMsg);
  }
};

/** The work on one task: another task gets another provider, so that nothing of this one goes along. */
export class TaskStepsScreenProvider extends TaskStepsDataProvider {
  readonly state = new ViewState<TaskStepsState>(NO_TASK_YET);
  /**
   * Kept for the provider's lifetime, so a second attempt at completing goes through the same
   * guard as the first.
   */
  private readonly completion = new OnceOnly();
  /** From before the first completion of which nobody knows how it ended: the task may have been read again since. */
  private statusBefore?: string;
  /**
   * Parameters of the step action that last reported back; undefined until one has.
   */
  private completionMeta?: UnknownRecord;
  private ownEntity?: TasksEntity;
  /**
   * Tells the back handler whether the completion has gone out or the position is still awaited.
   * It means something only while isCompleting is set, because it stays true after an attempt
   * ends.
   */
  private isSent = false;
  private isLeftIncomplete = false;
  /**
   * Starts as a function that does nothing, so callers can withdraw without checking whether a
   * question was opened.
   */
  private withdrawLeaveQuestion = () => {};

  constructor(
    private readonly life: ScreenLife,
    private readonly taskInstanceId: string,
    /** The screen's fix, which outlasts the task. */
    private readonly position: { current?: AppLocation },
  ) {
    super();
  }

  /**
   * A failed attempt also clears the old fix, so that the next submit waits for a new one instead
   * of renewing it.
   */
  readonly updateLocation = (): void =>
    void AppStore.dispatch(
      enableLocation((hasFix, lat, lon) => {
        this.position.current = hasFix ? { lat, lon } : undefined;
      }, true),
    );

  async fetchTaskDetails(): Promise<void> {
    // The steps can be pressed while the answer is out.
    this.claimStore(this.state.value.task);
    // All three tickets are taken before the request. Anything that takes a ticket of the same
    // name while the answer is out makes the matching check below turn false.
    const isNewest = this.life.newest('task');
    const isReminderUnchanged = this.life.newest('reminder');
    const isUndisturbed = this.life.newest('completion');
    // Without an id nothing is requested; the empty answer holds no details record and so ends in
    // the failure branch.
    const result = this.taskInstanceId
      ? await PointAndTaskDataSource.fetchTaskDetails(this.taskInstanceId)
      : { data: {} };
    // A newer read is under way or done, so this answer is dropped even if it is a failure.
    if (!isNewest()) return;
    const details = getObjectValue(result.data, 'data');
    if (!isAccepted(result) || !isRecord(details)) {
      // A completion was sent since: the agent waits for its outcome, and would take this failure for that.
      if (!isUndisturbed() || this.state.value.isCompleting) return;
      // The screen is left only if it is in front; otherwise the way out would act on whatever
      // lies above it. The toast appears either way.
      if (this.life.isOnTop) wayOut(this.life);
      toastFailure(result);
      return;
    }
    const task = readTaskDetails(details);
    // Attributes without a name yield an empty array, which flatMap removes: names "A", none and
    // "B" give two objectives, "A" and "B".
    const objectives = task.taskDefinitionAttributes
      .filter(({ attributeType }) => attributeType === TaskConstants.TASK_OBJECTIVE_ATTRIBUTE)
      .flatMap(({ name }) => name ?? []);
    this.claimStore(task);
    // Spreading false adds nothing, so a failed condition keeps the value already held. A reload
    // with resheduledAt 0 leaves the reminder as it is, and one without attributes leaves the
    // objectives.
    this.state.update({
      task,
      // The reminder's sheet brings a reload as it closes, whose answer may be older than the change.
      ...(task.resheduledAt > 0 && isReminderUnchanged() && { reminderValue: task.resheduledAt }),
      ...(task.taskDefinitionAttributes.length > 0 && { objectives }),
    });
  }

  onStepPress({ title }: TaskStep, index: number): void {
    // This event goes out without entityType, which is therefore split off. The step at index 0 is
    // reported as stepNumber 1.
    const { entityType: _entityType, ...entity } = { ...entityEventData(this.getTasksEntity()?.entityMeta) };
    this.state.update({ openStep: index });
    postBulkEvent(AnalyticsEvents.STEP_CLICKED, {
      ...entity,
      taskInstanceId: this.taskInstanceId,
      stepNumber: index + 1,
      title,
    });
  }

  onTaskStepClicked({ action, title }: TaskStep, index: number): void {
    const { task } = this.state.value;
    const entityMeta = this.getTasksEntity()?.entityMeta;
    postBulkEvent(AnalyticsEvents.STEP_CTA_CLICKED, {
      ...entityEventData(entityMeta),
      ...actionEventData(action),
      buttonText: action?.meta.buttonText,
      stepNumber: index + 1,
      title,
    });
    // Task meta is spread last and wins over entity meta with the same key. The callback replaces
    // the completion parameters instead of merging them, so those of an earlier step do not
    // linger, and only then shows the step's prompt.
    this.performStepAction(action, { ...entityMeta, ...task?.taskMetaMap }, task, (params) => {
      this.completionMeta = { ...params };
      showPrompt(action?.meta ?? {});
    });
  }

  readonly submit = async (): Promise<void> => {
    const { task, isCompleting } = this.state.value;
    if (!task || isCompleting) return;
    await this.state.oneAtATime('isCompleting', async () => {
      // Reset for each attempt: an earlier one that failed has left it true, and the back handler
      // would take this one for sent while it still waits for a position.
      this.isSent = false;
      const { latitude: lat, longitude: lon } = await (this.position.current
        ? awaitRenewal(lastKnownFix)
        : awaitAgentFix());
      // The agent may have confirmed leaving while the position was awaited. Nothing has been sent
      // yet, so the task simply stays incomplete.
      if (this.isLeftIncomplete) return;
      // Only a position with both coordinates zero or missing counts as none: 0 and 0 is turned
      // down, while 0 and 77 is sent.
      if (!lat && !lon) {
        this.updateLocation();
        showShortToast(AppConstants.LOCATION_ERROR);
        return;
      }
      // A leave question opened during the wait for the position would call the task incomplete,
      // which may stop being true from here on.
      this.withdrawLeaveQuestion();
      this.isSent = true;
      const { taskInstanceId } = this;
      // The ticket itself is not needed. Taking it marks reads begun earlier as overtaken, so that
      // their failure neither closes the screen nor shows a toast, even after this completion has
      // ended.
      this.life.newest('completion');
      const request = {
        command: TaskStatusCommand.COMPLETE,
        taskInstanceId,
        meta: this.completionMeta,
        actorCurrentLocation: { lat, lon },
      };
      // Suppose a completion goes unanswered and a reload then shows the new status. Comparing the
      // retry with that reloaded status would find no change, so the status from before the first
      // unanswered attempt is used.
      const statusBefore = this.statusBefore ?? task.taskStatus;
      // The command is started before the event is posted and awaited after it. The second
      // function can find out from the server whether an earlier sending took effect.
      const command = this.completion.send(
        () => PointAndTaskDataSource.updateTaskStatus(request),
        () => this.isCompletedSince(statusBefore),
      );
      postBulkEvent(AnalyticsEvents.TASK_MARKED_COMPLETE, {
        entityId: task.entityId,
        taskInstanceId,
        taskStatus: task.taskStatus,
      });
      const result = await command;
      // Only an unanswered attempt leaves the outcome open. A refusal keeps whatever was
      // remembered before, and acceptance clears it.
      if (isUnanswered(result)) this.statusBefore = statusBefore;
      if (!isAccepted(result)) return toastFailure(result);
      this.statusBefore = undefined;
      followUp(this.life, () => NavigationHelper.push(ROUTERS.TaskSuccess), TaskConstants.TASK_SUBMITTED);
    });
  };

  showReminderModal(shopName: string): void {
    const { task, reminderValue } = this.state.value;
    postBulkEvent(AnalyticsEvents.CREATE_TASK_REMINDER_CLICKED, { taskInstanceId: this.taskInstanceId });
    NavigationHelper.push(ROUTERS.ReminderModal, {
      shopName,
      selectedValue: reminderValue,
      serverTime: serverNow(),
      dueDate: task?.dueDate,
      onSave: (rescheduleAt: number) => void this.onReminderSet(rescheduleAt),
      // Deleting asks first. Confirm is the secondary button, and only that one leads to the
      // cancel request.
      onDelete: () =>
        askAgent({
          heading: AppConstants.DELETE_REMINDER_HEADING,
          primaryMsg: AppConstants.DELETE_REMINDER_TEXT,
          primaryBtnTxt: AppConstants.BUTTON_CANCEL,
          secondaryBtnTxt: AppConstants.BUTTON_CONFIRM,
          onSecondaryBtnClick: () => void this.onReminderDelete(),
        }),
    });
  }

  goBackHandler({ source, parentScreen }: UnknownRecord): void {
    const entity = this.getTasksEntity();
    postBulkEvent(AnalyticsEvents.TASKDETAILS_BACKPRESS, entityEventData(entity?.entityMeta));
    // A screen opened by a link has its own way out, with the parent screen it was given, and asks
    // no question.
    if (source === 'deeplink') return void wayOut(this.life, parentScreen);
    if (!entity) return void wayOut(this.life);
    // The question would call the task incomplete.
    if (this.state.value.isCompleting && this.isSent) return void returnToTaskList(this.life, entity);
    // A second back press replaces the open question instead of adding another on top.
    this.withdrawLeaveQuestion();
    const { TITLE, MESSAGE, BTN_PRIMARY, BTN_SECONDARY } = TaskConstants.STEP_EXIT_ALERT;
    this.withdrawLeaveQuestion = openQuestion({
      heading: TITLE,
      primaryMsg: MESSAGE,
      primaryBtnTxt: BTN_PRIMARY,
      secondaryBtnTxt: BTN_SECONDARY,
      // The flag is set before leaving so that a submit still waiting for a position stops there
      // instead of completing a task the agent has just left.
      onSecondaryBtnClick: () => {
        this.isLeftIncomplete = true;
        returnToTaskList(this.life, entity);
      },
    });
    // Keeps the question from outliving the screen it would act on.
    this.life.onEnd(this.withdrawLeaveQuestion);
  }

  /** One that is under way elsewhere, or whose verification has failed, was called so before. */
  private async isCompletedSince(statusBefore: string | undefined): Promise<boolean> {
    // Read past the ticketed path: the check neither changes the view state nor overtakes a
    // reload.
    const { data } = await PointAndTaskDataSource.fetchTaskDetails(this.taskInstanceId);
    const taskStatus = readText(data, 'data.taskStatus');
    // Both conditions are needed. A task that was already in one of these states and still has the
    // same status has not been completed by the earlier attempt.
    return taskStatus !== statusBefore && [...NON_PENDING_STATES, ...DONE_STATES].includes(taskStatus);
  }

  /** A step may have led to another list of tasks, which has put its own entity into the store. */
  private claimStore(task?: TaskInstance): void {
    // While another screen is in front, the store is left to it.
    if (!task || !this.life.isOnTop) return;
    const store = TasksDataStore.getInstance();
    // The order matters: the own entity goes back first, the task is then worked on within it, and
    // the result is read back for the next claim. On the first claim there is none yet, so the
    // entity found in the store is adopted.
    if (this.ownEntity) store.setTasksEntity(this.ownEntity);
    store.workOn(task);
    this.ownEntity = store.getTasksEntity();
  }

  private async onReminderSet(rescheduleAt: number): Promise<void> {
    const { taskInstanceId } = this;
    // The device's reminder is touched only after the server has accepted the change, so a refused
    // one leaves both as they were.
    if (!(await this.reschedule({ taskInstanceId, scheduleType: 'SCHEDULE', rescheduleAt }, rescheduleAt)))
      return;
    const { description = '', taskStatus = '' } = this.state.value.task ?? {};
    if (isLocalNotificationOn())
      TaskReminder.updateReminder(taskInstanceId, description, taskStatus, rescheduleAt);
  }

  private async onReminderDelete(): Promise<void> {
    const { taskInstanceId } = this;
    // Removed whether or not local notifications are on, unlike setting one, so a reminder made
    // while they were on goes too.
    if (await this.reschedule({ taskInstanceId, scheduleType: 'CANCEL' }, 0))
      TaskReminder.removeReminder(taskInstanceId);
  }

  private async reschedule(request: TaskRescheduleRequest, reminderValue: number): Promise<boolean> {
    postBulkEvent(AnalyticsEvents.CREATE_TASK_REMINDER, {
      ...request,
      previousReminderSet: this.state.value.reminderValue,
    });
    const isDone = await createReminder(this.life, request);
    if (isDone) {
      // A details read still under way may carry the old reminder. This ticket makes it leave the
      // value set on the next line alone.
      this.life.newest('reminder');
      this.state.update({ reminderValue });
      followUp(this.life);
    }
    return isDone;
  }
}
