import { encodeValue } from '../../../net/apiPath';
import { deepMerge, isNull, ownEntry } from '../../../utils/object';
import { interpolateUrl } from './interpolateUrl';

export interface ServiceConfig {
  /** Relative to the base URL, with "{name}" for each path parameter. */
  subUrl?: string | null;
  /** Milliseconds that a long poll waits. */
  expiryTime?: number | null;
}

export type ServicesConfig = Readonly<Record<string, ServiceConfig | undefined>>;

export interface PackageApiConfig {
  /** Chooses the built-in defaults; no server sees it. */
  tenant: string;
  baseUrl?: string | null;
  /** Laid over the tenant's defaults. */
  servicesConfig?: ServicesConfig | null;
}

export type ApiDefaults = Readonly<
  Record<string, { tenant: string; baseUrl: string; servicesConfig: ServicesConfig }>
>;

export type PathParams = Readonly<Record<string, string | number | null | undefined>>;

/** Every tenant of a package starts from the same paths, and must be given a base URL. */
export const apiDefaultsFor = (tenants: readonly string[], servicesConfig: ServicesConfig): ApiDefaults =>
  Object.fromEntries(tenants.map((tenant) => [tenant, { tenant, baseUrl: '', servicesConfig }]));

export const unregisteredService = (service: string, serviceClass: string): Error =>
  new Error(`No Api service is registered for ${service} in ${serviceClass}!`);

/** Turns a service's name into one request, at the path that the host or the tenant's defaults give. */
export abstract class BaseService {
  readonly tenant: string;
  private readonly baseUrl: string;
  private readonly servicesConfig: ServicesConfig;

  constructor({ tenant, baseUrl, servicesConfig }: PackageApiConfig, apiDefaults: ApiDefaults) {
    const defaults = ownEntry(apiDefaults, tenant);
    if (!defaults) throw new Error(`There is no API configuration for the tenant ${tenant}!`);
    this.tenant = tenant;
    this.baseUrl = baseUrl ?? defaults.baseUrl;
    this.servicesConfig = deepMerge(defaults.servicesConfig, servicesConfig);
  }

  /** Resolves with the whole body of the answer; rejects with the response of a request that failed. */
  abstract execute(service: string, payload?: unknown, pathParams?: PathParams): Promise<unknown>;

  getBaseUrl(): string {
    return this.baseUrl;
  }

  getServiceConfig(service: string): ServiceConfig | undefined {
    return ownEntry(this.servicesConfig, service);
  }

  /** Ids can come from outside: each stays within its step of the path. */
  getSubUrl(service: string, pathParams: PathParams = {}): string {
    const encoded = Object.entries(pathParams).flatMap(([name, value]) =>
      isNull(value) ? [] : [[name, encodeValue(value)]],
    );
    return interpolateUrl(this.getServiceConfig(service)?.subUrl ?? '', Object.fromEntries(encoded));
  }

  validateRequestPayload(payload: unknown): void {
    if (isNull(payload)) throw new Error('Request Payload can not be null or undefined!');
  }
}

/** The services of one framework object, by name. */
export class ServiceFactory {
  constructor(private readonly services: Readonly<Record<string, BaseService>>) {}

  getService(name: string): BaseService {
    const service = ownEntry(this.services, name);
    if (!service) throw new Error(`Unsupported Service: ${name}`);
    return service;
  }
}
