/*
 * Reads the base URL once, when the module object is built.
 */
import type { URL_CONFIG as Binding } from '../../../src/host/UrlConfig';
import type { HostState } from '../HostState';

export const URL_CONFIG = (host: HostState): typeof Binding => ({ BASE_URL: host.facts.baseUrl });
