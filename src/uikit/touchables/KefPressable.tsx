/*
 * Wraps the platform's Pressable with a press guard, a touch area of at least thumb size, a ripple
 * where the theme allows it, and dimming while pressed. Callers' other props pass through, and the
 * role is button unless they give one.
 */
import type { ReactNode, Ref } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type View,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { useThemeInComp } from '../theme/useThemeInComp';
import { PRESSED_OPACITY } from './OpacityTouchable';
import { usePressGuard } from './usePressGuard';
import { useTouchArea } from './useTouchArea';

/**
 * The handler takes no event, since the guard calls it without arguments, and `style` is a plain
 * value because the component itself needs the function form to see `pressed`.
 */
export interface KefPressableProps extends Omit<PressableProps, 'onPress' | 'style' | 'children'> {
  onPress?: () => void;
  noRipple?: boolean;
  style?: StyleProp<ViewStyle>;
  children?: ReactNode;
  ref?: Ref<View>;
}

const PressableBase = ({ onPress, noRipple = false, style, role, ...rest }: KefPressableProps) => {
  const { theme } = useThemeInComp();
  const guardedPress = usePressGuard(onPress);
  // Spread after `rest`, so it replaces the caller's hitSlop and onLayout; the hook has received
  // both, keeps a given hitSlop and still calls onLayout.
  const touchArea = useTouchArea(rest);
  // Also decides the clipping below, which keeps the ripple inside rounded corners.
  const hasRipple = theme.androidRipple && !noRipple;
  return (
    <Pressable
      {...rest}
      {...touchArea}
      role={role ?? (rest.accessibilityRole ? undefined : 'button')}
      onPress={guardedPress}
      android_ripple={hasRipple ? { color: theme.androidRippleColor, foreground: true } : null}
      style={({ pressed }) => [hasRipple && styles.clipsRipple, style, pressed && styles.pressed]}
    />
  );
};
PressableBase.displayName = 'KefPressable';

const styles = StyleSheet.create({
  clipsRipple: { overflow: 'hidden' },
  pressed: { opacity: PRESSED_OPACITY },
});

/**
 * The kit's pressable base, a tag on a style template: KefPressable`padding: 8px;`.
 * Extend the result with `styled(...)`. Quick further presses run nothing.
 */
export const KefPressable = styled(PressableBase);
