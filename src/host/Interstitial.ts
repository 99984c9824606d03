/*
 * Binds the host's `Interstitial` module: its event name, its listener switches and its message
 * calls.
 */
import { hostModule } from './hostModule';

interface InterstitialModule {
  readonly INTERSTITIAL_EVENT: string;
  sync(): void;
  registerMessageListener(): void;
  unregisterMessageListener(): void;
  getUnreadMessages(): Promise<string>;
  markMessageSeen(message: unknown): void;
  markMessagePosted(message: unknown): void;
  markMessageDismissed(message: unknown): void;
  markMessageAcknowledged(message: unknown): void;
  markCategoryPosted(category: unknown): void;
}

/**
 * Without this value, a host that publishes no event name would make the read yield a throwing
 * function instead of a string.
 */
export const Interstitial = hostModule<InterstitialModule>('Interstitial', {
  INTERSTITIAL_EVENT: 'INTERSTITIAL_EVENT',
});
