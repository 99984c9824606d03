import { postBulkEvent } from '../../analytics/postEvent';
import { errorHandler } from '../../errors/errorHandler';
import { URL_CONFIG } from '../../host/UrlConfig';
import { apiPath } from '../../net/apiPath';
import type { RestResult } from '../../net/types';
import type { CollectionFramework } from '../../packages/checkout/shared/CollectionFramework';
import { CollectionFrameworkManager } from '../../packages/checkout/shared/CollectionFrameworkManager';
import { FULFILMENT_TYPE, SERVICES, TENANTS } from '../../packages/checkout/shared/checkoutConstants';
import type { CheckoutUiHandler, PaymentSupport } from '../../packages/checkout/shared/checkoutHost';
import { EventSource, ServiceType } from './constants/deviceFlowConstants';
import { holdWithFlowStores } from './FlowStore';

export interface CheckoutSetup {
  /** The instance is kept under it: "sb", "edc". */
  productType: string;
  entityId: string;
  storeId: string;
  entityType: string;
  fullFillmentType?: string;
  /** Goes into the path that creates the service. */
  serviceType?: string;
  paymentSupportHandler?: PaymentSupport;
  /** Unless given, the package opens none of its own screens. */
  uiHandler?: CheckoutUiHandler;
  additionalContext?: object;
  /** The `source` of the package's events. */
  eventSource?: string;
  collectionFrameWorkErrorHandler?: (error: unknown) => void;
}

const PRODUCT = 'apis/cadra/v2/checkout/product';

const servicesOf = (serviceType: string) => ({
  [SERVICES.CREATE_SERVICE]: { subUrl: apiPath`apis/meridel/v1/service/${serviceType}/init` },
  [SERVICES.PRICING_PLAN_SUGGESTIONS]: { subUrl: `${PRODUCT}/pricing/suggestions` },
  [SERVICES.SELECT_PRICING_PLAN]: { subUrl: `${PRODUCT}/pricing/suggestions/select` },
  [SERVICES.PAYMENT_OPTIONS]: { subUrl: `${PRODUCT}/payment/options` },
  [SERVICES.INITIATE_FULFILMENT]: { subUrl: `${PRODUCT}/order/init` },
  [SERVICES.FULFILMENT_STATUS]: { subUrl: `${PRODUCT}/fulfilment/status/{fulfilmentId}` },
  [SERVICES.POLL_INIT]: { subUrl: 'apis/cadra/v2/checkout/referenceId/{referenceId}/poll/init' },
});

const holdCheckout = (productType: string): (() => void) => {
  const checkout = CollectionFrameworkManager.getInstance(productType);
  return () => checkout && CollectionFrameworkManager.storeInstance(productType, checkout);
};

/** Where the device flows make, find and drop their checkouts. */
export const CollectionFrameworkRepository = {
  getCollectionFrameworkInstance: (productType: string): CollectionFramework | null =>
    CollectionFrameworkManager.getInstance(productType),

  cleanupInstance: (productType: string): void => CollectionFrameworkManager.clearInstance(productType),

  /** Always a new one, in the place of the product type's last. Throws without a product type. */
  createCollectionFrameworkInstance(setup: CheckoutSetup): CollectionFramework {
    const { productType, entityId, storeId, eventSource = EventSource.SELF_ORDER } = setup;
    CollectionFrameworkRepository.cleanupInstance(productType);
    holdWithFlowStores(productType, () => holdCheckout(productType));
    return CollectionFrameworkManager.getCollectionFrameworkBuilder()
      .apiConfig({
        tenant: TENANTS.ZUB,
        baseUrl: URL_CONFIG.BASE_URL,
        fulfilmentType: setup.fullFillmentType ?? FULFILMENT_TYPE.FULFILMENT,
        servicesConfig: servicesOf(setup.serviceType ?? ServiceType.REGISTRATION),
      })
      .productType(productType)
      .entity({ entityId, storeId, type: setup.entityType })
      .paymentSupportHandler(setup.paymentSupportHandler)
      .uiHandler(setup.uiHandler)
      .additionalContext(setup.additionalContext ?? {})
      .logEvent((name, data) => postBulkEvent(name, { ...data, source: eventSource }))
      .addErrorListener(setup.collectionFrameWorkErrorHandler)
      .build();
  },
};

/** A checkout's call as a request like the app's own, for `provider.ask`: it never rejects, and fails without a checkout. */
export const runCheckout = (
  checkout: CollectionFramework | null,
  service: string,
  payload: object,
): Promise<RestResult> =>
  checkout
    ? checkout.executeService(service, payload).then((data) => ({ data }), errorHandler)
    : errorHandler(undefined);
