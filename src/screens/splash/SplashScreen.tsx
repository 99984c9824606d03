/*
 * Posts one event when the splash screen mounts, starts the app's initialisation and shows a
 * loader until that navigates away.
 */
import { useEffect } from 'react';
import { postEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppServerTime } from '../../context/AppServerTime';
import { AppInitWorkflow } from '../../session/AppInitWorkflow';
import { Loader } from '../../uikit/status/Loader';

/** Shows while the app finds out who is signed in. */
export const SplashScreen = () => {
  useEffect(() => {
    postEvent(AnalyticsEvents.SPLASH_INIT, {
      bulk: false,
      eventData: { appTimestamp: AppServerTime.getAppDate().getTime() },
    });
    // Not awaited, since an effect cannot wait: the workflow itself opens the next screen.
    void new AppInitWorkflow().initApp();
  }, []);

  return <Loader />;
};
