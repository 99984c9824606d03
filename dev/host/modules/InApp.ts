/*
 * Has no messages to give: the list is an empty JSON array.
 */
import type { InApp as Binding } from '../../../src/host/InApp';

export const InApp = (): typeof Binding => ({
  getMessageList: async () => '[]',
  async updateStateForMessages() {},
});
