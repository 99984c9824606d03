/*
 * Turns presses on a card's tiles into a phone call or a new screen. It holds the tab's provider,
 * from which it takes the current entity, the analytics call and the refresh callback, and it
 * keeps no state of its own.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { TaskStepsDataProvider } from '../../data/TaskStepsDataProvider';
import { ACTION } from '../../shared/taskEnums';
import type { EntityMeta, TaskInstance } from '../../shared/taskRecords';
import type { TaskListDataProvider } from './TaskListDataProvider';

/** Where the tiles of a task's card lead. */
export class TaskListItemDataProvider extends TaskStepsDataProvider {
  /**
   * The provider is kept rather than its props: `list.tab` reads the latest props at each press,
   * so a changed entity is picked up without building this object anew.
   */
  constructor(private readonly list: TaskListDataProvider) {
    super();
  }

  onCall(task: TaskInstance): void {
    // The entity comes from the tab and not from the task. `key` names the `phoneNumber` field,
    // the same one that the open tab checks before it offers a call.
    this.onPressAction({
      action: { id: ACTION.PHONE_CALL, meta: { buttonText: 'Call ', key: 'phoneNumber' } },
      entityMeta: this.list.tab.entityMeta,
      task,
      eventName: AnalyticsEvents.ENTITY_PHONE_CALL_INITIATED,
    });
  }

  /** Without an entity the lead's screen comes back here in place of showing its success. */
  onUpdateLead(task: TaskInstance, entityMeta?: EntityMeta): void {
    this.list.commandCallPostEvents(AnalyticsEvents.ENTITY_LISTING_UPDATE_LEAD, task);
    // `updateRefreshNeeded` travels as a function, so the lead's screen can mark the list beneath
    // for a reload after a change.
    NavigationHelper.openAnew(ROUTERS.UpdateLeadFromTask, {
      dueDate: task.maxAllowedDateForIntent,
      desc: task.description,
      taskInstanceId: task.taskInstanceId,
      taskDefinitionId: task.taskDefinitionId,
      parentScreen: ROUTERS.TaskList,
      intent: task.leadIntent,
      taskType: task.taskType,
      updateRefreshNeeded: this.list.tab.updateRefreshNeeded,
      entityMeta,
    });
  }

  onViewCommentsPress(task: TaskInstance): void {
    this.list.commandCallPostEvents(AnalyticsEvents.VIEW_TASK_COMMENTS_CLICKED, task);
    // Only the id is handed over, so the comments screen cannot rely on the rest of the task's
    // record.
    NavigationHelper.openAnew(ROUTERS.TaskCommentsScreen, { taskInstanceId: task.taskInstanceId });
  }
}
