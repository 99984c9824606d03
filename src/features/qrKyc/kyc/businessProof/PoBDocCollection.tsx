/*
 * Takes the first number of a business proof, a GST number or a PAN with its holder, and routes on
 * what the check of it says. The component reads the provider's observable state for the choice,
 * the typed fields and the submitting flag, and keeps only the skip tick to itself. Proceeding
 * builds a payload, hands it to the inherited submit and lets the outcome pick the success page,
 * the document list or the way out. With the skip ticked the same button goes straight to the
 * document list and no number is sent.
 */
import { useState } from 'react';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { wayOut } from '../../../../routing/wayOut';
import { AppStore } from '../../../../store/AppStore';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { loadParentScreen } from '../../../onboarding/shared/actions/merchantKycActions';
import { ProceedBar } from '../../parts/ProceedBar';
import { RadioRow } from '../../parts/RadioRow';
import { idFieldsOf, merchantFieldsOf, stepBack } from '../kycFlow';
import { NumberEntryProvider } from '../numberEntry/NumberEntryProvider';
import {
  MissingDocumentOption,
  NumberField,
  NumberForm,
  PanHolderFields,
} from '../numberEntry/numberEntryViews';
import { isDocumentComplete } from '../numberEntry/validateID';
import { screenFieldsOf, useKycScreenEvents } from '../useKycScreenEvents';

const { KYC, POB_ADD_GST, SKIP_GST_POB } = AppConstants;

const GST_OPTION = { key: POB_ADD_GST, title: 'GST Number' };
const PAN_OPTION = { key: KYC, title: 'PAN Card' };

class PoBDocCollectionProvider extends NumberEntryProvider {
  open(parentScreen: string): void {
    // An empty name dispatches nothing, so the parent screen already in the store stays as it is.
    if (parentScreen) AppStore.dispatch(loadParentScreen(parentScreen));
    postBulkEvent(AnalyticsEvents.POB_KYC_SCREEN, merchantFieldsOf(this.merchant));
  }

  readonly skipGst = (): void => {
    postBulkEvent(AnalyticsEvents.POB_GST_SKIPPED, {
      onboardingStage: this.merchant.onboardingStage,
      ...idFieldsOf(this.merchant),
    });
    // settingFor looks at skipGST only when isPoBFlow is set as well, which openDocumentList adds.
    this.openDocumentList({ parentScreen: ROUTERS.ServiceOptions, skipGST: true });
  };

  /**
   * The isSubmitting key passed here is the flag that draws the waiting modal.
   */
  readonly onProceed = () =>
    this.state.oneAtATime('isSubmitting', () => {
      const { choice: migrationStep } = this.state.value;
      const isGst = migrationStep === POB_ADD_GST;
      // A GST payload starts from an empty object so that PAN holder fields filled in earlier stay
      // behind. Choose PAN, enter a name and a birthday, switch to GST: the body then carries
      // neither.
      const payload = this.payloadOf(migrationStep, isGst ? {} : this.state.value);
      return this.submit(payload, (outcome) => {
        if (outcome.verified) {
          this.onVerified();
          // A verified GST number completes the step, while a verified PAN only opens the way to
          // the documents.
          if (isGst) this.push(ROUTERS.SuccessPOB, { migrationStep, payload });
          else this.openDocumentList({ parentScreen: ROUTERS.PoBDocCollection });
        } else if (isGst && this.merchant.panVerified) {
          // A GST number that fails does not stop a merchant whose PAN is verified, since
          // documents can still be given. A failed PAN, or a failed GST number without a verified
          // PAN, leaves the flow.
          this.openDocumentList({ parentScreen: ROUTERS.ServiceOptions });
        } else {
          wayOut(this.life);
        }
        // Reached from every branch above, for a GST number as well as a PAN.
        this.postOutcome(AnalyticsEvents.POB_PAN_COLLECTED, outcome);
      });
    });

  /**
   * The flag is spread last, so params cannot switch it off.
   */
  private openDocumentList(params: object): void {
    this.push(ROUTERS.PoBCollectionDocList, { ...params, isPoBFlow: true });
  }
}

export interface PoBDocCollectionProps {
  parentScreen?: unknown;
}

/** The first step of a proof of business: a GST number, or the PAN that must be verified before documents count. */
export const PoBDocCollection = (props: PoBDocCollectionProps) => {
  const provider = useDataProvider((life) => new PoBDocCollectionProvider(life, POB_ADD_GST));
  const state = useObservable(provider.state);
  const [skipGST, setSkipGST] = useState(false);
  // A verified PAN removes the PAN option and brings in the skip tick; without one it is the other
  // way round.
  const { panVerified } = provider.merchant;
  const isPan = state.choice === KYC;
  useOnOpen(() => provider.open(readText(props, 'parentScreen')));
  useKycScreenEvents(ROUTERS.PoBDocCollection, props, screenFieldsOf(provider.merchant));

  return (
    <TitledPage title={AppConstants.POB_HEADER_TITLE} onBack={stepBack}>
      <NumberForm provider={provider}>
        <RadioRow
          options={panVerified ? [GST_OPTION] : [GST_OPTION, PAN_OPTION]}
          selectedKey={state.choice}
          onSelect={provider.choose}
        />
        <NumberField provider={provider} label={isPan ? AppConstants.PAN_TITLE : AppConstants.GST_TITLE} />
        {isPan ? <PanHolderFields provider={provider} /> : null}
        {panVerified ? (
          <MissingDocumentOption
            caption={SKIP_GST_POB.HEADER}
            note={SKIP_GST_POB.TEXT}
            isTicked={skipGST}
            onToggle={() => setSkipGST(!skipGST)}
          />
        ) : null}
      </NumberForm>
      <ProceedBar
        buttonDisabled={!skipGST && !isDocumentComplete(state.choice, state)}
        submit={skipGST ? provider.skipGst : provider.onProceed}
      />
      {state.isSubmitting ? <WaitingModal header={AppConstants.VALIDATING_KYC_DETAILS} /> : null}
    </TitledPage>
  );
};
