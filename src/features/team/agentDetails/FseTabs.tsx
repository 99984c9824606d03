/*
 * Builds the top tabs of one agent's page. The agent's record and the fetched details come in as
 * props and are handed on unchanged to each screen, while the sector list is requested through the
 * store. The page opens on the scorecard, which also reports whose card was opened.
 */
import { useEffect } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { UserInfo } from '../../../context/UserContext';
import { CreateTabsComponent } from '../../../navigation/CreateTabsComponent';
import { TabGravity } from '../../../navigation/enums';
import { TabBuilder } from '../../../navigation/TabBuilder';
import { TabStackBuilder } from '../../../navigation/TabStackBuilder';
import { useAppDispatch } from '../../../store/storeHooks';
import { getTopTabsConfig } from '../../../uikit/bars/getTopTabsConfig';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { getUsersSectorList } from '../../sectors/shared/getUsersSectorList';
import { AssignedTaskSearch } from '../../tasks/shared/AssignedTaskSearch';
import { FseSummary } from '../merchants/FseSummary';
import { FseTask } from '../merchants/FseTask';
import { WorkDetails } from '../scorecard/WorkDetails';

export interface AgentTabProps {
  userInfo: UnknownRecord;
  /** Empty until the profile has arrived. */
  fseDetails: UserInfo;
}

const AgentScorecardSummary = ({ userInfo, fseDetails }: AgentTabProps) => {
  // This is the effect's only dependency, so the event goes out on mount and again when another
  // agentId comes in, but not when merely the details arrive.
  const openedFor = readText(userInfo, 'agentId');
  useEffect(() => postBulkEvent(AnalyticsEvents.AGENT_SCORD_CARD_SCREEN, { openedFor }), [openedFor]);
  // The order of the spreads matters: where both objects have a key, the value from fseDetails
  // replaces the one from userInfo.
  return <WorkDetails user={{ ...userInfo, ...fseDetails }} />;
};

export const FseTabs = (props: AgentTabProps) => {
  const { theme } = useThemeInComp();
  const dispatch = useAppDispatch();

  // The tasks' tab needs the signed-in agent's sectors.
  useEffect(() => void dispatch(getUsersSectorList()), [dispatch]);

  // Each entry is the route key, the shown label and the screen. A label can change freely, but
  // 'Scorecard' as a key must match initialRoute below.
  const tabs = [
    ['Scorecard', 'Scorecard', AgentScorecardSummary],
    ['Summary', 'Summary', FseSummary],
    ['FseTask', 'Pending Onboarding', FseTask],
    ['AssignedTaskSearch', 'Tasks', AssignedTaskSearch],
  ] as const;
  const stack = new TabStackBuilder(TabGravity.TOP);
  for (const [key, label, screen] of tabs) {
    stack.addTab(new TabBuilder(key, screen).addTabDisplayName(label).addProps(props).build());
  }
  return CreateTabsComponent(
    stack
      .addTabStackMeta({ initialRoute: 'Scorecard', screenOptions: () => getTopTabsConfig(theme) })
      .build(),
  );
};
