import { AppRegistry, Text } from 'react-native';

const OneText = () => <Text>Ready</Text>;

/** The least that a page built like the app can draw: what starting costs before the app does anything. */
export function showOneText(): void {
  AppRegistry.registerComponent('text', () => OneText);
  AppRegistry.runApplication('text', { rootTag: document.getElementById('root') });
}
