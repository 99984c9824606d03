import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import { readText } from '../../../utils/read';
import { BadgeDataProvider } from './BadgeDataProvider';
import { convertAppversionToNumber, getVisibleTiles } from './getVisibleTiles';
import { SOSWidget, SosWidgetProviderImpl } from './SOSWidget';

const REMINDERS = 'POST apis/holvern/v1/task/search';

test.each([
  ['3.9.9', '3.10.0'],
  ['3.10.0', '4.0.0'],
  ['3.4.8', '3.4.9'],
  ['', '0.0.1'],
  [undefined, '1'],
])('version %s is below %s', (lower, higher) => {
  expect(convertAppversionToNumber(lower)).toBeLessThan(convertAppversionToNumber(higher));
});

test.each<[string, object, string[], string[]]>([
  [
    'Start With',
    { businessUnit: 'NKA' },
    ['edc_access', 'user_onboarding_access', 'taskListingIcon_access'],
    ['Task Listing', 'POS \nDevice', 'Inventory', 'User Onboarding', 'Access Hotspot'],
  ],
  ['Start With', { businessUnit: 'OTHER' }, ['edc_access'], ['Inventory', 'Access Hotspot']],
  [
    'Quick Links',
    {},
    ['fetch_incentive_access'],
    ['Sector Performance', 'Gate Meeting', "Today's Reminders", 'My Incentives'],
  ],
])('%s for an agent %j with %j', (title, agent, permissions, expected) => {
  UserContext.getInstance().setUserInfo({ ...agent });
  UserContext.getInstance().setRolePermissions(permissions);
  expect(getVisibleTiles(title).map((tile) => readText(tile, 'title'))).toEqual(expected);
});

describe('a badge', () => {
  let text = '';
  const badge = new BadgeDataProvider(
    AppStore.dispatch,
    (next) => {
      text = next;
    },
    new ScreenLife(),
  );
  const count = async (target: string, value = '') => {
    await badge.handleBadgeCount(target, value);
    return text;
  };

  beforeEach(() => {
    text = 'as before';
  });

  test('counts the reminders of today and hands those ahead to the phone', async () => {
    const inAnHour = Date.now() + 3_600_000;
    remote.answer(REMINDERS, {
      success: true,
      data: {
        taskCount: 2,
        taskList: [
          { taskInstanceId: 'T1', description: 'Visit', resheduledAt: inAnHour, taskStatus: 'STARTED' },
          { taskInstanceId: 'T2', resheduledAt: 1 },
          { taskInstanceId: 'T3' },
        ],
      },
    });
    expect(await count('TASK_REMINDER')).toBe('2');
    expect(remote.calls('TaskReminder.syncAllReminders')).toEqual([
      [[{ taskId: 'T1', taskDesc: 'Visit', time: inAnHour, taskState: 'STARTED' }]],
    ]);
    expect(remote.lastRequest(REMINDERS)?.body).toMatchObject({
      pageNo: 1,
      pageSize: 15,
      taskSearchRequestType: 'ASSIGNED_VIEW',
      sorter: 'RESCHEDULE',
      needScheduledTasks: true,
      endDate: new Date().setHours(23, 59, 59, 999),
    });
  });

  test('keeps what it said when the reminders cannot be counted', async () => {
    remote.failEmpty(REMINDERS);
    expect(await count('TASK_REMINDER')).toBe('as before');
    remote.answer(REMINDERS, { success: true, data: { taskCount: 0 } });
    expect(await count('TASK_REMINDER')).toBe('0');
  });

  test('does not go back to an older count that comes late', async () => {
    const held = remote.hold(REMINDERS);
    const older = count('TASK_REMINDER');
    remote.answer(REMINDERS, { success: true, data: { taskCount: 1 } });
    expect(await count('TASK_REMINDER')).toBe('1');
    held.answer({ success: true, data: { taskCount: 2 } });
    expect(await older).toBe('1');

    let finish: (status: object) => void = () => {};
    remote.answerCall('Trelvin.getTrainingStatus', () => new Promise((resolve) => (finish = resolve)));
    const olderCourses = count('LMS_TRELVIN');
    await new Promise(setImmediate);
    remote.answerCall('Trelvin.getTrainingStatus', async () => ({ allPendingCourseCount: 3 }));
    expect(await count('LMS_TRELVIN')).toBe('3');
    finish({ allPendingCourseCount: 4 });
    expect(await olderCourses).toBe('3');
  });

  test.each([
    ['3 pending', async () => ({ allPendingCourseCount: 3 }), '3'],
    ['none pending', async () => ({ allPendingCourseCount: 0 }), 'new'],
    ['no number', async () => ({}), 'as before'],
    ['a failure', () => Promise.reject(new Error('host')), 'as before'],
  ])('of courses with %s', async (_case, status, expected) => {
    remote.answerCall('Trelvin.getTrainingStatus', status);
    expect(await count('LMS_TRELVIN')).toBe(expected);
  });

  test('may have a text of its own', async () => {
    expect(await count('VALUE', 'New')).toBe('New');
    expect(await count('SOMETHING_ELSE')).toBe('New');
  });
});

test('an alarm is raised only after a question', async () => {
  await renderScreen(<SOSWidget />);
  const sosScreens = () => openRoutes().filter(({ name }) => name === 'Sos').length;

  await press('Need help?');
  screen.getByText(/initiate the SOS protocol/);
  await press('No');
  expect(screen.queryByText(/initiate the SOS protocol/)).toBeNull();
  expect(sosScreens()).toBe(0);

  await act(async () => new SosWidgetProviderImpl().onSOSClicked());
  await press('Yes');
  expect(sosScreens()).toBe(1);
  expect(remote.events('HOMEPAGE_OPEN_SOS')).toHaveLength(1);
});
