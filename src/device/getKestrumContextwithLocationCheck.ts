import { postBulkEvent } from '../analytics/postEvent';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { DeviceInfo } from '../host/DeviceInfo';
import { untilUncovered } from '../navigation/coveredWork';
import { getObjectValue, isNull } from '../utils/object';
import { parseJson } from '../utils/parseJson';
import { readRecord } from '../utils/read';

/** Before the first fix the current location is an empty record. */
type Location = { lat?: unknown; lon?: unknown } | null | undefined;

/** The host's risk context as JSON text; a position of 0 in it gives way to `location`. */
export const getKestrumContextwithLocationCheck = async (location?: Location): Promise<string> => {
  const cover = untilUncovered();
  const text = await DeviceInfo.getKestrumContext(true);
  const config = await RnAppPrefsConfig.clazz.getInstance().getConfig();
  // The request that follows would go out with the ids and the token of whatever a push or link has opened.
  await cover();
  const context = parseJson(text);
  if (context === undefined) {
    return text;
  }

  const position = readRecord(context, 'device.location');
  const isZero = position.latitude === 0 || position.longitude === 0;
  if (isZero && location && !isNull(location.lat) && !isNull(location.lon)) {
    postBulkEvent(AnalyticsEvents.KESTRUM_CONTEXT_LOCATION_IS_ZERO);
    position.latitude = location.lat;
    position.longitude = location.lon;
  }
  return getObjectValue(config, 'killSwitchKestrumContextCheck') ? text : JSON.stringify(context);
};
