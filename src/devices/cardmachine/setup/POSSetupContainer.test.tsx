/*
 * Opens the setup screen above a start route and drives it through its texts, then checks what the
 * agent sees, which requests went out and which events were posted.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { sees } from '../../../../test/deviceFlow';
import { openRouteNames, renderScreen, START } from '../../../../test/renderScreen';
import { settle, tap } from '../../../../test/steps';
import { TasksDataStore } from '../../../features/tasks/shared/TasksDataStore';
import { emptyAgentStores } from '../../../utils/agentStore';

const VERIFY = 'apis/tms/v2/onboarding/:merchantId/:terminalId/integration/verify';

/**
 * Without a storeId no task entity is set, which is the undefined row of the table below.
 */
async function openFor(storeId?: string): Promise<void> {
  if (storeId) {
    const entityMeta = { storeId, merchantId: remote.world().store(storeId).merchantId };
    TasksDataStore.getInstance().setTasksEntity({ entityMeta, taskList: [], taskCount: 0 });
  }
  await renderScreen({ route: 'EDCSetupContainer', beneath: [START] });
  await settle();
}

async function verify(digits: string): Promise<void> {
  fireEvent.changeText(screen.getByPlaceholderText('Enter here'), digits);
  await tap('VERIFY');
}

beforeEach(() => {
  jest.useFakeTimers();
  // Otherwise a task entity from an earlier test could still be there for the undefined row.
  emptyAgentStores();
});
afterEach(() => jest.useRealTimers());

it('verifies each terminal by itself, and sends only four digits', async () => {
  await openFor(STORES.balaji);
  await tap('Setup POS 1');
  // Each entry breaks the rule in its own way: empty, too short, too long, and four characters
  // with a letter among them.
  for (const digits of ['', '123', '12345', '12a4']) await verify(digits);
  sees('Enter only last 4 digits of TXNID/RRN/UTR');
  expect(remote.requests(VERIFY)).toHaveLength(0);
  await verify('4321');
  sees('Transaction verified');
  expect(screen.queryByText('VERIFY')).toBeNull();

  await tap('Setup POS 2');
  await verify('1111');
  sees('No transaction ends in these digits');
  await tap('DONE');
  expect(remote.events('POS_DONE_TASK')).toHaveLength(1);
  // Two routes were opened, so one left means that DONE closed a screen.
  expect(openRouteNames()).toHaveLength(1);
});

it.each([
  [STORES.chai, 'All tasks are completed'],
  [undefined, 'Please open this task from the task list'],
])('has no list for the store %s', async (storeId, text) => {
  await openFor(storeId);
  sees(text);
  expect(screen.queryByText('DONE')).toBeNull();
});
