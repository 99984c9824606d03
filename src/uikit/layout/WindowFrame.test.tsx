/*
 * Mounts a screen and a dialog under given insets, raises a keyboard, and compares the room that
 * each frame keeps free before and after. The layout events must come before the keyboard's,
 * because the padding is worked out from the measured frame.
 */
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { KeyboardAvoidingView, StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { ThemeProvider } from 'styled-components/native';
import { remote } from '../../../dev/host/remoteControl';
import { ScreenModal } from '../../components/modals/ScreenModal';
import { AppTheme } from '../theme/AppTheme';
import { WindowFrame } from './WindowFrame';

type Element = ReturnType<typeof screen.getByText>;

const WINDOW = { x: 0, y: 0, width: 360, height: 800 };

/** What the frames keep free: at the top, at the bottom, and above that for the keyboard. */
const rooms = () =>
  screen.UNSAFE_getAllByType(KeyboardAvoidingView).map((frame) => {
    // Only host elements match, in tree order; the two skipped ones are the content's view and its
    // text.
    const [window, upper, , , lower] = frame.findAll((element: Element) =>
      /^(View|Text)$/.test(String(element.type)),
    );
    const style = (element: typeof window) => StyleSheet.flatten(element?.props.style);
    return [style(upper).height, style(lower).height, style(window).paddingBottom];
  });

// The keyboard's top at 500 in a window of 800 covers 300; the lower strip already takes 48, which
// leaves 252. With insets of 0 the avoidance is switched off, hence 0.
test.each([
  ['a phone that lays windows beneath its bars', { top: 32, bottom: 48 }, [32, 48, 252]],
  ['a phone that makes the room itself', { top: 0, bottom: 0 }, [0, 0, 0]],
])('screens and dialogs stay clear of bars and keyboard: %s', async (_phone, insets, expected) => {
  render(
    <SafeAreaProvider initialMetrics={{ frame: WINDOW, insets: { ...insets, left: 0, right: 0 } }}>
      <ThemeProvider theme={AppTheme}>
        <WindowFrame>
          <Text>screen</Text>
        </WindowFrame>
        <ScreenModal>
          <Text>dialog</Text>
        </ScreenModal>
      </ThemeProvider>
    </SafeAreaProvider>,
  );
  const atRest = [insets.top, insets.bottom, 0];
  expect(rooms()).toEqual([atRest, atRest]);
  for (const text of ['screen', 'dialog']) {
    // The event climbs from the text to the nearest layout handler, which is the frame's.
    fireEvent(screen.getByText(text), 'layout', { persist() {}, nativeEvent: { layout: WINDOW } });
  }
  await act(async () =>
    remote.emit('keyboardDidShow', { endCoordinates: { screenX: 0, screenY: 500, width: 360, height: 252 } }),
  );
  expect(rooms()).toEqual([expected, expected]);
});
