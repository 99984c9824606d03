/*
 * Turns a phone number into an agent and starts the scan for that agent. The number is first
 * tested against a pattern, then looked up; a found agent opens a sheet for choosing the asset
 * type, and the choice replaces that sheet with the scanner. The agent's id is not kept in the
 * state but handed from step to step.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { getErrorMsg } from '../../../../errors/getErrorMsg';
import { showShortToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { isUnanswered } from '../../../../net/resultHandlers';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { readShown } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { InventoryDataSource } from '../../InventoryNetworkHelper';
import { ROUTE_KEYS } from '../../InventoryRouteKeys';
import { InventoryStrings } from '../../InventoryStrings';

export class ReceiveInventoryProviderImpl {
  readonly state = new ViewState({ value: '', errorMsg: '', isLookingUp: false });

  constructor(private readonly life: ScreenLife) {}

  /**
   * Clears the error with each edit, which also enables the button again once there is text.
   */
  readonly setPhone = (value: string): void => this.state.update({ value, errorMsg: '' });

  readonly proceed = (): void => {
    const { value } = this.state.value;
    // A number that fails the pattern is never sent; it only sets the message under the field. The
    // lookup runs under isLookingUp, one at a time.
    if (AppConstants.MOBILE_REGEX.test(value))
      void this.state.oneAtATime('isLookingUp', () => this.getAgentID(value));
    else this.state.update({ errorMsg: AppConstants.INVALID_PHONE_NUMBER });
  };

  private async getAgentID(phone: string): Promise<void> {
    const result = await InventoryDataSource.getAgentID(phone);
    // The agent of a number that has been corrected meanwhile is not the one meant.
    if (!this.life.isOpen || phone !== this.state.value.value) return;

    // A failed call leaves the id empty, like an answer that names no agent. The branches below
    // then part them: no answer from the server shows the error's own message, any other case says
    // that the agent was not found.
    const agentId = result.error ? '' : readShown(result.data, 'data.agentId');
    if (agentId) this.life.whenOnTop(() => this.agentIDSuccess(agentId));
    else if (isUnanswered(result)) showShortToast(getErrorMsg(result));
    else showShortToast(InventoryStrings.RECEIVE_INVENTORY.AGENT_NOT_FOUND);
  }

  /**
   * The callback closes over agentId, so the sheet needs to know only the asset type that was
   * chosen.
   */
  private agentIDSuccess(agentId: string): void {
    NavigationHelper.push(ROUTE_KEYS.AssetSelection, {
      onSelectProceed: (assetType: string) => this.navigateToScan(agentId, assetType),
    });
  }

  /** Runs while the sheet is on top, whose place the scanner takes. */
  private navigateToScan(agentId: string, assetType: string): void {
    NavigationHelper.replace(ROUTE_KEYS.ReceiveInventoryScan, { assetType, agentId });
    postBulkEvent(AnalyticsEvents.NAVIGATE_TO_RECEIVE_SCAN, { assetType, agentId });
  }
}
