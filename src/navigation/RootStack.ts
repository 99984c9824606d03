import { createNativeStackNavigator } from '@react-navigation/native-stack';

/** The one root stack: a navigator with its screens and groups. */
export const RootStack = createNativeStackNavigator();
