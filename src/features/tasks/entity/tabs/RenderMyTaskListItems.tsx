/*
 * Shows the agent's tasks at an entity as one flat list of rows, in which titles and tasks are
 * mixed. The shared hook supplies the provider, the card actions and the state; this component
 * turns them into rows and picks the tiles for each card. Starting and giving back a task go to
 * the provider, while calls and leads go to the card actions.
 */
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { readFlag } from '../../../../utils/read';
import { useEffectOnChange } from '../../data/useEffectOnChange';
import { TaskConstants } from '../../shared/TaskConstants';
import { isPending, TaskStatus, TaskViewType } from '../../shared/taskEnums';
import type { TaskInstance } from '../../shared/taskRecords';
import { CallTile, EntityTaskCard, EntityTaskRows, LeadTiles } from './EntityTaskCard';
import { MyEntityTasksProvider } from './MyEntityTasksProvider';
import { ReminderButton } from './ReminderButton';
import type { EntityTabProps } from './TaskListDataProvider';
import { shownTasks } from './TaskListDataProvider';
import { RenderTaskItemActions } from './taskItemWidgets';
import { useEntityTab } from './useEntityTab';

/**
 * An empty section yields no rows at all, so its title does not stand alone; two tasks yield three
 * rows, the title first.
 */
const section = (title: string, tasks: readonly TaskInstance[]) =>
  tasks.length > 0 ? [title, ...tasks] : [];

/** The tab of the agent's own tasks at an entity. */
export const RenderMyTaskListItems = (props: EntityTabProps) => {
  const { entityMeta, params } = props;
  const { provider, cardActions, state } = useEntityTab(
    MyEntityTasksProvider,
    props,
    AnalyticsEvents.ENTITY_LISTING_MY_TASK,
  );
  // Runs when the parameter changes and reloads only if the new value is truthy. The reload is the
  // delayed one, which gives the service's lists time to catch up.
  useEffectOnChange(() => params.refreshLastPage && provider.reloadSoon(), [params.refreshLastPage]);

  const renderTask = (task: TaskInstance) => {
    const tiles = { task, cardActions, entityMeta };
    // For a task that is no longer pending this is `false`, so its card gets no tiles. A pending
    // one has either the lead tiles or the reminder tile, not both.
    const actions = isPending(task.taskStatus) && (
      <>
        <CallTile {...tiles} />
        <RenderTaskItemActions taskItemActions="START_TASK" onClick={() => void provider.onStartTask(task)} />
        {task.allowLeadIntentUpdate ? (
          <LeadTiles {...tiles} />
        ) : (
          <ReminderButton task={task} provider={provider} />
        )}
      </>
    );
    // Only a task that the agent took on himself can be returned; for the others the card receives
    // no unassign handler.
    const canGiveBack = task.taskStatus === TaskStatus.SELF_ASSIGNED;
    return (
      <EntityTaskCard
        task={task}
        actions={actions}
        onUnassign={canGiveBack ? () => provider.askToUnassign(task) : undefined}
      />
    );
  };

  // `isLoading` is cleared by the ongoing load alone, so the completed section may join the rows a
  // little later.
  return (
    <EntityTaskRows
      provider={provider}
      isLoading={state.isLoading}
      rows={[
        ...section(TaskConstants.ONGOING_TASKS, shownTasks(state)),
        ...section(TaskConstants.COMPLETED_TASKS, state.completed),
      ]}
      renderTask={renderTask}
      empty={{ taskViewType: TaskViewType.ASSIGNED_VIEW, hasOtherTab: !readFlag(params, 'showAllTask') }}
    />
  );
};
