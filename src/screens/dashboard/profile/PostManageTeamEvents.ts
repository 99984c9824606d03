import { postBulkEvent } from '../../../analytics/postBulkEvent';

export const PostManageTeamEvents = (event: string, eventData: object): void =>
  postBulkEvent(event, eventData);
