/*
 * Gives the checkout services their default paths for the tenants in `TENANTS`. Braces mark path
 * parameters filled in at the call: with `F1` as `fulfilmentId`, the status path ends in
 * `status/F1`.
 */
import { apiDefaultsFor } from '../../shared/services/BaseService';
import { SERVICES, TENANTS } from '../shared/checkoutConstants';

/**
 * In milliseconds. `FulfilmentService` also falls back on it when the configured `expiryTime` is
 * null.
 */
export const DEFAULT_POLL_INIT_EXPIRY_TIME = 60000;

const PRODUCT = 'apis/cadra/v3/checkout/product';

export const DefaultApiConfig = apiDefaultsFor(Object.values(TENANTS), {
  [SERVICES.CREATE_SERVICE]: { subUrl: 'v1/product/service/create' },
  [SERVICES.PRICING_PLAN_SUGGESTIONS]: { subUrl: `${PRODUCT}/pricing/suggestions` },
  [SERVICES.SELECT_PRICING_PLAN]: { subUrl: `${PRODUCT}/pricing/suggestions/select` },
  [SERVICES.PAYMENT_OPTIONS]: { subUrl: `${PRODUCT}/payment/options` },
  [SERVICES.INITIATE_FULFILMENT]: { subUrl: `${PRODUCT}/fulfilment/init` },
  [SERVICES.POLL_INIT]: {
    subUrl: 'apis/cadra/v1/checkout/referenceId/{referenceId}/poll/init',
    expiryTime: DEFAULT_POLL_INIT_EXPIRY_TIME,
  },
  [SERVICES.FULFILMENT_STATUS]: { subUrl: `${PRODUCT}/fulfilment/status/{fulfilmentId}` },
});
