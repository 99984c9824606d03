import { Api, type RawResult } from '../../src/host/Api';
import { AppInfo } from '../../src/host/AppInfo';
import { addAppStateListener } from '../../src/host/appState';
import { addDeviceListener, removeAllDeviceListeners } from '../../src/host/deviceEvents';
import { KycTimer } from '../../src/host/KycTimer';
import { addModuleListener } from '../../src/host/moduleEvents';
import { PnInbox } from '../../src/host/PnInbox';
import { SET_TOKEN } from '../../src/host/SetToken';
import { Task } from '../../src/host/Task';
import { URL_CONFIG } from '../../src/host/UrlConfig';
import { ZorvaneVerified } from '../../src/host/ZorvaneVerified';
import { currentHost } from './currentHost';
import { installHost } from './installHost';
import { resolveLocalFile } from './localFiles';
import { remote } from './remoteControl';

/**
 * Sends a GET that needs a token unless the record says otherwise, since its fields are spread
 * last. The request and the data of its result both travel as JSON text.
 */
const send = (subUrl: string, record: object = {}): Promise<RawResult> =>
  Api.processRequest(
    JSON.stringify({
      baseUrl: URL_CONFIG.BASE_URL,
      subUrl,
      httpMethod: 'GET',
      isTokenRequired: true,
      ...record,
    }),
  );

const PROFILE = 'apis/sarnet/v1/user/selfProfile';

test('the agent is signed in; after a sign-out only requests without token are served', async () => {
  expect(AppInfo.ENV).toBe('stage');
  const agentId = await Task.getCurrentUser();
  const profile = await send(`apis/sarnet/v1/user/${agentId}/profile`);
  expect(profile).toMatchObject({ status: 200, isSuccessful: true });
  expect(JSON.parse(profile.data)).toMatchObject({ success: true, data: { userId: agentId } });

  // From here on the session is empty, so the same profile path is refused with 401 while a token
  // is required.
  Task.logoutTask(agentId);

  expect(await Task.getCurrentUser()).toBe('');
  expect(await send(PROFILE)).toMatchObject({ status: 401, isSuccessful: false });
  // The rule supplies an answer that needs no agent, so the 200 below depends on isTokenRequired
  // alone.
  remote.answer(PROFILE, { success: true });
  expect(await send(PROFILE, { isTokenRequired: false })).toMatchObject({ status: 200 });
});

test('the merchant-session token rides on every request until the next one is set', async () => {
  const token = async () => {
    await send(PROFILE);
    return remote.lastRequest()?.merchantToken;
  };
  SET_TOKEN.setToken('merchant-1');
  // Signing out clears the session but must leave the merchant token alone.
  Task.logoutTask('');
  expect(await token()).toBe('merchant-1');
  // The new host shares only the store with the old one, and the token must still be sent.
  installHost({ store: currentHost().store });
  expect(await token()).toBe('merchant-1');
  SET_TOKEN.setToken('');
  expect(await token()).toBe('');
});

test('a long poll stays open until the answer is there, at most for its time', async () => {
  jest.useFakeTimers();
  // Holding the path keeps both polls open, so only their own time-outs or the later answer can
  // end them.
  const held = remote.hold(PROFILE);
  const poll = { isMailBoxRequest: true, mailboxPollTimeout: 60_000 };
  const results: number[] = [];
  const tell = ({ status }: RawResult): number => results.push(status);
  void send(PROFILE, poll).then(tell);
  void send(PROFILE, { ...poll, mailboxPollTimeout: 90_000 }).then(tell);

  // One millisecond short of 60,000 neither poll has ended; the next one ends the first with 779,
  // while the second still has 30,000 left.
  await jest.advanceTimersByTimeAsync(59_999);
  expect(results).toEqual([]);
  await jest.advanceTimersByTimeAsync(1);
  expect(results).toEqual([779]);
  held.answer({ success: true });
  // Moving the clock by zero lets the waiting promises run, so the released answer reaches the
  // second poll.
  await jest.advanceTimersByTimeAsync(0);
  expect(results).toEqual([779, 200]);
  jest.useRealTimers();
});

test('without network nothing is served, and what is on its way breaks off', async () => {
  // The hold keeps the first request on its way when the network goes. It breaks off with 781,
  // while a request started offline gets 780.
  remote.hold(PROFILE);
  const held = send(PROFILE);
  remote.setOnline(false);
  expect(await held).toMatchObject({ status: 781, isSuccessful: false, data: '' });
  expect(await send(PROFILE)).toMatchObject({ status: 780 });
});

test('a lost answer belongs to a request that was carried out, and only to the next one', async () => {
  const served = jest.fn(() => ({ status: 200, body: { success: true } }));
  remote.answerWith(PROFILE, served);
  // The loss is set for one request: the answerer runs once, yet the phone sees 781 and no data.
  // The second request gets its 200 normally.
  remote.loseAnswer(PROFILE);
  expect(await send(PROFILE)).toMatchObject({ status: 781, data: '' });
  expect(served).toHaveBeenCalledTimes(1);
  expect(await send(PROFILE)).toMatchObject({ status: 200 });
});

test('the query may stand in the path, in the parameters, or in both', async () => {
  await send('apis/merchant-onboarding/v1/users/validate/sector?latitude=12.93&longitude=77.62', {
    queryParams: { source: 'home' },
  });
  // Both sources end in one query object, and the numbers from the path arrive as text.
  expect(remote.lastRequest()?.query).toEqual({ latitude: '12.93', longitude: '77.62', source: 'home' });
});

test('one handle ends one listener of a name, the other removal ends all', () => {
  const heard: string[] = [];
  const first = addDeviceListener('ScanView', () => heard.push('first'));
  addDeviceListener('ScanView', () => heard.push('second'));
  // No QR scanner was started, so scan emits "ScanView". The first scan reaches both listeners,
  // the second only the one left, the third nobody.
  remote.scan('code');
  first.remove();
  remote.scan('code');
  removeAllDeviceListeners('ScanView');
  remote.scan('code');
  expect(heard).toEqual(['first', 'second', 'second']);
});

test('the inbox tells of its changes without a body', async () => {
  // The rest parameter collects the arguments of an event, so an event without a body is recorded
  // as an empty array.
  const bodies: unknown[][] = [];
  const listener = addModuleListener(PnInbox, PnInbox.INBOX_EVENT, (...body) => bodies.push(body));
  PnInbox.initInbox();
  await PnInbox.deleteInboxItem(1, 'group-1');
  listener.remove();
  PnInbox.initInbox();
  // Waiting a turn gives a deferred event time to arrive. Two entries, from initInbox and the
  // deletion, mean that the removed listener heard nothing more.
  await Promise.resolve();
  expect(bodies).toEqual([[], []]);
});

test("a merchant's countdown runs on when the app starts again on the same phone", async () => {
  KycTimer.startKycTimer(900_000);
  installHost({ store: currentHost().store });
  remote.moveClock(600_000);
  // Of 900,000 ms, 600,000 have passed. The bound lies 1,000 below the remaining 300,000 to allow
  // for the time that the test itself takes.
  expect(await KycTimer.getTimeLeft()).toBeGreaterThan(299_000);
  remote.moveClock(600_000);
  // The clock is now 300,000 ms past the end, and the time left stops at 0 instead of turning
  // negative.
  expect(await KycTimer.getTimeLeft()).toBe(0);
});

test('a verification covers the app and ends on the route that the app named, with its extras', async () => {
  const texts: unknown[] = [];
  const states: unknown[] = [];
  const listener = addDeviceListener('bg_message_received', (text) => texts.push(text));
  const appState = addAppStateListener((state) => states.push(state));
  ZorvaneVerified.startKyc('TYPE', 'workflow-1', 'zub', 'AG1', 'ZubDashboard', '{"refreshToken":"r"}');
  // The host goes to the background only after startKyc has returned, so nothing is heard yet; the
  // awaited turn below lets that happen before the journey is finished.
  expect(states).toEqual([]);
  await Promise.resolve();
  remote.finishJourney();
  listener.remove();
  appState.remove();
  expect(states).toEqual(['background', 'active']);
  // The payload is JSON text inside JSON text and is parsed twice. The extras stay a string, as
  // the app passed them.
  const { notificationPayload } = JSON.parse(String(texts[0]));
  expect(JSON.parse(notificationPayload)).toEqual({
    nav: { key: 'ZubDashboard', params: { meta: '{"refreshToken":"r"}' } },
  });
});

test('a download is kept under its name, whichever of its two forms asked for it', async () => {
  remote.answer('GET apis/shop/picture', 'data:image/png;base64,AAAA');
  const url = `${currentHost().facts.baseUrl}/apis/shop/picture`;
  // The first form passes headers before the method, the second leaves them out.
  const results = [
    await Api.download(url, { Accept: '*/*' }, 'GET', null, 'one.jpg', true),
    await Api.download(url, 'GET', null, 'two.jpg', false),
  ];
  const paths = results.map(({ data }) => String(JSON.parse(data).url));
  // Only the part after the last slash is compared, so the folder may be any.
  expect(paths.map((path) => path.slice(path.lastIndexOf('/')))).toEqual(['/one.jpg', '/two.jpg']);
  expect(paths.map((path) => resolveLocalFile(`file://${path}`))).toEqual([
    'data:image/png;base64,AAAA',
    'data:image/png;base64,AAAA',
  ]);
});
