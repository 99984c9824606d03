import { AppRegistry, Text } from 'react-native';

/** The least that a page built like the app can be: what starting costs before the app does anything. */
const OneText = () => <Text>Ready</Text>;

AppRegistry.registerComponent('text', () => OneText);
AppRegistry.runApplication('text', { rootTag: document.getElementById('root') });
