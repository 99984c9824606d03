import { NavigationContext } from '@react-navigation/native';
import { createContext, useContext, useEffect, useState } from 'react';
import type { ScreenProps } from './routeRecords';
import { ScreenLife } from './ScreenLife';

/** The screen of the root stack around a part. The library's own contexts name only the nearest tab. */
export const RootScreenContext = createContext<
  { key: string; navigation: ScreenProps['navigation'] } | undefined
>(undefined);

/** The life of the screen around the caller: the same object in every render. It ends when the caller goes. */
export const useScreenLife = (): ScreenLife => {
  const screen = useContext(RootScreenContext);
  const nearest = useContext(NavigationContext);
  const [life] = useState(
    () =>
      new ScreenLife(
        screen &&
          nearest && {
            key: screen.key,
            isInStack: () => screen.navigation.getState().routes.some(({ key }) => key === screen.key),
            isFocused: () => nearest.isFocused(),
            onFocus: (listener) => nearest.addListener('focus', listener),
          },
      ),
  );
  useEffect(() => life.begin(), [life]);
  return life;
};
