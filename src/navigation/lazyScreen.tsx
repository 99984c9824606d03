import type { ComponentType } from 'react';
import type { ScreenComponent } from './routeRecords';

/**
 * A screen whose module runs when the screen is first opened, not at start. For that the getter
 * must be the only place in its file that mentions the screen's imported name.
 */
export const lazyScreen = (getScreen: () => ScreenComponent): ScreenComponent => {
  let Screen: ComponentType<object> | undefined;
  return (props: object) => {
    // A route's params are the screen's properties; no type can promise them here.
    Screen ??= getScreen() as ComponentType<object>;
    return <Screen {...props} />;
  };
};
