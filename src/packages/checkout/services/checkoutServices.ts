/*
 * Ties the checkout's service names to the classes that send their requests. `checkoutServices`
 * builds the factory that finds a class by name; its `execute` is given the name again, because
 * one class may serve several. It resolves the path, sends the request through its repository and
 * returns the response's `data`. A rejected request passes through to the caller.
 */
import { BaseRepository } from '../../shared/services/BaseRepository';
import type { PackageApiConfig, PathParams } from '../../shared/services/BaseService';
import { BaseService, ServiceFactory, unregisteredService } from '../../shared/services/BaseService';
import { SERVICES } from '../shared/checkoutConstants';
import { DEFAULT_POLL_INIT_EXPIRY_TIME, DefaultApiConfig } from './DefaultApiConfig';

/**
 * The repositories only give the inherited request methods names of their own. The field is filled
 * while the instance is built and is called on the repository, so `this` is still the repository
 * inside it.
 */
class CreateServiceRepository extends BaseRepository {
  readonly createService = this.performPostRequest;
}

class PricingRepository extends BaseRepository {
  readonly pricingPlanSuggestions = this.performPostRequest;
  readonly selectPricingPlan = this.performPostRequest;
}

class PaymentRepository extends BaseRepository {
  readonly paymentOptions = this.performPostRequest;
}

class FulfilmentRepository extends BaseRepository {
  readonly initFulfilment = this.performPostRequest;
  readonly fulfilmentStatus = this.performPostRequest;
  readonly pollInit = this.performLongPoll;
}

class CreateService extends BaseService {
  /**
   * The base url is asked for once, as the service is built, and not again for each request.
   */
  private readonly repository = new CreateServiceRepository(this.getBaseUrl());

  async execute(service: string, payload?: unknown): Promise<unknown> {
    if (service !== SERVICES.CREATE_SERVICE) throw unregisteredService(service, 'CreateService');
    // Refuses a null or undefined payload before a request goes out; an empty object is accepted.
    this.validateRequestPayload(payload);
    return (await this.repository.createService(this.getSubUrl(service), payload)).data;
  }
}

class PricingService extends BaseService {
  private readonly repository = new PricingRepository(this.getBaseUrl());

  async execute(service: string, payload?: unknown): Promise<unknown> {
    // Stands before the switch because both pricing calls need a payload. An unknown name without
    // a payload is therefore refused for the payload first.
    this.validateRequestPayload(payload);
    switch (service) {
      case SERVICES.PRICING_PLAN_SUGGESTIONS:
        return (await this.repository.pricingPlanSuggestions(this.getSubUrl(service), payload)).data;
      case SERVICES.SELECT_PRICING_PLAN:
        return (await this.repository.selectPricingPlan(this.getSubUrl(service), payload)).data;
      default:
        throw unregisteredService(service, 'PricingService');
    }
  }
}

class PaymentService extends BaseService {
  private readonly repository = new PaymentRepository(this.getBaseUrl());

  async execute(service: string, payload?: unknown): Promise<unknown> {
    // The name is checked although the factory has chosen this class: a wrong entry in the
    // factory's table would otherwise post to another service's path.
    if (service !== SERVICES.PAYMENT_OPTIONS) throw unregisteredService(service, 'PaymentService');
    this.validateRequestPayload(payload);
    return (await this.repository.paymentOptions(this.getSubUrl(service), payload)).data;
  }
}

class FulfilmentService extends BaseService {
  private readonly repository = new FulfilmentRepository(this.getBaseUrl());

  async execute(service: string, payload?: unknown, pathParams?: PathParams): Promise<unknown> {
    switch (service) {
      case SERVICES.INITIATE_FULFILMENT:
        // Checked in this case alone, since the other two calls are described by their path
        // parameters and may come with a null payload.
        this.validateRequestPayload(payload);
        return (await this.repository.initFulfilment(this.getSubUrl(service), payload)).data;
      case SERVICES.FULFILMENT_STATUS:
        // The caller's payload is not passed on; only `pathParams` shape this request.
        return (await this.repository.fulfilmentStatus(this.getSubUrl(service, pathParams))).data;
      case SERVICES.POLL_INIT: {
        // `??` lets a null or missing `expiryTime` fall back to 60000, while a configured 300000
        // is kept.
        const timeout = this.getServiceConfig(service)?.expiryTime ?? DEFAULT_POLL_INIT_EXPIRY_TIME;
        return (await this.repository.pollInit(this.getSubUrl(service, pathParams), timeout)).data;
      }
      default:
        throw unregisteredService(service, 'FulfilmentService');
    }
  }
}

/**
 * Names of one group share an instance: both pricing names lead to `pricing`, and the three
 * fulfilment names to `fulfilment`. A new service name needs an entry here as well as a case in
 * its class.
 */
export const checkoutServices = (apiConfig: PackageApiConfig): ServiceFactory => {
  const pricing = new PricingService(apiConfig, DefaultApiConfig);
  const fulfilment = new FulfilmentService(apiConfig, DefaultApiConfig);
  return new ServiceFactory({
    [SERVICES.CREATE_SERVICE]: new CreateService(apiConfig, DefaultApiConfig),
    [SERVICES.PRICING_PLAN_SUGGESTIONS]: pricing,
    [SERVICES.SELECT_PRICING_PLAN]: pricing,
    [SERVICES.PAYMENT_OPTIONS]: new PaymentService(apiConfig, DefaultApiConfig),
    [SERVICES.INITIATE_FULFILMENT]: fulfilment,
    [SERVICES.POLL_INIT]: fulfilment,
    [SERVICES.FULFILMENT_STATUS]: fulfilment,
  });
};
