import { setDefaultKey } from '../../../../utils/object';

/** Tags each flow's navigations and events, and selects its step table. */
export const TQ_WORK_FLOWS = {
  SERVICE: 'SERVICE',
  PICK_UP: 'PICK_UP',
  INVENTORY: 'INVENTORY',
  SIM_REPLACEMENT: 'SIM_REPLACEMENT',
  MAPPING: 'MAPPING',
  DUES_COLLECTION: 'DUES_COLLECTION',
  DEVICE_REPLACEMENT: 'SB_REPLACEMENT',
  PING_TEST: 'PING_TEST',
  ORDER_FULFILLMENT: 'ORDER_FULFILLMENT',
  ORDER_CREATE: 'ORDER_CREATE',
} as const;

/* Segments and values of the device service's requests. */

export const DEVICE_TYPE = { dazezadi: 'sb' } as const;

export const WORK_FLOW_TYPE = {
  languageUpdate: 'language_update',
  reversePickup: 'reverse_pickup',
  simReplacement: 'sim_replacement',
  device_replacement: 'device_replacement',
} as const;

export const WORK_FLOW_SERVER_TYPE = { REVERSE_PICKUP: 'REVERSE_PICKUP' } as const;
export const WORK_FLOW_ACTOR_TYPE = { ZORVANE: 'ZORVANE', MERCHANT: 'MERCHANT' } as const;
export const WORK_FLOW_PRODUCT_TYPE = { DEVICE: 'DEVICE' } as const;

/** Each is a tile's title and the action that its event names. */
export const DAZEZADI_OPTIONS = {
  SERVICE: 'Service',
  PICK_UP: 'Pick up',
  INVENTORY: 'Inventory',
  SIM_REPLACEMENT: 'SIM Replacement',
  MAPPING: 'TQ Mapping',
} as const;

export const SB_ORDER_FULFILLMENT_STATUS = {
  IN_PROGRESS: 'IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  FAILED: 'FAILED',
} as const;

export const SB_REVERSE_ORDER_STATUS = {
  INIT: 'INIT',
  ACCEPTED: 'ACCEPTED',
  IN_PROGRESS: 'IN_PROGRESS',
  POST_REVERSAL_TASKS_IN_PROGRESS: 'POST_REVERSAL_TASKS_IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  ABORTED: 'ABORTED',
} as const;

export const SB_REPLACEMENT_ORDER_STATUS = {
  INIT: 'INIT',
  INSTALLATION_IN_PROGRESS: 'INSTALLATION_IN_PROGRESS',
  REPLACEMENT_IN_PROGRESS: 'REPLACEMENT_IN_PROGRESS',
  POST_REVERSAL_TASKS_IN_PROGRESS: 'POST_REVERSAL_TASKS_IN_PROGRESS',
  COMPLETED: 'COMPLETED',
  ABORTED: 'ABORTED',
} as const;

/** Which of the device's two codes is scanned. */
export const QR_TYPES = { TOP: 'TOP', BOTTOM: 'BOTTOM' } as const;

export const ALL_QR_TYPES = [
  { value: QR_TYPES.TOP, displayText: 'TOP (TQ_1.0)' },
  { value: QR_TYPES.BOTTOM, displayText: 'BOTTOM' },
] as const;

export const SB_DEFAULT_VARIANT = 'TQ_1_0';

/** Answers every other variant with the default's entry. */
export const SB_VARIANT_META = setDefaultKey(
  { TQ_1_0: { TITLE: 'TONQUIL 1.0' }, TQ_2_0: { TITLE: 'TONQUIL 2.0' } },
  SB_DEFAULT_VARIANT,
);

export const SKIP_OTP_LIMIT_REACHED_STATUS_CODE = 429;
export const HURDLE_NOT_VERIFIED = 'HURDLE_NOT_VERIFIED';
/** The checkout service's code, not the key of the error table. */
export const SESSION_EXPIRED = 'SESSION EXPIRED';
export const DATE_FORMAT_DO_MMM_YYYY = 'Do MMM YYYY';
