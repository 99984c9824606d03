import { postEvent } from '../../../analytics/postEvent';

export const PostManageTeamEvents = (event: string, eventData: object): void =>
  postEvent(event, { bulk: true, eventData });
