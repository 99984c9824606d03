// biome-ignore lint/correctness/useReactNativePlatformComponents: the app ships on Android; the browser page brings its own toast
import { ToastAndroid } from 'react-native';

export function showShortToast(text: string): void {
  ToastAndroid.show(text, ToastAndroid.SHORT);
}

export function showLongToast(text: string): void {
  ToastAndroid.show(text, ToastAndroid.LONG);
}
