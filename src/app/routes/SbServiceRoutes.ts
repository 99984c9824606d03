import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

/** A placed speaker's details, language and troubleshooting. */
export class SbServiceRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.SbServiceScanQR, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.DazezadiDetails, upcomingScreen),
        scene(ROUTERS.SbServiceVerifyNumber, upcomingScreen),
        scene(ROUTERS.SbServiceOtpSuccess, upcomingScreen),
        scene(ROUTERS.SbTroubleShoot, upcomingScreen),
      ]),
    ]);
  }
}

/** The ping test of a speaker that stands in no store. */
export class SbPingStatusCheckRoutes extends SceneGroup {
  constructor() {
    super(
      innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbPingStatusCheck, upcomingScreen),
        scene(ROUTERS.SbPingLanding, upcomingScreen),
        scene(ROUTERS.SbPingSuccces, upcomingScreen),
      ]),
    );
  }
}
