/*
 * Renders the scanner on a real navigation stack and plays the host through `remote`, which sends
 * scans and back key presses. Two matters are covered: which scanner hears a scan while several
 * are mounted, and who closes the screen. Closing is checked by the open route names, which must
 * stay as they were when only the callback is called.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { pop, push } from '../../navigation/navigationActions';
import { Scan } from './Scan';

test('every raw scan reaches the caller until the screen is gone', async () => {
  const onResult = jest.fn();
  const view = await renderScreen(
    <Scan onResult={onResult} onClose={jest.fn()} headingText="Scan the SIM" />,
  );
  expect(screen.getByText('Scan the SIM')).toBeTruthy();
  await act(async () => {
    remote.scan('first');
    remote.scan('123', { format: 32 });
  });
  // Scans arrive in order and unaltered; one sent without a format carries 256 here, the other
  // keeps its 32.
  expect(onResult.mock.calls).toEqual([
    [{ success: true, uri: 'first', format: 256 }],
    [{ success: true, uri: '123', format: 32 }],
  ]);
  view.unmount();
  // The listener went with the screen, so the count below stays at two.
  remote.scan('late');
  expect(onResult).toHaveBeenCalledTimes(2);
  // Unmounting posts the end event, once per mount.
  expect(remote.events('QR_SCAN_END')).toHaveLength(1);
});

test('a scanner above keeps its scans to itself, and leaves the one below working', async () => {
  const [below, above] = [jest.fn(), jest.fn()];
  await renderScreen({
    route: 'Scanner',
    params: { heard: below },
    screen: ({ heard }: { heard: jest.Mock }) => <Scan onResult={heard} onClose={jest.fn()} />,
  });
  await act(async () => push('Scanner', { heard: above }));
  // Both scanners are mounted now, but only the upper one is listening.
  await act(async () => remote.scan('second'));
  await act(async () => pop());
  // After the pop the lower scanner is on top again and must have subscribed anew to hear this.
  await act(async () => remote.scan('first'));
  const scans = (heard: jest.Mock) => heard.mock.calls.map(([scan]) => scan.uri);
  expect([scans(below), scans(above)]).toEqual([['first'], ['second']]);
});

test('back key, back arrow and close cross all leave it to the caller to close', async () => {
  const onClose = jest.fn();
  await renderScreen({
    route: 'Scanner',
    beneath: ['ZubDashboard'],
    screen: () => <Scan onResult={jest.fn()} onClose={onClose} />,
  });
  await act(async () => remote.pressBack());
  fireEvent.press(screen.getByLabelText('Back'));
  fireEvent.press(screen.getByLabelText('Close'));
  // The back key counts here because `onBackKey` falls back to `onClose` when it isn't given.
  expect(onClose).toHaveBeenCalledTimes(3);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'Scanner']);
});

test('the back key of a screen above is not spent on the scanner under it', async () => {
  const onClose = jest.fn();
  await renderScreen({
    route: 'Scanner',
    beneath: ['ZubDashboard'],
    screen: () => <Scan onResult={jest.fn()} onClose={onClose} />,
  });
  await act(async () => push('ZubDashboard'));
  await act(async () => remote.pressBack());
  // The key popped the upper screen, and the scanner beneath was neither closed nor told.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'Scanner']);
  expect(onClose).not.toHaveBeenCalled();
});
