import type { Ref } from 'react';
import { TouchableOpacity, type TouchableOpacityProps, type View } from 'react-native';
import { withPreventDoubleClick } from './usePressGuard';
import { useTouchArea } from './useTouchArea';

/** How much of a control still shows while a finger rests on it. */
export const PRESSED_OPACITY = 0.6;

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

/** For cards, links and icon buttons: acts at the first tap and ignores the rest of a quick series. */
export const DebouncedTouchable = withPreventDoubleClick(OpacityTouchable);
