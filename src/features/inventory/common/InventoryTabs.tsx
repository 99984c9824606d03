/*
 * Builds a top tab bar in which the tabs share one screen component and differ in their name,
 * label and props.
 */
import { CreateTabsComponent } from '../../../navigation/CreateTabsComponent';
import { TabGravity } from '../../../navigation/enums';
import type { ScreenComponent } from '../../../navigation/routeRecords';
import { TabBuilder } from '../../../navigation/TabBuilder';
import { TabStackBuilder } from '../../../navigation/TabStackBuilder';
import { getTopTabsConfig } from '../../../uikit/bars/getTopTabsConfig';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';

interface InventoryTabsProps {
  screen: ScreenComponent;
  /**
   * `props` is what sets one tab's list apart from another's, since the component is the same.
   */
  tabs: readonly { name: string; label: string; props: object }[];
  /**
   * Refers to a tab by its `name`, not by its `label`.
   */
  initialRoute: string;
}

/** One list under several tabs. A tab is made, and so loads, on its first visit. */
export const InventoryTabs = ({ screen, tabs, initialRoute }: InventoryTabsProps) => {
  const { theme } = useThemeInComp();
  const stack = new TabStackBuilder(TabGravity.TOP);
  for (const { name, label, props } of tabs) {
    stack.addTab(new TabBuilder(name, screen).addTabDisplayName(label).addProps(props).build());
  }
  // `screenOptions` closes over the theme of this render, so a change of theme yields a new tab
  // bar style.
  return CreateTabsComponent(
    stack.addTabStackMeta({ initialRoute, screenOptions: () => getTopTabsConfig(theme) }).build(),
  );
};
