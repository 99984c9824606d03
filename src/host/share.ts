import { Share } from 'react-native';

/** Opens the platform's share sheet. */
export function shareText(text: string): Promise<unknown> {
  return Share.share({ message: text });
}
