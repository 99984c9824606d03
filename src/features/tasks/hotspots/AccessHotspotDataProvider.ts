/*
 * Keeps the types and the chosen type for the hotspot chooser. The types are fetched once the
 * screen opens; selecting one and going back then work on the state alone, and selecting a sector
 * hands the pair to the map screen as route params.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { readList, readText, readTexts } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { TaskConstants } from '../shared/TaskConstants';
import { leaveWithError } from './leaveWithError';

export interface HotspotType {
  type: string;
  sectors: readonly string[];
}

interface AccessHotspotState {
  /** None until they have come. */
  hotspotTypes?: readonly HotspotType[];
  selectedType?: HotspotType;
}

export class AccessHotspotDataProvider {
  readonly state = new ViewState<AccessHotspotState>({});

  constructor(private readonly life: ScreenLife) {}

  async fetchHotspotTypes(): Promise<void> {
    const result = await PointAndTaskDataSource.fetchHotspotTypes();
    // A refused result passes false on instead of its data, so nothing from it is listed.
    const hotspotTypes = readList(isAccepted(result) && result.data, 'data.details').map((details) => ({
      type: readText(details, 'type'),
      sectors: readTexts(details, 'sectors'),
    }));
    // Stored even when empty, because the screen shows its loader for as long as the field is
    // undefined.
    this.state.update({ hotspotTypes });
    if (hotspotTypes.length === 0) leaveWithError(this.life, result, TaskConstants.NO_HOTPOST_TYPE_AVAILABLE);
  }

  onHotspotTypeSelect(selectedType: HotspotType): void {
    this.state.update({ selectedType });
    postBulkEvent(AnalyticsEvents.HOTSPOT_TYPE_CLICKED, { hotspotType: selectedType.type });
  }

  onSectorSelect({ type: hotspotType }: HotspotType, sectorId: string): void {
    NavigationHelper.navigate(ROUTERS.HotspotMapView, { hotspotType, sectorId });
    postBulkEvent(AnalyticsEvents.HOTSPOT_SECTOR_CLICKED, { hotspotType, sectorId });
  }

  /**
   * The fetched types are not part of this update and stay, so they show again without a request.
   */
  readonly startOver = (): void => this.state.update({ selectedType: undefined });

  /**
   * One step at a time: from the sectors to the types, and from the types off the screen. An arrow
   * property, since the app bar calls it detached from the provider.
   */
  readonly backHandler = (): void => {
    if (this.state.value.selectedType) this.startOver();
    else wayOut(this.life);
  };
}
