import { Alert } from 'react-native';

/** The platform's own dialog with one button. */
export function showAlertDialog(title: string, text: string, buttonText: string, onPress?: () => void): void {
  Alert.alert(title, text, [{ text: buttonText, onPress }]);
}
