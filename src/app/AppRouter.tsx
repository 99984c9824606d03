import { useEffect } from 'react';
import { LogBox } from 'react-native';
import { initialWindowMetrics, SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { ThemeProvider } from 'styled-components/native';
import { windowSize } from '../host/platform';
import { BiometricGate } from '../session/BiometricGate';
import { AppStore } from '../store/AppStore';
import { WindowFrame } from '../uikit/layout/WindowFrame';
import { AppTheme } from '../uikit/theme/AppTheme';
import { Color } from '../uikit/tokens/Color';
import { BaseRouter } from './BaseRouter';

interface LaunchProps {
  payload?: string;
}

/** Without metrics at hand nothing would be drawn until the platform has measured the screen. */
const screenMetrics = () =>
  initialWindowMetrics ?? {
    frame: { x: 0, y: 0, ...windowSize() },
    insets: { top: 0, right: 0, bottom: 0, left: 0 },
  };

/** The component that the host starts. */
export const AppRouter = ({ payload }: LaunchProps) => {
  useEffect(() => {
    LogBox.ignoreAllLogs(true);
    LogBox.ignoreLogs(['Warning: Each', 'Warning: Failed']);
    // The next start asks for the agent's biometrics again.
    return () => BiometricGate.onAppClosed();
  }, []);

  return (
    <Provider store={AppStore}>
      <ThemeProvider theme={AppTheme}>
        <SafeAreaProvider initialMetrics={screenMetrics()}>
          <WindowFrame barColor={Color.Main.primary}>
            <BaseRouter payload={payload ?? null} />
          </WindowFrame>
        </SafeAreaProvider>
      </ThemeProvider>
    </Provider>
  );
};
