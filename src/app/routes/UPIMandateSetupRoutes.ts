import { ROUTERS } from '../../constants/ROUTERS';
import { MandateLanding } from '../../devices/mandate/MandateLanding';
import { MandateSetupInit } from '../../devices/mandate/MandateSetupInit';
import { MandateSetupInProgress } from '../../devices/mandate/MandateSetupInProgress';
import { MandateSetupFailed, MandateSetupSuccess } from '../../devices/mandate/mandateResults';
import { DeviceFlowGroup, innerScenes, scene } from '../../navigation/SceneGroup';

/** Only a settled fee leads here: the setup page asks for a mandate as it opens, for the merchant in its params. */
export class UPIMandateSetupRoutes extends DeviceFlowGroup {
  constructor() {
    super(
      innerScenes(ROUTERS.ZubDashboard, [
        scene(ROUTERS.MandateLanding, () => MandateLanding),
        scene(ROUTERS.MandateSetupInit, () => MandateSetupInit),
        scene(ROUTERS.MandateSetupInProgress, () => MandateSetupInProgress),
        scene(ROUTERS.MandateSetupPaymentSuccess, () => MandateSetupSuccess),
        scene(ROUTERS.MandateSetupFailed, () => MandateSetupFailed),
      ]),
    );
  }
}
