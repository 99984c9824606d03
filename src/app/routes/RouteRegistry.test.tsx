/*
 * Checks the route registry and how its routes behave once they are open. Some tests compare
 * names, order, bars and swipe settings as plain data; the others render a route and ask the
 * navigation which scene is current, what options it has or which routes are open. The registry is
 * read once, as the module loads, and the tests share that result.
 */
import { remote } from '../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../test/renderScreen';
import { settle } from '../../../test/steps';
import { ROUTERS } from '../../constants/ROUTERS';
import { UserContext } from '../../context/UserContext';
import { JourneyRouteKeys } from '../../devices/journey/config/JourneyRouteKeys';
import { getRegisteredRoutes } from '../../navigation/getRegisteredRoutes';
import { currentScene, navigationRef } from '../../navigation/navigationRef';
import { registerRoutes } from '../../navigation/routeTable';
import { ROUTE_KEYS } from '../../packages/shared/ROUTE_KEYS';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { redirectNotification } from '../../routing/redirectNotification';
import { getObjectValue } from '../../utils/object';
import { CommonRoutes } from './CommonRoutes';
import { EditImagesTabs } from './EditImagesTabs';
import { RouteRegistry } from './RouteRegistry';
import { TaskTabs } from './TaskTabs';

const { scenes, modals } = getRegisteredRoutes(RouteRegistry);
/**
 * Scenes and modals go into one list because a name has to be unique across both.
 */
const names = [...scenes, ...modals].map(({ key }) => key);

it('registers every route name once, save tab keys and names without a screen', () => {
  const tabs = [
    ROUTERS.Summary,
    ROUTERS.TaskDetailsOpenTasks,
    ROUTERS.TaskDetailsMyTasks,
    ROUTERS.AllEntityTaskList,
    ROUTERS.YourScoreCard,
    ROUTERS.TeamScoreCard,
    ROUTERS.ActiveTeamOverviewList,
    ROUTERS.InactiveTeamOverviewList,
    ROUTERS.ReceiveList,
    ROUTERS.ReceiveHistory,
  ];
  // Giving one of these a screen makes the comparison below fail until the name leaves this list.
  const withoutScreen = [
    ROUTERS.DevSettings,
    ROUTERS.QuenboUIStateTest,
    ROUTERS.LocationError,
    ROUTERS.RecieveSendTab,
    ROUTERS.TaskModule,
    ROUTERS.WebviewSurvey,
  ];
  // Looks one way only, from ROUTERS to the registry: a registered name that ROUTERS lacks, such
  // as 'AgentIncentives', is not noticed here.
  const missing = Object.values(ROUTERS).filter((name) => !names.includes(name));
  expect(missing.sort()).toEqual([...tabs, ...withoutScreen].sort());
  // A Set drops repeats: with one name registered twice, its size is one below the length.
  expect(new Set(names).size).toBe(names.length);
});

it('puts the common group first and shows a bar only over the screens with tabs', () => {
  const common = new CommonRoutes().addToMainRoute().getScenes();
  expect(scenes.slice(0, common.length).map(({ key }) => key)).toEqual(common.map(({ key }) => key));
  // A scene with `hideNavBar` left unset would count as showing a bar. The expected order is that
  // of registration.
  expect(scenes.filter(({ hideNavBar }) => !hideNavBar).map(({ key }) => key)).toEqual([
    ROUTERS.TaskSearch,
    ROUTERS.TeamOverviewTab,
    'ReceiveRequestTab',
  ]);
});

describe('the task tabs', () => {
  const ALL = ['escalationSearch_access', 'assigned_task_access', 'available_task_access'];

  // Each row gives the permissions, the wished tab and the scene that opens. With only the first
  // two permissions there is no 'Discovery' tab, so the wish for it falls back to 'Escalations';
  // with none, the route itself stays current.
  it.each<[string[], string | undefined, string]>([
    [ALL, undefined, 'Escalations'],
    [ALL, 'Discovery', 'Discovery'],
    [ALL.slice(1), undefined, 'Assigned'],
    [ALL.slice(0, 2), 'Discovery', 'Escalations'],
    [[], undefined, 'TaskSearch'],
  ])('with %j and the wish %s open on %s', async (permissions, initialScreen, tab) => {
    UserContext.getInstance().setRolePermissions(permissions);
    await renderScreen({ route: 'TaskSearch', screen: TaskTabs, params: { initialScreen } });
    expect(currentScene()).toBe(tab);
    // Expected exactly once in each row, even in the one without permissions.
    expect(remote.requests('apis/merchant-onboarding/v3/fos-app/merchant/sector')).toHaveLength(1);
  });
});

it('opens the image tabs on the shop images', async () => {
  await renderScreen({ route: 'EditImages', screen: EditImagesTabs });
  expect(currentScene()).toBe('BRANDING');
});

// `undefined` means that no value is set and the navigator's default holds; `toBe` tells it from
// false.
it.each([
  [ROUTERS.SbOCSuccess, false],
  [ROUTERS.PosCancelSuccess, false],
  [ROUTERS.HelpOptions, undefined],
])('the swipe back, which asks no back handler, is set on %s to %s', async (route, gestureEnabled) => {
  await renderScreen({ route });
  expect(currentScene()).toBe(route);
  expect(getObjectValue(navigationRef.current?.getCurrentOptions(), 'gestureEnabled')).toBe(gestureEnabled);
});

it.each([ROUTE_KEYS.addressCorrection, ROUTERS.LinkingBank, ROUTERS.TncAck, ROUTERS.EmailCheckStatus])(
  '%s blocks back, so it takes no swipe',
  (route) => {
    // `find` gives undefined for a missing name, which fails the match, so this also proves that
    // the route is registered as a scene.
    expect(scenes.find(({ key }) => key === route)).toMatchObject({ gestureEnabled: false });
  },
);

it.each<[string, boolean]>([
  [ROUTERS.PosCreateOrderLoader, true],
  [ROUTERS.PosCancelActivationLoader, true],
  [ROUTERS.SbActivationLoader, true],
  [ROUTERS.SbOCSetupFeesInit, true],
  [ROUTERS.SbWorkFlowDeviceLoginInit, true],
  [ROUTERS.SbPickupActivationLoader, true],
  [ROUTERS.SbSimReplActivationLoader, true],
  [ROUTERS.SbRpPickupActivationLoader, true],
  [JourneyRouteKeys.OrderInitConfirmationLoader, true],
  [ROUTERS.SbVerifyNumber, false],
])('a flow that is covered on %s stays open when another one goes on: %s', async (route, staysOpen) => {
  // The empty screen keeps a loader from acting. The stack starts as the dashboard with the tested
  // route on top.
  await renderScreen({ route, screen: () => null, beneath: [ROUTERS.ZubDashboard] });
  // The pages are empty, but what the app says of their routes holds.
  registerRoutes(scenes);
  await settle(() => redirectNotification({ nav: { key: ROUTERS.SbReversePickup } }));
  // The notification only covers the first flow; with this push the second one goes on. A
  // committed route then leaves four routes open, SbVerifyNumber three.
  await settle(() => NavigationHelper.push(ROUTERS.SbPickupReason));
  expect(openRouteNames()).toEqual([
    ROUTERS.ZubDashboard,
    ...(staysOpen ? [route] : []),
    ROUTERS.SbReversePickup,
    ROUTERS.SbPickupReason,
  ]);
});
