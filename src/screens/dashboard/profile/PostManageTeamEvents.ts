/*
 * Passes an event name and its data unchanged to postBulkEvent.
 */
import { postBulkEvent } from '../../../analytics/postEvent';

export const PostManageTeamEvents = (event: string, eventData: object): void =>
  postBulkEvent(event, eventData);
