/*
 * Shows the uploaded identity documents and closes their collection. The images come from the
 * store, where the upload's reload puts them, while the provider holds only the flag of a running
 * submission. Proceeding asks for confirmation first in a proof of business and submits at once
 * otherwise. What submitting means depends on the merchant: an active one is sent for manual
 * verification, one in onboarding just moves on.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { askAgent } from '../../../../device/askAgent';
import { showLongToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { useAppSelector, useIsRequestRunning } from '../../../../store/storeHooks';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { H14GreyText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readFlag } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { merchantFacts } from '../../merchantFacts';
import { AddRow } from '../../parts/AddRow';
import { ProceedBar } from '../../parts/ProceedBar';
import { Upload } from '../../photoList/Upload';
import { finishKyc, kycParentScreen, stepBack, submitForManualKyc } from '../kycFlow';
import { useKycScreenEvents } from '../useKycScreenEvents';

class KycImageListProvider {
  readonly state = new ViewState({ isKYCVerification: false });
  readonly merchant = merchantFacts();

  constructor(
    private readonly life: ScreenLife,
    private readonly isPoBFlow: boolean,
  ) {}

  /**
   * Adding another image and declining the confirmation both lead here, back to the choice of
   * type.
   */
  readonly backToTypes = (): void => void wayOut(this.life);

  readonly onProceed = (): void => {
    // Only a proof of business is confirmed; the ordinary KYC submits without a question.
    if (!this.isPoBFlow) {
      void this.submit();
      return;
    }
    const { TITLE, MESSAGE, PRIMARY_CTA, SECONDARY_CTA } = AppConstants.POB_CONFIRMATION_ALERT;
    askAgent(
      {
        heading: TITLE,
        primaryMsg: MESSAGE,
        primaryBtnTxt: PRIMARY_CTA,
        onPrimaryBtnClick: this.submit,
        secondaryBtnTxt: SECONDARY_CTA,
        onSecondaryBtnClick: this.backToTypes,
      },
      this.life,
    );
  };

  /**
   * An arrow property keeps its this when askAgent receives it as a bare callback.
   */
  private readonly submit = async (): Promise<void> => {
    const { life, merchant } = this;
    if (merchant.isActive) {
      // The callback ignores the outcome, so a refused submission ends on ServiceOptions as well.
      // The flag passed here also draws the waiting modal and holds back the loader.
      await this.state.oneAtATime('isKYCVerification', () =>
        submitForManualKyc(merchant, { pobSubmission: this.isPoBFlow }, () =>
          finishKyc(life, ROUTERS.ServiceOptions),
        ),
      );
      return;
    }
    // In an onboarding each upload has already told the service.
    showLongToast(AppConstants.SUCCESSFUL_MERCHANT_KYC);
    // An onboarding returns to ServiceOptions only if it came from there, and to ReviewDetails in
    // all other cases.
    finishKyc(
      life,
      kycParentScreen() === ROUTERS.ServiceOptions ? ROUTERS.ServiceOptions : ROUTERS.ReviewDetails,
    );
  };
}

const Hint = styled(H14GreyText)`
  padding: ${Spacing.S16}px;
  text-align: center;
`;

export interface MerchantKycImagelistProps {
  isPoBFlow?: unknown;
}

/** The documents that have been uploaded so far, and the end of their collection. */
export const MerchantKycImagelist = (props: MerchantKycImagelistProps) => {
  const provider = useDataProvider((life) => new KycImageListProvider(life, readFlag(props, 'isPoBFlow')));
  const { isKYCVerification } = useObservable(provider.state);
  const idProof = useAppSelector((state) => state.imageList.idProof);
  const isRequestRunning = useIsRequestRunning();
  // A bank proof cannot stand by itself. An empty list is stopped by its length, a single bank
  // proof by this flag, which also shows the hint; a bank proof with a trade licence makes two
  // entries and enables the button.
  const isBankProofAlone =
    idProof.length === 1 && idProof[0]?.headerName === AppConstants.ID_PROOF_TYPES.BANK_PROOF;
  const { merchantId, storeId } = provider.merchant;
  useKycScreenEvents(ROUTERS.MerchantKycImagelist, props, { merchantId, storeId });

  // A running submission counts as a request too. Without the second condition the loader would
  // replace the list beneath the waiting modal.
  return (
    <TitledPage title="KYC Documentation" onBack={stepBack}>
      {isKYCVerification ? <WaitingModal header={AppConstants.SUBMITTING_MANUAL_KYC_DOCUMENTS} /> : null}
      {isRequestRunning && !isKYCVerification ? (
        <Loader />
      ) : (
        <>
          <Flex1>
            <Upload
              imageData={idProof}
              deleteDisable
              addImageButton={() => (
                <AddRow text={AppConstants.ID_PROOF.BRANDING_ADD_IMAGE_TEXT} onPress={provider.backToTypes} />
              )}
            />
          </Flex1>
          {isBankProofAlone ? <Hint>{AppConstants.BANK_PROOF_HINT}</Hint> : null}
          <ProceedBar buttonDisabled={idProof.length === 0 || isBankProofAlone} submit={provider.onProceed} />
        </>
      )}
    </TitledPage>
  );
};
