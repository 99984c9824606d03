/*
 * Registers two separate speaker flows: one that creates an order and one that sets up the ordered
 * device. They share no scenes, but the inner scenes of both fall back to `SbMapping`, which
 * another group registers, so neither group is complete without that one. Only the second flow has
 * a page that a payload can open, `SbOrderDetails`. Within each flow one scene is wrapped in
 * `committed`.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { SbOCByPassLanding } from '../../devices/speaker/orderCreate/entry/SbOCByPassLanding';
import { SbOCEmptyOrder } from '../../devices/speaker/orderCreate/entry/SbOCEmptyOrder';
import { SbOCSetupFeesInit } from '../../devices/speaker/orderCreate/fee/SbOCSetupFeesInit';
import { SbOCPlanDetails } from '../../devices/speaker/orderCreate/plan/SbOCPlanDetails';
import { SbOCStatusCheck } from '../../devices/speaker/orderCreate/SbOCStatusCheck';
import { SbOCSuccess } from '../../devices/speaker/orderCreate/SbOCSuccess';
import { SbOrderDetails } from '../../devices/speaker/orderFulfil/SbOrderDetails';
import { SbWorkFlowDeviceLoginInit } from '../../devices/speaker/orderFulfil/SbWorkFlowDeviceLoginInit';
import {
  SbWorkFlowStatusCheck,
  SbWorkFlowSuccess,
} from '../../devices/speaker/orderFulfil/SbWorkFlowStatusCheck';
import {
  SbWorkFlowConfirmLED,
  SbWorkFlowInsertSIM,
} from '../../devices/speaker/orderFulfil/steps/SbWorkFlowInsertSIM';
import { SbWorkFlowScanDeviceBarcode } from '../../devices/speaker/orderFulfil/steps/SbWorkFlowScanDeviceBarcode';
import { SbWorkFlowScanPaymentQR } from '../../devices/speaker/orderFulfil/steps/SbWorkFlowScanPaymentQR';
import { SbWorkFlowScanSIMQR } from '../../devices/speaker/orderFulfil/steps/SbWorkFlowScanSIMQR';
import { committed, DeviceFlowGroup, firstPage, innerScenes, scene } from '../../navigation/SceneGroup';

/** Ordering a speaker for a merchant. */
export class SbOrderCreate extends DeviceFlowGroup {
  /**
   * There is no `firstPage` here: a payload for any of the six scenes, `SbOCPlanDetails` for
   * instance, leads to `SbMapping`. The group therefore adds nothing to the open routes that the
   * speaker test expects.
   */
  constructor() {
    // The array from `innerScenes` is the whole scene list and goes to the base class as it is. To
    // add an entry page, spread it into a new array beside that page, as the group below does.
    super(
      innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbOCEmptyOrder, () => SbOCEmptyOrder),
        scene(ROUTERS.SbOCByPassLanding, () => SbOCByPassLanding),
        scene(ROUTERS.SbOCPlanDetails, () => SbOCPlanDetails),
        committed(scene(ROUTERS.SbOCSetupFeesInit, () => SbOCSetupFeesInit)),
        scene(ROUTERS.SbOCStatusCheck, () => SbOCStatusCheck),
        scene(ROUTERS.SbOCSuccess, () => SbOCSuccess),
      ]),
    );
  }
}

/** Setting up a speaker that was ordered. */
export class SbOrderFulFull extends DeviceFlowGroup {
  /**
   * `SbOrderDetails` is left out of `innerScenes` on purpose: inside it, a payload for an order
   * would end on the landing page. The eight work steps are inside, so a payload cannot skip the
   * order's details and start at, say, `SbWorkFlowStatusCheck`.
   */
  constructor() {
    super([
      firstPage(scene(ROUTERS.SbOrderDetails, () => SbOrderDetails)),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbWorkFlowInsertSIM, () => SbWorkFlowInsertSIM),
        scene(ROUTERS.SbWorkFlowConfirmLED, () => SbWorkFlowConfirmLED),
        committed(scene(ROUTERS.SbWorkFlowDeviceLoginInit, () => SbWorkFlowDeviceLoginInit)),
        scene(ROUTERS.SbWorkFlowStatusCheck, () => SbWorkFlowStatusCheck),
        scene(ROUTERS.SbWorkFlowSuccess, () => SbWorkFlowSuccess),
        scene(ROUTERS.SbWorkFlowScanPaymentQR, () => SbWorkFlowScanPaymentQR),
        scene(ROUTERS.SbWorkFlowScanDeviceBarcode, () => SbWorkFlowScanDeviceBarcode),
        scene(ROUTERS.SbWorkFlowScanSIMQR, () => SbWorkFlowScanSIMQR),
      ]),
    ]);
  }
}
