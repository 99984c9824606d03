/*
 * Sets the status bar's style and colour and fills the top inset with the same colour; flex 0
 * keeps that strip from growing beyond the inset.
 */
import type { ReactElement } from 'react';
import { StatusBar, type StatusBarStyle } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';

export interface StatusBarOptions {
  statusBarStyle?: StatusBarStyle;
  statusBarColor?: string;
}

export const StatusBarView = ({
  statusBarStyle = 'light-content',
  statusBarColor,
}: StatusBarOptions): ReactElement => (
  <>
    <StatusBar barStyle={statusBarStyle} backgroundColor={statusBarColor} />
    <SafeAreaView edges={['top']} style={{ flex: 0, backgroundColor: statusBarColor }} />
  </>
);
