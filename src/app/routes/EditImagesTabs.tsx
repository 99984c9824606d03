/*
 * Builds a top tab bar whose two tabs both show Branding with `editFlow` set, and returns what
 * CreateTabsComponent makes of the finished stack.
 */
import { useTheme } from 'styled-components/native';
import { Branding } from '../../features/qrKyc/branding/Branding';
import { CreateTabsComponent } from '../../navigation/CreateTabsComponent';
import { TabGravity } from '../../navigation/enums';
import { TabBuilder } from '../../navigation/TabBuilder';
import { TabStackBuilder } from '../../navigation/TabStackBuilder';
import { getTopTabsConfig } from '../../uikit/bars/getTopTabsConfig';

/**
 * Each string is a tab's key, its label and its `tab` prop at once, and the first one is where the
 * bar opens.
 */
const TABS = ['BRANDING', 'QR CODE'];

/** Editing a store's shop images and QR images: one screen twice, told apart by `tab`. */
export const EditImagesTabs = () => {
  const theme = useTheme();
  const stack = new TabStackBuilder(TabGravity.TOP);
  for (const tab of TABS) {
    stack.addTab(
      new TabBuilder(tab, Branding).addTabDisplayName(tab).addProps({ editFlow: true, tab }).build(),
    );
  }
  return CreateTabsComponent(
    stack.addTabStackMeta({ initialRoute: TABS[0], screenOptions: () => getTopTabsConfig(theme) }).build(),
  );
};
