import { errorToEventData, postBulkEvent } from '../../../analytics/postEvent';
import type { RadioChoice } from '../../../components/pickers/RadioList';
import type { GeneralConfigKey } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { dismissKeyboard } from '../../../host/keyboard';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { ApiErrorInfo } from '../../../net/types';
import { followUp } from '../../../routing/followUp';
import { wayOut } from '../../../routing/wayOut';
import { toastGenericError } from '../../../session/framedRequest';
import { AppStore } from '../../../store/AppStore';
import { successToStatus } from '../../../utils/object';
import { readText } from '../../../utils/read';
import {
  clearKYCHistory,
  clearParentScreen,
  updateKYCVerification,
} from '../../onboarding/shared/actions/merchantKycActions';
import type { MerchantFacts } from '../merchantFacts';

/** The screens that a KYC collection passes through; none of them stays beneath when it ends. */
const KYC_STEPS: readonly string[] = [
  ROUTERS.BusinessTypeList,
  ROUTERS.AddKycDetails,
  ROUTERS.PoBDocCollection,
  ROUTERS.MerchantKycDoclist,
  ROUTERS.PoBCollectionDocList,
  ROUTERS.MerchantKycImagelist,
];

/** Where the flow began, as its number entry has recorded it. */
export const kycParentScreen = (): string => AppStore.getState().merchantKyc.parentScreen;

/** Ends the flow on `target`, and forgets where it began. The review hub reads the merchant again. */
export const finishKyc = (life: ScreenLife, target: string, params?: object): void => {
  const finish = () => {
    dismissKeyboard();
    wayOut(life, target, { flow: KYC_STEPS, params, reload: target === ROUTERS.ReviewDetails });
    AppStore.dispatch(clearParentScreen());
  };
  followUp(life, finish, '');
};

export const stepBack = (life: ScreenLife): void => {
  dismissKeyboard();
  wayOut(life);
};

export const idFieldsOf = ({ merchantId, storeId }: MerchantFacts) => ({ MID: merchantId, SID: storeId });

export const merchantFieldsOf = (merchant: MerchantFacts) => ({
  ...idFieldsOf(merchant),
  merchantType: merchant.merchantType,
  onboardingStage: merchant.onboardingStage,
});

/** The actions hand over a result's error record, an exception or nothing. */
const errorRecordOf = (error: unknown) => (readText(error, 'errorMsg') ? (error as ApiErrorInfo) : undefined);

export const errorFieldsOf = (error: unknown) => errorToEventData(errorRecordOf(error));

/** The actions show only an error record's sentence; any other failure would look like a submission. */
export const toastIfUntold = (error: unknown): void => {
  if (!errorRecordOf(error)) toastGenericError();
};

/** A configured list of choices, without entries that have no key. */
export const readChoices = (setting: GeneralConfigKey): RadioChoice[] => {
  const list = getGeneralConfigValue(setting);
  return (Array.isArray(list) ? list : [])
    .map((entry) => ({ key: readText(entry, 'key'), title: readText(entry, 'title') }))
    .filter(({ key }) => key !== '');
};

/** Hands the uploaded documents to the service's staff. `onReported` is not called when the session's rules took over. */
export const submitForManualKyc = (
  merchant: MerchantFacts,
  more: { pobSubmission?: boolean },
  onReported: (success: boolean) => void,
): Promise<unknown> =>
  AppStore.dispatch(
    updateKYCVerification({ merchantId: merchant.merchantId, ...more }, (success, error) => {
      onReported(success);
      if (success) {
        showLongToast(AppConstants.SUCCESSFUL_MERCHANT_MANUAL_KYC);
        AppStore.dispatch(clearKYCHistory());
      } else {
        toastIfUntold(error);
      }
      postBulkEvent(AnalyticsEvents.KYC_RESUBMITTED, {
        ...idFieldsOf(merchant),
        status: successToStatus(success),
        ...errorFieldsOf(error),
      });
    }),
  );
