import { useEffect, useState } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { sanitizeScreenProps, stringfyObject } from '../../../utils/object';
import type { MerchantFacts } from '../merchantFacts';

/** Besides the navigation's objects, the params that hold identity data. */
const NOT_FOR_EVENTS = ['navigation', 'route', 'payload', 'accountHolderName'];

/** Posts "SCREEN_ENTER" when the screen opens and "SCREEN_EXIT" when it closes, with the first render's params and fields. */
export const useKycScreenEvents = (screenName: string, params: object, fields: object = {}): void => {
  const [eventData] = useState(() => ({
    screenName,
    meta: stringfyObject(sanitizeScreenProps(params, NOT_FOR_EVENTS)),
    ...fields,
  }));

  useEffect(() => {
    postBulkEvent(AnalyticsEvents.SCREEN_ENTER, eventData);
    return () => postBulkEvent(AnalyticsEvents.SCREEN_EXIT, eventData);
  }, [eventData]);
};

export const screenFieldsOf = ({ merchantId, storeId, onboardingStage, merchantType }: MerchantFacts) => ({
  merchantId,
  storeId,
  onboardingStage,
  merchantType,
});
