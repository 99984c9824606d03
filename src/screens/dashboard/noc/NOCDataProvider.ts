/*
 * Decides whether an agent must be asked for the NOC form, and passes on what is known of it.
 * Today's record on the phone is tried first, the server after it. The server's word is handed to
 * storage before the caller hears it.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import { NOCDataSource } from './NOCDataSource';

type StatusCallback = (nocStatus: boolean) => void;

export class NOCDataProvider {
  canShowNOCNudge(): boolean {
    const { status } = UserContext.getInstance().getUserInfo();
    return (
      status !== AppConstants.ONBOARDING_INITIATED_STATUS &&
      checkUserPermission(AppConstants.USER_PERMISSIONS.NOC)
    );
  }

  /** A filled form is known for the rest of the day; a missing one is asked for each time. */
  async checkNOCStatus(callback: StatusCallback): Promise<void> {
    // Only a stored yes ends the check; a stored no still goes to the server, as the form may have
    // been filled since.
    if (readFlag(await NOCDataSource.getNOCStatusFromLocal(), 'nocStatus')) {
      callback(true);
      return;
    }
    // The source can stay silent, for instance after a change of session, and then this callback
    // is not called either.
    await NOCDataSource.getNOCStatus((status) => {
      if (status) {
        this.updateNOCStatus(status, callback);
      } else {
        callback(false);
      }
    });
  }

  syncAndUpdateNOCStatus(nocStatus: boolean): void {
    void NOCDataSource.syncAndUpdateNOCStatus(nocStatus);
  }

  updateNOCStatus(status: UnknownRecord, callback: StatusCallback): void {
    const nocStatus = readFlag(status, 'nocStatus');
    this.syncAndUpdateNOCStatus(nocStatus);
    callback(nocStatus);
  }
}
