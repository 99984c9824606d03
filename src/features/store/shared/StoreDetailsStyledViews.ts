import styled from 'styled-components/native';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

/** The primary button as a bar at the foot of a screen. */
export const BorderLessButton = styled(Button).attrs(({ theme, type, height, textStyle, style }) => ({
  type: type ?? ButtonTypes.primary,
  height: height ?? theme.n56,
  textStyle: [{ fontSize: theme.n14 }, textStyle],
  // Not in the template: single corners would not replace the kit's radius.
  style: [{ borderRadius: 0 }, style],
}))`
  width: 100%;
`;

/** The pressable frame of a store's photo. */
export const StoreImageWrapper = styled(DebouncedTouchable)`
  margin: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  overflow: hidden;
  background-color: ${Color.Background.mediumLite};
`;
