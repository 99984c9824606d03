/*
 * Connects the app to the host's interstitial messages: events reach the callback given at
 * construction, unread messages are fetched and prepared on request, and what becomes of a message
 * or category is reported back to the host.
 */
import { Interstitial } from '../../host/Interstitial';
import { Event } from '../../utils/Event';
import { CTAHelper, type InterstitialMessageModel, parseMessages } from './hostMessages';

export const InterstitialTemplates = { RN_INTERSTITIAL: 'RN_INTERSTITIAL' } as const;

export const InterstitialTypeEnums = {
  FULL_PAGE_BLOCKING: 'FULL_PAGE_BLOCKING',
  PARTIAL_BLOCKING: 'PARTIAL_BLOCKING',
  BOTTOM_SHEET: 'BOTTOM_SHEET',
} as const;

export class InterstitialBridgeHelper {
  readonly event: Event;

  constructor(onInterstitialEvent: (body: unknown) => void) {
    // The event is tied to this callback for the life of the helper. It is public, so its owner
    // can work with it directly.
    this.event = new Event(Interstitial, Interstitial.INTERSTITIAL_EVENT, onInterstitialEvent);
  }

  sync(): void {
    Interstitial.sync();
  }

  /**
   * Neither the constructor nor sync does this: the owner registers, and ends it with
   * unregisterMessageListener.
   */
  registerMessageListener(): void {
    Interstitial.registerMessageListener();
  }

  /**
   * Reading does not mark anything as seen; that takes a separate call to markMessageSeen.
   */
  async getUnreadMessages(): Promise<InterstitialMessageModel[]> {
    const messages = parseMessages<InterstitialMessageModel>(await Interstitial.getUnreadMessages());
    // Adds the buttons to each message's own data, so the parsed list itself is returned.
    messages.forEach(CTAHelper.injectCtaIntoTemplateData);
    return messages;
  }

  markMessageSeen(message: unknown): void {
    Interstitial.markMessageSeen(message);
  }

  markMessagePosted(message: unknown): void {
    Interstitial.markMessagePosted(message);
  }

  markCategoryPosted(category: unknown): void {
    Interstitial.markCategoryPosted(category);
  }

  markMessageDismissed(message: unknown): void {
    Interstitial.markMessageDismissed(message);
  }

  markMessageAcknowledged(message: unknown): void {
    Interstitial.markMessageAcknowledged(message);
  }

  unregisterMessageListener(): void {
    Interstitial.unregisterMessageListener();
  }
}
