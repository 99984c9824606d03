/*
 * Draws the success and failure pages of a setup on the shared message view, without automatic
 * redirect. CONTINUE leads to the survey through handlePostMandateStep, and RETRY returns to the
 * setup page through retrySetup.
 */
import { useOnTopBackHandler } from '../../components/hooks/useBackHandler';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { FullScreenMessageView } from '../../screens/common/shared/FullScreenMessageView';
import { blockBack } from '../shared/steps/successSteps';
import { UpiMandateConstants } from './UpiMandateConstants';
import { useMandatePage } from './useMandatePage';

const { SUCCESS_TEXT, FAILURE_TEXT, MSG_SCREEN_BTN_TEXT } = UpiMandateConstants;

export const MandateSetupSuccess = ({ message }: { message?: string }) => {
  const provider = useMandatePage(ROUTERS.MandateSetupPaymentSuccess);
  // Bound after the handler in useMandatePage and so asked first: after a success, the back key
  // must not ask about going on without a mandate.
  useOnTopBackHandler(blockBack);
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.SUCCESS}
      showCongratulations
      successText={message || SUCCESS_TEXT}
      autoRedirect={false}
      redirectButtonText={MSG_SCREEN_BTN_TEXT.CONTINUE}
      redirectButtonHandler={provider.handlePostMandateStep}
    />
  );
};

export interface MandateSetupFailedProps {
  errorText?: string;
  /** Otherwise the deployment goes on without a mandate. */
  retryEligible?: boolean;
  /** CONTINUE stands beside RETRY. */
  canSkip?: boolean;
}

export const MandateSetupFailed = ({ errorText, retryEligible = true, canSkip }: MandateSetupFailedProps) => {
  const provider = useMandatePage(ROUTERS.MandateSetupFailed);
  // Three cases: not eligible shows CONTINUE alone; eligible without canSkip shows RETRY alone;
  // eligible with canSkip shows RETRY in the centre and CONTINUE as the main button.
  const canTryOnly = retryEligible && !canSkip;
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.ERROR}
      successText={errorText || FAILURE_TEXT}
      autoRedirect={false}
      centerBtnText={canSkip ? MSG_SCREEN_BTN_TEXT.RETRY : undefined}
      centerBtnPress={provider.retrySetup}
      redirectButtonText={canTryOnly ? MSG_SCREEN_BTN_TEXT.RETRY : MSG_SCREEN_BTN_TEXT.CONTINUE}
      redirectButtonHandler={canTryOnly ? provider.retrySetup : provider.handlePostMandateStep}
    />
  );
};
