import { useEffect } from 'react';
import { useTheme } from 'styled-components/native';
import { AppConstants } from '../../constants/AppConstants';
import { TABS } from '../../constants/routeConstants';
import { getUsersSectorList } from '../../features/sectors/shared/getUsersSectorList';
import { DiscoveryTaskSearch } from '../../features/tasks/search/discover/DiscoveryTaskSearch';
import { EscalationTaskSearch } from '../../features/tasks/search/escalations/EscalationTaskSearch';
import { AssignedTaskSearch } from '../../features/tasks/shared/AssignedTaskSearch';
import { CreateTabsComponent } from '../../navigation/CreateTabsComponent';
import { TabGravity } from '../../navigation/enums';
import { lazyScreen } from '../../navigation/lazyScreen';
import { TabBuilder } from '../../navigation/TabBuilder';
import { TabStackBuilder } from '../../navigation/TabStackBuilder';
import { checkUserPermission } from '../../routing/checkUserPermission';
import { useAppDispatch } from '../../store/storeHooks';
import { getTopTabsConfig } from '../../uikit/bars/getTopTabsConfig';

const { ESCALATION_LIST_ACCESS, ASSIGNED_TASK_ACCESS, AVAILABLE_TASK_ACCESS } = AppConstants.USER_PERMISSIONS;

const TASK_TABS = [
  {
    key: TABS.ESCALATIONS,
    name: 'Escalations',
    permission: ESCALATION_LIST_ACCESS,
    screen: lazyScreen(() => EscalationTaskSearch),
  },
  {
    key: TABS.ASSIGNED,
    name: 'My Tasks',
    permission: ASSIGNED_TASK_ACCESS,
    screen: lazyScreen(() => AssignedTaskSearch),
  },
  {
    key: TABS.DISCOVERY,
    name: 'Discover',
    permission: AVAILABLE_TASK_ACCESS,
    screen: lazyScreen(() => DiscoveryTaskSearch),
  },
];

interface Props {
  /** Key of the tab to open on. */
  initialScreen?: string;
}

/** The agent's task lists, one tab for each that their role permits. */
export const TaskTabs = (props: Props) => {
  const theme = useTheme();
  const dispatch = useAppDispatch();
  useEffect(() => {
    void dispatch(getUsersSectorList());
  }, [dispatch]);

  const permitted = TASK_TABS.filter(({ permission }) => checkUserPermission(permission));
  const stack = new TabStackBuilder(TabGravity.TOP);
  // "My Tasks" are nobody else's, whatever a link names here or has the task list hand back.
  const tabProps = { ...props, userInfo: undefined };
  for (const { key, name, screen } of permitted) {
    stack.addTab(new TabBuilder(key, screen).addTabDisplayName(name).addProps(tabProps).build());
  }
  // Without a wish the first tab opens: escalations when they are permitted, else the agent's own tasks.
  const meta = { initialRoute: props.initialScreen, screenOptions: () => getTopTabsConfig(theme) };
  return CreateTabsComponent(stack.addTabStackMeta(meta).build());
};
