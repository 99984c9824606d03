/*
 * Runs the bridge helper against a controlled host and server, and checks what reaches the course
 * module, which toasts the agent reads and how often a token is requested. The token is shared
 * state, so it is cleared before each test.
 */
import { remote } from '../../../../dev/host/remoteControl';
import { TrelvinDataSourceHelper } from '../../../session/TrelvinDataSourceHelper';
import { getTotalTrelvinCourseCount } from './getTotalTrelvinCourseCount';
import { TrelvinBridgeHelper } from './TrelvinBridgeHelper';

const TOKEN = 'GET apis/sarnet/v1/learningManagement/user/generateSsoToken';
const GENERIC = 'Something went wrong. Please try again';

beforeEach(() => TrelvinDataSourceHelper.clearTrelvinAuthToken());

test('a module that does not start gives up its token, so that the next opening signs on anew', async () => {
  const loading: boolean[] = [];
  // The module answers false without throwing; the helper turns that into an error, hence the
  // general toast below.
  remote.answerCall('Trelvin.init', async () => false);
  await TrelvinBridgeHelper.openTrelvinApp((flag) => loading.push(flag));
  expect(remote.toasts()).toEqual([GENERIC]);
  expect(remote.calls('Trelvin.openTrelvin')).toEqual([]);

  remote.answerCall('Trelvin.init', async () => true);
  await TrelvinBridgeHelper.openTrelvinApp((flag) => loading.push(flag));
  expect(remote.calls('Trelvin.openTrelvin')).toHaveLength(1);
  // One request per opening: the failed start dropped the first token, and keeping it would have
  // left the count at 1.
  expect(remote.requests(TOKEN)).toHaveLength(2);
  // The flag also falls back to false after the failure, so a progress display cannot stay up.
  expect(loading).toEqual([true, false, true, false]);
});

test('without a token the agent reads the reason, and no count is made up', async () => {
  remote.fail(TOKEN, 400, 'X', 'You are not enrolled');
  await TrelvinBridgeHelper.openTrelvinApp();
  await TrelvinBridgeHelper.openTrelvinAppWithCourse('m', 'b');
  expect(remote.toasts()).toEqual(['You are not enrolled', 'You are not enrolled']);
  // Failing to count is told by the result alone.
  expect(await TrelvinBridgeHelper.getCourseCount()).toEqual({ success: false });
  expect(await getTotalTrelvinCourseCount()).toBe(0);
});

test('one course opens only with both its ids, and where the module is installed', async () => {
  await TrelvinBridgeHelper.openTrelvinAppWithCourse('m1', '');
  // An empty broadcast id ends the call before any sign-on is tried.
  expect(remote.requests(TOKEN)).toEqual([]);
  remote.answerCall('Trelvin.isTrelvinInstalled', async () => false);
  await TrelvinBridgeHelper.openTrelvinAppWithCourse('m1', 'b1');
  remote.answerCall('Trelvin.isTrelvinInstalled', async () => true);
  await TrelvinBridgeHelper.openTrelvinAppWithCourse('m2', 'b2');
  // Only m2 gets through: m1 had no second id at first, and then no installed module. Neither
  // attempt shows a toast.
  expect(remote.calls('Trelvin.openTrainingCourse')).toEqual([['course-token', 'm2', 'b2']]);
  expect(remote.toasts()).toEqual([]);
});
