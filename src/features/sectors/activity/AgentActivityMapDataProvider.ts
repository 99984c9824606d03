/*
 * Holds the state behind the map of an agent's day and turns taps into requests, camera moves and
 * events. Opening the screen or picking a date loads a day, whose first place becomes the focus
 * for the camera and for later sector requests. Choosing a sector loads its outline and its tasks
 * side by side and frames it on the map. Days and sectors each have a check that drops outdated
 * answers, and both cancel a camera move that is still waiting. The list of visits is reached only
 * through the sheet, which may be absent.
 */
import { getCenterOfBounds, isPointInPolygon } from 'geolib';
import { postBulkEvent } from '../../../analytics/postEvent';
import type { CameraProps } from '../../../components/map/mapCamera';
import type { MapFeature } from '../../../components/map/mapContent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { getErrorMsg, hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { showErrorModal } from '../../../routing/showErrorModal';
import { userRoleCheck } from '../../../routing/userRoleCheck';
import type { LatLng, LngLat } from '../../../utils/coordinates';
import { getInversePolygonVertices, latLng, toLatLng } from '../../../utils/coordinates';
import { getObjectValue } from '../../../utils/object';
import { ViewState } from '../../../utils/ViewState';
import { MapViewDataProvider, readTaskFeatures } from '../../tasks/shared/MapViewDataProvider';
import { PointAndTaskDataSource } from '../../tasks/shared/PointAndTaskDataSource';
import { isAccepted } from '../../tasks/shared/PointAndTaskNetworkHelper';
import { getPreviousDayTimestamp } from '../../tasks/shared/taskDates';
import { TaskSorterType, TaskViewType } from '../../tasks/shared/taskEnums';
import { readSectorIds } from '../sectorRecords';
import { AgentActivityDataSource } from './AgentActivityNetworkHelper';
import type { AgentDay, AgentTrackerEntry } from './agentDay';
import { readAgentDay } from './agentDay';

/**
 * The base of each camera move. Its empty `bounds` clear the frame that an earlier sector left.
 */
const CAMERA: CameraProps = { cameraZoom: 20, cameraTilt: 0, bearing: 360, bounds: [] };
const RECENTRE_AFTER_MS = 3000;

/** The raised sheet covers the map's lower half: at this zoom, a camera so far south shows a place in the upper one. */
const ABOVE_THE_SHEET = { degrees: 0.0004, cameraZoom: 18 };

/**
 * Includes the fields of a day, so spreading a newly read day into an update replaces its track,
 * pins and visits in one step.
 */
interface AgentActivityState extends AgentDay {
  isLoading: boolean;
  /** Any instant of the day that is shown. */
  selectedDay: number;
  camera: CameraProps;
  sectorList: string[];
  selectedSector: string;
  /**
   * Longitude first, unlike `focusPoint` and the camera's centre.
   */
  sectorVertices: LngLat[];
  tasks: MapFeature[];
  isDatePickerShown: boolean;
  /** While the chooser is open: the visits that it offers, counted from 1. */
  groupedIndexes?: number[];
}

export interface ViewedAgent {
  userId: string;
  role: string;
}

/** The drag sheet and its list. */
export interface VisitSheet {
  /**
   * Counted from 0, unlike the numbers in `groupedIndexes`.
   */
  goToVisit(index: number): void;
  lower(): void;
}

/** Replays one agent's day; for some roles a sector and its tasks can be laid over it. */
export class AgentActivityMapDataProvider {
  readonly state = new ViewState<AgentActivityState>({
    ...readAgentDay([]),
    isLoading: true,
    selectedDay: getPreviousDayTimestamp(1),
    camera: CAMERA,
    sectorList: [],
    selectedSector: '',
    sectorVertices: [],
    tasks: [],
    isDatePickerShown: false,
  });

  private readonly maps = new MapViewDataProvider();
  /** The day's first visit, else its first fix. */
  private focusPoint?: LatLng;
  /**
   * Does nothing until a move is scheduled, so callers needn't check whether one is waiting.
   */
  private cancelRecentre = (): void => {};

  constructor(
    private readonly life: ScreenLife,
    private readonly agent: ViewedAgent,
    private readonly getSheet: () => VisitSheet | null,
  ) {}

  /**
   * The two requests run side by side. The day is loaded for any role, the sectors only for a role
   * that has the feature.
   */
  onMount(): void {
    void this.getAgentActivity();
    if (userRoleCheck(this.agent.role, AppConstants.FEATURES.AGENT_ACTIVITY_WITH_TASK))
      void this.getSectorList();
  }

  readonly openDatePicker = (): void => {
    this.state.update({ isDatePickerShown: true });
    this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_DATE_SELECTED);
  };

  readonly onDatePicked = (date: Date): void => {
    this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_DATE_APPLIED);
    // The day has to be in the state before the load starts, because the load reads it from there.
    this.state.update({ selectedDay: date.getTime(), isDatePickerShown: false });
    void this.getAgentActivity();
  };

  /** The first visit at exactly that place decides; any other pin only posts its event. */
  readonly onPinTap = ({ latLng: [latitude, longitude] }: { latLng: LatLng }): void => {
    const { visits } = this.state.value;
    // For a visit without a place the first comparison already fails, so `place[1]` is read only
    // where a place exists.
    const index = visits.findIndex(({ place }) => place?.[0] === latitude && place[1] === longitude);
    const visit = visits[index];
    if (!visit) {
      this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_TIME_PIN_CLICKED);
    } else if (visit.groupedIndexes) {
      // Several visits share this pin, so the list stays where it is until the manager has chosen
      // one of them.
      this.state.update({ groupedIndexes: visit.groupedIndexes });
      this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_ACTIONPIN_MULTI_CLICKED);
    } else {
      this.goToVisit(index);
      this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_ACTIONPIN_CLICKED);
    }
  };

  readonly onVisitChosen = (index: number): void => {
    this.state.update({ groupedIndexes: undefined });
    this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_ACTIONPIN_CLICKED, { fromMultiVist: true });
    this.goToVisit(index);
  };

  readonly onCardPress = (index: number): void => {
    this.post(AnalyticsEvents.AGENT_ACTIVITY_TRACKER_MERCHANT_ACTIVITY_CLICKED, { index });
    this.goToVisit(index);
  };

  /**
   * Moves the camera to the visit that the list has in view. A place at latitude 12.9352 puts the
   * centre at 12.9348, so the pin appears north of the middle. A visit without a place leaves the
   * camera alone.
   */
  readonly followVisit = ({ place }: AgentTrackerEntry): void => {
    if (!place) return;
    const { degrees, cameraZoom } = ABOVE_THE_SHEET;
    this.moveCamera({ centerLatLng: latLng(place[0] - degrees, place[1]), cameraZoom });
  };

  readonly onSectorChosen = (sectorId: string): void => {
    // Taken before the requests and shared by both, so that answers for a sector chosen earlier
    // are dropped. The waiting move belongs to the former sector and would pull the camera out of
    // the new frame.
    const isNewest = this.life.newest('sector');
    this.cancelRecentre();
    this.getSheet()?.lower();
    this.state.update({ selectedSector: sectorId });
    void this.getClusterData(sectorId, isNewest);
    void this.getSectorVertices(sectorId, isNewest);
    const { userId: reporteeId, role } = this.agent;
    postBulkEvent(AnalyticsEvents.MAP_SARNET_SECTOR_SELECTED, { sectorId, reporteeId, role });
  };

  private async getAgentActivity(): Promise<void> {
    const isNewest = this.life.newest('day');
    this.cancelRecentre();
    this.state.update({ isLoading: true });
    const result = await AgentActivityDataSource.fetchAgentActivity(
      this.agent.userId,
      this.state.value.selectedDay,
    );
    // A slow answer for an earlier day would otherwise replace the day picked since, and one that
    // comes after the manager has left would still act.
    if (!isNewest()) return;
    const entries = getObjectValue(result.data, 'data');
    // An answer without a list counts as a failure even if the request itself went through. The
    // day is emptied first, so that nothing of the former one stays in the state.
    if (!Array.isArray(entries) || hasFailed(result)) {
      this.state.update({ ...readAgentDay([]), isLoading: false });
      showErrorModal(this.life, {
        heading: AppConstants.DEFAULT_ERROR,
        body: getErrorMsg(result),
        leaveFirst: true,
      });
      return;
    }
    const day = readAgentDay(entries);
    // The first visit's pin comes first, then the first time pin, then the start of the track.
    // Only the track has longitude first, so [77.62, 12.93] is turned into [12.93, 77.62].
    const first =
      (day.visitFeatures[0] ?? day.timePins[0])?.latLng ?? (day.track[0] && toLatLng(day.track[0]));
    if (first) {
      this.focusPoint = first;
      this.moveCamera({ centerLatLng: first });
    }
    this.state.update({ ...day, isLoading: false });
  }

  /**
   * Requested once for each mounted screen, so it needs no check for a newer request, only that
   * the screen is still open. After a failure the list stays empty and the sector field hidden.
   */
  private async getSectorList(): Promise<void> {
    const result = await PointAndTaskDataSource.fetchAccessibleSectors({ reporteeId: this.agent.userId });
    if (!this.life.isOpen) return;
    if (isAccepted(result)) this.state.update({ sectorList: readSectorIds(result) });
    else toastFailure(result);
  }

  /**
   * Asks for the sector's tasks in one page of up to 2000. The parts of `location` are undefined
   * until a day has given a place. On failure a toast appears and the former tasks stay.
   */
  private async getClusterData(sectorId: string, isNewest: () => boolean): Promise<void> {
    const result = await this.maps.getMapTaskList({
      pageNo: 1,
      pageSize: '2000',
      taskSearchRequestType: TaskViewType.DISCOVERY_VIEW,
      sectorId,
      location: { lat: this.focusPoint?.[0], lon: this.focusPoint?.[1] },
      filters: [],
      sorter: TaskSorterType.LOCATION,
      reporteeId: this.agent.userId,
    });
    if (!isNewest()) return;
    if (isAccepted(result)) this.state.update({ tasks: readTaskFeatures(result.data) });
    else toastFailure(result);
  }

  /** Frames the whole sector; when the agent's day began inside it, the camera goes there a little later. */
  private async getSectorVertices(sectorId: string, isNewest: () => boolean): Promise<void> {
    const sectorVertices = await this.maps.getSectorVertices(sectorId);
    // A missing outline changes nothing, while an empty one clears the drawn sector and leaves the
    // camera where it is.
    if (!sectorVertices || !isNewest()) return;
    this.state.update({ sectorVertices });
    if (sectorVertices.length === 0) return;

    // geolib expects named coordinates, so the pairs with longitude first are taken apart here.
    const corners = sectorVertices.map(([longitude, latitude]) => ({ latitude, longitude }));
    // The middle of the box around the corners: latitudes from 12.90 to 12.96 give 12.93, however
    // the corners are spread between them.
    const centre = getCenterOfBounds(corners);
    this.moveCamera({
      centerLatLng: latLng(centre.latitude, centre.longitude),
      bounds: getInversePolygonVertices(sectorVertices),
    });
    const focus = this.focusPoint;
    if (focus && isPointInPolygon({ latitude: focus[0], longitude: focus[1] }, corners)) {
      // The returned function is kept so that a new day or sector can stop the move. The place is
      // fixed now, not when the timer fires.
      this.cancelRecentre = this.life.after(RECENTRE_AFTER_MS, () =>
        this.moveCamera({ centerLatLng: focus }),
      );
    }
  }

  /** A grouped pin may name a visit that the list doesn't have. */
  private goToVisit(index: number): void {
    // With two visits, index 8 does nothing. The same holds while a day loads and there is no
    // sheet.
    if (this.state.value.visits[index]) this.getSheet()?.goToVisit(index);
  }

  /**
   * Whatever a caller leaves out returns to the defaults and not to the last camera: a move with
   * only a centre goes back to zoom 20 without a frame.
   */
  private moveCamera(camera: CameraProps): void {
    this.state.update({ camera: { ...CAMERA, ...camera } });
  }

  private post(event: string, fields: object = {}): void {
    postBulkEvent(event, { userId: this.agent.userId, ...fields });
  }
}
