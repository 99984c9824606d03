/*
 * Plays through the inventory's scanner flows against a simulated backend: auditing a device,
 * reporting one lost or found, and looking one up. Most tests open a screen, hold or replace the
 * answer to one request, act as the agent would, and then compare the requests sent, the open
 * routes and the toasts. Holding an answer is what lets a test scan twice or leave the screen
 * while a call is still out. The helper `openScanner` is defined separately in each group, because
 * each reaches the scanner by another path.
 */
import { screen } from '@testing-library/react-native';
import { ASSETS, maskedAssetId } from '../../../../dev/backend/topics/inventory/assets';
import { remote } from '../../../../dev/host/remoteControl';
import {
  dragList,
  listLength,
  openDashboardWithoutAudit,
  openInventory,
  PELMGARD,
  REFUSED,
  reachListEnd,
  typeIn,
} from '../../../../test/inventoryFlow';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, tapLabel, topRouteName } from '../../../../test/steps';
import { readText } from '../../../utils/read';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const LIST = `POST ${PELMGARD}/v1/ownership/claims/asset/list`;
const CLAIM = `POST ${PELMGARD}/v1/ownership/claims/claim`;
const LOST = `POST ${PELMGARD}/v1/assets/markAsLost`;
const FOUND = `POST ${PELMGARD}/v1/assets/markAsFound`;
const LOOK_UP = `POST ${PELMGARD}/v2/inventory/getAssetDetailByQr`;
const OTHER_DEVICE = 'TQ1000000101';
/**
 * Rows show the masked id, so this is the text to tap, while scans and requests use the full one.
 */
const FIRST_ROW = maskedAssetId(ASSETS.dueForAudit);

const scan = (text: string) => settle(() => remote.scan(text));

describe('the audit', () => {
  // Ends on the scanner for the tapped device, the one the scanned or typed id has to match.
  const openScanner = async () => {
    await openInventory('AuditInventory');
    await tap(FIRST_ROW);
  };

  // The lower-case id is accepted as the same device but sent unchanged. The second scan comes
  // while the first claim is still held and must not add a request. The list has 12 devices of
  // this type to begin with, hence 11 afterwards.
  test('claims a device once, with the id as it was read, and lists it no more', async () => {
    const claim = remote.hold(CLAIM);
    const assetId = ASSETS.dueForAudit.toLowerCase();
    await openScanner();
    await scan(assetId);
    await scan(assetId);
    await settle(() => claim.answer());

    expect(remote.requests(CLAIM).map(({ body }) => body)).toEqual([
      { assetId, assetType: 'TONQUIL', entityType: 'FOS_AGENT' },
    ]);
    expect(remote.events('CLAIM_ASSET_DEVICE_SUCCESS')).toHaveLength(1);
    await tap('OK');
    expect(openRouteNames()).toEqual([START, 'AuditInventory']);
    screen.getByText('Tonquil (11)');
  });

  // The trailing space alone makes it another id, which is turned down without a request. The
  // exact id is sent, and the server's refusal then appears above the form, which stays open
  // beneath so that the agent can try again.
  test('sends nothing for another id, and shows a refusal over the form', async () => {
    remote.answer(CLAIM, REFUSED);
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(`${ASSETS.dueForAudit} `);
    await tap('VERIFY');
    screen.getByText('Invalid asset ID.');
    expect(remote.requests(CLAIM)).toEqual([]);

    await tap('OK');
    await typeIn(ASSETS.dueForAudit);
    await tap('VERIFY');
    screen.getByText('Not today');
    expect(openRouteNames().slice(-2)).toEqual(['DeviceIDForm', 'ErrorModal']);
  });

  // The scanner can no longer show the result, so a toast does, and the device still has to
  // disappear from the list.
  test('a claim that is answered after the scanner has closed is told, and the list follows', async () => {
    const claim = remote.hold(CLAIM);
    await openScanner();
    await scan(ASSETS.dueForAudit);
    await pressBack();
    await settle(() => claim.answer());
    await letTimePass(1000);
    expect(topRouteName()).toBe('AuditInventory');
    expect(remote.toasts()).toEqual(['Device has been marked successfully audited']);
    screen.getByText('Tonquil (11)');
  });

  // Leaving the scanner must not swallow the refusal: its message arrives as a toast over the
  // list.
  test('a claim that fails after the scanner has closed is told', async () => {
    const claim = remote.hold(CLAIM);
    await openScanner();
    await scan(ASSETS.dueForAudit);
    await pressBack();
    await settle(() => claim.answer(REFUSED));
    expect([remote.toasts(), topRouteName()]).toEqual([['Not today'], 'AuditInventory']);
  });

  // While the claim on the first device is held, `MARK AS LOST` for that device leaves the agent
  // on the scanner, with no question opened. The block applies to that device alone: the claim on
  // the other one goes out at once, before the first is answered.
  test('a device is audited while the answer about another is out, which is not reported lost meanwhile', async () => {
    const claim = remote.hold(CLAIM);
    await openScanner();
    await scan(ASSETS.dueForAudit);
    await pressBack();
    await tap(FIRST_ROW, 'MARK AS LOST');
    expect(topRouteName()).toBe('ScanDeviceQR');
    await pressBack();
    await tap(maskedAssetId(OTHER_DEVICE));
    await scan(OTHER_DEVICE);
    await settle(() => claim.answer());
    expect(remote.requests(CLAIM).map(({ body }) => readText(body, 'assetId'))).toEqual([
      ASSETS.dueForAudit,
      OTHER_DEVICE,
    ]);
    screen.getByText('Device has been marked successfully audited');
  });

  // The last column is the number of loss reports sent: confirming sends one, leaving the question
  // sends none.
  test.each([
    ['CONFIRM', 'FullScreenMessage', 1],
    ['EXIT', 'AuditInventory', 0],
  ])('%s on the question about a loss ends on %s', async (button, route, requests) => {
    await openScanner();
    await tap('MARK AS LOST', button);
    expect([topRouteName(), remote.requests(LOST).length]).toEqual([route, requests]);
  });

  // When the report gets no answer, the look-up tells whether it took effect. At first the look-up
  // fails too, so nothing is known and an error shows. Before the second attempt the look-up alone
  // is restored, and it is enough to show the device as lost.
  test('a device that was reported lost is told so, though the answer has got lost', async () => {
    remote.loseAnswer(LOST);
    remote.failEmpty(LOOK_UP, 780);
    await openScanner();
    await tap('MARK AS LOST', 'CONFIRM');
    screen.getByText('Internal server error. Please try again.');
    await tap('OK');
    remote.restore(LOOK_UP);
    await tap('MARK AS LOST', 'CONFIRM');
    screen.getByText('Device marked as lost!');
  });

  // A failed first page offers a retry button, whereas a failed later page is asked for again on
  // the next scroll to the end. The pointer `10` is sent both times, so the failure neither skips
  // nor repeats rows. Changing to another type begins without a pointer.
  test('asks for a failed page again, the first and a later one', async () => {
    remote.failEmpty(LIST);
    await openInventory('AuditInventory');
    screen.getByText('Something went wrong');
    remote.restore(LIST);
    await tap('RETRY');
    remote.answer(LIST, REFUSED);
    await reachListEnd();
    remote.restore(LIST);
    await dragList();
    await reachListEnd();
    expect(listLength()).toBe(12);
    await tap('EDC (1)');

    const first = { assetType: 'TONQUIL' };
    const second = { ...first, pageContext: '10' };
    expect(remote.requests(LIST).map(({ body }) => body)).toEqual([
      first,
      first,
      second,
      second,
      { assetType: 'EDC', pageContext: null },
    ]);
  });

  // Ten rows alone do not promise another page. Without a usable pointer the end of the list must
  // send nothing, so the count of requests stays at one.
  test.each([undefined, null, ''])('a full page with the pointer %j is the last', async (pageContext) => {
    const assetDetails = Array.from({ length: 10 }, (_, index) => ({ assetId: `A${index}` }));
    remote.answer(LIST, { success: true, data: { assetDetails, pageContext } });
    await openInventory('AuditInventory');
    await reachListEnd();
    expect([listLength(), remote.requests(LIST).length]).toEqual([10, 1]);
  });

  // Both answers are tried in one run: `CANCEL` stays on the list, and after a second press of the
  // back key `EXIT` leads to the dashboard.
  test('asks before it is left with devices pending', async () => {
    await openInventory('AuditInventory');
    await pressBack();
    await tap('CANCEL');
    expect(topRouteName()).toBe('AuditInventory');
    await pressBack();
    await tap('EXIT');
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard']);
  });
});

describe('a found device', () => {
  // The parameter is a text where a function is expected, as a link could send it, so the sheet
  // must fall back to the found-device screen. The back key is pressed first to show that the
  // sheet ignores it: the type can still be chosen afterwards.
  const openScanner = async () => {
    await openInventory('AssetSelection', { onSelectProceed: 'from a link' });
    await pressBack();
    await tap('Tonquil', 'PROCEED');
  };

  // The second scan falls into the time the report is held, so one request is expected in all.
  test('is reported once, however often it is read', async () => {
    const found = remote.hold(FOUND);
    await openScanner();
    await scan(ASSETS.lost);
    await scan(ASSETS.lost);
    await settle(() => found.answer());
    screen.getByText('You found a lost device!');
    expect(remote.requests(FOUND)).toHaveLength(1);
    await tap('OK');
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard']);
  });

  // Just the start screen remains, because the scanner took the place of the selection sheet
  // instead of opening above it.
  test('is told in a toast once the agent has left the scanner', async () => {
    const found = remote.hold(FOUND);
    await openScanner();
    await scan(ASSETS.lost);
    await pressBack();
    await settle(() => found.answer());
    expect(openRouteNames()).toEqual([START]);
    expect(remote.toasts()).toEqual([expect.stringContaining('Device has been added back')]);
  });

  // A refusal is told in the same way as a success, and no screen is opened for it.
  test('whose report fails after the agent has left the scanner is told', async () => {
    const found = remote.hold(FOUND);
    await openScanner();
    await scan(ASSETS.lost);
    await pressBack();
    await settle(() => found.answer({ success: false, message: 'Not today' }));
    expect([remote.toasts(), openRouteNames()]).toEqual([['Not today'], [START]]);
  });

  // The same device is scanned twice. A call that fails without an answer shows a server error,
  // since nothing is known of the device; `Device Not Found` appears only once the service has
  // really replied.
  test('that was not lost is refused, but not for want of a connection', async () => {
    remote.failEmpty(FOUND, 780);
    await openScanner();
    await scan(ASSETS.dueForAudit);
    screen.getByText('Internal server error. Please try again.');
    await tap('OK');
    remote.restore(FOUND);
    await scan(ASSETS.dueForAudit);
    screen.getByText('Device Not Found');
  });
});

describe('the look-up', () => {
  // Starts from a dashboard without a pending audit and opens the scanner that looks up any
  // device, not one chosen beforehand.
  const openScanner = async () => {
    await openDashboardWithoutAudit();
    await tapLabel('Scan a device');
  };

  // Going back from the details has to reach the scanner, not the form in which the id was typed.
  test('shows the scanner again beneath the details of a typed id', async () => {
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(ASSETS.colleaguesSpeaker);
    await tap('SEARCH');
    screen.getByText('Arjun Reddy');
    await pressBack();
    screen.getByText('ENTER ID MANUALLY');
  });

  // Scanning another device must not pile up screens: after the form and the details, a single
  // step back still ends on the dashboard.
  test('one step leaves the scanner, also after a typed id', async () => {
    await openScanner();
    await tap('ENTER ID MANUALLY');
    await typeIn(ASSETS.colleaguesSpeaker);
    await tap('SEARCH', 'SCAN ANOTHER INVENTORY');
    screen.getByText('ENTER ID MANUALLY');
    await pressBack();
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard']);
  });

  // The scanned text must arrive uncut, with its query part, as `scannerInput`. The stubbed answer
  // has `success: false` without a failing status and still has to count as a refusal.
  test('sends a payment link whole, and takes a refusal with status 200 as one', async () => {
    remote.answer(LOOK_UP, { success: false });
    await openScanner();
    await scan('upi://pay?pa=Q1@bank&pn=Shop');
    expect(remote.lastRequest(LOOK_UP)?.body).toEqual({ scannerInput: 'upi://pay?pa=Q1@bank&pn=Shop' });
    screen.getByText('No device found');
  });

  // The agent has left by the time the answer comes, so it may not open the details over the
  // dashboard. The repeated scan during the wait sends no second request.
  test('asks once, and a late answer replaces no other screen', async () => {
    const lookUp = remote.hold(LOOK_UP);
    await openScanner();
    await scan(ASSETS.lost);
    await scan(ASSETS.lost);
    await pressBack();
    await settle(() => lookUp.answer());
    expect(remote.requests(LOOK_UP)).toHaveLength(1);
    expect(openRouteNames()).toEqual([START, 'InventoryDashboard']);
  });
});
