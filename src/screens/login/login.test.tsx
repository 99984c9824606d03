import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../../test/renderScreen';
import { letTimePass, press, topRoute, topRouteName } from '../../../test/steps';
import { UserContext } from '../../context/UserContext';
import { ScreenLife } from '../../navigation/ScreenLife';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { LoginOtpDataProvider } from './LoginOtpDataProvider';
import { LoginScreen } from './LoginScreen';
import { VerifyOtp } from './VerifyOtp';

const INITIATE = 'POST apis/sarnet/v2/auth/login/initiate';
const LOGIN = 'POST apis/sarnet/v2/auth/login';
const PHONE = '9876543210';
const user = UserContext.getInstance();
const fields = (name: string) => remote.events(name).map(({ data }) => data);

describe('the number', () => {
  const openLogin = () => renderScreen({ route: 'Login', screen: LoginScreen, beneath: ['ZubDashboard'] });
  const field = () => screen.getByLabelText('Mobile number');
  const type = (text: string) => fireEvent.changeText(field(), text);
  const submit = () => act(async () => void fireEvent(field(), 'submitEditing'));
  const proceed = () => press('PROCEED');

  test('leads to the passcode with the token of its session', async () => {
    remote.answer(INITIATE, { success: true, data: { token: 't1' } });
    await openLogin();
    type(PHONE.slice(0, 9));
    await proceed();
    expect(remote.requests()).toEqual([]);
    type(PHONE);
    await proceed();
    expect(remote.lastRequest()?.body).toEqual({
      endpoint: PHONE,
      type: 'OTP',
      gaskelProfile: 'ZUB_OTP',
      deviceFingerprint: '',
      channelType: 'SMS',
    });
    expect(remote.lastRequest()?.record.isTokenRequired).toBe(false);
    expect(topRoute()).toEqual({
      name: 'LoginVerifyOtp',
      params: { phoneNumber: PHONE, otpToken: 't1' },
    });
  });

  test('keeps all its digits when it is pasted with a blank', async () => {
    await openLogin();
    await userEvent.paste(field(), '98765 43210');
    expect(field()).toHaveDisplayValue(PHONE);
  });

  test.each(['4876543210', '987654321'])('%s is refused without a request', async (text) => {
    await openLogin();
    type(text);
    await submit();
    expect(screen.getByText('Enter a valid phone number')).toBeTruthy();
    type(PHONE);
    expect(screen.queryByText('Enter a valid phone number')).toBeNull();
    expect(remote.requests()).toEqual([]);
  });

  test('that nobody knows is named, and can be tried again', async () => {
    remote.fail(INITIATE, 404, 'USER_NOT_REGISTERED');
    await openLogin();
    type(PHONE);
    await proceed();
    expect(screen.getByText('Phone number is not registered')).toBeTruthy();
    expect(screen.getByText('PROCEED')).toBeTruthy();
    expect(fields('ZUB_LOGIN_FAILED')).toEqual([
      expect.objectContaining({ statusCode: 404, code: 'USER_NOT_REGISTERED' }),
    ]);
  });

  test('leads nowhere when the answer has no token to verify a passcode with', async () => {
    remote.answer(INITIATE, { success: true, data: {} });
    await openLogin();
    type(PHONE);
    await proceed();
    expect(screen.getByText('Internal server error. Please try again.')).toBeTruthy();
    expect(topRouteName()).toBe('Login');
  });

  test('opens nothing when the agent has left before the answer', async () => {
    const held = remote.hold(INITIATE);
    await openLogin();
    type(PHONE);
    await proceed();
    await act(async () => NavigationHelper.goBack());
    await act(async () => held.answer({ success: true, data: { token: 't1' } }));
    expect(openRouteNames()).not.toContain('LoginVerifyOtp');
  });

  test('is sent once, however often the submit key is pressed', async () => {
    const held = remote.hold(INITIATE);
    await openLogin();
    type(PHONE);
    await submit();
    expect(screen.queryByText('PROCEED')).toBeNull();
    await submit();
    expect(remote.requests(INITIATE)).toHaveLength(1);
    await act(async () => held.answer({ success: false }));
  });

  test('an agent who has signed in is not asked for the fingerprint as well', async () => {
    const data = { token: 'agent', refreshToken: 'refresh', userId: 'AG2', prefix: 'B' };
    remote.answer(LOGIN, { success: true, data });
    await openLogin();
    const noScreen = { setOtp() {}, setShowError() {}, setErrorMsg() {}, setOtpLoader() {} };
    const passcode = new LoginOtpDataProvider(
      () => ({ phoneNumber: PHONE, otpToken: 't1' }),
      noScreen,
      new ScreenLife(),
    );
    await act(() => passcode.verifyOtp('12345'));
    await waitFor(() => expect(openRouteNames()).toEqual(['ZubDashboard']));
    expect(user.getIsFirstTimeLogin()).toBe(true);
  });
});

describe('the passcode', () => {
  const openPasscode = () =>
    renderScreen({
      route: 'LoginVerifyOtp',
      screen: VerifyOtp,
      params: { phoneNumber: PHONE, otpToken: 't1' },
    });
  const type = (text: string) => fireEvent.changeText(screen.getByLabelText('OTP'), text);
  const submit = () => act(async () => void fireEvent(screen.getByLabelText('OTP'), 'submitEditing'));
  const verify = () => press('VERIFY');
  const session = { token: 'agent', refreshToken: 'refresh', userId: 'AG2', prefix: 'B' };

  test('signs the agent in, and nothing is left of the one before', async () => {
    user.setUserInfo({ userId: 'AG1' });
    user.setRolePermissions(['old']);
    remote.answer(LOGIN, { success: true, data: session });
    const permissions = remote.hold('apis/sarnet/v1/user/permissions');
    await openPasscode();
    expect(screen.getByText(/\+91 9876543210/)).toBeTruthy();
    type('1234');
    await verify();
    expect(remote.requests(LOGIN)).toEqual([]);
    type('12345');
    await verify();
    expect(remote.requests(LOGIN)[0]?.body).toEqual({
      phoneNumber: PHONE,
      token: 't1',
      otp: '12345',
      type: 'OTP',
      gaskelProfile: 'ZUB_OTP',
      deviceFingerprint: '',
      clientContext: '',
    });
    expect(remote.calls('SHARED_PREFS_AUTH.saveJWTToken')).toEqual([['agent', 'refresh']]);
    expect(remote.calls('SHARED_PREFS_AUTH.setAuthPrefix')).toEqual([['B']]);
    expect(remote.calls('Task.loginTask')).toEqual([['AG2']]);
    expect(JSON.parse(remote.stored('LOGIN_STATUS') ?? '')).toEqual({
      isLoggedIn: { isLoggedIn: true, agentId: 'AG2' },
    });
    expect(user.getAgentId()).toBe('');
    expect(user.getRolePermissions()).toEqual([]);
    expect(screen.queryByText('VERIFY')).toBeNull();
    permissions.answer({ success: true, data: [] });
    await waitFor(() =>
      expect(openRoutes()).toEqual([{ name: 'ZubDashboard', params: { isOnAppOpen: true } }]),
    );
    expect(JSON.stringify(remote.events())).not.toContain('12345');
  });

  test('that is wrong empties the entry and says so', async () => {
    remote.fail(LOGIN, 400, 'OTP_EXPIRED');
    await openPasscode();
    type('54321');
    await submit();
    expect(screen.getByRole('alert')).toHaveTextContent('OTP has expired');
    expect(screen.getByLabelText('OTP').props.value).toBe('');
    expect(fields('AGENT_LOGIN_OTP_ERROR')).toEqual([
      expect.objectContaining({ statusCode: 400, code: 'OTP_EXPIRED' }),
    ]);
    await submit();
    expect(screen.getByRole('alert')).toHaveTextContent('Invalid OTP. Please re-enter valid OTP');
  });

  test.each<[string, () => void, string]>([
    [
      'an answer without a prefix',
      () => remote.answer(LOGIN, { success: true, data: { ...session, prefix: undefined } }),
      'Invalid user id',
    ],
    [
      'a host that does not take the session',
      () => {
        remote.answer(LOGIN, { success: true, data: session });
        remote.answerCall('Task.loginTask', () => Promise.reject(new Error('full')));
      },
      'Internal server error. Please try again.',
    ],
  ])('%s is no sign-in', async (_name, prepare, text) => {
    prepare();
    await openPasscode();
    type('12345');
    await submit();
    expect(screen.getByText(text)).toBeTruthy();
    expect(remote.stored('LOGIN_STATUS')).toBeNull();
    expect(topRouteName()).toBe('LoginVerifyOtp');
  });

  test('sent again after 30 seconds is verified with its own token', async () => {
    jest.useFakeTimers();
    remote.answer(INITIATE, { success: true, data: { token: 't2' } });
    remote.answer(LOGIN, { success: false });
    await openPasscode();
    expect(screen.getByText('Resend OTP in 00:30')).toBeTruthy();
    await letTimePass(29000);
    expect(screen.getByText('Resend OTP in 00:01')).toBeTruthy();
    await submit();
    expect(screen.getByRole('alert')).toBeTruthy();
    await letTimePass(1000);
    await press('Resend OTP');
    await letTimePass(0);
    expect(screen.queryByRole('alert')).toBeNull();
    expect(screen.getByText('Resend OTP in 00:30')).toBeTruthy();
    expect(openRoutes()).toHaveLength(1);
    type('12345');
    await submit();
    await letTimePass(0);
    expect(remote.lastRequest(LOGIN)?.body).toMatchObject({ token: 't2' });
    jest.useRealTimers();
  });
});
