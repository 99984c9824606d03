/*
 * Drives redirectNotification against a real navigation tree and reads the outcome from the
 * resulting stack and the top route's params. start() mounts the tree inside the notification
 * provider and resets it to the dashboard, whose scene consumes the launch text; redirect() then
 * routes a payload directly, without parsing. The parser is tested apart from navigation, through
 * its return value and the events it posts. The last test joins both halves: a launch text is
 * parsed, opened once and replaced by a newer one.
 */
import { act, render } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../constants/ROUTERS';
import { NavigationBuilder } from '../navigation/NavigationBuilder';
import { navigationRef } from '../navigation/navigationRef';
import type { PayloadRule } from '../navigation/routeRecords';
import { innerScenes, SceneGroup, scene } from '../navigation/SceneGroup';
import { NavigationHelper } from './NavigationHelper';
import { NotificationConsumer, NotificationProvider } from './NotificationContext';
import { parseNotification } from './parseNotification';
import { redirectNotification } from './redirectNotification';

const Plain = () => null;
const plain = (name: string, rule?: PayloadRule) => scene(name, () => Plain, rule);

/**
 * Call this before redirect(), stack() or params(), as they work on the navigator mounted here.
 * Without a launch text the stack begins as the dashboard alone.
 */
const start = (launchText?: string) => {
  // Entry, Order and Receipt carry the payload rules under test: a reserved param, params taken
  // whole, and a detour to the dashboard. Loader has no rule of its own, yet as an inner scene it
  // leads to Entry.
  const group = new SceneGroup([
    scene(ROUTERS.ZubDashboard, () => NotificationConsumer),
    ...['SplashScreen', 'WebView', 'StoreDetail', 'HelpDesk', 'TaskList', 'TurnmossSurvey', 'ErrorModal'].map(
      (name) => plain(name),
    ),
    plain('Entry', { reservedParams: ['merchantId'] }),
    plain('Order', { replacesParams: true }),
    ...innerScenes('Entry', [plain('Loader'), plain('Receipt', { leadsTo: ROUTERS.ZubDashboard })]),
  ]);
  const root = new NavigationBuilder({ routes: [group], initialScreen: ROUTERS.SplashScreen })
    .build()
    .initialize();
  // The same root element is reused on each render, so relaunch changes the provider's text while
  // the navigation state stays.
  const app = (text?: string) => (
    <NotificationProvider notificationString={text}>{root}</NotificationProvider>
  );
  const { rerender } = render(app(launchText));
  const openDashboard = () => act(() => NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard));
  openDashboard();
  return { openDashboard, relaunch: (text: string) => rerender(app(text)) };
};

const stack = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
const params = () => navigationRef.current?.getCurrentRoute()?.params;
/**
 * Leaving out the second argument sends undefined, which the router turns into {}. An explicit
 * null stays null, and that makes a web page fail.
 */
const redirect = (key: string, sent?: unknown) =>
  act(() => redirectNotification({ nav: { key, params: sent } }));

/**
 * The payload is encoded twice, as JSON text inside the outer JSON text; the parser drops one that
 * arrives as a plain object.
 */
const text = (nav: object, navigationSrcType = 'NOTIFICATION', more: object = {}) =>
  JSON.stringify({ notificationPayload: JSON.stringify({ nav, ...more }), navigationSrcType });

/**
 * Each routing adds a fresh random id, so only its type can be compared.
 */
const refresh = expect.any(String);

describe('routing a payload', () => {
  // Entry loses its reserved merchantId but keeps the title. Loader passes on none of its params,
  // since they were meant for another screen. In the last two rows a param naming Loader is
  // rewritten to Entry, whereas "Receipt" survives because its param name ends in "title".
  it.each<[string, unknown, string, object]>([
    [
      'pwweb',
      { url: 'https://a', title: 'T' },
      'WebView',
      { url: 'https://a', uri: 'https://a', title: 'T' },
    ],
    ['pwweb', { uri: 'https://b' }, 'WebView', { uri: 'https://b' }],
    ['store', { storeId: 'S' }, 'StoreDetail', { merchantInfo: { storeId: 'S' } }],
    ['store', { p: 1 }, 'StoreDetail', { merchantInfo: { p: 1 } }],
    ['HelpDesk', { a: 1 }, 'HelpDesk', { a: 1 }],
    ['HelpDesk', null, 'HelpDesk', {}],
    ['Entry', { merchantId: 'another', title: 'T' }, 'Entry', { title: 'T' }],
    ['Loader', { orderId: 'O' }, 'Entry', {}],
    // Screens go on to a route that their params name, some of them by themselves.
    ['HelpDesk', { parentScreen: 'Loader' }, 'HelpDesk', { parentScreen: 'Entry' }],
    ['HelpDesk', { appBarTitle: 'Receipt' }, 'HelpDesk', { appBarTitle: 'Receipt' }],
  ])('%s with %j opens %s', (key, sent, route, expected) => {
    start();
    redirect(key, sent);
    expect(stack()).toEqual(['ZubDashboard', route]);
    expect(params()).toEqual({ ...expected, refresh });
  });

  it.each<[string, unknown]>([
    ['pwweb', null],
    ['pwweb', { url: 'http://a' }],
    ['WebView', { uri: 'javascript:alert("https://a")' }],
    ['WebView', { uri: ['https://a'] }],
    ['TurnmossSurvey', { uri: 'file:///data' }],
    ['constructor', {}],
    ['NoSuchRoute', {}],
  ])('%s with %j opens nothing', (key, sent) => {
    start();
    redirect(key, sent);
    expect(stack()).toEqual(['ZubDashboard']);
  });

  it('gives an open screen the new params, but opens a web page anew', () => {
    start();
    redirect('store', { storeId: '1' });
    const store = navigationRef.current?.getCurrentRoute();
    redirect('store', { storeId: '2' });
    expect(params()).toEqual({ merchantInfo: { storeId: '2' }, refresh });
    expect(params()).not.toEqual(store?.params);
    expect(navigationRef.current?.getCurrentRoute()?.key).toBe(store?.key);

    // Sent by route name, the params are not wrapped in merchantInfo. They are merged into those
    // of the open screen, so storeId "2" stays beside the new tab.
    redirect('StoreDetail', { tab: 'QR' });
    expect(params()).toEqual({ merchantInfo: { storeId: '2' }, tab: 'QR', refresh });

    // The "old" flag shows the difference from the store: the first page is closed before the
    // second opens, so nothing is merged and the key changes.
    redirect('pwweb', { url: 'https://a', old: true });
    const page = navigationRef.current?.getCurrentRoute();
    redirect('pwweb', { url: 'https://b' });
    expect(stack()).toEqual(['ZubDashboard', 'StoreDetail', 'WebView']);
    expect(navigationRef.current?.getCurrentRoute()?.key).not.toBe(page?.key);
    expect(params()).toEqual({ url: 'https://b', uri: 'https://b', refresh });
  });

  it('leaves nothing of the last payload to a route that takes its params whole', () => {
    start();
    // taskId is the telltale here: with the merge that StoreDetail gets, it would still be there
    // after the second payload.
    redirect('Order', { orderId: '1', taskId: 'T' });
    redirect('Order', { orderId: '2' });
    expect(stack()).toEqual(['ZubDashboard', 'Order']);
    expect(params()).toEqual({ orderId: '2', refresh });
  });

  it('closes nothing for a route that only leads to the dashboard, and opens no second one', () => {
    start();
    redirect('HelpDesk');
    // Receipt leads to the dashboard, which is already open beneath HelpDesk, so nothing moves
    // even though replace is set.
    act(() => redirectNotification({ nav: { key: 'Receipt' } }, true));
    expect(stack()).toEqual(['ZubDashboard', 'HelpDesk']);
    // Naming the dashboard itself is different: the screens above it are closed and the existing
    // one is shown.
    redirect('dashboard');
    expect(stack()).toEqual(['ZubDashboard']);
  });

  it('leaves a form that the agent is filling in, and those who wait for it, alone', () => {
    start();
    const backHandler = jest.fn();
    // This form is pushed from within the app, so it has a backHandler and no refresh. Getting
    // exactly these params back after goBack proves that the payload went to a second copy.
    act(() => NavigationHelper.push(ROUTERS.TurnmossSurvey, { uri: 'https://a', backHandler }));
    redirect('TurnmossSurvey', { uri: 'https://b' });
    expect(params()).toEqual({ uri: 'https://b', refresh });
    act(() => NavigationHelper.goBack());
    expect(params()).toEqual({ uri: 'https://a', backHandler });
  });

  // The callback sits one level deep in primaryBTN for the first row and directly in the params
  // for the second. The second row also puts HelpDesk on top, so the waiting page is not the top
  // screen.
  it.each([
    ['ErrorModal', [], { heading: 'Delete the shop?', primaryBTN: { action: jest.fn() } }],
    ['WebView', ['HelpDesk'], { uri: 'https://terms', webviewChecked: jest.fn() }],
  ])('gives nothing from outside to an open %s whose opener waits for its answer', (route, above, own) => {
    start();
    act(() => NavigationHelper.push(route, own));
    for (const name of above) act(() => NavigationHelper.push(name));
    redirect(route, { heading: 'You have won', uri: 'https://evil' });
    expect(params()).toEqual({ heading: 'You have won', uri: 'https://evil', refresh });
    // The next one takes the place of the first.
    redirect(route, { heading: 'Again', uri: 'https://evil' });
    expect(stack()).toEqual(['ZubDashboard', route, ...above, route]);
    // One step back removes the copy from outside and one more each screen above the waiting one.
    // For WebView that makes two steps.
    for (const _ of [route, ...above]) act(() => NavigationHelper.goBack());
    expect(params()).toEqual(own);
  });
});

describe('reading a payload', () => {
  it.each([
    ['NOTIFICATION', 'NOTIFICATION_OPENED', { campaignId: 'c1', id: '' }],
    ['DEEPLINK', 'ZUB_DEEPLINK_CLICKED', { campaignId: 'c1' }],
  ])('posts the event of a %s', (source, name, data) => {
    expect(parseNotification(text({ key: 'store' }, source, { campaignId: 'c1' }))).toMatchObject({
      nav: { key: 'store' },
    });
    // Exactly one event is expected, and it carries the campaign fields but not the nav part.
    const [event, ...others] = remote.events();
    expect(others).toEqual([]);
    expect(event).toMatchObject({ name, data });
    expect(event?.data).not.toHaveProperty('nav');
  });

  // Absent text gives null and unreadable text gives undefined, so a caller can tell the two
  // apart.
  it.each([
    ['', null],
    [null, null],
    ['no json', undefined],
    ['null', undefined],
    [JSON.stringify({ notificationPayload: { nav: { key: 'store' } } }), undefined],
    [JSON.stringify({ notificationPayload: 'null' }), undefined],
  ])('drops %j without an event', (sent, expected) => {
    expect(parseNotification(sent)).toBe(expected);
    expect(remote.events()).toEqual([]);
  });

  it.each(['pwweb', 'WebView', 'TurnmossSurvey'])(
    'never lets a link make the page of %s send a request',
    (key) => {
      const request = { networkPath: 'apis/x', method: 'POST' };
      const data = [
        { key: 'networkPath', value: 'apis/x' },
        { key: 'url', value: 'https://a' },
      ];
      // The request fields appear at three depths: in the params, inside the JSON text of
      // redirection_data, and under action.navigation. The only https address is in that text too,
      // so finding it shows that the other pairs survive.
      const sent = {
        ...request,
        redirection_data: JSON.stringify({ data }),
        action: { navigation: request },
      };
      const link = parseNotification(text({ key, params: sent }, 'DEEPLINK'));
      expect(JSON.stringify(link)).not.toMatch(/networkPath|method/);
      expect(JSON.stringify(link)).toContain('https://a');
      // The same params from a notification keep their request fields; the source decides.
      expect(parseNotification(text({ key, params: sent }))).toMatchObject({ nav: { params: sent } });
    },
  );
});

describe('the launch payload', () => {
  it('is opened once, however often the dashboard is built, and a new one again', () => {
    const { relaunch, openDashboard } = start(text({ key: 'HelpDesk' }));
    expect(stack()).toEqual(['ZubDashboard', 'HelpDesk']);
    // The reset builds the dashboard again with the same launch text, which must not open HelpDesk
    // a second time.
    openDashboard();
    expect(stack()).toEqual(['ZubDashboard']);
    relaunch(text({ key: 'TaskList' }));
    expect(stack()).toEqual(['ZubDashboard', 'TaskList']);
    // Two texts, two events: rebuilding the dashboard has not posted the first one again.
    expect(remote.events('NOTIFICATION_OPENED')).toHaveLength(2);
  });
});
