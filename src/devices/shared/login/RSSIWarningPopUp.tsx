/*
 * Warns the agent of a poor signal and asks whether to go back or continue. The error code is
 * looked up in the configured lists; the result decides whether continuing is offered and which
 * extra message is shown. The pop-up does not close itself: its callbacks do that, as those made
 * by `showPoorSignal` do, which also ignore a second press.
 */
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { BasicDialog } from '../../../components/modals/BasicDialog';
import { Headline } from '../../../components/steps/outcomeStyles';
import { IconRegistry } from '../../../constants/IconRegistry';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexColumnAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { stayHere } from '../steps/DeviceStep';
import { poorSignalOf } from './poorSignal';

/**
 * Frozen, so a caller that shares these texts cannot change them at run time.
 */
export const RssiWarningTexts = Object.freeze({
  HEADING_TEXT: 'Poor signal strength in the area',
  SUBTEXT:
    'Looks like the selected SIM provider doesn’t have good signal in this area leading to poor device performance.',
  GO_BACK: 'Go Back',
  CONTINUE: 'Continue',
});

const Column = styled(FlexColumnAlignCenter)`
  gap: 12px;
`;

const Line = styled(H14PrimaryText)`
  text-align: center;
`;

interface RSSIWarningPopUpProps {
  /**
   * When left out it becomes an empty string, which is looked up like any other code.
   */
  errorCode?: string;
  /**
   * Removes "Continue" even for a code that only warns. False does not bring it back for a
   * blocking code.
   */
  hideSecondaryBtn?: boolean;
  /** Both close the pop-up themselves. */
  onPrimaryBtnClick?: () => void;
  /**
   * Reaches the dialog through the rest props, like the message and its colour.
   */
  onSecondaryBtnClick?: () => void;
  /**
   * An empty string also falls back to "Go Back".
   */
  primaryBtnTxt?: string;
  primaryMsg?: string;
  primaryMsgColor?: string;
}

/** Tells that the device's SIM has a poor signal at the shop. */
export const RSSIWarningPopUp = ({
  errorCode = '',
  hideSecondaryBtn,
  onPrimaryBtnClick,
  primaryBtnTxt,
  ...dialog
}: RSSIWarningPopUpProps) => {
  const { theme } = useThemeInComp();
  // Undefined for a code in neither list: the general text then stands without the extra line, and
  // "Continue" stays unless the caller hides it.
  const signal = poorSignalOf(errorCode);
  // Takes over the back key, so that the agent answers with a button and one of the callbacks
  // runs.
  useOnTopBackHandler(stayHere);
  return (
    <BasicDialog
      {...dialog}
      contentAlignment="center"
      primaryBtnTxt={primaryBtnTxt || RssiWarningTexts.GO_BACK}
      onPimaryBtnClick={onPrimaryBtnClick}
      secondaryBtnTxt={
        hideSecondaryBtn || signal === 'RSSI_THRESHOLD_DEVICE_BLOCK' ? undefined : RssiWarningTexts.CONTINUE
      }
    >
      <Column>
        <SvgIcon svg={IconRegistry.ErrorFilled} width={94} height={94} fill={theme.color.tag.error} />
        <Headline role="heading">{RssiWarningTexts.HEADING_TEXT}</Headline>
        <Line>{RssiWarningTexts.SUBTEXT}</Line>
        {signal ? <Line>{getConfigErrorCodeMessage(signal)}</Line> : null}
      </Column>
    </BasicDialog>
  );
};
