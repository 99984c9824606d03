/* The vocabulary of a speaker's order and its fulfilment. The device journeys have other tables under some of these names. */

export const DeviceType = { dazezadi: 'sb', edc: 'edc', none: 'none' } as const;

export const EntityType = { MERCHANT: 'MERCHANT' } as const;

export const CatalogueFilterType = {
  DEVICE_TYPE: 'deviceType',
  DEVICE_BASE_VARIANT_TYPE: 'deviceBaseVariantType',
} as const;

export const CatalogueProductType = { DEVICE: 'DEVICE', VAS: 'VAS' } as const;

/** The service's steps that this version of the app can perform, by kind of device. */
export const SmartDeviceJourney = {
  sb: { NEW_DEVICE: 'NEW_DEVICE', NEW_SIM: 'NEW_SIM', LOGIN_INIT: 'LOGIN_INIT' },
  edc: { NEW_DEVICE: 'NEW_DEVICE' },
} as const;

/** A terminal action ends the fulfilment. */
export const ActionType = { TERMINAL: 'TERMINAL', PRIORITY: 'PRIORITY' } as const;

export const SB_VARIANT = { TQ_1_0: 'TQ_1_0', TQ_2_0: 'TQ_2_0' } as const;

export const SERVICE_TYPE = { REGISTRATION: 'REGISTRATION' } as const;

/** A fulfilment is in progress once its order has been paid for. */
export const FULFILMENT_STATUS = {
  CREATED: 'CREATED',
  CONFIRMED: 'CONFIRMED',
  FAILED: 'FAILED',
  IN_PROGRESS: 'IN_PROGRESS',
  CANCELLATION_REQUESTED: 'CANCELLATION_REQUESTED',
} as const;
