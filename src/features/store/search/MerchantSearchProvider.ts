import { postBulkEvent } from '../../../analytics/postEvent';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { AppLocation } from '../../../context/AppContext';
import { LocationHelper } from '../../../device/LocationHelper';
import { dismissKeyboard } from '../../../host/keyboard';
import { showLongToast, showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { AppDispatch } from '../../../store/AppStore';
import { closeSearchModal } from '../../../store/ModalActions';
import { readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import {
  clearMerchantDetails,
  makeStoreCurrent,
  resumeMerchant,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { gobackRoute } from '../../onboarding/shared/leaveOnboarding';
import { readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import {
  clearSearchMerchantDetails,
  type MerchantQuery,
  searchMerchantDetails,
} from './merchantSearchActions';

const { ACTIVE, READY_TO_SUBMIT } = AppConstants.MO_STAGES_MAP;

export class MerchantSearchProvider {
  readonly state = new ViewState({ searchText: '', hidesPending: false });
  private location?: AppLocation;
  private hasUsedSwitch = false;
  /** What has found the results: the switch may have moved since. */
  private query?: MerchantQuery;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
  ) {}

  start(): void {
    this.changeText('');
    void LocationHelper.enableLocation(
      (location) => {
        if (!location) return;
        this.location = location;
        if (!this.hasUsedSwitch) this.state.update({ hidesPending: true });
      },
      () => this.life.isOnTop,
    );
    postBulkEvent(AnalyticsEvents.MERCHANT_SEARCH_SCREEN);
  }

  /** Typing never searches; results of another text go. */
  readonly changeText = (searchText: string): void => {
    this.state.update({ searchText });
    this.dispatch(clearSearchMerchantDetails());
  };

  readonly submit = (): void => {
    const { searchText: value, hidesPending } = this.state.value;
    if (!value) return;
    this.query = { value, location: this.location, onlyOnboardingCompletedMerchant: hidesPending };
    void this.dispatch(searchMerchantDetails(this.query));
  };

  search(text: string): void {
    this.changeText(text);
    this.submit();
  }

  /** The service hides pending merchants only for an agent whose position it is told. */
  readonly hidePending = (hidesPending: boolean): void => {
    const isNewest = this.life.newest('switch');
    this.hasUsedSwitch = true;
    this.state.update({ hidesPending });
    if (!hidesPending || this.location) {
      this.search(this.state.value.searchText);
      return;
    }
    void LocationHelper.enableLocation((location) => {
      if (!isNewest()) return;
      if (location) {
        this.location = location;
        this.search(this.state.value.searchText);
      } else {
        this.state.update({ hidesPending: false });
        showShortToast(CommonStrings.errorMsg);
      }
    });
  };

  open(merchantInfo: unknown): void {
    if (!this.life.isOnTop) return;
    const { merchantId, storeId } = readStoreIds(merchantInfo);
    dismissKeyboard();
    this.dispatch(resumeMerchant(merchantId));
    this.dispatch(makeStoreCurrent(storeId));
    postBulkEvent(AnalyticsEvents.MERCHANT_SELECTED, { screen: 'MERCHANT_SEARCH' });

    const stage = readText(merchantInfo, 'onboardingStage');
    if (stage === ACTIVE) {
      NavigationHelper.push(ROUTERS.StoreDetail, { parentScreen: ROUTERS.MerchantSearch, merchantInfo });
      // By then the store may have a new name or a neighbour, and its menu's exit has emptied the results.
      this.life.whenOnTop(() => {
        if (this.query) void this.dispatch(searchMerchantDetails({ ...this.query, isReload: true }));
      });
    } else if (stage === READY_TO_SUBMIT) {
      showLongToast(AppConstants.REQUEST_IN_PROCESS);
    } else {
      NavigationHelper.replace(ROUTERS.ReviewDetails);
    }
  }

  /** The cross empties the field; on an empty field it leaves. */
  readonly onCross = (): void => {
    if (!this.state.value.searchText) {
      this.goHome();
      return;
    }
    this.changeText('');
    this.dispatch(closeSearchModal());
    dismissKeyboard();
  };

  readonly goHome = (): void => {
    this.dispatch(clearMerchantDetails());
    gobackRoute(undefined, this.life);
  };
}
