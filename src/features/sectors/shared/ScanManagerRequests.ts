import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import type { ApiErrorInfo } from '../../../net/types';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import { getObjectValue, isRecord, type UnknownRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';

type ErrorRecord = Partial<ApiErrorInfo> | undefined;

/** Gets the code's mapping, or the error record of the failure. */
export type QrCodeCallback = (success: boolean, value: UnknownRecord | ErrorRecord) => void;

/** Null when the failure has been dealt with: then nobody is told. */
type Answer = { success: boolean; value: UnknownRecord | ErrorRecord } | null;

const askForQrCode = async (code: string): Promise<Answer> => {
  try {
    const path = apiPath`${ServicePrefixes.MERCHANT_ONBOARDING}/v3/fos-app/qrcodes/${code}`;
    const result = await NetworkApiService.get(`${path}?allowInactive=false&errorOnDisable=true`);
    const mapping = getObjectValue(result.data, 'data.mapping');
    if (readFlag(result.data, 'success') && isRecord(mapping)) {
      const qrCodeId = getObjectValue(result.data, 'data.qrCodeId');
      return { success: true, value: { ...mapping, qrCodeId } };
    }
    return handleUnauthorizedCase(result) ? { success: false, value: result.error } : null;
  } catch (error) {
    void AppExceptionLogger.captureException('getQrCodeDetails', error);
    return { success: false, value: { errorMsg: getConfigErrorCodeMessage('GENERIC_ERROR') ?? '' } };
  }
};

/** Finds the merchant and store that one of our own payment codes belongs to. */
export const getQrCodeDetails = async (code: string, callback?: QrCodeCallback): Promise<void> => {
  const answer = await askForQrCode(code);
  if (answer) {
    callback?.(answer.success, answer.value);
  }
};
