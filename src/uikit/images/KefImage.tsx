import { memo, useState } from 'react';
import {
  Image,
  type ImageProps,
  type ImageStyle,
  type StyleProp,
  StyleSheet,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { PixelCalculator } from '../tokens/PixelCalculator';
import { DefaultImage, type DefaultImageKind } from './DefaultImage';

export interface KefImageProps extends Omit<ImageProps, 'style' | 'width' | 'height'> {
  backgroundSrcType?: DefaultImageKind;
  backgroundStyle?: StyleProp<ViewStyle>;
  height?: number;
  width?: number;
  style?: StyleProp<ImageStyle>;
}

const styles = StyleSheet.create({
  frame: { overflow: 'hidden' },
  inFrame: { width: '100%', height: '100%' },
});

/** The toolkit warns of an empty address; without a source it simply never loads. */
const loadable = (source: KefImageProps['source']) =>
  typeof source === 'object' && 'uri' in source && !source.uri ? undefined : source;

const ImageWrapper = memo(
  ({ backgroundSrcType, backgroundStyle, source, height, width, style, onLoad, ...rest }: KefImageProps) => {
    const [isLoaded, setIsLoaded] = useState(false);
    const place = [style, height !== undefined && { height }, width !== undefined && { width }];
    // Until the picture has loaded, the placeholder's frame stands in its place.
    return (
      <DefaultImage type={backgroundSrcType} style={[styles.frame, place, backgroundStyle]} show={!isLoaded}>
        <Image
          resizeMode="contain"
          {...rest}
          source={loadable(source)}
          style={isLoaded ? place : styles.inFrame}
          onLoad={(event) => {
            setIsLoaded(true);
            onLoad?.(event);
          }}
        />
      </DefaultImage>
    );
  },
);

/** A tag on a style template: KefImage`margin: 8px;` is a picture on a placeholder until it has loaded. */
export const KefImage = styled(ImageWrapper).withConfig({ displayName: 'ImageWrapper' });

export interface ImageComponentProps {
  /** Layout units before scaling. */
  width: number;
  height: number;
  url?: string;
}

const Picture = KefImage``;

/** A remote picture at a size that is scaled to the window. */
export const ImageComponent = ({ width, height, url }: ImageComponentProps) => (
  <Picture
    width={PixelCalculator.getSize(width)}
    height={PixelCalculator.getSize(height)}
    source={{ uri: url }}
  />
);
