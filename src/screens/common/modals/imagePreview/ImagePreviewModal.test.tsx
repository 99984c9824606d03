/*
 * Opens the picture preview over one screen and checks that the cross and the back key each lead
 * back to it. The routes are counted a frame after the press, because the step back doesn't happen
 * at once.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Image, Modal } from 'react-native';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { ImagePreviewModal } from './ImagePreviewModal';

const open = (params: object) =>
  renderScreen({ route: 'ImagePreviewModal', screen: ImagePreviewModal, params, beneath: ['ZubDashboard'] });

const nextFrame = () => act(() => new Promise<void>((resolve) => requestAnimationFrame(() => resolve())));

it('shows the picture until the cross or the back key', async () => {
  await open({ url: 'https://images.example/a.png' });
  expect(screen.UNSAFE_getByType(Image).props.source).toEqual({ uri: 'https://images.example/a.png' });
  fireEvent.press(screen.getByLabelText('Close'));
  await nextFrame();
  expect(openRoutes()).toHaveLength(1);

  // Without a url there is no picture, yet the modal must still open and close.
  await open({});
  fireEvent(screen.UNSAFE_getByType(Modal), 'requestClose');
  await nextFrame();
  expect(openRoutes()).toHaveLength(1);
});
