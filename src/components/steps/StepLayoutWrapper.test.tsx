/*
 * Checks the step frame from the outside: which handler each way back reaches, when the action can
 * be pressed, and which parts of title and footer appear. Most tests render the frame alone with
 * the theme. Going back without a handler needs a screen to return to, so that test uses
 * renderScreen with one beneath.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { ROUTERS } from '../../constants/ROUTERS';
import { StepLayoutWrapper, type StepLayoutWrapperProps } from './StepLayoutWrapper';

it('gives the back key the first handler and the arrow the current one', () => {
  const first = jest.fn(() => true);
  const current = jest.fn(() => true);
  const { rerender } = renderWithTheme(<StepLayoutWrapper backHandler={first} />);
  // Swaps the handler while the frame stays mounted. The back key keeps the one it was first
  // given, while the arrow takes its handler from the latest props.
  rerender(<StepLayoutWrapper backHandler={current} />);
  remote.pressBack();
  expect(first).toHaveBeenCalledTimes(1);
  expect(current).not.toHaveBeenCalled();
  fireEvent.press(screen.getByLabelText('Back'));
  expect(current).toHaveBeenCalledTimes(1);
});

it('goes back one screen without a handler', async () => {
  await renderScreen({ route: 'Step', screen: StepLayoutWrapper, beneath: [ROUTERS.ZubDashboard] });
  fireEvent.press(screen.getByLabelText('Back'));
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
});

// Each row gives extra props and the number of calls that one press should bring. Disabled and
// busy both give 0, because StepAction is disabled in either case.
it.each<[string, StepLayoutWrapperProps, number]>([
  ['acts', {}, 1],
  ['is disabled', { buttonDisabled: true }, 0],
  ['is busy', { showButtonLoader: true }, 0],
  ['acts beside the progress', { stepperText: '3 of 10', stepperProgress: 30 }, 1],
])('has an action that %s', (_state, flags, times) => {
  const proceed = jest.fn();
  renderWithTheme(<StepLayoutWrapper buttonText="Next" buttonOnClick={proceed} {...flags} />);
  // The frame turns Next into upper case. The name comes from the button's label, which remains
  // while the spinner replaces the text, so the busy row finds its button too.
  fireEvent.press(screen.getByRole('button', { name: 'NEXT' }));
  expect(proceed).toHaveBeenCalledTimes(times);
  // The props of the row serve as the expectation: the text is missing exactly when
  // showButtonLoader is there, and the progress bar shows exactly when stepperText is.
  expect(screen.queryByText('NEXT') === null).toBe('showButtonLoader' in flags);
  expect(screen.queryByRole('progressbar') !== null).toBe('stepperText' in flags);
});

it('names the step', () => {
  const { rerender } = renderWithTheme(
    <StepLayoutWrapper stepNumber={3} stepTitle="Scan" stepperProgress={30} />,
  );
  expect(screen.getByText('Step 3: Scan')).toBeOnTheScreen();
  // Progress alone brings no bar: without stepperText the 30 goes unused.
  expect(screen.queryByRole('progressbar')).toBeNull();
  rerender(<StepLayoutWrapper stepTitle="Scan" />);
  expect(screen.getByText('Scan')).toBeOnTheScreen();
  rerender(<StepLayoutWrapper stepTitle="Scan" hideStepTitle />);
  expect(screen.queryByText('Scan')).toBeNull();
});
