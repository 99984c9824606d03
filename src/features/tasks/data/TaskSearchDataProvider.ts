import { postBulkEvent } from '../../../analytics/postEvent';
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppContext, type AppLocation } from '../../../context/AppContext';
import { LocationHelper } from '../../../device/LocationHelper';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AppStore } from '../../../store/AppStore';
import { updateLocationData } from '../../../store/locationActions';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { TasksDataStore } from '../shared/TasksDataStore';
import type { EntityMeta, TaskInstance } from '../shared/taskRecords';
import { PointAndTaskDataProvider } from './PointAndTaskDataProvider';
import type { TaskPagerOptions } from './TaskPager';
import { TaskPager } from './TaskPager';

export const postTaskSelected = (entityMeta: EntityMeta, task: TaskInstance, more: object = {}): void =>
  postBulkEvent(AnalyticsEvents.TASK_SELECTED, {
    entityId: task.entityId,
    taskInstanceId: task.taskInstanceId,
    taskStatus: task.taskStatus,
    SID: entityMeta.storeId,
    MID: entityMeta.merchantId,
    ...more,
  });

/** The base of the lists that search tasks around the agent. */
export class TaskSearchDataProvider extends PointAndTaskDataProvider {
  readonly pages: TaskPager;
  private hasFix = false;

  constructor(
    protected readonly life: ScreenLife,
    paging?: TaskPagerOptions,
  ) {
    super();
    this.pages = new TaskPager(life, paging);
  }

  /** None until the list has had a fix of its own, then the app's last: the agent rides on with the list open. */
  protected get location(): AppLocation | undefined {
    return this.hasFix ? AppContext.getInstance().getLastKnownLocation() : undefined;
  }

  /** A refused permission brings neither a fix nor an error. */
  protected updateLocation(onFix: () => void, setError?: (error: { errorMsg: string }) => void): void {
    const isNewest = this.life.newest('location');
    void LocationHelper.enableLocation((location, error) => {
      if (!isNewest()) return;
      if (location) {
        this.hasFix = true;
        // A task starts where its list has found the agent.
        AppStore.dispatch(updateLocationData(location.lat, location.lon));
        onFix();
      } else if (error) {
        setError?.({ errorMsg: getErrorMsg(error) });
      }
    });
  }

  getAssignedSectors(): string[] {
    return TasksDataStore.getInstance().getAssignedSectors();
  }

  /** The map starts with the list's selection. */
  protected openTaskMap(selection: FilterSelection, params: object): void {
    PointAndTaskDataSource.setSelectedFiltersOptions(selection);
    NavigationHelper.push(ROUTERS.MapView, { sectorList: this.getAssignedSectors(), ...params });
  }

  /** A manager who looks at another agent's task gets its store, not the list on which tasks are worked. */
  onTaskItemSelected(entityMeta: EntityMeta, task: TaskInstance, reporteeId?: string): void {
    const { merchantId, storeId } = entityMeta;
    if (!reporteeId) {
      // A list that a device flow has left open would go on with the order of its own store.
      NavigationHelper.navigate(ROUTERS.TaskList, {
        entityMeta,
        showAllTask: undefined,
        onEntityListEmptyRedirect: undefined,
      });
    } else if (merchantId && storeId) {
      NavigationHelper.navigate(ROUTERS.StoreDetail, { merchantInfo: { merchantId, storeId } });
    }
    postTaskSelected(entityMeta, task, { storeId, merchantId, reporteeId });
  }
}
