import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { UserInfo } from '../../../context/UserContext';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { showShortToast } from '../../../host/toast';
import { uuidV4 } from '../../../host/uuid';
import { ZorvaneVerified } from '../../../host/ZorvaneVerified';
import { refresh } from '../../../navigation/navigationActions';
import { openScreens } from '../../../navigation/openScreens';
import { readFlag, readText } from '../../../utils/read';
import { UserKycDataSource } from './UserKycDataSource';
import { UserKycTexts } from './UserKycTexts';

const CLIENT = 'zub';

/** The dashboard reads the profile anew when a token comes to it. */
const newToken = (): string => JSON.stringify({ refreshToken: uuidV4() });

/** The answer may come late: what the agent has opened above the dashboard stays. */
const readProfileAnew = (): void => {
  const dashboard = openScreens().find(({ name }) => name === ROUTERS.ZubDashboard);
  if (dashboard) refresh({ meta: newToken() }, dashboard.key);
};

const startJourney = (workFlowId: string, userId: string): boolean => {
  const workFlowType = UserKycTexts.WORK_FLOW_TYPE;
  const screen = ROUTERS.ZubDashboard;
  postBulkEvent(AnalyticsEvents.USER_KYC_INIT, { workFlowType, workFlowId, client: CLIENT, userId, screen });
  try {
    ZorvaneVerified.startKyc(workFlowType, workFlowId, CLIENT, userId, screen, newToken());
    return true;
  } catch (error) {
    void AppExceptionLogger.captureException('getUserKYCInitMetaFromSource', error);
    showShortToast(AppConstants.SOMETHING_WENT_WRONG);
    return false;
  }
};

export class UserKycDataProvider {
  /** Starts the host's verification of the agent where one is due; false when none was started. */
  async initUserKyc(userProfile: UserInfo): Promise<boolean> {
    let isStarted = false;
    await UserKycDataSource.getUserKYCInitMetaFromSource((meta) => {
      if (readFlag(meta, 'kycInitiationRequired')) {
        isStarted = startJourney(readText(meta, 'workflowId'), String(userProfile.userId ?? ''));
      } else if (meta) {
        // Confirmed meanwhile: the profile that still asks for it is older than this answer.
        readProfileAnew();
      }
    });
    return isStarted;
  }
}
