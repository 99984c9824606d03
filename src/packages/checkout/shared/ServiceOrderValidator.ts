/*
 * Keeps service calls in a workable order. The mapping names the prerequisites of a service;
 * `validate` is called before the request and `recordSuccess` after it has succeeded, so a failed
 * call unlocks nothing.
 */
import { ownEntry } from '../../../utils/object';
import { SERVICES } from './checkoutConstants';
import type { ServiceOrderMapping } from './checkoutHost';

export const DefaultServiceValidatingMapping: ServiceOrderMapping = {
  [SERVICES.CREATE_SERVICE]: [],
  [SERVICES.PRICING_PLAN_SUGGESTIONS]: [SERVICES.CREATE_SERVICE],
  [SERVICES.SELECT_PRICING_PLAN]: [SERVICES.PRICING_PLAN_SUGGESTIONS],
  [SERVICES.PAYMENT_OPTIONS]: [SERVICES.SELECT_PRICING_PLAN, SERVICES.FULFILMENT_STATUS],
  [SERVICES.INITIATE_FULFILMENT]: [SERVICES.PAYMENT_OPTIONS],
  [SERVICES.POLL_INIT]: [SERVICES.INITIATE_FULFILMENT],
  [SERVICES.FULFILMENT_STATUS]: [],
};

/** Lets a service run once any one of its prerequisites has succeeded, and from then on as often as it is asked for. */
export class ServiceOrderValidator {
  private readonly serviceOrderMapping: ServiceOrderMapping;
  private readonly lastCalledServices = new Set<string>();

  constructor(mapping?: ServiceOrderMapping) {
    // A host's list replaces the default list of that service and is not merged with it: `{
    // POLL_INIT: [] }` frees the poll and leaves the other services as they were.
    this.serviceOrderMapping = { ...DefaultServiceValidatingMapping, ...mapping };
  }

  validate(service: string): void {
    // A service without an entry passes here; an unknown name is refused later, when the service
    // is looked up.
    const prerequisites = ownEntry(this.serviceOrderMapping, service) ?? [];
    if (prerequisites.length > 0 && !prerequisites.some((earlier) => this.lastCalledServices.has(earlier))) {
      throw new Error(`Invalid current service order: ${service}!`);
    }
  }

  recordSuccess(service: string): void {
    this.lastCalledServices.add(service);
  }
}
