import { GenericNetworkBuilder } from './GenericNetworkBuilder';
import type { HookRegistryInterface, MiddlewareInterface, PluginInterface } from './types';

export interface RestClientSettings {
  plugin: PluginInterface;
  baseUrl: string;
  hookRegistry?: HookRegistryInterface;
  debug: boolean;
  middleware?: MiddlewareInterface;
  /** An unsuccessful response fails the request instead of completing it. */
  failureInCatch: boolean;
}

/** A REST client over the host: what its requests go through. */
export class RestClientFramework implements RestClientSettings {
  readonly plugin: PluginInterface;
  readonly baseUrl: string;
  readonly hookRegistry?: HookRegistryInterface;
  readonly debug: boolean;
  readonly middleware?: MiddlewareInterface;
  readonly failureInCatch: boolean;

  constructor(settings: RestClientSettings) {
    this.plugin = settings.plugin;
    this.baseUrl = settings.baseUrl;
    this.hookRegistry = settings.hookRegistry;
    this.debug = settings.debug;
    this.middleware = settings.middleware;
    this.failureInCatch = settings.failureInCatch;
  }

  networkRequestBuilder(): GenericNetworkBuilder {
    return new GenericNetworkBuilder(this);
  }
}

export class RestClientBuilder {
  private settings: Omit<RestClientSettings, 'plugin'> & { plugin?: PluginInterface } = {
    baseUrl: '',
    debug: false,
    failureInCatch: true,
  };

  plugin(plugin: PluginInterface): this {
    this.settings.plugin = plugin;
    return this;
  }

  baseUrl(baseUrl: string): this {
    this.settings.baseUrl = baseUrl;
    return this;
  }

  debug(debug: boolean): this {
    this.settings.debug = debug;
    return this;
  }

  failureIncatch(failureInCatch: boolean): this {
    this.settings.failureInCatch = failureInCatch;
    return this;
  }

  hookRegistry(hookRegistry: HookRegistryInterface): this {
    this.settings.hookRegistry = hookRegistry;
    return this;
  }

  applyMiddleware(middleware: MiddlewareInterface): this {
    this.settings.middleware = middleware;
    return this;
  }

  build(): RestClientFramework {
    const { plugin, ...settings } = this.settings;
    if (!plugin) {
      throw new Error('Plugin cannot be null');
    }
    return new RestClientFramework({ ...settings, plugin });
  }
}
