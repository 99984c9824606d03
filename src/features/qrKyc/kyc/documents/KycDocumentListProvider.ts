/*
 * Holds the state and actions behind the document list: which list to show, which type is
 * selected, and the path from camera to upload to the list of images. The constructor fixes the
 * choices and the flow from the params. A selected type is handed from openCamera through the
 * upload to onUploaded, which reloads the uploaded documents and moves on. Skipping ends the KYC
 * without a photo.
 */
import { postBulkEvent, postEvent } from '../../../../analytics/postEvent';
import type { RadioChoice } from '../../../../components/pickers/RadioList';
import type { GeneralConfigKey } from '../../../../config/families/general/GeneralConfigKeys';
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { CameraWrapper } from '../../../../device/camera/CameraWrapper';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { AppStore } from '../../../../store/AppStore';
import { ViewState } from '../../../../utils/ViewState';
import {
  reloadDocumentList,
  uploadDocuments,
} from '../../../onboarding/shared/actions/merchantDocumentActions';
import { loadSelectedDocType } from '../../../onboarding/shared/actions/merchantKycActions';
import { merchantFacts } from '../../merchantFacts';
import { finishKyc, idFieldsOf, kycParentScreen, merchantFieldsOf, readChoices } from '../kycFlow';

export interface KycDocumentListParams {
  /** The bank's name for the merchant, after a failed name check. */
  accountHolderName?: unknown;
  nonPanConsent?: unknown;
  isPoBFlow?: unknown;
  skipGST?: unknown;
}

const { ID_PROOF } = AppConstants.DOCUMENTS_TYPE;

/**
 * isPoBFlow is tested first, so nonPanConsent has no effect in a proof of business, nor skipGST
 * outside one. For example, { isPoBFlow: true, skipGST: true, nonPanConsent: true } gives
 * POB_SKIP_GST_DOCUMENT_LIST.
 */
const settingFor = ({ isPoBFlow, skipGST, nonPanConsent }: KycDocumentListParams): GeneralConfigKey => {
  if (isPoBFlow)
    return skipGST ? GeneralConfigKeys.POB_SKIP_GST_DOCUMENT_LIST : GeneralConfigKeys.POB_DOCUMENT_LIST;
  return nonPanConsent ? GeneralConfigKeys.KYC_DOCUMENT_LIST_FORM60 : GeneralConfigKeys.KYC_DOCUMENT_LIST;
};

/** Photographs and uploads one of the merchant's documents. */
export class KycDocumentListProvider {
  /**
   * An empty type means that nothing is selected; the view keeps the camera button disabled until
   * that changes.
   */
  readonly state = new ViewState({ selectedDocType: '' });
  readonly merchant = merchantFacts();
  readonly kycDocsList: RadioChoice[];
  readonly isPoBFlow: boolean;

  constructor(
    private readonly life: ScreenLife,
    params: KycDocumentListParams,
  ) {
    this.kycDocsList = readChoices(settingFor(params));
    this.isPoBFlow = Boolean(params.isPoBFlow);
  }

  readonly open = (): void =>
    postEvent(AnalyticsEvents.KYC_DOCUMENT_SCREEN, {
      bulk: false,
      eventData: merchantFieldsOf(this.merchant),
    });

  readonly select = (selectedDocType: string): void => this.state.update({ selectedDocType });

  readonly openCamera = (): void => {
    const { merchantId, storeId } = this.merchant;
    // Read before the camera opens, so the upload, the event and the stored type all agree even if
    // the selection changes meanwhile.
    const type = this.state.value.selectedDocType;
    CameraWrapper({
      blurObject: { detectBlurImage: true, message: AppConstants.BLUR_DETECTOR.KYC_UPLOAD_MESSAGE },
      onCancel: () => {},
      onSuccess: (photo) =>
        void AppStore.dispatch(
          uploadDocuments(photo, merchantId, ID_PROOF, type, storeId, () => this.onUploaded(type), true),
        ),
    });
  };

  readonly skip = (): void => {
    // A flow that began on ServiceOptions ends there. Any other goes on to AddQRPOS with the
    // scanner open.
    if (kycParentScreen() === ROUTERS.ServiceOptions) finishKyc(this.life, ROUTERS.ServiceOptions);
    else finishKyc(this.life, ROUTERS.AddQRPOS, { openQRScanner: true });
    postBulkEvent(AnalyticsEvents.SKIPPED_KYC_DOCUMENTS, {
      ...idFieldsOf(this.merchant),
      onboardingStage: this.merchant.onboardingStage,
    });
  };

  private onUploaded(type: string): unknown {
    const { merchantId, storeId } = this.merchant;
    // A closed screen skips the reload, and reload is then false instead of the dispatch's result.
    const reload = this.life.isOpen && AppStore.dispatch(reloadDocumentList(merchantId, ID_PROOF, storeId));
    followUp(this.life, () => {
      // Stored before the push so that the image list opens with the type already set.
      AppStore.dispatch(loadSelectedDocType(type));
      NavigationHelper.push(ROUTERS.MerchantKycImagelist, { isPoBFlow: this.isPoBFlow });
    });
    // Stands outside the followUp callback because the upload has succeeded whatever becomes of
    // the screen.
    postEvent(AnalyticsEvents.UPLOADED_KYC_DOCUMENTS, {
      bulk: false,
      eventData: { ...merchantFieldsOf(this.merchant), category: ID_PROOF, type },
    });
    // Handed back through the upload's callback to uploadDocuments.
    return reload;
  }
}
