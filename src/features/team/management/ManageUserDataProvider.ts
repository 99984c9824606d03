/*
 * Supplies two lists of users, the reportees and the result of a search by phone number. The base
 * class holds the state and the handling of a press, and the subclasses add their request and the
 * name of their event. A pressed user goes both into ManageUserDataStore and into the route's
 * params.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readList } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import type { TeamMemberRecord } from './ManageUserDataStore';
import { ManageUserDataStore } from './ManageUserDataStore';
import { ManageUserDataSource } from './ManageUserNetworkHelper';

/** A list of users, each of which opens the user view. */
abstract class ManageUserDataProvider {
  readonly state = new ViewState<{ isLoading: boolean; users: TeamMemberRecord[] }>({
    isLoading: true,
    users: [],
  });

  /**
   * Subclasses set this as a field, so it has no value yet while the base constructor runs; the
   * press handler reads it only later.
   */
  protected abstract readonly openedEvent: string;

  constructor(protected readonly life: ScreenLife) {}

  readonly onListItemPressed = (record: TeamMemberRecord): void => {
    postBulkEvent(this.openedEvent);
    // Stored before the navigation, so the opened view can find the user there from its first
    // render.
    ManageUserDataStore.getInstance().setUserDetails(record);
    NavigationHelper.openAnew(ROUTERS.UserDetailsWithActions, record);
  };
}

export class TeamListDataProvider extends ManageUserDataProvider {
  protected readonly openedEvent = AnalyticsEvents.TEAM_MEMBER_CLICKED;

  async getAllReporteesList(): Promise<void> {
    const result = await ManageUserDataSource.getReporteesList();
    if (!this.life.isOpen) return;
    if (hasFailed(result)) toastFailure(result);
    // A failure ends the loading as well. Entries that are not records are dropped, since the list
    // is typed as records.
    this.state.update({ isLoading: false, users: readList(result.data, 'data').filter(isRecord) });
  }
}

export class UserSearchDataProvider extends ManageUserDataProvider {
  protected readonly openedEvent = AnalyticsEvents.SEARCH_TEAM_MEMBER_CLICKED;

  async searchNumber(phoneNumber: string): Promise<void> {
    // Taken before the request is sent. If a second number is searched while the first is on its
    // way, the first answer is ignored, and the loading state is left for the second to end.
    const isNewest = this.life.newest('search');
    this.state.update({ isLoading: true });
    const result = await ManageUserDataSource.searchProfile(phoneNumber);
    if (!isNewest()) return;
    // Only a 404 says what the empty view says.
    if (hasFailed(result) && result.error?.statusCode !== 404) toastFailure(result);
    // The answer holds a single profile, wrapped here into a list of one; without a profile the
    // filter leaves the list empty.
    this.state.update({ isLoading: false, users: [getObjectValue(result.data, 'data')].filter(isRecord) });
  }
}
