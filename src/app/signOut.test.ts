/*
 * Checks what stays open and what keeps running when one sign-in gives way to another, be it after
 * a sign-out, a refused token or a change of agent. The tests walk to some open work, set off the
 * change, and compare the names of the open routes. Two counters on the calls to the host show
 * whether a sign-out or the location tracking was set off again. The sign-in page is pushed by the
 * test in the host's role, so it has to follow the sign-out as a step of its own.
 */
import { screen } from '@testing-library/react-native';
import { SAMPLE_PASSCODE } from '../../dev/backend/topics/passcodes/passcodes';
import { remote } from '../../dev/host/remoteControl';
import { opens, taps, types } from '../../test/badDays/moves';
import { inTurn, type Move } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { openRouteNames } from '../../test/renderScreen';
import { settle } from '../../test/steps';
import { AppConstants } from '../constants/AppConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { UserContext } from '../context/UserContext';
import { AlertDataProvider } from '../device/AlertDataProvider';
import { NetworkApiService } from '../net/NetworkApiService';
import { NavigationHelper } from '../routing/NavigationHelper';
import { LoginHandler } from '../session/LoginHandler';
import { zubLogout } from '../session/SessionActions';
import { startSession } from '../session/startSession';
import { registerServices } from './registerServices';

beforeEach(() => jest.useFakeTimers());

/**
 * These are functions because the host's list of calls grows during a test, and each reading must
 * be a fresh count.
 */
const signOuts = () => remote.calls('Task.logoutTask').length;
const trackingStarts = () => remote.calls('LocationTracking.startAgentLocationTracking').length;

/** As the host does when it hears of a sign-out. */
const hostAsksForSignIn = () => settle(() => remote.push({ key: ROUTERS.Login }, 'DEEPLINK'));

it('an agent who looks up the code of the sign-in comes back to it, and nothing of the old session goes on', async () => {
  registerServices();
  await walk({ steps: [], success: '', leadIn: [opens(ROUTERS.OrderList)] }, 0);
  // The permission is set so that tracking is something the old session could start; otherwise an
  // unchanged count would say little.
  UserContext.getInstance().setRolePermissions([AppConstants.FEATURES.AGENT_LIVE_TRACKING]);
  await settle(remote.pushAboutStore);
  await settle(() => new AlertDataProvider().showAlert({ show: true, heading: 'Location Error' }));
  await settle(() => zubLogout());
  expect(screen.queryByText('Location Error')).toBeNull();
  await hostAsksForSignIn();
  // Read after the sign-out, which is therefore already counted. Whatever follows must add
  // nothing.
  const before = [signOuts(), trackingStarts()];
  await types('Mobile number', '9876543210')();
  await taps('PROCEED')();
  // A return to the app, a push about a store and a refused request come in turn while the agent
  // waits for the code. None of them may revive the old session or sign out a second time.
  await settle(remote.leaveAndReturn);
  await settle(remote.pushAboutStore);
  remote.failEmpty('apis/shop/v1', 401);
  await settle(() => NetworkApiService.get('apis/shop/v1'));
  expect([signOuts(), trackingStarts()]).toEqual(before);
  // The exact list also shows that the push has put no store page over the code entry.
  expect(openRouteNames()).toEqual([ROUTERS.Login, ROUTERS.LoginVerifyOtp]);
  expect(screen.getByText('VERIFY')).toBeOnTheScreen();
});

it.each<[string, Move[], string[]]>([
  [
    "the next agent's work",
    [
      () => settle(() => startSession('AG2')),
      () => settle(() => void LoginHandler.processUserLogin()),
      opens(ROUTERS.OrderList),
    ],
    [ROUTERS.ZubDashboard, ROUTERS.OrderList],
  ],
  ['the sign-in after a sign-out', [() => settle(() => zubLogout()), hostAsksForSignIn], [ROUTERS.Login]],
])("an earlier sign-in that is still waiting doesn't close %s", async (_what, moves, routes) => {
  await walk({ steps: [], success: '' }, 0);
  const PERMISSIONS = 'apis/sarnet/v1/user/permissions';
  // The first sign-in hangs on this request. The hold is lifted for later requests before the
  // moves run, so the next agent's sign-in gets its permissions while the earlier answer is still
  // outstanding.
  const permissions = remote.hold(PERMISSIONS);
  // The promise is dropped with void, since waiting for it would block the test on the held
  // answer.
  await settle(() => void LoginHandler.processUserLogin());
  remote.restore(PERMISSIONS);
  await inTurn(...moves)();
  // Only now does the earlier sign-in go on, and it must leave the routes that have been opened
  // since alone.
  await settle(() => permissions.answer());
  expect(openRouteNames()).toEqual(routes);
});

it('a start whose token is refused gives way to the sign-in', async () => {
  registerServices();
  await walk({ steps: [], success: '' }, 0);
  remote.signOut();
  // The app starts over with a token that the server no longer accepts, and the splash screen must
  // not remain beneath the sign-in.
  await settle(() => NavigationHelper.startOver(ROUTERS.SplashScreen));
  await hostAsksForSignIn();
  expect(openRouteNames()).toEqual([ROUTERS.Login]);
});

it('an agent who signs in by a link above the work of another one gets the dashboard, and none of that work', async () => {
  await walk({ steps: [], success: '', leadIn: [opens(ROUTERS.OrderList)] }, 0);
  await hostAsksForSignIn();
  // The sign-in first lies on top of the open work, so there is something to be cleared once the
  // code is verified.
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard, ROUTERS.OrderList, ROUTERS.Login]);
  await types('Mobile number', '9876500101')();
  await taps('PROCEED')();
  await types('OTP', SAMPLE_PASSCODE)();
  await taps('VERIFY')();
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
});
