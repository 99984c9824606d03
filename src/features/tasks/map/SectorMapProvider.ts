/*
 * Works out which sector to show, loads its outline and tasks, and keeps the card strip in step
 * with the markers in view. A location, a tap on the map or the drop-down leads to loadSector,
 * which starts the outline and the markers side by side; the map then reports what is visible, and
 * those ids go to the strip. Lookups, outlines and markers each have their own newest ticket, so a
 * late answer is dropped once a later request of its kind has begun. The location must be known
 * before tasks are fetched.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import type { FilterSelection } from '../../../components/filter/filterTypes';
import type { CameraProps } from '../../../components/map/mapCamera';
import type { OnVisibleFeatures } from '../../../components/map/useVisibleFeatures';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { AppLocation } from '../../../context/AppContext';
import { askAgent } from '../../../device/askAgent';
import { toastFailure } from '../../../errors/getErrorMsg';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import type { LatLng, LngLat } from '../../../utils/coordinates';
import { getInversePolygonVertices, latLng } from '../../../utils/coordinates';
import { readTexts } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { defineSorter, filterReqBuilder } from '../data/taskFilters';
import type { TaskFeature } from '../shared/MapViewDataProvider';
import { MapViewDataProvider, readTaskFeatures } from '../shared/MapViewDataProvider';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../shared/TaskConstants';
import { DEFAULT_SORTER } from '../shared/taskEnums';
import type { EntityMeta, TaskFilterGroup } from '../shared/taskRecords';
import type { TaskQuery } from '../shared/taskRequests';
import { TaskStrip } from './TaskStrip';

/**
 * Fixed for the life of a provider. The screen uses them as its key, so other inputs get a new
 * provider.
 */
export interface SectorMapInputs {
  requestType: string;
  filters: readonly TaskFilterGroup[];
  sectorList: readonly string[];
  sectorIds: readonly string[];
  assignedTo?: string;
}

interface SectorMapState {
  /**
   * The chosen sector. It can run ahead of the outline, which carries its own sectorId to tell
   * whose vertices it holds.
   */
  sectorId: string;
  outline?: { sectorId: string; vertices: readonly LngLat[] };
  /** None until there is a place to show. */
  camera?: CameraProps;
  isLocating: boolean;
  features: readonly TaskFeature[];
  /** The sector or its tasks are being fetched. */
  isLoading: boolean;
  selection: FilterSelection;
  selectedTaskId: string;
}

const CAMERA = { cameraZoom: 17, cameraTilt: 0, bearing: 360 };

/** One sector at a time, with its tasks as markers and as the cards of those in view. */
export class SectorMapProvider extends MapViewDataProvider {
  readonly state: ViewState<SectorMapState>;
  readonly strip: TaskStrip;
  private location?: AppLocation;
  private sorter: string = DEFAULT_SORTER;
  /**
   * The ids last handed to the strip, which refresh needs to find the same tasks among new
   * markers.
   */
  private visibleIds: readonly string[] = [];
  /** After a change of the filters the strip lists the whole sector, until the map is moved. */
  private listsWholeSector = false;

  constructor(
    private readonly life: ScreenLife,
    private readonly inputs: SectorMapInputs,
  ) {
    // The arrow reads this when a location arrives, after super has returned. Passing a method
    // directly would read this too early and throw.
    super(undefined, (location) => this.onLocation(location));
    this.strip = new TaskStrip(life);
    // An explicit sector wins over the first one in the list: with sectorIds empty and sectorList
    // [A, B] it starts on A. Loading begins as true, since the first lookup has yet to come.
    this.state = new ViewState<SectorMapState>({
      sectorId: inputs.sectorIds[0] ?? inputs.sectorList[0] ?? '',
      isLocating: false,
      features: [],
      isLoading: true,
      selection: this.getSelectedFiltersOptions(),
      selectedTaskId: '',
    });
  }

  readonly goBack = (): void => {
    wayOut(this.life);
    postBulkEvent(AnalyticsEvents.MAP_SARNET_BACKPRESS);
  };

  readonly locateMe = (): void => {
    this.sorter = DEFAULT_SORTER;
    // Has to precede the request for a location: onLocation reads isLocating to tell a recentring
    // from the first fix. The screen shows a loader in place of the map meanwhile.
    this.state.update({ isLocating: true, isLoading: true });
    postBulkEvent(AnalyticsEvents.MAP_SARNET_MYLOCATION_CLICKED, {
      latitude: this.location?.lat,
      longitude: this.location?.lon,
    });
    void this.updateLocation();
  };

  readonly onSectorSelect = (sectorId: string): void => {
    this.sorter = DEFAULT_SORTER;
    // Outdates a lookup that is still running, whose answer would otherwise replace the sector the
    // agent has just picked.
    this.life.newest('lookup');
    this.loadSector(sectorId);
    postBulkEvent(AnalyticsEvents.MAP_SARNET_SECTOR_SELECTED, { sectorId });
  };

  readonly onMapClick = ([latitude, longitude]: LatLng): void => {
    if (latitude && longitude) void this.resolveSector({ lat: latitude, lon: longitude }, 'tap');
    postBulkEvent(AnalyticsEvents.MAP_SARNET_MAPAREA_CLICKED, { latitude, longitude });
  };

  readonly onMarkerClick = ({ taskInstanceId, latLng: [latitude, longitude], label }: TaskFeature): void => {
    this.state.update({ selectedTaskId: taskInstanceId });
    if (taskInstanceId) void this.strip.add(taskInstanceId, this.query());
    // The label may be a number, text or missing. "5" gives 5, while a missing label gives NaN and
    // leaves taskPoint out of the event.
    const taskPoint = Number.parseFloat(String(label));
    postBulkEvent(AnalyticsEvents.MAP_SARNET_MAPMARKER_CLICKED, {
      taskInstanceId,
      latitude,
      longitude,
      ...(Number.isFinite(taskPoint) && { taskPoint }),
    });
  };

  readonly onVisibleViewChange: OnVisibleFeatures<TaskFeature> = (visible, cause) => {
    // Only a movement of the camera ends the listing of the whole sector. New markers make the map
    // report as well, and that report must not cut the list down to the view.
    if (cause === 'camera') this.listsWholeSector = false;
    if (!this.listsWholeSector) this.showCards(visible);
  };

  readonly setNewSelectedFilter = async (selection: FilterSelection = {}): Promise<void> => {
    // Sorter and selection are set first because the request below reads both.
    this.sorter = defineSorter(selection);
    this.state.update({ selection });
    postBulkEvent(AnalyticsEvents.MAP_SARNET_FILTER_UPDATED);
    // The callback runs before the markers reach the state. The flag is thus up before the map can
    // report them, and after a failed request the strip stays as it was.
    await this.getClusterData((features) => {
      this.listsWholeSector = true;
      this.showCards(features);
    });
  };

  /** The map stays where the agent has moved it. It would not report markers that are the same as before. */
  readonly refresh = (): Promise<void> =>
    this.getClusterData((features) => {
      // Copied before showCards overwrites visibleIds. With T1 and T2 shown and T2 and T3 fetched,
      // T2 is kept.
      const shown = new Set(this.visibleIds);
      this.showCards(features.filter(({ taskInstanceId }) => shown.has(taskInstanceId)));
    });

  readonly onTaskSelect = (entityMeta: EntityMeta): void =>
    NavigationHelper.push(ROUTERS.TaskList, {
      parentScreen: ROUTERS.MapView,
      entityMeta,
      taskViewType: this.inputs.requestType,
    });

  private onLocation(location: AppLocation | null): void {
    // A location can arrive after the screen has closed.
    if (!this.life.isOpen) return;
    const { isLocating, camera } = this.state.value;
    if (location) {
      this.location = location;
      void this.resolveSector(location, isLocating ? 'recentre' : 'start');
    } else if (camera) {
      // No fix came, but there is a map to return to, so it comes back where it was.
      this.state.update({ isLocating: false, isLoading: false });
    }
  }

  private async resolveSector(point: AppLocation, cause: 'start' | 'tap' | 'recentre'): Promise<void> {
    if (this.inputs.sectorList.length === 0) return this.tellNoSector();
    const isNewest = this.life.newest('lookup');
    const result = await this.findCurrentGeoSector(point);
    if (!isNewest()) return;
    // A failed lookup and one that finds nothing both leave found undefined; further sectors in
    // the answer are ignored.
    const [found] = result.error ? [] : readTexts(result.data, 'data');
    const { sectorId, outline } = this.state.value;

    if (cause === 'recentre') {
      if (result.error) toastFailure(result);
      if (found) return this.loadSector(found);
      // With no sector to load, the map centres on the agent. The locating flag is cleared here
      // because loadOutline, which does it otherwise, does not run.
      const centerLatLng = latLng(point.lat ?? 0, point.lon ?? 0);
      return this.state.update({ camera: { ...CAMERA, centerLatLng }, isLocating: false, isLoading: false });
    }
    if (!found && cause === 'tap') showShortToast(TaskConstants.NO_SECTOR_FOR_LOCATION);
    // Without a find the current sector remains the candidate. At the start it is then loaded;
    // after a tap it is left alone if its outline is already there.
    const candidate = found ?? sectorId;
    // A sector that was chosen before the first fix has its outline, but no tasks yet.
    const isLoaded = cause === 'tap' && candidate === sectorId && outline?.sectorId === sectorId;
    if (!isLoaded) this.loadSector(candidate);
  }

  private tellNoSector(): void {
    // Nothing will be fetched, so the initial loading state has to end here.
    this.state.update({ isLoading: false });
    const { TITLE, MSG } = TaskConstants.NO_SECTOR_ASSIGNED;
    askAgent({
      heading: TITLE,
      primaryMsg: MSG,
      primaryBtnTxt: AppConstants.BUTTON_OK,
      onPrimaryBtnClick: this.goBack,
    });
  }

  private loadSector(sectorId: string): void {
    this.listsWholeSector = false;
    // Loading the same sector again keeps its markers and cards until the new answer comes.
    if (sectorId !== this.state.value.sectorId) {
      // The last sector's tasks must not stand under this one's name, whatever comes of the requests.
      this.state.update({ sectorId, features: [] });
      // Follows the update, because the query for the strip takes the sectorId from the state.
      this.showCards([]);
    }
    void this.loadOutline(sectorId);
    void this.getClusterData();
  }

  private async loadOutline(sectorId: string): Promise<void> {
    const isNewest = this.life.newest('outline');
    const vertices = await this.getSectorVertices(sectorId);
    if (!isNewest()) return;
    // Locating ends even without vertices, or the map would stay behind its loader. Spreading
    // undefined or 0 adds nothing, so the former outline and camera remain in that case.
    this.state.update({
      isLocating: false,
      ...(vertices?.length && {
        outline: { sectorId, vertices },
        camera: { ...CAMERA, bounds: getInversePolygonVertices(vertices) },
      }),
    });
  }

  private async getClusterData(then?: (features: readonly TaskFeature[]) => void): Promise<void> {
    // A sector picked before the first fix stops here; the fix itself then starts the load through
    // resolveSector.
    if (!this.location) return;
    const isNewest = this.life.newest('clusters');
    this.state.update({ isLoading: true });
    const result = await this.getMapTaskList({
      pageNo: TaskConstants.FIRST_PAGE,
      pageSize: getGeneralConfigValue(GeneralConfigKeys.CLUSTER_PAGE_SIZE),
      ...this.query(),
      filters: filterReqBuilder(this.state.value.selection, this.inputs.filters),
    });
    // Leaves isLoading untouched, as it now belongs to the later request.
    if (!isNewest()) return;
    if (!isAccepted(result)) {
      // The markers are not cleared: after a failed refresh the old ones stay, while for a new
      // sector loadSector has already emptied them.
      this.state.update({ isLoading: false });
      return toastFailure(result);
    }
    const features = readTaskFeatures(result.data);
    // Runs ahead of the update, so the callback can settle what the strip lists before the map
    // gets the new markers.
    then?.(features);
    this.state.update({ features, isLoading: false });
  }

  /**
   * The one way in which the strip gets a new set of ids; an empty list clears it. The selected
   * marker is reset, since its card may not be in the new set.
   */
  private showCards(features: readonly TaskFeature[]): void {
    this.visibleIds = features.map(({ taskInstanceId }) => taskInstanceId);
    this.state.update({ selectedTaskId: '' });
    this.strip.show({ ids: this.visibleIds, query: this.query() });
  }

  /**
   * Reads the sector, sorter and location at the moment of the call, so callers have to change
   * those first.
   */
  private query(): TaskQuery {
    const { requestType, assignedTo } = this.inputs;
    const { location, sorter } = this;
    return {
      taskSearchRequestType: requestType,
      sectorId: this.state.value.sectorId,
      location,
      sorter,
      assignedTo,
    };
  }
}
