import type { ReactElement } from 'react';
import { StyleSheet, Text, View, type ViewProps } from 'react-native';

/** Where the phone would show its camera picture; codes come from the remote control. */
export function SampleScanView({ style }: ViewProps): ReactElement {
  return (
    <View testID="ScanView" style={[styles.picture, style]}>
      <Text style={styles.text}>Camera</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { alignItems: 'center', backgroundColor: '#1d2329', justifyContent: 'center' },
  text: { color: '#8d99a5' },
});
