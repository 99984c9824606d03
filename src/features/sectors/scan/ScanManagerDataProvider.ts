import type { AppLocation } from '../../../context/AppContext';
import type { LocationCallback } from '../../../device/LocationHelper';
import { LocationHelper } from '../../../device/LocationHelper';
import { AppStore } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import {
  clearMerchantDetails,
  initNewMerchant,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { openNoCompetitionSurvey, readShopPosition } from './noCompetitionSurvey';
import type { LookUpCallback } from './ScanManagerRequests';
import { checkCompetitorQR, getAvailableTasks, getQrCodeDetails } from './ScanManagerRequests';

/** The requests and the position that a scanned code needs. It keeps no state. */
export class ScanManagerDataProvider {
  constructor(
    private readonly loader: (isLoading: boolean) => void = () => {},
    private readonly locationProvider: LocationCallback = () => {},
  ) {}

  /** Takes a new fix; gives null when there is none, after the agent could retry. */
  updateLocation(): Promise<AppLocation | null> {
    return new Promise((resolve) => {
      void LocationHelper.enableLocation((location, error) => {
        this.locationProvider(location, error);
        resolve(location);
      });
    });
  }

  getQrCodeDetails(code: string, callback: LookUpCallback, isAwaited?: () => boolean): Promise<void> {
    this.loader(true);
    return getQrCodeDetails(code, callback, isAwaited);
  }

  checkCompetitorQR(vpa: string, callback: LookUpCallback, isAwaited?: () => boolean): Promise<void> {
    this.loader(true);
    return checkCompetitorQR(vpa, callback, isAwaited);
  }

  getAvailableTasks(code: string, callback: LookUpCallback, isAwaited?: () => boolean): Promise<void> {
    this.loader(true);
    return getAvailableTasks(code, callback, isAwaited);
  }

  initNewMerchant(): void {
    // Else the id of the store that was opened last would travel with the new merchant's events.
    AppStore.dispatch(clearMerchantDetails());
    AppStore.dispatch(initNewMerchant());
  }

  async openUntaggedCompetitionSurvey(
    record: UnknownRecord,
    { lat = 0, lon = 0 }: AppLocation,
    isWanted = () => true,
  ): Promise<void> {
    await openNoCompetitionSurvey({
      vpa: readText(record, 'vpa'),
      agentPosition: { latitude: lat, longitude: lon },
      shopPosition: readShopPosition(record),
      allowsUnknownPosition: true,
      isWanted,
    });
  }
}
