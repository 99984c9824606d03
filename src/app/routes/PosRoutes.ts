/*
 * Registers the card machine screens in two device flow groups, one for the sale and the setup,
 * one for the pickup. The inner steps of both lead to PosLanding, which is registered by the
 * sale's group alone, so the pickup depends on that group being there too. Each flow has a scan as
 * its first page, and in each the loader is `committed`, so that the flow stays open while another
 * one goes on above it.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { PosCancelActivationLoader } from '../../devices/cardmachine/cancellation/PosCancelActivationLoader';
import { PosCancelDamageDegree } from '../../devices/cardmachine/cancellation/PosCancelDamageDegree';
import { PosCancelListItems } from '../../devices/cardmachine/cancellation/PosCancelListItems';
import { PosCancelPickupReason } from '../../devices/cardmachine/cancellation/PosCancelPickupReason';
import { PosCancelScanQR } from '../../devices/cardmachine/cancellation/PosCancelScanQR';
import { PosCancelStatusCheck } from '../../devices/cardmachine/cancellation/PosCancelStatusCheck';
import { PosCancelSuccess } from '../../devices/cardmachine/cancellation/PosCancelSuccess';
import { PosCancelUploadImages } from '../../devices/cardmachine/cancellation/PosCancelUploadImages';
import {
  PosCancelOtpSuccess,
  PosCancelVerifyNumber,
} from '../../devices/cardmachine/cancellation/PosCancelVerifyNumber';
import { PosLandingPage } from '../../devices/cardmachine/landing/PosLandingPage';
import { PosAddressDetails } from '../../devices/cardmachine/registration/address/PosAddressDetails';
import { PosChargeSlip } from '../../devices/cardmachine/registration/consent/PosChargeSlip';
import {
  PosOtpSuccess,
  PosVerifyNumber,
} from '../../devices/cardmachine/registration/consent/PosVerifyNumber';
import { PosCreateOrderLoader } from '../../devices/cardmachine/registration/fee/PosCreateOrderLoader';
import { PosSetupFeesInit } from '../../devices/cardmachine/registration/fee/PosSetupFeesInit';
import { PosStatusCheck } from '../../devices/cardmachine/registration/fee/PosStatusCheck';
import { PosPaymentSuccess, PosSuccess } from '../../devices/cardmachine/registration/fee/PosSuccess';
import { PosPlanDetails } from '../../devices/cardmachine/registration/plan/PosPlanDetails';
import { PosPanDobCapture } from '../../devices/cardmachine/registration/storeQr/PosPanDobCapture';
import { PosScanStoreQR } from '../../devices/cardmachine/registration/storeQr/PosScanStoreQR';
import { POSSetupContainer } from '../../devices/cardmachine/setup/POSSetupContainer';
import {
  committed,
  DeviceFlowGroup,
  firstPage,
  innerScenes,
  landingPage,
  scene,
} from '../../navigation/SceneGroup';

/** The landing page, the sale of a card machine and the task step that connects one to a billing system. */
export class PosRegistrationRoutes extends DeviceFlowGroup {
  constructor() {
    // `landingPage`, `firstPage` and `committed` each mark one scene; `innerScenes` then takes the
    // marked records as a list, which is spread into the group beside the others. PosScanStoreQR
    // is both a first page and an inner scene: it begins the sale, yet it is tied to the landing
    // page like the steps after it. POSSetupContainer stands outside that list because it is no
    // part of a sale, and its payloads lead to ZubDashboard instead of the landing page.
    super([
      landingPage(scene(ROUTERS.PosLanding, () => PosLandingPage)),
      // Even the first step: only the landing page knows whether sales are open.
      ...innerScenes(ROUTERS.PosLanding, [
        firstPage(scene(ROUTERS.PosScanStoreQR, () => PosScanStoreQR)),
        scene(ROUTERS.PosPlanDetails, () => PosPlanDetails),
        scene(ROUTERS.PosAddressDetails, () => PosAddressDetails),
        scene(ROUTERS.PosChargeSlip, () => PosChargeSlip),
        scene(ROUTERS.PosVerifyNumber, () => PosVerifyNumber),
        scene(ROUTERS.PosOtpSuccess, () => PosOtpSuccess),
        scene(ROUTERS.PosSetupFeesInit, () => PosSetupFeesInit),
        scene(ROUTERS.PosPaymentSuccess, () => PosPaymentSuccess),
        committed(scene(ROUTERS.PosCreateOrderLoader, () => PosCreateOrderLoader)),
        scene(ROUTERS.PosStatusCheck, () => PosStatusCheck),
        scene(ROUTERS.PosSuccess, () => PosSuccess),
        scene(ROUTERS.PosPanDobCapture, () => PosPanDobCapture),
      ]),
      firstPage(scene(ROUTERS.EDCSetupContainer, () => POSSetupContainer, { leadsTo: ROUTERS.ZubDashboard })),
    ]);
  }
}

/** The pickup of a card machine. */
export class PosCancellationRoutes extends DeviceFlowGroup {
  constructor() {
    // Unlike the sale, the pickup has its first page outside `innerScenes`, so PosCancelScanQR is
    // not tied to PosLanding while the nine steps after it are. No scene here asks for
    // `withoutSwipe`, yet the registry test expects the swipe to be off on PosCancelSuccess: that
    // setting comes with the wrappers or the group, and a scene moved to a plain SceneGroup may
    // lose it.
    super([
      firstPage(scene(ROUTERS.PosCancelScanQR, () => PosCancelScanQR)),
      ...innerScenes(ROUTERS.PosLanding, [
        scene(ROUTERS.PosCancelPickupReason, () => PosCancelPickupReason),
        scene(ROUTERS.PosCancelDamageDegree, () => PosCancelDamageDegree),
        scene(ROUTERS.PosCancelVerifyNumber, () => PosCancelVerifyNumber),
        scene(ROUTERS.PosCancelOtpSuccess, () => PosCancelOtpSuccess),
        scene(ROUTERS.PosCancelListItems, () => PosCancelListItems),
        scene(ROUTERS.PosCancelUploadImages, () => PosCancelUploadImages),
        committed(scene(ROUTERS.PosCancelActivationLoader, () => PosCancelActivationLoader)),
        scene(ROUTERS.PosCancelStatusCheck, () => PosCancelStatusCheck),
        scene(ROUTERS.PosCancelSuccess, () => PosCancelSuccess),
      ]),
    ]);
  }
}
