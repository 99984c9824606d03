import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

/** Taking a speaker back from a store. */
export class SbReversePickupRoutes extends SceneGroup {
  constructor() {
    super([
      ...innerScenes(ROUTERS.SbMapping, [scene(ROUTERS.SbPickupAllMappedDevices, upcomingScreen)]),
      scene(ROUTERS.SbReversePickup, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbPickupReason, upcomingScreen),
        scene(ROUTERS.SbPickPlanSelection, upcomingScreen),
        scene(ROUTERS.SbRVerifyOTP, upcomingScreen),
        scene(ROUTERS.SbPickupListItems, upcomingScreen),
        scene(ROUTERS.SbPickupUploadImages, upcomingScreen),
        scene(ROUTERS.SbReverseSuccess, upcomingScreen),
        scene(ROUTERS.SbPickupActivationLoader, upcomingScreen),
        scene(ROUTERS.SbPickupStatusCheck, upcomingScreen),
        scene(ROUTERS.SBMarkedUnavailable, upcomingScreen),
      ]),
    ]);
  }
}

/** Collecting what a merchant owes for a speaker. */
export class SbDuesCollectionRoutes extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.SbDuesCollection, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [scene(ROUTERS.SbDuesSuccess, upcomingScreen)]),
    ]);
  }
}
