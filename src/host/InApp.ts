/*
 * Binds the host's `InApp` module; the message list arrives as text, not as objects.
 */
import { hostModule } from './hostModule';

interface InAppModule {
  getMessageList(query: unknown): Promise<string>;
  updateStateForMessages(messages: unknown, state: 'READ' | 'UNREAD' | 'DISMISSED'): Promise<unknown>;
}

export const InApp = hostModule<InAppModule>('InApp');
