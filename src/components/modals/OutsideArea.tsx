import { Pressable, StyleSheet } from 'react-native';

interface OutsideAreaProps {
  onPress?: () => void;
}

/** Takes the taps beside the content of a modal; it lies beneath that content. */
export const OutsideArea = ({ onPress }: OutsideAreaProps) => (
  <Pressable
    style={StyleSheet.absoluteFill}
    onPress={() => onPress?.()}
    accessible={onPress !== undefined}
    aria-label="Dismiss"
    tabIndex={-1}
  />
);
