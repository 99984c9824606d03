import { useIsFocused } from '@react-navigation/native';

/** Whether the calling screen is focused; redraws the caller when that changes. */
export const useIsFocusedWrapper = (): boolean => useIsFocused();
