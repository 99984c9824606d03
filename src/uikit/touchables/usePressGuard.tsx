import { type ComponentType, memo, useState } from 'react';
import { debounce } from '../../utils/debounce';
import { useLatest } from '../hooks/useLatest';

/** A second tap within this time is taken for a double tap. */
const QUIET_PERIOD_MS = 1000;

/** A handler that runs the current `onPress` at the first of several quick presses, without arguments. */
export const usePressGuard = (onPress: (() => void) | null | undefined) => {
  const latest = useLatest(onPress);
  const [guarded] = useState(() => {
    const run = debounce(() => latest.current?.(), QUIET_PERIOD_MS);
    // Taps on a button that is busy must not make it deaf to the first one that counts.
    return () => latest.current && run();
  });
  return guarded;
};

/** Wraps a touchable so that a quick series of taps runs its action once, at the first tap. */
export const withPreventDoubleClick = <Props extends { onPress?: unknown }>(
  Touchable: ComponentType<Props>,
) => {
  type GuardedProps = Omit<Props, 'onPress'> & { onPress?: () => void };
  const Guarded = (props: GuardedProps) => {
    const guardedPress = usePressGuard(props.onPress);
    // The wrapped touchable takes the same inputs; only the handler is another.
    const touchableProps = { ...props, onPress: guardedPress } as unknown as Props;
    return <Touchable {...touchableProps} />;
  };
  const name = `withPreventDoubleClick(${Touchable.displayName ?? Touchable.name})`;
  Guarded.displayName = name;
  const Memoised = memo(Guarded);
  Memoised.displayName = name;
  return Memoised;
};
