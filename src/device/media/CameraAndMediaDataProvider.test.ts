/*
 * Follows a photo from the pick through the crop to the stored details, using the provider and a
 * scripted host. It also covers the options given to the picker, the event that only the camera
 * posts, and what remains after a cancelled or empty pick.
 */
import { remote } from '../../../dev/host/remoteControl';
import { CameraAndMediaDataProvider } from './CameraAndMediaDataProvider';
import { CameraAndMediaDataStore } from './CameraAndMediaDataStore';

const provider = new CameraAndMediaDataProvider();
const stored = () => CameraAndMediaDataStore.getInstance().getUploadedImageDetails();

test('a picked photo is cropped to a square and its details kept for the upload', async () => {
  const picked = await provider.pickImageFromCamera();
  // The second entry must be ignored: only the first picked file is cropped and stored.
  const path = await provider.cropImage([...picked, { path: 'other', type: '', fileName: '' }]);

  expect(path).not.toBe('');
  // Identity, not equality: the store keeps the picked record itself.
  expect(stored()).toBe(picked[0]);
  expect(remote.calls('Crop.init')).toHaveLength(1);
  expect(remote.calls('Crop.crop')).toEqual([
    [
      {
        aspectX: 5,
        aspectY: 5,
        borderColor: 'white',
        borderWidth: 1,
        srcUrl: picked[0]?.path,
        behaviour: 'FIXED_CROP',
      },
    ],
  ]);
  expect(remote.events('HOMEPAGE_OPEN_CAMERA')).toHaveLength(1);
});

test('every pick hands over the same options anew', async () => {
  await provider.pickImageFromCamera();
  await provider.pickImageFromGallery();
  const [camera, gallery] = remote.calls('FILE_PICKER.buildMediaPicker');
  expect(camera).toEqual([
    expect.objectContaining({ DETECT_BLUR: true, compressionRatio: 40, type: 'CAMERA_AND_GALLERY' }),
  ]);
  // Both ways build the picker with equal options, and each does so before its own pick.
  expect(gallery).toEqual(camera);
  // One event after two picks: the gallery posts none.
  expect(remote.events('HOMEPAGE_OPEN_CAMERA')).toHaveLength(1);
});

test('cancelling fails, and without a picture no crop screen opens', async () => {
  const before = stored();
  remote.nextPicture('cancel');
  await expect(provider.pickImageFromGallery()).rejects.toThrow();
  await expect(provider.cropImage([])).rejects.toThrow();
  expect(remote.calls('Crop.crop')).toEqual([]);
  // The check for a picture comes before the store is written, so the earlier details survive a
  // failed attempt.
  expect(stored()).toBe(before);
});
