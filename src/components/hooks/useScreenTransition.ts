import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { currentScene } from '../../navigation/navigationRef';
import { useFocusedEffectWrapper } from '../../navigation/useFocusedEffectWrapper';

/** Posts an event each time the screen gains or loses focus, with the first render's fields. */
export const useScreenTransition = (fields: object = {}): void => {
  const post = (eventType: string) => postBulkEvent(eventType, { screenName: currentScene(), ...fields });

  useFocusedEffectWrapper(() => {
    post(AnalyticsEvents.SCREEN_ENTER);
    return () => post(AnalyticsEvents.SCREEN_EXIT);
  });
};
