import { postBulkEvent } from '../analytics/postEvent';
import { getData, removeData, saveData } from '../config/core/KeyValueStore';
import { HurdleConfig } from '../config/families/HurdleConfig';
import { AppUpdateStatus } from '../config/families/rnAppPrefs/RnAppPrefsConfigDefaultConfig';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { CommonConstants } from '../constants/CommonConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { AppContexts } from '../context/AppContexts';
import { DeviceContext } from '../context/DeviceContext';
import { toUserInfo, UserContext, type UserInfo } from '../context/UserContext';
import { AlertDataProvider } from '../device/AlertDataProvider';
import type { AlertRecord } from '../device/AlertDataStore';
import { openExternalDeepLink } from '../device/openOutside';
import { AppExceptionLogger, DevConsole } from '../errors/AppExceptionLogger';
import { LoginErrorMessages } from '../errors/LoginErrorMessages';
import { DeviceInfo } from '../host/DeviceInfo';
import { InAppConfigBridge } from '../host/InAppConfigBridge';
import { LocationTracking } from '../host/LocationTracking';
import { Task } from '../host/Task';
import { showLongToast } from '../host/toast';
import { openScreens } from '../navigation/openScreens';
import { leaveEarlierRequests, watchSession } from '../net/NetworkMiddleware';
import { NavigationHelper } from '../routing/NavigationHelper';
import { wayOut } from '../routing/wayOut';
import { getObjectValue, isRecord } from '../utils/object';
import { readFlag, readRecord } from '../utils/read';
import { closeAgentAccess, removeAgentData } from './forgetAgent';
import { noteSignOut } from './startSession';
import { UserRepository } from './UserRepository';

/** Whose permissions "AppPermissions" holds. */
const PERMISSIONS_AGENT_KEY = 'AppPermissionsAgent';

type Failure = { success: false; error: unknown };

/** Ends the session on this side and tells the host, which decides what shows next. */
export const zubLogout = async (showExpiryToast = false): Promise<void> => {
  noteSignOut();
  if (showExpiryToast) showLongToast(LoginErrorMessages.SESSION_EXPIRED);
  await removeAgentData();
  Task.logoutTask(UserContext.getInstance().getAgentId());
  LocationTracking.stopAgentLocationTracking();
  closeAgentAccess();
  // What is still under way will be refused: a second sign-out would take the agent off the sign-in.
  leaveEarlierRequests();
};

const signedInAgentId = async (): Promise<string> => {
  try {
    return (await Task.getCurrentUser()) || '';
  } catch {
    return UserContext.getInstance().getAgentId();
  }
};

const storePermissions = async (agentId: string, permissions: string[]): Promise<void> => {
  // The other agent's list goes first: a write that fails must not leave it under this agent's name.
  if ((await getData(PERMISSIONS_AGENT_KEY)) !== agentId) await removeData(CommonConstants.APP_PERMISSIONS);
  await saveData(PERMISSIONS_AGENT_KEY, agentId);
  await saveData(CommonConstants.APP_PERMISSIONS, permissions);
};

/** The list of the last successful fetch, when it is this agent's. */
const readStoredPermissions = async (agentId: string): Promise<string[] | undefined> => {
  const permissions = await getData(CommonConstants.APP_PERMISSIONS);
  const owner = await getData(PERMISSIONS_AGENT_KEY);
  // A list without an owner comes from a version that did not note one.
  return Array.isArray(permissions) && (owner === false || owner === agentId) ? permissions : undefined;
};

export const fetchRolePermissions = async (): Promise<
  { success: true; permissions: unknown[] } | Failure
> => {
  const isSameSession = watchSession();
  try {
    const agent = signedInAgentId();
    const { data: body, error } = await UserRepository.fetchRolePermissions();
    const agentId = await agent;
    if (!readFlag(body, 'success')) {
      const stored = await readStoredPermissions(agentId);
      if (!isSameSession()) return { success: false, error };
      if (stored) {
        UserContext.getInstance().setRolePermissions(stored);
      } else {
        void zubLogout();
      }
      return { success: false, error };
    }
    const permissions = getObjectValue(body, 'data') ?? [];
    if (!Array.isArray(permissions)) throw new TypeError('The permissions are not a list');
    const names = permissions
      .map((entry) => getObjectValue(entry, 'permission'))
      .filter((name) => typeof name === 'string');
    if (isSameSession()) {
      UserContext.getInstance().setRolePermissions(names);
      void storePermissions(agentId, names);
    }
    return { success: true, permissions };
  } catch (error) {
    void AppExceptionLogger.captureException('updateRolePermissions', error);
    return { success: false, error };
  }
};

/** Settings that cannot be read must not lock the agent out: the profile has a path that needs none. */
const needsHurdleGuard = async (): Promise<boolean> => {
  try {
    return readFlag(await HurdleConfig.clazz.getInstance().getConfig(), 'profileHurdleFeatureFlag');
  } catch (error) {
    void AppExceptionLogger.captureException('fetchUserInfo', error);
    return false;
  }
};

export const fetchUserInfo = async (
  agentId: string,
): Promise<{ success: true; usersDetail: UserInfo } | Failure> => {
  const isSameSession = watchSession();
  try {
    const { data: body, error } = (await needsHurdleGuard())
      ? await UserRepository.fetchUserInfoWithHurdleGuard()
      : await UserRepository.fetchUserInfo(agentId);
    if (!readFlag(body, 'success')) {
      void AppExceptionLogger.captureException('fetchUserInfo', new Error('fetchUserInfo failed'));
      return { success: false, error };
    }
    const usersDetail = toUserInfo(readRecord(body, 'data'));
    if (isSameSession()) UserContext.getInstance().setUserInfo(usersDetail);
    return { success: true, usersDetail };
  } catch (error) {
    void AppExceptionLogger.captureException('fetchUserInfo', error);
    return { success: false, error };
  }
};

const isVersionPrompt = ({ heading }: AlertRecord): boolean => heading === AppConstants.APP_UPDATE.HEADER;

/** The status that the agent has last been prompted for. */
let promptedStatus: unknown;

/** The settings of the last run may ask for an update that the agent has made since. A hurdle's update screen is no prompt. */
const withdrawOtherPrompts = (updateStatus: unknown): void => {
  if (updateStatus === promptedStatus) return;
  promptedStatus = updateStatus;
  new AlertDataProvider().withdrawAlert(isVersionPrompt);
  const updateScreen = openScreens().find(({ name }) => name === ROUTERS.ForceUpdateScreen);
  if (updateScreen && !readFlag(updateScreen.params, 'fromHurdle')) wayOut(updateScreen);
};

/** Asks the agent to update as the remote version record says, and no longer once it says otherwise. */
export const showVersionAlert = (versionData: unknown): void => {
  withdrawOtherPrompts(getObjectValue(versionData, 'updateStatus'));
  if (!isRecord(versionData)) return;
  const { updateStatus, updateLink } = versionData;
  const link = typeof updateLink === 'string' ? updateLink : '';
  const alerts = new AlertDataProvider();
  // Each return to the app comes here: an agent who has not answered yet is not asked twice.
  const ask = (prompt: AlertRecord): void => {
    if (!alerts.isOpen(isVersionPrompt)) alerts.showAlert({ show: true, ...prompt });
  };
  postBulkEvent(AnalyticsEvents.SHOW_VERSION_ALERT, { type: updateStatus });

  switch (updateStatus) {
    case AppUpdateStatus.UPDATE_REQUIRED:
      // Without a link the screen offers its own address: nothing else leads out of it.
      NavigationHelper.navigate(ROUTERS.ForceUpdateScreen, link ? { updateUrl: link } : {});
      break;
    case AppUpdateStatus.UPDATE_RECOMMENDED:
      ask({
        heading: AppConstants.APP_UPDATE.HEADER,
        primaryMsg: AppConstants.APP_UPDATE.TEXT,
        primaryBtnTxt: AppConstants.BUTTON_CANCEL,
        secondaryBtnTxt: AppConstants.UPDATE,
        onPrimaryBtnClick: () => alerts.closeAlert(),
        onSecondaryBtnClick: () => openExternalDeepLink(link),
      });
      break;
    case AppUpdateStatus.BUNDLE_UPDATE:
      ask({
        heading: AppConstants.BUNDLE_UPDATE.HEADER,
        primaryMsg: AppConstants.BUNDLE_UPDATE.TEXT,
        primaryBtnTxt: AppConstants.UPDATE,
        onPrimaryBtnClick: () => InAppConfigBridge.updateBundle(),
      });
      break;
  }
};

/** Fills the device context; on failure it stays as it was. */
export const updateDeviceInfo = async (): Promise<void> => {
  try {
    const { OSName, agentId, bundleVersion, ...device } = await AppContexts.getContexts();
    const deviceContext = await DeviceInfo.getKestrumContext(false);
    DeviceContext.getInstance().setDeviceInfo({ ...device, deviceContext });
  } catch (error) {
    DevConsole.getInstance().log(['updateDeviceInfo error--->', error]);
  }
};
