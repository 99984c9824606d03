/*
 * Lists the tasks at an entity that are open to be taken, and assigns one to the agent on request.
 * The provider loads the discovery view and sends the assign command, after which the base class
 * takes the card out and signals the other tab. The component decides for each task whether it is
 * to be assigned or, for a lead without a status, called.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { TaskViewType } from '../../shared/taskEnums';
import type { TaskInstance } from '../../shared/taskRecords';
import { EntityTaskTexts } from '../EntityTaskTexts';
import { CallTile, EntityTaskCard, EntityTaskRows, LeadTiles } from './EntityTaskCard';
import type { EntityTabProps } from './TaskListDataProvider';
import { shownTasks, TaskListDataProvider } from './TaskListDataProvider';
import { RenderTaskItemActions } from './taskItemWidgets';
import { useEntityTab } from './useEntityTab';

class OpenTasksProvider extends TaskListDataProvider {
  async getListData(): Promise<void> {
    // The title takes the service's `taskCount`, not the length of the loaded list. Only a page of
    // 20 is asked for, so an answer that counts 45 tasks shows 45.
    const listed = await this.loadListed(TaskViewType.DISCOVERY_VIEW);
    if (listed) this.tab.updateTitleCount(listed.taskCount);
  }

  onAssignToMeTask(task: TaskInstance): void {
    // The command is already running when `moveToOtherTab` receives its promise, so the card
    // disappears without waiting for the answer. That method also shows the outcome, so nothing is
    // awaited here.
    const command = this.assignTask(task.taskStatus, this.assignRequest(task));
    this.commandCallPostEvents(AnalyticsEvents.ENTITY_LISTING_TASK_ASSIGN_TO_ME, task);
    void this.moveToOtherTab(task, command, EntityTaskTexts.TaskHasBeenAssigned);
  }
}

/** The tab of an entity's tasks that anybody may take. */
export const RenderOpenTaskListItems = (props: EntityTabProps) => {
  const { entityMeta } = props;
  const { provider, cardActions, state } = useEntityTab(
    OpenTasksProvider,
    props,
    AnalyticsEvents.ENTITY_LISTING_OPEN_TASKS,
  );

  const renderActions = (task: TaskInstance) => {
    const tiles = { task, cardActions, entityMeta };
    // A lead without a status is not taken: the agent calls the merchant and says what came of it.
    if (task.allowLeadIntentUpdate && !task.leadIntent && entityMeta.phoneNumber) {
      // One press does both steps, the call first. The entity is passed on to the lead's screen,
      // which without it would come back here instead of showing its success.
      const callAndUpdate = () => {
        cardActions.onCall(task);
        cardActions.onUpdateLead(task, entityMeta);
      };
      return <RenderTaskItemActions taskItemActions="CALL_MERCHANT" onClick={callAndUpdate} />;
    }
    // A lead without a status also lands here when the entity has no phone number: it can then be
    // assigned, but gets no lead tiles.
    return (
      <>
        <CallTile {...tiles} />
        <RenderTaskItemActions
          taskItemActions="SELF_ASSIGN"
          onClick={() => provider.onAssignToMeTask(task)}
        />
        {task.allowLeadIntentUpdate && task.leadIntent ? <LeadTiles {...tiles} /> : null}
      </>
    );
  };

  // There is one section only, so the rows are plain tasks without titles. `completed` keeps its
  // initial empty list in this tab.
  return (
    <EntityTaskRows
      provider={provider}
      isLoading={state.isLoading}
      rows={shownTasks(state)}
      renderTask={(task) => <EntityTaskCard task={task} isOpenTask actions={renderActions(task)} />}
      empty={{ taskViewType: TaskViewType.DISCOVERY_VIEW }}
    />
  );
};
