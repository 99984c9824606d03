import { useEffect } from 'react';
import { postBulkEvent } from '../../analytics/postEvent';

/** Posts the event once, when the screen opens. */
export const usePageSeen = (event: string): void => useEffect(() => postBulkEvent(event), [event]);
