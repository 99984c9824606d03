import { AppExceptionLogger } from '../../../errors/AppExceptionLogger';
import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { handleUnauthorizedCase } from '../../../session/handleUnauthorizedCase';
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readFlag } from '../../../utils/read';

const { HOLVERN, MERCHANT_ONBOARDING } = ServicePrefixes;

/** Gets the record that was asked for; after a failure the error record, where the look-up hands one on. */
export type LookUpCallback = (success: boolean, value?: UnknownRecord) => void;

interface LookUp {
  name: string;
  path: string;
  /** Whether the agent still waits for the answer. Only then may a refusal lead away from the screen on top. */
  isAwaited: () => boolean;
  /** The record within the answer's `data`; without one the look-up has failed. */
  read?: (data: UnknownRecord) => UnknownRecord | undefined;
}

/** Null when the failure has been dealt with: then nobody is told. */
type Answer = { found?: UnknownRecord; error?: UnknownRecord } | null;

const lookUp = async ({ name, path, isAwaited, read = (data) => data }: LookUp): Promise<Answer> => {
  try {
    const result = await NetworkApiService.get(path);
    const data = getObjectValue(result.data, 'data');
    const found = readFlag(result.data, 'success') && isRecord(data) ? read(data) : undefined;
    if (found) return { found };
    if (isAwaited() && !handleUnauthorizedCase(result)) return null;
    return { error: result.error && { ...result.error } };
  } catch (error) {
    void AppExceptionLogger.captureException(name, error);
    return { error: { errorMsg: getConfigErrorCodeMessage('GENERIC_ERROR') ?? '' } };
  }
};

/** Finds the merchant and store that one of our own payment codes belongs to. */
export const getQrCodeDetails = async (
  code: string,
  callback?: LookUpCallback,
  isAwaited = () => true,
): Promise<void> => {
  const answer = await lookUp({
    name: 'getQrCodeDetails',
    isAwaited,
    path: apiPath`${MERCHANT_ONBOARDING}/v3/fos-app/qrcodes/${code}?allowInactive=false&errorOnDisable=true`,
    read: ({ mapping, qrCodeId }) => (isRecord(mapping) ? { ...mapping, qrCodeId } : undefined),
  });
  if (answer) callback?.(Boolean(answer.found), answer.found ?? answer.error);
};

/** What is known of the shop behind another provider's payment address. */
export const checkCompetitorQR = async (
  vpa: string,
  callback?: LookUpCallback,
  isAwaited = () => true,
): Promise<void> => {
  const answer = await lookUp({
    name: 'checkCompetitorQR',
    isAwaited,
    path: apiPath`${MERCHANT_ONBOARDING}/v1/fos-app/competitor/profile/${vpa}`,
  });
  if (answer) callback?.(Boolean(answer.found), answer.found);
};

/** Counts the open tasks of a payment address. */
export const getAvailableTasks = async (
  code: string,
  callback?: LookUpCallback,
  isAwaited = () => true,
): Promise<void> => {
  const answer = await lookUp({
    name: 'getAvailableTasks',
    isAwaited,
    path: apiPath`${HOLVERN}/v1/task/stats/${code}`,
  });
  if (answer) callback?.(Boolean(answer.found), answer.found);
};
