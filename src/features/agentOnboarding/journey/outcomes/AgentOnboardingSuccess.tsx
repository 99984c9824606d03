/*
 * Ends the onboarding with a success message whose button leads to the dashboard. Nothing moves on
 * by itself: autoRedirect is off, so the message stays until the button is pressed.
 */
import { useOnTopBackHandler } from '../../../../components/hooks/useBackHandler';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { FullScreenMessageView } from '../../../../screens/common/shared/FullScreenMessageView';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';
import { usePageSeen } from '../../usePageSeen';
import { refuseBack } from '../JourneyStepFrame';

const PICTURE_SIZE = 224;

export const AgentOnboardingSuccess = () => {
  usePageSeen(AnalyticsEvents.AGENT_ONBOARDING_SUCCESS_PAGE_SEEN);
  // The key goes to refuseBack, which shows a toast and leaves this screen open even when the
  // dashboard lies beneath it.
  useOnTopBackHandler(refuseBack);
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.SUCCESS}
      imageSource={SelfOnboardingConstants.IMAGE_URLS.SELF_ONBOARDING_SUCCESS}
      imageSize={PICTURE_SIZE}
      successText={SelfOnboardingConstants.ONBOARDING_SUCCESS}
      autoRedirect={false}
      redirectButtonText={SelfOnboardingConstants.PROCEED_ZUB_HOMEPAGE}
      redirectButtonHandler={() => NavigationHelper.startOver(ROUTERS.ZubDashboard)}
    />
  );
};
