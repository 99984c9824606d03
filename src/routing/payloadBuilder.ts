import { ROUTERS } from '../constants/ROUTERS';
import { NOTIFICATION_KEYS } from '../constants/routeConstants';
import { AppExceptionLogger } from '../errors/AppExceptionLogger';
import { isNullOrEmpty, isRecord, type UnknownRecord } from '../utils/object';
import { readList, readText } from '../utils/read';
import { ROUTE_TO_JOURNEY_META_MAPPING } from './journeyMeta';

/** The {key, value} pairs in the `data` list of a JSON text; none when it holds no such list. */
const readPairs = (text: unknown): UnknownRecord | undefined => {
  if (!text) {
    return undefined;
  }
  // A list would turn into text that nobody has checked.
  if (typeof text !== 'string') {
    throw new Error('Pairs come as JSON text');
  }
  const redirection: unknown = JSON.parse(text);
  return isRecord(redirection) && redirection.data
    ? Object.fromEntries(
        readList(redirection, 'data')
          .filter(isRecord)
          .map((pair) => [readText(pair, 'key'), pair.value]),
      )
    : undefined;
};

const forWebPage = (params: UnknownRecord | null | undefined): UnknownRecord => {
  if (!params) {
    throw new Error('A web page cannot be opened without params');
  }
  const action = readPairs(params.action_redirection);
  return { ...params, ...readPairs(params.redirection_data), ...(action && { action }) };
};

const forTaskList = (params: UnknownRecord): UnknownRecord => {
  if (typeof params.filters !== 'string' || params.filters === '') {
    return { ...params };
  }
  try {
    return { ...params, filters: JSON.parse(params.filters) };
  } catch (error) {
    void AppExceptionLogger.captureException('Error while parsing filters', error);
    return { ...params };
  }
};

const forDeviceJourney = (keyParam: string, params: UnknownRecord): UnknownRecord => {
  const { FLOW_ID, ORDER_ID, SKU, ...others } = params;
  const given = { checkoutOrderId: ORDER_ID, flowId: FLOW_ID, deviceVariant: SKU };
  const journey = {
    ...others,
    keyParam,
    ...Object.fromEntries(Object.entries(given).filter(([, value]) => !isNullOrEmpty(value))),
  };
  return others.serviceType && others.deviceType
    ? journey
    : { ...journey, ...ROUTE_TO_JOURNEY_META_MAPPING[keyParam] };
};

/**
 * Reshapes a payload's params for the target of its key, an action key or a route name. Fails when the params
 * of a web page cannot be read.
 */
export const payloadBuilder = (key: string, sent: UnknownRecord | null | undefined): UnknownRecord => {
  const params = sent ?? {};
  switch (key) {
    case NOTIFICATION_KEYS.WEBVIEW:
    case ROUTERS.WebView:
      return forWebPage(sent);
    case NOTIFICATION_KEYS.STORE:
    case ROUTERS.StoreDetail:
      return { merchantInfo: { ...params } };
    case ROUTERS.FilteredTaskList:
      return forTaskList(params);
    case ROUTERS.PosCancelScanQR:
    case ROUTERS.SbReplacement:
      return forDeviceJourney(key, params);
    default:
      return params;
  }
};
