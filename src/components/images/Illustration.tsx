import { useState } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

const styles = StyleSheet.create({
  frame: { alignItems: 'center', justifyContent: 'center' },
  picture: { position: 'absolute', width: '100%', height: '100%' },
});

export interface IllustrationProps {
  url: string;
  /** Stands in the picture's place until it has loaded, or for good where it can't. */
  drawing: SvgDrawing;
  /** Of the frame; the picture is fitted inside. */
  style?: StyleProp<ViewStyle>;
}

/** The remote picture of a full-screen message. */
export const Illustration = ({ url, drawing, style }: IllustrationProps) => {
  const { theme } = useThemeInComp();
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <View style={[styles.frame, style]}>
      {isLoaded ? null : (
        <SvgIcon svg={drawing} fill={theme.color.text.placeholder} width={theme.n96} height={theme.n96} />
      )}
      <Image
        source={{ uri: url }}
        resizeMode="contain"
        style={styles.picture}
        onLoad={() => setIsLoaded(true)}
      />
    </View>
  );
};
