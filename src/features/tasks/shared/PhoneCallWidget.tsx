import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { UserContext } from '../../../context/UserContext';
import { makePhoneCall } from '../../../device/openOutside';
import { OutGoingCallListener } from '../../../host/OutGoingCallListener';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { H14GreyText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { TaskConstants } from './TaskConstants';
import type { PhoneWidget } from './taskRecords';

const call = async (phoneNumber: string, workflow: string): Promise<void> => {
  try {
    await OutGoingCallListener.getPhoneStatePermission();
    const agentId = UserContext.getInstance().getAgentId();
    const registration = OutGoingCallListener.register(phoneNumber, { agentId, workflow });
    postBulkEvent(AnalyticsEvents.SERVICEABLE_AGENT_CALL_CLICKED, { workFlow: workflow });
    await registration;
    makePhoneCall(phoneNumber);
  } catch {
    // A call that the host may not record is not made.
  }
};

interface PhoneCallWidgetProps {
  /** From outside data: `readPhoneWidget`. */
  phoneWidget?: PhoneWidget;
  workflow: string;
}

/** Calls a colleague, or only shows the number, as the service says. */
export const PhoneCallWidget = ({ phoneWidget = {}, workflow }: PhoneCallWidgetProps) => {
  const { theme } = useThemeInComp();
  const { type, value = '' } = phoneWidget;
  if (type === TaskConstants.VIEW) return <H14GreyText>{value}</H14GreyText>;
  return type === TaskConstants.CALL ? (
    <Button
      type={ButtonTypes.link}
      text={TaskConstants.CALL}
      svgIcon={IconRegistry.Call}
      svgIconColor={theme.color.main.secondary}
      svgIconSize={theme.n16}
      onPress={() => void call(value, workflow)}
    />
  ) : null;
};
