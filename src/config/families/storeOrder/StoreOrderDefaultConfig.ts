/*
 * Supplies the default status wording, product images and field display rules for store orders.
 */
import { imageUrl } from '../../../constants/deploymentSettings';

/**
 * A status and its text can differ widely: CONFIRMED reads DEPLOYMENT DONE and FAILED reads ORDER
 * CANCELLED, so neither can be derived from the other.
 */
export const StoreOrderDefaultConfig = {
  config: {
    StoreOrderStatusMapping: {
      CREATED: 'ORDER INITIATED BUT NOT PAID',
      IN_PROGRESS: 'ORDER PAID, DEPLOYMENT PENDING',
      CONFIRMED: 'DEPLOYMENT DONE',
      CANCELLATION_REQUESTED: 'CANCELLATION REQUESTED',
      FAILED: 'ORDER CANCELLED',
      OUT_FOR_DELIVERY: 'AGENT ASSIGNED',
      DELIVERY_FAILED: 'ORDER COULD NOT BE FULFILLED',
    },
    StoreOrderProductImgMapping: {
      EDC: imageUrl('/images/zub/store/96/96/edc.png'),
      DAZEZADI: imageUrl('/images/zub/store/96/96/tonquil.png'),
    },
    FieldDisplayConfig: {
      fulfillmentId: { prefixLength: 4, suffixLength: 4, separator: '...', showFull: false },
    },
  },
};
