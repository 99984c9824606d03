import { IconRegistry } from '../IconRegistry';

const manageStoreName = {
  title: 'Manage Store Display Name',
  get image() {
    return IconRegistry.ManageStoreName;
  },
} as const;

const manageShopImages = {
  title: 'Manage Shop Images',
  get image() {
    return IconRegistry.ManageShopImages;
  },
} as const;

const manageQrCodes = {
  title: 'Manage QR Codes',
  get image() {
    return IconRegistry.ManageQrCodes;
  },
} as const;

const manageAddress = {
  title: 'Manage Address',
  get image() {
    return IconRegistry.ManageAddress;
  },
} as const;

export const serviceOptions = {
  SERVICE_OPTIONS: [manageStoreName, manageShopImages, manageQrCodes],
  SERVICE_OPTIONS_WITHOUT_OTP: [manageStoreName, manageShopImages],
  MANAGE_QR_SERVICE_OPTION: manageQrCodes,
  MANAGE_ADDRESS_SERVICE_OPTION: manageAddress,
  QR_CHECKIN: 'QR_CHECKIN',
  OTP_CHECKIN: 'OTP_CHECKIN',
  CHECKIN_LOCATION_VALIDATION_ERROR: 'CHECKIN_LOCATION_VALIDATION_ERROR',
  STORE_DISPLAY_STATUS: {
    APPROVED: 'APPROVED',
    REJECTED: 'REJECTED',
    PENDING: 'PENDING',
    BANNED: 'BANNED',
  },
} as const;
