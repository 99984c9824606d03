/*
 * Scans a store's payment QR and finds out whether the sale can go on to the plan step. A press
 * opens the scanner, and onProcessQR takes its record, stores the merchant and store ids, compares
 * them with the task in hand and then looks up the PAN record. A record with a date leads on; one
 * without leads to a prompt that can open PosPanDobCapture, whose callback runs the lookup again.
 * The merchant's details are fetched alongside, and this chain does not wait for them.
 */
import { registeredFields } from '../../../../analytics/EventHandler';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import { Constants } from '../../../../device/scan/Constants';
import { uuidV4 } from '../../../../host/uuid';
import { openScreens } from '../../../../navigation/openScreens';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import { isNullOrEmptyObject } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { DeviceStep, StepPicture } from '../../../shared/steps/DeviceStep';
import type { StoreQr } from '../../../shared/steps/readStoreQr';
import { readStoreQr } from '../../../shared/steps/readStoreQr';
import { metaOf } from '../../../shared/useScreenEvents';
import { PosFlowConstants } from '../../shared/PosFlowConstants';
import { PosRegistrationDataSource } from '../PosRegistrationNetworkHelper';
import { PosRegistrationProvider } from '../PosRegistrationProvider';

const texts = PosFlowConstants.POS_STEPS.POSScanStoreQR;

export class PosScanStoreQRDataProvider extends PosRegistrationProvider {
  /**
   * Two flags for two waits, the scanner and the PAN lookup; the button is busy while either is
   * set.
   */
  readonly state = new ViewState({ isScanning: false, isCheckingPan: false });

  constructor(life: ScreenLife, params: unknown) {
    super(life);
    // Without params of its own it goes on from the landing page; without that, what the store holds is another flow's.
    if (!isNullOrEmptyObject(params) || !openScreens().some(({ name }) => name === ROUTERS.PosLanding))
      this.setSourceParams(params);
    // Set once per provider, so a second scan from the same screen goes on under the same
    // identifier.
    this.store.setMappingFlowIdentifier(uuidV4());
  }

  readonly onButtonClick = (): void => {
    const { flowIdentifier } = this;
    this.state.update({ isScanning: true });
    postBulkEvent(AnalyticsEvents.POS_STOREQR_SCAN_CLICKED, {
      ...registeredFields(this.store.getSourceParams()),
      flowIdentifier,
    });
    this.moves.scan(
      {
        title: texts.headerTitle,
        types: [Constants.INTERNAL_QRCODE],
        funcName: 'onButtonClick',
        startsFlow: true,
      },
      (_code, record, success) => this.onProcessQR(readStoreQr(record), success),
    );
  };

  private onProcessQR(scan: StoreQr, success: boolean): void {
    const { qrCodeId, merchantId, storeId } = scan;
    this.state.update({ isScanning: false });
    // Started before the checks below, so that even a failed scan empties the details kept from
    // the last merchant.
    void this.keepMerchantDetails(scan);
    postBulkEvent(AnalyticsEvents.POS_STOREQR_SCANNED_SUCCESS, {
      qrCode: qrCodeId,
      MID: merchantId,
      flowIdentifier: this.flowIdentifier,
    });
    // A failed lookup comes back as a success too, without a merchant.
    if (!success || !merchantId || !qrCodeId) {
      this.postAbout(scan, AnalyticsEvents.POS_STOREQR_RESOLUTION_FAILURE);
      this.moves.showError('onProcessQR=>onError', { body: scan.errorMsg });
      return;
    }

    // Both ids are written before the match check, so either outcome starts with the scanned store
    // in place.
    this.store.setMerchantId(merchantId);
    this.store.setStoreId(storeId);
    const check = { res: scan, sourceParams: this.store.getSourceParams() };
    if (this.isStoreMatchesTaskEntity(check)) {
      this.postAbout(scan, AnalyticsEvents.POS_STOREQR_RESOLUTION_SUCCESS);
      void this.getPanDetails(scan);
    } else {
      this.onStoreMisMatchTaskEntity(check);
    }
  }

  /** Nothing waits for them; until they are there the later steps must not show the last merchant's. */
  private async keepMerchantDetails({ merchantId, storeId }: StoreQr): Promise<void> {
    // Taken before the request. If store A is scanned and then store B, a late answer for A is no
    // longer the newest and is dropped, so it cannot overwrite B's details.
    const isNewest = this.life.newest('merchant');
    this.store.setPosMerchantDetails({});
    // Without a merchant id no request is made, and the details stay the empty object set above.
    const answer = merchantId ? await this.fetchMerchantDetails(merchantId, storeId) : undefined;
    if (answer && isNewest()) this.store.setPosMerchantDetails(answer.data);
  }

  /** No card machine is sold without a date of birth, or of incorporation. */
  private getPanDetails(scan: StoreQr): Promise<void> {
    return this.state.oneAtATime('isCheckingPan', async () => {
      const answer = await this.ask(PosRegistrationDataSource.getMerchantPanDetails(scan.merchantId));
      // No answer means no decision: the agent stays on this step and can scan again.
      if (!answer) return;
      if (!answer.success)
        return this.failAndLeave(
          answer.errorMsg,
          'getPanDetails=>onError',
          'getPanDetails=>onError=>onClose',
        );
      // An empty string counts as missing, just like undefined. This case is kept apart from a
      // failed lookup because the agent can still supply the date.
      if (!answer.data.dateOfBirth) return void this.life.whenOnTop(() => this.askForDate(scan, answer.data));

      // Two fields change their names on the way to the plan step: shopName travels as
      // merchantLocation and qrCodeId as merchantQRCode.
      const { shopName: merchantLocation, qrCodeId: merchantQRCode, terminalId, phoneNumber } = scan;
      const params = { merchantLocation, merchantQRCode, terminalId, phoneNumber };
      this.moves.push(ROUTERS.PosPlanDetails, 'fetchPanDetails=>onSuccess', params);
    });
  }

  private askForDate(scan: StoreQr, pan: unknown): void {
    // Holds on to this scan, so the repeated lookup asks about the same merchant. It runs after a
    // plain back too: if the record still has no date, the prompt comes up again, until a date is
    // there or the agent gives up. Only a capture that succeeded posts the event.
    const onRefreshCallBack = (isAdded?: boolean) => {
      void this.getPanDetails(scan);
      if (isAdded) this.postAbout(scan, AnalyticsEvents.POS_PAN_DOB_DETAILS_ADDED);
    };
    this.postAbout(scan, AnalyticsEvents.POS_PAN_DOB_MISSINS_ALERT_SHOWN);
    askAgent({
      heading: PosFlowConstants.DOB_NOT_AVAILABLE,
      primaryMsg: PosFlowConstants.DOB_NOT_AVAILABLE_DESC,
      primaryBtnTxt: AppConstants.PAN_CAPTURE.CLOSE,
      secondaryBtnTxt: PosFlowConstants.ADD_PAN_DETAILS,
      onPrimaryBtnClick: () => this.giveUp('getPanDetails=>onPrimaryBtnClick'),
      onSecondaryBtnClick: () =>
        this.open(ROUTERS.PosPanDobCapture, 'getPanDetails=>onSecondaryBtnClick', {
          parentScreen: ROUTERS.PosScanStoreQR,
          merchantId: scan.merchantId,
          merchantPanName: readText(pan, 'merchantPanName'),
          merchantPanNumber: readText(pan, 'merchantPanNumber'),
          onRefreshCallBack,
        }),
    });
  }

  /**
   * Takes the ids from the scan itself and not from the store, so it also works for a scan that
   * failed before its ids were stored.
   */
  private postAbout({ qrCodeId, merchantId, storeId }: StoreQr, eventType: string): void {
    postBulkEvent(eventType, {
      qrCode: qrCodeId,
      MID: merchantId,
      SID: storeId,
      flowIdentifier: this.flowIdentifier,
    });
  }
}

/** Step 1: the store's payment QR tells who buys the card machine. */
export const PosScanStoreQR = ({ route: { params } }: ScreenProps) => {
  const provider = useDataProvider((life) => new PosScanStoreQRDataProvider(life, params));
  const { isScanning, isCheckingPan } = useObservable(provider.state);
  useScreenTransition({ meta: metaOf(params), workFlowType: provider.moves.workFlow });
  // Clears the flag when the screen gains focus, so a scan that ends without calling back does not
  // leave the button busy.
  useFocusedEffectWrapper(() => provider.state.update({ isScanning: false }));
  return (
    <DeviceStep texts={texts} onPress={provider.onButtonClick} isBusy={isScanning || isCheckingPan}>
      <StepPicture uri={PosFlowConstants.IMAGE_URL.QR_BOARD} />
    </DeviceStep>
  );
};
