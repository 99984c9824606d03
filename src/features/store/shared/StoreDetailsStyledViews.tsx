import styled from 'styled-components/native';
import { Button, type ButtonProps, ButtonTypes } from '../../../uikit/buttons/Button';
import { Color } from '../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';

/** The primary button as a bar at the foot of a screen. */
export const BorderLessButton = ({ style, textStyle, ...button }: ButtonProps) => (
  <Button
    type={ButtonTypes.primary}
    height={ScaledSizes.n56}
    width="100%"
    {...button}
    textStyle={[{ fontSize: ScaledSizes.n14 }, textStyle]}
    style={[{ borderRadius: 0 }, style]}
  />
);

/** The pressable frame of a store's photo. */
export const StoreImageWrapper = styled(DebouncedTouchable)`
  margin: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  overflow: hidden;
  background-color: ${Color.Background.mediumLite};
`;
