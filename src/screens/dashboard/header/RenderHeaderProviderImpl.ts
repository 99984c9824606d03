/*
 * Carries out the header's help, scanner and search presses: it navigates, or calls back to the
 * screen, and reports scanner and search use to analytics. It keeps no state besides the store's
 * dispatch, which the search needs.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import type { AppDispatch } from '../../../store/AppStore';
import { openSearchModal } from '../../../store/ModalActions';

export class RenderHeaderProviderImpl {
  private readonly dispatch: AppDispatch;

  constructor({ dispatch }: { dispatch: AppDispatch }) {
    this.dispatch = dispatch;
  }

  handleNavigateToHelp(): void {
    TrackedNavigationHelper.navigate(
      ROUTERS.HelpOptions,
      {},
      { workFlow: AppConstants.WORKFLOW_TYPE.DASHBOARD, funcName: 'handleNavigateToHelp' },
    );
  }

  onScannerClicked(openQRScanner: (isOpen: boolean) => void): void {
    // The scanner belongs to the screen, so this only asks for it to open.
    openQRScanner(true);
    postBulkEvent(AnalyticsEvents.HOMEPAGE_OPEN_SCANNER);
  }

  onSearchClicked(): void {
    // The store is told that search is open before the search screen is navigated to.
    this.dispatch(openSearchModal());
    TrackedNavigationHelper.navigate(
      ROUTERS.MerchantSearch,
      { parentScreen: ROUTERS.MerchantListing },
      { funcName: 'onSearchClicked' },
    );
    postBulkEvent(AnalyticsEvents.DASHBOARD_SEARCH_SELECTED);
  }
}
