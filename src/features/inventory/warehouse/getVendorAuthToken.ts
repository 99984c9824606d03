import { hasFailed, toastFailure } from '../../../errors/getErrorMsg';
import { NetworkApiService } from '../../../net/NetworkApiService';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readShown } from '../../../utils/read';

const VENDOR_CODE = 'WAREHOUSE';

export interface VendorCredentials {
  username: string;
  /** The vendor takes it as the password. */
  token: string;
}

/** The agent's sign-in at the warehouse vendor. After a failure, which the agent is told of, there is none. */
export const getVendorAuthToken = async (): Promise<VendorCredentials | undefined> => {
  const result = await NetworkApiService.get(`apis/meridel/v1/inventory/${VENDOR_CODE}/auth`);
  const credentials = getObjectValue(result.data, 'data');

  if (!hasFailed(result) && isRecord(credentials)) {
    return { username: readShown(credentials, 'username'), token: readShown(credentials, 'token') };
  }
  if (handleUnauthorizedCase(result)) toastFailure(result);
  return undefined;
};
