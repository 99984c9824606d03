/*
 * Checks which URLs reach the phone and which toasts appear when a number, link or position is
 * present, missing or cannot be opened.
 */
import { NativeModules } from 'react-native';
import { remote } from '../../dev/host/remoteControl';
import { settle } from '../../test/steps';
import { makePhoneCall, openExternalDeepLink, openGoogleMap } from './openOutside';

test('opens dialler, links and maps', async () => {
  makePhoneCall('9876543210');
  openExternalDeepLink('https://zub.example/a');
  openGoogleMap({ lat: 12.97, lon: 77.59 });
  // An empty number and a missing link are dropped silently: no URL and no toast.
  makePhoneCall('');
  openExternalDeepLink(undefined);
  await settle();
  expect(remote.openedUrls()).toEqual([
    'tel:9876543210',
    'https://zub.example/a',
    'geo:0,0?q=12.97,77.59(Store location)',
  ]);
  expect(remote.toasts()).toEqual([]);
});

// `canOpenURL` answers false in both cases, so only the outcome of `openURL` decides whether the
// "no app" text is shown.
test.each([
  ['an app that the phone hides is opened all the same', async () => {}, []],
  ['no app can open it', () => Promise.reject(new Error('No Activity found')), ["Can't make call"]],
])('the phone says that it knows no such app: %s', async (_case, openURL, toasts) => {
  Object.assign(NativeModules.IntentAndroid, { canOpenURL: async () => false, openURL });
  makePhoneCall('9876543210');
  await settle();
  expect(remote.toasts()).toEqual(toasts);
});

test('a store without a position opens nothing', async () => {
  // A latitude of 0 counts as missing, even beside a usable longitude.
  openGoogleMap({ lat: 0, lon: 77.59 });
  openGoogleMap(undefined);
  await settle();
  expect(remote.openedUrls()).toEqual([]);
  expect(remote.toasts()).toEqual(Array(2).fill('Unable to get the directions, Please check the location.'));
});
