/*
 * Loads the agent's tasks at one entity as two lists, ongoing and completed, and carries out the
 * start and unassign commands on them. Both loads send the tab's own listing request with a state
 * filter added, and each writes its own part of the shared view state and then the title count. A
 * start fetches the agent's location, sends the command, and ends either in the task's steps or in
 * an offer to retry. An unassign may first ask about the reminder, then lets the base class move
 * the card out and reload.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import { awaitAgentFix, awaitRenewal, lastKnownFix } from '../../../../device/locationActions';
import { getErrorMsg, toastFailure } from '../../../../errors/getErrorMsg';
import { TaskReminder } from '../../../../host/TaskReminder';
import { whenBackOn } from '../../../../navigation/openScreens';
import { followUp, reloadOpenLists } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { lastAgentFix } from '../../../../store/locationActions';
import type { UnknownRecord } from '../../../../utils/object';
import { readList } from '../../../../utils/read';
import { isAccepted } from '../../shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../../shared/TaskConstants';
import { TasksDataStore } from '../../shared/TasksDataStore';
import { TaskStatusCommand, TaskViewType } from '../../shared/taskEnums';
import type { TaskFilters, TaskInstance } from '../../shared/taskRecords';
import { EntityTaskTexts, TASK_REMINDER_UNASSGIN_ALERT } from '../EntityTaskTexts';
import { shownTasks, TaskListDataProvider } from './TaskListDataProvider';

/** The tasks that the agent holds at one entity. */
export class MyEntityTasksProvider extends TaskListDataProvider {
  async getListData(): Promise<void> {
    // The two requests run side by side and neither waits for the other. A failed one leaves its
    // own part of the state as it was, and the other part is still updated.
    await Promise.all([this.loadOngoing(), this.loadCompleted()]);
  }

  /**
   * The whole start, the wait for a location included, runs inside `oneAtATime` under
   * `isCommandLoading`. That flag lives apart from the list state, so toggling it does not redraw
   * the list.
   */
  readonly onStartTask = (task: TaskInstance): Promise<void> =>
    this.command.oneAtATime('isCommandLoading', async () => {
      const { taskInstanceId, taskStatus } = task;
      // The task map may have found the agent since, and does not write what `awaitAgentFix` reads.
      const { latitude: lat, longitude: lon } = await (lastAgentFix().latitude
        ? awaitRenewal(lastKnownFix)
        : awaitAgentFix());
      // The request is under way before the analytics event is posted, and its promise is awaited
      // only afterwards.
      const command = this.markAsStartTask(taskStatus, {
        command: TaskStatusCommand.START,
        taskInstanceId,
        actorCurrentLocation: { lat, lon },
      });
      this.commandCallPostEvents(AnalyticsEvents.TASK_STARTED, task);
      const result = await command;
      // Set before the answer is judged, so a refused or unanswered start marks the screen beneath
      // for a reload just as an accepted one does.
      this.tab.updateRefreshNeeded(true);
      if (!isAccepted(result)) {
        // Kept as a function so that the alert appears only when `whenBackOn` runs it. The last
        // argument is the other way out: a toast and a reload of the open lists in place of the
        // alert.
        const offerRetry = () => this.offerRetry(task, getErrorMsg(result));
        whenBackOn(this.life, offerRetry, [], () => {
          toastFailure(result);
          reloadOpenLists();
        });
        return;
      }
      followUp(this.life, () => this.openSteps(task));
    });

  askToUnassign(task: TaskInstance): void {
    // A `resheduledAt` of zero or less means that no reminder is set, so 0 unassigns at once,
    // while a positive time asks the agent first.
    if (task.resheduledAt <= 0) return void this.onUnassign(task);
    const { TITLE, MESSAGE, BTN_PRIMARY, BTN_SECONDARY } = TASK_REMINDER_UNASSGIN_ALERT;
    askAgent({
      heading: TITLE,
      primaryMsg: MESSAGE,
      primaryBtnTxt: BTN_PRIMARY,
      secondaryBtnTxt: BTN_SECONDARY,
      // The unassign hangs on the secondary button. The primary one gets no handler here, so
      // pressing it sends no command.
      onSecondaryBtnClick: () => void this.onUnassign(task),
    });
  }

  private async onUnassign(task: TaskInstance): Promise<void> {
    const { taskInstanceId, taskStatus, resheduledAt } = task;
    // The promise is handed on unawaited, so `moveToOtherTab` can hide the card while the service
    // is still deciding.
    const command = this.unassignTask(taskStatus, { command: TaskStatusCommand.AVAILABLE, taskInstanceId });
    this.commandCallPostEvents(AnalyticsEvents.ENTITY_LISTING_TASK_UNASSIGNED, task);
    const isMoved = await this.moveToOtherTab(task, command, EntityTaskTexts.TaskHasBeenUnassigned);
    // The phone's reminder goes only once the service has accepted. After a refusal the task is
    // still the agent's, and its notification has to stay.
    if (isMoved && resheduledAt > 0) TaskReminder.removeReminder(taskInstanceId);
  }

  /** The steps take their entity from the task store, and the next task is the one after this among the ongoing. */
  private openSteps({ taskInstanceId }: TaskInstance): void {
    // Without a loaded listing the store is left alone, and the steps still open with the id and
    // the entity.
    const { listed } = this.state.value;
    if (listed) {
      // The index must be taken from the same filtered list that goes into the store. With A, B
      // and C listed and A leaving, the list is B, C, and C has index 1 rather than 2.
      const taskList = shownTasks(this.state.value);
      const store = TasksDataStore.getInstance();
      store.setTasksEntity({ ...listed, taskList });
      store.setSelectedTaskIndex(taskList.findIndex((task) => task.taskInstanceId === taskInstanceId));
    }
    NavigationHelper.push(ROUTERS.TaskSteps, { taskInstanceId, entityMeta: this.tab.entityMeta });
  }

  private offerRetry(task: TaskInstance, primaryMsg: string): void {
    const { HEADER, BTN_PRIMARY, BTN_SECONDARY } = TaskConstants.START_ERROR_ALERT;
    askAgent({
      heading: HEADER,
      primaryMsg,
      primaryBtnTxt: BTN_PRIMARY,
      secondaryBtnTxt: BTN_SECONDARY,
      // A retry is a complete new start: it takes a fresh location and goes through `oneAtATime`
      // again.
      onSecondaryBtnClick: () => void this.onStartTask(task),
    });
  }

  private async loadOngoing(): Promise<void> {
    const meta = this.requestMeta(TaskConstants.PENDING_FILTER);
    // `loadListed` gives nothing for a failure or an overtaken request, and then the title count
    // stays as it was.
    if (await this.loadListed(TaskViewType.ASSIGNED_VIEW, meta)) this.onShownChange();
  }

  private async loadCompleted(): Promise<void> {
    const meta = this.requestMeta(TaskConstants.NON_PENDING_FILTER);
    // The key differs from the `listed` one of the ongoing load. With a shared key, the two
    // parallel loads would make each other's answers unwanted.
    const entity = await this.getTaskList(this.life.newest('completed'), TaskViewType.ASSIGNED_VIEW, meta);
    if (!entity) return;
    this.state.update({ completed: entity.taskList });
    // The count adds both lists, so the order of arrival does not matter: with 3 ongoing and 2
    // completed, a first load shows 3 or 2, then 5.
    this.onShownChange();
  }

  /**
   * Builds a new object and a new filter array, so the entity's record, which both loads read, is
   * not changed. The state filter follows the filters that the tab already had.
   */
  private requestMeta(stateFilter: TaskFilters): UnknownRecord {
    const { listingRequestMeta } = this.tab.entityMeta;
    return {
      ...listingRequestMeta,
      additionalFilters: [...readList(listingRequestMeta, 'additionalFilters'), ...stateFilter],
    };
  }
}
