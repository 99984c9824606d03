import { AccessibilityInfo } from 'react-native';

/** Says a text to agents who use a screen reader; without one nothing happens. */
export function readOut(text: string): void {
  AccessibilityInfo.announceForAccessibility(text);
}
