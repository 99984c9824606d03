/*
 * Gives the app its environment and version as constants, read once when the module is created.
 */
import type { AppInfo as Binding } from '../../../src/host/AppInfo';
import type { HostState } from '../HostState';

export const AppInfo = (host: HostState): typeof Binding => ({
  ENV: host.facts.env,
  APP_VERSION: host.facts.appVersion,
  BUNDLE_CONFIG_NAME: 'zub-app-bundle',
});
