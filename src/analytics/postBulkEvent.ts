import { postEvent } from './postEvent';

/** Posts an event that the host may deliver together with others, as most are. */
export const postBulkEvent = (eventType: string, eventData: object = {}): void =>
  postEvent(eventType, { bulk: true, eventData });
