/*
 * Keeps the dashboard's state and feeds it from the remote settings and the audit check. `start`
 * subscribes to the settings; the first ones with the flow turned on are stored and set off the
 * check, and later ones just replace them. The check's answer ends the loading and decides on the
 * pop-up. It reads the blocking types from the stored settings, so these must be in the state
 * before the check runs.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readFlag, readList } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { readAssetTypeCounts } from '../common/AssetTypeCount';
import { followImsConfig } from '../common/followImsConfig';
import { InventoryDataSource } from '../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../InventoryRouteKeys';

interface InventoryDashboardState {
  isLoading: boolean;
  /** The remote settings, once they have turned the flow on. */
  widgetConfig?: unknown;
  isAuditDue: boolean;
  hidePopUpCloseBtn: boolean;
}

export class InventoryDashboardProviderImpl {
  readonly state = new ViewState<InventoryDashboardState>({
    isLoading: true,
    isAuditDue: false,
    hidePopUpCloseBtn: false,
  });
  /**
   * Calls off a pending departure from the dashboard. If the settings turn the flow off and then
   * on again while another screen is on top, a wait left standing would still replace the
   * dashboard on return.
   */
  private cancelGivingWay?: () => void;

  constructor(private readonly life: ScreenLife) {}

  readonly start = (): void => followImsConfig(this.life, (config) => this.imsConfigCallback(config));

  /** The loader takes the widgets' place meanwhile, so they load afresh afterwards. */
  readonly getAuditEligibility = (): void => {
    if (!this.state.value.widgetConfig) return;
    // Taken before the request, so that with two overlapping checks the answer to the first is
    // dropped and the loader stays until the second is answered.
    const isNewest = this.life.newest('audit');
    this.state.update({ isLoading: true });
    void InventoryDataSource.getAuditEligibilityAndAssetList((body) => {
      if (isNewest()) this.setAuditEligibiltyData(body);
    });
  };

  readonly closePopUp = (): void => this.state.update({ isAuditDue: false });

  readonly navigateToAuditInventory = (): void => {
    this.closePopUp();
    NavigationHelper.navigate(ROUTE_KEYS.AuditInventory);
  };

  readonly navigateToScan = (): void => {
    NavigationHelper.navigate(ROUTE_KEYS.ScanQRDevice);
    postBulkEvent(AnalyticsEvents.SCAN_INVENTORY_QR);
  };

  private imsConfigCallback(config: unknown): void {
    this.cancelGivingWay?.();
    if (!readFlag(config, 'pelmgardFlowEnabled')) {
      // A publication may come while the agent is in the middle of an audit or a transfer.
      this.cancelGivingWay = this.life.whenOnTop(() => NavigationHelper.replace(ROUTE_KEYS.WMSAuth));
      return;
    }
    // Has to be read before the update below, which would make it false even for the first
    // settings, and the check would then not start from here.
    const isFirst = !this.state.value.widgetConfig;
    this.state.update({ widgetConfig: config });
    if (isFirst) this.getAuditEligibility();
  }

  /** A failed check keeps nobody from their inventory. */
  private setAuditEligibiltyData(body: unknown): void {
    const isAuditDue = readFlag(body, 'success') && readFlag(body, 'data.eligibleForOwnershipClaim');
    this.state.update({ isLoading: false, isAuditDue, hidePopUpCloseBtn: this.checkForBlockingPopUp(body) });
  }

  /**
   * One shared type is enough to hide the close button: with blocking types A and B, summaries for
   * B and C give true, summaries for C alone give false. The counts play no part.
   */
  private checkForBlockingPopUp(body: unknown): boolean {
    const blockingPopUpTypes = readList(this.state.value.widgetConfig, 'blockingPopUpTypes');
    return readAssetTypeCounts(body, 'data.ownershipClaimSummaries').some(({ assetType }) =>
      blockingPopUpTypes.includes(assetType),
    );
  }
}
