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
