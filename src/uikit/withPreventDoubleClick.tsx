import { type ComponentType, memo } from 'react';
import { usePressGuard } from './usePressGuard';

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
