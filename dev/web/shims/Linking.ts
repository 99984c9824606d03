import { Linking as BrowserLinking } from 'react-native-web';
import { currentHost } from '../../host/currentHost';
import { Alert } from './Alert';

/** Stands for the dialler, the maps and the browser of the phone: a real tab would find nothing at a sample address. */
export const Linking = {
  addEventListener: BrowserLinking.addEventListener.bind(BrowserLinking),
  getInitialURL: async () => null,
  canOpenURL: async () => true,
  async openURL(url: string) {
    currentHost().screen.openedUrls.push(url);
    Alert.alert('Another app opens', url, [{ text: 'Close' }]);
  },
};
