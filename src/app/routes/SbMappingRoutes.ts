/*
 * Registers the speaker landing page, two first pages, the deployment steps behind them, a
 * warehouse web page and a warning pop-up. The steps and the pop-up go through `innerScenes` with
 * `SbMapping`, which gives each the rule that a payload naming it ends on the landing page. The
 * other four carry no such rule and stay open to payloads. The constructor only describes routes;
 * the base class keeps the lists and hands them on when the registry is read.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { RSSIWarningPopUp } from '../../devices/shared/login/RSSIWarningPopUp';
import {
  SbActivationLoader,
  SbDeviceActivationSuccess,
} from '../../devices/speaker/deployment/activation/SbActivationLoader';
import { SbOtpSuccess, SbVerifyNumber } from '../../devices/speaker/deployment/consent/SbVerifyNumber';
import { SbConfirmLED, SbInsertSIM } from '../../devices/speaker/deployment/device/SbInsertSIM';
import { SbScanDeviceBarcode } from '../../devices/speaker/deployment/device/SbScanDeviceBarcode';
import { SbScanPaymentQR } from '../../devices/speaker/deployment/device/SbScanPaymentQR';
import { SbScanSIMQR } from '../../devices/speaker/deployment/device/SbScanSIMQR';
import { SbBenefits } from '../../devices/speaker/deployment/entry/SbBenefits';
import { SbScanStoreQR } from '../../devices/speaker/deployment/entry/SbScanStoreQR';
import { SbCreateOrderLoader } from '../../devices/speaker/deployment/fee/SbCreateOrderLoader';
import { SbOrderInProgress } from '../../devices/speaker/deployment/fee/SbOrderInProgress';
import { SbSetupFeesInit } from '../../devices/speaker/deployment/fee/SbSetupFeesInit';
import { SbSetupFeesPaymentSuccess } from '../../devices/speaker/deployment/fee/SbSetupFeesPaymentSuccess';
import { SbPlanDetails } from '../../devices/speaker/deployment/plan/SbPlanDetails';
import { SbSuccess } from '../../devices/speaker/deployment/SbSuccess';
import { SbLandingPage } from '../../devices/speaker/landing/SbLandingPage';
import { WarehouseWebViewScene } from '../../features/inventory/warehouse/WarehouseWebViewScene';
import {
  committed,
  DeviceFlowGroup,
  firstPage,
  inFlowAs,
  innerScenes,
  landingPage,
  scene,
} from '../../navigation/SceneGroup';

/** The landing page and the deployment of a speaker. */
export class SbMappingRoutes extends DeviceFlowGroup {
  /**
   * The first list holds the scenes and the second the pop-up, which needs its own `innerScenes`
   * call because the rule on the steps does not reach across lists. A payload for `SbSuccess`, for
   * example, lands on `SbMapping`, since the page would otherwise open without the steps before
   * it.
   */
  constructor() {
    // Each component sits behind an arrow function, so its import is read when the function is
    // called and not while this list is built. `WMSAuth` stands outside the `innerScenes` call,
    // which keeps it open to payloads, and comes last among the open keys that the test compares
    // in order.
    super(
      [
        landingPage(scene(ROUTERS.SbMapping, () => SbLandingPage)),
        firstPage(scene(ROUTERS.SbBenefits, () => SbBenefits)),
        firstPage(scene(ROUTERS.SbScanStoreQR, () => SbScanStoreQR)),
        ...innerScenes(ROUTERS.SbMapping, [
          scene(ROUTERS.SbPlanDetails, () => SbPlanDetails),
          scene(ROUTERS.SbVerifyNumber, () => SbVerifyNumber),
          scene(ROUTERS.SbOtpSuccess, () => SbOtpSuccess),
          scene(ROUTERS.SbScanPaymentQR, () => SbScanPaymentQR),
          scene(ROUTERS.SbScanDeviceBarcode, () => SbScanDeviceBarcode),
          scene(ROUTERS.SbScanSIMQR, () => SbScanSIMQR),
          scene(ROUTERS.SbInsertSIM, () => SbInsertSIM),
          scene(ROUTERS.SbConfirmLED, () => SbConfirmLED),
          committed(scene(ROUTERS.SbActivationLoader, () => SbActivationLoader)),
          scene(ROUTERS.SbDeviceActivationSuccess, () => SbDeviceActivationSuccess),
          scene(ROUTERS.SbCreateOrderLoader, () => SbCreateOrderLoader),
          scene(ROUTERS.SbSetupFeesInit, () => SbSetupFeesInit),
          scene(ROUTERS.SbOrderInProgress, () => SbOrderInProgress),
          scene(ROUTERS.SbSetupFeesPaymentSuccess, () => SbSetupFeesPaymentSuccess),
          scene(ROUTERS.SbSuccess, () => SbSuccess),
        ]),
        inFlowAs(
          'outside',
          scene(ROUTERS.WMSAuth, () => WarehouseWebViewScene),
        ),
      ],
      innerScenes(ROUTERS.SbMapping, [scene(ROUTERS.RSSIWarningPopUp, () => RSSIWarningPopUp)]),
    );
  }
}
