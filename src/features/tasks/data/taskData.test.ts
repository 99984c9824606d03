/*
 * Pins down the rules that the task filters, step actions and reminders follow, mostly by calling
 * their builders directly with small inputs. The walk through the tasks runs on a store of its
 * own. The last test sends a real request through PointAndTaskDataSource and looks at the path the
 * remote has recorded. Dates are built in local time, as the code under test reads them.
 */
import { remote } from '../../../../dev/host/remoteControl';
import { TASK_API } from '../../../../test/tasks';
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { AppTheme } from '../../../uikit/theme/AppTheme';
import { actionMetaToPayload } from '../shared/actionMetaToPayload';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { readTask } from '../shared/readTaskRecords';
import { TasksDataStore } from '../shared/TasksDataStore';
import {
  appendFilter,
  defaultTaskFilter,
  filterReqBuilder,
  getDateFilter,
  getTotalFilters,
  replaceKeysWithDisplayText,
} from './taskFilters';
import { getReminderWidgetInfo } from './taskReminders';

describe('filters', () => {
  const state = (value: string) => ({ value, filterType: 'EQUALS', fieldName: 'task_state' });

  // One key and a list of keys give the same kind of OR group. ODD is no option, so it drops out,
  // yet its group still goes out empty; zone and sorter match no built-in group and leave nothing.
  it.each<[FilterSelection, object[]]>([
    [{ task_state: 'COMPLETED' }, [{ filterType: 'OR', filters: [state('COMPLETED')] }]],
    [
      { task_state: ['STARTED', 'ODD', 'BOUNDED_ASSIGNED'] },
      [{ filterType: 'OR', filters: [state('STARTED'), state('BOUNDED_ASSIGNED')] }],
    ],
    [{ task_state: 'ODD' }, [{ filterType: 'OR', filters: [] }]],
    [{ zone: 'X', sorter: 'LOCATION' }, []],
  ])('%j goes out by the built-in group while there is no other', (selection, filters) => {
    expect(filterReqBuilder(selection, [])).toEqual(filters);
  });

  // The old id filter goes, the state filter keeps its place and the new one is added at the end.
  // One value gives EQUALS with value, two give IN with values.
  it('replaces a field’s filters by one for its values', () => {
    const others = [{ fieldName: 'id', value: 'old' }, state('STARTED')];
    expect(appendFilter(others, 'id', ['A'])).toEqual([
      state('STARTED'),
      { filterType: 'EQUALS', fieldName: 'id', value: 'A' },
    ]);
    expect(appendFilter([], 'id', ['A', 'B'])).toEqual([
      { filterType: 'IN', fieldName: 'id', values: ['A', 'B'] },
    ]);
    // With no values the very same array comes back, hence toBe.
    expect(appendFilter(others, 'id', [])).toBe(others);
  });

  // The end is the midnight after the last day: 3 February gives 4 February 00:00, and 1 January
  // alone gives 2 January 00:00.
  it.each([
    ["01 Jan'24 - 03 Feb'24", new Date(2024, 1, 4)],
    ["01 Jan'24", new Date(2024, 0, 2)],
  ])('%s covers whole days', (range, end) => {
    expect(getDateFilter(range, "DD MMM'YY").map(({ value }) => value)).toEqual([
      new Date(2024, 0, 1).getTime(),
      end.getTime(),
    ]);
  });

  // Two states and one zone make 3, as the sorter is not counted, though it stays in the event.
  // Zone has no group here, so its key is only put in lower case.
  it('counts and names a selection for the events', () => {
    const selection = { task_state: ['A', 'B'], sorter: 'LOCATION', Zone: 'X' };
    expect(getTotalFilters(selection)).toBe(3);
    expect(replaceKeysWithDisplayText(selection, defaultTaskFilter)).toEqual({
      task_status: '["A","B"]',
      sorter: 'LOCATION',
      zone: 'X',
    });
  });
});

describe('step actions', () => {
  it('fill a copy of their params from task and entity, and keep the literal for a field that is not set', () => {
    // Frozen, so that a write to the given params would throw. The task's LEAD wins over ENTITY,
    // its null location gives way to the entity's, points of 0 leave the literal, and constructor
    // must not find an inherited property.
    const params = Object.freeze({
      storeId: 'storeId',
      kind: 'taskType',
      place: 'location',
      points: 'points',
      odd: 'constructor',
    });
    const entity = { storeId: 'S1', taskType: 'ENTITY', location: { lat: 1 } };
    expect(
      actionMetaToPayload(
        { key: 'store', params },
        entity,
        readTask({ taskType: 'LEAD', points: 0, location: null }),
      ),
    ).toEqual({
      route: 'StoreDetail',
      payload: {
        merchantInfo: {
          storeId: 'S1',
          kind: 'LEAD',
          place: { lat: 1 },
          points: 'points',
          odd: 'constructor',
        },
      },
    });
  });

  it('keep their params when no payload can be built of them', () => {
    const params = { redirection_data: '{broken' };
    expect(actionMetaToPayload({ key: 'pwweb', params })).toEqual({ route: 'WebView', payload: params });
  });
});

// The first task is open but counts as selected, so the walk skips two done ones and lands on
// index 3. The next call finds nothing, and the one after it gives index 3 again.
it('the next task is the first after the selected one that is not done, and the walk never wraps', () => {
  const store = new TasksDataStore();
  const taskList = ['SELF_ASSIGNED', 'COMPLETED', 'FINISHED', 'AVAILABLE'].map((taskStatus) =>
    readTask({ taskStatus }),
  );
  store.setTasksEntity({ entityMeta: {}, taskList, taskCount: 4 });
  expect([store.getNextTask(), store.getNextTask(), store.getNextTask()]).toEqual([
    taskList[3],
    undefined,
    taskList[3],
  ]);
});

// The moments lie around 10:30 on 5 February 2024, as months count from 0. The last is 5 January,
// which shows that an equal day number doesn't make it today.
it.each([
  [new Date(2024, 1, 5, 9), 'Reminder set for today: 10:30 AM', AppTheme.color.tag.alert],
  [new Date(2024, 1, 5, 11), 'Reminder Expired on today: 10:30 AM', AppTheme.color.tag.error],
  [new Date(2024, 1, 6), 'Reminder Expired on 5th Feb 2024', AppTheme.color.tag.error],
  [new Date(2024, 0, 5), 'Reminder set for 5th Feb 2024', AppTheme.color.main.secondary],
])('at %s a reminder reads "%s"', (now, text, textColor) => {
  const resheduledAt = new Date(2024, 1, 5, 10, 30).getTime();
  expect(getReminderWidgetInfo({ resheduledAt, serverTime: now.getTime(), theme: AppTheme })).toMatchObject({
    text,
    textColor,
  });
});

// The slashes and the question mark must arrive encoded, or the id would climb to another path or
// start a query.
it('an id from a link stays within its step of the path', async () => {
  await PointAndTaskDataSource.fetchTaskDetails('../leads/config?x');
  expect(remote.lastRequest()?.path).toBe(`${TASK_API}/taskDetails/..%2Fleads%2Fconfig%3Fx`);
});
