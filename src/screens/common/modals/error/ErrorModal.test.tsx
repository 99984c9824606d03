/*
 * Checks the order in which the error sheet runs a button's action, steps back and reports the
 * close. `open` puts the sheet over two screens, so three open routes mean that it is still there
 * and two that it has gone. The handlers from `hear` write to the shared `told`, which has to be
 * emptied before each test for the exact comparisons to hold.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { ErrorModal } from './ErrorModal';

/** What the flow hears, each with the number of routes that are then open. */
const told: [string, number][] = [];
const hear = (name: string) => () => {
  // The routes are counted when the handler runs, not when it is made.
  told.push([name, openRoutes().length]);
};

/**
 * Called without params, the sheet gets none at all, not even these defaults. Given params are
 * spread last and so replace a default of the same name.
 */
const open = (params?: object) =>
  renderScreen({
    route: 'ErrorModal',
    screen: ErrorModal,
    params: params && { heading: 'Error', body: 'No network', onClose: hear('closed'), ...params },
    beneath: ['ZubDashboard', 'PosLanding'],
  });

/** The step back follows on the next frame. */
const inOneFrame = (run: () => unknown) =>
  act(async () => {
    // The awaited frame is requested after the run, so it comes behind a frame that the run itself
    // has requested.
    run();
    await new Promise((resolve) => requestAnimationFrame(resolve));
  });

const press = (text: string) => inOneFrame(() => fireEvent.press(screen.getByText(text)));
const pressCross = () => inOneFrame(() => fireEvent.press(screen.getByLabelText('Close')));

beforeEach(() => {
  told.length = 0;
});

// The first case also has a footer button with an empty text, which must not displace the single
// button.
it.each([
  [
    'the single button',
    { action: hear('action'), actionText: 'RETRY', primaryBTN: { actionText: '' } },
    'RETRY',
  ],
  ['the right button', { primaryBTN: { actionText: 'YES', action: hear('action') } }, 'YES'],
  [
    'the left button',
    { primaryBTN: { actionText: 'YES' }, secondaryBTN: { actionText: 'NO', action: hear('action') } },
    'NO',
  ],
])('%s acts first, then the sheet closes, then the flow is told', async (_name, params, button) => {
  await open(params);
  expect(screen.queryByText('OK')).toBeNull();
  await press(button);
  expect(told).toEqual([
    ['action', 3],
    ['closed', 2],
  ]);
});

it('opened by a payload with anything in it, it still shows and closes', async () => {
  // Each param has the wrong type, so the texts fall back, "OK" for the button, and the handlers
  // do nothing.
  await open({ heading: {}, body: ['x'], action: 'x', onClose: {}, primaryBTN: 'x' });
  await press('OK');
  expect(openRoutes()).toHaveLength(2);
});

it('steps back once, however often it is asked to close', async () => {
  await open();
  await inOneFrame(() => {
    fireEvent.press(screen.getByLabelText('Close'));
    fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  });
  // One more frame, in which a second step back would show as a single remaining route.
  await inOneFrame(() => {});
  expect(openRoutes()).toHaveLength(2);
});

it.each([
  [true, 2],
  [false, 3],
])(
  'cancellable: %s, so the back key leaves %d routes; the cross always closes',
  async (isCancellable, left) => {
    await open({ isCancellable });
    await inOneFrame(() => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'));
    expect(openRoutes()).toHaveLength(left);
    if (!isCancellable) {
      await pressCross();
      expect(told).toEqual([['closed', 2]]);
    }
  },
);

// Two steps back from three routes: the action's own removes the sheet, the one that follows
// removes PosLanding.
it('an action that steps back itself takes the screen beneath along', async () => {
  await open({ action: () => NavigationHelper.goBack() });
  await press('OK');
  expect(openRoutes()).toMatchObject([{ name: 'ZubDashboard' }]);
});

// Here the step back removes the pushed Sos, so the sheet has to leave the routes by another way.
it('never stays as an unseen layer where its step back took another screen', async () => {
  await open({ action: () => NavigationHelper.push('Sos') });
  await press('OK');
  expect(openRoutes()).toMatchObject([{ name: 'ZubDashboard' }, { name: 'PosLanding' }]);
});
