/*
 * Turns the package's service names into HTTP requests. The factory holds one service object per
 * name; its execute checks the name, lets the subclass send the request and returns the body of
 * the response. Default paths per tenant are joined with the host's configuration in the base
 * class, and path parameters fill the placeholders.
 */
import type { NetworkResponse } from '../../../net/NetworkResponse';
import { isNull, ownEntry } from '../../../utils/object';
import { BaseRepository } from '../../shared/services/BaseRepository';
import type { PackageApiConfig, PathParams } from '../../shared/services/BaseService';
import {
  apiDefaultsFor,
  BaseService,
  ServiceFactory,
  unregisteredService,
} from '../../shared/services/BaseService';
import { ADDRESS_SERVICES, ADDRESS_TENANTS } from '../shared/addressConstants';

/**
 * Eligibility and init extend this path before their query, while the update adds just the query.
 */
const STORE_UPDATE = 'apis/merchant-onboarding/v1/address/merchant/{merchantId}/store/{storeId}/update';

const DefaultApiConfig = apiDefaultsFor(Object.values(ADDRESS_TENANTS), {
  [ADDRESS_SERVICES.ELIGIBILITY_SERVICE]: {
    subUrl: `${STORE_UPDATE}/eligibility?workflowType={workflowType}`,
  },
  [ADDRESS_SERVICES.INIT_SERVICE]: { subUrl: `${STORE_UPDATE}/init?workflowType={workflowType}` },
  [ADDRESS_SERVICES.UPDATE_SERVICE]: { subUrl: `${STORE_UPDATE}?workflowType={workflowType}` },
  [ADDRESS_SERVICES.MAP]: {
    subUrl: 'apis/merchant-onboarding/v1/location/reverseGeocode?latitude={lat}&longitude={long}',
  },
});

class AddressRepository extends BaseRepository {
  /**
   * These aliases are called as members of the repository, so `this` inside the request methods is
   * still the repository.
   */
  readonly eligibilityService = this.performGetRequest;
  readonly initService = this.performPostRequest;
  readonly updateService = this.performPutRequest;
  readonly mapService = this.performGetRequest;
}

/** Each serves one name with one request. */
abstract class AddressService extends BaseService {
  /**
   * Field initialisers run after super() returns, so the configuration has been handed to the base
   * class before the base URL is read.
   */
  protected readonly repository = new AddressRepository(this.getBaseUrl());

  constructor(
    apiConfig: PackageApiConfig,
    protected readonly name: string,
  ) {
    super(apiConfig, DefaultApiConfig);
  }

  protected abstract send(payload: unknown, pathParams?: PathParams): Promise<NetworkResponse>;

  async execute(service: string, payload?: unknown, pathParams?: PathParams): Promise<unknown> {
    // Thrown inside an async method, so the caller sees a rejected promise and no request goes
    // out.
    if (service !== this.name) throw unregisteredService(service, 'CreateService');
    return (await this.send(payload, pathParams)).data;
  }
}

class EligibilityService extends AddressService {
  /**
   * A GET request carries no body, so the payload is dropped and the path parameters alone shape
   * the request.
   */
  protected send(_payload: unknown, pathParams?: PathParams) {
    return this.repository.eligibilityService(this.getSubUrl(this.name, pathParams));
  }
}

class InitService extends AddressService {
  protected send(payload: unknown, pathParams?: PathParams) {
    return this.repository.initService(this.getSubUrl(this.name, pathParams), payload);
  }
}

class UpdateService extends AddressService {
  protected async send(payload: unknown, pathParams?: PathParams) {
    // Comes before the request, so a payload that makes it throw is not sent.
    this.validateRequestPayload(payload);
    const response = await this.repository.updateService(this.getSubUrl(this.name, pathParams), payload);
    // The server also refuses with status 200.
    if (ownEntry(response.data, 'success') === false) throw response;
    return response;
  }
}

/**
 * Unlike its siblings it ignores path parameters and builds them from the payload: { lat: 12.97,
 * long: 77.59 } ends as latitude=12.97&longitude=77.59. The names lat and long must match the
 * placeholders in the default path.
 */
class MapService extends AddressService {
  /** The point comes as the payload. */
  protected send(point: unknown) {
    const coordinate = (name: string) => {
      const value = ownEntry(point, name);
      return isNull(value) ? undefined : String(value);
    };
    return this.repository.mapService(
      this.getSubUrl(this.name, { lat: coordinate('lat'), long: coordinate('long') }),
    );
  }
}

export const addressServices = (apiConfig: PackageApiConfig): ServiceFactory => {
  const { ELIGIBILITY_SERVICE, INIT_SERVICE, UPDATE_SERVICE, MAP } = ADDRESS_SERVICES;
  // Each key must equal the name given to its service, or execute rejects the call as
  // unregistered.
  return new ServiceFactory({
    [ELIGIBILITY_SERVICE]: new EligibilityService(apiConfig, ELIGIBILITY_SERVICE),
    [INIT_SERVICE]: new InitService(apiConfig, INIT_SERVICE),
    [UPDATE_SERVICE]: new UpdateService(apiConfig, UPDATE_SERVICE),
    [MAP]: new MapService(apiConfig, MAP),
  });
};
