import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { FullScreenMessageView } from '../../screens/common/shared/FullScreenMessageView';
import { UpiMandateConstants } from './UpiMandateConstants';
import { useMandatePage } from './useMandatePage';

const { SUCCESS_TEXT, FAILURE_TEXT, MSG_SCREEN_BTN_TEXT } = UpiMandateConstants;

export const MandateSetupSuccess = ({ message }: { message?: string }) => {
  const provider = useMandatePage(ROUTERS.MandateSetupPaymentSuccess);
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
}

export const MandateSetupFailed = ({ errorText, retryEligible = true }: MandateSetupFailedProps) => {
  const provider = useMandatePage(ROUTERS.MandateSetupFailed);
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.ERROR}
      successText={errorText || FAILURE_TEXT}
      autoRedirect={false}
      redirectButtonText={retryEligible ? MSG_SCREEN_BTN_TEXT.RETRY : MSG_SCREEN_BTN_TEXT.CONTINUE}
      redirectButtonHandler={retryEligible ? provider.retrySetup : provider.handlePostMandateStep}
    />
  );
};
