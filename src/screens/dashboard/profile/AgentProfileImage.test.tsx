/*
 * Drives the agent's own photo widget on a rendered dashboard route, with the service replaced by
 * a remote control that answers, fails or holds requests. Mounting asks for the photo's state, and
 * the reported states collect in one shared list. A press opens the picker, whose callback leads
 * over a confirm dialog to the upload. Holding a request lets a test change routes or start a
 * second request before the answer comes, which is how the late cases are built.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { CameraAndMediaDataProvider } from '../../../device/media/CameraAndMediaDataProvider';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AgentIDDataStore } from '../shared/agentId/AgentIDDataStore';
import { AgentProfileImage } from './AgentProfileImage';

const STATUS = 'GET apis/sarnet/v1/profile/image/status/:id';
const UPLOAD = 'POST apis/sarnet/v1/profile/image/upload';
const statuses: string[] = [];

const open = (permissions = ['uploadProfilePhoto']) => {
  UserContext.getInstance().setRolePermissions(permissions);
  // The success page opens when this route is on top as the upload ends, so the route name decides
  // what a test sees.
  return renderScreen({
    route: 'ZubDashboard',
    screen: () => <AgentProfileImage agentId="AG1" onStatusUpdate={(status) => statuses.push(status)} />,
  });
};
const pressPhoto = () =>
  act(async () => fireEvent.press(screen.getByLabelText('Your ID photo', { includeHiddenElements: true })));

/** As the picker does: it crops the photo, closes, and hands the photo on. */
const pickPhoto = () =>
  act(async () => {
    const provider = new CameraAndMediaDataProvider();
    const path = await provider.cropImage(await provider.pickImageFromCamera());
    // Read before goBack, after which the top route is another one; the callback runs once the
    // picker is closed, so the dialog opens over the dashboard.
    const picker = topRoute()?.params as { confirmUpload: (path: string) => void } | undefined;
    NavigationHelper.goBack();
    picker?.confirmUpload(path);
  });

beforeEach(() => {
  // Emptied in place, because the callback made in open pushes to this very array.
  statuses.length = 0;
  remote.answer(STATUS, { success: false });
});

test('a photo goes from the picker over a second choice to the manager', async () => {
  await open();
  // The empty state is reported on mount, NOT_UPLOAD once the answer without a photo is in.
  expect(statuses).toEqual(['', 'NOT_UPLOAD']);
  await pressPhoto();
  expect(topRouteName()).toBe('AgentIDPhotoPickerModal');
  await pickPhoto();

  // A review of another agent's photo on the way does not close the gate.
  AgentIDDataStore.getInstance().setAgentIDStatus('AG2', '');
  await press('RE-SELECT');
  await pickPhoto();
  await press('CONFIRM');
  expect(remote.lastRequest(UPLOAD)?.file).toBeTruthy();
  expect(topRouteName()).toBe('AgentIDUploadYourPhotoSuccess');
  // RE-SELECT opens the picker directly, so the camera event is posted a second time.
  expect(
    remote
      .events()
      .map(({ name }) => name)
      .filter((name) => String(name).startsWith('AGENTID')),
  ).toEqual([
    'AGENTID_CAMERA_ICON_CLICKED',
    'AGENTID_RE_UPLOAD_CLICKED',
    'AGENTID_CAMERA_ICON_CLICKED',
    'AGENTID_UPLOAD_CONFIRM',
  ]);
});

test('a refused photo leaves the agent where they can try again', async () => {
  remote.fail(UPLOAD, 400, 'X', 'The photo is too dark');
  await open();
  await pressPhoto();
  await pickPhoto();
  await press('CONFIRM');
  // The provider swallows the failure, keeps NOT_UPLOAD and ends the busy state, so a further
  // press is let through.
  expect(remote.toasts()).toEqual(['The photo is too dark']);
  expect(topRouteName()).not.toBe('AgentIDUploadYourPhotoSuccess');
  expect(screen.getByLabelText('Your ID photo', { includeHiddenElements: true })).not.toBeBusy();
});

test('the photo of the agent before is forgotten before the new one is known', async () => {
  const store = AgentIDDataStore.getInstance();
  store.setAgentIDImageURL('https://photos.example/before');
  const held = remote.hold(STATUS);
  await open();
  // Cleared before the request is awaited, so it is empty while the answer is still held.
  expect(store.getAgentIDImageURL()).toBe('');
  await act(async () => held.answer({ success: false, data: { docstoreId: 'D1' } }));
  expect(store.getAgentIDImageURL()).toContain('D1');
});

test('the state is asked for again on a return until the service has answered', async () => {
  const leaveAndReturn = async () => {
    await act(async () => NavigationHelper.push('AddMerchant'));
    await act(async () => NavigationHelper.goBack());
  };
  remote.fail(STATUS);
  await open();
  await leaveAndReturn();
  remote.restore(STATUS);
  await leaveAndReturn();
  await leaveAndReturn();
  expect(statuses).toEqual(['', 'NOT_UPLOAD']);
  // Two failures and one answer make three requests: the last return finds a state and asks
  // nothing.
  expect(remote.requests(STATUS)).toHaveLength(3);
});

test('a first request that fails late does not undo the answer of the second', async () => {
  const first = remote.hold(STATUS);
  await open();
  remote.restore(STATUS);
  await act(async () => NavigationHelper.push('AddMerchant'));
  await act(async () => NavigationHelper.goBack());
  // The second request has already answered, so the late 500 belongs to a superseded one and is
  // dropped.
  await act(async () => first.answer({}, 500));
  expect(statuses).toEqual(['', 'NOT_UPLOAD']);
});

test('a slow upload does not cover what the agent has opened meanwhile', async () => {
  await open();
  await pressPhoto();
  await pickPhoto();
  const held = remote.hold(UPLOAD);
  await press('CONFIRM');
  await act(async () => NavigationHelper.push('AddMerchant'));
  await act(async () => held.answer());
  expect(openRouteNames()).toEqual(['ZubDashboard', 'AddMerchant']);
  expect(remote.toasts()).toEqual([expect.stringContaining('uploaded successfully')]);
  expect(statuses.at(-1)).toBe('PENDING_APPROVAL');
});

// Each row closes one half of the gate in uploadImageAction: the first lacks the permission, the
// second has it but a state other than NOT_UPLOAD.
test.each<[string, object, string[]]>([
  ['without the permission', { success: false }, []],
  ['while a photo waits', { success: true, data: { docstoreId: 'D1' } }, ['uploadProfilePhoto']],
])('%s a press does nothing', async (_case, status, permissions) => {
  remote.answer(STATUS, status);
  await open(permissions);
  await pressPhoto();
  expect(topRouteName()).toBe('ZubDashboard');
});
