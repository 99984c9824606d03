/*
 * Lets the user ask whether the address has been verified, and have the mail sent again. Both
 * actions take the address from the props and run in the provider, whose flags come back through
 * its state: isChecking shows the button as loading and holds the back action, isPending opens a
 * sheet over the step. A confirmed check leaves the screen through the provider's journey call,
 * not from here.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { CountdownEnabledComponent } from '../../../../components/otp/CountdownEnabledComponent';
import { BottomSheetWithImage } from '../../../../components/sheets/BottomSheetWithImage';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { wayOut } from '../../../../routing/wayOut';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H14GreyText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { SelfOnboardingConstants } from '../../shared/SelfOnboardingConstants';
import { usePageSeen } from '../../usePageSeen';
import { JourneyStepFrame } from '../JourneyStepFrame';
import { EmailVerificationDataProviderImpl } from './EmailVerificationDataProviderImpl';

const Texts = SelfOnboardingConstants;

const ResendRow = styled(FlexRowAlignCenter)`
  min-height: ${Spacing.S48}px;
  gap: ${Spacing.S8}px;
`;

const ResendLink = styled(Body.M().Bold)`
  flex-shrink: 1;
  color: ${Color.Text.secondary};
`;

/**
 * Typed as unknown because the value comes in with the route, where the compiler cannot vouch for
 * it; readText turns it into the string that the provider's methods take.
 */
interface EmailCheckStatusProps {
  email?: unknown;
}

export const EmailCheckStatus = (props: EmailCheckStatusProps) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  // This is a separate instance from the one of the entry screen, so its own state.email stays
  // empty here and the address has to come from the props. It gets the same life that the back
  // action uses.
  const provider = useDataProvider(() => new EmailVerificationDataProviderImpl(life));
  const { isChecking, isPending } = useObservable(provider.state);
  usePageSeen(AnalyticsEvents.AGENT_EMAIL_VERIFICATION_PENDING_PAGE_SEEN);

  const email = readText(props, 'email');
  const resend = () => void provider.onResendEmail(email);
  const check = () => void provider.checkEmailStatus(email);
  // Hides the sheet before the action runs, so that a second unconfirmed check turns isPending
  // from false to true and brings the sheet up again. The sheet's buttons call the provider
  // directly and do not pass through CountdownEnabledComponent, which is why a resend from the
  // sheet starts no countdown.
  const closingSheet = (action: () => void) => () => {
    provider.setCheckStatusError(false);
    action();
  };

  return (
    <>
      <JourneyStepFrame
        heading={Texts.EMAIL_VERIFICATION_HEADING}
        description={Texts.EMAIL_VERIFICATION_DESCRIPTION}
        // The answer leads on from this screen: the entry beneath has no way on for an address that is verified.
        onBack={() => isChecking || wayOut(life)}
        footer={
          <Button
            type={ButtonTypes.primary}
            text={AppConstants.CHECK_STATUS}
            loading={isChecking}
            onPress={check}
          />
        }
      >
        <CountdownEnabledComponent
          countdownSeconds={Texts.RESEND_EMAIL_TIMER}
          onPress={resend}
          renderActualComponent={() => (
            <ResendRow>
              <SvgIcon svg={IconRegistry.Refresh} fill={theme.color.text.secondary} />
              <ResendLink>{Texts.RESEND_EMAIL_TEXT}</ResendLink>
            </ResendRow>
          )}
          renderCountdownComponent={(timeLeft) => (
            <ResendRow>
              <H14GreyText>{`${Texts.RESEND_EMAIL_TEXT} in ${timeLeft}`}</H14GreyText>
            </ResendRow>
          )}
        />
      </JourneyStepFrame>
      {isPending ? (
        <BottomSheetWithImage
          svgIcon={IconRegistry.ErrorDanger}
          svgFill={theme.color.tag.alert}
          imageWidth={theme.n80}
          imageHeight={theme.n80}
          heading={Texts.EMAIL_VERIFICATION_PENDING}
          description={Texts.EMAIL_PENDING_DESCRIPTION}
          descriptionTextAlignment="center"
          btnTxt={AppConstants.CHECK_AGAIN}
          onButtonClick={closingSheet(check)}
          secondaryBtnTxt={Texts.RESEND_EMAIL}
          onSecondaryButtonClick={closingSheet(resend)}
          buttonTextStyle={{ fontSize: theme.n16 }}
        />
      ) : null}
    </>
  );
};
