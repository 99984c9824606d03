import { lazy } from '../utils/lazy';
import { getObjectValue } from '../utils/object';

/** The agent's profile as the server sent it; read every field defensively. */
export type UserInfo = Record<string, unknown>;

/** Any agent's profile, with three of its attributes as fields of their own. */
export const toUserInfo = (profile: UserInfo): UserInfo => ({
  ...profile,
  shortNote: getObjectValue(profile, 'attributes.SHORT_NOTE'),
  lastActiveDate: getObjectValue(profile, 'attributes.LAST_ACTIVE_DATE'),
  passcodeBypassAllowed: getObjectValue(profile, 'attributes.PASSCODE_BYPASS_ALLOWED'),
});

/** The signed-in agent, as far as this side knows them. */
export class UserContext {
  static readonly getInstance = lazy(() => new UserContext());

  private userInfo: UserInfo | undefined;
  private rolePermissions: string[] = [];
  private isFirstTimeLogin = false;
  private bioMetricExpires = 0;

  /** What is known may belong to the agent who worked on this phone before: the process outlives a sign-out. */
  startSession(agentId: string): void {
    if (this.getAgentId() === agentId) return;
    this.userInfo = undefined;
    this.rolePermissions = [];
  }

  getUserInfo(): UserInfo {
    return this.userInfo ?? {};
  }

  setUserInfo(userInfo: UserInfo | undefined): void {
    this.userInfo = userInfo;
  }

  getAgentId(): string {
    const userId = this.userInfo?.userId;
    return typeof userId === 'string' || typeof userId === 'number' ? String(userId) : '';
  }

  getRolePermissions(): string[] {
    return this.rolePermissions;
  }

  setRolePermissions(rolePermissions: string[]): void {
    this.rolePermissions = rolePermissions;
  }

  getIsFirstTimeLogin(): boolean {
    return this.isFirstTimeLogin;
  }

  setIsFirstTimeLogin(isFirstTimeLogin: boolean): void {
    this.isFirstTimeLogin = isFirstTimeLogin;
  }

  /** End of the current biometric window on the server-adjusted clock; 0 means closed. */
  getBioMetricExpires(): number {
    return this.bioMetricExpires;
  }

  setBioMetricExpires(bioMetricExpires: number): void {
    this.bioMetricExpires = bioMetricExpires;
  }
}
