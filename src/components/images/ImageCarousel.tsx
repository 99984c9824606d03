import { type ReactNode, useRef, useState } from 'react';
import { ScrollView, type StyleProp, View, type ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { windowSize } from '../../host/platform';
import { Color } from '../../uikit/tokens/Color';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';

export interface ImageCarouselProps<Item> {
  images: readonly Item[];
  /** Draws into a page that is as wide and as high as the carousel. */
  renderImage: (image: Item, index: number) => ReactNode;
  height: number;
  style?: StyleProp<ViewStyle>;
}

const Dots = styled.View`
  position: absolute;
  bottom: 16px;
  align-self: center;
  flex-direction: row;
  flex-wrap: wrap;
  justify-content: center;
  max-width: 90%;
  padding: 0 4px;
  border-radius: 12px;
  background-color: ${Color.Background.fadedTransparent};
`;

const DotButton = styled(OpacityTouchable)`
  padding: 8px 6px;
`;

const Dot = styled.View<{ $isShown: boolean }>`
  width: 8px;
  height: 8px;
  border-radius: 4px;
  background-color: ${Color.Background.lite};
  opacity: ${({ $isShown }) => ($isShown ? 1 : 0.4)};
`;

/** Pictures side by side, one in view: a swipe or a press on a dot turns the page. */
export const ImageCarousel = <Item,>({ images, renderImage, height, style }: ImageCarouselProps<Item>) => {
  const strip = useRef<ScrollView>(null);
  const [width, setWidth] = useState(() => windowSize().width);
  const [scrolledTo, setScrolledTo] = useState(0);
  if (images.length === 0) return null;

  // Pages are told apart by their place: two pictures may have the same name.
  const pages = images.map((image, place) => ({ image, place }));
  const shown = Math.max(0, Math.min(scrolledTo, pages.length - 1));
  return (
    <View style={[{ height, alignSelf: 'stretch' }, style]}>
      <ScrollView
        ref={strip}
        testID="imageCarousel"
        horizontal
        pagingEnabled
        showsHorizontalScrollIndicator={false}
        scrollEventThrottle={32}
        // A screen that another one covers may be measured as empty.
        onLayout={({ nativeEvent }) => setWidth(nativeEvent.layout.width || width)}
        onScroll={({ nativeEvent }) => setScrolledTo(Math.round(nativeEvent.contentOffset.x / width))}
      >
        {pages.map(({ image, place }) => (
          <View key={place} style={{ width, height }}>
            {renderImage(image, place)}
          </View>
        ))}
      </ScrollView>
      {pages.length > 1 ? (
        <Dots>
          {pages.map(({ place }) => (
            <DotButton
              key={place}
              aria-label={`Photo ${place + 1} of ${pages.length}`}
              aria-selected={place === shown}
              // Widened touch areas would cover their neighbours.
              hitSlop={0}
              onPress={() => strip.current?.scrollTo({ x: place * width })}
            >
              <Dot $isShown={place === shown} />
            </DotButton>
          ))}
        </Dots>
      ) : null}
    </View>
  );
};
