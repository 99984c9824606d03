/*
 * Puts text on the clipboard through the clipboard library.
 */
import Clipboard from '@react-native-clipboard/clipboard';

export function copyText(text: string): void {
  Clipboard.setString(text);
}
