/*
 * Binds the host's `InAppConfigBridge` module; `updateBundle` gives its caller nothing to wait
 * for.
 */
import { hostModule } from './hostModule';

interface InAppConfigBridgeModule {
  getBundleConfigVersion(name: string): Promise<string>;
  updateBundle(): void;
}

export const InAppConfigBridge = hostModule<InAppConfigBridgeModule>('InAppConfigBridge');
