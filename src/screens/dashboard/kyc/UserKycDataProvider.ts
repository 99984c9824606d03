import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { UserInfo } from '../../../context/UserContext';
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { showShortToast } from '../../../host/toast';
import { uuidV4 } from '../../../host/uuid';
import { ZorvaneVerified } from '../../../host/ZorvaneVerified';
import { readFlag, readText } from '../../../utils/read';
import { UserKycDataSource } from './UserKycDataSource';
import { UserKycTexts } from './UserKycTexts';

const CLIENT = 'zub';

const startJourney = (workFlowId: string, userId: string): boolean => {
  const workFlowType = UserKycTexts.WORK_FLOW_TYPE;
  const screen = ROUTERS.ZubDashboard;
  postBulkEvent(AnalyticsEvents.USER_KYC_INIT, { workFlowType, workFlowId, client: CLIENT, userId, screen });
  try {
    // The dashboard reads the profile anew when the token comes back to it.
    const extras = JSON.stringify({ refreshToken: uuidV4() });
    ZorvaneVerified.startKyc(workFlowType, workFlowId, CLIENT, userId, screen, extras);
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
      }
    });
    return isStarted;
  }
}
