/*
 * Runs the speaker servicing screens against a simulated backend and checks the visible texts, the
 * open routes and the requests sent. Scanning a sample code leads to the details, or to the ping
 * landing for a speaker in no store. From there single answers are held, failed or replaced, which
 * makes late, refused and incomplete replies repeatable. Each test starts with fresh settings, a
 * fake clock and emptied agent stores, so no flow leaks into the next.
 */
import { screen } from '@testing-library/react-native';
import { DEVICES } from '../../../../dev/backend/world/devices';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import {
  closeSheet,
  happen,
  lastEvent,
  pressBackTwice,
  scanWith,
  sees,
  typeMerchantCode,
} from '../../../../test/deviceFlow';
import { lastMoves, trackMoves } from '../../../../test/events';
import { openRouteNames, openRoutes, renderScreen, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRouteName } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { reloadOpenLists } from '../../../routing/followUp';
import { emptyAgentStores } from '../../../utils/agentStore';
import { SbDataStore } from '../core/SbDataStore';

const IDS = { merchantId: MERCHANTS.lakshmi, storeId: STORES.lakshmi };
/**
 * Names the settings that switch to the legacy pickup; one test delivers them on top of the
 * defaults.
 */
const LEGACY_PATH = "Speaker pickup with the merchant's code";

// The settings are awaited while the timers are still real, because a wait on a fake timer would
// not end by itself.
beforeEach(async () => {
  await deliverSettings();
  jest.useFakeTimers();
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

const DETAILS = 'apis/meridel/v1/device/sb/qr/device/details/fetch';
const LANGUAGE = 'apis/meridel/v1/device/sb/flow/language_update';
const TOKEN = 'apis/drom/v1/agent/generateBotToken';
/**
 * The :id part stands for the changing id, so one path covers the pings of every device.
 */
const PING = 'apis/meridel/v2/device/troubleshoot/sb/ping/:id';
/**
 * Names a device that no test scans, so opening the details with it raises the mismatch warning.
 */
const TASK = { sourceScreen: 'TaskSteps', deviceId: 'OTHER', workFlowId: 'W7' };

/**
 * The start screen lies beneath, so that going back from the scanner has somewhere to lead.
 */
async function openDetails(params?: object, code = 'Speaker in a store, top'): Promise<void> {
  await renderScreen({ route: 'SbServiceScanQR', params, beneath: [START] });
  await scanWith('SCAN QR', code);
}

describe('the details', () => {
  // The details need both the device and the merchant. If either request fails, they close and the
  // error lies over the scanner.
  it.each([DETAILS, 'POST apis/merchant-onboarding/v2/merchants/:id'])(
    'close when %s fails',
    async (path) => {
      remote.fail(path, 400);
      await openDetails();
      expect(openRouteNames()).toEqual([START, 'SbServiceScanQR', 'ErrorModal']);
    },
  );

  it('only warn of a device that is not the task’s', async () => {
    await openDetails(TASK);
    sees(/does not match with the device/);
    await closeSheet();
    // The colon and the space are put before the value by DetailCard.
    sees(`: ${DEVICES.speaker}`);
    await pressBack();
    // The exit event must carry the scanned device, not the 'OTHER' of the task.
    expect(lastEvent('SCREEN_EXIT')).toMatchObject({
      screenName: 'DazezadiDetails',
      dazezadiDeviceId: DEVICES.speaker,
    });
  });

  it('keep the device scanned since, when an older answer comes late', async () => {
    // Holds the first lookup. Restoring the path lets the second scan be answered at once, so the
    // older answer is the last to arrive.
    const held = remote.hold(DETAILS);
    await openDetails();
    await pressBack();
    remote.restore(DETAILS);
    await scanWith('SCAN QR', 'One of two speakers, top');
    await settle(() => held.answer());
    // The shared store must still name the second device, or later steps would act on the wrong
    // one.
    expect(SbDataStore.getInstance().getDeviceId()).toBe(DEVICES.secondOfTwoSpeakers);
  });
});

describe('the language change', () => {
  const askForCode = () => tap('Device Language', 'हिन्दी', 'REQUEST OTP');
  // The simulated backend accepts this default code and refuses '00000'.
  const confirm = async (otp = '12345') => {
    await typeMerchantCode(otp);
    await tap('CONFIRM OTP');
  };

  // The reply reports success but names no workflow. As init stays the last request, no consent
  // was asked for.
  it('asks for no code when the opening names no flow', async () => {
    remote.answer(`${LANGUAGE}/init`, { success: true, data: {} });
    await openDetails();
    await askForCode();
    sees(/^Something went wrong/);
    expect(remote.lastRequest()?.path).toBe(`${LANGUAGE}/init`);
  });

  it('shows the new language after a wrong code and a new one, each time', async () => {
    await openDetails();
    await askForCode();
    expect(remote.lastRequest(`${LANGUAGE}/init`)?.body).toEqual({
      language: 'hi',
      merchantId: IDS.merchantId,
      deviceId: DEVICES.speaker,
    });
    // A refused code leaves the screen open, so a new code can be requested and entered without
    // starting over.
    await confirm('00000');
    await closeSheet();
    await tap('Resend SMS');
    await confirm();
    // Back does not close the success screen; it goes away when its three seconds are over.
    await pressBack();
    expect(topRouteName()).toBe('SbServiceOtpSuccess');
    await letTimePass(3000);
    sees('हिन्दी');

    // A second change in the same visit must show its own result, not a leftover of the first.
    await tap('Device Language', 'मराठी', 'REQUEST OTP');
    await confirm();
    await letTimePass(3000);
    sees('मराठी');
    // The list of languages is fetched once and serves both changes.
    expect(remote.requests('apis/meridel/v1/device/sb/id/:id/languages/fetch')).toHaveLength(1);
  });

  // The confirmation is held while the agent goes back, so its answer meets the details instead of
  // the code screen.
  it('shows the new language also to an agent who has gone back before it was accepted', async () => {
    await openDetails();
    await askForCode();
    const held = remote.hold(`POST ${LANGUAGE}/:id/confirm`);
    await confirm();
    await pressBack();
    await settle(() => held.answer());
    sees('हिन्दी');
  });

  // A failed reload must neither close the details nor put an error over them.
  it('keeps the details in view when they cannot be read anew', async () => {
    await openDetails();
    remote.fail(DETAILS);
    await settle(reloadOpenLists);
    await settle();
    expect(topRouteName()).toBe('DazezadiDetails');
  });

  it('returns to the details when the session has expired', async () => {
    await openDetails();
    await askForCode();
    await happen('The device flow expires');
    await confirm();
    expect(openRouteNames().slice(-2)).toEqual(['DazezadiDetails', 'ErrorModal']);
    // The consent already failed on the expired session, so the confirmation must not have been
    // sent.
    expect(remote.requests(`${LANGUAGE}/:id/confirm`)).toHaveLength(0);
  });
});

describe('the chat bot', () => {
  // Speaks as the web page would. The sender is the page's address; without one the message counts
  // as coming from the bot's own page.
  const say = (message: object, sender?: string) => webPage.say(JSON.stringify(message), sender);
  const link = async (screenName: string, sender?: string) => {
    await say({ eventName: 'RN_FAQ_DEEPLINK', screenName }, sender);
    await settle();
  };
  // With a task the mismatch warning is on top, and it has to be closed before Troubleshoot can be
  // tapped.
  const openBot = async (params?: object) => {
    await openDetails(params);
    if (params) await closeSheet();
    await tap('Troubleshoot');
    await webPage.load();
  };
  // What a target screen must receive whichever link was followed; the phone number is checked
  // only for its ten digits.
  const HANDED_OVER = {
    ...IDS,
    deviceId: DEVICES.speaker,
    phoneNumber: expect.stringMatching(/^\d{10}$/),
    isTroubleshoot: true,
  };

  // The token is held so that it comes last. The bot may open only then, and its second ready
  // message must not open it again.
  it('is opened once, when page, bot and token are there', async () => {
    const held = remote.hold(TOKEN);
    await openBot();
    expect(webPage.source().uri).toMatch(/&uniqueId=\d+$/);
    await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
    await say({ eventName: 'RN_FETCH_APP_INFO' });
    // Text that cannot be parsed must be ignored without disturbing the messages around it.
    await webPage.say('no JSON');
    await settle(() => held.answer({ token: 'T1' }));
    await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
    // For an array, toMatchObject also compares the length, so a second RN_OPEN_CHATBOT would make
    // this fail.
    expect(webPage.heard().map((text) => JSON.parse(text))).toMatchObject([
      { eventName: 'RN_FETCH_APP_INFO', locale: 'en' },
      {
        eventName: 'RN_OPEN_CHATBOT',
        botData: {
          mer_id: IDS.merchantId,
          str_id: remote.world().store(IDS.storeId).name,
          agentHash: '',
          src: 'sb',
          xtrnlTcktId: DEVICES.speaker,
          token: 'T1',
        },
      },
    ]);
  });

  // Neither message may have an effect: the ready message gets no reply and the link opens no
  // screen.
  it('does not hear a foreign page', async () => {
    await openBot();
    await say({ eventName: 'RN_FRESHBOT_INITIALISED' }, 'https://evil.test/');
    await link('SbReversePickup', 'https://evil.test/');
    expect(webPage.heard()).toEqual([]);
    expect(topRouteName()).toBe('SbTroubleShoot');
  });

  // What counts is the page that is open when the token arrives, not the one that reported the bot
  // as ready.
  it('keeps a late token from a foreign page that the agent has gone on to', async () => {
    const held = remote.hold(TOKEN);
    await openBot();
    await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
    await webPage.open('https://evil.test/');
    await settle(() => held.answer({ token: 'T1' }));
    expect(webPage.heard()).toEqual([]);
  });

  it('closes without a token', async () => {
    await trackMoves();
    // The request succeeds but brings no token, which must be handled like a failure.
    remote.answer(TOKEN, { userId: 'U1' });
    await openDetails();
    await tap('Troubleshoot');
    expect(openRouteNames().slice(-2)).toEqual(['DazezadiDetails', 'ErrorModal']);
    // The order matters: the bot screen closes first, so the error sheet ends up over the details.
    expect(lastMoves(3)).toEqual(['routePush SbTroubleShoot', 'goBack', 'navigate ErrorModal']);
  });

  it('books a pickup on this flow’s source and device, not on the last flow’s', async () => {
    await openBot();
    const store = SbDataStore.getInstance();
    // Plants the remains of an earlier flow after the bot has opened. The link has to replace
    // them, which shows in the TROUBLESHOOT entry point and the TQ_1_0 variant below.
    store.setSourceParams({ sourceScreen: 'TaskSteps', taskInstanceId: 'OLD' });
    store.setTQVariant('TQ');
    await link('SbReversePickup');
    expect(store.getReverseFlowIdentifier()).not.toBe('');
    await tap('Device Status', 'Not working', 'SAVE', 'CONTINUE');
    expect(remote.lastRequest('apis/meridel/v1/service/REVERSE_PICKUP/init')?.body).toMatchObject({
      clientServiceContext: { product: { deviceId: DEVICES.speaker, deviceBaseVariantType: 'TQ_1_0' } },
      entryPoint: { type: 'TROUBLESHOOT' },
    });
    await pressBack();
    await pressBack();
    expect(topRouteName()).toBe('DazezadiDetails');
  });

  // The task's workflow id still goes along in the entry point, while the device id is that of the
  // speaker scanned.
  it('hands the scanned device to the legacy pickup, though the task names another', async () => {
    await settle(() => deliverSettings(LEGACY_PATH));
    await openBot(TASK);
    await link('SbReversePickup');
    await tap('Device Status', 'Not working', 'SAVE', 'CONTINUE');
    expect(remote.lastRequest('apis/meridel/v2/device/sb/flow/reverse_pickup/init')?.body).toMatchObject({
      deviceId: DEVICES.speaker,
      entryPoint: { type: 'TROUBLESHOOT_TASK', workFlowId: 'W7' },
    });
  });

  // Each row gives the name sent by the page, the route it must open and the params it adds. In
  // the second row the name is itself JSON, and its own sourceScreen replaces the default
  // 'SbTroubleShoot'.
  it.each([
    ['SbSimReplacement', 'SbSimReplacement', { sourceScreen: 'SbTroubleShoot' }],
    [
      JSON.stringify({ screenName: 'SbSimReplacement', params: { sourceScreen: 'TaskSteps' } }),
      'SbSimReplacement',
      { sourceScreen: 'TaskSteps' },
    ],
    [
      'SbReplacement',
      'DevicesInitLanding',
      {
        keyParam: 'SbReplacement',
        serviceType: 'REPLACEMENT',
        deviceDetails: { deviceVariant: 'TQ_1_0', deviceType: 'SOUND_BOX' },
      },
    ],
  ])('hands %s over', async (screenName, route, params) => {
    await openBot();
    // Two links that must lead nowhere: a name wrapped in JSON without params, and the name 'Sos'.
    await link(JSON.stringify({ screenName }));
    await link('Sos');
    expect(topRouteName()).toBe('SbTroubleShoot');
    await link(screenName);
    // Searches all open routes, so the target need not be the one on top.
    expect(openRoutes().find(({ name }) => name === route)?.params).toMatchObject({
      ...HANDED_OVER,
      ...params,
    });
  });
});

// Each request is held until its screen has been left. Its failure must then not close the screen
// that is on top by now.
it.each([
  [TOKEN, 'Speaker in a store, top', ['Troubleshoot'], 'DazezadiDetails'],
  ['apis/meridel/v1/device/sb/qr/device/meta/fetch', 'New speaker, top', [], 'SbServiceScanQR'],
])('closes no other screen when %s fails after the agent has left', async (path, code, taps, route) => {
  const held = remote.hold(path);
  await openDetails(undefined, code);
  // The second row has no taps, as scanning the new speaker already sends its request.
  await tap(...taps);
  await pressBack();
  await settle(() => held.answer({}, 500));
  expect(topRouteName()).toBe(route);
});

describe('the ping test', () => {
  it('is offered for a device in no store, and can be tried again', async () => {
    await openDetails(undefined, 'New speaker, top');
    expect(openRouteNames()).toEqual([START, 'SbServiceScanQR', 'SbPingLanding']);
    await tap('INITIATE PING TEST');
    // A back press during the wait must change nothing; the countdown is still there afterwards.
    await pressBack();
    sees('04:58 min');
    // Ends the poll without the device having come online, which leads to the timeout face.
    await settle(remote.endPolls);
    await pressBack();
    sees('Ping timed out');

    await tap('RETRY', 'INITIATE PING TEST');
    // This time the ping gets through, but the agent denies hearing it, which must also offer a
    // retry.
    await happen('The device comes online');
    await tap('DIDN’T HEAR THE PING', 'RETRY');
    expect(topRouteName()).toBe('SbPingLanding');
    // Two tests have been started so far, and the set keeps two entries only if each sent its own
    // requesterId.
    expect(new Set(remote.requests(PING).map(({ headers }) => headers.requesterId)).size).toBe(2);

    await tap('INITIATE PING TEST');
    await happen('The device comes online');
    await tap('CONFIRM');
    // Neither press may leave the success face or bring up a question about leaving.
    await pressBackTwice();
    sees('Ping is successful');
    expect(screen.queryByText('Yes, leave')).toBeNull();
  });

  // Without a workFlowId there is nothing to poll, so the error appears over the landing screen
  // and the waiting screen never opens.
  it('waits for no ping when its start names no workflow', async () => {
    remote.answer(PING, { success: true, data: {} });
    await openDetails(undefined, 'New speaker, top');
    await tap('INITIATE PING TEST');
    expect(openRouteNames().slice(-2)).toEqual(['SbPingLanding', 'ErrorModal']);
  });

  it('does not take another status for an answer', async () => {
    await trackMoves();
    remote.answer('apis/meridel/v2/device/troubleshoot/ping/:id/poll/init', {
      success: true,
      data: { status: 'OFFLINE' },
    });
    await openDetails(undefined, 'New speaker, top');
    await tap('INITIATE PING TEST');
    sees('Ping timed out');
    // The poll itself did not fail, so there is no error to report and the status is an empty
    // object.
    expect(lastEvent('PING_DEVICE_TIMEOUT')).toMatchObject({ status: '{}' });
    expect(lastMoves(2)).toEqual(['navigate SbPingStatusCheck', 'navigate SbPingSuccces']);
  });
});
