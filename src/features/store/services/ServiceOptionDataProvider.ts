/*
 * Holds the state and the actions of one store's service menu. onLoad starts the reads side by
 * side; the merchant's answer leads on to the address check, and after that a service asked for by
 * the previous screen is opened. A chosen service passes handleServiceOptionClick, which runs
 * serviceFlow at once or asks for a passcode, and onOTPVerificationSuccess takes up the remembered
 * service. onLoad has to come first, since it brings the merchant and the screen to return to. A
 * read overtaken by a newer one of its kind is dropped.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppServerTime } from '../../../context/AppServerTime';
import { askAgent } from '../../../device/askAgent';
import { enableLocation } from '../../../device/locationActions';
import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import type { AppDispatch } from '../../../store/AppStore';
import { closeSearchModal } from '../../../store/ModalActions';
import { OneAtATime } from '../../../utils/OneAtATime';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readRecord, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { currentMerchantPhone } from '../../merchantPasscode/shared/currentMerchantPhone';
import { clearMerchantDetails } from '../../onboarding/shared/actions/currentMerchantSetters';
import type { MerchantRecord } from '../../onboarding/shared/actions/getMerchantDetails';
import { processMerchantDetails, WHOLE_MERCHANT } from '../../onboarding/shared/actions/getMerchantDetails';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { warnOutsideSector } from '../../onboarding/shared/warnOutsideSector';
import { failureText, isSuccess } from '../readFields';
import { mayBypassPasscode, requestMerchantPasscode } from '../requestMerchantPasscode';
import { clearSearchMerchantDetails } from '../search/merchantSearchActions';
import { ServiceOptionNetworkHelper } from '../shared/ServiceOptionNetworkHelper';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { AddressService } from './AddressService';
import { initiateKycUpgrade } from './initiateKycUpgrade';
import { openService } from './openService';
import type { KycUpgradeInfo } from './serviceRows';
import { readKycUpgradeInfo } from './serviceRows';

export interface ServiceMenuState {
  /** Absent until the first answer. */
  merchant?: MerchantRecord;
  /**
   * True from the start, so the menu counts as loading even before onLoad has run.
   */
  merchantDetailsLoading: boolean;
  /**
   * Made from an empty record until the answer comes, so readers need no check for its absence.
   */
  kycUpgradeInfo: KycUpgradeInfo;
  /** How many of the requests beside the merchant's are out. */
  requestsRunning: number;
  /**
   * An overtaken check leaves this alone, and the next one that is answered clears it.
   */
  addressEligibilityError: boolean;
  isSendingPasscode: boolean;
}

interface MenuOpening {
  /** The store to service when it is not the current one. */
  merchantData: StoreIds;
  /**
   * Empty when the agent is to choose from the menu.
   */
  serviceToOpen: string;
}

/** The service menu of one store: what it loads, and the merchant's passcode in front of its services. */
export class ServiceOptionDataProvider {
  readonly state = new ViewState<ServiceMenuState>({
    merchantDetailsLoading: true,
    kycUpgradeInfo: readKycUpgradeInfo({}),
    requestsRunning: 0,
    addressEligibilityError: false,
    isSendingPasscode: false,
  });
  /**
   * Settled once in the constructor. Without a merchantId onLoad leaves the screen; without a
   * storeId it skips the two reads that need a store.
   */
  readonly ids: StoreIds;
  /**
   * Taken once from the store: a fix that checkSector obtains later is not written back here.
   */
  private readonly position: { lat?: number; long?: number };
  private readonly address: AddressService;
  private readonly timerDataProvider = new TimerDataProvider();
  private readonly kycUpgrade = new OneAtATime();
  private serviceToOpenFromPrevRoute: string;
  private previousScreen = '';
  /** What a verified passcode opens; empty loads the menu again. */
  private otpSuccessServiceType = '';
  /**
   * Filled by getMerchantDetailsFromSarnet and handed to openService. Empty until that read has
   * succeeded.
   */
  private storeImageAdditionalAttributes: UnknownRecord = {};

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    { merchantData, serviceToOpen }: MenuOpening,
  ) {
    // Only dispatch is handed in, so the state is read through a thunk that returns it.
    const { currentMerchantDetails: current, location } = dispatch((_dispatch, getState) => getState());
    const merchantId = merchantData.merchantId || current.merchantId;
    // The current store belongs to the current merchant only. With M1 and S1 current, a menu
    // opened for M2 without a store gets an empty storeId, while one opened for M1, or without any
    // id, gets S1.
    const currentStoreId = merchantId === current.merchantId ? current.currentStoreId : '';
    this.ids = { merchantId, storeId: merchantData.storeId || currentStoreId };
    this.position = location;
    this.serviceToOpenFromPrevRoute = serviceToOpen;
    this.address = new AddressService(life, dispatch, this.ids);
  }

  start(): void {
    this.address.start();
  }

  /**
   * Runs again on later focuses and after a passcode that was not asked for a service. The reads
   * are not awaited, so their answers may come in any order.
   */
  onLoad(parentScreen: string): void {
    this.previousScreen = parentScreen;
    if (!this.ids.merchantId) {
      this.leaveWithoutMerchant();
      return;
    }
    // Before the reads start, so that nothing they bring is wiped along with the other merchant's
    // data.
    this.forgetOtherMerchant();
    void this.whileBusy(this.getKycUpgradeInfo());
    void this.getMerchantDetails();
    if (this.ids.storeId) {
      void this.whileBusy(this.getMerchantDetailsFromSarnet());
      void this.getStoreDetails();
    }
    this.checkSector();
    postBulkEvent(AnalyticsEvents.SERVICE_OPTIONS_SCREEN);
  }

  /** Nobody waits for this read: one that fails leaves the menu as it is, with the merchant's session. */
  readonly reload = (): void => {
    // Shares its turn with the load of onLoad, so it also overtakes one that is still out.
    void this.getMerchantDetails(true);
    void this.getStoreDetails();
  };

  /**
   * True only for a check that was answered and not overtaken. An overtaken one gives false too,
   * but leaves the error flag to the newer check.
   */
  async checkEligibility(): Promise<boolean> {
    const hasAnswered = await this.whileBusy(this.address.checkEligibility());
    if (hasAnswered !== undefined) this.state.update({ addressEligibilityError: !hasAnswered });
    return hasAnswered === true;
  }

  /** The passcode gate. */
  handleServiceOptionClick(title: string): void {
    // Asked at each click, because the eligibility and the config may have changed since the menu
    // was drawn.
    const needsNoPasscode = title === AppConstants.MANAGE_ADDRESS && this.address.usesFramework;
    if (needsNoPasscode || mayBypassPasscode() || this.timerDataProvider.isTimerRunning()) {
      this.serviceFlow(title);
    } else {
      void this.sendOTP(title);
    }
  }

  serviceFlow(title: string): void {
    const { merchant, kycUpgradeInfo } = this.state.value;
    // Before the first answer there is no record to service, so the call has no effect.
    if (!merchant) return;
    if (title === AppConstants.MANAGE_ADDRESS) {
      this.address.addressFlowNavigation(this.previousScreen);
    } else if (title !== AppConstants.ZV_KYC_WORKFLOW) {
      const { storeImageAdditionalAttributes } = this;
      this.dispatch(openService(title, { ...this.ids, merchant, storeImageAdditionalAttributes }));
    } else if (kycUpgradeInfo.kycUpgradeRequired) {
      void this.kycUpgrade.run(() =>
        this.whileBusy(initiateKycUpgrade(this.life, this.ids, this.phoneNumber)),
      );
    } else {
      showLongToast(AppConstants.ANOTHER_PROCESS_EXITS);
    }
  }

  get phoneNumber(): string {
    return readShown(this.state.value.merchant, 'phoneNumber');
  }

  /**
   * Without a title a verified passcode loads the menu again instead of opening a service.
   */
  async sendOTP(title = ''): Promise<void> {
    await this.state.oneAtATime('isSendingPasscode', async () => {
      const { lat: latitude, long: longitude } = this.position;
      postBulkEvent(AnalyticsEvents.PASSCODE_CHECKIN_INITIATED, {
        SID: this.ids.storeId,
        latitude,
        longitude,
      });
      // Remembered before the passcode is requested, so it is in place whenever the verification
      // succeeds.
      this.otpSuccessServiceType = title;
      const source = AppConstants.SENT_OTP_SOURCE.STORE_SERVICE_SCREEN;
      if (!(await this.dispatch(requestMerchantPasscode(this.life, source, this.phoneNumber))))
        wayOut(this.life);
    });
  }

  onOTPVerificationSuccess(): void {
    // Started first: the reload below may still have a service to open, which then finds the
    // session running and asks for no second passcode.
    this.timerDataProvider.startTimer();
    // Goes straight to serviceFlow, past the gate, as the passcode has just been verified.
    if (this.otpSuccessServiceType) this.serviceFlow(this.otpSuccessServiceType);
    else this.onLoad(this.previousScreen);
  }

  /** The app bar's way out. It ends on the store page, wherever the agent came from. */
  readonly goBackHandler = (): void => {
    // The question is only put while a session is running, since leaving would end it.
    if (!this.timerDataProvider.isTimerRunning()) {
      this.goToStorePage();
      return;
    }
    askAgent({
      heading: AppConstants.CLOSE_BUTTON_SERVICE_OPTION.HEADER,
      primaryMsg: AppConstants.CLOSE_BUTTON_SERVICE_OPTION.TEXT,
      primaryBtnTxt: AppConstants.BUTTON_CANCEL,
      secondaryBtnTxt: AppConstants.EXIT,
      // Only this button acts here. The search results are dropped, so a search screen beneath has
      // to ask anew, and the session is over before the store page opens.
      onSecondaryBtnClick: () => {
        this.dispatch(clearSearchMerchantDetails());
        this.dispatch(closeSearchModal());
        this.timerDataProvider.endSession();
        this.goToStorePage();
      },
    });
  };

  private goToStorePage(): void {
    wayOut(this.life, ROUTERS.StoreDetail, {
      params: { isRefresh: AppServerTime.getAppDate(), merchantInfo: this.ids },
    });
  }

  /** Neither another merchant's data nor its passcode session may serve this one. */
  private forgetOtherMerchant(): void {
    const state = this.dispatch((_dispatch, getState) => getState());
    // With M1 current, a menu for M2 clears the data and one for M1 keeps it. Without an id, the
    // phone number tells whether there is anyone to forget.
    const { merchantId } = state.currentMerchantDetails;
    // One who is still to be created has a phone number and a session, but no id.
    const isOther = merchantId ? merchantId !== this.ids.merchantId : Boolean(currentMerchantPhone(state));
    if (!isOther) return;
    this.dispatch(clearMerchantDetails());
  }

  /**
   * Counts rather than sets a flag, because the requests overlap. With two out the count is 2, and
   * the first to end leaves 1, so the menu stays busy.
   */
  private async whileBusy<Result>(work: Promise<Result>): Promise<Result> {
    // Reads the value anew at each step, as other requests may have changed it since.
    const count = (step: number) =>
      this.state.update({ requestsRunning: this.state.value.requestsRunning + step });
    count(1);
    try {
      // The await is needed: with the bare promise returned, the finally block would run before
      // the work is done.
      return await work;
    } finally {
      // Runs after a rejection too, which then goes on to the caller.
      count(-1);
    }
  }

  private async getKycUpgradeInfo(): Promise<void> {
    const isNewest = this.life.newest('kycUpgrade');
    const result = await ServiceOptionNetworkHelper.getKycUpgradeInfo(this.ids.merchantId);
    if (!isNewest()) return;
    const answer = getObjectValue(result.data, 'data');
    // The upgrade info shown so far stays when the read fails or brings no record.
    if (hasFailed(result) || !isRecord(answer)) {
      toastFailure(result);
      return;
    }
    const kycUpgradeInfo = readKycUpgradeInfo(answer);
    this.state.update({ kycUpgradeInfo });
    const { client, kycUpgradeRequired, status: KycStatus } = kycUpgradeInfo;
    postBulkEvent(AnalyticsEvents.SERVICE_OPTIONS_CLIENT, { client, kycUpgradeRequired, KycStatus });
  }

  private async getMerchantDetails(isQuiet = false): Promise<void> {
    const isNewest = this.life.newest('merchant');
    // Under another screen the answer would change that screen's merchant; the next focus loads again.
    const isWanted = () => isNewest() && this.life.isOnTop;
    if (!isQuiet) this.state.update({ merchantDetailsLoading: true });
    const result = await ServiceOptionNetworkHelper.getMerchantDetails(this.ids.merchantId, WHOLE_MERCHANT);
    // Returns without lowering the loading flag, which is left to the newer read or to the next
    // focus.
    if (!isWanted()) return;
    // A success without a merchant id counts as a failure.
    if (!isSuccess(result) || !readText(result.data, 'data.merchantId')) {
      // A quiet read may have overtaken a load that raised the flag, so it has to lower it here.
      // Without a merchant there is no menu to keep, and even a quiet read leaves.
      if (isQuiet && this.state.value.merchant) this.state.update({ merchantDetailsLoading: false });
      else this.leaveWithoutMerchant();
      return;
    }
    processMerchantDetails(this.dispatch, getObjectValue(result.data, 'data'), this.ids.storeId, (merchant) =>
      this.state.update({ merchant, merchantDetailsLoading: false }),
    );
    // Asked again after the await, because a newer load may have begun or another screen opened
    // meanwhile. Returning here keeps the waiting service for a later load.
    if (!(await this.checkEligibility()) || !isWanted()) return;

    // Only once: every focus loads, and the agent who comes back from the service would be sent in again.
    const title = this.serviceToOpenFromPrevRoute;
    this.serviceToOpenFromPrevRoute = '';
    if (title) this.handleServiceOptionClick(title);
  }

  private leaveWithoutMerchant(): void {
    showLongToast(failureText());
    // From StoreDetail no target is named. Any other previous screen, an empty one included, leads
    // to the dashboard.
    wayOut(this.life, this.previousScreen === ROUTERS.StoreDetail ? undefined : ROUTERS.ZubDashboard);
  }

  private async getMerchantDetailsFromSarnet(): Promise<void> {
    const isNewest = this.life.newest('reviewStates');
    const result = await ServiceOptionNetworkHelper.getMerchantDetailsFromSarnet(this.ids);
    if (!isNewest()) return;
    // A success without data is told as a failure too, and the attributes read before stay.
    if (isSuccess(result) && getObjectValue(result.data, 'data')) {
      this.storeImageAdditionalAttributes = readRecord(result.data, 'data.storeImageAdditionalAttributes');
    } else {
      toastFailure(result);
    }
  }

  private async getStoreDetails(): Promise<void> {
    const { storeId, merchantId } = this.ids;
    const isNewest = this.life.newest('store');
    const result = await ServiceOptionNetworkHelper.getStoreDetails(storeId, merchantId);
    // A failure isn't told here: the slice just keeps what it holds.
    if (!isNewest() || !isSuccess(result)) return;
    // A screen above may have turned to another store, whose record the slice then holds.
    const { currentStoreId } = this.dispatch((_dispatch, getState) => getState().currentMerchantDetails);
    // While the menu is on top its record is taken whatever the slice holds. Beneath another
    // screen it is taken only if the slice is still on this store.
    if (!this.life.isOnTop && currentStoreId !== storeId) return;
    // The id asked for is a default in storeDetails below: one that the server sends there
    // replaces it.
    const record = readRecord(result.data, 'data');
    // Readers tell by the id whose record the slice holds.
    this.dispatch(
      loadCurrentStoreDetails({
        ...record,
        storeDetails: { storeId, ...readRecord(record, 'storeDetails') },
      }),
    );
  }

  private checkSector(): void {
    // Whether the menu is on top is passed as a function, so it can be asked when the warning is
    // due rather than now.
    const check = (lat = 0, long = 0) =>
      void this.dispatch(warnOutsideSector(lat, long, () => this.life.isOnTop));
    const { lat, long } = this.position;
    // Only 0 for both, or neither given, counts as no position; a latitude of 0 with a longitude
    // of 77 is checked. Without a position one is asked for, and the check is left out if there is
    // no fix.
    if (lat || long) check(lat, long);
    else void this.dispatch(enableLocation((hasFix, fixLat, fixLong) => hasFix && check(fixLat, fixLong)));
  }
}
