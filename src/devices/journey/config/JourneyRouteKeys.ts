/** The routes of the steps. Which of them a journey shows, and in which order, is up to its settings. */
export const JourneyRouteKeys = Object.freeze({
  DegreeOfDamage: 'DegreeOfDamage',
  ScanDeviceQRCode: 'ScanDeviceQRCode',
  ReasonForPickUp: 'ReasonForPickUp',
  CancellationPlanSelect: 'CancellationPlanSelect',
  UploadImages: 'UploadImages',
  ServiceInitLanding: 'ServiceInitLanding',
  PickUpListItems: 'PickUpListItems',
  OrderInitConfirmationLoader: 'OrderInitConfirmationLoader',
  JourneySuccess: 'JourneySuccess',
  ScanSimQrCode: 'ScanSimQrCode',
  DevicesInsertSim: 'DevicesInsertSim',
  SelectSim: 'SelectSim',
  DeviceLoginInit: 'DeviceLoginInit',
  DeviceDetails: 'DeviceDetails',
  ScanNewDevicePaymentQR: 'ScanNewDevicePaymentQR',
  ScanNewDeviceBarcode: 'ScanNewDeviceBarcode',
});
