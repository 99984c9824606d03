/*
 * Lets the agent past the merchant's code after a countdown, and tells them when that is no longer
 * possible. The card starts a background timer as it is drawn, keeps its link button disabled
 * while time is left, then changes its text and passes a press on to `onSkip`. The separate sheet
 * has a single button that runs the caller's `onGotIt`. Neither keeps a count of skips: when to
 * show which is up to the caller.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { askAgent } from '../../../device/askAgent';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H12PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { SKIP_REVERSE_PICKUP_OTP_TIME } from '../constants/deviceFlowConstants';
import {
  SKIP_OTP_IN,
  SKIP_OTP_NOW_TEXT,
  SKIP_OTP_TEXT,
  UNABLE_TO_GET_OTP_FROM_MERCHANT_TEXT,
} from '../constants/deviceFlowTexts';
import { useBackgroundTimer } from '../useBackgroundTimer';

/**
 * There is no right padding, so the link button at that end reaches the card's edge.
 */
const Card = styled(FlexRowAlignCenter)`
  margin: 8px 16px;
  padding: 12px 0 12px 16px;
  border-radius: 8px;
  background-color: ${Color.Background.secondaryTint};
`;

export interface SkipOtpCardProps {
  /**
   * The default steps in only for undefined; an empty string stays empty. The same goes for the
   * two texts below.
   */
  title?: string;
  /** The remaining seconds follow it. */
  preTimeElapsed?: string;
  postTimeElapsed?: string;
  timerInMilliseconds?: number;
  /**
   * Keeps the button disabled even after the countdown; false does not shorten the wait.
   */
  isDisabled?: boolean;
  onSkip: () => void;
}

/** Once a wait has passed, lets the agent go on without the merchant's code. Drawn only for an agent who may. */
export const SkipOtpCard = ({
  title = UNABLE_TO_GET_OTP_FROM_MERCHANT_TEXT,
  preTimeElapsed = SKIP_OTP_IN,
  postTimeElapsed = SKIP_OTP_NOW_TEXT,
  timerInMilliseconds = SKIP_REVERSE_PICKUP_OTP_TIME,
  isDisabled = false,
  onSkip,
}: SkipOtpCardProps) => {
  const { timeRemaining } = useBackgroundTimer(timerInMilliseconds);
  // Text and button both hang on this, so they change together at 0. The seconds are rounded up:
  // 59200 ms reads "60 secs" and the last millisecond still "1 secs", never "0 secs".
  const isWaiting = timeRemaining > 0;
  return (
    <Card>
      <Flex1>
        <H12PrimaryBoldText>{title}</H12PrimaryBoldText>
        <H12GreyText>
          {isWaiting ? preTimeElapsed : postTimeElapsed}
          {isWaiting ? (
            <H12PrimaryBoldText>{`${Math.ceil(timeRemaining / 1000)} secs`}</H12PrimaryBoldText>
          ) : null}
        </H12GreyText>
      </Flex1>
      <Button
        type={ButtonTypes.link}
        text={SKIP_OTP_TEXT}
        height={44}
        disabled={isWaiting || isDisabled}
        onPress={onSkip}
      />
    </Card>
  );
};

/** Tells the agent that they have used up their pickups without a code. */
export const showSkipOtpLimit = (heading: string, message: string, onGotIt: () => void): void =>
  askAgent({
    heading,
    primaryMsg: message,
    primaryBtnTxt: AppConstants.GOT_IT_TEXT,
    onPrimaryBtnClick: onGotIt,
    showSecondaryBtn: false,
    customElement: <SvgIcon svg={IconRegistry.Error} width={112} height={112} />,
    childrenPosition: 'above-heading',
    contentAlignment: 'center',
  });
