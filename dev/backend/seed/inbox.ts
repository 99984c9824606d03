/*
 * Returns an inbox without messages, whatever time is passed in.
 */
import type { InboxMessage } from '../../host/HostState';

export const sampleInbox = (_now: number): InboxMessage[] => [];
