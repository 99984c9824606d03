/*
 * Keeps the state of the bank account form and carries the agent from it to the next step. Edits
 * and blur checks change only the state, except that a complete IFSC also starts a branch lookup.
 * Submitting sends the account under a migration step chosen from the merchant's stage and type;
 * success leads on to the KYC step, and the outcome goes into an event. The ways back and onward
 * depend on the screen that the visit came from and on whether the merchant was active when it
 * began.
 */
import { errorToEventData, postBulkEvent } from '../../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { dismissKeyboard } from '../../../../host/keyboard';
import { showShortToast } from '../../../../host/toast';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { OnceOnly } from '../../../../net/OnceOnly';
import { followUp } from '../../../../routing/followUp';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { wayOut } from '../../../../routing/wayOut';
import type { AppDispatch } from '../../../../store/AppStore';
import { successToStatus } from '../../../../utils/object';
import { readText } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { loadMigrationStep } from '../../shared/actions/merchantKycActions';
import { currentMerchant } from '../../storeReaders';
import { addBankAccount, getBranchName } from '../bankAccountActions';

export interface AddAccountParams {
  /** "ReviewDetails" or "ServiceOptions". */
  parentScreen?: string;
  /** Both are handed on to the KYC step. */
  nonPanConsent?: boolean;
  idAttempted?: boolean;
}

interface AccountForm {
  accountNumber: string;
  accountNumberCopy: string;
  ifsc: string;
  /**
   * Undefined until the agent picks one; the form isn't complete before that.
   */
  accountType?: (typeof AppConstants.ACCOUNT_TYPES)[number];
  branchName: string;
  accountError: string;
  ifscError: string;
  validatingBankDetails: boolean;
}

const { ACTIVE, ACCOUNT_LINKED } = AppConstants.MO_STAGES_MAP;

/** A P2P merchant whose account is linked already only adds the details for transfers. */
export const isP2PMOFlow = (onboardingStage: string, merchantType: string): boolean =>
  merchantType === AppConstants.MERCHANT_TYPES.P2P_MERCHANT &&
  (onboardingStage === ACCOUNT_LINKED || onboardingStage === ACTIVE);

const isIfsc = (text: string): boolean => AppConstants.IFSC_REGEX.test(text);

/**
 * Two empty numbers are equal as well, hence the first test. With `123456789` beside `123456780`
 * the second test fails and the form can't be sent.
 */
export const isAccountComplete = ({
  accountNumber,
  accountNumberCopy,
  ifsc,
  accountType,
}: AccountForm): boolean =>
  accountNumber !== '' && accountNumber === accountNumberCopy && isIfsc(ifsc) && accountType !== undefined;

/**
 * Reads the store at the time of the call, so each event has the stage of its own moment.
 */
const merchantFacts = () => {
  const { merchantId, currentStoreId, merchantDetails, onboardingStage } = currentMerchant();
  return {
    MID: merchantId,
    SID: currentStoreId,
    merchantType: readText(merchantDetails, 'merchantType'),
    onboardingStage,
  };
};

export class AddAccountProvider {
  readonly state = new ViewState<AccountForm>({
    accountNumber: '',
    accountNumberCopy: '',
    ifsc: '',
    branchName: '',
    accountError: '',
    ifscError: '',
    validatingBankDetails: false,
  });
  /** For this visit only: a later one may add the same account anew, for another check. */
  private readonly addition = new OnceOnly();
  /**
   * Read once, when the provider is made, so that a stage which changes during the visit doesn't
   * alter the ways back and onward.
   */
  readonly isMerchantActive = currentMerchant().onboardingStage === ACTIVE;

  constructor(
    private readonly life: ScreenLife,
    private readonly dispatch: AppDispatch,
    private readonly params: AddAccountParams,
  ) {}

  readonly checkAccountNumbers = (): void => {
    const { accountNumber, accountNumberCopy } = this.state.value;
    this.state.update({
      accountError: accountNumber === accountNumberCopy ? '' : 'Account number does not match',
    });
  };

  readonly checkIfsc = (): void =>
    this.state.update({ ifscError: isIfsc(this.state.value.ifsc) ? '' : 'Invalid IFSC code' });

  readonly handleifscChange = (ifsc: string): void => {
    // Taken before the format check, so that every edit outdates the lookup before it, even one
    // that starts no new lookup. When a full code is typed over with `KVRG`, the late answer for
    // the full code is dropped.
    const isNewest = this.life.newest('branch');
    this.state.update({ ifsc, branchName: '' });
    if (!isIfsc(ifsc)) return;
    void this.dispatch(
      getBranchName(ifsc, (branch) => {
        // All three parts have to be there, or the text would show gaps between its commas.
        const parts = ['bank.name', 'city', 'name'].map((path) => readText(branch, path));
        if (isNewest() && parts.every(Boolean))
          this.state.update({ branchName: `Branch Name: ${parts.join(', ')}` });
      }),
    );
  };

  /**
   * The flag named here also shows the waiting modal. The request's promise is returned so that
   * the flag can last as long as the request.
   */
  readonly submitBankDetails = () =>
    this.state.oneAtATime('validatingBankDetails', () => {
      const { accountNumber, ifsc, accountType } = this.state.value;
      // Fixed before the request goes out, so that the event names the merchant whose account was
      // sent, even if the store has changed by the time of the answer.
      const facts = merchantFacts();
      const { ADD_IMPS_ACCOUNT, PENNY_DROP_INIT } = AppConstants.MIGRATION_STEPS;
      const body = {
        migrationStep: isP2PMOFlow(facts.onboardingStage, facts.merchantType)
          ? ADD_IMPS_ACCOUNT
          : PENNY_DROP_INIT,
        merchantId: facts.MID,
        accountNumber,
        ifscCode: ifsc,
        accountType: accountType?.key ?? '',
      };
      return this.dispatch(
        addBankAccount(
          body,
          (success, error) => {
            if (success) this.goOnToKyc();
            postBulkEvent(AnalyticsEvents.ACCOUNT_ADDED, {
              ...facts,
              status: successToStatus(success),
              ...errorToEventData(error),
            });
          },
          this.addition,
        ),
      );
    });

  readonly skipDetails = (): void => {
    postBulkEvent(AnalyticsEvents.SKIPPED_ADD_ACCOUNT, merchantFacts());
    if (this.returnTarget() === ROUTERS.ServiceOptions) {
      wayOut(this.life);
    } else {
      // Takes this screen's place, so that back from the sticker step doesn't lead to the skipped
      // form.
      NavigationHelper.replace(ROUTERS.AddQRPOS, { openQRScanner: true });
    }
  };

  readonly goBack = (): void => {
    dismissKeyboard();
    const target = this.returnTarget();
    // For `ServiceOptions` no target is named, as when skipping; any other screen is passed by
    // name.
    wayOut(this.life, target === ROUTERS.ServiceOptions ? undefined : target, { reload: true });
  };

  /**
   * A parent given in the params wins. The fallback relies on `readText` giving an empty text for
   * a missing one.
   */
  private returnTarget(): string {
    return (
      readText(this.params, 'parentScreen') ||
      (this.isMerchantActive ? ROUTERS.ServiceOptions : ROUTERS.ReviewDetails)
    );
  }

  private goOnToKyc(): void {
    const { nonPanConsent, idAttempted } = this.params;
    showShortToast(AppConstants.BANK_LINKING.SUCCESSFULLY_ADDED);
    // The KYC step is put into the store before the next screen opens, so that the screen can find
    // it there. An active merchant's form stays beneath that screen, while for others it is
    // replaced.
    const goOn = () => {
      this.dispatch(loadMigrationStep(AppConstants.KYC));
      if (this.isMerchantActive) {
        NavigationHelper.push(ROUTERS.BusinessTypeList, {
          parentScreen: ROUTERS.ServiceOptions,
          nonPanConsent,
          idAttempted,
        });
      } else {
        NavigationHelper.replace(ROUTERS.BusinessTypeList, {
          parentScreen: ROUTERS.ReviewDetails,
          nonPanConsent,
          idAttempted,
        });
      }
    };
    followUp(this.life, goOn, '');
  }
}
