import { WAREHOUSE_SIGN_IN } from '../../../../dev/backend/pages/warehousePage';
import { remote } from '../../../../dev/host/remoteControl';
import { followLink, openInventory, REFUSED } from '../../../../test/inventoryFlow';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { pressBack, settle, tap } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { AppConfig } from '../../../config/families/general/AppConfig';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const AUTH = 'GET apis/meridel/v1/inventory/WAREHOUSE/auth';

const open = async () => {
  await openInventory('WMSAuth');
  await webPage.load();
};
const say = (message: object) => webPage.say(JSON.stringify(message));

/** Runs an injected script against a bare document; gives the form that it posted. */
function postedBy(script: string) {
  let posted: { action?: string; children: { name?: string; value?: string }[] } | undefined;
  const createElement = () => {
    const element = {
      children: [] as object[],
      appendChild: (child: object) => element.children.push(child),
      submit: () => {
        posted = element;
      },
    };
    return element;
  };
  new Function('document', script)({ readyState: 'complete', createElement, body: createElement() });
  return { action: posted?.action, fields: posted?.children.map(({ name, value }) => [name, value]) };
}

test('signs in once, with values that no sign can turn into code', async () => {
  const [username, token] = ["O'Neil</script>", '");alert(1);//\u2028'];
  remote.answer(AUTH, { success: true, data: { username, token } });
  await open();
  await webPage.load('https://warehouse.example/home', true);

  expect(webPage.orders('injectJavaScript').map(([script]) => postedBy(String(script)))).toEqual([
    {
      action: 'https://warehouse.example/AppLogin.aspx',
      fields: [
        ['WMSUserId', username],
        ['WMSPassword', token],
        ['LoginToken', WAREHOUSE_SIGN_IN.key],
      ],
    },
  ]);
});

test('settings without a waiting page still load one to sign in from', async () => {
  const VENDOR_META = { baseURL: 'https://warehouse.example/AppLogin.aspx', key: 'k' };
  await openInventory('RequestSentList');
  await settle(() => AppConfig.clazz.getInstance().Config.setTo({ generalConfig: { VENDOR_META } }));
  await followLink('WMSAuth');
  expect(webPage.source().html).toContain('<body>');
});

test('a refused sign-in is told, and no form is posted', async () => {
  remote.answer(AUTH, REFUSED);
  await open();
  expect([remote.toasts(), webPage.orders('injectJavaScript')]).toEqual([['Not today'], []]);
});

test.each([
  ['CONTINUOUS', ['A1', 'ZQ_SCAN_CLOSED']],
  ['SINGLE', ['A1']],
])('a %s scan tells the page %j', async (mode, heard) => {
  await open();
  await webPage.say('no JSON');
  await say({ type: 'ZQ_SCAN', format: 'QR', mode });
  await settle(() => remote.scan('A1'));
  await say({ type: 'ZQ_SCAN_STATUS', status: 'OK', code: 'A1', message: 'Booked' });
  await settle(() => remote.emit('QRSCANNER_EVENT', { action: 'SCAN_CLOSE' }));

  expect(webPage.heard()).toEqual(heard);
  expect(remote.calls('QRScanner.startQRScanner')).toEqual([['ZQ_SCAN', 'QR', mode]]);
  expect(remote.calls('QRScanner.onProcessCompletion')).toEqual([['OK', 'A1', 'Booked']]);
});

test('the back key steps through the pages, then asks', async () => {
  await open();
  await webPage.load('https://stock.example/next', true);
  await pressBack();
  expect(webPage.orders('goBack')).toHaveLength(1);
  await webPage.load();
  await pressBack();
  await tap('OK');
  expect(openRouteNames()).toEqual([START]);
});

test('an expired session clears the cache while the page is there, and leaves once', async () => {
  await open();
  // Beneath another screen the page stays long enough to be asked.
  await followLink('RequestSentList');
  await say({ type: 'ZQ_UNAUTHORIZED' });
  await say({ type: 'ZQ_UNAUTHORIZED' });
  expect(webPage.orders('clearCache')).toEqual([[true]]);
  await pressBack();
  expect([openRouteNames(), remote.toasts()]).toEqual([
    [START],
    ['Your session has expired. Please try again'],
  ]);
});

test('a page whose process the phone has ended is left: it would wait for a sign-in for good', async () => {
  await open();
  await webPage.endProcess();
  expect([openRouteNames(), remote.toasts()]).toEqual([
    [START],
    ['Your session has expired. Please try again'],
  ]);
});

test('a page that fails to load is reported', async () => {
  await open();
  await webPage.fail();
  expect(['WEBVIEW_ERROR', 'WEBVIEW_ON_LOAD_END'].map((name) => remote.events(name).length)).toEqual([1, 1]);
});
