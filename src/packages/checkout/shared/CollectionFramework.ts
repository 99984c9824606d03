import type { UnknownRecord } from '../../../utils/object';
import { ownEntry } from '../../../utils/object';
import { describeFailure } from '../../shared/packageHost';
import { ROUTE_KEYS } from '../../shared/ROUTE_KEYS';
import type { PathParams, ServiceFactory } from '../../shared/services/BaseService';
import { checkoutServices } from '../services/checkoutServices';
import type { CheckoutServiceData } from '../services/ServiceDataInterceptor';
import { ServiceDataInterceptor } from '../services/ServiceDataInterceptor';
import { COLLECTION_EVENTS, SERVICES } from './checkoutConstants';
import type { CheckoutOptions, CheckoutUiHandler } from './checkoutHost';
import { ServiceOrderValidator } from './ServiceOrderValidator';

/** Of all services only the payment options open a screen. */
class ServiceUiHandler {
  constructor(
    private readonly productType: string,
    private readonly uiHandler?: CheckoutUiHandler,
  ) {}

  handleUI(service: string, answer: unknown): void {
    if (service !== SERVICES.PAYMENT_OPTIONS) return;
    this.uiHandler?.push(ROUTE_KEYS.paymentOptions, {
      data: ownEntry(answer, 'supportedPaymentOptions'),
      productType: this.productType,
    });
  }
}

/** One checkout of one product type. Hosts get it from `CollectionFrameworkManager`. */
export class CollectionFramework {
  private readonly order: ServiceOrderValidator;
  private readonly services: ServiceFactory;
  private readonly interceptor: ServiceDataInterceptor;
  private readonly ui: ServiceUiHandler;

  constructor(private readonly options: CheckoutOptions) {
    this.order = new ServiceOrderValidator(options.serviceOrderValidatingMapping);
    this.services = checkoutServices(options.apiConfig);
    this.interceptor = new ServiceDataInterceptor(options.additionalContext);
    this.ui = new ServiceUiHandler(options.productType, options.uiHandler);
  }

  /**
   * Resolves with the answer's body, also when that says `success` false: the caller reads it. Rejects with the failed
   * response (`data.code`, `data.message`, `status`) or an error of the package. Overlapping calls all run.
   */
  async executeService(service: string, payload?: unknown, pathParams?: PathParams): Promise<unknown> {
    const { productType, errorListener } = this.options;
    try {
      this.order.validate(service);
      const answer = await this.services.getService(service).execute(service, payload, pathParams);
      this.order.recordSuccess(service);
      this.interceptor.intercept(service, answer, payload);
      this.handleLogging(COLLECTION_EVENTS.COLLECTION_FRAMEWORK_API_SUCCESS, { service, productType });
      this.ui.handleUI(service, answer);
      return answer;
    } catch (error) {
      const { code, message } = describeFailure(error);
      this.handleLogging(COLLECTION_EVENTS.COLLECTION_FRAMEWORK_API_FAILURE, {
        service,
        productType,
        collectionErrorCode: code,
        collectionErrorMsg: message,
      });
      errorListener?.(error);
      throw error;
    }
  }

  handleLogging(eventName: string, data: UnknownRecord): void {
    this.options.logEvent?.(eventName, data);
  }

  /** Always the same record: later calls keep it up to date. */
  readonly getServiceData = (): CheckoutServiceData => this.interceptor.interceptedData;
  readonly getApiConfig = () => this.options.apiConfig;
  readonly getEntity = () => this.options.entity;
  readonly getLogEvent = () => this.options.logEvent;
  readonly getUIHandler = () => this.options.uiHandler;
  readonly getPaymentSupportHandler = () => this.options.paymentSupportHandler;
}
