/*
 * Remembers ids and data of a checkout's calls for the calls that follow. After a successful call
 * `intercept` has `heldAfter` pick the fields that matter for that service, from the answer or
 * from the payload, and merges them into one record. That record is changed in place, so whoever
 * holds it sees the new values.
 */
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { SERVICES } from '../shared/checkoutConstants';

export interface CheckoutServiceData {
  additionalContext?: object;
  serviceRequestId?: string;
  fulfilmentReferenceId?: string;
  pricingSuggestions?: unknown;
  vandrelReferenceId?: string;
  selectedSuggestion?: unknown;
  paymentOptions?: unknown;
  fulfilmentId?: string;
}

/**
 * An empty text becomes undefined, so that readers can rely on defaults, which apply to undefined
 * only.
 */
const idAt = (record: unknown, path: string): string | undefined => readText(record, path) || undefined;

const heldAfter = (service: string, answer: unknown, payload: unknown): CheckoutServiceData => {
  switch (service) {
    case SERVICES.CREATE_SERVICE:
      return { serviceRequestId: idAt(answer, 'data.workflowId') };
    case SERVICES.PRICING_PLAN_SUGGESTIONS:
      return {
        fulfilmentReferenceId: idAt(answer, 'fulfilmentReferenceId'),
        pricingSuggestions: ownEntry(answer, 'pricingSuggestions'),
      };
    case SERVICES.SELECT_PRICING_PLAN:
      return {
        vandrelReferenceId: idAt(payload, 'selectedSuggestion.suggestion.vandrelReferenceId'),
        selectedSuggestion: ownEntry(payload, 'selectedSuggestion'),
      };
    // A host may resume an order here, with ids that no earlier call of this checkout gave.
    case SERVICES.PAYMENT_OPTIONS:
      // Both ids come from the payload in the ordinary flow too, so a caller has to send them
      // again: left out, they are cleared, and starting the order is then refused.
      return {
        paymentOptions: ownEntry(payload, 'paymentOptions'),
        serviceRequestId: idAt(payload, 'serviceRequestId'),
        fulfilmentReferenceId: idAt(payload, 'fulfilmentReferenceId'),
      };
    case SERVICES.INITIATE_FULFILMENT:
      return { fulfilmentId: idAt(answer, 'fulfilmentId') };
    default:
      return {};
  }
};

/** Keeps what later calls need of the earlier ones. A missing id clears the one that was held. */
export class ServiceDataInterceptor {
  readonly interceptedData: CheckoutServiceData;

  constructor(additionalContext?: object) {
    this.interceptedData = { additionalContext };
  }

  intercept(service: string, answer: unknown, payload: unknown): void {
    // `Object.assign` also copies keys whose value is undefined, which is what clears a held id.
    // The `{}` of other services changes nothing.
    Object.assign(this.interceptedData, heldAfter(service, answer, payload));
  }
}
