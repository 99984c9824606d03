/*
 * Fetches the KYC init answer and reduces it to a single callback: the inner record on success,
 * undefined on failure.
 */
import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showShortToast } from '../../../host/toast';
import type { RestResult } from '../../../net/types';
import { getObjectValue, isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';
import { UserKycNetworkHelper } from './UserKycNetworkHelper';

export type KycInitCallback = (meta: UnknownRecord | undefined, success: boolean) => void;

export const UserKycDataSource = {
  /** Whether a verification must start, and its workflow. A failure is shown here. */
  async getUserKYCInitMetaFromSource(callback: KycInitCallback): Promise<void> {
    // Stays undefined when the request throws, so exceptions and refusals share the error branch
    // below.
    let result: RestResult | undefined;
    try {
      result = await UserKycNetworkHelper.getUserKYCInitMeta();
    } catch (error) {
      void AppExceptionLogger.captureException('UserKycDataSource_getUserKYCInitMetaFromSource', error);
    }
    const meta = getObjectValue(result?.data, 'data');
    // Both parts are needed: success with data {} passes as an empty record, while success without
    // data counts as a failure.
    if (readFlag(result?.data, 'success') && isRecord(meta)) {
      callback(meta, true);
    } else {
      showShortToast(getErrorMsg(result));
      callback(undefined, false);
    }
  },
};
