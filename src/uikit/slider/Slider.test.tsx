/*
 * Plays finger gestures on the header as synthetic responder events and compares the drawn top
 * edge with positions worked out from the geometry. Fake timers let each spring run to its end
 * before the resting place is read. The second test changes the frame under a mounted sheet, to
 * show that the handlers use the new geometry.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { StyleSheet, Text } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { letTimePass } from '../../../test/steps';
import type { SliderHandle } from './Animator';
import { Slider, SliderWrapper } from './Slider';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const metrics = (height: number) => ({
  frame: { x: 0, y: 0, width: 360, height },
  insets: { top: 0, left: 0, right: 0, bottom: 0 },
});

/** The top edge of the sheet as it is drawn. */
const top = () => {
  // The text has no `top` of its own, so the search climbs to the nearest ancestor that has one,
  // the animated panel. Rounding to hundredths makes square-root positions comparable.
  let panel = screen.getByText('Header').parent;
  while (panel && StyleSheet.flatten(panel.props.style)?.top === undefined) {
    panel = panel.parent;
  }
  return Math.round(Number(StyleSheet.flatten(panel?.props.style).top) * 100) / 100;
};

/**
 * PanResponder works out `dy` from the touch history and not from `nativeEvent`, so the bank must
 * hold the previous and current points with rising times.
 */
const touch = (startY: number, y: number, time: number) => ({
  nativeEvent: { touches: [], changedTouches: [] },
  touchHistory: {
    indexOfSingleActiveTouch: 0,
    numberActiveTouches: 1,
    mostRecentTimeStamp: time,
    touchBank: [
      {
        touchActive: true,
        startPageX: 0,
        startPageY: startY,
        startTimeStamp: 0,
        previousPageX: 0,
        previousPageY: startY,
        previousTimeStamp: time - 1,
        currentPageX: 0,
        currentPageY: y,
        currentTimeStamp: time,
      },
    ],
  },
});

/** Moves a finger that rests on the header, and tells where the sheet was before it was let go. */
const drag = async (dy: number) => {
  const header = screen.getByText('Header');
  fireEvent(header, 'responderGrant', touch(500, 500, 1));
  fireEvent(header, 'responderMove', touch(500, 500 + dy, 2));
  // Read before the release, which starts the spring and so changes the position.
  const dragged = top();
  fireEvent(header, 'responderRelease', touch(500, 500 + dy, 3));
  await letTimePass(5000);
  return dragged;
};

test('the sheet follows a finger on its header, toggles beyond the threshold and springs back below it', async () => {
  renderWithTheme(
    <SafeAreaProvider initialMetrics={metrics(800)}>
      <SliderWrapper headerHeight={40} headerComponent={<Text>Header</Text>}>
        <Text>Body</Text>
      </SliderWrapper>
    </SafeAreaProvider>,
  );
  // The sheet is 75% of 800, so 600 high, and its upper position is 200. Resting down leaves 140
  // in view: 200 + (600 - 140) = 660.
  expect(top()).toBe(660);

  // Each row starts where the one before came to rest. The threshold is 600 / 11, about 54.5, so
  // 50 springs back and 60 toggles. Above the upper position the sheet rises by the root of the
  // travel: 100 gives 200 - 10 = 190, and 4000 is capped at the root of 800, giving 171.72.
  const travels: [dy: number, dragged: number, rested: number][] = [
    [-50, 610, 660],
    [200, 860, 660],
    [-60, 600, 200],
    [-100, 190, 200],
    [-4000, 171.72, 200],
    [50, 250, 200],
    [60, 260, 660],
  ];
  for (const [dy, dragged, rested] of travels) {
    expect([dy, await drag(dy), top()]).toEqual([dy, dragged, rested]);
  }
});

test('after the frame has grown, a drag and the handle still move the sheet between its new positions', async () => {
  const handle = createRef<SliderHandle>();
  renderWithTheme(
    <SafeAreaProvider initialMetrics={metrics(400)}>
      <Slider ref={handle} containerHeight={300} headerHeight={40} headerComponent={<Text>Header</Text>} />
    </SafeAreaProvider>,
  );
  expect(top()).toBe(100);

  // The event climbs from the header to the provider, which takes over the new frame.
  fireEvent(screen.getByText('Header'), 'insetsChange', { nativeEvent: metrics(800) });
  expect(top()).toBe(100);
  // The upper position is now 800 - 300 = 500 and the lower one 500 + 150 = 650; with a threshold
  // of about 27, a drag of 10 springs back and one of 100 toggles.
  expect(await drag(10)).toBe(510);
  expect(top()).toBe(500);
  expect(await drag(100)).toBe(600);
  expect(top()).toBe(650);

  act(() => handle.current?.scrollUpView());
  await letTimePass(5000);
  expect(top()).toBe(500);
});
