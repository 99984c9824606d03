/*
 * Runs the in-app, interstitial, inbox and toolbar helpers against a host whose answers and events
 * the test controls. It covers how buttons are added to messages, how unreadable lists fail, and
 * how long each subscription lasts.
 */
import { remote } from '../../../dev/host/remoteControl';
import { settle } from '../../../test/steps';
import { InAppBridgeHelper } from './InAppBridgeHelper';
import { InterstitialBridgeHelper } from './InterstitialBridgeHelper';
import { PnInboxBridgeHelper } from './PnInboxBridgeHelper';
import { PnInboxToolbarBridgeHelper } from './PnInboxToolbarBridgeHelper';

const message = (callToAction: unknown, data?: object) => ({
  template: { nav: { callToAction }, templateParams: { value: { data } } },
});

const button = {
  text: 'Open',
  action_nav: 'store',
  redirection_data: { data: [{ key: 'storeId', value: 'S1' }] },
};

test('messages get their buttons; one that cannot be read stays as it was and is reported', async () => {
  // The null entry throws a TypeError while the buttons are mapped. As `data` is replaced only
  // after the mapping ends, the good first button is not added either.
  const broken = message([button, null], { name: 'broken' });
  // Without `data` the injection returns early, which is no error and so is not reported.
  const withoutData = message([button]);
  // The old `cta` gives way to the new list, which is spread in last; `name` stays.
  const good = message([button, { text: 'Later', action_nav: 'home' }], { name: 'good', cta: 'old' });
  const list = async () => JSON.stringify([broken, withoutData, good]);
  remote.answerCall('InApp.getMessageList', list);
  remote.answerCall('Interstitial.getUnreadMessages', list);

  const cta = [
    { text: 'Open', deeplinkPayload: { nav: { key: 'store', params: { storeId: 'S1' } } } },
    { text: 'Later', deeplinkPayload: { nav: { key: 'home', params: {} } } },
  ];
  const expected = [broken, withoutData, message(good.template.nav.callToAction, { name: 'good', cta })];
  expect(await InAppBridgeHelper.getMessageList('all')).toEqual(expected);
  // One report for three messages, checked before the second helper reads the same list.
  expect(remote.calls('ExceptionLogger.captureException')).toMatchObject([
    ['CTAHelper', { name: 'TypeError' }],
  ]);
  expect(await new InterstitialBridgeHelper(() => {}).getUnreadMessages()).toEqual(expected);
});

test('an unreadable inbox is a failure, not an empty inbox', async () => {
  const inbox = new PnInboxBridgeHelper(() => {});
  // The first text fails in `JSON.parse`; the other two parse but are not arrays.
  for (const text of ['no JSON', 'null', '{}']) {
    remote.answerCall('PnInbox.getMessageList', async () => text);
    await expect(inbox.getMessageList(50, 0)).rejects.toThrow();
  }
  inbox.cancel();
});

test('the inbox screen hears of changes until it ends', async () => {
  const onChange = jest.fn();
  const inbox = new PnInboxBridgeHelper(onChange);
  inbox.initInbox();
  await settle();
  expect(onChange).toHaveBeenCalledTimes(1);

  inbox.cancel();
  inbox.initInbox();
  await settle();
  // The count stays at 1 although the inbox was started again.
  expect(onChange).toHaveBeenCalledTimes(1);
  expect(remote.calls('PnInbox.cancel')).toHaveLength(1);
});

test('the bell hears the host again when a later bell starts after a cancel', async () => {
  const onChange = jest.fn();
  const ignored = jest.fn();
  const bell = PnInboxToolbarBridgeHelper.clazz.getInstance(onChange);
  // The second callback is dropped, since the wrapper hands back the bell built with the first.
  expect(PnInboxToolbarBridgeHelper.clazz.getInstance(ignored)).toBe(bell);
  PnInboxToolbarBridgeHelper.init();
  await settle();
  expect(onChange).toHaveBeenCalledTimes(1);

  bell.cancel();
  // Sent while nothing is subscribed, so it must not be counted.
  remote.emit('INBOX_TOOLBAR_EVENT');
  await settle();
  expect(onChange).toHaveBeenCalledTimes(1);

  // The first call subscribes again and the second finds that subscription in place. Each start is
  // heard once, which takes the count from 1 to 3; a doubled subscription would exceed that.
  PnInboxToolbarBridgeHelper.init();
  PnInboxToolbarBridgeHelper.init();
  await settle();
  expect(onChange).toHaveBeenCalledTimes(3);
  expect(ignored).not.toHaveBeenCalled();
});
