/*
 * Tests the web page screen as the agent meets it, through the container, the scene and their
 * providers together. The first group opens pages by address and checks back, close, messages and
 * links; the second has the HTML fetched and checks what is sent and how failures end. The remote
 * answers requests and records calls and toasts, while webPage plays the page and records the
 * orders it gets.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { pressBack, topRoute } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { deploymentSettings } from '../../../constants/deploymentSettings';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { WebViewContainer } from './WebViewContainer';
import { WebViewScene } from './WebViewScene';

const TERMS = deploymentSettings.CARD_MACHINE_TERMS_URL;
const CONTENT = 'apis/sarnet/v1/content';
/**
 * Shown when the fetch is rejected without a sentence of its own, as for a path or method that is
 * not allowed.
 */
const FALLBACK = 'We encountered an error while trying to complete your request. Please try again';
const GENERIC = 'Internal server error. Please try again.';

/**
 * The dashboard lies beneath unless a test says otherwise, so leaving the page has somewhere to
 * go.
 */
const open = (params: object, beneath = ['ZubDashboard']) =>
  renderScreen({ route: 'WebView', screen: WebViewContainer, params, beneath });

describe('a page from an address', () => {
  test('back steps through the page before it leaves the screen', async () => {
    await open({ uri: TERMS, title: 'Terms' });
    screen.getByText('Terms');
    await webPage.load();
    await webPage.open(`${TERMS}/more`);

    await pressBack();
    // The first back only orders the page to step back; the route must still be there.
    expect(webPage.orders('goBack')).toHaveLength(1);
    expect(openRouteNames()).toEqual(['ZubDashboard', 'WebView']);

    await webPage.load();
    await pressBack();
    expect(openRouteNames()).toEqual(['ZubDashboard']);
  });

  test('from beneath another screen the page does not take the back key', async () => {
    const navigation = { nav: { key: 'TaskList' } };
    await open({ uri: TERMS, action: { title: 'TASKS', navigation } });
    await webPage.load();
    await webPage.open(`${TERMS}/more`);
    // The button puts the task list on top of the page, which stays mounted with a history of its
    // own.
    fireEvent.press(screen.getByText('TASKS'));
    await pressBack();
    expect(openRouteNames()).toEqual(['ZubDashboard', 'WebView']);
    // The first back closed the task list and must not have reached the covered page. Only the
    // second one, with the page on top again, steps through its history.
    expect(webPage.orders('goBack')).toEqual([]);
    await pressBack();
    expect(webPage.orders('goBack')).toHaveLength(1);
  });

  test('a page that is the only screen leads home', async () => {
    // With no route beneath there is nothing to go back to, so the provider resets the navigation
    // to the dashboard.
    await open({ uri: TERMS }, []);
    await pressBack();
    expect(openRouteNames()).toEqual(['ZubDashboard']);
  });

  test('tells its opener whether the terms are accepted', async () => {
    const webviewChecked = jest.fn();
    await open({ uri: TERMS, webviewChecked });
    await webPage.load();
    for (const text of ['accepted_1', 'accepted_0', 'accepted']) {
      await webPage.say(text);
    }
    // Three messages give two calls: "accepted_1" reports true, "accepted_0" reports false, and
    // "accepted" matches neither and is ignored.
    expect(webviewChecked.mock.calls).toEqual([[true], [false]]);
  });

  test('the button under the page opens its target as a push would', async () => {
    const navigation = { nav: { key: 'store', params: { storeId: 'S1' } } };
    await open({ uri: TERMS, action: { title: 'OPEN STORE', navigation } });
    fireEvent.press(screen.getByText('OPEN STORE'));
    // The payload goes through the same builder and redirect as a notification: the key "store"
    // becomes the StoreDetail route, and storeId arrives inside merchantInfo.
    expect(topRoute()).toMatchObject({
      name: 'StoreDetail',
      params: { merchantInfo: { storeId: 'S1' } },
    });
  });

  // The second link may leave because its "component=" stands before the fragment and
  // "S.component=" is not ";component=". The last two stay: one holds the short link host only in
  // its query, and the other's host merely begins with it.
  test.each([
    ['intent://pay#Intent;end', 1],
    ['intent://pay?component=a#Intent;package=com.bank;S.component=b;end', 1],
    [`https://${deploymentSettings.SHORT_LINK_HOST}/x`, 1],
    [`${TERMS}?intent=${deploymentSettings.SHORT_LINK_HOST}`, 0],
    [`https://${deploymentSettings.SHORT_LINK_HOST}.evil.test/`, 0],
  ])('a link to %s leaves the app %i times', async (url, times) => {
    await open({ uri: TERMS });
    await webPage.load();
    await webPage.open(url);
    // For zero times the expected list is empty, so the same line also proves that nothing was
    // sent to the host.
    expect(remote.calls('Intent.sendIntent')).toEqual(Array(times).fill([url]));
  });

  test('closing may ask first, and clears the cache', async () => {
    const leave = jest.fn();
    // The scene is rendered without its container, so the exit prompt and the leave handler can be
    // given directly.
    await renderScreen(<WebViewScene uri={TERMS} showExitPrompt goBackHandler={leave} />);
    fireEvent.press(screen.getByLabelText('Close'));
    fireEvent.press(screen.getByText('CANCEL'));
    expect(screen.queryByText('CANCEL')).toBeNull();

    fireEvent.press(screen.getByLabelText('Close'));
    // Neither the cancelled prompt nor the one now open may have cleared the cache or left; both
    // wait for OK.
    expect(webPage.orders('clearCache')).toEqual([]);
    expect(leave).not.toHaveBeenCalled();
    fireEvent.press(screen.getByText('OK'));
    expect(webPage.orders('clearCache')).toEqual([[true]]);
    expect(leave).toHaveBeenCalledTimes(1);
  });
});

describe('a page whose HTML is fetched', () => {
  const request = { networkPath: CONTENT, method: 'GET' };
  const html = '<h1>Guide</h1>';

  test('shows the HTML of the answer', async () => {
    remote.answer(`GET ${CONTENT}/a%2Fb%3Fc/7`, { success: true, data: { htmlContent: html } });
    const params = { ...request, pathParams: ['id', 'page'], params: ['lang'] };
    // "id" and "page" become path segments, with "a/b?c" encoded to a%2Fb%3Fc so that it stays one
    // segment. "lang" goes into the query, and "other" is named by neither list and is not sent.
    await open({ ...params, uri: TERMS, id: 'a/b?c', page: 7, lang: 'hi', other: 1 });
    expect(remote.lastRequest()?.query).toEqual({ lang: 'hi' });
    // The fetched HTML wins although an address was passed as well.
    expect(webPage.source()).toEqual({ html });
  });

  test.each([
    ['an error', { success: false, code: 'X', message: 'Not yours' }, 400],
    ['an answer without HTML', { success: true, data: {} }, 200],
  ])('%s closes the page with a message', async (_, body, status) => {
    remote.answer(CONTENT, body, status);
    await open(request);
    // An answer that succeeds but holds no HTML counts as a failure too: one toast, then the page
    // closes.
    expect(remote.toasts()).toHaveLength(1);
    expect(openRouteNames()).toEqual(['ZubDashboard']);
  });

  test('a covered page that fails closes when the agent is back, and no other screen', async () => {
    const held = remote.hold(CONTENT);
    await open(request);
    await act(async () => NavigationHelper.push('AddMerchant'));
    await act(async () => held.answer({ success: false }, 500));
    // The failure has arrived, but stepping back now would close AddMerchant, so the routes must
    // be unchanged.
    expect(openRouteNames()).toEqual(['ZubDashboard', 'WebView', 'AddMerchant']);
    await act(async () => NavigationHelper.goBack());
    // One step back uncovers the page, which then runs its waiting failure and closes itself.
    expect(openRouteNames()).toEqual(['ZubDashboard']);
    expect(remote.toasts()).toHaveLength(1);
  });

  test('an answer that comes after the agent has left takes them no further back', async () => {
    const held = remote.hold(CONTENT);
    await open(request, ['ZubDashboard', 'HelpOptions']);
    screen.getByLabelText('Loading');
    await pressBack();
    await act(async () => held.answer({ success: false }, 500));
    // The page is gone when its failure arrives, so HelpOptions must stay and no toast may appear.
    expect(openRouteNames()).toEqual(['ZubDashboard', 'HelpOptions']);
    expect(remote.toasts()).toEqual([]);
  });

  // Each row changes one part of a valid request. The ".." row has a message of its own because
  // the check of networkPath does not see path parameters, so that value is turned away elsewhere.
  // POST is refused only together with "refresh", which marks a route opened from outside.
  test.each([
    [{ networkPath: 'https://evil.test/apis/x' }, FALLBACK],
    [{ networkPath: '//evil.test/apis/x' }, FALLBACK],
    [{ networkPath: 'apis/../admin' }, FALLBACK],
    [{ networkPath: 'apis/%2E%2e/admin' }, FALLBACK],
    [{ networkPath: 'apis//evil.test' }, FALLBACK],
    [{ pathParams: ['up'], up: '..' }, GENERIC],
    [{ method: 'PUT' }, FALLBACK],
    [{ method: 'POST', refresh: 'from-a-push' }, FALLBACK],
  ])('nothing is sent for %j', async (params, message) => {
    await open({ ...request, ...params });
    expect(remote.requests()).toEqual([]);
    expect(remote.toasts()).toEqual([message]);
    expect(openRouteNames()).toEqual(['ZubDashboard']);
  });

  test('a screen of the app may fetch by POST', async () => {
    remote.answer(`POST ${CONTENT}`, { success: true, data: { htmlContent: html } });
    await open({ ...request, method: 'POST', params: ['lang'], lang: 'en' });
    // For POST the named params travel in the body, where GET puts them in the query.
    expect(remote.lastRequest()?.body).toEqual({ lang: 'en' });
    expect(webPage.source()).toEqual({ html });
  });
});
