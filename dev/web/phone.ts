import { installBrowserHost } from '../host/installBrowserHost';
import { installPictureServer } from '../host/installPictureServer';
import { remote } from '../host/remoteControl';
import { showHomeScreen } from './homeScreen';
import { showOneText } from './oneText';

const address = new URLSearchParams(window.location.search);

// The host is there before the app loads, as on a phone.
installBrowserHost({ latency: Number(address.get('latency') ?? 200) });
installPictureServer(window.fetch.bind(window));

/** `?gallery=kit` and `?gallery=components` show the building blocks in place of the app, `?gallery=checkout` a checkout. */
const galleries: Partial<Record<string, () => import('react').ComponentType>> = {
  kit: () => (require('./KitGallery') as typeof import('./KitGallery')).KitGallery,
  components: () => (require('./ComponentGallery') as typeof import('./ComponentGallery')).ComponentGallery,
  checkout: () => (require('./CheckoutGallery') as typeof import('./CheckoutGallery')).CheckoutGallery,
};

function startApp(): void {
  // The phone's "sans-serif" is Roboto, a browser's is not.
  const { AppTheme } =
    require('../../src/uikit/theme/AppTheme') as typeof import('../../src/uikit/theme/AppTheme');
  Object.assign(AppTheme, { fontFamily: 'Roboto', modalBodyFontFamily: 'Roboto' });

  // A browser fetches a font at its first use, and draws empty boxes for Hindi until it has come.
  for (const face of document.fonts) void face.load().catch(() => undefined);

  // A browser scrolls even a clipped box to what gets the focus: tabs that were just sliding would stay shifted.
  document.addEventListener(
    'scroll',
    ({ target }) => {
      if (target instanceof Element && target.querySelector('[role="tablist"]')) {
        if (getComputedStyle(target).overflowX === 'hidden') target.scrollLeft = 0;
      }
    },
    true,
  );

  const { AppRegistry, DeviceEventEmitter } = require('react-native') as typeof import('react-native');
  DeviceEventEmitter.addListener('devAppClosed', showHomeScreen);
  require('../../index.js');

  const signedInAs = address.get('as');
  if (signedInAs) {
    remote.signInAs(signedInAs as Parameters<typeof remote.signInAs>[0]);
  }
  for (const label of address.getAll('switch')) {
    remote.setSwitch(label);
  }

  const payload = address.get('payload');
  if (address.has('signedOut')) {
    remote.signOut();
  }

  const gallery = galleries[address.get('gallery') ?? ''];
  if (gallery) {
    AppRegistry.registerComponent('gallery', gallery);
  }

  AppRegistry.runApplication(gallery ? 'gallery' : 'zub', {
    rootTag: document.getElementById('root'),
    initialProps: payload ? { payload } : {},
  });
}

// The bench's measure of what merely reading this script costs a browser.
if (address.has('oneText')) showOneText();
else startApp();
