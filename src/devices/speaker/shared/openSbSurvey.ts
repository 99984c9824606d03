import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { UserContext } from '../../../context/UserContext';
import { AlertDataProvider } from '../../../device/AlertDataProvider';
import { askAgent } from '../../../device/askAgent';
import { getTurnmossFormUrlAndUserId } from '../../../forms/getTurnmossFormUrlAndUserId';
import { type FormPage, showSurveyFormForMeta } from '../../../forms/showSurveyFormForMeta';
import { showShortToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { TrackedNavigationHelper } from '../../../routing/TrackedNavigationHelper';
import { TQ_WORK_FLOWS } from './constants/SbFlowConstants';
import { PAYMENT_SUCCESS, SKIP_SURVEY_ALERT, SURVEY_FORM_MANDATORY } from './constants/SbFlowTexts';
import { runningDeployment } from './runningDeployment';

export interface DeploymentSurvey {
  merchantId: string;
  storeId: string;
  registrationId: string;
  /** Opens once the form has been submitted. */
  successRoute: string;
  /** Shown as the form opens. */
  toast?: string;
}

/** The speaker works by now: a form that cannot be opened or sent must not hold the agent. */
const MANY = 2;

const failedOpenings = new WeakMap<ScreenLife, number>();

const endSetup = (successRoute: string, funcName: string): void =>
  TrackedNavigationHelper.navigate(successRoute, {}, { funcName, workFlow: TQ_WORK_FLOWS.MAPPING });

const offerToSkip = (skip: () => void, tryAgain?: () => void): void => {
  // Back may be pressed twice before the question shows.
  if (new AlertDataProvider().isOpen(({ primaryMsg }) => primaryMsg === SKIP_SURVEY_ALERT.MESSAGE)) return;
  askAgent({
    heading: SKIP_SURVEY_ALERT.TITLE,
    primaryMsg: SKIP_SURVEY_ALERT.MESSAGE,
    primaryBtnTxt: SKIP_SURVEY_ALERT.BTN_PRIMARY,
    onPrimaryBtnClick: tryAgain,
    secondaryBtnTxt: SKIP_SURVEY_ALERT.BTN_SECONDARY,
    onSecondaryBtnClick: skip,
  });
};

const turnmossSurveyBackHandler =
  (successRoute: string) =>
  (isSubmitted: boolean, unansweredTries = 0, page?: FormPage): void => {
    const end = () => endSetup(successRoute, 'turnmossSurveyBackHandler');
    const unlessMandatory = (step: () => void) => {
      if (unansweredTries >= MANY || page?.isUp() === false) step();
      else showShortToast(SURVEY_FORM_MANDATORY);
    };
    if (isSubmitted) end();
    // The page may come up behind the question.
    else unlessMandatory(() => offerToSkip(() => unlessMandatory(end), page?.reload));
  };

/**
 * The form that ends a speaker's setup and cannot be skipped. Without its address nothing opens, and the button tries
 * again; after the second failure the agent may go on without it, and so they may while its page has not come up.
 */
export const openDeploymentSurvey = async (
  life: ScreenLife,
  { merchantId, storeId, registrationId, successRoute, toast }: DeploymentSurvey,
): Promise<void> => {
  const formId = AppConstants.SURVEY_FORM_ID.SB_DEPLOY;
  const isNewest = life.newest('survey');
  const { uri, userId } = await getTurnmossFormUrlAndUserId(formId);
  if (!isNewest()) return;
  if (!uri) {
    const failures = (failedOpenings.get(life) ?? 0) + 1;
    failedOpenings.set(life, failures);
    if (failures >= MANY) offerToSkip(() => life.whenOnTop(() => endSetup(successRoute, 'openSbSurvey')));
    return;
  }
  life.whenOnTop(() => {
    if (toast) showShortToast(toast);
    showSurveyFormForMeta({
      uri,
      formId,
      context: {
        formType: formId,
        userId: userId || `${UserContext.getInstance().getAgentId()}|${registrationId}`,
        merchantId,
        storeId,
      },
      backHandler: turnmossSurveyBackHandler(successRoute),
    });
  });
};

/** The survey of the running deployment, for the screen that asks. */
export const openSbSurvey = (life: ScreenLife): Promise<void> => {
  const { merchantId, storeId, registrationId } = runningDeployment();
  return openDeploymentSurvey(life, {
    merchantId,
    storeId,
    registrationId,
    successRoute: ROUTERS.SbSuccess,
    toast: PAYMENT_SUCCESS,
  });
};

export const isMandateEnabled = (): boolean =>
  Boolean(getGeneralConfigValue(GeneralConfigKeys.ENABLE_UPI_MANDATE));

/** The mandate's information page comes first where there is one. */
export const mandateStartRoute = (): string =>
  getGeneralConfigValue(GeneralConfigKeys.UPI_MANDATE_INFO_LINK)
    ? ROUTERS.MandateLanding
    : ROUTERS.MandateSetupInit;
