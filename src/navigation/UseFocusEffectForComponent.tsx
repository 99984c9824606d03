import { useIsFocused } from '@react-navigation/native';
import { useEffect } from 'react';

interface Props {
  callback?: (params: unknown) => void;
  params?: unknown;
}

/** For class screens: calls `callback(params)` whenever the screen's focus turns on. Draws nothing. */
export const UseFocusEffectForComponent = ({ callback, params }: Props): null => {
  const isFocused = useIsFocused();
  // biome-ignore lint/correctness/useExhaustiveDependencies: only a change of focus calls back
  useEffect(() => {
    if (isFocused) {
      callback?.(params);
    }
  }, [isFocused]);
  return null;
};
