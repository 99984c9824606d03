import type { ComponentType } from 'react';
import { useRef, useState } from 'react';
import { ROUTERS } from '../../../constants/ROUTERS';
import { CreateTabsComponent } from '../../../navigation/CreateTabsComponent';
import { TabGravity } from '../../../navigation/enums';
import { TabBuilder } from '../../../navigation/TabBuilder';
import { TabStackBuilder } from '../../../navigation/TabStackBuilder';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getTopTabsConfig } from '../../../uikit/bars/getTopTabsConfig';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { readFlag } from '../../../utils/read';
import { useEffectOnChange } from '../data/useEffectOnChange';
import { TaskViewType } from '../shared/taskEnums';
import { EntityTaskTexts } from './EntityTaskTexts';
import { EntityAllTaskList } from './tabs/EntityAllTaskList';
import { RenderMyTaskListItems } from './tabs/RenderMyTaskListItems';
import { RenderOpenTaskListItems } from './tabs/RenderOpenTaskListItems';
import type { EntityTabProps } from './tabs/TaskListDataProvider';
import { NO_SIGNAL } from './tabs/TaskListDataProvider';

type ScreenInputs = Pick<
  EntityTabProps,
  'params' | 'entityMeta' | 'updateParentEntityMeta' | 'updateRefreshNeeded'
>;

/** Another entity gets new lists, so that no task shows under the wrong name. The tab bar stays. */
const perEntity = (Tab: ComponentType<EntityTabProps>) => (props: EntityTabProps) => (
  <Tab key={props.entityMeta.entityId} {...props} />
);

const OpenTab = perEntity(RenderOpenTaskListItems);
const MyTab = perEntity(RenderMyTaskListItems);
const AllTab = perEntity(EntityAllTaskList);

const withCount = (label: string, count: number) => (count > 0 ? `${label} - (${count})` : label);

/** A tab's count for its label, which holds for one entity only, and its signal to the other tab. */
const useTabReport = (entityId?: string) => {
  const [counted, setCounted] = useState({ entityId, count: 0 });
  const [signal, updateTitleCountAsync] = useState(NO_SIGNAL);
  return {
    count: counted.entityId === entityId ? counted.count : 0,
    signal,
    setters: { updateTitleCount: (count: number) => setCounted({ entityId, count }), updateTitleCountAsync },
  };
};

/** The entity's task lists: the agent's own beside the open ones, or with `showAllTask` beside all of one kind. */
export const EntityTaskTabs = (inputs: ScreenInputs) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const { params, entityMeta } = inputs;
  const open = useTabReport(entityMeta.entityId);
  const mine = useTabReport(entityMeta.entityId);
  const showAllTask = readFlag(params, 'showAllTask');
  const otherTab = showAllTask ? ROUTERS.AllEntityTaskList : ROUTERS.TaskDetailsOpenTasks;
  const opensOther = showAllTask || params.taskViewType === TaskViewType.DISCOVERY_VIEW;
  const initialRoute = opensOther ? otherTab : ROUTERS.TaskDetailsMyTasks;

  // A screen that is open may be handed the other set of tabs, whose first tab must then show.
  const shownTab = useRef(otherTab);
  useEffectOnChange(() => {
    if (shownTab.current !== otherTab)
      life.after(0, () => life.isOnTop && NavigationHelper.jumpTo(initialRoute));
    shownTab.current = otherTab;
  }, [otherTab]);

  const other = new TabBuilder(otherTab, showAllTask ? AllTab : OpenTab)
    .addTabDisplayName(
      showAllTask ? EntityTaskTexts.AllTasks : withCount(EntityTaskTexts.OpenTasks, open.count),
    )
    .addProps({ ...inputs, ...open.setters, otherTabsCount: showAllTask ? NO_SIGNAL : mine.signal });
  const own = new TabBuilder(ROUTERS.TaskDetailsMyTasks, MyTab)
    .addTabDisplayName(withCount(EntityTaskTexts.MyTasks, mine.count))
    .addProps({ ...inputs, ...mine.setters, otherTabsCount: open.signal });
  return CreateTabsComponent(
    new TabStackBuilder(TabGravity.TOP)
      .addTab(other.build())
      .addTab(own.build())
      .addTabStackMeta({ initialRoute, screenOptions: () => getTopTabsConfig(theme) })
      .build(),
  );
};
