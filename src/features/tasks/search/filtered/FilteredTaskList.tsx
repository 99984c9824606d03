/*
 * Shows a list of tasks for a search that is fixed by the opener, without filter controls. Both
 * exported screens render `TaskListPage` and differ in route, parameters and clock: one passes on
 * what its opener gave, the other builds a fixed reminder search and uses the server's time. The
 * page turns the parameters into a query, and `FilteredTasksProvider` completes it with the
 * location before loading.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { REMINDER_DEFAULT_FILTER, REMINDER_DEFAULT_SORTER } from '../../../../uikit/bars/ReminderWidget';
import { RootAppBar } from '../../../../uikit/bars/RootAppBar';
import { getStartEndMilliSecForDay } from '../../../../utils/date';
import type { UnknownRecord } from '../../../../utils/object';
import { readRecord, readText } from '../../../../utils/read';
import { CardGround } from '../../cards/cardStyles';
import { Listing } from '../../cards/Listing';
import { useTaskPages, useTaskReload } from '../../data/BatchedTasks';
import { postTaskSelected, TaskSearchDataProvider } from '../../data/TaskSearchDataProvider';
import { serverNow } from '../../data/taskReminders';
import { useEffectOnChange } from '../../data/useEffectOnChange';
import { TaskViewType } from '../../shared/taskEnums';
import type { EntityMeta, TaskFilters, TaskInstance } from '../../shared/taskRecords';
import type { TaskQuery } from '../../shared/taskRequests';

class FilteredTasksProvider extends TaskSearchDataProvider {
  /**
   * The last query sent, as JSON, so that queries can be compared by content instead of by object
   * identity.
   */
  private search = '';

  /** `query` may name a place of its own. Another search never shows the last one's tasks. */
  getTasks(query: TaskQuery): void {
    // Without a location the same query is tried again from the callback. Returning here leaves
    // `search` untouched, so a query counts as the last one only once it is really sent.
    if (!this.location) {
      this.updateLocation(() => this.getTasks(query));
      return;
    }
    // Must be compared before the next line overwrites `search`. Repeating a query keeps its tasks
    // on screen during the reload; the first query, or one with another sorter, drops them.
    const keepItems = this.search === JSON.stringify(query);
    this.search = JSON.stringify(query);
    // The query is spread last, so a location inside it wins over the agent's own.
    void this.pages.load({ location: this.location, ...query }, { keepItems });
  }
}

interface TaskListPageProps {
  /** The page's own route: the tasks of a store lead back to it. */
  route: string;
  /**
   * Read by `queryOf` and for the title. Fields in `additionalPayload` override the type, sorter
   * and filters given beside it, and the `endDate` for "TODAY" overrides them in turn.
   */
  params: UnknownRecord;
  /** By whose clock "today" ends. */
  now: () => number;
}

/** An opener's filters and extra fields go to the service as they come. */
const queryOf = ({ params, now }: TaskListPageProps): TaskQuery => ({
  taskSearchRequestType: readText(params, 'taskSearchRequestType', TaskViewType.ASSIGNED_VIEW),
  sorter: readText(params, 'sorter'),
  filters: (params.filters ?? []) as TaskFilters,
  ...readRecord(params, 'additionalPayload'),
  ...(params.reminderDuration === 'TODAY' && { endDate: getStartEndMilliSecForDay(now()).to }),
});

const TaskListPage = (props: TaskListPageProps) => {
  const { route, params } = props;
  const provider = useDataProvider((life) => new FilteredTasksProvider(life));
  // `isLoading` is handed to the list after the `listing` spread, as is a fixed
  // `isPaginationLoading` of false, so on this page the list is never told that a further page is
  // loading.
  const { listing, isLoading } = useTaskPages(provider.pages);
  const query = queryOf(props);
  useOnTopBackHandler();
  // `queryOf` builds a new object on each render, so the effect depends on its JSON text; with the
  // object itself it would run after every render. For "TODAY" the query holds the end of the day
  // and not the current time, which keeps the text stable between renders.
  useEffectOnChange(
    () => provider.getTasks(query),
    [params.isRefresh, params.refresh, JSON.stringify(query)],
  );
  useTaskReload(provider.pages, () => provider.getTasks(query));

  const onSelect = (entityMeta: EntityMeta, task: TaskInstance) => {
    NavigationHelper.push(ROUTERS.TaskList, { entityMeta, parentScreen: route });
    postTaskSelected(entityMeta, task);
  };
  return (
    <CardGround>
      <RootAppBar title={readText(params, 'appBarTitle')} hideClose />
      <Listing
        {...listing}
        isLoading={isLoading}
        isPaginationLoading={false}
        islistPage
        onSelect={onSelect}
      />
    </CardGround>
  );
};

/** The agent's tasks for a search that the opener gives. */
export const FilteredTaskList = (params: UnknownRecord) => (
  <TaskListPage route={ROUTERS.FilteredTaskList} params={params} now={Date.now} />
);

/** The pending tasks that carry a reminder. */
export const ReminderScreen = ({ reminderDuration, isRefresh }: UnknownRecord) => (
  <TaskListPage
    route={ROUTERS.ReminderScreen}
    now={serverNow}
    params={{
      appBarTitle: AppConstants.REMINDER_SCREEN_TITLE,
      sorter: REMINDER_DEFAULT_SORTER,
      filters: REMINDER_DEFAULT_FILTER,
      additionalPayload: { needScheduledTasks: true },
      reminderDuration,
      isRefresh,
    }}
  />
);
