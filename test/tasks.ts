import { act, screen } from '@testing-library/react-native';
import { FlatList } from 'react-native';
import { taskRecord } from '../dev/backend/topics/tasks/taskRecords';
import { AGENT } from '../dev/backend/world/people';
import type { Task } from '../dev/backend/world/tasks';
import { newTask } from '../dev/backend/world/tasks';
import { remote } from '../dev/host/remoteControl';
import { UserContext } from '../src/context/UserContext';
import type { TaskInstance } from '../src/features/tasks/shared/taskRecords';
import { NavigationHelper } from '../src/routing/NavigationHelper';
import { fetchUserInfo } from '../src/session/SessionActions';
import { emptyAgentStores } from '../src/utils/agentStore';
import { renderScreen, START } from './renderScreen';
import { settle } from './steps';

export const TASK_API = 'apis/holvern/v1/task';

/** For a file of tests that walk the app's own routes as the sample agent, on a clock that they move. */
export function withTaskScreens(): void {
  beforeEach(async () => {
    jest.useFakeTimers();
    emptyAgentStores();
    await fetchUserInfo(AGENT);
    UserContext.getInstance().setRolePermissions(remote.world().person(AGENT).permissions);
  });
  afterEach(() => {
    jest.clearAllTimers();
    jest.useRealTimers();
  });
}

/** Beneath it stands an empty page in the dashboard's place. */
export async function open(route: string, params: object = {}): Promise<void> {
  await renderScreen({ route, params, beneath: [START] });
  await settle();
}

export async function navigate(route: string, params: object = {}): Promise<void> {
  await act(async () => NavigationHelper.navigate(route, params));
  await settle();
}

export const shows = (text: string | RegExp): boolean => screen.queryAllByText(text).length > 0;

export const bodies = (path: string): unknown[] =>
  remote.requests(`${TASK_API}/${path}`).map(({ body }) => body);

const cardList = () =>
  screen.UNSAFE_getAllByType(FlatList).findLast(({ props }) => props.onMomentumScrollBegin)?.props;

/** All tasks of the card list, the rows that are not drawn included. */
export const listedTasks = (): TaskInstance[] => cardList()?.data ?? [];

export async function reachEnd({ byScrolling = true } = {}): Promise<void> {
  await act(async () => {
    if (byScrolling) cardList()?.onMomentumScrollBegin();
    cardList()?.onEndReached();
  });
  await settle();
}

/** The record by which a card opens the store's tasks. */
export const entityOf = (storeId: string) => taskRecord(remote.world(), newTask(storeId, 0)).entityMeta;

/** Takes the place of the store's sample tasks: T1, T2 and so on, each a store audit unless it says otherwise. */
export function giveTasks(storeId: string, ...changes: Partial<Task>[]): void {
  const { tasks } = remote.world();
  const added = changes.map((change, index) =>
    newTask(storeId, 1, { taskInstanceId: `T${index + 1}`, description: `Task ${index + 1}`, ...change }),
  );
  tasks.splice(0, tasks.length, ...tasks.filter((task) => task.storeId !== storeId), ...added);
}
