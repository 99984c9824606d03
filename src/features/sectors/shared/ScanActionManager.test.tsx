/*
 * Drives the scanner and its sheet through a small host screen, with a simulated device and
 * backend behind `remote`. A test opens the host, scans a code, presses a row of the sheet and
 * then checks the routes, events, toasts or texts that result. Several tests hold an answer back
 * or change the position between these steps, so the order of their lines is what they test.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { COMPETITORS, competitorSticker } from '../../../../dev/backend/topics/sectors/competitors';
import { near } from '../../../../dev/backend/world/places';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { AppConstants } from '../../../constants/AppConstants';
import { MerchantContext, MerchantDataSource } from '../../../context/MerchantContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { ScanButton } from './EmbeddedScanner';
import type { ScanActionManagerProps } from './ScanActionManager';
import { ScanActionManager } from './ScanActionManager';

const PROFILE = 'GET apis/merchant-onboarding/v1/fos-app/competitor/profile';
const STATS = 'GET apis/holvern/v1/task/stats';
const SURVEY = "Merchant can't be onboarded";

/**
 * Keeps the scanner's focus as a real screen would: the button and `relaunchScanner` open it, a
 * result or a close shuts it.
 */
const Host = (props: Pick<ScanActionManagerProps, 'vpa' | 'taskInstanceId'>) => {
  const [focus, setFocus] = useState(false);
  const close = () => setFocus(false);
  const open = () => setFocus(true);
  return (
    <>
      <ScanButton onPress={open} />
      <ScanActionManager
        {...props}
        types={['INTERNAL_QRCODE', 'COMPETITION_QRCODE']}
        focus={focus}
        onScanResult={close}
        onScanClose={close}
        relaunchScanner={open}
      />
    </>
  );
};

/**
 * The dashboard beneath gives the host something to return to, which the tests that replace or
 * close it rely on.
 */
const open = (params = {}) =>
  renderScreen({ route: 'BdeMerchantList', screen: Host, params, beneath: ['ZubDashboard'] });

/**
 * The async `act` lets the answers and the renders they cause settle before the test goes on.
 */
const scan = async (code: string) => {
  fireEvent.press(screen.getByLabelText('Scan QR'));
  await act(async () => remote.scan(code));
};
const scanShop = (vpa: string) => scan(competitorSticker(vpa));

it('a tagged shop leads to its store, which comes back to the screen that scanned', async () => {
  await open();
  await scanShop(COMPETITORS.tagged);
  for (const text of ['TAGGED', 'OtherPay', 'Offer', /^\d+ tasks \| \d+ points$/])
    expect(screen.getByText(text)).toBeTruthy();
  await press('STORE DETAILS');
  expect(topRoute()).toEqual({
    name: 'StoreDetail',
    params: {
      parentScreen: 'BdeMerchantList',
      merchantInfo: { storeId: STORES.lakshmi, merchantId: MERCHANTS.lakshmi },
    },
  });
  // The event still names the shop, which shows that hiding the sheet does not wipe its
  // `scanData`.
  expect(remote.events('UNV_SCAN_ACTION_CLOSED')).toMatchObject([
    { data: { scannedVPA: COMPETITORS.tagged } },
  ]);
});

it('its task row opens the shop’s tasks', async () => {
  await open();
  await scanShop(COMPETITORS.tagged);
  await press('Available Task');
  expect(topRoute()).toMatchObject({
    name: 'TaskList',
    params: { taskViewType: 'DISCOVERY_VIEW', entityMeta: { storeId: STORES.lakshmi } },
  });
});

it('an unknown shop is untagged, and its address stays one step of the path', async () => {
  await open();
  await scanShop('../x@otherpay');
  // The slash has to arrive as `%2F`; left as it is, `../` would be read as a step up and ask for
  // another path.
  expect(remote.lastRequest(`${PROFILE}/:vpa`)?.path).toMatch(/profile\/\.\.%2Fx@otherpay$/);
  for (const text of ['NOT TAGGED', '../x@otherpay', 'No Offer']) expect(screen.getByText(text)).toBeTruthy();
});

it('onboarding takes the host’s place, with nothing of the last merchant', async () => {
  await open();
  MerchantContext.setMerchantId(MERCHANTS.chai);
  await scanShop(COMPETITORS.near);
  await press('Onboard as merchant on Zorvane');

  // A push would leave `BdeMerchantList` between these two names.
  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddMerchant']);
  expect(MerchantDataSource.getMerchantId()).toBe('');
});

it('tagging scans again and opens the store of our own code', async () => {
  await open();
  await scanShop(COMPETITORS.near);
  await press('Tag to Zorvane Merchant');
  // No press on the scan button here: the sheet's row has already opened the scanner again.
  await act(async () => remote.scanCode('Store with a speaker'));
  expect(topRouteName()).toBe('StoreDetail');
});

it('answers of an earlier scan do not reach the next shop’s sheet', async () => {
  // Both requests of the first scan are held, because each writes to the sheet on its own and
  // needs its own check against a newer scan.
  const late = [PROFILE, STATS].map((path) => remote.hold(`${path}/${COMPETITORS.tagged}`));
  await open();
  await scanShop(COMPETITORS.tagged);
  await scanShop(COMPETITORS.near);
  await act(async () => late.map((request) => request.answer()));
  expect(screen.getByText(COMPETITORS.near)).toBeTruthy();
  expect(screen.queryByText('Available Task')).toBeNull();
});

it('the last shop’s tasks do not show while the next one’s are counted', async () => {
  // This count is never answered, so only the reset at the start of the second scan can remove the
  // first shop's tasks. Pressing `DONE` merely hides the sheet.
  remote.hold(`${STATS}/${COMPETITORS.near}`);
  await open();
  await scanShop(COMPETITORS.tagged);
  await press('DONE');
  await scanShop(COMPETITORS.near);
  expect(screen.getByText('NOT TAGGED')).toBeTruthy();
  expect(screen.queryByText('Available Task')).toBeNull();
});

// The last column tells whether the survey opens. The agent moves after the screen has mounted, so
// a position kept from then would give the opposite result in the first two cases. The third shop
// has no position to compare with and may be surveyed from anywhere.
it.each([
  ['has walked to the far shop', COMPETITORS.far, near(900, 800), true],
  ['has walked away from the near shop', COMPETITORS.near, near(900, 800), false],
  ['scans a shop without a position', 'flower.cart@quickpe', near(900, 800), true],
])('the survey goes by where the agent stands now, who %s', async (_case, vpa, place, isOpened) => {
  await open();
  remote.moveTo(place.latitude, place.longitude);
  await scanShop(vpa);
  await press(SURVEY);
  const survey = openRoutes().find(({ name }) => name === 'TurnmossSurvey');
  expect(survey?.params).toEqual(
    isOpened
      ? expect.objectContaining({ context: expect.objectContaining({ vpa, location: place }) })
      : undefined,
  );
  expect(remote.toasts()).toEqual(isOpened ? [] : [AppConstants.SURVEY_LOCATION_CHECK]);
});

it('the agent sees that the survey waits for the position', async () => {
  await open();
  await scanShop(COMPETITORS.near);
  // Replaces the position call with one that never reports back, so the wait lasts while the text
  // is checked.
  remote.answerCall('Geolocation.getCurrentPosition', () => {});
  await press(SURVEY);
  expect(screen.getByText(AppConstants.UPDATING_LOCATION)).toBeTruthy();
});

it('without a fix no survey opens', async () => {
  await open();
  await scanShop(COMPETITORS.near);
  remote.failPosition(2);
  await press(SURVEY);
  expect(openRouteNames()).not.toContain('TurnmossSurvey');
  // The event is sent before the wait for the position, so the choice is counted even when no
  // survey follows.
  expect(remote.events('UNV_SCAN_COMPETITION_SURVEY_SELECTED')).toHaveLength(1);
});

it.each([
  ['Unused sticker', 'Unmapped QR Code'],
  ['Disabled sticker', 'Disabled QR Code'],
])('%s shows the error sheet', async (label, heading) => {
  await open();
  await scan(remote.code(label));
  expect(screen.getByText(heading)).toBeTruthy();
  await press('DONE');
  expect(screen.queryByText(heading)).toBeNull();
});

// The first answer brings a message of its own, which is shown as it stands; the second has no
// body, so a general sentence takes its place.
it.each([
  [500, { success: false, code: 'DOWN', message: 'Later' }, 'Later'],
  [780, undefined, 'Internal server error. Please try again.'],
])('a good code that meets status %d is not called invalid', async (status, body, sentence) => {
  remote.answer('GET apis/merchant-onboarding/v3/fos-app/qrcodes/:code', body, status);
  await open();
  await scan(remote.code('Store with a speaker'));
  expect(screen.getByText(sentence)).toBeTruthy();
  expect(screen.queryByText('Invalid QR Code')).toBeNull();
});

// The same shop is scanned twice and only the case of the expected address differs, which is
// enough for a mismatch.
it.each([
  [COMPETITORS.near, 'NOT TAGGED', 'QR_VPA_MATCH'],
  [COMPETITORS.near.toUpperCase(), 'QR Mismatch', 'QR_VPA_MISMATCH_ALERT'],
])('a task that expects %s shows "%s"', async (vpa, text, event) => {
  await open({ taskInstanceId: 'T1', vpa });
  await scanShop(COMPETITORS.near);
  expect(screen.getByText(text)).toBeTruthy();
  expect(remote.events(event)).toMatchObject([{ data: { vpa, scannedVPA: COMPETITORS.near } }]);
});

it.each([
  ['stays', () => {}, 'ReviewDetails'],
  ['is covered', () => NavigationHelper.push('AddMerchant'), 'AddMerchant'],
  ['has closed', () => NavigationHelper.goBack(), 'ZubDashboard'],
])(
  'a refusal for a wrong stage leads on only from the screen that scanned, which %s',
  async (_case, move, top) => {
    // The answer is held until the agent has moved, because whether the scan is still awaited is
    // asked when the refusal arrives, not when the request starts. Only in the first case is the
    // host still on top by then; in the others the route the agent chose must stay.
    const held = remote.hold(`${PROFILE}/:vpa`);
    await open();
    await scanShop(COMPETITORS.tagged);
    await act(async () => move());
    await act(async () =>
      held.answer({ success: false, code: 'INVALID_ONBOARDING_STAGE', message: '', context: {} }, 400),
    );
    expect(topRouteName()).toBe(top);
  },
);
