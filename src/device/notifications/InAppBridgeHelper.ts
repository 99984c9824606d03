/*
 * Fetches in-app messages from the host, prepares their buttons for the router and passes state
 * changes back.
 */
import { InApp } from '../../host/InApp';
import { CTAHelper, type InAppMessageModel, parseMessages } from './hostMessages';

export const InAppBridgeHelper = {
  READ: 'READ',
  UNREAD: 'UNREAD',
  DISMISSED: 'DISMISSED',

  async getMessageList(query: unknown): Promise<InAppMessageModel[]> {
    const messages = parseMessages<InAppMessageModel>(await InApp.getMessageList(query));
    // Changes the messages in place. One that can't be read is reported and left as it is, without
    // stopping the rest.
    messages.forEach(CTAHelper.injectCtaIntoTemplateData);
    return messages;
  },

  updateStateForMessages: (messages: unknown, state: 'READ' | 'UNREAD' | 'DISMISSED'): Promise<unknown> =>
    InApp.updateStateForMessages(messages, state),
} as const;
