/*
 * Wraps the browser toolkit's image components so that a uri is exchanged for one the browser can
 * load. Rendering, measuring and prefetching share the same lookup, so they agree on which picture
 * a uri means.
 */
import type { ImageBackgroundProps, ImageProps, ImageSourcePropType } from 'react-native';
import { Image as PlainImage, StyleSheet, View } from 'react-native-web';
import { pictureFor } from '../../backend/pictures';
import { resolveLocalFile } from '../../host/localFiles';

/**
 * A picture from pictureFor wins; resolveLocalFile is asked only when there is none.
 */
const shownAs = (uri: string): string => pictureFor(uri) ?? resolveLocalFile(uri);

/** Pictures of the phone's storage and of the company's servers, which a browser can't reach. */
const reachable = (source: ImageSourcePropType | undefined): ImageSourcePropType | undefined => {
  // Numbers, arrays and sources without a uri have nothing to exchange and pass unchanged.
  if (!source || typeof source !== 'object' || Array.isArray(source) || !source.uri) {
    return source;
  }
  return { ...source, uri: shownAs(source.uri) };
};

const SampleImage = ({ source, ...props }: ImageProps) => (
  <PlainImage {...props} source={reachable(source)} />
);

export const Image = Object.assign(SampleImage, {
  getSize: (uri: string, onSize: (width: number, height: number) => void, onFailure?: () => void) =>
    PlainImage.getSize(shownAs(uri), onSize, onFailure),
  prefetch: (uri: string) => PlainImage.prefetch(shownAs(uri)),
  queryCache: PlainImage.queryCache,
  resolveAssetSource: (source: unknown) => source,
});

export const ImageBackground = ({
  children,
  style,
  imageStyle,
  imageRef: _imageRef,
  ...props
}: ImageBackgroundProps) => {
  // The picture takes the box's own width and height and lies behind the children; imageStyle
  // comes last and so overrides both.
  const { width, height } = StyleSheet.flatten(style) ?? {};
  return (
    <View style={style}>
      <Image {...props} style={[{ width, height, zIndex: -1 }, StyleSheet.absoluteFill, imageStyle]} />
      {children}
    </View>
  );
};
