/*
 * Begins a deployment by scanning the store's QR and finding out which merchant and store it is
 * for. A press notes the task the agent came from, opens the scanner and passes the record read to
 * onProcessQR, which compares the store with the task, fetches the merchant and hands over to
 * SbMappingController. Each press makes earlier ones stale through the isNewest check, which
 * travels along to the controller. Merchant id, store id and source parameters are kept in the
 * deployment for the steps that follow.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { Constants } from '../../../../device/scan/Constants';
import { isCovered } from '../../../../navigation/coveredWork';
import { openScreens } from '../../../../navigation/openScreens';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import { isNullOrEmptyObject, isRecord } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { IMAGE_URL } from '../../../shared/constants/deviceFlowImages';
import { DeviceStep, StepPicture } from '../../../shared/steps/DeviceStep';
import type { StoreQr } from '../../../shared/steps/readStoreQr';
import { readStoreQr } from '../../../shared/steps/readStoreQr';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { DAZEZADI_STEPS } from '../../core/SbFlowSteps';
import { SbMappingController } from '../../core/SbMappingController';
import { beginDeployment } from '../../shared/runningDeployment';
import { DEPLOYMENT_SCREENS, SbDeploymentProvider } from '../SbDeploymentProvider';

const texts = DAZEZADI_STEPS.DazezadiScanStoreQR;

export class SbScanStoreQRDataProvider extends SbDeploymentProvider {
  readonly state = new ViewState({ isScanning: false });

  /**
   * The deployment is begun inside the super call, so it exists before takeSource writes to it.
   */
  constructor(life: ScreenLife, params: unknown) {
    super(life, beginDeployment(life));
    // Without params of its own it goes on from the landing page. What the store holds may be another flow's.
    const landing = openScreens().findLast((open) => open.name === ROUTERS.SbMapping && !isCovered(open));
    // With no uncovered landing page open, landing is undefined and the source ends up as an empty
    // object.
    this.takeSource(params, landing?.params);
    this.setMappingIdentifier();
  }

  /**
   * Takes the route's params at the moment of the press. If they are empty the source already kept
   * stays, whereas the constructor falls back on the landing page.
   */
  readonly onButtonClick = (params: unknown): void => {
    // A push may have brought the open screen another task.
    this.takeSource(params, this.deployment.sourceParams);
    // From here on the answer about an earlier store must not lead on.
    const isNewest = this.life.newest();
    // Set before the scanner opens. onProcessQR clears it on a result, and the screen's focus
    // effect clears it when the agent comes back without one.
    this.state.update({ isScanning: true });
    postBulkEvent(AnalyticsEvents.SB_STOREQR_SCAN_CLICKED);
    this.moves.scan(
      {
        title: texts.headerTitle,
        types: [Constants.INTERNAL_QRCODE],
        funcName: 'onProcessQR',
        startsFlow: true,
      },
      (_code, record, success) => isNewest() && this.onProcessQR(readStoreQr(record), success, isNewest),
    );
  };

  readonly goBack = (): void => this.moves.backTo(ROUTERS.SbMapping, undefined, { flow: DEPLOYMENT_SCREENS });

  /**
   * Own params win unless they are null or empty. For example, own {} with a landing task keeps
   * the landing task, and own {} with undefined keeps {}, so later readers can count on an object.
   */
  private takeSource(own: unknown, otherwise: unknown): void {
    const source = isNullOrEmptyObject(own) ? otherwise : own;
    this.keep({ sourceParams: isRecord(source) ? source : {} });
  }

  /**
   * Runs for the newest scan at its start, but has to ask isNewest again after waiting, since the
   * agent may have pressed the button meanwhile.
   */
  private async onProcessQR(scanned: StoreQr, success: boolean, isNewest: () => boolean): Promise<void> {
    const { qrCodeId, merchantId, storeId } = scanned;
    const fields = { qrCode: qrCodeId, MID: merchantId };
    const showFailure = (body?: string) => this.moves.showError('onProcessQR=>failure', { body });
    this.state.update({ isScanning: false });
    postBulkEvent(AnalyticsEvents.SB_STOREQR_SCANNED_SUCCESS, fields);
    // A successful scan still fails here if it lacks the merchant id or the QR id. A missing store
    // id does not stop it.
    if (!success || !merchantId || !qrCodeId) {
      postBulkEvent(AnalyticsEvents.SB_STOREQR_RESOLUTION_FAILURE, { ...fields, SID: storeId });
      return showFailure(scanned.errorMsg);
    }

    this.keep({ merchantId, storeId });
    const check = { res: scanned, sourceParams: this.deployment.sourceParams };
    // Compared before any merchant request, so a store that does not belong to the task costs no
    // fetch and does not start the flow.
    if (!this.isStoreMatchesTaskEntity(check)) return this.onStoreMisMatchTaskEntity(check);
    postBulkEvent(AnalyticsEvents.SB_STOREQR_RESOLUTION_SUCCESS, { ...fields, SID: storeId });

    const merchant = await this.fetchMerchantDetails(merchantId, storeId);
    // Stops silently in both cases: either no answer came, or a newer press has taken over and
    // must not be disturbed by this one's error or navigation.
    if (!merchant || !isNewest()) return;
    if (!merchant.success) return showFailure(merchant.errorMsg);

    this.store.setMerchantTier(readText(merchant.data, 'censusTier'));
    const controller = SbMappingController.getInstance();
    // The scanned ids are spread last, so they replace fields of the same name in the merchant's
    // data.
    controller.setStoreDetails({ ...merchant.data, merchantId, storeId });
    await controller.startFlow(scanned, this.life, isNewest);
  }
}

/** Step 1: the store's payment QR tells whose deployment this is. */
export const SbScanStoreQR = ({ route }: ScreenProps) => {
  const provider = useDataProvider((life) => new SbScanStoreQRDataProvider(life, route.params));
  const { isScanning } = useObservable(provider.state);
  // Four fields are picked out and registrationId is left aside, because a registration is first
  // opened at the plan step.
  const { flowIdentifier, screenName, workFlowType, meta } = provider.screenFields(ROUTERS.SbScanStoreQR);
  useScreenEvents({ flowIdentifier, screenName, workFlowType, meta });
  useFocusedEffectWrapper(() => provider.state.update({ isScanning: false }));
  return (
    <DeviceStep
      texts={texts}
      onPress={() => provider.onButtonClick(route.params)}
      isBusy={isScanning}
      onBack={provider.goBack}
    >
      <StepPicture uri={IMAGE_URL.QR_BOARD} />
    </DeviceStep>
  );
};
