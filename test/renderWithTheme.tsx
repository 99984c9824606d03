/** Draws a part of the kit on its own, in the app's theme; `renderScreen` brings navigation and store. */
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { AppTheme } from '../src/uikit/theme/AppTheme';

const METRICS = {
  frame: { x: 0, y: 0, width: 360, height: 800 },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
};

const Themed = ({ children }: { children: ReactNode }) => (
  <SafeAreaProvider initialMetrics={METRICS}>
    <ThemeProvider theme={AppTheme}>{children}</ThemeProvider>
  </SafeAreaProvider>
);

export const renderWithTheme = (element: ReactElement) => render(element, { wrapper: Themed });
