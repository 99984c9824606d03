/*
 * Decides what Proceed does: submit a number, ask for the consent of a merchant without a PAN, or
 * show the licence and voter ID entry. Consent runs from `submitIdNumber` through a passcode to
 * `onPasscodeVerified`. A number goes through the inherited `submit` to `handleKycSubmitFlow`,
 * which ends the flow, opens the document list or leaves the agent on the entry. `nonPan` and the
 * inherited `state` have to change together, because an empty `choice` stands for a ticked box
 * with no document chosen yet.
 */
import { postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { followUp } from '../../../../routing/followUp';
import { AppStore } from '../../../../store/AppStore';
import { successToStatus } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { loadParentScreen } from '../../../onboarding/shared/actions/merchantKycActions';
import type { Consent } from '../consentByPasscode';
import { acknowledgeConsent, askForConsent } from '../consentByPasscode';
import { errorFieldsOf, finishKyc, idFieldsOf, kycParentScreen, merchantFieldsOf } from '../kycFlow';
import type { KycOutcome } from '../numberEntry/NumberEntryProvider';
import { NumberEntryProvider } from '../numberEntry/NumberEntryProvider';

export interface AddKycDetailsProps {
  parentScreen?: unknown;
}

interface NonPanOption {
  /**
   * False when the merchant's facts report an attempt, and from the first submission here that is
   * not verified.
   */
  isAvailable: boolean;
  isTicked: boolean;
  /** Licence or voter ID stand in place of the PAN entry; nothing leads back. */
  isEntryShown: boolean;
}

export const NON_PAN_CONSENT: Consent = {
  source: 'NON_PAN_KYC_CONSENT',
  profileType: AppConstants.FORM60,
  consentDoc: AppConstants.FORM_60,
};

export class AddKycDetailsProvider extends NumberEntryProvider {
  readonly nonPan: ViewState<NonPanOption>;
  /** The key of the "PAN Card" option. */
  readonly migrationStep = AppStore.getState().merchantKyc.migrationStep;
  private readonly parentScreen: string;
  /**
   * Starts from the merchant's facts, then follows the result of the passcode; the document list
   * receives it too.
   */
  private hasConsent: boolean;

  constructor(life: ScreenLife, props: AddKycDetailsProps) {
    super(life, '');
    const { idAttempted, nonPanConsent } = this.merchant;
    // The prop is untyped, so it is read as text, and an empty result falls back to the screen in
    // the store. `finishKyc` gets this copy as its target and clears the one in the store.
    this.parentScreen = readText(props, 'parentScreen') || kycParentScreen();
    // An attempt outweighs a recorded consent: with `nonPanConsent` and `idAttempted` both true,
    // the box starts unticked and the choice is `migrationStep`.
    this.hasConsent = nonPanConsent && !idAttempted;
    this.nonPan = new ViewState<NonPanOption>({
      isAvailable: !idAttempted,
      isTicked: this.hasConsent,
      isEntryShown: false,
    });
    // With consent, the choice stays the empty one given to `super`, which matches the ticked box.
    if (!this.hasConsent) this.choose(this.migrationStep);
  }

  readonly open = (): void => {
    AppStore.dispatch(loadParentScreen(this.parentScreen));
    postBulkEvent(AnalyticsEvents.ID_KYC_SCREEN, merchantFieldsOf(this.merchant));
  };

  readonly toggleNonPan = (): void => {
    const isTicked = !this.nonPan.value.isTicked;
    this.nonPan.update({ isTicked });
    // Ticking empties the choice, so Proceed is no longer held to a complete number. Unticking
    // goes back to `migrationStep`, even if GST was chosen before.
    this.state.update({ choice: isTicked ? '' : this.migrationStep, error: '' });
  };

  /** Nothing that was typed for another document stays. */
  readonly chooseNonPanDocument = (choice: string): void =>
    this.state.update({ choice, idNumber: '', idName: '', selectedDate: '', error: '' });

  readonly submitIdNumber = async (): Promise<void> => {
    const { isTicked, isEntryShown } = this.nonPan.value;
    await this.state.oneAtATime('isSubmitting', async () => {
      // A number is submitted from the PAN entry while the box is unticked, and from the licence
      // entry although it is still ticked. Ticked without that entry means consent comes first:
      // one already given opens the entry at once, otherwise a passcode is requested, provided the
      // merchant has a phone number.
      if (!isTicked || isEntryShown) {
        await this.submit(
          this.payloadOf(this.state.value.choice, this.state.value),
          this.handleKycSubmitFlow,
        );
      } else if (this.hasConsent) {
        this.showNonPanEntry();
      } else if (this.merchant.phoneNumber) {
        await askForConsent(this.life, this.merchant, NON_PAN_CONSENT);
      }
    });
  };

  readonly onPasscodeVerified = () =>
    this.state.oneAtATime('isSubmitting', () =>
      acknowledgeConsent(this.merchant, NON_PAN_CONSENT, (success, error) => {
        // A failure leaves this false, so the next Proceed asks for consent again.
        this.hasConsent = success;
        if (success) {
          this.showNonPanEntry();
          followUp(this.life);
        }
        postBulkEvent(AnalyticsEvents.NON_PAN_KYC_CONSENT, {
          ...merchantFieldsOf(this.merchant),
          consent: successToStatus(success),
          ...errorFieldsOf(error),
        });
      }),
    );

  readonly skipDetails = (): void => {
    this.openDocumentList();
    postBulkEvent(AnalyticsEvents.SKIPPED_KYC_DETAILS, {
      ...idFieldsOf(this.merchant),
      onboardingStage: this.merchant.onboardingStage,
    });
  };

  private showNonPanEntry(): void {
    this.nonPan.update({ isEntryShown: true });
    this.chooseNonPanDocument(AppConstants.CAPTURE_DL);
  }

  private openDocumentList(accountHolderName?: string): void {
    this.push(ROUTERS.MerchantKycDoclist, {
      parentScreen: ROUTERS.AddKycDetails,
      accountHolderName,
      nonPanConsent: this.hasConsent,
    });
  }

  private readonly handleKycSubmitFlow = (outcome: KycOutcome): void => {
    if (outcome.verified) {
      this.onVerified();
      finishKyc(this.life, this.parentScreen);
    } else {
      // The box is disabled from here on. Only a name mismatch opens the document list, with the
      // holder's name from the outcome; after other failures the agent stays on the entry.
      this.nonPan.update({ isAvailable: false });
      if (readText(outcome.error, 'errorData.code') === 'NAME_MISMATCH')
        this.openDocumentList(outcome.accountHolderName);
    }
    this.postOutcome(AnalyticsEvents.ADDED_KYC_DETAILS, outcome);
  };
}
