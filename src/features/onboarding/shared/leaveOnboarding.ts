import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { openQuestion } from '../../../device/askAgent';
import type { ScreenRef } from '../../../navigation/openScreens';
import { topScreen, whenBackOn } from '../../../navigation/openScreens';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import type { AppThunk } from '../../../store/AppStore';
import { readText } from '../../../utils/read';
import { clearMerchantDetails } from './actions/currentMerchantSetters';

/** The screens that an onboarding passes through; none of them stays beneath when it is left. */
export const ONBOARDING_STEPS: readonly string[] = [
  ROUTERS.AddMerchant,
  ROUTERS.AddAddress,
  ROUTERS.ImageUploadCategoryTypes,
  ROUTERS.Branding,
  ROUTERS.AddAccountDetails,
  ROUTERS.AddQRPOS,
  ROUTERS.ConfirmMissedCall,
];

/** Leaves an onboarding for the screen that its navigation source names, else for covered work or a new dashboard. */
export const gobackRoute = (source?: unknown, screen: ScreenRef = topScreen()): void => {
  const parentScreen = readText(source, 'parentScreen');
  if (readText(source, 'type') && parentScreen) {
    wayOut(screen, parentScreen, {
      flow: [...ONBOARDING_STEPS, ROUTERS.ReviewDetails, ROUTERS.CompetitionQR],
    });
  } else {
    whenBackOn(screen, () => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard));
  }
};

/** Clears the merchant and leaves for where its onboarding was started. */
export const leaveOnboarding =
  (screen?: ScreenRef): AppThunk =>
  (dispatch, getState) => {
    const { source } = getState().currentMerchantDetails;
    dispatch(clearMerchantDetails());
    gobackRoute(source, screen);
  };

/** Ends a step: the review hub reads the merchant again, whether it was open beneath or takes the step's place. */
export const returnToHub = (screen: ScreenRef): boolean =>
  wayOut(screen, ROUTERS.ReviewDetails, { reload: true, flow: ONBOARDING_STEPS });

/**
 * "Are you sure you want to exit?", by default with the warning that what was typed is lost. The question closes with
 * its screen, or by what is returned: an answer may lead on meanwhile.
 */
export const askBeforeExit = (
  life: ScreenLife,
  onExit: () => void,
  { HEADER, TEXT }: { HEADER: string; TEXT: string } = AppConstants.CLOSE_BUTTON,
): (() => void) => {
  const withdraw = openQuestion({
    heading: HEADER,
    primaryMsg: TEXT,
    primaryBtnTxt: AppConstants.BUTTON_CANCEL,
    secondaryBtnTxt: AppConstants.EXIT,
    onSecondaryBtnClick: onExit,
  });
  life.onEnd(withdraw);
  return withdraw;
};
