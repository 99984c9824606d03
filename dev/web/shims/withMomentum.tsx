import { type ComponentType, useEffect, useRef } from 'react';
import type { ScrollViewProps } from 'react-native';
import { FlatList as BrowserFlatList, ScrollView as BrowserScrollView } from 'react-native-web';

type ScrollEvent = Parameters<NonNullable<ScrollViewProps['onScroll']>>[0];

/** Longer than any pause between two steps of one scroll. */
const REST_MS = 250;

/** Tells when a scroll starts and comes to rest, which the browser's toolkit doesn't: lists load their pages by it. */
const withMomentum = <Props extends ScrollViewProps>(Scroller: ComponentType<Props>) => {
  const Scrolling = (props: Props) => {
    const rest = useRef<ReturnType<typeof setTimeout>>(undefined);
    const latest = useRef(props);
    useEffect(() => {
      latest.current = props;
    });
    useEffect(() => () => clearTimeout(rest.current), []);

    const scroll = (event: ScrollEvent) => {
      if (rest.current === undefined) latest.current.onMomentumScrollBegin?.(event);
      clearTimeout(rest.current);
      rest.current = setTimeout(() => {
        rest.current = undefined;
        latest.current.onMomentumScrollEnd?.(event);
      }, REST_MS);
      latest.current.onScroll?.(event);
    };
    return <Scroller scrollEventThrottle={16} {...props} onScroll={scroll} />;
  };
  return Scrolling;
};

export const ScrollView = withMomentum(BrowserScrollView);
export const FlatList = withMomentum(BrowserFlatList);
