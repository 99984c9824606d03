/** What the scanner reports and what a scanned code can be. */
export const Constants = Object.freeze({
  QR_CODE_FORMAT: 256,
  /** Code 128, EAN-13, EAN-8, UPC-A and UPC-E. */
  BAR_CODE_FORMATS: [1, 32, 64, 512, 1024] as readonly number[],
  BARCODE: 'BAR_CODE',
  QRCODE: 'QR_CODE',
  INTERNAL_QRCODE: 'INTERNAL_QRCODE',
  DAZEZADI_QRCODE: 'DAZEZADI_QRCODE',
  COMPETITION_QRCODE: 'COMPETITION_QRCODE',
  ALL_QR_TYPES: ['QR_CODE', 'INTERNAL_QRCODE', 'COMPETITION_QRCODE', 'DAZEZADI_QRCODE'] as readonly string[],
  INVALID_QRCODE: 'Invalid QR or Barcode. Please scan a different one',
  VISION_NON_OPERATIONAL_LOW_MEMORY: 'Low Device Memory: Clear up memory space in your device',
  VISION_NON_OPERATIONAL: 'Low Device Memory: Clear up memory space in your device',
  DEVICE_NOT_MAPPED_TO_MERCHANT: 'DEVICE_NOT_MAPPED_TO_MERCHANT',
  ZORVANE_MERCHANT: 'ZorvaneMerchant',
});
