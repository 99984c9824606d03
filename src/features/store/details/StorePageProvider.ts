/*
 * Holds the state and the actions shared by both versions of the store page, leaving the store
 * request, the settings and the record layout to subclasses. The page calls `start` for the
 * settings, `onFocus` when it gains focus, and `fetchData` for a load that shows the loader;
 * `reload` repeats the store and task requests quietly. Store and task answers are dropped unless
 * they are the newest of their kind, then read into `state`. A loaded store is also made the
 * application's current one, at once if the page is on top and otherwise at the next focus.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { StoreServiceConfig } from '../../../config/families/StoreServiceConfig';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { enableLocation } from '../../../device/locationActions';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { showErrorModal } from '../../../routing/showErrorModal';
import { wayOut } from '../../../routing/wayOut';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isNullOrEmptyObject, isRecord } from '../../../utils/object';
import { readList, readRecord } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import {
  clearMerchantDetails,
  loadCurrentMerchantOnboardingStage,
  makeMerchantCurrent,
  makeStoreCurrent,
} from '../../onboarding/shared/actions/currentMerchantSetters';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { StoreImageBaseConfig } from '../../storeImages/shared/StoreImageBaseConfig';
import { TaskViewType } from '../../tasks/shared/taskEnums';
import { readConfig } from '../followConfig';
import { failureText, isSuccess } from '../readFields';
import { mayBypassPasscode, requestMerchantPasscode } from '../requestMerchantPasscode';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { entityIdOf, StoreDetailsDataSource } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { StoreCheckIn } from './StoreCheckIn';
import { storePageLinks } from './storePageLinks';
import type {
  StoreDetailsRecord,
  StoreProductEntry,
  StoreRecordLayout,
  StoreSettings,
  StoreTag,
  TaskStats,
} from './storeRecords';
import { readStoreRecord, readStoreSettings } from './storeRecords';

export interface StorePageState {
  /**
   * Raised only by a load that is not quiet, but lowered by whichever store answer is the newest,
   * quiet or not.
   */
  isLoading: boolean;
  /** Absent until the first answer. */
  store?: StoreDetailsRecord;
  products: StoreProductEntry[];
  taskStats?: TaskStats;
  settings: StoreSettings;
  approvalConfig: UnknownRecord[];
  showQRScanner: boolean;
  isSendingPasscode: boolean;
  isCheckingIn: boolean;
  showCategoryFormsBottomsheet: boolean;
}

/**
 * Entries that are not objects are dropped: a list of 'x' and { title: 'A' } yields only the
 * second.
 */
const approvalOptionsOf = (config: unknown): UnknownRecord[] =>
  readList(config, 'approvalOptions').filter(isRecord);

/** What both versions of the store page do. One instance serves one store: other ids get a new one. */
export abstract class StorePageProvider {
  /**
   * Usable before any config is read: the settings begin with the distance check asked for, and
   * the approval rows begin with what the image config holds, until the service config replaces
   * them.
   */
  readonly state = new ViewState<StorePageState>({
    isLoading: true,
    products: [],
    settings: readStoreSettings({ enablePointValidationForStoreCheckin: true }),
    approvalConfig: approvalOptionsOf(StoreImageBaseConfig.getInstance().getConfig().storeServiceConfig),
    showQRScanner: false,
    isSendingPasscode: false,
    isCheckingIn: false,
    showCategoryFormsBottomsheet: false,
  });
  readonly checkIn: StoreCheckIn;
  private readonly timerDataProvider = new TimerDataProvider();

  /**
   * Subclass fields are assigned only after this class's constructor has finished, so neither it
   * nor a field initialiser here may read these three.
   */
  protected abstract readonly layout: StoreRecordLayout;
  protected abstract readonly productRoute: string;
  protected abstract readonly reportsFailedCheckIns: boolean;

  constructor(
    protected readonly life: ScreenLife,
    protected readonly dispatch: AppDispatch,
    protected readonly ids: StoreIds,
  ) {
    this.checkIn = new StoreCheckIn({
      life,
      dispatch,
      openScanner: () => this.state.update({ showQRScanner: true }),
      // This and the next entry are functions because their answers come late: settings change
      // when the config arrives, and `reportsFailedCheckIns` is still undefined while this
      // constructor runs.
      testsDistance: () => this.state.value.settings.enablePointValidationForStoreCheckin,
      reportsFailedRequests: () => this.reportsFailedCheckIns,
    });
  }

  /** Photos are then reviewed one by one from the carousel, not by category. */
  abstract usesOlderReview(): boolean;
  abstract getMainTags(store: StoreDetailsRecord): StoreTag[];
  protected abstract summaryOf(store: StoreDetailsRecord): unknown[];
  protected abstract fetchStoreConfig(): Promise<void>;
  protected abstract requestStore(): Promise<RestResult>;
  /** Whether the agent hears of task statistics that came without success. */
  protected abstract showsTaskFailure(result: RestResult): boolean;

  start(): void {
    void this.fetchStoreConfig();
    void this.fetchStoreServiceConfig();
  }

  /** A merchant's session ends here, and whatever ran above may have made another store current. */
  onFocus(): void {
    this.timerDataProvider.endAnySession();
    // Has no effect until a store is loaded; the first time, getMerchantDetails makes it current.
    this.makeCurrent();
  }

  fetchData(): void {
    if (!this.ids.merchantId || !this.ids.storeId) {
      // The state starts out loading and no request will follow to end that, so the loader is
      // taken away here.
      this.state.update({ isLoading: false });
      this.leaveAfterError();
      return;
    }
    // Quietly, as its check-in: this page has no notice of a failure, and the next one that has would open under it.
    void this.dispatch(enableLocation(undefined, true));
    this.load();
  }

  /**
   * An override may add requests that belong to a full load; `reload` does not pass through here
   * and leaves them out.
   */
  protected load(): void {
    void this.getMerchantDetails();
    void this.getStoresOpenTasks();
  }

  /** Nobody waits for these reads: one that fails leaves the page as it is. */
  readonly reload = (): void => {
    void this.getMerchantDetails(true);
    void this.getStoresOpenTasks(true);
  };

  closeScanner(): void {
    this.state.update({ showQRScanner: false });
  }

  onScanResults(scanData: unknown): void {
    const { store, showQRScanner } = this.state.value;
    // The camera may report the code again before the scanner has gone.
    if (!store || !showQRScanner) return;
    // Closing first means that a repeated scan finds `showQRScanner` false and is turned away
    // above, before a second check-in begins.
    this.closeScanner();
    void this.state.oneAtATime('isCheckingIn', () => this.checkIn.onScanResults(store, scanData));
  }

  async rejectStore({ merchantId, storeId }: StoreIds): Promise<void> {
    // The agent whom a manager is reviewing, if any; not the one who is signed in.
    const { userId } = this.dispatch((_dispatch, getState) => getState().fseDetails.fseDetails);
    const request = { merchantId, storeId, displayState: AppConstants.STORE_DISPLAY_STATUS.REJECTED, userId };
    const result = await StoreDetailsDataSource.rejectStore(request);
    if (!isSuccess(result)) {
      showShortToast(failureText(result));
      return;
    }
    showShortToast(StoreDetailTexts.STORE_REJECTED);
    postBulkEvent(AnalyticsEvents.STORE_REJECTED, request);
  }

  /**
   * Ends with the passcode being requested; the way on to the new store then runs through
   * `onOTPVerificationSuccess`, which the page calls once the code has been verified. An agent who
   * may bypass the passcode goes on at once, and no session timer is started.
   */
  async handleAddNewStoreClick({ merchantId, phoneNumber }: StoreDetailsRecord): Promise<void> {
    if (mayBypassPasscode()) {
      storePageLinks.addNewStoreAction(merchantId);
      return;
    }
    await this.state.oneAtATime('isSendingPasscode', async () => {
      const source = AppConstants.SENT_OTP_SOURCE.STORE_DETAILS_SCREEN;
      await this.dispatch(requestMerchantPasscode(this.life, source, phoneNumber));
    });
  }

  onOTPVerificationSuccess(merchantId: string): void {
    // The session starts before the page is left and ends in `onFocus`, when the agent comes back.
    this.timerDataProvider.startTimer();
    storePageLinks.addNewStoreAction(merchantId);
  }

  generateLead(store: StoreDetailsRecord): Promise<void> {
    // The promise is returned, not dropped, so the row that called can show itself busy until it
    // settles.
    return storePageLinks.generateLead(store, this.life);
  }

  toggleCategoryFormsBottomSheetState(showCategoryFormsBottomsheet: boolean): void {
    this.state.update({ showCategoryFormsBottomsheet });
  }

  viewTasks(store: StoreDetailsRecord): void {
    const { merchantId, storeId, displayName: name } = store;
    // The server's description of the store wins when the task statistics brought one; otherwise,
    // for instance while they are still loading, one is built from the record.
    const described = this.state.value.taskStats?.entityMeta;
    NavigationHelper.push(ROUTERS.TaskList, {
      taskViewType: TaskViewType.DISCOVERY_VIEW,
      entityMeta: isNullOrEmptyObject(described)
        ? { entityId: entityIdOf(store), name, merchantId, storeId }
        : described,
      parentScreen: ROUTERS.StoreDetail,
    });
  }

  viewMerchantSummary(store: StoreDetailsRecord): void {
    NavigationHelper.navigate(ROUTERS.MerchantSummary, { merchantDetails: this.summaryOf(store) });
  }

  onProductItemClick({ merchantId, storeId }: StoreIds, selectedProduct: StoreProductEntry): void {
    const { displayName, productType } = selectedProduct;
    const { products } = this.state.value;
    postBulkEvent(AnalyticsEvents.STORE_DETAILS_PRODUCT_ROW_CLICK, {
      displayName,
      productType,
      merchantId,
      storeId,
    });
    NavigationHelper.push(this.productRoute, { selectedProduct, products, merchantId, storeId });
  }

  private async fetchStoreServiceConfig(): Promise<void> {
    const config = await readConfig(StoreServiceConfig.clazz.getInstance());
    // If the read gives nothing, the options from the image config stay; an empty list in a config
    // that was read does replace them.
    if (config) this.state.update({ approvalConfig: approvalOptionsOf(config) });
  }

  private async getMerchantDetails(isQuiet = false): Promise<void> {
    // Answers may come out of order: if load 1 is slow and load 2 starts meanwhile, answer 1 fails
    // the test below even if it arrives last, and only answer 2 reaches the state.
    const isNewest = this.life.newest('store');
    if (!isQuiet) this.state.update({ isLoading: true });
    const result = await this.requestStore();
    if (!isNewest()) return;
    if (!isSuccess(result)) {
      // Needed for a quiet read too: a reload that overtakes a full load inherits its loader,
      // since the full load's own answer is then dropped.
      this.state.update({ isLoading: false });
      // A quiet failure is hidden only if there is a store to keep showing; without one the page
      // would have no sections to draw, so the agent is told and taken back.
      if (!isQuiet || !this.state.value.store) this.leaveAfterError(result);
      return;
    }
    const store = readStoreRecord(getObjectValue(result.data, 'data'), this.layout, this.ids);
    this.state.update({ isLoading: false, store });
    // A screen above may be working on another store; the next focus catches up.
    if (this.life.isOnTop) this.makeCurrent();
  }

  private async getStoresOpenTasks(isQuiet = false): Promise<void> {
    // A key of its own, so that a store request does not make a task request stale, or the other
    // way round.
    const isNewest = this.life.newest('tasks');
    const result = await StoreDetailsDataSource.getStoresOpenTasks(entityIdOf(this.ids));
    if (!isNewest()) return;
    if (isSuccess(result)) {
      const attributes = readList(result.data, 'data.attributes');
      this.state.update({
        taskStats: { attributes, entityMeta: readRecord(result.data, 'data.entityMeta') },
      });
    } else if (!isQuiet && this.showsTaskFailure(result)) {
      showErrorModal(this.life, { body: failureText(result) });
    }
  }

  /**
   * The page is left when the modal closes, not before. There is no result to pass when the ids
   * are missing, as no request was made.
   */
  private leaveAfterError(result?: RestResult): void {
    showErrorModal(this.life, { body: failureText(result), onClose: () => wayOut(this.life) });
  }

  /** The service menu and the pages below it work on the store that the application holds as current. */
  private makeCurrent(): void {
    const { store } = this.state.value;
    if (!store) return;
    this.dispatch((dispatch, getState) => {
      // Else the last merchant's phone, bank account and QR codes would pass for this one's.
      if (getState().currentMerchantDetails.merchantId !== store.merchantId) dispatch(clearMerchantDetails());
      // These four come after the clearing, which could otherwise undo them; together they point
      // the application at the store on show.
      dispatch(loadCurrentStoreDetails({ storeDetails: store.attributes }));
      dispatch(makeMerchantCurrent(store.merchantId));
      dispatch(makeStoreCurrent(store.storeId));
      dispatch(loadCurrentMerchantOnboardingStage(store.onboardingStage));
    });
  }
}
