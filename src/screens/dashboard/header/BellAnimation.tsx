/*
 * Draws the notification bell and swings it about its top edge when it is given a new positive
 * count. An effect drives one frame value from 0 to 100, and the view interpolates that value into
 * an angle.
 */
import { useEffect, useState } from 'react';
import { Animated, Easing } from 'react-native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { animatesNatively } from '../../../host/platform';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

const LAST_FRAME = 100;
/**
 * Linear time makes a frame last 12 ms, so the widest tilt, 20 degrees at frame 15, comes after
 * 180 ms.
 */
const DURATION_MS = 1200;

/** Which way the bell hangs at which frame. */
const swing = {
  inputRange: [0, 15, 35, 55, 75, LAST_FRAME],
  outputRange: ['0deg', '20deg', '-16deg', '11deg', '-6deg', '0deg'],
};

/** Rings once for each new count; a count of 0 is silence. */
export const BellAnimation = ({ count }: { count: number }) => {
  const { theme } = useThemeInComp();
  const [frame] = useState(() => new Animated.Value(0));

  useEffect(() => {
    if (count <= 0) {
      return;
    }
    // A finished ring leaves the value at 100; without this reset the next one would not move.
    frame.setValue(0);
    const ringing = Animated.timing(frame, {
      toValue: LAST_FRAME,
      duration: DURATION_MS,
      easing: Easing.linear,
      useNativeDriver: animatesNatively,
    });
    ringing.start();
    return () => ringing.stop();
  }, [count, frame]);

  return (
    <Animated.View style={{ transformOrigin: 'top', transform: [{ rotate: frame.interpolate(swing) }] }}>
      <SvgIcon
        svg={IconRegistry.Notifications}
        fill={theme.color.background.lite}
        width={theme.n24}
        height={theme.n24}
      />
    </Animated.View>
  );
};
