/*
 * Shows one of two pages: the button to hold, with a ring that fills as the seconds run down, or
 * the fate of the alert once sosSentStatus is set. It keeps no state of its own: seconds and
 * outcome come in as props, and presses go out through startTimer, resetTimer and close. The
 * second page is in one of three states, sending, failed or sent, told apart by isSending and
 * sosErrStatus.
 */
import { ActivityIndicator } from 'react-native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useAnnouncement } from '../../../uikit/hooks/useAnnouncement';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { HelpDeskTexts } from '../helpDesk/HelpDeskTexts';
import { ProgressRing } from './ProgressRing';
import { HOLD_SECONDS } from './SosCountdown';
import type { SosFailure } from './SosProviderImpl';
import {
  CloseCorner,
  CrossButton,
  HoldArea,
  HoldCircle,
  Line,
  Lower,
  RING_RADIUS,
  RING_WIDTH,
  Seconds,
  Title,
  Upper,
} from './sosStyles';

interface SosProps {
  close: () => void;
  startTimer: () => void;
  resetTimer: () => void;
  /**
   * Chooses the page, not the outcome: it has to be true while sending and after a failure too, or
   * those headings would not show.
   */
  sosSentStatus: boolean;
  sosErrStatus: SosFailure;
  /** The alert is on its way: nobody has it yet. */
  isSending: boolean;
  /**
   * Seconds left, counting down from HOLD_SECONDS; a lower value makes the button look held.
   */
  timerTimeOut: number;
}

/** A finger that trembles stays on the button. */
const HOLD_MARGIN = 120;

/**
 * isSending comes first, because an alert on its way has no error yet and would otherwise be
 * called sent.
 */
const headingOf = ({ isSending, sosErrStatus }: Pick<SosProps, 'isSending' | 'sosErrStatus'>): string => {
  if (isSending) {
    return HelpDeskTexts.SOS_SENDING;
  }
  return sosErrStatus.error ? HelpDeskTexts.SOS_FAILED : HelpDeskTexts.SOS_SENT;
};

const SentPage = ({
  close,
  sosErrStatus,
  isSending,
}: Pick<SosProps, 'close' | 'sosErrStatus' | 'isSending'>) => {
  const { theme } = useThemeInComp();
  const heading = headingOf({ isSending, sosErrStatus });
  const message = sosErrStatus.error ? sosErrStatus.errorMsg : AppConstants.SOS_SENT_TEXT;
  // While sending, the heading is read out alone, for the message would already say that the alert
  // has been sent. Afterwards both are read as one text.
  useAnnouncement(isSending ? heading : `${heading} ${message}`);
  return (
    <Flex1>
      <Upper>
        <CloseCorner aria-label="Close" onPress={close}>
          <SvgIcon svg={IconRegistry.CloseWhite} />
        </CloseCorner>
        <Title role="heading">{heading}</Title>
      </Upper>
      <Lower>
        {isSending ? (
          <ActivityIndicator size="large" color={theme.color.text.lite} aria-label="Loading" />
        ) : (
          <Line>{message}</Line>
        )}
      </Lower>
    </Flex1>
  );
};

/**
 * The ring shows the part of the time that is over: with 5 seconds in all and 3 left it is (5 - 3)
 * / 5 = 0.4. At rest it is 0, and ProgressRing draws no arc.
 */
export const Sos = ({
  close,
  startTimer,
  resetTimer,
  sosSentStatus,
  sosErrStatus,
  isSending,
  timerTimeOut,
}: SosProps) => {
  const { theme } = useThemeInComp();
  // A component of its own, so its announcement belongs to this page and is not made while the
  // button shows.
  if (sosSentStatus) {
    return <SentPage close={close} sosErrStatus={sosErrStatus} isSending={isSending} />;
  }
  // Drawn in the circle and also part of the button's label, so a screen reader gets the same
  // seconds.
  const secondsLeft = `${timerTimeOut} sec`;
  return (
    <Flex1>
      <Upper>
        <Title role="heading">{AppConstants.SOS}</Title>
        <Line>{AppConstants.SOS_TEXT_TOP}</Line>
        <HoldCircle $isHeld={timerTimeOut < HOLD_SECONDS}>
          <ProgressRing
            radius={RING_RADIUS}
            width={RING_WIDTH}
            color={theme.color.text.lite}
            trackColor={theme.color.background.whiteTransparent}
            share={(HOLD_SECONDS - timerTimeOut) / HOLD_SECONDS}
          />
          <Seconds>{secondsLeft}</Seconds>
          <HoldArea
            noRipple
            aria-label={AppConstants.SOS + secondsLeft}
            pressRetentionOffset={HOLD_MARGIN}
            onPressIn={startTimer}
            onPressOut={resetTimer}
          />
        </HoldCircle>
      </Upper>
      <Lower>
        <CrossButton aria-label={AppConstants.SOS_CANCEL} onPress={close}>
          <SvgIcon
            svg={IconRegistry.FilledCross}
            fill={theme.color.text.lite}
            width={theme.n56}
            height={theme.n56}
          />
        </CrossButton>
        <Line>{AppConstants.SOS_CANCEL}</Line>
      </Lower>
    </Flex1>
  );
};
