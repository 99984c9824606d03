/*
 * Plays through the error sheet as the agent sees it: show() asks for one on behalf of a screen,
 * press() uses a button, and the route names tell what followed. The asking screen, PosLanding, is
 * taken afresh before each test. Because sheets and their follow-ups wait until that screen is in
 * front, each step lets a frame pass before the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRouteNames, renderScreen } from '../../test/renderScreen';
import { AppConstants } from '../constants/AppConstants';
import { type ScreenRef, topScreen } from '../navigation/openScreens';
import { ErrorModal } from '../screens/common/modals/error/ErrorModal';
import { NavigationHelper } from './NavigationHelper';
import { type ErrorSheet, showErrorModal } from './showErrorModal';

const STACK = ['ZubDashboard', 'PosLanding'];
let asker: ScreenRef;

/** The sheet steps back on the next frame. */
const step = (move: () => unknown) =>
  act(async () => {
    move();
    await new Promise((resolve) => requestAnimationFrame(resolve));
  });
const show = (sheet: ErrorSheet) => step(() => showErrorModal(asker, sheet));
/**
 * The cross has no text, so it is found by its label.
 */
const press = (text: string) =>
  step(() => fireEvent.press(screen.queryByText(text) ?? screen.getByLabelText(text)));
const opens = (route: string) => () => NavigationHelper.push(route);

beforeEach(async () => {
  // The sheet's own screen is rendered first and then closed, which leaves PosLanding on top as
  // the asker.
  await renderScreen({ route: 'ErrorModal', screen: ErrorModal, beneath: STACK });
  await step(NavigationHelper.goBack);
  asker = topScreen();
});

const footer = {
  primaryBTN: { actionText: 'YES', action: opens('Sos') },
  secondaryBTN: { actionText: 'NO', action: opens('HelpDesk') },
};

// The button's route opens first and OrderList, from onClose, lands above it. "Close" counts as no
// button and runs onDismiss; "OK" is a button without an action, so only onClose follows.
it.each<[string, ErrorSheet, string[]]>([
  ['RETRY', { actionText: 'RETRY', action: opens('Sos') }, ['Sos']],
  ['YES', footer, ['Sos']],
  ['NO', footer, ['HelpDesk']],
  ['Close', footer, ['TaskList']],
  ['OK', {}, []],
])('what "%s" opens stays open', async (button, sheet, opened) => {
  await show({ ...sheet, onDismiss: opens('TaskList'), onClose: opens('OrderList') });
  await press(button);
  expect(openRouteNames()).toEqual([...STACK, ...opened, 'OrderList']);
});

it('shows a retry that fails at once in a new sheet, which is never empty', async () => {
  await show({ body: 'No network', action: () => showErrorModal(asker, { body: '' }) });
  await press('OK');
  expect(openRouteNames()).toEqual([...STACK, 'ErrorModal']);
  expect(screen.getByText('Error')).toBeTruthy();
  expect(screen.getByText(AppConstants.SOMETHING_WENT_WRONG)).toBeTruthy();
});

it('tells failures one after the other, and the same one once', async () => {
  // The second text repeats the sheet in view and is dropped; the third waits for the asker to
  // return.
  for (const body of ['No network', 'No network', 'No plans']) await show({ body });
  await press('OK');
  expect(screen.getByText('No plans')).toBeTruthy();
  await press('OK');
  expect(openRouteNames()).toEqual(STACK);
});

it('waits while another screen lies over the asking one', async () => {
  await step(opens('Sos'));
  await show({ body: 'Late' });
  expect(openRouteNames()).toEqual([...STACK, 'Sos']);
  await step(NavigationHelper.goBack);
  expect(screen.getByText('Late')).toBeTruthy();
});

it('neither goes on nor shows anything for a screen that has closed', async () => {
  await show({ onClose: opens('Sos') });
  // This takes away the sheet and its asker together, so onClose has no screen to return to.
  await step(() => NavigationHelper.navigate('ZubDashboard'));
  await show({ body: 'Late' });
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});

it('can close the asking screen first', async () => {
  await show({ leaveFirst: true, onClose: opens('Sos') });
  // PosLanding is gone, so onClose now hangs on the dashboard beneath the sheet.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'ErrorModal']);
  await press('OK');
  expect(openRouteNames()).toEqual(['ZubDashboard', 'Sos']);
});
