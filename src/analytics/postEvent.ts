import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { AppConstants } from '../constants/AppConstants';
import { CommonConstants } from '../constants/CommonConstants';
import { AppContext } from '../context/AppContext';
import { AppServerTime } from '../context/AppServerTime';
import { DeviceContext } from '../context/DeviceContext';
import { MerchantContext } from '../context/MerchantContext';
import { DevConsole } from '../errors/AppExceptionLogger';
import type { ErrorObject } from '../errors/errorHandler';
import { AnalyticsManager } from '../host/AnalyticsManager';
import { uuidV4 } from '../host/uuid';
import { currentScene } from '../navigation/navigationRef';
import { isRecord } from '../utils/object';
import { EventHandler } from './EventHandler';

export interface AnalyticsData {
  /** Whether the host may deliver the event together with others. */
  bulk?: boolean;
  eventData?: object | null;
  /** Any other key becomes a field of the event. */
  [field: string]: unknown;
}

const logEvent = (eventType: string, data: AnalyticsData): void => {
  const time = AppServerTime.getAppDate().getTime();
  const dateTime = AppServerTime.getAppDate().toString();
  const { lat, lon } = AppContext.getInstance().getCurrentLocation();
  const id = uuidV4();
  const { eventData, ...otherFields } = data;
  const fields = {
    dateTime,
    deviceCompromised: DeviceContext.getInstance().isDeviceCompromised(),
    MID: MerchantContext.getMerchantId(),
    SID: MerchantContext.getStoreId(),
    // Without a fix the keys stay, so that the registered defaults go out.
    latitude: lat,
    longitude: lon,
    ...otherFields,
    ...eventData,
  };
  AnalyticsManager.logEvent(
    eventType,
    data.bulk ?? false,
    AppConstants.APP_NAME_EVENT,
    id,
    id,
    String(time),
    EventHandler.eventDataValidator(fields, eventType),
  );
};

/** Hands an analytics event to the host. Never fails its caller: an event that cannot be sent is dropped. */
export const postEvent = (eventType: string, data?: AnalyticsData | null): void => {
  const console = DevConsole.getInstance();
  try {
    console.log(['====postEvent ====', eventType, data], CommonConstants.DEV_CONSOLE_SUCCESS);
    logEvent(eventType, data ?? {});
  } catch (error) {
    console.log(['Log Event Error -- ', error], CommonConstants.DEV_CONSOLE_ERROR);
  }
};

/** Posts an event that the host may deliver together with others, as most are. */
export const postBulkEvent = (eventType: string, eventData: object = {}): void =>
  postEvent(eventType, { bulk: true, eventData });

/** Reports a failed server answer together with the screen it happened on. */
export const postAPIFailureEvent = (fields: object): void =>
  postBulkEvent(AnalyticsEvents.API_FAILURE_ERROR, { ...fields, screenName: currentScene() });

/** The fields by which an event tells of a failure. All keys are always there, so that defaults go out. */
export const errorToEventData = (error?: Partial<ErrorObject> | null) => {
  const body = isRecord(error?.errorData) ? error.errorData : {};
  const context = isRecord(body.context) ? body.context : {};
  return {
    statusCode: error?.statusCode,
    errorMsg: error?.errorMsg,
    code: body.code,
    message: body.message,
    errorCode: body.errorCode,
    contextError: context.error,
    contextCode: context.code,
    contextMessage: context.message,
  };
};
