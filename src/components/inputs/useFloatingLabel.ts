import { useEffect, useRef, useState } from 'react';
import { Animated } from 'react-native';

const RISE_MS = 300;
const SINK_MS = 400;

/** Where a label stands: 0 on the entry's line, 1 above it. It rises with every change of the text. */
export const useFloatingLabel = (value: string, startsUp: boolean) => {
  const [position] = useState(() => new Animated.Value(startsUp ? 1 : 0));
  const isUp = useRef(startsUp);

  const [move] = useState(() => (up: boolean) => {
    if (isUp.current !== up) {
      isUp.current = up;
      // Font size and offset can't be driven by the native side.
      Animated.timing(position, {
        toValue: up ? 1 : 0,
        duration: up ? RISE_MS : SINK_MS,
        useNativeDriver: false,
      }).start();
    }
  });

  const lastValue = useRef(value);
  useEffect(() => {
    if (lastValue.current !== value) {
      lastValue.current = value;
      move(true);
    }
  }, [value, move]);

  return { position, move };
};
