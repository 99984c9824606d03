import {
  createNativeStackNavigator,
  type NativeStackNavigationOptions,
} from '@react-navigation/native-stack';

/** The one root stack: a navigator with its screens and groups. */
export const RootStack = createNativeStackNavigator();

/** Screens draw their own app bar. Without a colour they would start on the library's grey. */
export const defaultNavigatorScreenOptions: NativeStackNavigationOptions = {
  headerShown: false,
  contentStyle: { backgroundColor: '#fff' },
};

/** A modal is a see-through layer; its own content slides or fades in. */
export const transparentModalOptions: NativeStackNavigationOptions = {
  headerShown: false,
  presentation: 'transparentModal',
  animation: 'fade',
  contentStyle: { backgroundColor: 'transparent' },
};
