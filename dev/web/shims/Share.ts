import { Alert } from './Alert';

/** Stands for the phone's share sheet, which most desktop browsers lack. */
export const Share = {
  async share({ message }: { message: string }) {
    Alert.alert('Share', message, [{ text: 'Close' }]);
    return { action: 'sharedAction' };
  },
};
