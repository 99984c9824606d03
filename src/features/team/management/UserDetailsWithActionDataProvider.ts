/*
 * Prepares one user's details and the actions offered on them. The constructor settles who the
 * user is, getActionList then asks the server what is allowed and keeps what the app can do, and
 * onActionItemPressed reports the press and opens the matching screen. The details stay fixed for
 * the provider's life; only the loading flag and the groups change, through the view state.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import type { IconName } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { readList, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { TeamMember, TeamMemberRecord } from './ManageUserDataStore';
import { ManageUserDataStore, readTeamMember } from './ManageUserDataStore';
import { ManageUserDataSource } from './ManageUserNetworkHelper';

/**
 * The action is the server's code, matched exactly; iconSVG is a key that ActionItem looks up in
 * IconRegistry.
 */
export interface UserAction {
  action: string;
  title: string;
  iconSVG: IconName;
}

const VIEW_AGENT_ACTIVITY = 'VIEW_AGENT_ACTIVITY';

/** What this app can do of all that the server may allow, in the order in which it is shown. */
const KNOWN_USER_ACTIONS: readonly UserAction[] = [
  { action: VIEW_AGENT_ACTIVITY, title: 'View Activity Tracker', iconSVG: 'AgentActivityMap' },
];

interface UserActionGroup {
  group: string;
  actionTypes: UserAction[];
}

/**
 * Filters the app's list by the server's, not the reverse, so order and titles come from
 * KNOWN_USER_ACTIONS, a code sent twice appears once, and unknown codes vanish. For example,
 * ['OTHER', 'VIEW_AGENT_ACTIVITY'] gives one action and ['OTHER'] gives none.
 */
const readGroup = (group: unknown): UserActionGroup => ({
  group: readText(group, 'group'),
  actionTypes: KNOWN_USER_ACTIONS.filter(({ action }) => readList(group, 'actionTypes').includes(action)),
});

/** One user, who is both shown and acted on. */
export class UserDetailsWithActionDataProvider {
  readonly state = new ViewState<{ isLoading: boolean; groups: UserActionGroup[] }>({
    isLoading: true,
    groups: [],
  });
  readonly userDetails: TeamMember;

  constructor(
    private readonly life: ScreenLife,
    params: TeamMemberRecord,
  ) {
    // The stored record counts only when it is this user's.
    const stored = ManageUserDataStore.getInstance().getUserDetails();
    // Params are spread last and so win over stored fields; the stored record merely fills in what
    // they lack.
    this.userDetails = readTeamMember(stored.userId === params.userId ? { ...stored, ...params } : params);
  }

  async getActionList(): Promise<void> {
    const result = await ManageUserDataSource.getUserActionList(this.userDetails.userId);
    // The screen may have closed during the request; then neither a toast nor an update should
    // follow.
    if (!this.life.isOpen) return;
    // No return after the toast: the update below must still run, or the loader would never end.
    if (hasFailed(result)) toastFailure(result);
    // Groups left without a known action are dropped, so no heading stands over nothing.
    const groups = readList(result.data, 'data')
      .map(readGroup)
      .filter(({ actionTypes }) => actionTypes.length > 0);
    this.state.update({ isLoading: false, groups });
  }

  onActionItemPressed(entry: UserAction): void {
    // An event's field holds no record.
    const item = JSON.stringify(entry);
    postBulkEvent(AnalyticsEvents.TEAM_USER_DETAILS_ACTION_CLICKED, { item });
    // A new entry in KNOWN_USER_ACTIONS needs its own branch here; without one a press is reported
    // but opens nothing.
    if (entry.action !== VIEW_AGENT_ACTIVITY) return;
    postBulkEvent(AnalyticsEvents.PROFILE_PAGE_ACTIVITY_TRACKER_CLICKED, { item });
    const { userId, name, role } = this.userDetails;
    // Passes the raw role, such as 'AGENT', and not the shownRole that the card displays.
    NavigationHelper.navigate(ROUTERS.AgentActivityMap, { userId, name, role });
  }
}
