import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { askAgent } from '../../../device/askAgent';
import { H12PrimaryBoldText, H14PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import {
  ACTIVATION_TIMER_TEXT,
  SB_CONFIRM_LED_DESCRIPTION,
  SB_CONFIRM_LED_HEADER,
  SB_CONFIRM_LED_TEXT,
} from '../constants/deviceFlowTexts';
import type { DeviceStepProps } from './DeviceStep';
import { DeviceStep, StepPicture } from './DeviceStep';

/* The steps between the scan of a SIM card and the device's login. */

const Notice = styled(H12PrimaryBoldText)`
  padding: 6px 16px;
  text-align: center;
  color: ${Color.Tag.error};
  background-color: ${Color.Tag.bgPending};
`;

const Hint = styled(H14PrimaryText)`
  padding: 8px 16px 24px;
  text-align: center;
`;

interface PictureStepProps extends Omit<DeviceStepProps, 'children'> {
  picture: string | undefined;
}

export const InsertSimStep = ({
  picture,
  notice = ACTIVATION_TIMER_TEXT,
  ...frame
}: PictureStepProps & { notice?: string }) => (
  <DeviceStep {...frame}>
    <StepPicture uri={picture} />
    <Notice>{notice}</Notice>
  </DeviceStep>
);

/** `onPress` runs once the agent has also said yes to the question. */
export const ConfirmLedStep = ({ picture, onPress, ...frame }: PictureStepProps) => (
  <DeviceStep
    {...frame}
    onPress={() =>
      askAgent({
        heading: SB_CONFIRM_LED_HEADER,
        primaryMsg: SB_CONFIRM_LED_DESCRIPTION,
        primaryBtnTxt: AppConstants.BUTTON_YES,
        secondaryBtnTxt: AppConstants.BUTTON_NO,
        onPrimaryBtnClick: onPress,
      })
    }
  >
    <StepPicture uri={picture} />
    <Hint>{SB_CONFIRM_LED_TEXT}</Hint>
  </DeviceStep>
);
