/*
 * Registers the return of a speaker and the collection of dues for one. Both flows begin on a page
 * that a payload can open and that reserves `isTroubleshoot`, and the scenes behind it are led to
 * `SbMapping` instead. The dues flow is short, with one result page after its entry, while the
 * return goes through reason, plan, code, items and images before its loader.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { SBReverseSuccess } from '../../devices/speaker/pickup/confirm/SBReverseSuccess';
import { SbPickupActivationLoader } from '../../devices/speaker/pickup/confirm/SbPickupActivationLoader';
import { SbPickupStatusCheck } from '../../devices/speaker/pickup/confirm/SbPickupStatusCheck';
import { SBMarkedUnavailable, SbDuesSuccess } from '../../devices/speaker/pickup/dues/duesOutcomes';
import { SbDuesCollection } from '../../devices/speaker/pickup/dues/SbDuesCollection';
import { SbPickupAllMappedDevices } from '../../devices/speaker/pickup/dues/SbPickupAllMappedDevices';
import { SbPickPlanSelection } from '../../devices/speaker/pickup/fee/SbPickPlanSelection';
import { SbPickupListItems } from '../../devices/speaker/pickup/SbPickupListItems';
import { SbPickupReason } from '../../devices/speaker/pickup/SbPickupReason';
import { SbPickupUploadImages } from '../../devices/speaker/pickup/SbPickupUploadImages';
import { SbReversePickup } from '../../devices/speaker/pickup/SbReversePickup';
import { SbRVerifyOTP } from '../../devices/speaker/pickup/SbRVerifyOTP';
import { committed, DeviceFlowGroup, firstPage, innerScenes, scene } from '../../navigation/SceneGroup';

/** Taking a speaker back from a store. */
export class SbReversePickupRoutes extends DeviceFlowGroup {
  /**
   * `SbPickupAllMappedDevices` stands before the first page but is still an inner scene: its place
   * in the list gives it no right to be opened. A payload for it leads to `SbMapping`, and one for
   * `SbReversePickup` opens the pickup itself.
   */
  constructor() {
    // Two `innerScenes` calls keep this order with the open page in between. A scene added outside
    // both would be open to payloads.
    super([
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbPickupAllMappedDevices, () => SbPickupAllMappedDevices),
      ]),
      firstPage(
        scene(ROUTERS.SbReversePickup, () => SbReversePickup, {
          reservedParams: ['isTroubleshoot'],
        }),
      ),
      ...innerScenes(ROUTERS.SbMapping, [
        scene(ROUTERS.SbPickupReason, () => SbPickupReason),
        scene(ROUTERS.SbPickPlanSelection, () => SbPickPlanSelection),
        scene(ROUTERS.SbRVerifyOTP, () => SbRVerifyOTP),
        scene(ROUTERS.SbPickupListItems, () => SbPickupListItems),
        scene(ROUTERS.SbPickupUploadImages, () => SbPickupUploadImages),
        scene(ROUTERS.SbReverseSuccess, () => SBReverseSuccess),
        committed(scene(ROUTERS.SbPickupActivationLoader, () => SbPickupActivationLoader)),
        scene(ROUTERS.SbPickupStatusCheck, () => SbPickupStatusCheck),
        scene(ROUTERS.SBMarkedUnavailable, () => SBMarkedUnavailable),
      ]),
    ]);
  }
}

/** Collecting what a merchant owes for a speaker. */
export class SbDuesCollectionRoutes extends DeviceFlowGroup {
  /**
   * The dues page and its success page form a group of their own, so the registry lists them apart
   * from the pickup. A payload cannot show `SbDuesSuccess` for dues that nobody has paid: it ends
   * on `SbMapping`.
   */
  constructor() {
    super([
      firstPage(
        scene(ROUTERS.SbDuesCollection, () => SbDuesCollection, {
          reservedParams: ['isTroubleshoot'],
        }),
      ),
      ...innerScenes(ROUTERS.SbMapping, [scene(ROUTERS.SbDuesSuccess, () => SbDuesSuccess)]),
    ]);
  }
}
