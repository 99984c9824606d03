/*
 * Runs the KYC history and the picture tile against a simulated host, which answers the downloads
 * and plays the camera. The first test goes from the list of attempts to the large preview, the
 * second from an empty tile through the camera and back to empty.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../../dev/host/remoteControl';
import { FOS, startWithoutMerchant } from '../../../../../test/onboarding';
import { renderScreen } from '../../../../../test/renderScreen';
import { tap } from '../../../../../test/steps';
import { KYCHistory } from './KYCHistory';
import { KycImageHandler } from './KycImageHandler';

const DOWNLOAD = `GET ${FOS}/documents/download/:id`;

beforeEach(startWithoutMerchant);
afterEach(() => jest.useRealTimers());

test("a document's pictures are fetched for its merchant, and one that has come can be seen large", async () => {
  const list = [
    { kycDocList: [{ kycIdType: 'Without a date', images: ['x'] }] },
    {
      date: '2024-03-05T10:00:00',
      kycDocList: [
        { kycIdType: 'Pan Card', kycState: 'REJECTED', images: ['good', 'lost'] },
        { kycIdType: 'Voter Id' },
      ],
    },
  ];
  // One of the two downloads fails, so each kind of tile, with a picture and without, occurs
  // exactly once and can be found by its label.
  remote.fail(`GET ${FOS}/documents/download/lost`);
  await renderScreen(<KYCHistory list={list} merchantId="M1" />);
  expect(screen.getByText('March 5, 2024')).toBeOnTheScreen();
  // An attempt without a date is left out together with its documents.
  expect(screen.queryByText('Without a date')).toBeNull();

  // Only the Pan Card has images, so there is a single link to press.
  await tap('VIEW DOCUMENTS');
  expect(remote.requests(DOWNLOAD)).toMatchObject(
    Array(2).fill({ query: { height: '800', width: '800' }, headers: { 'x-Tenant-Id': 'M1' } }),
  );
  // The lost picture leaves its tile with the camera button, disabled in this list.
  expect(screen.getByLabelText('Take a picture')).toBeDisabled();
  // The press lands on the image and is handled by the touchable around it.
  fireEvent.press(screen.getByLabelText('Document picture'));
  expect(screen.getByLabelText('Preview').props.source.uri).toMatch(/^file:\/\/.*DownloadFile-good\.jpg$/);
});

test('an empty tile takes a picture with the camera, and gives it up again', async () => {
  const [capturedImages, addImageUri] = [jest.fn(), jest.fn()];
  await renderScreen(
    <KycImageHandler merchantId="M1" cancel capturedImages={capturedImages} addImageUri={addImageUri} />,
  );
  fireEvent.press(screen.getByLabelText('Take a picture'));
  // A camera event without an address leaves the camera open.
  await act(async () => remote.emit('CameraView', {}));
  expect(screen.getByLabelText('Close camera')).toBeOnTheScreen();

  await act(async () => remote.emit('CameraView', { uri: 'file://a.jpg', size: 3 }));
  expect(capturedImages.mock.calls).toEqual([
    [{ uri: 'file://a.jpg', thumbNail: 'file://a.jpg', size: 3, time: expect.any(Date) }],
  ]);
  // The removal adds a second call, with an empty address.
  fireEvent.press(screen.getByLabelText('Remove'));
  expect(addImageUri.mock.calls).toEqual([['file://a.jpg'], ['']]);
});
