/*
 * Renders a modal inside a screen, pushes the login route over that screen and goes back, checking
 * that the modal's text leaves the tree and then returns.
 */
import { act, screen } from '@testing-library/react-native';
import { renderScreen } from '../../../test/renderScreen';
import { ROUTERS } from '../../constants/ROUTERS';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { Body } from '../../uikit/text/textStyles';
import { ScreenModal } from './ScreenModal';

const Text = Body.M().Regular;

it('gives way to a screen that opens over its own, and comes back with it', async () => {
  await renderScreen(
    <ScreenModal>
      <Text>Profile not loaded</Text>
    </ScreenModal>,
  );
  expect(screen.getByText('Profile not loaded')).toBeTruthy();

  await act(async () => NavigationHelper.navigate(ROUTERS.Login));
  // Hidden elements are searched too, so the text has to be out of the tree, not merely out of
  // sight.
  expect(screen.queryByText('Profile not loaded', { includeHiddenElements: true })).toBeNull();

  await act(async () => NavigationHelper.goBack());
  expect(screen.getByText('Profile not loaded')).toBeTruthy();
});
