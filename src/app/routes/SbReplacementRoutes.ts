/*
 * Registers the two replacement flows of a speaker, one for the SIM card alone and one for the
 * whole device. Each has a single first page that a payload can open, followed by inner scenes
 * whose payloads are led to `SbMapping`. The groups hold no state and do not refer to each other;
 * what they have in common is that fallback, which must stay registered and open. Several keys of
 * the device flow differ from the names of their components, so a search for one does not find the
 * other.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { SbReplacementActivationLoader } from '../../devices/speaker/replacement/activation/SbReplacementActivationLoader';
import { SbReplacementActivationSuccess } from '../../devices/speaker/replacement/activation/SbReplacementActivationSuccess';
import { SbReplacementStatusCheck } from '../../devices/speaker/replacement/activation/SbReplacementStatusCheck';
import { SbReplacementDeviceBottomQR } from '../../devices/speaker/replacement/newDevice/SbReplacementDeviceBottomQR';
import { SbReplacementDeviceTopQR } from '../../devices/speaker/replacement/newDevice/SbReplacementDeviceTopQR';
import { SbReplacementNewVsOldSim } from '../../devices/speaker/replacement/newDevice/SbReplacementNewVsOldSim';
import { SbReplacementPlanDetails } from '../../devices/speaker/replacement/newDevice/SbReplacementPlanDetails';
import {
  SbReplacementInsertSIM,
  SbReplacementScanSIMQR,
} from '../../devices/speaker/replacement/newDevice/SbReplacementScanSIMQR';
import { SbReplacementListItems } from '../../devices/speaker/replacement/oldDevice/SbReplacementListItems';
import { SbReplacementPickupActivationLoader } from '../../devices/speaker/replacement/oldDevice/SbReplacementPickupActivationLoader';
import { SbReplacementReason } from '../../devices/speaker/replacement/oldDevice/SbReplacementReason';
import { SbReplacementUploadImages } from '../../devices/speaker/replacement/oldDevice/SbReplacementUploadImages';
import { SbReplacementVerifyOTP } from '../../devices/speaker/replacement/oldDevice/SbReplacementVerifyOTP';
import { SbRpInitValidationLoader } from '../../devices/speaker/replacement/oldDevice/SbRpInitValidationLoader';
import { SbReplacementScanQR } from '../../devices/speaker/replacement/SbReplacementScanQR';
import { SbSimReplActivationLoader } from '../../devices/speaker/simReplacement/SbSimReplActivationLoader';
import { SbSimReplacement } from '../../devices/speaker/simReplacement/SbSimReplacement';
import { SbSimReplDetails } from '../../devices/speaker/simReplacement/SbSimReplDetails';
import {
  SbSimReplInsertSIM,
  SbSimReplScanSIMQR,
} from '../../devices/speaker/simReplacement/SbSimReplScanSIMQR';
import { SbSimReplSuccess } from '../../devices/speaker/simReplacement/SbSimReplSuccess';
import { SbSimReplVerifyOTP } from '../../devices/speaker/simReplacement/SbSimReplVerifyOTP';
import { committed, DeviceFlowGroup, firstPage, innerScenes, scene } from '../../navigation/SceneGroup';

/** Replacing a speaker's SIM card. */
export class SbSimReplacementRoutes extends DeviceFlowGroup {
  /**
   * The entry page is open to payloads but reserves `isTroubleshoot`, a param that the flow's own
   * screens pass and that a payload is not meant to decide. The rule has no `leadsTo`, so
   * reserving a param does not close the page: a payload for `SbSimReplacement` still opens it,
   * while one for `SbSimReplDetails` leads to `SbMapping`.
   */
  constructor() {
    // `innerScenes` returns an array, so it is spread to keep the list flat. The entry comes first
    // and the steps after it.
    super([
      firstPage(
        scene(ROUTERS.SbSimReplacement, () => SbSimReplacement, { reservedParams: ['isTroubleshoot'] }),
      ),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbSimReplDetails, () => SbSimReplDetails),
        scene(ROUTERS.SbSimReplVerifyOTP, () => SbSimReplVerifyOTP),
        scene(ROUTERS.SbSimReplScanSIMQR, () => SbSimReplScanSIMQR),
        scene(ROUTERS.SbSimReplInsertSIM, () => SbSimReplInsertSIM),
        committed(scene(ROUTERS.SbSimReplActivationLoader, () => SbSimReplActivationLoader)),
        scene(ROUTERS.SbSimReplSuccess, () => SbSimReplSuccess),
      ]),
    ]);
  }
}

/** Replacing a faulty speaker. */
export class SbReplacementScanQRRoutes extends DeviceFlowGroup {
  /**
   * Fifteen inner scenes follow the one open page. They cover the old device first, up to
   * `SbRpPickupActivationLoader`, and then the new one from `SbReplacementPlanDetails` on. A
   * payload that names a scene in either half goes to `SbMapping`, because the later scenes build
   * on what the earlier ones settled.
   */
  constructor() {
    // Navigation goes by the key, not by the component: `SbReplacement` shows
    // `SbReplacementScanQR`, `SbReplacementSimScanQR` shows `SbReplacementScanSIMQR`, and
    // `SbRpPickupActivationLoader` shows `SbReplacementPickupActivationLoader`. Renaming a
    // component leaves its route alone, while changing a key changes what callers and payloads
    // must name.
    super([
      firstPage(scene(ROUTERS.SbReplacement, () => SbReplacementScanQR)),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbReplacementReason, () => SbReplacementReason),
        scene(ROUTERS.SbRpInitValidationLoader, () => SbRpInitValidationLoader),
        scene(ROUTERS.SbReplacementVerifyOTP, () => SbReplacementVerifyOTP),
        scene(ROUTERS.SbReplacementListItems, () => SbReplacementListItems),
        scene(ROUTERS.SbReplacementUploadImages, () => SbReplacementUploadImages),
        committed(scene(ROUTERS.SbRpPickupActivationLoader, () => SbReplacementPickupActivationLoader)),
        scene(ROUTERS.SbReplacementPlanDetails, () => SbReplacementPlanDetails),
        scene(ROUTERS.SbReplacementDeviceTopQR, () => SbReplacementDeviceTopQR),
        scene(ROUTERS.SbReplacementDeviceBottomQR, () => SbReplacementDeviceBottomQR),
        scene(ROUTERS.SbReplacementNewVsOldSim, () => SbReplacementNewVsOldSim),
        scene(ROUTERS.SbReplacementSimScanQR, () => SbReplacementScanSIMQR),
        scene(ROUTERS.SbReplacementInsertSIM, () => SbReplacementInsertSIM),
        scene(ROUTERS.SbReplacementActivationLoader, () => SbReplacementActivationLoader),
        scene(ROUTERS.SbReplacementActivationSuccess, () => SbReplacementActivationSuccess),
        scene(ROUTERS.SbReplacementStatusCheck, () => SbReplacementStatusCheck),
      ]),
    ]);
  }
}
