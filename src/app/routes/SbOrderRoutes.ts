import { ROUTERS } from '../../constants/ROUTERS';
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';
import { upcomingScreen } from './upcomingRoutes';

/** Ordering a speaker for a merchant. */
export class SbOrderCreate extends SceneGroup {
  constructor() {
    super(
      innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbOCEmptyOrder, upcomingScreen),
        scene(ROUTERS.SbOCByPassLanding, upcomingScreen),
        scene(ROUTERS.SbOCPlanDetails, upcomingScreen),
        scene(ROUTERS.SbOCSetupFeesInit, upcomingScreen),
        scene(ROUTERS.SbOCStatusCheck, upcomingScreen),
        scene(ROUTERS.SbOCSuccess, upcomingScreen),
      ]),
    );
  }
}

/** Setting up a speaker that was ordered. */
export class SbOrderFulFull extends SceneGroup {
  constructor() {
    super([
      scene(ROUTERS.SbOrderDetails, upcomingScreen),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbWorkFlowInsertSIM, upcomingScreen),
        scene(ROUTERS.SbWorkFlowConfirmLED, upcomingScreen),
        scene(ROUTERS.SbWorkFlowDeviceLoginInit, upcomingScreen),
        scene(ROUTERS.SbWorkFlowStatusCheck, upcomingScreen),
        scene(ROUTERS.SbWorkFlowSuccess, upcomingScreen),
        scene(ROUTERS.SbWorkFlowScanPaymentQR, upcomingScreen),
        scene(ROUTERS.SbWorkFlowScanDeviceBarcode, upcomingScreen),
        scene(ROUTERS.SbWorkFlowScanSIMQR, upcomingScreen),
      ]),
    ]);
  }
}
