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
import { innerScenes, SceneGroup, scene } from '../../navigation/SceneGroup';

/** Only a running journey has what its steps need, and several of them act as they open. */
const steps = (...scenes: SceneRecord[]) => innerScenes(ROUTERS.ZubDashboard, scenes);

const keys = JourneyRouteKeys;

/** The entry of the device journeys, and the screens of which their steps are made. */
export class DevicesRoutes extends SceneGroup {
  constructor() {
    super(
      [
        scene(ROUTERS.DevicesInitLanding, () => DevicesInitLanding, { replacesParams: true }),
        ...steps(
          scene(keys.DegreeOfDamage, () => DegreeOfDamage),
          scene(keys.ScanDeviceQRCode, () => ScanDeviceQRContainer),
          scene(keys.ReasonForPickUp, () => ReasonForPickUp),
          scene(keys.CancellationPlanSelect, () => CancellationPlanSelectContainer),
          scene(keys.UploadImages, () => UploadImagesContainer),
          scene(keys.PickUpListItems, () => PickUpListItems),
          scene(keys.OrderInitConfirmationLoader, () => OrderInitConfirmationLoader),
          scene(keys.JourneySuccess, () => JourneySuccessContainer),
          scene(keys.ScanSimQrCode, () => ScanSimContainer),
          scene(keys.DevicesInsertSim, () => InsertSimContainer),
          scene(keys.SelectSim, () => SelectSim),
          scene(keys.DeviceLoginInit, () => DeviceLoginInit),
          scene(keys.DeviceDetails, () => DeviceDetails),
          scene(keys.ScanNewDevicePaymentQR, () => ScanNewDevicePaymentQR),
          scene(keys.ScanNewDeviceBarcode, () => ScanNewDeviceBarCode),
        ),
      ],
      steps(scene(keys.ServiceInitLanding, () => ServiceInitLanding)),
    );
  }
}
