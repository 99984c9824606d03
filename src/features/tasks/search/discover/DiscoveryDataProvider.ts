/*
 * Holds the state of the discovery tab and drives its load: the position first, then the sectors,
 * the filter groups and at last the task search. The sectors come from the key-value store, from
 * the scope handed in or from a lookup by position, and the finished query goes to the pages
 * inherited from the base class. An applied filter selection searches again at once, while newly
 * chosen sectors are saved and come back through a navigation that restarts the tab. Loads may
 * overlap, so a run that has waited checks that it is still the newest before it changes the
 * state.
 */
import { postBulkEvent, postEvent } from '../../../../analytics/postEvent';
import type { FilterSelection } from '../../../../components/filter/filterTypes';
import { getData, saveData } from '../../../../config/core/KeyValueStore';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { toastFailure } from '../../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import type { RestResult } from '../../../../net/types';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { isRecord, ownEntry } from '../../../../utils/object';
import { readFlag, readText, readTexts } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { postTaskSelected, TaskSearchDataProvider } from '../../data/TaskSearchDataProvider';
import { defineSorter, filterReqBuilder, replaceKeysWithDisplayText } from '../../data/taskFilters';
import { readTasksConfig } from '../../data/useTasksConfig';
import { PointAndTaskDataSource } from '../../shared/PointAndTaskDataSource';
import { isAccepted } from '../../shared/PointAndTaskNetworkHelper';
import { readFilterGroups } from '../../shared/readTaskRecords';
import { TaskConstants } from '../../shared/TaskConstants';
import { TaskViewType } from '../../shared/taskEnums';
import type { EntityMeta, TaskFilterGroup, TaskInstance } from '../../shared/taskRecords';
import type { TaskSearchRequest } from '../../shared/taskRequests';

const { DISCOVERY_SELECTED_SECTORS, DISCOVERY_SELECTED_FILTERS, DISCOVERY_SECTOR_ERROR_CODES } =
  TaskConstants;

interface DiscoveryState {
  /**
   * Set when no position could be had; a retry clears it before it tries again.
   */
  error?: { errorMsg: string };
  selectedFiltersOptions: FilterSelection;
  filters: readonly TaskFilterGroup[];
  /**
   * The sectors that the next search, the filter request and the events use. An empty list leaves
   * the search to the position alone.
   */
  selectedSectorIds: readonly string[];
  /** Why the agent's position has given no sector: empty when the service has not told, absent when it has given one. */
  sectorErrorCode?: string;
}

export interface DiscoveryScope {
  /**
   * Used only when the sector selection is not remembered; otherwise the stored sectors take
   * precedence over these.
   */
  sectorIds: readonly string[];
  hotspotId?: string;
}

/** The remembered selection, as far as the groups still offer it. */
export const getPersistedFilters = async (groups: readonly TaskFilterGroup[]): Promise<FilterSelection> => {
  const stored = await getData(DISCOVERY_SELECTED_FILTERS);
  // With a multiple-choice group "a" offering x and y, a stored { a: ['x', 'z'], b: 'q' } comes
  // out as { a: ['x'] }: z is no longer offered and b has no group. A stored value that is no
  // record counts as no selection.
  const valid = Object.entries(isRecord(stored) ? stored : {}).flatMap(([groupKey, entry]) => {
    const group = groups.findLast(({ key }) => key === groupKey);
    // The stored shape must fit the group: a list for multiple choice, a single value otherwise.
    // An entry saved while the group was of the other kind is dropped rather than converted.
    if (!group || Array.isArray(entry) !== Boolean(group.multipleSelect)) return [];
    // Wrapping and flattening lets a single value and a list go through the same test.
    const keys = [entry].flat().filter((chosen) => group.options?.some(({ key }) => key === chosen));
    return keys.length > 0 ? [[groupKey, group.multipleSelect ? keys : entry]] : [];
  });
  return Object.fromEntries(valid);
};

/**
 * Serves the base class as its search. The event goes out before the request, so it is posted
 * whatever the answer turns out to be.
 */
const searchAndReport = (request: TaskSearchRequest): Promise<RestResult> => {
  const { sectorIds = [], pageNo, pageSize, location, sorter } = request;
  postBulkEvent(AnalyticsEvents.SECTOR_SELECTION_NEW_SECTOR_SELECTED, {
    sectorIds: sectorIds.join(','),
    pageNo,
    pageSize,
    taskSearchRequestType: TaskViewType.SECTOR_DISCOVERY_VIEW,
    latitude: location?.lat,
    longitude: location?.lon,
    sorter,
  });
  return PointAndTaskDataSource.searchTasks(request);
};

/** The tasks that anybody may take: in the chosen sectors, where the agent stands, or in one hotspot. */
export class DiscoveryDataProvider extends TaskSearchDataProvider {
  readonly state = new ViewState<DiscoveryState>({
    selectedFiltersOptions: {},
    filters: [],
    selectedSectorIds: [],
  });
  /**
   * Reading starts with the provider, and the steps of the load await this one promise instead of
   * reading the config again.
   */
  private readonly config = readTasksConfig();
  private scope: DiscoveryScope = { sectorIds: [] };

  constructor(life: ScreenLife) {
    super(life, { search: searchAndReport, emptiesOnFailedFirstPage: true });
  }

  /**
   * The scope has to be stored before the load starts, because the load reads the hotspot and the
   * sectors from it.
   */
  onInit(scope: DiscoveryScope): void {
    this.scope = scope;
    this.retry();
  }

  /**
   * Works in two passes when there is no position yet: it hands itself to updateLocation as the
   * callback, and once the position is set the second pass goes on to the load. It is an arrow
   * property so that it can be passed on without losing its object.
   */
  readonly retry = (): void => {
    this.state.update({ error: undefined });
    if (this.location) void this.fetchTasksAndFilters();
    else this.updateLocation(this.retry, (error) => this.state.update({ error }));
  };

  /**
   * Without a sector error the same selection is searched again, sparing the sector and filter
   * requests. With one, even an empty code, there is no sector to search in, so the whole load
   * runs anew.
   */
  readonly reload = (): void => {
    const { sectorErrorCode, selectedFiltersOptions } = this.state.value;
    if (sectorErrorCode === undefined) this.getTasks(selectedFiltersOptions);
    else this.retry();
  };

  readonly setNewSelectedFilter = (selection: FilterSelection): void => {
    // A selection made inside a hotspot is not stored, so it cannot overwrite the one remembered
    // for the ordinary tab.
    if (!this.scope.hotspotId) void saveData(DISCOVERY_SELECTED_FILTERS, selection);
    this.pages.allowLoadMore();
    this.getTasks(selection);
    postEvent(AnalyticsEvents.TASK_AND_POINT_FILTERS, {
      bulk: false,
      eventData: {
        taskType: TaskViewType.DISCOVERY_VIEW,
        ...replaceKeysWithDisplayText(selection, this.state.value.filters),
      },
    });
  };

  /** The list and its further pages stay as they are until a selection is applied. */
  readonly clearAllSelectedFilters = (): void => {
    void saveData(DISCOVERY_SELECTED_FILTERS, {});
    this.state.update({ selectedFiltersOptions: {} });
  };

  /**
   * Hands the map the selection, the sectors and the groups as they stand in the state, so that it
   * starts from what the tab shows.
   */
  readonly mapNavHandler = (): void => {
    const { selectedFiltersOptions, selectedSectorIds: sectorIds, filters } = this.state.value;
    this.openTaskMap(selectedFiltersOptions, {
      requestType: TaskViewType.DISCOVERY_VIEW,
      sectorIds,
      filters,
    });
    this.postSectorsEvent(AnalyticsEvents.MAP_SARNET_ENTRY_MYTASKS);
  };

  readonly onTaskSelect = (entityMeta: EntityMeta, task: TaskInstance): void => {
    NavigationHelper.push(ROUTERS.TaskList, { entityMeta, taskViewType: TaskViewType.DISCOVERY_VIEW });
    postTaskSelected(entityMeta, task);
  };

  readonly chooseSector = (): void => {
    this.postPositionEvent(AnalyticsEvents.SECTOR_SELECTION_CHOOSE_SECTOR_CLICK);
    this.openSectorSelection();
  };

  readonly changeSector = (): void => {
    this.postSectorsEvent(AnalyticsEvents.SECTOR_SELECTION_CHANGE_SECTOR_CLICK);
    this.openSectorSelection();
  };

  readonly onFilterOpen = (): void => this.postSectorsEvent(AnalyticsEvents.SECTOR_SELECTION_FILTER_CLICK);

  readonly onFocus = (): void =>
    postBulkEvent(AnalyticsEvents.DISCOVER_TASK_TAB, {
      filters: JSON.stringify(this.state.value.selectedFiltersOptions),
    });

  /**
   * Both ways into the sector screen end here; they differ only in the event posted before.
   */
  private openSectorSelection(): void {
    NavigationHelper.navigate(ROUTERS.SectorDicoverySearch, {
      selectedSectorIds: this.state.value.selectedSectorIds,
      workflowType: TaskConstants.SECTOR_SEARCH_WORKFLOW.SECTOR_ACCESSIBILITY,
      onSectorSelect: async (sectorIds: readonly string[], sectorList: readonly string[]) => {
        // Saved before navigating, since the load that follows may read the sectors from the store
        // and would otherwise find the old ones. The choice is kept even if this screen has closed
        // meanwhile; only the navigation is skipped then.
        await saveData(DISCOVERY_SELECTED_SECTORS, sectorIds);
        if (!this.life.isOpen) return;
        // `isRefresh` may be true already: it is the new list that makes the tab load again.
        NavigationHelper.navigate(ROUTERS.TaskSearch, {
          sectorIds: [...sectorIds],
          sectorList,
          isRefresh: true,
        });
      },
    });
  }

  /**
   * Settles the sectors, then the groups, then the selection, because each step needs the one
   * before. A newer call takes over, and the older run stops at its next check without starting a
   * search.
   */
  private async fetchTasksAndFilters(): Promise<void> {
    const isNewest = this.life.newest('load');
    // A hotspot brings its own sectors and starts with no filters, so nothing remembered is
    // applied to it, whatever the flag says.
    const isRemembered =
      !this.scope.hotspotId && readFlag(await this.config, 'tasksCommonConfig.persistSectorFilterSelection');
    const sectorIds = isRemembered
      ? readTexts(await getData(DISCOVERY_SELECTED_SECTORS), '')
      : this.scope.sectorIds;
    if (!isNewest()) return;

    // Items stay only while the sectors are still to be found by position; with known sectors the
    // old list is not kept.
    this.pages.expect({ keepItems: sectorIds.length === 0 });
    if (sectorIds.length > 0) this.state.update({ selectedSectorIds: sectorIds });
    else if (!(await this.fetchSectorBasedOnUserLocation(isNewest))) return;

    const filters = await this.fetchFilters(isNewest);
    // Stored filters can be checked only against the groups just fetched, hence the order. Reading
    // them waits once more, which is why the run is checked again before it searches.
    const selection = isRemembered ? await getPersistedFilters(filters) : {};
    if (isNewest()) this.getTasks(selection);
  }

  /** Whether the load goes on. */
  private async fetchSectorBasedOnUserLocation(isNewest: () => boolean): Promise<boolean> {
    const useCurrentLocationSector = readFlag(await this.config, 'enableLocationBasedSectorSelection');
    // The service is asked even when its sector will not be used, since its refusal decides
    // whether there is anything to list.
    const result = await PointAndTaskDataSource.fetchSectorId(this.location ?? {});
    if (!isNewest()) return false;
    if (!isAccepted(result)) {
      const errorCode = readText(result.data, 'code');
      this.postPositionEvent(AnalyticsEvents.FETCH_SECTOR_FROM_LOCATION_ERROR, { errorCode });
      // The codes in this table are not toasted; any other failure is, as the tab has no view of
      // its own for it.
      if (!ownEntry(DISCOVERY_SECTOR_ERROR_CODES, errorCode)) toastFailure(result);
      this.state.update({ sectorErrorCode: errorCode });
      // Ends the loading announced by expect, because no search will follow in this run.
      this.pages.giveUp();
      return false;
    }
    this.postPositionEvent(AnalyticsEvents.SECTOR_SELECTION_FETCH_DEFAULT_SECTOR);
    // With the flag off the sector found is ignored, and the empty list makes the search go by
    // position.
    const selectedSectorIds = useCurrentLocationSector ? [readText(result.data, 'data.sectorId')] : [];
    if (useCurrentLocationSector) void saveData(DISCOVERY_SELECTED_SECTORS, selectedSectorIds);
    this.state.update({ selectedSectorIds });
    return true;
  }

  /** Without groups the search still runs. */
  private async fetchFilters(isNewest: () => boolean): Promise<TaskFilterGroup[]> {
    // The sectors are taken from the state, so they must have been stored there before this call.
    const result = await PointAndTaskDataSource.getTaskFilters({
      taskSearchRequestType: TaskViewType.SECTOR_DISCOVERY_VIEW,
      sectorIds: this.state.value.selectedSectorIds,
      location: this.location,
    });
    const filters = readFilterGroups(result.data);
    // An outdated run neither changes the state nor shows a toast. It still returns its groups,
    // and the caller's own check keeps them from being used.
    if (isNewest()) {
      this.state.update({ filters });
      if (!isAccepted(result)) toastFailure(result);
    }
    return filters;
  }

  /**
   * Every search of this class passes here. Storing the selection and clearing the sector error
   * belong together: from then on a reload repeats this search directly.
   */
  private getTasks(selection: FilterSelection): void {
    const { selectedSectorIds: sectorIds, filters } = this.state.value;
    const { hotspotId } = this.scope;
    this.state.update({ selectedFiltersOptions: selection, sectorErrorCode: undefined });
    const query = {
      taskSearchRequestType: hotspotId
        ? TaskViewType.HOTSPOT_DISCOVERY_VIEW
        : TaskViewType.SECTOR_DISCOVERY_VIEW,
      sectorIds,
      location: this.location,
      sorter: defineSorter(selection),
      filters: filterReqBuilder(selection, filters),
      hotspotId,
    };
    void this.pages.load(query, { keepItems: true });
  }

  private postSectorsEvent(eventName: string): void {
    postBulkEvent(eventName, { sectorIds: this.state.value.selectedSectorIds.join(',') });
  }

  /**
   * The coordinates are undefined until a position is known. Fields in more are spread last and
   * win over those of the same name.
   */
  private postPositionEvent(eventName: string, more: object = {}): void {
    postBulkEvent(eventName, { latitude: this.location?.lat, longitude: this.location?.lon, ...more });
  }
}
