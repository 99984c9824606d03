import { createContext, type ReactNode, useContext } from 'react';
import { KeyboardAvoidingView, StyleSheet, View } from 'react-native';
import { useSafeAreaFrame, useSafeAreaInsets } from 'react-native-safe-area-context';
import { type ColorToken, useThemeInComp } from '../theme/useThemeInComp';

/** 1 in the app's own window, more in those that dialogs and scanners lay over it. */
export const WindowLevel = createContext(0);

interface WindowFrameProps {
  /** Stands behind the phone's status bar; without it what lies beneath shows there. */
  barColor?: ColorToken;
  children?: ReactNode;
}

/**
 * Newer phones lay the app's windows beneath their status and navigation bars, and leave it to the app to make
 * room for the keyboard. This keeps a window's content clear of all three. Where the phone does so itself, there is
 * nothing to keep clear of.
 */
export const WindowFrame = ({ barColor, children }: WindowFrameProps) => {
  const style = useThemeInComp();
  const { top, bottom } = useSafeAreaInsets();
  const level = useContext(WindowLevel) + 1;
  return (
    <KeyboardAvoidingView
      behavior="padding"
      enabled={top + bottom > 0}
      // The lower strip is part of what the keyboard covers.
      keyboardVerticalOffset={-bottom}
      style={styles.fill}
    >
      <View style={{ height: top, backgroundColor: barColor?.(style) }} />
      <View style={styles.fill}>
        <WindowLevel.Provider value={level}>{children}</WindowLevel.Provider>
      </View>
      <View style={{ height: bottom }} />
    </KeyboardAvoidingView>
  );
};

const styles = StyleSheet.create({ fill: { flex: 1 } });

/** The room that a screen has between the phone's own bars. */
export const useScreenFrame = (): { width: number; height: number } => {
  const { width, height } = useSafeAreaFrame();
  const { top, bottom } = useSafeAreaInsets();
  return { width, height: height - top - bottom };
};
