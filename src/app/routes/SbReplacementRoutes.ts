import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

/** Replacing a speaker's SIM card. */
export class SbSimReplacementRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.SbSimReplacement, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbSimReplDetails, upcomingScreen),
        scene(ROUTERS.SbSimReplVerifyOTP, upcomingScreen),
        scene(ROUTERS.SbSimReplScanSIMQR, upcomingScreen),
        scene(ROUTERS.SbSimReplInsertSIM, upcomingScreen),
        scene(ROUTERS.SbSimReplActivationLoader, upcomingScreen),
        scene(ROUTERS.SbSimReplSuccess, upcomingScreen),
      ]),
    ]);
  }
}

/** Replacing a faulty speaker. */
export class SbReplacementScanQRRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.SbReplacement, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbReplacementReason, upcomingScreen),
        scene(ROUTERS.SbRpInitValidationLoader, upcomingScreen),
        scene(ROUTERS.SbReplacementVerifyOTP, upcomingScreen),
        scene(ROUTERS.SbReplacementListItems, upcomingScreen),
        scene(ROUTERS.SbReplacementUploadImages, upcomingScreen),
        scene(ROUTERS.SbRpPickupActivationLoader, upcomingScreen),
        scene(ROUTERS.SbReplacementPlanDetails, upcomingScreen),
        scene(ROUTERS.SbReplacementDeviceTopQR, upcomingScreen),
        scene(ROUTERS.SbReplacementDeviceBottomQR, upcomingScreen),
        scene(ROUTERS.SbReplacementNewVsOldSim, upcomingScreen),
        scene(ROUTERS.SbReplacementSimScanQR, upcomingScreen),
        scene(ROUTERS.SbReplacementInsertSIM, upcomingScreen),
        scene(ROUTERS.SbReplacementActivationLoader, upcomingScreen),
        scene(ROUTERS.SbReplacementActivationSuccess, upcomingScreen),
        scene(ROUTERS.SbReplacementStatusCheck, upcomingScreen),
      ]),
    ]);
  }
}
