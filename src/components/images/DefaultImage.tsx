import { memo, type ReactNode } from 'react';
import { Image, type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { DefaultBackgroundImage } from './DefaultBackgroundImage';
import { DefaultIconImage } from './DefaultIconImage';
import { type DefaultImageKind, DefaultImageType } from './DefaultImageType';

export interface DefaultImageProps {
  type?: DefaultImageKind;
  /** Style of the placeholder's frame. */
  style?: StyleProp<ViewStyle>;
  show?: boolean;
  children?: ReactNode;
}

const styles = StyleSheet.create({
  // The frame stays, without a box of its own: taking it away would load the picture in it once more.
  noFrame: { display: 'contents' },
  placeholder: { position: 'absolute', width: '100%', height: '100%' },
});

/** Shows its children on a placeholder picture while `show` is set. */
export const DefaultImage = memo(({ type, style, show = false, children }: DefaultImageProps) => {
  const uri = type === DefaultImageType.ICON ? DefaultIconImage : DefaultBackgroundImage;
  return (
    <View style={show ? style : styles.noFrame}>
      {show ? <Image source={{ uri }} resizeMode="contain" style={styles.placeholder} /> : null}
      {children}
    </View>
  );
});
DefaultImage.displayName = 'DefaultImage';
