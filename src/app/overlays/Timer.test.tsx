/*
 * Runs the countdown strip and the expiry dialog on a rendered store page, with fake timers and a
 * simulated host. Each test begins with 65 seconds left, lets them run out and checks one way on
 * from there: renewal, closing, sign-out or a lost connection. The timer's state is shared between
 * its instances, so the one created here drives the mounted countdown, and it has to be cleared
 * after each test or it would reach into the next.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../test/renderScreen';
import { letTimePass } from '../../../test/steps';
import { zubLogout } from '../../session/SessionActions';
import { TimerDataProvider } from '../../session/TimerDataProvider';
import { ACTION_TYPE } from '../../store/ACTION_TYPE';
import { AppStore } from '../../store/AppStore';
import { closeAllModal } from '../../store/ModalActions';
import { NoNetwork } from './NoNetwork';
import { Timer } from './Timer';

const SEND = 'POST apis/merchant-onboarding/v3/fos-app/otp/send';
const VERIFY = 'POST apis/merchant-onboarding/v3/fos-app/otp/verify';
const timer = new TimerDataProvider();
const press = async (text: string) => {
  fireEvent.press(screen.getByText(text));
  await letTimePass(0);
};

beforeEach(async () => {
  jest.useFakeTimers();
  // The renewal sends its passcode to the current merchant's phone, so the number has to be in the
  // store; the first test finds it again in the request body.
  AppStore.dispatch({
    type: ACTION_TYPE.UPDATE_MERCHANT_DETAILS,
    merchantDetails: { phoneNumber: '9000000001' },
  });
  const screenWithOverlays = () => (
    <>
      <Timer />
      <NoNetwork />
    </>
  );
  await renderScreen({ route: 'StoreDetail', screen: screenWithOverlays, beneath: ['ZubDashboard'] });
  // 65000 ms are 65 seconds, which the strip shows as 01:05.
  await act(async () => timer.startTimer(65000));
});

afterEach(async () => {
  await act(async () => {
    timer.clearTimer();
    AppStore.dispatch(closeAllModal());
  });
  jest.useRealTimers();
});

/** The host's countdown runs on its own clock. */
const expire = async () => {
  expect(screen.getByText('01:05')).toBeTruthy();
  // When the counter reaches 0 the countdown asks the host, whose answer wins. With the host's
  // clock left where it was, the answer would still hold time and the session would resume instead
  // of ending.
  remote.moveClock(65000);
  // 65 ticks of a second bring the counter to 0, and the extra 100 ms cover the delay after which
  // the countdown opens the dialog.
  await letTimePass(65100);
  expect(screen.queryByText('TIME REMAINING ')).toBeNull();
  expect(screen.getByText('Session Expired')).toBeTruthy();
};

test("the merchant's new passcode renews an expired session", async () => {
  remote.answer(SEND, { success: true, data: { token: 't1' } });
  remote.answer(VERIFY, { success: true, data: { verified: true, sessionToken: 's1' } });
  await expire();
  await press('REGENERATE PASSCODE');
  expect(remote.lastRequest(SEND)?.body).toEqual({ phoneNumber: '9000000001', profileType: 'SERVICER' });
  // The index starts at 0 and the labels at 1, so the first digit goes into 'Passcode digit 1'.
  for (const [i, digit] of [...'12345'].entries()) {
    fireEvent.changeText(screen.getByLabelText(`Passcode digit ${i + 1}`), digit);
  }
  await press('SUBMIT');
  expect(remote.lastRequest(VERIFY)?.body).toMatchObject({ token: 't1', otp: '12345' });
  expect(remote.calls('SET_TOKEN.setToken')).toEqual([['s1']]);
  expect(screen.getByText('15:00')).toBeTruthy();
  expect(screen.queryByText('Session Expired')).toBeNull();
  expect(screen.queryByText('Enter Passcode')).toBeNull();
});

test('closing the expiry leads to the dashboard, without a session', async () => {
  await expire();
  fireEvent.press(screen.getByLabelText('Close'));
  await letTimePass(0);
  // The store page was open above the dashboard; the reset leaves the dashboard as the only route,
  // so going back cannot return to the store.
  expect(openRoutes()).toEqual([{ name: 'ZubDashboard', params: {} }]);
  expect(timer.isTimerRunning()).toBe(false);
  expect(remote.requests()).toEqual([]);
});

test('an agent who is signed out finds no expired session over the sign-in', async () => {
  await expire();
  await act(() => zubLogout());
  expect(screen.queryByText('Session Expired')).toBeNull();
});

test('a session that ends without a connection says so when the connection is back', async () => {
  await act(async () => remote.setOnline(false));
  remote.moveClock(65000);
  await letTimePass(65100);
  expect(screen.getByText('No network found')).toBeTruthy();
  expect(screen.queryByText('Session Expired')).toBeNull();
  // No more time passes after this line: the session had ended offline already, and only the sight
  // of the dialog was waiting for the connection.
  await act(async () => remote.setOnline(true));
  expect(screen.getByText('Session Expired')).toBeTruthy();
});
