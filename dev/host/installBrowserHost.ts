import { Linking } from 'react-native';
import { currentHost } from './currentHost';
import { installHost } from './installHost';
import { remote } from './remoteControl';
import { browserStore } from './TextStore';

/** The app asks to end the session several times when several requests are refused at once. */
const SIGN_IN_DELAY = 700;
const VERIFICATION_TIME = 1500;

/**
 * The stand-in host for the preview: what the phone keeps outlives a reload, answers take a moment, the sign-in
 * screen follows a sign-out, and verifications end by themselves. The page's `remote` is the remote control.
 */
export function installBrowserHost({ latency = 200 } = {}): void {
  // With it, the app would be told an "unknown" network while the browser is offline, where a phone says "none".
  Object.defineProperty(navigator, 'connection', { value: undefined });
  let signIn: ReturnType<typeof setTimeout> | undefined;
  installHost({
    store: browserStore(),
    latency,
    onSignedOut() {
      clearTimeout(signIn);
      signIn = setTimeout(() => remote.push({ key: 'Login' }), SIGN_IN_DELAY);
    },
    onVerification() {
      setTimeout(() => currentHost().journey && remote.finishJourney(), VERIFICATION_TIME);
    },
    onFault: (fault) => console.error(fault),
  });
  // The app goes on after a caught error; whoever develops it should still see the error.
  remote.answerCall('ExceptionLogger.captureException', (tag, error) => console.error(tag, error));
  for (const opener of ['Intent.sendIntent', 'PaymentModule.startWebCheckoutFlow']) {
    remote.answerCall(opener, (url) => Linking.openURL(String(url)));
  }
  Object.assign(globalThis, { remote });
}
