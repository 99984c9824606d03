/*
 * Assembles the inventory part of the backend: the asset and transfer answers, the sign-in for the
 * warehouse page, scannable codes, settings and switches. Both groups of answers get the same
 * world, so an approved transfer changes the holdings that the asset answers report.
 */
import { ImsDefaultConfig } from '../../../../src/config/families/inventoryDashboard/ImsDefaultConfig';
import { imageUrl } from '../../../../src/constants/deploymentSettings';
import { ok } from '../../answers';
import { WAREHOUSE_SIGN_IN } from '../../pages/warehousePage';
import type { Topic } from '../../types';
import { assetAnswers } from './assetAnswers';
import { ASSETS } from './assets';
import { approveSentRequest, transferAnswers } from './transfers';

/**
 * Added after the app's default actions in the settings below; the spread there builds a new list
 * and leaves the shared default as it is.
 */
const receiveTile = {
  id: 'receive-inventory',
  text: 'Receive Inventory',
  routeName: 'ReceiveInventory',
  eventType: 'RECEIVE_INVENTORY_ICON_CLICK',
  imageURL: imageUrl('/images/zub/inventory/96/96/receive.png'),
};

/**
 * The codes take their ids from ASSETS, which the asset table also uses, so a renamed id must
 * change there. The outside event stands in for the colleague, who otherwise has to approve under
 * their own agent id.
 */
export const inventoryTopic: Topic = {
  answers: (world) => ({
    ...assetAnswers(world),
    ...transferAnswers(world),
    'GET apis/meridel/v1/inventory/WAREHOUSE/auth': ({ agentId }) =>
      ok({ username: agentId, token: WAREHOUSE_SIGN_IN.password }),
  }),
  codes: {
    Inventory: {
      'Inventory: speaker due for audit': { barcode: ASSETS.dueForAudit },
      'Inventory: lost speaker': { barcode: ASSETS.lost },
      'Inventory: Arjun’s speaker': { barcode: ASSETS.colleaguesSpeaker },
      'Inventory: Arjun’s other speaker': { barcode: ASSETS.colleaguesOtherSpeaker },
      'Inventory: Arjun’s card machine': { barcode: ASSETS.colleaguesCardMachine },
    },
  },
  outside: { 'The colleague accepts the transfer': approveSentRequest },
  settings: {
    InventoryDashboardConfig: {
      pelmgardFlowEnabled: true,
      ImsLayout: [
        'ReqSentReceiveWidget',
        'InventoryActionWidgetConfig',
        'MyInventoryWidget',
        'TeamOverViewWidget',
      ],
      InventoryActionConfig: { data: [...ImsDefaultConfig.config.InventoryActionConfig.data, receiveTile] },
    },
    appConfig: { generalConfig: { VENDOR_META: { html: '<p>Signing in…</p>', key: WAREHOUSE_SIGN_IN.key } } },
  },
  switches: {
    'Inventory audit cannot be put off': { InventoryDashboardConfig: { blockingPopUpTypes: ['TONQUIL'] } },
    'Inventory on the outside warehouse page': { InventoryDashboardConfig: { pelmgardFlowEnabled: false } },
  },
};
