/*
 * Shows an active merchant's earlier KYC attempts and offers two ways on: sending the uploaded
 * documents again or starting a new KYC. Opening loads the history into the store, and the
 * component derives the images to resubmit from it once the load has succeeded. The provider's
 * state tracks the load, the open resubmit dialog and the running submission. Going back clears
 * the stored history before the screen is left.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { showLongToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import { toastGenericError } from '../../../../session/framedRequest';
import { AppStore } from '../../../../store/AppStore';
import { useAppSelector, useIsRequestRunning } from '../../../../store/storeHooks';
import { Flex1 } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import { H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { clearKYCHistory, getKYCHistory } from '../../../onboarding/shared/actions/merchantKycActions';
import { KYCDocImages } from '../../../onboarding/shared/kycHistory/KYCDocImages';
import { KYCHistory, kycDocumentsOf } from '../../../onboarding/shared/kycHistory/KYCHistory';
import { hasIdsOrLeaves, merchantFacts } from '../../merchantFacts';
import { FooterBar } from '../../parts/ProceedBar';
import { idFieldsOf, submitForManualKyc } from '../kycFlow';
/**
 * Not used to load the history; the props are handed to startNewKyc, which chooses the next screen
 * and passes the consent fields on.
 */
export interface KYCHistoryListProps {
  nonPanConsent?: unknown;
  idAttempted?: unknown;
  impsAllowed?: unknown;
}

class KYCHistoryProvider {
  /**
   * isLoaded lets the stored history yield images, resubmit opens the dialog, and
   * isKYCVerification marks a running submission.
   */
  readonly state = new ViewState({ isLoaded: false, resubmit: false, isKYCVerification: false });
  readonly merchant = merchantFacts();

  constructor(private readonly life: ScreenLife) {}

  readonly open = (): void => {
    const { merchantType, merchantId, storeId } = this.merchant;
    // Without the ids there is nothing to ask for, so neither the request nor the event below goes
    // out.
    if (!hasIdsOrLeaves(this.life, merchantId)) return;
    void AppStore.dispatch(
      getKYCHistory({ merchantType, merchantId, storeId }, (isLoaded, message) => {
        // Set on failure too, and first, so the images follow the latest answer. A message is
        // shown whatever the result; the generic error covers only a failure that came without
        // one.
        this.state.update({ isLoaded });
        // An untold failure would look like a merchant without any attempt.
        if (message) showLongToast(message);
        else if (!isLoaded) toastGenericError();
      }),
    );
    postBulkEvent(AnalyticsEvents.RESUBMIT_KYC_INITIATE, {
      ...idFieldsOf(this.merchant),
      screen: ROUTERS.KYCHistoryList,
    });
  };

  readonly goBack = (): void => {
    // The history lives in the shared store and would outlast this screen if it were not cleared.
    AppStore.dispatch(clearKYCHistory());
    wayOut(this.life);
  };

  startNewKyc({ impsAllowed, nonPanConsent, idAttempted }: KYCHistoryListProps): void {
    // Only the boolean true leads to AddAccountDetails. The prop is untyped, so a text such as
    // 'true' or a missing value goes to BusinessTypeList.
    NavigationHelper.push(impsAllowed === true ? ROUTERS.AddAccountDetails : ROUTERS.BusinessTypeList, {
      parentScreen: ROUTERS.ServiceOptions,
      nonPanConsent,
      idAttempted,
    });
    postBulkEvent(AnalyticsEvents.KYC_REINITIATE, idFieldsOf(this.merchant));
  }

  /**
   * No option is passed, so the request has no pobSubmission field, unlike the one sent from the
   * image list.
   */
  readonly submit = () =>
    this.state.oneAtATime('isKYCVerification', () =>
      submitForManualKyc(this.merchant, {}, (success) => {
        // The dialog closes on either outcome, but only a success leaves the screen. After a
        // refusal the agent is back at the history and can open the dialog again.
        this.state.update({ resubmit: false });
        if (success) followUp(this.life, () => wayOut(this.life), '');
      }),
    );
}

const Content = styled(Flex1)`
  padding: ${Spacing.S16}px ${Spacing.S16}px 0;
`;

/** An active merchant's KYC attempts, from which the uploaded documents can be sent again. */
export const KYCHistoryList = (props: KYCHistoryListProps) => {
  const provider = useDataProvider((life) => new KYCHistoryProvider(life));
  const { isLoaded, resubmit, isKYCVerification } = useObservable(provider.state);
  const history = useAppSelector((state) => state.merchantKyc.history);
  const isRequestRunning = useIsRequestRunning();
  const { merchantId } = provider.merchant;
  // Until the load succeeds an empty list stands in, so attempts left in the store cannot be
  // resubmitted. Documents of all attempts are then joined into one list and kept only in the
  // UPLOADED state; if none remain, the resubmit button is disabled.
  const images = (isLoaded ? history : [])
    .flatMap(kycDocumentsOf)
    .filter(({ kycState }) => kycState === AppConstants.UPLOADED);
  useOnOpen(provider.open);

  // While documents are being sent the screen keeps its content and the dialog shows the waiting
  // state; the loader is for other requests, such as the first load.
  return (
    <TitledPage title="Review Progress" onBack={provider.goBack} hasClose>
      {isRequestRunning && !isKYCVerification ? (
        <Loader />
      ) : (
        <>
          <Content>
            <H14PrimaryBoldText role="heading">{AppConstants.REVIEW_PROGRESS}</H14PrimaryBoldText>
            <KYCHistory list={history} merchantId={merchantId} />
          </Content>
          <FooterBar
            leftButtonTitle={AppConstants.RESUBMIT_KYC}
            leftButtonDisabled={images.length === 0}
            leftButtonPress={() => provider.state.update({ resubmit: true })}
            rightButtonTitle={AppConstants.BUTTON_PROCEED}
            rightButtonPress={() => provider.startNewKyc(props)}
          />
        </>
      )}
      {resubmit ? (
        <KYCDocImages
          header="View and resubmit"
          images={images}
          merchantId={merchantId}
          button
          isWaitingModal={isKYCVerification}
          onSubmit={provider.submit}
          onClose={() => provider.state.update({ resubmit: false })}
        />
      ) : null}
    </TitledPage>
  );
};
