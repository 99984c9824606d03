/*
 * Registers the service pages of a placed speaker and, as a second group, its ping test. The
 * service group opens with a scan page that payloads may reach; the ping group has no such page.
 * All other scenes here answer a payload with `SbMapping`, so they are reached from within the
 * app.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { DazezadiDetails } from '../../devices/speaker/servicing/details/DazezadiDetails';
import {
  SbServiceOtpSuccess,
  SbServiceVerifyNumber,
} from '../../devices/speaker/servicing/language/SbServiceVerifyNumber';
import { SbPingLanding } from '../../devices/speaker/servicing/ping/SbPingLanding';
import { SbPingStatusCheck } from '../../devices/speaker/servicing/ping/SbPingStatusCheck';
import { SbPingSucccess } from '../../devices/speaker/servicing/ping/SbPingSucccess';
import { SbServiceScanQRContainer } from '../../devices/speaker/servicing/SbServiceScanQRContainer';
import { TroubleShootViewContainer } from '../../devices/speaker/servicing/troubleshoot/TroubleShootViewContainer';
import { DeviceFlowGroup, firstPage, innerScenes, scene } from '../../navigation/SceneGroup';

/** A placed speaker's details, language and troubleshooting. */
export class SbServiceRoutes extends DeviceFlowGroup {
  /**
   * The scan page comes first because the four scenes behind it concern a device that has to be
   * found beforehand. A payload for `SbTroubleShoot` therefore goes to `SbMapping` and not to the
   * scan page.
   */
  constructor() {
    super([
      firstPage(scene(ROUTERS.SbServiceScanQR, () => SbServiceScanQRContainer)),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.DazezadiDetails, () => DazezadiDetails),
        scene(ROUTERS.SbServiceVerifyNumber, () => SbServiceVerifyNumber),
        scene(ROUTERS.SbServiceOtpSuccess, () => SbServiceOtpSuccess),
        scene(ROUTERS.SbTroubleShoot, () => TroubleShootViewContainer),
      ]),
    ]);
  }
}

/** The ping test of a speaker that stands in no store. */
export class SbPingStatusCheckRoutes extends DeviceFlowGroup {
  /**
   * All three scenes are inner ones, so the array needs no spread. The key `SbPingSuccces` and the
   * component `SbPingSucccess` are spelled differently, and each must be used as it stands.
   */
  constructor() {
    super(
      innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbPingStatusCheck, () => SbPingStatusCheck),
        scene(ROUTERS.SbPingLanding, () => SbPingLanding),
        scene(ROUTERS.SbPingSuccces, () => SbPingSucccess),
      ]),
    );
  }
}
