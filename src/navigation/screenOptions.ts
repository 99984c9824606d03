import type { NativeStackNavigationOptions } from '@react-navigation/native-stack';

/** Screens draw their own app bar. */
export const defaultNavigatorScreenOptions: NativeStackNavigationOptions = { headerShown: false };

/** A modal is a see-through layer; its own content slides or fades in. */
export const transparentModalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
};
