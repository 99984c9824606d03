/*
 * Has no unread messages to give, only an empty JSON array, and keeps nothing of what is
 * registered or marked.
 */
import type { Interstitial as Binding } from '../../../src/host/Interstitial';

export const Interstitial = (): typeof Binding => ({
  INTERSTITIAL_EVENT: 'INTERSTITIAL_EVENT',
  sync() {},
  registerMessageListener() {},
  unregisterMessageListener() {},
  getUnreadMessages: async () => '[]',
  markMessageSeen() {},
  markMessagePosted() {},
  markMessageDismissed() {},
  markMessageAcknowledged() {},
  markCategoryPosted() {},
});
