import type { FilterSelection } from '../../../components/filter/filterTypes';
import type { AppLocation } from '../../../context/AppContext';
import type { LocationCallback } from '../../../device/LocationHelper';
import { LocationHelper } from '../../../device/LocationHelper';
import { toastFailure } from '../../../errors/getErrorMsg';
import type { RestResult } from '../../../net/types';
import type { LatLng, LngLat } from '../../../utils/coordinates';
import { readLatLng, readLngLats } from '../../../utils/coordinates';
import { getObjectValue } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { PointAndTaskDataSource } from './PointAndTaskDataSource';
import { isAccepted } from './PointAndTaskNetworkHelper';
import type { TaskSearchRequest } from './taskRequests';

/** A task as a point of the map. */
export interface TaskFeature {
  latLng: LatLng;
  taskInstanceId: string;
  /** The task's points. */
  label?: string | number;
  title?: string;
}

/** Of the body of `getMapTaskList`; a point without a place is left out. */
export const readTaskFeatures = (body: unknown): TaskFeature[] =>
  readList(body, 'data.taskDetails').flatMap((feature) => {
    const place = readLatLng(getObjectValue(feature, 'geometry.coordinates'));
    const points = getObjectValue(feature, 'properties.points');
    return place
      ? {
          latLng: place,
          taskInstanceId: readText(feature, 'properties.task_instance_id'),
          label: typeof points === 'number' || typeof points === 'string' ? points : undefined,
          title: readText(feature, 'properties.title'),
        }
      : [];
  });

/** The requests of the maps that show sectors and their tasks. Turning the loader off is the caller's. */
export class MapViewDataProvider {
  constructor(
    private readonly loader: (isLoading: boolean) => void = () => {},
    private readonly locationProvider?: LocationCallback,
  ) {}

  updateLocation(): Promise<void> {
    return LocationHelper.enableLocation(this.locationProvider);
  }

  /** The sector's outer ring. Nothing after a failure, of which the agent has been told. */
  async getSectorVertices(sectorId: string): Promise<LngLat[] | undefined> {
    const result = await PointAndTaskDataSource.getSectorVertices(sectorId);
    if (isAccepted(result)) return readLngLats(readList(result.data, 'data.fence.geoJson.coordinates')[0]);
    toastFailure(result);
    return undefined;
  }

  getMapTaskList(request: TaskSearchRequest): Promise<RestResult> {
    this.loader(true);
    return PointAndTaskDataSource.getMapTaskList(request);
  }

  searchTasks(request: TaskSearchRequest): Promise<RestResult> {
    this.loader(true);
    return PointAndTaskDataSource.searchTasks(request);
  }

  findCurrentGeoSector(location: AppLocation): Promise<RestResult> {
    this.loader(true);
    return PointAndTaskDataSource.validateSector(location);
  }

  getSelectedFiltersOptions(): FilterSelection {
    return PointAndTaskDataSource.getSelectedFiltersOptions();
  }
}
