import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { currentScene } from '../navigation/currentScene';
import { postBulkEvent } from './postBulkEvent';

/** Reports a failed server answer together with the screen it happened on. */
export const postAPIFailureEvent = (fields: object): void =>
  postBulkEvent(AnalyticsEvents.API_FAILURE_ERROR, { ...fields, screenName: currentScene() });
