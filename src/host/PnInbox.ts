import { hostModule } from './hostModule';

interface PnInboxModule {
  readonly INBOX_EVENT: string;
  initInbox(): void;
  markSeenForInbox(): void;
  getUnReadCount(): Promise<number>;
  getReadCount(): Promise<number>;
  /** JSON text of the list of messages. */
  getMessageList(limit: number, offset: number): Promise<string>;
  /** "" when the message has no grouping key. */
  deleteInboxItem(id: unknown, groupingKey: string): Promise<unknown>;
  startReverseSync(): Promise<unknown>;
  cancel(): void;
}

export const PnInbox = hostModule<PnInboxModule>('PnInbox', { INBOX_EVENT: 'INBOX_EVENT' });
