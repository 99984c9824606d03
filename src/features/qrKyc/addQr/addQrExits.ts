/*
 * Chooses where the agent goes from the add-QR step, both on finishing it and on leaving it. The
 * flow props are tested in a fixed order with add-store first, so when several are set the
 * earliest match wins. Add-store and deployment flows finish through their own handler, an
 * assisted review and an active store leave by wayOut, and onboarding goes on to Branding. Closing
 * asks first while an add-store countdown runs and otherwise leaves exactly as leaveAddQr does.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { asHandler } from '../../../screens/common/shared/asHandler';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { readText } from '../../../utils/read';
import { updatePageType } from '../../onboarding/shared/actions/qrListActions';
import { ADD_STORE_STEPS } from '../../onboarding/shared/addStoreWithStep';
import type { AssistedReviewParams } from '../../onboarding/shared/assistedReview';
import { askBeforeExit, ONBOARDING_STEPS } from '../../onboarding/shared/leaveOnboarding';

export interface AddQRPOSProps extends AssistedReviewParams {
  addStoreFlow?: boolean;
  /** Opens the next add-store step. */
  submitAddedQR?: () => void;
  /** Read in place of the current merchant. */
  currentMerchantDetails?: unknown;
  isComingFromTQDeploymentFlow?: boolean;
  nudgingData?: unknown;
  sourceScreen?: unknown;
  tqDeploymentNudgingCompletionHandler?: () => void;
}

export const submitAddedQR = (life: ScreenLife, props: AddQRPOSProps, isActive: boolean): void => {
  if (props.addStoreFlow) {
    asHandler(props.submitAddedQR)();
  } else if (props.isComingFromTQDeploymentFlow) {
    asHandler(props.tqDeploymentNudgingCompletionHandler)();
  } else if (props.isAssistedReview && props.postAssistedReviewHandler) {
    // The handler gets the result and the stage before wayOut starts to leave the screen.
    asHandler(props.postAssistedReviewHandler)(true, readText(props, 'assistedReviewStage'));
    wayOut(life);
  } else if (isActive) {
    showLongToast(AppConstants.SERVICE_FLOW_CHANGES_SUCCESS);
    wayOut(life);
  } else {
    // Branding takes its page from the store, not from a param, so the type must be set before the
    // route is replaced. Otherwise it would open on whichever page was chosen last.
    AppStore.dispatch(updatePageType(AppConstants.PAGE_NAVIGATION_TYPES.QR));
    NavigationHelper.replace(ROUTERS.Branding);
  }
};

export const leaveAddQr = (life: ScreenLife, props: AddQRPOSProps, isActive: boolean): void => {
  if (props.addStoreFlow) wayOut(life);
  else if (props.isComingFromTQDeploymentFlow) wayOut(life, props.sourceScreen);
  else if (isActive) wayOut(life);
  else wayOut(life, ROUTERS.ReviewDetails, { flow: ONBOARDING_STEPS });
};

export const closeAddQr = (life: ScreenLife, props: AddQRPOSProps, isActive: boolean): void => {
  if (props.addStoreFlow && new TimerDataProvider().isTimerRunning()) {
    askBeforeExit(life, () => wayOut(life, ROUTERS.StoreDetail, { flow: ADD_STORE_STEPS }));
  } else {
    leaveAddQr(life, props, isActive);
  }
};
