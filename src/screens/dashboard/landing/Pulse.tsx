import { type ReactNode, useEffect, useState } from 'react';
import { Animated } from 'react-native';
import { animatesNatively } from '../../../host/platform';

const HALF_PULSE_MS = 700;
const FAINTEST = 0.45;

/** Lets a skeleton breathe, so that it reads as loading. One animation serves the whole of it. */
export const Pulse = ({ children }: { children: ReactNode }) => {
  const [opacity] = useState(() => new Animated.Value(1));

  useEffect(() => {
    const fadeTo = (toValue: number) =>
      Animated.timing(opacity, { toValue, duration: HALF_PULSE_MS, useNativeDriver: animatesNatively });
    const pulse = Animated.loop(Animated.sequence([fadeTo(FAINTEST), fadeTo(1)]));
    pulse.start();
    return () => pulse.stop();
  }, [opacity]);

  return <Animated.View style={{ opacity }}>{children}</Animated.View>;
};
