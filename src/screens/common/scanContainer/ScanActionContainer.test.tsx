/*
 * Opens the scanner above a dashboard and a landing page, feeds it codes through the simulated
 * phone, and checks what the flow hears and which routes remain. The callbacks made by hear note
 * the route on top when they are called, so one that came before the scanner had closed would show
 * the wrong name. Where timing matters, remote.hold keeps the look-up open, and the test leaves or
 * navigates before it lets the answer in.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Modal } from 'react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { deploymentSettings } from '../../../constants/deploymentSettings';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { ScanActionContainer } from './ScanActionContainer';

const [handle] = deploymentSettings.PAYMENT_HANDLE_SUFFIXES;
/**
 * The code is the part of the payment address before the @; for 'Q1' the flow is expected to get
 * the code 'Q1' back.
 */
const ownCode = (code: string) => `upi://pay?pa=${code}@${handle}&pn=ZorvaneMerchant`;
const INVALID = 'Invalid QR or Barcode. Please scan a different one';

/** What the flow hears, each with the route that is then on top. */
const told: unknown[][] = [];
const hear =
  (name: string) =>
  (...args: unknown[]) =>
    told.push([NavigationHelper.getTopRoute(), name, ...args]);

const open = (params: object) =>
  renderScreen({
    route: 'ScanContainer',
    screen: ScanActionContainer,
    params: { title: 'Scan SIM', onProcessQR: hear('code'), onScanClose: hear('closed'), ...params },
    beneath: ['ZubDashboard', 'PosLanding'],
  });

const scan = (code: string, times = 1) =>
  act(async () => {
    // The loop does not wait between the codes, so a repeated one arrives before a new render can
    // switch the scanner off.
    for (let count = 0; count < times; count += 1) {
      remote.scan(code);
    }
  });

beforeEach(() => {
  // The callbacks from hear push into this one array, so it is emptied in place and not replaced.
  told.length = 0;
});

it.each([
  [['QR_CODE', 'BAR_CODE'], 'SIM-123', { code: 'SIM-123' }],
  [['DAZEZADI_QRCODE'], ownCode('Q1'), { code: 'Q1' }],
  [['INTERNAL_QRCODE'], ownCode('Q100200300'), { qrCodeId: 'Q100200300', merchantId: 'M2301150001' }],
  [['INTERNAL_QRCODE'], ownCode('Q7'), { code: 'Q7', errorMsg: expect.stringContaining('not mapped') }],
])('accepting %j it closes and then hands %s over', async (types, code, record) => {
  await open({ types });
  // The code is read twice, yet the flow may hear of it once.
  await scan(code, 2);
  expect(told).toEqual([['PosLanding', 'code', expect.objectContaining(record), true]]);
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
});

// The last row passes the plain string 'QR_CODE' and not a list. The container turns it into
// undefined, so the code is refused just as it is without types.
it.each([[['BAR_CODE']], [undefined], ['QR_CODE']])(
  'accepting %j it refuses a QR code and closes',
  async (types) => {
    await open({ types });
    await scan('SIM-123');
    expect(remote.toasts()).toEqual([INVALID]);
    expect(told).toEqual([['PosLanding', 'closed']]);
    expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
  },
);

it('leaves the back key to a screen that a push has opened above', async () => {
  await open({});
  // The page now lies above the scanner. The key must remove that page and leave the scanner where
  // it is.
  await act(async () => NavigationHelper.push('PosLanding'));
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding', 'ScanContainer']);
});

it('tells the flow of the cross, but not of the back key', async () => {
  await open({});
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  expect(told).toEqual([['PosLanding', 'closed']]);

  await open({});
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);

  // With a modal window in front, the phone gives the key to that window alone.
  await open({});
  await act(async () => fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose'));
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
  // Still the one entry from the cross: neither of the two ways back has added another.
  expect(told).toHaveLength(1);
});

it.each([
  ['no flow', {}],
  ['a payload', { title: {}, onProcessQR: 'x' }],
])('opened by %s it leads from the code to its store', async (_opener, params) => {
  // The explicit undefined replaces the handler that open would put in, since params are spread
  // last there. The second row then sets the string 'x', which the container also treats as no
  // handler.
  await open({ types: ['INTERNAL_QRCODE'], onProcessQR: undefined, ...params });
  await scan(ownCode('Q100200300'));
  expect(openRoutes().slice(1)).toMatchObject([
    { name: 'PosLanding' },
    { name: 'StoreDetail', params: { merchantInfo: { storeId: 'MS2301150001' } } },
  ]);
});

it('opens no store once the agent has gone back', async () => {
  // Keeps the look-up unanswered, so that the back key falls between the scan and the answer.
  const held = remote.hold('apis/merchant-onboarding/v3/fos-app/qrcodes/:code');
  await open({ types: ['INTERNAL_QRCODE'], onProcessQR: undefined });
  await scan(ownCode('Q100200300'));
  await act(async () => remote.pressBack());
  await act(async () => held.answer());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
});

it('tells the flow nothing once the agent has gone back while the code was looked up', async () => {
  const held = remote.hold('apis/merchant-onboarding/v3/fos-app/qrcodes/:code');
  await open({ types: ['INTERNAL_QRCODE'] });
  await scan(ownCode('Q100200300'));
  await act(async () => remote.pressBack());
  await act(async () => held.answer());
  // The answer does arrive, but the back key has set isCancelled, and handOver then passes nothing
  // on.
  expect(told).toEqual([]);
});

it('is gone when the agent comes back from a screen that a push opened during the look-up', async () => {
  const held = remote.hold('apis/merchant-onboarding/v3/fos-app/qrcodes/:code');
  await open({ types: ['INTERNAL_QRCODE'] });
  await scan(ownCode('Q100200300'));
  // The answer comes while this page covers the scanner. The flow still hears of the code once,
  // and the scanner must not reappear when the page is left.
  await act(async () => NavigationHelper.push('AddMerchant'));
  await act(async () => held.answer());
  await act(async () => NavigationHelper.goBack());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
  expect(told).toHaveLength(1);
});

it('sends a code from a sticker as one segment of the path', async () => {
  await open({ types: ['INTERNAL_QRCODE'] });
  await scan(ownCode('../../users'));
  // Encoded, the slashes stay inside the last segment; left as they are, they would lead to a
  // different path.
  expect(remote.lastRequest()?.path).toBe('apis/merchant-onboarding/v3/fos-app/qrcodes/..%2F..%2Fusers');
});

it('closes when the look-up fails in a way that is told elsewhere', async () => {
  remote.fail('apis/merchant-onboarding/v3/fos-app/qrcodes/:code', 400, 'SMS_VERIFICATION_EXPIRED');
  await open({ types: ['INTERNAL_QRCODE'] });
  await scan(ownCode('Q1'));
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding']);
  // A failed look-up counts neither as a code nor as a close that the flow is told of.
  expect(told).toEqual([]);
});

it('does not step back from a page that has taken its place meanwhile', async () => {
  const held = remote.hold('apis/merchant-onboarding/v3/fos-app/qrcodes/:code');
  await open({ types: ['INTERNAL_QRCODE'] });
  await scan(ownCode('Q1'));
  // This answer puts ReviewDetails in the place of the scanner, so a plain step back afterwards
  // would remove the new page.
  await act(async () =>
    held.answer({ success: false, code: 'INVALID_ONBOARDING_STAGE', message: '', context: {} }, 400),
  );
  expect(openRouteNames()).toEqual(['ZubDashboard', 'PosLanding', 'ReviewDetails']);
  expect(told).toEqual([]);
});
