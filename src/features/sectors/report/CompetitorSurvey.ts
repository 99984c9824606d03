/*
 * Gets the agent's position afresh, tries to open the survey for one shop with it, and reports the
 * verdict to analytics. One `isWanted` check guards the run: it is tested here once the position
 * has arrived and is handed on to the survey opener.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { UserContext } from '../../../context/UserContext';
import { calculateDistance } from '../../../device/distance';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import { openNoCompetitionSurvey, readShopPosition } from '../scan/noCompetitionSurvey';
import { ScanManagerDataProvider } from '../scan/ScanManagerDataProvider';

/** The survey on an untagged shop of the report. A shop without a position is refused. */
export class CompetitorSurvey {
  constructor(private readonly life: ScreenLife) {}

  async showUntaggedCompetitionSurvey(item: unknown): Promise<void> {
    // A later call makes this run outdated, and so does another screen on top. Without this, a
    // slow position could open a survey over something else.
    const isNewest = this.life.newest('survey');
    const isWanted = () => isNewest() && this.life.isOnTop;
    // The stored position may be hours old, and the agent walks from shop to shop with this map open.
    const fix = await new ScanManagerDataProvider().updateLocation();
    if (!fix || !isWanted()) return;
    const agentPosition = { latitude: fix.lat ?? 0, longitude: fix.lon ?? 0 };

    const shopPosition = readShopPosition(item);
    const isAllowed = await openNoCompetitionSurvey({
      vpa: readText(item, 'vpa'),
      agentPosition,
      shopPosition,
      allowsUnknownPosition: false,
      context: { agentId: UserContext.getInstance().getAgentId() },
      isWanted,
    });
    // Undefined means that there was no verdict, so nothing is reported; `false` is a verdict and
    // is sent as `isAllowed`.
    if (isAllowed === undefined) return;

    const told = (name: string) => readText(item, name) || 'Not available';
    // A shop without a position sends a distance of 0 and undefined store coordinates, so 0 alone
    // does not mean that the agent stood at the shop.
    postBulkEvent(AnalyticsEvents.UNTAGGED_MERCHANT_SELECTED, {
      vpa: told('vpa'),
      businessName: told('businessName'),
      ownerName: told('ownerName'),
      providerName: told('providerName'),
      agentLocationLat: agentPosition.latitude,
      agentLocationLong: agentPosition.longitude,
      storeLocationLat: shopPosition?.latitude,
      storeLocationLong: shopPosition?.longitude,
      distance: shopPosition ? calculateDistance(shopPosition, agentPosition) : 0,
      isAllowed,
    });
  }
}
