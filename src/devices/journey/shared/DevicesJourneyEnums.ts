/* The vocabulary of the device journeys. The values are what the services and the remote settings use. */

const named = <const Name extends string>(...names: Name[]) =>
  Object.freeze(Object.fromEntries(names.map((name) => [name, name]))) as { readonly [Key in Name]: Key };

/* One kind of device has three names: for the settings, for the device service's paths and for the checkout. */
export const DeviceType = Object.freeze({ EDC: 'EDC', TQ: 'SOUND_BOX' });
export const DeviceTypeAlias = Object.freeze({ EDC: 'edc', TQ: 'sb' });
export const CadraDeviceType = Object.freeze({ EDC: 'EDC', TQ: 'DAZEZADI' });

export const SIMSelectionEnum = Object.freeze({
  USE_EXISTING_SIM: 'Use Existing SIM card',
  REPLACE_WITH_NEW_SIM: 'Replace with a new SIM card',
});

export const ClientType = Object.freeze({ KEF: 'kef', ZUB: 'zub' });
export const InternalActionsType = named('DEVICE_VALIDATION');
export const FlowType = named('DEVICE_ACTIVATION');

/** The ids of the steps. */
export const WorkFlow = named(
  'DEVICE_IDENTIFICATION',
  'STORE_IDENTIFICATION',
  'INSERT_SIM',
  'ACTIVATE_DEVICE',
  'PICKUP_REASON_SELECTION',
  'SERVICE_INIT',
  'SERVICE_FULFILLMENT_INIT',
  'SUCCESS',
  'DAMAGE_ANALYSIS',
  'CHECKOUT_PAGE',
  'IMAGE_UPLOAD',
  'ACCESSORY_PICKUP',
  'CHECKOUT_INIT',
  'SELECT_SIM',
  'NEW_DEVICE',
  'NEW_SIM',
  'DEVICE_DETAILS',
  'LOGIN_INIT',
);

export const BuyerType = named('MERCHANT');
export const ProductType = named('DAZEZADI', 'EDC');
export const ProductCategory = named('DEVICE', 'ACCESSORY', 'VAS');
export const EntryPoint = named('GLOBAL', 'TASK', 'TROUBLESHOOT', 'TROUBLESHOOT_TASK');
export const BuEntityId = named('MERIDEL');
export const STATUS = named('SUCCESS', 'FAILED', 'PENDING', 'LOADING', 'CREATED', 'IN_PROGRESS');
export const PaymentType = named('PRE_PAYMENT', 'POST_PAYMENT', 'NO_PAYMENT');
export const FULFILMENT_STATUS = named(
  'CREATED',
  'IN_PROGRESS',
  'FAILED',
  'CONFIRMED',
  'CANCELLATION_REQUESTED',
);
export const DMS_FULFILLMENT_STATUS = named('IN_PROGRESS', 'COMPLETED', 'FAILED');
export const PAYMENT_STATUS = named('SUCCESS', 'FAILED', 'PENDING');

/** What a waiting screen shows. */
export const ORDER_STATUS = named('SUCCESS', 'FAILED', 'PENDING', 'RETRY', 'LOADING', 'ERROR');
export type WaitingStatus = keyof typeof ORDER_STATUS;

export const InstrumentType = named('SETTLEMENT', 'DYNAMIC_QR', 'NA');
export const JOURNEY_META_TYPES = named('MERCHANT', 'WORKFLOW', 'DEVICE', 'PLAN', 'SERVICE_CONTEXT');
export const SIM_SELECT_TYPE = named('OLD_SIM', 'NEW_SIM');
export const ValidationStepTypes = named('NEW_SIM', 'NEW_DEVICE', 'SELECT_SIM');
export const SimProviders = named('AIRTEL');
export const ActionType = named('TERMINAL', 'NON_TERMINAL');
export const TimeSpec = named('DAY', 'WEEK', 'MONTH', 'QUARTER', 'YEAR');
export const AccessoryEnum = named('SIM');
export const ErrorCode = named('RSSI_THRESHOLD_DEVICE_WARN', 'RSSI_THRESHOLD_DEVICE_BLOCK');
export const ErrorType = Object.freeze({ WARN: 'warn', BLOCK: 'block' });
