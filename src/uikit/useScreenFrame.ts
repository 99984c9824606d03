import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';

/** The room that a screen has between the phone's own bars. */
export const useScreenFrame = (): { width: number; height: number } => {
  const { width, height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  return { width, height: height - top - bottom };
};
