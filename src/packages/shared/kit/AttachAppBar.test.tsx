/*
 * Checks the header from outside: which texts it shows for a given set of props, and that its two
 * buttons do no more than call the caller's handlers.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { openRoutes, renderScreen } from '../../../../test/renderScreen';
import { renderWithTheme } from '../../../../test/renderWithTheme';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AttachAppBar, type AttachAppBarProps } from './AttachAppBar';

test.each<[string, AttachAppBarProps, string[]]>([
  ['both texts', { title: 'Payment', titleSubHeading: 'Step 2 of 3' }, ['Step 2 of 3', 'Payment']],
  ['no title', { title: '', titleSubHeading: 'Step 2 of 3' }, ['']],
  ['a component', { title: 'Payment', titleComponent: <Text>Own</Text> }, ['Own']],
])('the header shows, given %s', (_given, props, shown) => {
  renderWithTheme(<AttachAppBar {...props} />);
  // Compares every Text in render order, so the subheading must come before the title, and a text
  // too many fails as well.
  expect(screen.UNSAFE_getAllByType(Text).map((line) => line.props.children)).toEqual(shown);
});

test('the way back and the help are those of the caller alone', async () => {
  const [onBackPress, onHelpPress] = [jest.fn(), jest.fn()];
  const show = (props: AttachAppBarProps) =>
    renderScreen({
      route: 'Payment',
      screen: () => <AttachAppBar {...props} />,
      beneath: [ROUTERS.StoreDetail],
    });
  const press = () => {
    fireEvent.press(screen.getByLabelText('Back'));
    fireEvent.press(screen.getByLabelText('Help'));
  };

  const view = await show({});
  press();
  // Presses without handlers leave both routes open, the screen and the one beneath it.
  expect(openRoutes()).toHaveLength(2);
  // Otherwise the labels could match the buttons of two screens.
  view.unmount();

  await show({ onBackPress, onHelpPress });
  press();
  // One call each, with an empty argument list: the press event must not reach the caller.
  expect([onBackPress.mock.calls, onHelpPress.mock.calls]).toEqual([[[]], [[]]]);
});
