/*
 * Draws the screen where an agent enters a merchant's document number. The views read the
 * provider's two observables, `state` and `nonPan`, and send input back through its methods.
 * `isEntryShown` decides between the PAN or GST entry and the one for a licence or voter ID.
 * Proceed calls `submitIdNumber`, which submits a number or starts the consent; a verified
 * passcode returns through `OTPVerification` to `onPasscodeVerified`, which can then swap the
 * entry.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { WaitingModal } from '../../../../components/modals/WaitingModal';
import { AppConstants } from '../../../../constants/AppConstants';
import { useObservable } from '../../../../utils/useObservable';
import { OTPVerification } from '../../../merchantPasscode/shared/OTPVerification';
import { FooterBar } from '../../parts/ProceedBar';
import { RadioRow } from '../../parts/RadioRow';
import { RenderDocumentFields } from '../../shared/documentFields';
import { stepBack } from '../kycFlow';
import {
  MissingDocumentOption,
  NumberField,
  NumberForm,
  PanHolderFields,
} from '../numberEntry/numberEntryViews';
import { isDocumentComplete } from '../numberEntry/validateID';
import type { AddKycDetailsProps } from './AddKycDetailsProvider';
import { AddKycDetailsProvider, NON_PAN_CONSENT } from './AddKycDetailsProvider';

const { KYC, CAPTURE_GST, CAPTURE_DL, CAPTURE_VOTER_ID, BUTTON_PROCEED } = AppConstants;

const NON_PAN_DOCUMENTS = AppConstants.NON_PAN_OPTIONS.map((key) => ({
  key,
  title: AppConstants.KYC_DOCUMENTS[key],
}));

interface EntryProps {
  provider: AddKycDetailsProvider;
}

const PanEntry = ({ provider }: EntryProps) => {
  const { choice } = useObservable(provider.state);
  const { isAvailable, isTicked } = useObservable(provider.nonPan);
  const isGst = choice === CAPTURE_GST;
  // Picking any option but `CAPTURE_GST` stores the provider's `migrationStep` as the choice, not
  // the option's own key. The holder's name and date are asked for only while that choice is
  // `KYC`. The number may have 15 characters for GST and 10 otherwise, as in ABCDE1234F.
  return (
    <>
      <RadioRow
        options={AppConstants.KYC_OPTIONS}
        selectedKey={choice}
        disabled={isTicked}
        onSelect={(key) => provider.choose(key === CAPTURE_GST ? key : provider.migrationStep)}
      />
      <NumberField
        provider={provider}
        label={isGst ? AppConstants.GST_TITLE : AppConstants.PAN_TITLE}
        maxLength={isGst ? 15 : 10}
        isLocked={isTicked}
      />
      {choice === KYC ? <PanHolderFields provider={provider} /> : null}
      <MissingDocumentOption
        caption={AppConstants.NON_KYC.HEADER}
        note={isAvailable ? undefined : AppConstants.NON_PAN_KYC_DISABLED}
        isTicked={isTicked}
        disabled={!isAvailable}
        onToggle={provider.toggleNonPan}
      />
    </>
  );
};

/** The documents of a merchant without a PAN. */
const DocumentType = ({ provider }: EntryProps) => {
  const state = useObservable(provider.state);
  // Anything but a voter ID is drawn as a licence. That also covers an empty choice, since
  // `showNonPanEntry` shows this entry first and picks the document after.
  return (
    <>
      <RadioRow
        options={NON_PAN_DOCUMENTS}
        selectedKey={state.choice}
        onSelect={provider.chooseNonPanDocument}
      />
      <RenderDocumentFields
        selectedType={state.choice === CAPTURE_VOTER_ID ? CAPTURE_VOTER_ID : CAPTURE_DL}
        values={state}
        error={state.error}
        onChangeText={provider.onChangeText}
        onFocus={provider.clearError}
        onBlur={provider.handleValidation}
      />
    </>
  );
};

export const AddKycDetails = (props: AddKycDetailsProps) => {
  const provider = useDataProvider((life) => new AddKycDetailsProvider(life, props));
  const state = useObservable(provider.state);
  const { isEntryShown } = useObservable(provider.nonPan);
  const canSkip = provider.migrationStep === KYC;
  // False while the box is ticked and the licence entry is not shown yet. Proceed then has no
  // number to check and is held back only by a running request; with a document it waits for a
  // complete entry.
  const hasDocument = state.choice !== '';
  useOnOpen(provider.open);

  // `OTPVerification` must get the profile type of the same consent that `submitIdNumber` asks for
  // and `onPasscodeVerified` acknowledges, so all of them use `NON_PAN_CONSENT`.
  return (
    <TitledPage title="Add KYC Details" onBack={stepBack}>
      <NumberForm provider={provider}>
        {isEntryShown ? <DocumentType provider={provider} /> : <PanEntry provider={provider} />}
      </NumberForm>
      <FooterBar
        leftButtonTitle={canSkip ? AppConstants.SKIP : undefined}
        leftButtonPress={provider.skipDetails}
        rightButtonTitle={BUTTON_PROCEED}
        rightButtonDisabled={hasDocument ? !isDocumentComplete(state.choice, state) : state.isSubmitting}
        rightButtonPress={provider.submitIdNumber}
        hasRoundedCorners={canSkip}
      />
      {state.isSubmitting && hasDocument ? (
        <WaitingModal header={AppConstants.VALIDATING_KYC_DETAILS} />
      ) : null}
      <OTPVerification
        life={provider.life}
        profileType={NON_PAN_CONSENT.profileType}
        onSuccess={provider.onPasscodeVerified}
      />
    </TitledPage>
  );
};
