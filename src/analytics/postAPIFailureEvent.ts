import { AnalyticsEvents } from '../constants/AnalyticsEvents';
import { currentScene } from '../navigation/currentScene';
import { postEvent } from './postEvent';

/** Reports a failed server answer together with the screen it happened on. */
export const postAPIFailureEvent = (fields: object): void =>
  postEvent(AnalyticsEvents.API_FAILURE_ERROR, {
    bulk: true,
    eventData: { ...fields, screenName: currentScene() },
  });
