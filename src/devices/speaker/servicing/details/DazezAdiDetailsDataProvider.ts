/*
 * Loads a speaker by its scanned code, shows its details and starts the two things an agent can do
 * with it: change its language or troubleshoot it. getSoundoxDetails feeds showDevice, which
 * replaces the device, copies it to the common store, updates the view state and then asks for
 * merchant and languages if their ids are new. A language change runs from requestOtp through the
 * consent request to the number screen. The device and merchant records sit in private fields
 * beside the view state, so changing them alone does not update the state.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import { TrackedNavigationHelper } from '../../../../routing/TrackedNavigationHelper';
import type { UnknownRecord } from '../../../../utils/object';
import { getObjectValue, isRecord } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { answerOf } from '../../../shared/DeviceAnswer';
import { WORK_FLOW_TYPE } from '../../shared/constants/SbFlowConstants';
import { SbServiceDataProvider } from '../SbServiceDataProvider';
import { SbServiceDataSource } from '../SbServiceNetworkHelper';
import type { DetailRow } from './deviceRows';
import { readDeviceRows, readPlanRows } from './deviceRows';

export interface Language {
  /** The language's id. */
  value: string;
  displayText: string;
}

interface DetailsState {
  deviceRows: DetailRow[];
  planRows: DetailRow[];
  language: Language | undefined;
  languages: Language[];
  showLanguageSelect: boolean;
  isResolving: boolean;
  isLoadingLanguages: boolean;
  isRequestingOtp: boolean;
}

/**
 * The device's own language and the supported ones are both read here, so their values are the
 * same kind of id and the dropdown can match the selected one.
 */
const readLanguage = (record: unknown): Language => ({
  value: readText(record, 'id'),
  displayText: readText(record, 'displayName'),
});

export class DazezAdiDetailsDataProvider extends SbServiceDataProvider {
  /**
   * isResolving starts as true, so the loader is there from the first render, before the request
   * has begun.
   */
  readonly state = new ViewState<DetailsState>({
    deviceRows: [],
    planRows: [],
    language: undefined,
    languages: [],
    showLanguageSelect: false,
    isResolving: true,
    isLoadingLanguages: false,
    isRequestingOtp: false,
  });
  /**
   * Read once when the provider is created; a config change does not reach a screen that is
   * already open.
   */
  readonly canChangeLanguage = Boolean(
    getGeneralConfigValue(GeneralConfigKeys.ENABLE_DAZEZADI_LANG_CHANGE_FLOW),
  );
  readonly canTroubleshoot = Boolean(getGeneralConfigValue(GeneralConfigKeys.ENABLE_SB_TROUBLESHOOT_FLOW));
  /**
   * Stays an empty record until the first successful answer, and the two id getters read from it.
   * An empty deviceId therefore means that no details have been shown yet.
   */
  private device: UnknownRecord = {};
  private merchantInfo: UnknownRecord = {};

  get deviceId(): string {
    return readText(this.device, 'deviceId');
  }

  get merchantId(): string {
    return readText(this.device, 'merchantId');
  }

  /** A quiet one that fails leaves the details that are shown: nobody has asked for it. */
  async getSoundoxDetails(qrType: string, qrValue: string, isQuiet = false): Promise<void> {
    const isNewest = this.life.newest('device');
    const asked = { qrType: qrType.toUpperCase(), qrValue };
    this.state.update({ isResolving: true });
    const answer = await answerOf(SbServiceDataSource.fetchDazezadiDetails(asked));
    // An answer that a newer request has overtaken is dropped before isResolving is cleared,
    // because the loader now belongs to the newer request.
    if (!isNewest()) return;
    this.state.update({ isResolving: false });
    if (answer.success) return this.showDevice(answer.data, { qrType, qrValue });
    // With no device loaded yet there is nothing to keep, so even a quiet failure goes on to the
    // error handling below.
    if (isQuiet && this.deviceId) return;

    const funcName = 'fetchSbDetails=>failure';
    if (answer.errorCode === 'DEVICE_NOT_MAPPED_TO_MERCHANT') {
      // An unmapped device is no plain error: the screen takes the same step back as navigateBack
      // and then opens the ping route with the upper-cased type and the code.
      this.life.whenOnTop(() => {
        this.moves.backTo(undefined, funcName);
        const meta = this.moves.meta('getSoundoxDetails=>deviceNotMappedToMerchant');
        TrackedNavigationHelper.navigate(ROUTERS.SbPingLanding, asked, meta);
      });
    } else {
      this.moves.failTo({ funcName }, 'getSoundoxDetails=>failure', { body: answer.errorMsg });
    }
    // Sent for both kinds of failure above, but not for overtaken answers or for quiet failures
    // that keep the shown details.
    postBulkEvent(AnalyticsEvents.SB_DETAILS_DEVICEIDQR_RESOLUTION_FAILURE, { qrType, qrValue });
  }

  readonly showLanguages = (showLanguageSelect: boolean): void => this.state.update({ showLanguageSelect });

  readonly requestOtp = (language: string | undefined) =>
    this.state.oneAtATime('isRequestingOtp', async () => {
      // Both ids are taken before the first await, so the request names the device that was shown
      // when the agent submitted, even if a reload replaces it meanwhile.
      const { merchantId, deviceId } = this;
      this.showLanguages(false);
      // The common store may hold another device by now, so this one is put back before the
      // workflow starts.
      this.adoptDevice(this.device);
      const body = { language, merchantId, deviceId };
      const answer = await this.ask(
        SbServiceDataSource.initLangChangeWorkflow(WORK_FLOW_TYPE.languageUpdate, body),
        { needs: 'flowId' },
      );
      // The consent step is awaited inside the same task, so isRequestingOtp covers both requests.
      // If ask gives no answer, neither branch runs.
      if (answer?.success) await this.handleInitConsentFlow(readText(answer.data, 'flowId'));
      else if (answer) this.moves.showError('requestOtp=>failure', { body: answer.errorMsg });
    });

  readonly navigateToTroubleShoot = (): void => {
    // A press that comes when another screen is already on top is ignored, so nothing is pushed
    // over that screen.
    if (!this.life.isOnTop) return;
    const { deviceId, merchantInfo } = this;
    this.adoptDevice(this.device);
    postBulkEvent(AnalyticsEvents.SB_DEVICE_TROUBLESHOOT_CLICKED, { dazezadiDeviceId: deviceId });
    this.moves.push(ROUTERS.SbTroubleShoot, 'navigateToTroubleShoot', { deviceId, merchantInfo });
  };

  readonly navigateBack = (): void => this.moves.backTo(undefined, 'navigateBack');

  private showDevice(device: UnknownRecord, scanned: object): void {
    // Must come before the assignment below: the getters read this.device, and the old ids would
    // be lost.
    const before = { deviceId: this.deviceId, merchantId: this.merchantId };
    this.device = device;
    this.adoptDevice(device);

    const fields = {
      ...scanned,
      dazezadiDeviceId: this.deviceId,
      firmwareVersion: getObjectValue(device, 'firmwareMetaData.version'),
    };
    const task = this.serviceStore.getTaskInfo();
    // Compared only if a task opened the flow. A task for device A with a scan of device B reports
    // the mismatch; a scan without a task skips this.
    if (task && task.deviceId !== this.deviceId) {
      postBulkEvent(AnalyticsEvents.SB_DETAILS_WRONG_DEVICE_ATTEMPTED, {
        taskTargetSBDeviceId: task.deviceId,
        ...fields,
      });
      this.moves.showError('getSoundoxDetails=>invalid task', {
        body: getConfigErrorCodeMessage('INVALID_TROUBLESHOOT_TASK'),
      });
    }
    postBulkEvent(AnalyticsEvents.SB_DETAILS_DEVICEIDQR_RESOLUTION_SUCCESS, fields);

    const language = getObjectValue(device, 'attributes.PRIMARY_LANGUAGE.value');
    // If the answer yields no plan rows, the ones already shown are kept. A language that is not a
    // record becomes undefined.
    this.state.update({
      deviceRows: readDeviceRows(device),
      planRows: readPlanRows(device) ?? this.state.value.planRows,
      language: isRecord(language) ? readLanguage(language) : undefined,
    });
    // A reload of the same device asks for neither merchant nor languages again. On the first load
    // the earlier ids are empty, so both can run, and neither is awaited.
    if (this.merchantId && this.merchantId !== before.merchantId) void this.getMerchantInfo();
    if (this.canChangeLanguage && this.deviceId && this.deviceId !== before.deviceId)
      void this.handleSupportedLanguages();
  }

  private async getMerchantInfo(): Promise<void> {
    // The store id comes from the common store, which showDevice has filled through adoptDevice
    // before calling this.
    const answer = await this.fetchMerchantDetails(this.merchantId, this.store.getStoreId());
    if (answer?.success) this.merchantInfo = answer.data;
    else if (answer) this.moves.failTo({}, 'getMerchantInfo=>failure', { body: answer.errorMsg });
  }

  private handleSupportedLanguages(): Promise<unknown> {
    return this.state.oneAtATime('isLoadingLanguages', async () => {
      const answer = await this.ask(SbServiceDataSource.fetchSupportedLanguages(this.deviceId));
      if (answer?.success)
        this.state.update({ languages: readList(answer.data, 'languages').map(readLanguage) });
      else if (answer) this.moves.showError('handleSupportedLanguages=>failure', { body: answer.errorMsg });
    });
  }

  private async handleInitConsentFlow(flowId: string): Promise<void> {
    // Stored before consent is asked for, so the id remains in the service store even if that
    // request fails.
    this.serviceStore.setWorkflowId(flowId);
    const answer = await this.ask(
      SbServiceDataSource.initConsent(WORK_FLOW_TYPE.languageUpdate, flowId, { merchantId: this.merchantId }),
    );
    if (!answer) return;
    if (!answer.success)
      return this.moves.showError('handleInitConsentFlow=>failure', { body: answer.errorMsg });
    // The session token is set before the push, so it is in place when the next screen opens.
    this.setSessionToken(readText(answer.data, 'sessionId'));
    this.moves.push(ROUTERS.SbServiceVerifyNumber, 'handleInitConsentFlow=>success', {
      phoneNumber: readText(this.merchantInfo, 'phoneNumber'),
    });
  }
}
