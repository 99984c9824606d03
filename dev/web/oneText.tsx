import { AppRegistry, Text } from 'react-native';
import { installBrowserHost } from '../host/installBrowserHost';

// As on the app's page: what the stand-in costs is no part of the app's start.
installBrowserHost({ latency: 0 });

/** The least that a page built like the app can be: what starting costs before the app does anything. */
const OneText = () => <Text>Ready</Text>;

AppRegistry.registerComponent('text', () => OneText);
AppRegistry.runApplication('text', { rootTag: document.getElementById('root') });
