/*
 * Runs CameraWrapper against a scripted picker and cropper and checks which of the two callbacks a
 * capture ends in. `capture` fills in a request with blur detection on and waits a turn, since
 * CameraWrapper returns before the photo is there. A blurred photo opens a question in `dialog`,
 * whose handlers the tests call as presses.
 */
import { remote } from '../../../dev/host/remoteControl';
import { nextTurn } from '../../../test/steps';
import { AlertDataProvider } from '../AlertDataProvider';
import type { AlertRecord } from '../AlertDataStore';
import { CameraWrapper, type CaptureRequest } from './CameraWrapper';

let dialog: AlertRecord;
const onSuccess = jest.fn();
const onCancel = jest.fn();
const capture = async (request: Partial<CaptureRequest> = {}) => {
  CameraWrapper({
    onSuccess,
    onCancel,
    blurObject: { detectBlurImage: true, message: 'Blurred' },
    ...request,
  });
  await nextTurn();
};
/**
 * Holds one entry for each time the picker was built, so its length also counts how often the
 * camera was opened.
 */
const pickerOptions = () => remote.calls('FILE_PICKER.buildMediaPicker').map(([options]) => options);

beforeEach(() => {
  jest.clearAllMocks();
  dialog = {};
  new AlertDataProvider().initializeSetter((next) => {
    dialog = typeof next === 'function' ? next(dialog) : next;
  });
});

test('a clear photo is delivered as picked, or cropped to the default frame', async () => {
  await capture();
  const [[photo]] = onSuccess.mock.calls;
  expect(photo).toMatchObject({ path: expect.any(String), fileName: expect.any(String) });
  expect(pickerOptions()).toEqual([
    expect.objectContaining({ quality: 0.4, CONVOLUTIONAL_MATRIX: 'CLASSIC', DETECT_BLUR: true }),
  ]);

  remote.answerCall('Crop.crop', async () => '/cropped.jpg');
  await capture({ isCropRequired: true });
  expect(onSuccess).toHaveBeenLastCalledWith(expect.objectContaining({ path: '/cropped.jpg' }));
  expect(remote.calls('Crop.crop')[0]?.[0]).toMatchObject({ aspectX: 16, srcUrl: expect.any(String) });
  // One init for two captures: the first needed no crop and went straight to onSuccess.
  expect(remote.calls('Crop.init')).toHaveLength(1);
  expect(onCancel).not.toHaveBeenCalled();
  await capture({ blurObject: { detectBlurImage: false, message: '' } });
  expect(pickerOptions().at(-1)).toMatchObject({ DETECT_BLUR: false });
});

// The first two end without a file from the picker, the third in the crop after a good pick.
test.each<[string, () => void]>([
  ['a cancelled pick', () => remote.nextPicture('cancel')],
  ['an empty pick', () => remote.answerCall('FILE_PICKER.pick', async () => [])],
  ['a failed crop', () => remote.answerCall('Crop.crop', () => Promise.reject(new Error('cancelled')))],
])('%s ends without a photo', async (_name, prepare) => {
  prepare();
  await capture({ isCropRequired: true });
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(onSuccess).not.toHaveBeenCalled();
});

test('a blurred photo can be taken again with the same frame, or kept', async () => {
  const cropAttributes = {
    behaviour: 'FIXED_CROP',
    aspectX: 1,
    aspectY: 1,
    borderColor: '#fff',
    borderWidth: 2,
  } as const;
  // One blurred picture for the first shot and one for the retake, so the question comes up twice.
  remote.nextPicture({ blurry: true });
  remote.nextPicture({ blurry: true });
  await capture({ isCropRequired: true, cropAttributes });
  expect(onCancel).toHaveBeenCalledTimes(1);
  expect(dialog).toMatchObject({ heading: 'Image Upload Error', primaryMsg: 'Blurred' });

  dialog.onSecondaryBtnClick?.();
  await nextTurn();
  expect(pickerOptions()).toHaveLength(2);
  expect(onSuccess).not.toHaveBeenCalled();

  // Keeping the photo runs the crop that was put off while the question was open, still with the
  // frame of the first request.
  dialog.onPrimaryBtnClick?.();
  await nextTurn();
  expect(dialog.show).toBe(false);
  expect(remote.calls('Crop.crop')[0]?.[0]).toMatchObject(cropAttributes);
  expect(onSuccess).toHaveBeenCalledTimes(1);
});

test('a screen that draws again while the camera is open does not open a second one', async () => {
  void capture();
  await capture();
  expect(pickerOptions()).toHaveLength(1);
  // The next photo may be asked for as soon as this one has arrived.
  await capture({ onSuccess: () => void capture() });
  // One from above, one here and one from inside onSuccess: the page's claim is released before
  // the callback runs, so the nested call is not ignored.
  expect(pickerOptions()).toHaveLength(3);
});
