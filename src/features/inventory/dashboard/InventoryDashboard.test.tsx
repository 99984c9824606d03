/*
 * Drives the inventory dashboard through a simulated backend and checks what the agent sees, which
 * routes are open and what is requested or logged. Most cases follow one order: set the backend's
 * answers, open the dashboard, act, then compare. The answers have to come first, because the
 * widgets load as the dashboard opens. Cases about the widgets use `openDashboardWithoutAudit`, so
 * that the audit pop-up doesn't stand in their way.
 */
import { screen } from '@testing-library/react-native';
import { AGENT, MANAGER } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import { deliverSettings } from '../../../../test/deliverSettings';
import {
  followLink,
  openDashboardWithoutAudit,
  openInventory,
  PELMGARD,
  REFUSED,
} from '../../../../test/inventoryFlow';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { pressBack, settle, tap, tapLabel, topRouteName } from '../../../../test/steps';
import { ImsConfig } from '../../../config/families/inventoryDashboard/ImsConfig';

// Fake timers are set up before each case and real ones restored after it, so no case leaves its
// clock to the next.
beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const POP_UP = 'Complete your inventory audit';
/**
 * These two keys name a method and a path, and serve both to set an answer and to look up the
 * requests made.
 */
const STATS = `GET ${PELMGARD}/v1/agent/asset/stats`;
const PENDING = `GET ${PELMGARD}/v1/zub/transfer/fetch/pending`;
const FLOW_OFF = 'Inventory on the outside warehouse page';

test('the audit pop-up can be put off, and comes again with a reload', async () => {
  await openInventory('InventoryDashboard');
  await tapLabel('Close');
  expect(screen.queryByText(POP_UP)).toBeNull();

  await followLink('InventoryDashboard', { agentId: MANAGER });
  screen.getByText(POP_UP);
  // Two entries show that the link loaded the dashboard again. Both carry the signed-in agent,
  // although the link named the manager.
  expect(remote.requests(STATS).map(({ query }) => query.agentId)).toEqual([AGENT, AGENT]);
});

test('the widgets report their figures, and nothing to the crash log', async () => {
  remote.answer(`GET ${PELMGARD}/v1/agent/team/overview`, {
    success: true,
    data: { activeAgents: 3, inactiveAgents: 0 },
  });
  remote.answer(PENDING, {
    success: true,
    response: { receivedTransferRequests: [{ transferRequestId: 'TR1' }] },
  });
  await openDashboardWithoutAudit();
  await tap('Active Agents');

  const events = [
    'MY_INVENTORY_SUCCESS',
    'TEAM_OVERVIEW_SUCCESS',
    'REQUEST_RECEIVED_SENT_REQUESTS',
    'TEAM_LIST_SUCCESS',
  ];
  // Takes the first event of each name, in the order of `events`. A name that was never reported
  // gives undefined and fails the match. The transfer requests are expected as JSON text, not as
  // arrays.
  expect(events.map((name) => remote.events(name)[0]?.data)).toMatchObject([
    { assetsStatList: 3 },
    { activeAgent: 3, inactiveAgents: 0 },
    { receivedTransferRequests: '[{"transferRequestId":"TR1"}]', sentTransferRequests: '[]' },
    { agentSummaryList: '' },
  ]);
  expect(remote.calls('ExceptionLogger.captureException')).toEqual([]);
});

test('a blocking pop-up has no cross, but the back key leaves the dashboard', async () => {
  await openInventory('InventoryDashboard', {}, 'Inventory audit cannot be put off');
  screen.getByText(POP_UP);
  // `queryByLabelText` returns null where `getByLabelText` would throw, which is what lets a test
  // assert that something is absent.
  expect(screen.queryByLabelText('Close')).toBeNull();
  await pressBack();
  expect(openRouteNames()).toEqual([START]);
});

test('a failed audit check shows the dashboard without a word', async () => {
  remote.fail(`GET ${PELMGARD}/v1/ownership/claims/pending/summary`);
  await openInventory('InventoryDashboard');
  screen.getByText('My Inventory');
  // Compares both in one array, so a failure shows the pop-up and the toasts side by side.
  expect([screen.queryByText(POP_UP), remote.toasts()]).toEqual([null, []]);
});

test('a flow that is switched off meanwhile takes the dashboard’s place only once the agent is back', async () => {
  await openDashboardWithoutAudit();
  await tap('Receive Inventory');
  // The new settings arrive while Receive Inventory covers the dashboard. The stack has to stay as
  // it is until the back key uncovers the dashboard, and only then does `WMSAuth` replace it.
  await settle(() => deliverSettings(FLOW_OFF));
  expect(openRouteNames()).toEqual([START, 'InventoryDashboard', 'ReceiveInventory']);
  await pressBack();
  expect(openRouteNames()).toEqual([START, 'WMSAuth']);
});

// Each row pairs a request with a text that appears only once that request has succeeded.
test.each([
  [STATS, 'Sim Card'],
  [PENDING, '2 requests pending'],
])('a widget whose %s is refused says so, and loads again', async (request, loaded) => {
  remote.answer(request, REFUSED);
  await openDashboardWithoutAudit();
  screen.getByText('Not today');
  // Must come before the tap on Retry, or the second load would be refused like the first.
  remote.restore(request);
  await tapLabel('Retry');
  screen.getByText(loaded);
});

test.each([
  [{ activeAgents: 0, inactiveAgents: 4 }, ['Inactive Agents']],
  [{ activeAgents: 3, inactiveAgents: 0 }, ['Active Agents']],
  [{ activeAgents: 0, inactiveAgents: 0 }, []],
])('a team of %j shows the cards %j', async (data, cards) => {
  remote.answer(`GET ${PELMGARD}/v1/agent/team/overview`, { success: true, data });
  await openDashboardWithoutAudit();
  // The pattern leaves out the first letters so that it matches both "Active Agents" and "Inactive
  // Agents".
  expect(screen.queryAllByText(/ctive Agents$/).map(({ props }) => props.children)).toEqual(cards);
  // The heading is counted against the cards: one card expects one heading, and a team of 0 and 0
  // expects neither.
  expect(screen.queryAllByText('Team Overview')).toHaveLength(cards.length);
});

// Of the three names in the layout, `missing` has no entry and `odd` has an unknown type, so only
// `tiles` is drawn. Its divider `BOTH` accounts for the two bands. The tile names one route
// directly and another in its payload, and the tap has to open the payload's.
test('the layout skips what it doesn’t know, and a tile’s payload wins over its route', async () => {
  const tile = {
    text: 'Go',
    routeName: 'AuditInventory',
    deeplinkPayload: { nav: { key: 'ReceiveInventory' } },
  };
  await openDashboardWithoutAudit();
  const config = {
    pelmgardFlowEnabled: true,
    ImsLayout: ['missing', 'odd', 'tiles'],
    odd: { type: 'ODD' },
    tiles: { type: 'DYNAMIC_ICON', configKey: 'all', divider: 'BOTH' },
    all: { data: [tile] },
  };
  // Publishes straight to the observable, so the open dashboard takes up the new layout without
  // being opened again.
  await settle(() => ImsConfig.clazz.getInstance().getImsConfigObservable().setTo(config));
  expect(screen.getAllByTestId('band')).toHaveLength(2);
  await tap('Go');
  expect(topRouteName()).toBe('ReceiveInventory');
  expect(remote.events('WIDGET_UNDEFINED_EVENT')).toHaveLength(1);
});

// Screens that belong to the middle of a flow can't be entered from a link; each of these has to
// end on the dashboard.
test.each([
  'RecieveInventoryScan',
  'ReceiveInventoryForm',
  'ReviewInventory',
  'FullScreenMessage',
  'ScanDeviceQR',
  'DeviceIDForm',
  'DeleteAssetConfirmation',
])('a link to %s opens the dashboard, for the signed-in agent', async (route) => {
  // Starts from another inventory screen, so finding the dashboard on top proves that the link led
  // there.
  await openInventory('RequestSentList');
  await followLink(route, { agentId: MANAGER, assetType: 'EDC' });
  expect(topRouteName()).toBe('InventoryDashboard');
  // The last stats request has to carry the signed-in agent's id, not the one in the link.
  expect(remote.lastRequest(STATS)?.query.agentId).toBe(AGENT);
});
