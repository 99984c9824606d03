import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { PRESSED_OPACITY } from './pressFeedback';
import { useTouchArea } from './useTouchArea';

export interface OpacityTouchableProps extends Omit<TouchableOpacityProps, 'hitSlop'> {
  ref?: Ref<View>;
}

/** Dims its content while pressed. */
export const OpacityTouchable = ({ onLayout, role, ...rest }: OpacityTouchableProps) => (
  <TouchableOpacity
    activeOpacity={PRESSED_OPACITY}
    role={role ?? (rest.accessibilityRole ? undefined : 'button')}
    {...rest}
    {...useTouchArea(onLayout)}
  />
);
OpacityTouchable.displayName = 'TouchableOpacity';
