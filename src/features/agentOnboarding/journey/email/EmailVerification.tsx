/*
 * Takes the address to verify and sends it off. The text lives in the provider's state and not in
 * the component: typing goes through updateEmail, which trims it, and the trimmed value comes back
 * both as the input's value and as the argument of submitEmail. The format is only tested after a
 * press, and back is refused on this step.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { InputWithTopLabel } from '../../../../components/inputs/InputWithTopLabel';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { useObservable } from '../../../../utils/useObservable';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';
import { usePageSeen } from '../../usePageSeen';
import { JourneyStepFrame, refuseBack } from '../JourneyStepFrame';
import { EmailVerificationDataProviderImpl } from './EmailVerificationDataProviderImpl';

export const EmailVerification = () => {
  const provider = useDataProvider((life) => new EmailVerificationDataProviderImpl(life));
  // Because of the trimming, typing nothing but spaces leaves email empty and the button disabled.
  const { email, isSending } = useObservable(provider.state);
  usePageSeen(AnalyticsEvents.AGENT_EMAIL_VERIFICATION_PAGE_SEEN);
  return (
    <JourneyStepFrame
      heading={SelfOnboardingConstants.EMAIL_VERIFICATION_HEADING}
      description={SelfOnboardingConstants.EMAIL_DESCRIPTION}
      onBack={refuseBack}
      footer={
        <Button
          type={ButtonTypes.primary}
          text={AppConstants.VERIFY_BUTTON}
          disabled={!email}
          loading={isSending}
          onPress={() => void provider.submitEmail(email)}
        />
      }
    >
      <InputWithTopLabel
        value={{ value: email, focus: true }}
        placeholder={SelfOnboardingConstants.EMAIL_PLACEHOLDER}
        bottomText={SelfOnboardingConstants.EMAIL_BOTTOM_TEXT}
        onChangeText={provider.updateEmail}
        keyboardType="email-address"
        autoCapitalize="none"
        autoCorrect={false}
        autoFocus
      />
    </JourneyStepFrame>
  );
};
