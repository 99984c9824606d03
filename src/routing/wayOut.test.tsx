/*
 * Specifies how a screen leaves: wayOut closes it, or its whole flow, and ends on an open target,
 * a new one or whatever lies beneath. Each test builds a stack with open(), moves inside step()
 * and compares the route names left. The return value matters as well: true when the move happens
 * at once, false when it has to wait. Later tests cover reloading, covered or closed screens, tabs
 * and the tracking event.
 */
import { act } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../test/renderScreen';
import { NavigationVelistoHelper } from '../config/families/navConfig/NavigationVelistoHelper';
import { CreateTopTabBarNavigation } from '../navigation/CreateTabsComponent';
import { openScreens, topScreen } from '../navigation/openScreens';
import { NavigationHelper } from './NavigationHelper';
import { type WayOutOptions, wayOut } from './wayOut';

const Plain = () => null;
/**
 * Its tab "Assigned" is a route inside the screen, so it does not show up among the stack's names.
 */
const Tabs = () => CreateTopTabBarNavigation([{ key: 'Assigned', component: Plain }]);
const HOME = 'ZubDashboard';
const flow = ['Scan', 'Loader', 'Done'];

/** Opens these routes and gives the last one's screen. */
const open = async (...names: string[]) => {
  // The last name becomes the top screen and the others lie beneath it in the given order.
  await renderScreen({ route: names.at(-1) ?? '', screen: Plain, beneath: names.slice(0, -1) });
  return topScreen();
};
const step = (move: () => unknown) => act(async () => void move());

// A target that is open wins, the nearest one first, and the leaving screen does not count as its
// own target. Otherwise the target takes the place of the screen, or with a flow of everything
// from Scan up, the WebView in between included. Unusable targets are skipped and the screen
// simply closes; if that would empty the stack, the dashboard opens.
it.each<[string, string[], unknown, WayOutOptions, string[]]>([
  ['back to an open target', [HOME, 'TaskSteps', 'Sos', 'Done'], 'TaskSteps', {}, [HOME, 'TaskSteps']],
  ['back to the nearer of two', [HOME, 'Sos', 'Sos', 'Done'], 'Sos', {}, [HOME, 'Sos', 'Sos']],
  ['back to another of its own kind', [HOME, 'Sos', 'Scan', 'Sos'], 'Sos', {}, [HOME, 'Sos']],
  ['back to the start of its flow', [HOME, 'Scan', 'Loader', 'Done'], 'Scan', { flow }, [HOME, 'Scan']],
  ['to a target in its place', [HOME, 'Scan', 'Done'], 'SbMapping', {}, [HOME, 'Scan', 'SbMapping']],
  [
    'to a target in its flow’s place',
    [HOME, 'Sos', 'Scan', 'WebView', 'Done'],
    'SbMapping',
    { flow },
    [HOME, 'Sos', 'SbMapping'],
  ],
  ['with the flow, from a screen it borrows', [HOME, 'Scan', 'WebView'], undefined, { flow }, [HOME]],
  ['past an unknown target', [HOME, 'Scan', 'Done'], 'NoSuchRoute', {}, [HOME, 'Scan']],
  ['past a target that is no text', [HOME, 'Scan', 'Done'], {}, { flow }, [HOME]],
  ['past a task that is not open', [HOME, 'Scan', 'Done'], 'TaskSteps', { flow, reload: true }, [HOME]],
  ['past a store page without a store', [HOME, 'Done'], 'StoreDetail', {}, [HOME]],
  [
    'to a store page with one',
    [HOME, 'Done'],
    'StoreDetail',
    { params: { merchantInfo: { storeId: 'S' } } },
    [HOME, 'StoreDetail'],
  ],
  ['to the one dashboard', [HOME, 'Sos', 'Done'], HOME, {}, [HOME]],
  ['to the dashboard when nothing is left', ['Scan', 'Done'], '', { flow }, [HOME]],
])('leads %s', async (_name, stack, target, options, expected) => {
  const screen = await open(...stack);
  await step(() => expect(wayOut(screen, target, options)).toBe(true));
  expect(openRouteNames()).toEqual(expected);
});

it('has an open target load again, as the same screen with its own params', async () => {
  await open(HOME);
  await step(() => NavigationHelper.push('ReviewDetails', { merchantId: 'M', refresh: 'old' }));
  const hub = topScreen();
  await step(() => NavigationHelper.push('Sos'));
  await step(() => wayOut(topScreen(), 'ReviewDetails', { reload: true, params: { stage: 2 } }));
  // Equal references mean that the hub was kept and not opened anew. Its merchantId stays, stage
  // is merged in, and only refresh changes, which is what tells it to load.
  expect(topScreen()).toEqual(hub);
  expect(openRoutes()[1]?.params).toEqual({
    merchantId: 'M',
    stage: 2,
    refresh: expect.not.stringMatching('old'),
  });
});

it('closes nothing that lies over the screen, and leaves once when the agent is back', async () => {
  const screen = await open(HOME, 'Sos', 'Loader');
  // A second Loader covers the first, so the screen must be told apart by its key and not its
  // name.
  await step(() => NavigationHelper.push('Loader'));
  await step(() => expect([wayOut(screen), wayOut(screen)]).toEqual([false, false]));
  expect(openRouteNames()).toEqual([HOME, 'Sos', 'Loader', 'Loader']);
  // Two requests were waiting, yet only one screen closes; running both would have taken Sos away
  // too.
  await step(NavigationHelper.goBack);
  expect(openRouteNames()).toEqual([HOME, 'Sos']);
  // The screen has closed by now, so even a valid target no longer moves anything.
  await step(() => wayOut(screen, HOME));
  expect(openRouteNames()).toEqual([HOME, 'Sos']);
});

it('moves nothing for a part of the screen that is no longer drawn', async () => {
  const screen = await open(HOME, 'Sos');
  // The key is still in the stack; isOpen false alone is enough to stop the move.
  await step(() => wayOut({ ...screen, isOpen: false }));
  expect(openRouteNames()).toEqual([HOME, 'Sos']);
});

it('lets the first screen of a flow end it from beneath its steps', async () => {
  await open(HOME, 'Scan', 'Loader', 'Done');
  // Scan lies beneath Loader and Done. Those belong to the same flow, so they close with it and it
  // need not wait for them.
  await step(() => wayOut({ key: openScreens()[1]?.key ?? '' }, 'SbMapping', { flow }));
  expect(openRouteNames()).toEqual([HOME, 'SbMapping']);
});

it('takes a tab as target for the screen around it', async () => {
  await renderScreen({ route: 'TaskSearch', screen: Tabs, beneath: [HOME] });
  await step(() => NavigationHelper.push('TaskList'));
  await step(() => NavigationHelper.push('TaskSteps'));
  await step(() => wayOut(topScreen(), 'Assigned'));
  expect(openRouteNames()).toEqual([HOME, 'TaskSearch']);
});

it('posts the move of a tracked flow, and no other', async () => {
  // Forces the check that decides whether a navigation event is posted, so the test does not
  // depend on configuration.
  jest.spyOn(NavigationVelistoHelper, 'checkForNavEventFnCall').mockReturnValue(true);
  const meta = { workFlow: 'PICK_UP', funcName: 'onDone' };
  const screen = await open(HOME, 'Done');
  await step(() => wayOut(screen, 'SbMapping', { meta }));
  // This move has no meta. The array match below also compares lengths, so an event from here
  // would fail it.
  await step(() => wayOut(topScreen()));
  expect(remote.events('NAVIGATION_ACTION')).toMatchObject([
    { data: { action: 'navigate', from: 'Done', to: 'SbMapping', ...meta } },
  ]);
});
