import { Interstitial } from '../../host/Interstitial';
import { Event } from '../../utils/Event';
import { CTAHelper } from './CTAHelper';
import type { InterstitialMessageModel } from './InterstitialMessageModel';
import { parseMessages } from './parseMessages';

export class InterstitialBridgeHelper {
  readonly event: Event;

  constructor(onInterstitialEvent: (body: unknown) => void) {
    this.event = new Event(Interstitial, Interstitial.INTERSTITIAL_EVENT, onInterstitialEvent);
  }

  sync(): void {
    Interstitial.sync();
  }

  registerMessageListener(): void {
    Interstitial.registerMessageListener();
  }

  async getUnreadMessages(): Promise<InterstitialMessageModel[]> {
    const messages = parseMessages<InterstitialMessageModel>(await Interstitial.getUnreadMessages());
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
