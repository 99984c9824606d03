/*
 * Feeds the list of escalated tasks: it keeps the filter groups and the chosen filters in `state`,
 * and turns them into queries for the inherited `pages`. A location update loads the filter groups
 * and the list side by side. A new filter choice is written to the state first, because
 * `fetchTasksOnRefresh` takes its selection from there and not from an argument. Selecting a task
 * leads to its store when the task came from a store's page.
 */
import { postBulkEvent, postEvent } from '../../../../analytics/postEvent';
import type { FilterSelection } from '../../../../components/filter/filterTypes';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { ViewState } from '../../../../utils/ViewState';
import { postTaskSelected, TaskSearchDataProvider } from '../../data/TaskSearchDataProvider';
import { defineSorter, filterReqBuilder, selectionAsText } from '../../data/taskFilters';
import { PointAndTaskDataSource } from '../../shared/PointAndTaskDataSource';
import { readFilterGroups } from '../../shared/readTaskRecords';
import { TaskViewType } from '../../shared/taskEnums';
import type { EntityMeta, TaskFilterGroup, TaskInstance } from '../../shared/taskRecords';

interface EscalationState {
  selectedFiltersOptions: FilterSelection;
  filters: readonly TaskFilterGroup[];
}

/** The list doesn't wait for a fix. */
const NOWHERE = { lat: 0, lon: 0 };

export class EscalationListDataProvider extends TaskSearchDataProvider {
  readonly state = new ViewState<EscalationState>({ selectedFiltersOptions: {}, filters: [] });

  constructor(life: ScreenLife) {
    super(life, { search: PointAndTaskDataSource.getEscalationList, emptiesOnFailedFirstPage: true });
  }

  /** The list starts over with the fix, since its order depends on the place. */
  readonly fetchLocation = (): void =>
    this.updateLocation(() => {
      // Not awaited, so the list request beside it may be built while `filters` is still empty.
      void this.getFilter();
      this.fetchTasksOnRefresh();
    });

  /**
   * Needs no arguments, which lets the screen use it directly as its refresh and reload handler.
   * Whoever changes the selection must update the state before calling it.
   */
  readonly fetchTasksOnRefresh = (): void => {
    const { selectedFiltersOptions: selection, filters } = this.state.value;
    const query = {
      taskSearchRequestType: TaskViewType.ESCALATION_VIEW,
      location: this.location ?? NOWHERE,
      sorter: defineSorter(selection),
      filters: filterReqBuilder(selection, filters),
    };
    void this.pages.load(query, { keepItems: true });
  };

  readonly onPageFocus = (): void => postBulkEvent(AnalyticsEvents.ESCALATION_TASK_TAB);

  readonly onNewFilterPress = (selection: FilterSelection): void => {
    // Must come before the fetch, which reads the selection back from the state.
    this.state.update({ selectedFiltersOptions: selection });
    this.pages.allowLoadMore();
    this.fetchTasksOnRefresh();
    postEvent(AnalyticsEvents.TASK_AND_POINT_FILTERS, {
      bulk: false,
      eventData: { taskType: TaskViewType.ESCALATION_VIEW, ...selectionAsText(selection) },
    });
  };

  /**
   * Touches the state alone; the emptied selection reaches the list with the next
   * `fetchTasksOnRefresh`.
   */
  readonly clearSelection = (): void => this.state.update({ selectedFiltersOptions: {} });

  /** Only what was raised from a store's page leads anywhere. */
  readonly onTaskSelect = (entityMeta: EntityMeta, task: TaskInstance): void => {
    // The origin is read from the task itself, while the store's ids below come from the
    // `entityMeta` argument. For other origins a tap neither navigates nor posts an event.
    if (task.entityMeta.sourceMeta?.source !== 'storeDetails') return;
    const { merchantId, storeId } = entityMeta;
    NavigationHelper.push(ROUTERS.StoreDetail, {
      parentScreen: ROUTERS.TaskSearch,
      merchantInfo: { merchantId, storeId },
    });
    postTaskSelected(entityMeta, task, { taskSearchRequestType: TaskViewType.ESCALATION_VIEW });
  };

  private async getFilter(): Promise<void> {
    const result = await PointAndTaskDataSource.getEscalationTaskFilters({
      taskSearchRequestType: TaskViewType.ESCALATION_VIEW,
      location: this.location,
    });
    this.state.update({ filters: readFilterGroups(result.data) });
  }
}
