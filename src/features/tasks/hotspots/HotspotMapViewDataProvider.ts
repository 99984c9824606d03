/*
 * Fetches and holds what the hotspot map shows, and carries out what the agent does there.
 * Hotspots and sector outline arrive through separate requests and land in the same state, in
 * whichever order they finish. Selecting a hotspot opens its sheet; viewing its tasks pushes the
 * task search with that hotspot applied and closes the sheet.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TABS } from '../../../constants/routeConstants';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { LngLat } from '../../../utils/coordinates';
import { readLngLats } from '../../../utils/coordinates';
import { getObjectValue } from '../../../utils/object';
import { readList, readNumber, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { MapViewDataProvider } from '../shared/MapViewDataProvider';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../shared/TaskConstants';
import { leaveWithError } from './leaveWithError';

export interface Hotspot {
  id: string;
  sectorId: string;
  /** Closed: the first vertex stands at the end again. */
  geofence: readonly LngLat[];
  totalCount: number;
  totalPoints: number;
}

interface HotspotMapState {
  /** None until they have come. */
  hotspots?: readonly Hotspot[];
  sectorVertices: readonly LngLat[];
  /** Its sheet is open. */
  selected?: Hotspot;
}

const readHotspot = (hotspot: unknown): Hotspot => {
  // Turns objects with named coordinates into pairs with the longitude first, the order that
  // LngLat stands for.
  const vertices = readLngLats(
    readList(hotspot, 'geofence').map((vertex) => [
      getObjectValue(vertex, 'longitude'),
      getObjectValue(vertex, 'latitude'),
    ]),
  );
  // Repeats the first vertex to close the ring, so four corners give five entries. With no
  // vertices the slice is empty too, and the ring stays empty instead of holding an undefined
  // vertex.
  return {
    id: readText(hotspot, 'id'),
    sectorId: readText(hotspot, 'sectorId'),
    geofence: [...vertices, ...vertices.slice(0, 1)],
    totalCount: readNumber(hotspot, 'stats.totalCount'),
    totalPoints: readNumber(hotspot, 'stats.totalPoints'),
  };
};

/** The hotspots of one kind in one sector. */
export class HotspotMapViewDataProvider {
  readonly state = new ViewState<HotspotMapState>({ sectorVertices: [] });

  constructor(
    private readonly life: ScreenLife,
    private readonly area: { sectorId: string; hotspotType: string },
  ) {}

  async fetchHotspotList(): Promise<void> {
    const { sectorId, hotspotType } = this.area;
    // Without a sector there is nothing to ask for; the undefined result then takes the same path
    // as a refused one.
    const result = await (sectorId
      ? PointAndTaskDataSource.fetchHotspotList(sectorId, hotspotType)
      : undefined);
    const hotspots = result && isAccepted(result) ? readList(result.data, 'data').map(readHotspot) : [];
    // Comes before leaving, so the loader ends even if the agent is on another screen and
    // leaveWithError does nothing.
    this.state.update({ hotspots });
    if (hotspots.length === 0) leaveWithError(this.life, result, TaskConstants.NO_HOTPOST_AVAILABLE);
  }

  async fetchSectorVertices(): Promise<void> {
    const { sectorId } = this.area;
    // Without a sectorId or vertices the state keeps its empty list, and the map is drawn without
    // an outline. No error is shown for that here.
    const sectorVertices = sectorId && (await new MapViewDataProvider().getSectorVertices(sectorId));
    if (sectorVertices) this.state.update({ sectorVertices });
  }

  select(selected: Hotspot): void {
    this.state.update({ selected });
    postBulkEvent(AnalyticsEvents.SELECT_HOTSPOT_CLICKED, { ...this.area, hotspotId: selected.id });
  }

  readonly closeSheet = (): void => this.state.update({ selected: undefined });

  viewTasks({ id: hotspotId, sectorId }: Hotspot): void {
    postBulkEvent(AnalyticsEvents.SELECT_HOTSPOT_VIEW_TASKS_CLICKED, { ...this.area, hotspotId });
    // Pushes a further TaskSearch even if one is already open below, so Back leads to this map.
    // The hotspot's own sector goes first, and the area's stands in when it has none. The current
    // time gives isRefresh a new value with each push.
    NavigationHelper.push(ROUTERS.TaskSearch, {
      initialScreen: TABS.DISCOVERY,
      hotspotId,
      sectorIds: [sectorId || this.area.sectorId],
      isRefresh: Date.now(),
      parentScreen: ROUTERS.HotspotMapView,
    });
    // The map remains mounted underneath, so the sheet would still be open on return.
    this.closeSheet();
  }
}
