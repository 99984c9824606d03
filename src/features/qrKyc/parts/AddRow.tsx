/*
 * Draws the tappable plus-icon row that ends a list, in a general form and in one for QR codes.
 * The QR form picks its wording by whether codes exist already, and takes no presses while a
 * request is running.
 */
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useIsRequestRunning } from '../../../store/storeHooks';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H14GreenBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { QrNudgeConstants } from '../shared/QrNudgeConstants';

/**
 * Built on the debounced touchable, so that a quick double tap does not start the add action
 * twice.
 */
const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S16}px;
`;

interface AddRowProps {
  text: string;
  disabled?: boolean;
  onPress: () => void;
}

/** The last row of a list, which adds to it. */
export const AddRow = ({ text, disabled, onPress }: AddRowProps) => {
  const { theme } = useThemeInComp();
  return (
    <Row disabled={disabled} onPress={onPress}>
      <SvgIcon svg={IconRegistry.AddCircleBtn} width={25} height={25} fill={theme.color.main.primary} />
      <H14GreenBoldText>{text}</H14GreenBoldText>
    </Row>
  );
};

export const AddQrRow = ({ hasCodes, onPress }: { hasCodes: boolean; onPress: () => void }) => {
  const { ADD_ANOTHER, ADD_NEW } = QrNudgeConstants.ADD_QR_MESSAGE;
  // The hook stands inside the JSX but runs on each render, as React demands; do not move it
  // behind a condition.
  return (
    <AddRow text={hasCodes ? ADD_ANOTHER : ADD_NEW} disabled={useIsRequestRunning()} onPress={onPress} />
  );
};
