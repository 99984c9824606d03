/*
 * Collects the details of an address proof and submits them for verification. The provider builds
 * on NumberEntryProvider, whose state holds the chosen document, its fields and the submitting
 * flag; the page redraws from that state and sends edits back through the provider. The choice
 * decides the label, the hint, the extra field and the extra payload. Proceeding is disabled until
 * isDocumentComplete accepts the entry, and a verified answer then opens the success page.
 */
import { errorToEventData, postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { TitledPage } from '../../../../components/layout/TitledPage';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { ownEntry } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { hasIdsOrLeaves } from '../../merchantFacts';
import { ProceedBar } from '../../parts/ProceedBar';
import { RadioRow } from '../../parts/RadioRow';
import { RenderDocDateField, RenderDocNameField } from '../../shared/documentFields';
import { KYC_OPTIONS_TYPES } from '../../shared/kycConstants';
import { idFieldsOf, merchantFieldsOf, stepBack } from '../kycFlow';
import { NumberEntryProvider } from '../numberEntry/NumberEntryProvider';
import { NumberField, NumberForm } from '../numberEntry/numberEntryViews';
import { isDocumentComplete } from '../numberEntry/validateID';
import { verifiedTextOf } from '../successPages';
import { screenFieldsOf, useKycScreenEvents } from '../useKycScreenEvents';

const { GST_CERTIFICATE, VOTER_ID, DRIVING_LICENCE } = AppConstants;

/**
 * A choice without an entry here is still usable: its field is labelled 'Enter here'.
 */
const LABELS = {
  [GST_CERTIFICATE]: AppConstants.POA_GST_INPUT_LABEL,
  [VOTER_ID]: AppConstants.POA_VOTER_ID_INPUT_LABEL,
  [DRIVING_LICENCE]: AppConstants.POA_DRIVING_LICENCE_INPUT_LABEL,
};

class AddPOADetailsProvider extends NumberEntryProvider {
  readonly open = (): void => {
    hasIdsOrLeaves(this.life, this.merchant.merchantId);
    postBulkEvent(AnalyticsEvents.POA_KYC_SCREEN, merchantFieldsOf(this.merchant));
  };

  readonly onProceed = (migrationStep: string) =>
    this.state.oneAtATime('isSubmitting', () => {
      // Read once, before the request, so the payload, the success page and its text all name the
      // same document even if the choice changes during the wait.
      const { choice: idType, idName, selectedDate } = this.state.value;
      // Picks the one extra field that belongs to the chosen document. For a driving licence that
      // is { selectedDate }, so a name typed earlier under voter ID is not picked up here; a GST
      // certificate has no entry and adds nothing.
      const holder = { [VOTER_ID]: { idName }, [DRIVING_LICENCE]: { selectedDate } };
      // Taken before submitting, so the submitted, approved and failed events of one attempt carry
      // the same ids.
      const ids = idFieldsOf(this.merchant);
      postBulkEvent(AnalyticsEvents.POA_KYC_SUBMITTED, ids);
      // idType is spread in last, so it wins over any field of that name in the payload.
      return this.submit(
        { ...this.payloadOf(migrationStep, ownEntry<object>(holder, idType) ?? {}), idType },
        ({ verified, error }) => {
          if (verified) {
            this.push(ROUTERS.SuccessPOA, { idType }, verifiedTextOf(idType));
            postBulkEvent(AnalyticsEvents.POA_KYC_APPROVED, ids);
          } else {
            postBulkEvent(AnalyticsEvents.POA_KYC_FAILED, { ...ids, ...errorToEventData(error) });
          }
        },
      );
    });
}

/**
 * Typed unknown because it comes from outside; it is read as text at the moment of submitting,
 * with 'POA_KYC' as the default.
 */
export interface AddPOADetailsProps {
  migrationStep?: unknown;
}

export const AddPOADetails = (props: AddPOADetailsProps) => {
  // Starting on the GST certificate means the page opens with the number field alone, since only
  // the other two documents add a field.
  const provider = useDataProvider((life) => new AddPOADetailsProvider(life, GST_CERTIFICATE));
  const state = useObservable(provider.state);
  const { choice } = state;
  const { onChangeText } = provider;
  useOnOpen(provider.open);
  useKycScreenEvents(ROUTERS.AddPOADetails, props, screenFieldsOf(provider.merchant));

  // The name and date inputs below fill idName and selectedDate, which onProceed reads back by
  // document type. A new document with its own field therefore needs an input here, an entry in
  // holder and a label in LABELS.
  return (
    <TitledPage title="Add Address Proof ID" onBack={stepBack}>
      <NumberForm provider={provider}>
        <RadioRow options={AppConstants.POA_OPTIONS} selectedKey={choice} onSelect={provider.choose} />
        <NumberField
          provider={provider}
          label={ownEntry<string>(LABELS, choice) ?? 'Enter here'}
          hint={choice === DRIVING_LICENCE ? AppConstants.POA_DRIVING_LICENCE_EXAMPLE : undefined}
        />
        {choice === VOTER_ID ? (
          <RenderDocNameField
            selectedType={KYC_OPTIONS_TYPES.CAPTURE_VOTER_ID}
            value={state.idName}
            onChangeText={onChangeText}
          />
        ) : null}
        {choice === DRIVING_LICENCE ? (
          <RenderDocDateField
            selectedType={KYC_OPTIONS_TYPES.CAPTURE_DL}
            value={state.selectedDate}
            isByServerClock
            onChangeText={onChangeText}
          />
        ) : null}
      </NumberForm>
      <ProceedBar
        loading={state.isSubmitting}
        buttonDisabled={!isDocumentComplete(choice, state)}
        submit={() => provider.onProceed(readText(props, 'migrationStep', 'POA_KYC'))}
      />
    </TitledPage>
  );
};
