import type { TextStyle, ViewStyle } from 'react-native';
import type { TabGravity } from './enums';
import type { TabRecord } from './routeRecords';

/** Look of a tab bar, as the theme gives it. */
export interface TabBarOptions {
  activeTintColor?: string;
  inactiveTintColor?: string;
  labelStyle?: TextStyle;
  style?: ViewStyle;
  indicatorStyle?: ViewStyle;
  /** A tab's screen is built when it is first shown. */
  isLazy?: boolean;
  headerShown?: boolean;
}

export interface TabStackMeta {
  /** Key of the tab shown first. */
  initialRoute?: string;
  screenOptions?: () => TabBarOptions;
}

/** One tab set of a screen. */
export class TabStack {
  constructor(
    private readonly tabs: TabRecord[],
    private readonly rootScene: string,
    private readonly gravity: TabGravity,
    private readonly meta: TabStackMeta,
  ) {}

  getTabs(): TabRecord[] {
    return this.tabs;
  }

  getRootScene(): string {
    return this.rootScene;
  }

  getTabStackMeta(): TabStackMeta {
    return this.meta;
  }

  getTabsStackGravity(): TabGravity {
    return this.gravity;
  }
}
