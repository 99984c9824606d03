import { useEffect, useRef } from 'react';
import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { useLatest } from '../../uikit/hooks/useLatest';

/**
 * Posts "SCREEN_ENTER" when the screen opens and "SCREEN_EXIT" when it closes, singly and with the first render's
 * fields (`exitsWithNewest`: the exit with the last one's). Unlike `useScreenTransition` it stays silent while other screens come and go above.
 */
export const useScreenEvents = (
  fields: { screenName: string; [field: string]: unknown },
  { isExitBulk = false, exitsWithNewest = false } = {},
): void => {
  const first = useRef({ fields, isExitBulk });
  const exitFields = useLatest(exitsWithNewest ? fields : first.current.fields);

  useEffect(() => {
    const { fields: eventData, isExitBulk: bulk } = first.current;
    postEvent(AnalyticsEvents.SCREEN_ENTER, { bulk: false, eventData });
    return () => postEvent(AnalyticsEvents.SCREEN_EXIT, { bulk, eventData: exitFields.current });
  }, [exitFields]);
};

/** Route params as the `meta` field of a screen event. */
export const metaOf = (params: unknown): string => JSON.stringify(params ?? {});
