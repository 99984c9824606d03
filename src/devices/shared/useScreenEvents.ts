import { useEffect, useRef } from 'react';
import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';

/**
 * Posts "SCREEN_ENTER" when the screen opens and "SCREEN_EXIT" when it closes, singly and with the first render's
 * fields. Unlike `useScreenTransition` it stays silent while other screens come and go above.
 */
export const useScreenEvents = (
  fields: { screenName: string; [field: string]: unknown },
  { isExitBulk = false } = {},
): void => {
  const first = useRef({ fields, isExitBulk });

  useEffect(() => {
    const { fields: eventData, isExitBulk: bulk } = first.current;
    postEvent(AnalyticsEvents.SCREEN_ENTER, { bulk: false, eventData });
    return () => postEvent(AnalyticsEvents.SCREEN_EXIT, { bulk, eventData });
  }, []);
};

/** Route params as the `meta` field of a screen event. */
export const metaOf = (params: unknown): string => JSON.stringify(params ?? {});
