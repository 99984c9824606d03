/*
 * Registers the screens of the device journeys as a record of DeviceFlowGroup objects, keyed by
 * the kind of step. A journey step takes one path: `scene` pairs its route name with a function
 * that returns the component, `steps` ties it to ZubDashboard, and the group holds the result. The
 * entry screen stays outside `steps` and is marked as a first page instead, with its
 * 'isTroubleshoot' param reserved. The order loader is also `committed`, which keeps its flow open
 * when another flow goes on above it. ServiceInitLanding sits in the second list, where
 * ModalsRoutes puts its modals.
 */
import { ROUTERS } from '../../constants/ROUTERS';
import { JourneyRouteKeys } from '../../devices/journey/config/JourneyRouteKeys';
import { DevicesInitLanding } from '../../devices/journey/entry/DevicesInitLanding';
import { CancellationPlanSelectContainer } from '../../devices/journey/steps/checkoutPage/CancellationPlanSelectContainer';
import { DegreeOfDamage } from '../../devices/journey/steps/damage/DegreeOfDamage';
import { DeviceDetails } from '../../devices/journey/steps/deviceDetails/DeviceDetails';
import { ScanDeviceQRContainer } from '../../devices/journey/steps/identification/ScanDeviceQRContainer';
import { UploadImagesContainer } from '../../devices/journey/steps/images/UploadImagesContainer';
import { PickUpListItems } from '../../devices/journey/steps/items/PickUpListItems';
import { DeviceLoginInit } from '../../devices/journey/steps/login/DeviceLoginInit';
import { ScanNewDeviceBarCode } from '../../devices/journey/steps/newDevice/ScanNewDeviceBarCode';
import { ScanNewDevicePaymentQR } from '../../devices/journey/steps/newDevice/ScanNewDevicePaymentQR';
import { OrderInitConfirmationLoader } from '../../devices/journey/steps/orderInit/OrderInitConfirmationLoader';
import { ReasonForPickUp } from '../../devices/journey/steps/reason/ReasonForPickUp';
import { ServiceInitLanding } from '../../devices/journey/steps/serviceInit/ServiceInitLanding';
import { InsertSimContainer } from '../../devices/journey/steps/sim/InsertSimContainer';
import { ScanSimContainer } from '../../devices/journey/steps/sim/ScanSimContainer';
import { SelectSim } from '../../devices/journey/steps/sim/SelectSim';
import { JourneySuccessContainer } from '../../devices/journey/steps/success/JourneySuccessContainer';
import type { SceneRecord } from '../../navigation/routeRecords';
import { committed, DeviceFlowGroup, firstPage, innerScenes, scene } from '../../navigation/SceneGroup';

/** Only a running journey has what its steps need, and several of them act as they open. */
const steps = (...scenes: SceneRecord[]) => innerScenes(ROUTERS.ZubDashboard, scenes);

/**
 * Step names come from this table, and only the entry takes its name from ROUTERS, so a new step
 * needs its key there and a scene below. That scene has to pass through `steps`: registered bare,
 * it would lose its tie to ZubDashboard and could open with no journey behind it. One group may
 * hold several scenes: `steps` gathers its arguments into an array, so the three SIM scenes reach
 * `innerScenes` as one list and end in ScanSimRoutes together. Names must not repeat, as the
 * registry test compares their count with the count of distinct ones.
 */
const keys = JourneyRouteKeys;

/** The entry of the device journeys, and a group for each kind of step, in the order in which they are registered. */
export const DevicesRoutes = {
  DevicesInitRoutes: new DeviceFlowGroup([
    // It hands its params to the older flows, which skip their scan after troubleshooting.
    firstPage(
      scene(ROUTERS.DevicesInitLanding, () => DevicesInitLanding, {
        reservedParams: ['isTroubleshoot'],
      }),
      'entry',
    ),
  ]),
  DegreeOfDamageRoutes: new DeviceFlowGroup(steps(scene(keys.DegreeOfDamage, () => DegreeOfDamage))),
  DeviceIdentificationRoutes: new DeviceFlowGroup(
    steps(scene(keys.ScanDeviceQRCode, () => ScanDeviceQRContainer)),
  ),
  ReasonForPickUpRoutes: new DeviceFlowGroup(steps(scene(keys.ReasonForPickUp, () => ReasonForPickUp))),
  CancellationPlanSelectRoutes: new DeviceFlowGroup(
    steps(scene(keys.CancellationPlanSelect, () => CancellationPlanSelectContainer)),
  ),
  UploadImagesRoutes: new DeviceFlowGroup(steps(scene(keys.UploadImages, () => UploadImagesContainer))),
  ServiceInitLandingRoutes: new DeviceFlowGroup(
    [],
    steps(scene(keys.ServiceInitLanding, () => ServiceInitLanding)),
  ),
  PickUpListItemsRoutes: new DeviceFlowGroup(steps(scene(keys.PickUpListItems, () => PickUpListItems))),
  OrderInitRoutes: new DeviceFlowGroup(
    steps(committed(scene(keys.OrderInitConfirmationLoader, () => OrderInitConfirmationLoader))),
  ),
  JourneySuccessRoutes: new DeviceFlowGroup(steps(scene(keys.JourneySuccess, () => JourneySuccessContainer))),
  ScanSimRoutes: new DeviceFlowGroup(
    steps(
      scene(keys.ScanSimQrCode, () => ScanSimContainer),
      scene(keys.DevicesInsertSim, () => InsertSimContainer),
      scene(keys.SelectSim, () => SelectSim),
    ),
  ),
  LoginInitRoutes: new DeviceFlowGroup(steps(scene(keys.DeviceLoginInit, () => DeviceLoginInit))),
  DeviceDetailsRoutes: new DeviceFlowGroup(steps(scene(keys.DeviceDetails, () => DeviceDetails))),
  NewDeviceRoutes: new DeviceFlowGroup(
    steps(
      scene(keys.ScanNewDevicePaymentQR, () => ScanNewDevicePaymentQR),
      scene(keys.ScanNewDeviceBarcode, () => ScanNewDeviceBarCode),
    ),
  ),
};
