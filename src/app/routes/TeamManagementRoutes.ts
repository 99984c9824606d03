/*
 * Registers the team list, the user search and a user's page, of which a payload can open the
 * first two.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { TeamList } from '../../features/team/management/TeamList';
import { UserDetailsWithActions } from '../../features/team/management/UserDetailsWithActions';
import { UserSearch } from '../../features/team/management/UserSearch';
import { SceneGroup, scene } from '../../navigation/SceneGroup';
/**
 * A payload for `UserDetailsWithActions` shows `TeamList` instead, so it cannot present made-up
 * user details.
 */
export class TeamManagementRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.TeamList, () => TeamList),
      scene(ROUTERS.UserSearch, () => UserSearch),
      // The user's name, photo and managers are its params.
      scene(ROUTERS.UserDetailsWithActions, () => UserDetailsWithActions, { leadsTo: ROUTERS.TeamList }),
    ]);
  }
}
