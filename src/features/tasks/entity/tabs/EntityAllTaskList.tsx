/*
 * Lists an entity's tasks of one action and lets the agent take them. The provider loads the list
 * and sends the assignment, and the component narrows the loaded tasks to those that can be taken.
 * The two views of the list serve different ends: the redirect goes by what was loaded, the empty
 * view by what is left after the filter. A tab may therefore be empty without redirecting.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { UserContext } from '../../../../context/UserContext';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { reloadOpenLists } from '../../../../routing/followUp';
import { readText } from '../../../../utils/read';
import { isAccepted } from '../../shared/PointAndTaskNetworkHelper';
import { FilterOperator, isPending, TaskStatus, TaskViewType } from '../../shared/taskEnums';
import type { TaskInstance } from '../../shared/taskRecords';
import { EntityTaskTexts } from '../EntityTaskTexts';
import { CallTile, EntityTaskCard, EntityTaskRows, LeadTiles } from './EntityTaskCard';
import type { EntityTabProps } from './TaskListDataProvider';
import { shownTasks, TaskListDataProvider } from './TaskListDataProvider';
import { RenderTaskItemActions } from './taskItemWidgets';
import { useEntityTab } from './useEntityTab';

const SELF_ORDER_ACTION_ID = 'DEPLOY_ZORVANE_TONQUIL_KEF_SELF_ORDER';

class AllTasksProvider extends TaskListDataProvider {
  async getListData(): Promise<void> {
    // A missing or empty id in the params falls back to the default action.
    const actionId = readText(this.tab.params, 'action_id') || SELF_ORDER_ACTION_ID;
    const listed = await this.loadListed(TaskViewType.ENTITY_VIEW, {
      additionalFilters: [{ filterType: FilterOperator.IN, fieldName: 'action_id', values: [actionId] }],
    });
    // The opener goes on to order a device: only the service's word that there is no such task may lead there.
    if (listed?.taskList.length === 0 && this.life.isOnTop) {
      // The params are untyped, so the callback is checked before it is called.
      const redirect = this.tab.params.onEntityListEmptyRedirect;
      if (typeof redirect === 'function') redirect();
    }
  }

  onAssignToMeTask(task: TaskInstance): Promise<void> {
    // The key names the flag that the cover over the rows watches.
    return this.command.oneAtATime('isCommandLoading', async () => {
      // Started here but awaited only after the event, so the event is posted whatever the answer
      // will be.
      const command = this.assignTaskAllState(this.assignRequest(task));
      this.commandCallPostEvents(AnalyticsEvents.ENTITY_LISTING_TASK_ASSIGN_TO_ME, task);
      const result = await command;
      // Reloads after a refusal too, since the task may have changed hands. The reload is not
      // awaited, so the toast need not wait for it. With this tab closed, the lists that are still
      // open are reloaded instead.
      if (this.life.isOpen) void this.getListData();
      else reloadOpenLists();
      showLongToast(isAccepted(result) ? EntityTaskTexts.TaskHasBeenAssigned : getErrorMsg(result));
    });
  }
}

/**
 * A started task of a colleague passes, the agent's own does not, and a completed one fails both
 * conditions. A pending task without `agentMeta` counts as someone else's.
 */
const canBeTaken = ({ taskStatus, agentMeta }: TaskInstance): boolean =>
  taskStatus === TaskStatus.AVAILABLE ||
  (isPending(taskStatus) && agentMeta?.agentId !== UserContext.getInstance().getAgentId());

/** The tab of an entity's tasks of one action that the agent may take, or take over from a colleague. */
export const EntityAllTaskList = (props: EntityTabProps) => {
  const { provider, cardActions, state } = useEntityTab(
    AllTasksProvider,
    props,
    AnalyticsEvents.ENTITY_LISTING_MY_TASK,
  );
  const renderActions = (task: TaskInstance) => (
    <>
      <CallTile task={task} cardActions={cardActions} entityMeta={props.entityMeta} />
      <RenderTaskItemActions
        taskItemActions="SELF_ASSIGN"
        onClick={() => void provider.onAssignToMeTask(task)}
      />
      {task.allowLeadIntentUpdate ? <LeadTiles task={task} cardActions={cardActions} /> : null}
    </>
  );
  return (
    <EntityTaskRows
      provider={provider}
      isLoading={state.isLoading}
      rows={shownTasks(state).filter(canBeTaken)}
      renderTask={(task) => <EntityTaskCard task={task} actions={renderActions(task)} />}
      empty={{ taskViewType: TaskViewType.DISCOVERY_VIEW }}
    />
  );
};
