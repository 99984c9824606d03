import { getConfigErrorCodeMessage } from '../../../errors/errorHandler';
import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { readFlag, readText } from '../../../utils/read';
import type { DeviceAnswer } from '../../shared/DeviceAnswer';
import { DmsFlowConstants, JOURNEY_NAME } from '../config/DmsFlowConstants';
import type { StepSettings } from '../engine/stepContract';

const fill = (value: unknown, values: object): unknown => {
  if (Array.isArray(value)) return value.map((entry) => fill(entry, values));
  if (isRecord(value)) return replacePlaceholders(value, values);
  const isPlaceholder = typeof value === 'string' && value.startsWith('{{') && value.endsWith('}}');
  return isPlaceholder ? ownEntry(values, value.slice(2, -2)) || '' : value;
};

/** A copy of a request's template in which each text that is one "{{name}}" has given way to that value. */
export const replacePlaceholders = (structure: unknown, values: object): UnknownRecord =>
  Object.fromEntries(
    Object.entries(isRecord(structure) ? structure : {}).map(([key, value]) => [key, fill(value, values)]),
  );

export interface JourneyError {
  errorCode?: string;
  message: string;
  statusCode?: number;
}

/** What went wrong with an answer, or without one. The words of a body that calls itself a success tell of no failure. */
export const errorHandlerMapping = (answer?: Pick<DeviceAnswer, 'body' | 'statusCode'>): JourneyError => {
  const body = readFlag(answer?.body, 'success') ? undefined : answer?.body;
  return {
    errorCode: readText(body, 'code') || undefined,
    message: readText(body, 'message') || DmsFlowConstants.DEFAULT_ERROR_MESSAGE,
    statusCode: answer?.statusCode,
  };
};

/** The remote table's words for the code come before the server's own. */
export const messageOf = ({ errorCode = '', message }: JourneyError): string =>
  getConfigErrorCodeMessage(errorCode) || message || DmsFlowConstants.DEFAULT_ERROR_MESSAGE;

/** The fields of a step's screen events. */
export const getScreenMeta = (params: StepSettings) => {
  const { serviceType, deviceId, merchantId, storeId, workFlowId, flowIdentifier, deviceType } =
    params.journeyMeta;
  return {
    workFlowType: serviceType,
    meta: JSON.stringify(params),
    smartDeviceId: deviceId,
    merchantId,
    storeId,
    flowId: workFlowId,
    flowIdentifier,
    deviceType,
    journey: JOURNEY_NAME,
  };
};
