import { currentHost } from '../dev/host/currentHost';
import { remote } from '../dev/host/remoteControl';
import { UserContext } from '../src/context/UserContext';
import { fetchUserInfo } from '../src/session/SessionActions';
import { renderScreen, START } from './renderScreen';

/** Opens one of the app's own routes for a sample person, with their profile and permissions, over an empty page. */
export async function openAs(who: 'Agent' | 'Manager', route: string, params?: object): Promise<void> {
  remote.signInAs(who);
  const agentId = currentHost().session?.agentId ?? '';
  await fetchUserInfo(agentId);
  UserContext.getInstance().setRolePermissions(remote.world().person(agentId).permissions);
  await renderScreen({ route, params, beneath: [START] });
}
