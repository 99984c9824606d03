/*
 * Wraps the toolkit's touchable with a shared pressed opacity and the button role. Both come
 * before the caller's props, which can override them; the result of `useTouchArea` comes last and
 * wins.
 */
import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { PRESSED_OPACITY } from './pressFeedback';
import { useTouchArea } from './useTouchArea';

/** The toolkit's touchable drops `role`: say `accessibilityRole`. */
export interface OpacityTouchableProps extends Omit<TouchableOpacityProps, 'role'> {
  ref?: Ref<View>;
}

/** Dims its content while pressed. */
export const OpacityTouchable = (props: OpacityTouchableProps) => (
  <TouchableOpacity
    activeOpacity={PRESSED_OPACITY}
    accessibilityRole="button"
    {...props}
    {...useTouchArea(props)}
  />
);
OpacityTouchable.displayName = 'TouchableOpacity';
