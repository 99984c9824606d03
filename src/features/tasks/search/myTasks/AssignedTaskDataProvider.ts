/*
 * Loads the assigned tasks of one agent together with the stat buckets shown above them, and holds
 * the selection, date range and filter groups that narrow both. `onInit` first makes sure of a
 * location, then picks the pending bucket or repeats the current search. Later changes write the
 * state first and then call `search`, which reads the filters back from it and requests stats and
 * tasks side by side. The analytics calls read the same state, so they too must follow the update.
 */
import { postBulkEvent, postEvent } from '../../../../analytics/postEvent';
import type { FilterSelection } from '../../../../components/filter/filterTypes';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { getErrorMsg, toastFailure } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { isNullOrEmptyObject } from '../../../../utils/object';
import { readNumber } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { TaskSearchDataProvider } from '../../data/TaskSearchDataProvider';
import {
  chosenKeys,
  defaultTaskFilter,
  defineSorter,
  filterReqBuilder,
  getDateFilter,
  replaceKeysWithDisplayText,
  writeDateRange,
} from '../../data/taskFilters';
import { PointAndTaskDataSource } from '../../shared/PointAndTaskDataSource';
import { isAccepted } from '../../shared/PointAndTaskNetworkHelper';
import { readFilterGroups, readTaskStats } from '../../shared/readTaskRecords';
import { getPreviousDayTimestamp } from '../../shared/taskDates';
import { isPending, TaskViewType } from '../../shared/taskEnums';
import type {
  EntityMeta,
  TaskFilterGroup,
  TaskFilters,
  TaskInstance,
  TaskStat,
} from '../../shared/taskRecords';

/**
 * The range is kept as text, so the code that writes it and the code that reads it must share this
 * format: the default range, the request's date filter and the date sheet.
 */
export const DAY_FORMAT = "DD MMM'YY";
/**
 * Matched exactly against the `displayText` the service sends. If the two differ, `selectPending`
 * doesn't find its bucket.
 */
export const PENDING_BUCKET = 'Pending';
export const POINTS_BUCKET = 'Points';

/**
 * Either bound may be missing; the date sheet then falls back to limits of its own.
 */
export interface DateBounds {
  minDate?: number;
  maxDate?: number;
}

export interface MyTasksState {
  error?: { errorMsg: string };
  selectedFiltersOptions: FilterSelection;
  /**
   * Starts with the built-in groups, so a search sent before the service's groups arrive, or after
   * that request failed, still has groups to build its filters from.
   */
  filterData: readonly TaskFilterGroup[];
  /** The bucket chosen last; the filter sheet doesn't change it. */
  displayName?: string;
  /**
   * Empty until the first stats arrive, which `selectPending` uses to tell whether a failure
   * leaves the agent with nothing to see.
   */
  stats: readonly TaskStat[];
  /** The range of completion days, as the chip shows it. */
  dateFlter: string;
  dateRange: DateBounds;
}

/**
 * One pending state among the chosen ones is enough, even if the others are not pending.
 */
export const isPendingSelection = (selection: FilterSelection): boolean =>
  chosenKeys(selection.task_state).some(isPending);

/**
 * A range of a single day: the same previous day is both its start and its end.
 */
const defaultRange = (): string => {
  const day = getPreviousDayTimestamp(1);
  return writeDateRange(day, day, DAY_FORMAT);
};

/** A group holds field and values in its own filters. */
const fieldEventData = (filter: TaskFilters[number]) => {
  // Brings both shapes to one list. A group with the values x and y in one filter and the single
  // value z in another is reported as "x,y,z", under the field name of its first filter.
  const filters = 'filters' in filter ? filter.filters : [filter];
  return {
    fieldName: filters[0]?.fieldName,
    selectedValues: filters.flatMap(({ value, values }): unknown => values ?? value).join(','),
  };
};

/** The tasks of the signed-in agent, or with `agentId` of a member of their team. */
export class AssignedTaskDataProvider extends TaskSearchDataProvider {
  readonly state = new ViewState<MyTasksState>({
    selectedFiltersOptions: {},
    filterData: defaultTaskFilter,
    displayName: PENDING_BUCKET,
    stats: [],
    dateFlter: defaultRange(),
    dateRange: {},
  });

  constructor(
    life: ScreenLife,
    private readonly agentId?: string,
  ) {
    super(life);
  }

  readonly onInit = (): void => {
    this.state.update({ error: undefined });
    if (!this.location) {
      // Passes itself as the callback, so the whole start runs again once there is a location. A
      // failure ends up in `error`, which the next attempt clears.
      this.updateLocation(this.onInit, (error) => this.state.update({ error }));
      return;
    }
    void this.getTaskFilters();
    void this.getLeadManagementConfigServer();
    // An empty selection means a first opening or cleared filters, and falls back to the pending
    // bucket. Otherwise the agent's choice survives the refresh, and so do the tasks on screen.
    if (isNullOrEmptyObject(this.state.value.selectedFiltersOptions)) {
      void this.selectPending();
    } else {
      this.search({ keepItems: true });
      this.postTabEvent(AnalyticsEvents.TASK_FILTER_SELECTED);
    }
  };

  /** Replaces the whole selection, the sorter included. */
  readonly selectStat = ({ displayText, fieldName = '', keys = [] }: Partial<TaskStat> = {}): void => {
    // Set here and not in `setNewSelectedFilter`, so that filters applied from the sheet leave the
    // bucket's name alone. Called without a stat, it clears the name and still searches.
    this.state.update({ displayName: displayText });
    this.setNewSelectedFilter({ [fieldName]: [...keys] });
  };

  readonly applyFilters = (selection: FilterSelection): void => {
    this.setNewSelectedFilter(selection);
    // Applying an empty selection still searches and posts the selection events; just this
    // tracking event is left out.
    if (!isNullOrEmptyObject(selection)) this.logFilterTrackingEvent();
  };

  readonly clearFilters = (): void => this.setNewSelectedFilter({});

  readonly onApplyDateFilter = (dateFlter: string): void => {
    // While a pending state is selected the new range is stored but stays out of the request,
    // since `requestFilters` skips it. It takes effect with the next selection that has no pending
    // state.
    this.state.update({ dateFlter });
    this.search({ keepItems: true });
    this.logFilterSelectEvent();
    this.logFilterTrackingEvent();
  };

  readonly mapNavHandler = (): void => {
    const { selectedFiltersOptions, filterData } = this.state.value;
    this.openTaskMap(selectedFiltersOptions, {
      requestType: TaskViewType.ASSIGNED_VIEW,
      filters: filterData,
      userInfo: { agentId: this.agentId },
    });
    postBulkEvent(AnalyticsEvents.MAP_SARNET_ENTRY_MYTASKS);
  };

  readonly onSelect = (entityMeta: EntityMeta, task: TaskInstance): void =>
    this.onTaskItemSelected(entityMeta, task, this.agentId);

  /** With whose tasks are shown, and how they are narrowed. */
  postTabEvent(eventName: string, more: object = {}): void {
    const { selectedFiltersOptions, dateFlter } = this.state.value;
    const filters = JSON.stringify({ ...selectedFiltersOptions, dateFlter });
    // `filters` comes after `more`, so a caller can add fields or replace `openedFor`, but can't
    // replace the filters.
    postBulkEvent(eventName, { openedFor: this.agentId, ...more, filters });
  }

  private setNewSelectedFilter(selectedFiltersOptions: FilterSelection): void {
    this.state.update({ selectedFiltersOptions });
    this.pages.allowLoadMore();
    // Another selection is another list, so the old tasks are dropped. Changing the dates or
    // refreshing keeps them.
    this.search({ keepItems: false });
    this.logFilterSelectEvent();
  }

  /** Pending tasks have no day of completion. */
  private requestFilters(): TaskFilters {
    const { selectedFiltersOptions: selection, filterData, dateFlter } = this.state.value;
    return [
      ...filterReqBuilder(selection, filterData),
      ...(isPendingSelection(selection) ? [] : getDateFilter(dateFlter, DAY_FORMAT)),
    ];
  }

  private search(how: { keepItems: boolean }): void {
    const filters = this.requestFilters();
    // Not awaited, so slow or failed stats don't hold up the tasks. When the request fails or is
    // overtaken, `stats` is undefined and the buckets keep their last values.
    void this.getTaskStat(filters).then((stats) => stats && this.state.update({ stats }));
    const query = {
      taskSearchRequestType: TaskViewType.ASSIGNED_VIEW,
      location: this.location,
      sorter: defineSorter(this.state.value.selectedFiltersOptions),
      filters,
      assignedTo: this.agentId,
    };
    void this.pages.load(query, how);
  }

  /** Only the service knows which states its pending bucket covers: without it, there is no list to ask for. */
  private async selectPending(): Promise<void> {
    // Runs while the selection is empty, just to learn the keys of the pending bucket.
    // `selectStat` then starts the real search, which asks for the stats a second time with those
    // keys applied.
    const stats = await this.getTaskStat(this.requestFilters(), (error) => {
      // An agent who has cleared the filters has a list already.
      if (this.state.value.stats.length === 0) this.state.update({ error });
    });
    if (!stats) return;
    this.state.update({ stats });
    // When no bucket has that name, `find` gives undefined and the default parameter of
    // `selectStat` takes over.
    this.selectStat(stats.find(({ displayText }) => displayText === PENDING_BUCKET));
  }

  /** Nothing for a request that failed or was overtaken. */
  private async getTaskStat(
    filters: TaskFilters,
    setError?: (error: { errorMsg: string }) => void,
  ): Promise<TaskStat[] | undefined> {
    const isNewest = this.life.newest('stats');
    const result = await PointAndTaskDataSource.getTaskStat({ assignedTo: this.agentId, filters });
    // Checked before the result is looked at, so an overtaken request neither shows a toast nor
    // sets an error. If request A is followed by B, A's answer is dropped even when it arrives
    // last.
    if (!isNewest()) return undefined;
    if (isAccepted(result)) return readTaskStats(result.data);
    toastFailure(result);
    setError?.({ errorMsg: getErrorMsg(result) });
    return undefined;
  }

  private async getTaskFilters(): Promise<void> {
    // Its own key, so a stats request doesn't overtake this one.
    const isNewest = this.life.newest('filters');
    const result = await PointAndTaskDataSource.getTaskFilters({
      taskSearchRequestType: TaskViewType.ASSIGNED_VIEW,
      location: this.location,
    });
    if (!isNewest()) return;
    // The groups and date bounds from before stay in place after a failure.
    if (!isAccepted(result)) return toastFailure(result);
    this.state.update({
      filterData: readFilterGroups(result.data),
      dateRange: {
        minDate: readNumber(result.data, 'data.minDate'),
        maxDate: readNumber(result.data, 'data.maxDate'),
      },
    });
  }

  private logFilterSelectEvent(): void {
    this.postTabEvent(AnalyticsEvents.TASK_FILTER_SELECTED);
    // One event per filter as it goes to the service, so the date range is reported too unless the
    // selection is pending.
    for (const filter of this.requestFilters()) {
      postBulkEvent(AnalyticsEvents.TASK_FILTER__FIELD_SELECTED, {
        openedFor: this.agentId,
        ...fieldEventData(filter),
      });
    }
  }

  private logFilterTrackingEvent(): void {
    // The dates are added just when they differ from the default range, so an event without
    // `selectedDate` means that the agent kept the default.
    const { selectedFiltersOptions, filterData, dateFlter } = this.state.value;
    postEvent(AnalyticsEvents.TASK_AND_POINT_FILTERS, {
      bulk: false,
      eventData: {
        taskType: TaskViewType.ASSIGNED_VIEW,
        openedFor: this.agentId,
        ...replaceKeysWithDisplayText(selectedFiltersOptions, filterData),
        ...(dateFlter !== defaultRange() && { selectedDate: dateFlter }),
      },
    });
  }
}
