/** Draws a part of the kit on its own, in the app's theme; `renderScreen` brings navigation and store. */
import { render } from '@testing-library/react-native';
import type { ReactElement, ReactNode } from 'react';
import { ThemeProvider } from 'styled-components/native';
import { AppTheme } from '../src/uikit/AppTheme';

const Themed = ({ children }: { children: ReactNode }) => (
  <ThemeProvider theme={AppTheme}>{children}</ThemeProvider>
);

export const renderWithTheme = (element: ReactElement) => render(element, { wrapper: Themed });
