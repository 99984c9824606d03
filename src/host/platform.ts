import { Dimensions, PixelRatio, Platform } from 'react-native';

export const isIOS = Platform.OS === 'ios';

/** What the app tells others about its system; in a browser it stands for the Android app. */
export const osName = isIOS ? 'ios' : 'android';

/** A browser moves animated views from script; everywhere else the platform does it, without stutter. */
export const animatesNatively = Platform.OS !== 'web';

/** Android's API level. */
export const apiLevel = Number(Platform.Version) || 0;

export function pixelRatio(): number {
  return PixelRatio.get();
}

export function windowSize(): { width: number; height: number } {
  const { width, height } = Dimensions.get('window');
  return { width, height };
}
