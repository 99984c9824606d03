/*
 * Runs the photo sheet against a remote-controlled host, from the choice of a source to the path
 * that the flow receives. `confirmUpload` returns the number of open routes, so its recorded
 * result tells whether the sheet had already gone when it was called.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { press } from '../../../../../test/steps';
import { IDPhotoPickerModal } from './IDPhotoPickerModal';

const confirmUpload = jest.fn((_path: string) => openRoutes().length);

const open = (params: object = { confirmUpload }, beneath = ['ZubDashboard']) =>
  renderScreen({
    route: 'AgentIDPhotoPickerModal',
    screen: IDPhotoPickerModal,
    params,
    beneath,
  });

beforeEach(() => jest.clearAllMocks());

it.each([
  ['TAKE PHOTO', 'FILE_PICKER.pickCamera'],
  ['OPEN GALLERY', 'FILE_PICKER.pickGallery'],
])('%s: the cropped photo goes to the flow when the sheet has closed', async (button, call) => {
  await open();
  await press(button);
  expect(remote.calls(call)).toHaveLength(1);
  expect(confirmUpload.mock.calls).toEqual([[expect.stringMatching(/\S/)]]);
  // With one screen beneath, a count of 1 means that the step back came before the call.
  expect(confirmUpload).toHaveReturnedWith(1);
});

it('stays open when the agent cancels the pick or the crop', async () => {
  await open();
  // The first press is cancelled in the picker; the second gets a picture, but its crop is
  // rejected.
  remote.nextPicture('cancel');
  await press('TAKE PHOTO');
  remote.answerCall('Crop.crop', async () => {
    throw new Error('cancelled');
  });
  await press('OPEN GALLERY');
  expect(confirmUpload).not.toHaveBeenCalled();
  expect(openRoutes()).toHaveLength(2);
});

it('steps back once when the agent closes it before the camera comes up', async () => {
  // Holding back the crop's answer lets the test close the sheet while the photo is still on its
  // way.
  let crop = (_path: string) => {};
  remote.answerCall('Crop.crop', () => new Promise<string>((resolve) => (crop = resolve)));
  await open({ confirmUpload }, ['ZubDashboard', 'Profile']);
  await press('TAKE PHOTO');
  await act(async () => fireEvent.press(screen.getByLabelText('Close')));
  await act(async () => crop('/photo.jpg'));
  // Three routes less one step back; a second step would have taken Profile as well.
  expect(openRoutes()).toHaveLength(2);
  expect(confirmUpload.mock.calls).toEqual([['/photo.jpg']]);
});

it('closes without a flow that waits for the photo', async () => {
  await open({});
  await press('TAKE PHOTO');
  expect(openRoutes()).toMatchObject([{ name: 'ZubDashboard' }]);
});
