/*
 * Holds what an agent types for one document and turns it into a KYC submission. The fields write
 * to `state` through `onChangeText`, and leaving the number field runs `handleValidation`. A
 * subclass builds the request with `payloadOf`, hands it to `submit` and reacts in its own
 * `onOutcome`, where `onVerified`, `postOutcome` and `push` are at its disposal.
 */
import { errorToEventData, postBulkEvent } from '../../../../analytics/postEvent';
import { AppConstants } from '../../../../constants/AppConstants';
import { showLongToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import type { ApiErrorInfo } from '../../../../net/types';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { AppStore } from '../../../../store/AppStore';
import { successToStatus } from '../../../../utils/object';
import { ViewState } from '../../../../utils/ViewState';
import { addMerchantKyc, clearKYCHistory } from '../../../onboarding/shared/actions/merchantKycActions';
import { merchantFacts } from '../../merchantFacts';
import type { DocumentValues, OnDocumentChange } from '../../shared/documentFields';
import { idFieldsOf, toastIfUntold } from '../kycFlow';
import { numberErrorOf } from './validateID';

export interface NumberEntryState extends DocumentValues {
  /** The key of the chosen document. */
  choice: string;
  error: string;
  isSubmitting: boolean;
}

export interface KycOutcome {
  verified: boolean;
  /**
   * Empty when the action passes no name.
   */
  accountHolderName: string;
  error?: ApiErrorInfo;
}

/** Takes and submits one document's number, for the merchant that the screen was opened for. */
export class NumberEntryProvider {
  readonly merchant = merchantFacts();
  readonly state: ViewState<NumberEntryState>;
  /**
   * Read once, when the provider is created, and sent with each payload.
   */
  private readonly entityType = AppStore.getState().merchantKyc.businessType;

  constructor(
    readonly life: ScreenLife,
    choice: string,
  ) {
    this.state = new ViewState<NumberEntryState>({
      choice,
      idNumber: '',
      idName: '',
      selectedDate: '',
      error: '',
      isSubmitting: false,
    });
  }

  /**
   * Clears the number because it belongs to the previous document; a name and date typed before
   * stay in the state.
   */
  readonly choose = (choice: string): void => this.state.update({ choice, idNumber: '' });

  /**
   * Only a change of the number removes the error, since the error is about the number; edits to
   * the name or date leave it in place.
   */
  readonly onChangeText: OnDocumentChange = (key, value) =>
    this.state.update(key === 'idNumber' ? { idNumber: value, error: '' } : { [key]: value });

  readonly clearError = (): void => this.state.update({ error: '' });

  readonly handleValidation = (): void => {
    const { choice, idNumber } = this.state.value;
    const error = numberErrorOf(choice, idNumber);
    // A valid number needs no update, as focusing or editing the field has already removed the
    // error. An empty number of a known document does get that document's error. Without a choice
    // the error is empty, so the update clears it.
    if (error || !choice) this.state.update({ error });
  };

  /**
   * The number comes from the current state, not from the second argument, and is sent in
   * capitals: abcde1234f becomes ABCDE1234F. An empty name or date is sent as `undefined`.
   */
  protected payloadOf(migrationStep: string, { idName = '', selectedDate = '' }: Partial<DocumentValues>) {
    return {
      migrationStep,
      merchantId: this.merchant.merchantId,
      idNumber: this.state.value.idNumber.toUpperCase(),
      entityType: this.entityType,
      idName: idName || undefined,
      dateOfBirth: selectedDate || undefined,
    };
  }

  /** Tells the agent why a number is not verified. `onOutcome` is not called when the session's rules took over. */
  protected submit(payload: object, onOutcome: (outcome: KycOutcome) => void): Promise<unknown> {
    return AppStore.dispatch(
      addMerchantKyc(payload, (verified, message, accountHolderName = '', error = undefined) => {
        // The service's own message wins, for success and failure alike. Without one, only a
        // failure may need a toast here; success gets its toast in `onVerified`. The toast comes
        // before `onOutcome`, which may leave the screen.
        if (message) showLongToast(message);
        else if (!verified) toastIfUntold(error);
        onOutcome({ verified, accountHolderName, error });
      }),
    );
  }

  protected onVerified(): void {
    showLongToast(AppConstants.SUCCESSFUL_MERCHANT_KYC);
    AppStore.dispatch(clearKYCHistory());
  }

  protected postOutcome(eventType: string, { verified, error }: KycOutcome): void {
    postBulkEvent(eventType, {
      onboardingStage: this.merchant.onboardingStage,
      ...idFieldsOf(this.merchant),
      status: successToStatus(verified),
      ...errorToEventData(error),
    });
  }

  /** `text` is for an agent who has left, unless a toast has told them of the outcome. */
  protected push(route: string, params: object, text = ''): void {
    // Navigation goes through `followUp` with this screen's `life`, so that an agent who has left
    // is not simply taken to the new route.
    followUp(this.life, () => NavigationHelper.push(route, params), text);
  }
}
