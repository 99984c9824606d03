import { useEffect, useRef } from 'react';
import { ActivityIndicator, View } from 'react-native-web';

interface RefreshControlProps {
  refreshing: boolean;
  onRefresh?: () => void;
  colors?: string[];
}

/** How far the top of a list is pulled down before it is let go. */
const PULL_LENGTH = 80;

/** Pull-to-refresh, which the browser's toolkit lacks: drag a list down from its top, by finger or mouse. */
export const RefreshControl = ({ refreshing, onRefresh, colors }: RefreshControlProps) => {
  const anchor = useRef<HTMLElement>(null);
  const refresh = useRef(onRefresh);
  useEffect(() => {
    refresh.current = onRefresh;
  });

  useEffect(() => {
    const list = anchor.current?.parentElement;
    if (!list) return;
    let start: number | null = null;
    const ended = new AbortController();
    const listen = (names: string[], act: (y: number) => void) => {
      for (const name of names) {
        list.addEventListener(
          name,
          (event) => act(event instanceof MouseEvent ? event.clientY : lastTouch(event as TouchEvent)),
          { signal: ended.signal, passive: true },
        );
      }
    };
    listen(['mousedown', 'touchstart'], (y) => {
      start = list.scrollTop <= 0 ? y : null;
    });
    listen(['mouseup', 'touchend'], (y) => {
      if (start !== null && list.scrollTop <= 0 && y - start > PULL_LENGTH) {
        refresh.current?.();
      }
      start = null;
    });
    return () => ended.abort();
  }, []);

  return (
    // The toolkit's own type of a view's handle is the element that it draws.
    <View ref={anchor as never} style={refreshing && { padding: 12 }}>
      {refreshing ? <ActivityIndicator color={colors?.[0]} /> : null}
    </View>
  );
};

const lastTouch = ({ changedTouches }: TouchEvent): number => changedTouches[0]?.clientY ?? 0;
