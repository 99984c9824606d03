/*
 * Names the fixed values of a checkout: tenants, services, instrument types, fulfilment kinds and
 * states, and events. One function reduces a fulfilment state to the result that a host is told.
 * The tables are `as const`, so a value is also a literal type.
 */
import { type ResultStatus, STATUS } from '../../shared/packageHost';

/**
 * Key and value differ for ZUB: code has to compare with TENANTS.ZUB, as the text 'ZUB' matches no
 * value here.
 */
export const TENANTS = { KEF: 'KEF', ZUB: 'ZUB_APP' } as const;

/** In the order of a checkout. */
export const SERVICES = {
  CREATE_SERVICE: 'CREATE_SERVICE',
  PRICING_PLAN_SUGGESTIONS: 'PRICING_PLAN_SUGGESTIONS',
  SELECT_PRICING_PLAN: 'SELECT_PRICING_PLAN',
  PAYMENT_OPTIONS: 'PAYMENT_OPTIONS',
  INITIATE_FULFILMENT: 'INITIATE_FULFILMENT',
  POLL_INIT: 'POLL_INIT',
  FULFILMENT_STATUS: 'FULFILMENT_STATUS',
} as const;

/** The instrument types. The package's screens offer "SETTLEMENT" but cannot pay with it. */
export const PAYMENT_OPTIONS = {
  B2B_PG_SDK: 'B2B_PG_SDK',
  B2B_PG_DIRECT: 'B2B_PG_DIRECT',
  MANDATE: 'MANDATE',
  SETTLEMENT: 'SETTLEMENT',
} as const;

export const PRICING_SUGGESTIONS_TYPE = {
  BUNDLED: 'BUNDLED',
  ONE_TIME: 'ONE_TIME',
  SUBSCRIPTION: 'SUBSCRIPTION',
} as const;

export const FULFILMENT_TYPE = { PLEDGE: 'PLEDGE', FULFILMENT: 'FULFILMENT' } as const;

export const FULFILMENT_STATUS = {
  CREATED: 'CREATED',
  IN_PROGRESS: 'IN_PROGRESS',
  FAILED: 'FAILED',
  CONFIRMED: 'CONFIRMED',
} as const;

export const COLLECTION_EVENTS = {
  COLLECTION_FRAMEWORK_API_SUCCESS: 'COLLECTION_FRAMEWORK_API_SUCCESS',
  COLLECTION_FRAMEWORK_API_FAILURE: 'COLLECTION_FRAMEWORK_API_FAILURE',
  COLLECTION_FRAMEWORK_B2B_PG_LOADED: 'COLLECTION_FRAMEWORK_B2B_PG_LOADED',
} as const;

/** A fulfilment is in progress only once it has been paid for. */
export const mapFulfilmentStatusToStatus = (fulfilmentStatus: unknown): ResultStatus => {
  // The comparison is strict, so 'confirmed' in lower case is not CONFIRMED.
  switch (fulfilmentStatus) {
    case FULFILMENT_STATUS.IN_PROGRESS:
    case FULFILMENT_STATUS.CONFIRMED:
      return STATUS.SUCCESS;
    case FULFILMENT_STATUS.FAILED:
      return STATUS.FAILED;
    // CREATED lands here, and so does undefined or a state not listed above: an unreadable answer
    // counts as neither paid nor failed.
    default:
      return STATUS.PENDING;
  }
};
