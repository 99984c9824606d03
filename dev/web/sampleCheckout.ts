/*
 * Runs the checkout package through four services, each of which needs what an earlier one gave.
 * Creating the service yields the serviceRequestId, which asks for the plan suggestions. The
 * suggestions hold both the monthly plan to select and the fulfilment reference, and the last call
 * sends that reference with the ways of paying. The calls are therefore awaited one by one, and a
 * failure in one rejects the whole start.
 */
import { URL_CONFIG } from '../../src/host/UrlConfig';
import { pop, push, replace } from '../../src/navigation/navigationActions';
import { CollectionFrameworkManager } from '../../src/packages/checkout/shared/CollectionFrameworkManager';
import { SERVICES, TENANTS } from '../../src/packages/checkout/shared/checkoutConstants';
import type { CheckoutOptions, CheckoutUiHandler } from '../../src/packages/checkout/shared/checkoutHost';
import { ownEntry } from '../../src/utils/object';
import { readRecord } from '../../src/utils/read';
import { MERCHANTS, STORES } from '../backend/world/sampleMerchants';

/**
 * The two picked members are required because the builder takes each in a call of its own; the
 * other callbacks are optional.
 */
type SampleHost = Partial<CheckoutUiHandler> & Pick<CheckoutOptions, 'paymentSupportHandler' | 'logEvent'>;

/**
 * A host that lets the checkout package show its own screens, as no flow of the app does: it orders a speaker on the
 * monthly plan and asks for these ways of paying, which opens the first screen.
 */
export async function startSampleCheckout(
  paymentOptions: readonly string[],
  { paymentSupportHandler, logEvent, ...callbacks }: SampleHost,
): Promise<void> {
  // In uiHandler the caller's callbacks are spread last, so a push, replace or pop given by the
  // caller takes the place of the app's own.
  const checkout = CollectionFrameworkManager.getCollectionFrameworkBuilder()
    .apiConfig({
      tenant: TENANTS.ZUB,
      baseUrl: URL_CONFIG.BASE_URL,
      servicesConfig: { [SERVICES.CREATE_SERVICE]: { subUrl: 'apis/meridel/v1/service/REGISTRATION/init' } },
      fulfilmentType: 'FULFILMENT',
    })
    .productType('sample')
    .entity({ entityId: MERCHANTS.chai, storeId: STORES.chai, type: 'MERCHANT' })
    .uiHandler({ push, replace, pop, ...callbacks })
    .paymentSupportHandler(paymentSupportHandler)
    .logEvent(logEvent)
    .build();

  await checkout.executeService(SERVICES.CREATE_SERVICE, {
    buyer: { merchantId: MERCHANTS.chai, storeId: STORES.chai },
  });
  // Read after the await, since the id belongs to the service just created.
  const { serviceRequestId } = checkout.getServiceData();
  const plans = await checkout.executeService(SERVICES.PRICING_PLAN_SUGGESTIONS, {
    referenceId: serviceRequestId,
  });
  const selectedSuggestion = { suggestion: readRecord(plans, 'bundledSuggestions.monthly'), type: 'BUNDLED' };
  await checkout.executeService(SERVICES.SELECT_PRICING_PLAN, { serviceRequestId, selectedSuggestion });
  const fulfilmentReferenceId = ownEntry(plans, 'fulfilmentReferenceId');
  await checkout.executeService(SERVICES.PAYMENT_OPTIONS, {
    serviceRequestId,
    fulfilmentReferenceId,
    paymentOptions,
  });
}
