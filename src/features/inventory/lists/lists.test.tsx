/*
 * Runs the asset list and the team screens against a scripted backend. The tests hold, fail or
 * replace answers to force an order of events, then check the requests sent and what the screen
 * shows. Fake timers are in place for each test, and the team tests also sign in as the manager
 * first.
 */
import { screen } from '@testing-library/react-native';
import { AGENT, MANAGER, TEAM_LEAD } from '../../../../dev/backend/world/people';
import { remote } from '../../../../dev/host/remoteControl';
import {
  dragList,
  followLink,
  listLength,
  openDashboardWithoutAudit,
  openInventory,
  PELMGARD,
  REFUSED,
  reachListEnd,
} from '../../../../test/inventoryFlow';
import { pressBack, settle, tap } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const STATS = `GET ${PELMGARD}/v1/agent/asset/stats`;
const SPEAKERS = `GET ${PELMGARD}/v1/agent/asset/TONQUIL`;
const MACHINES = `GET ${PELMGARD}/v1/agent/asset/EDC`;
const TEAM = `GET ${PELMGARD}/v1/agent/team/list`;

/**
 * One entry for each request, in order, so a repeated offset reveals a retry or a needless load.
 */
const offsets = () => remote.requests(SPEAKERS).map(({ query }) => query.offset);

describe('the asset list', () => {
  const open = (params = {}) => openInventory('InventoryList', { assetType: 'TONQUIL', ...params });

  test('pages up to the type’s own total, even when the stats come last', async () => {
    // Holding the stats lets the first page set the total before they arrive.
    const stats = remote.hold(STATS);
    await open();
    await settle(() => stats.answer());
    // The type has 25 devices, so offsets 0, 10 and 20 suffice; the further rounds show that no
    // fourth request follows.
    for (let round = 0; round < 4; round += 1) await reachListEnd();
    expect([offsets(), listLength()]).toEqual([['0', '10', '20'], 25]);
  });

  test('an empty page ends the list before its total', async () => {
    await open();
    remote.answer(SPEAKERS, { success: true, data: { assetDetailList: [] } });
    // The first round gets the empty page at offset 10, which lowers the total to the 10 devices
    // present. The second must then ask for nothing.
    await reachListEnd();
    await reachListEnd();
    expect(offsets()).toEqual(['0', '10']);
  });

  test('a link that names no agent shows the own devices, not those of the open list', async () => {
    // The first link names another agent, so a leftover agentId would show up in the request for
    // the second.
    await open({ agentId: TEAM_LEAD });
    await followLink('InventoryList', { assetType: 'EDC' });
    expect(remote.lastRequest(MACHINES)?.query.agentId).toBe(AGENT);
  });

  test('RETRY of the first page brings the counts and the further pages too', async () => {
    remote.answer(SPEAKERS, REFUSED);
    await open();
    screen.getByText('Not today');
    remote.restore(SPEAKERS);
    await tap('RETRY');
    screen.getByText('Lost:1');

    // The second page fails at offset 10, and the drag asks for 10 again rather than skipping to
    // 20. Together with the two first-page requests this gives 0, 0, 10, 10 and 20 devices.
    remote.fail(SPEAKERS);
    await reachListEnd();
    remote.restore(SPEAKERS);
    await dragList();
    expect([offsets(), listLength()]).toEqual([['0', '0', '10', '10'], 20]);
  });

  test('a change of type waits for a running page, and its failure is shown as one', async () => {
    await open();
    // While this page is held, the tap on the other type is refused and sends no request.
    const page = remote.hold(SPEAKERS);
    await reachListEnd();
    await tap('EDC (1)');
    expect(remote.requests(MACHINES)).toEqual([]);
    await settle(() => page.answer());

    // This failure carries no message, so the default text has to appear.
    remote.failEmpty(MACHINES);
    await tap('EDC (1)');
    screen.getByText('Unable to fetch inventory details. Try again later.');
    remote.restore(MACHINES);
    await tap('RETRY');
    expect(listLength()).toBe(1);
  });

  test('a link’s values stay in their places of the address', async () => {
    await open({ assetType: '../team/list?', agentId: 'A&size=900' });
    // It is found by its offset, not by its path, since the path is what is being checked.
    const request = remote.requests().find(({ query }) => query.offset);
    expect(request?.path).toBe(`${PELMGARD}/v1/agent/asset/..%2Fteam%2Flist%3F`);
    expect(request?.query).toEqual({ agentId: 'A&size=900', size: '10', offset: '0' });
  });
});

describe('the team', () => {
  beforeEach(() => remote.signInAs('Manager'));

  test('each tab loads on its first visit and keeps its own answer', async () => {
    // Both tabs' requests are held, so their answers are outstanding together and a mix-up between
    // the tabs would show.
    const lists = remote.hold(TEAM);
    await openInventory('TeamOverviewTab', { activeAgent: false });
    expect(remote.requests(TEAM).map(({ query }) => query)).toEqual([
      { agentId: MANAGER, isActive: 'false' },
    ]);
    await settle(() => NavigationHelper.jumpTo('ActiveTeamOverviewList'));
    await settle(() => lists.answer());

    screen.getByText('Asha Nair (AGENT)');
    expect(screen.queryByText('Farhan Sheikh (AGENT)')).toBeNull();
    // The agents' names must stay out of the analytics event.
    expect(JSON.stringify(remote.events('TEAM_LIST_SUCCESS'))).not.toContain('Asha');
  });

  test('a manager walks down to an agent’s devices, while the dashboard keeps the manager’s', async () => {
    await openDashboardWithoutAudit();
    await tap('Active Agents', 'Asha Nair (AGENT)');
    await tap('25');
    expect(remote.lastRequest(SPEAKERS)?.query.agentId).toBe(AGENT);

    // Three steps lead back from the device list through the agent's detail and the team to the
    // dashboard.
    for (let step = 0; step < 3; step += 1) await pressBack();
    screen.getByText('My Inventory');
    expect(screen.queryByText('25')).toBeNull();
  });

  test('a link to another agent replaces the counts with the name', async () => {
    await openInventory('AgentInventoryDetail', { agentId: AGENT, agentName: 'Asha Nair' });
    // The second link gives no name, so the general title must replace the earlier one.
    await followLink('AgentInventoryDetail', { agentId: TEAM_LEAD });
    screen.getByText('Agent Detail');
    expect(screen.queryByText('25')).toBeNull();
  });
});
