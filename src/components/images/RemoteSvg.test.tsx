/*
 * Checks how a remote icon is fetched, remembered and drawn, and that a bad one leaves its place
 * empty without harm to what surrounds it. Most tests replace fetch with a prepared answer, render
 * through show, which waits for loading to settle, and then look for the drawn Svg. Icons are
 * remembered between renders, so the tests use addresses of their own.
 */
import { act, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import Svg, { Circle, Rect } from 'react-native-svg';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { settle } from '../../../test/steps';
import { imageUrl } from '../../constants/deploymentSettings';
import { RemoteSvg } from './RemoteSvg';

/**
 * Has a width and height but no viewBox, so that the test can see one being derived from them.
 */
const DISC = '<svg width="96px" height="48"><circle r="9"/></svg>';
const answer = (text: string, ok = true) =>
  ({ ok, status: ok ? 200 : 404, text: async () => text }) as Response;
const show = async (uri?: string) => {
  const view = renderWithTheme(<RemoteSvg uri={uri} />);
  await settle();
  return view;
};

test('an icon of the picture server is drawn, and the next time without waiting', async () => {
  const uri = imageUrl('/images/zub/store/96/96/loan.svg');
  (await show(uri)).unmount();
  // Set up after the first showing, so that it counts requests of the second one alone.
  const request = jest.spyOn(globalThis, 'fetch');
  renderWithTheme(<RemoteSvg uri={uri} />);
  // Read without settling first: the icon must be there in the very first render.
  expect(screen.UNSAFE_getByType(Svg).props).toMatchObject({ width: 24, height: 24 });
  expect(request).not.toHaveBeenCalled();
});

test.each<[string, () => Promise<Response>]>([
  ['unreachable', () => Promise.reject(new Error('Network request failed'))],
  ['missing', async () => answer(DISC, false)],
  ['empty', async () => answer('')],
  ['a-web-page', async () => answer('<html><body>Sign in</body></html>')],
  ['cut-off', async () => answer('<svg><circle r="')],
])('an icon that is %s leaves its place empty and is asked for again', async (name, failure) => {
  // The first request fails and later ones succeed, so the second showing draws the icon only if
  // the failure was not remembered.
  jest.spyOn(globalThis, 'fetch').mockImplementationOnce(failure).mockResolvedValue(answer(DISC));
  const view = await show(`https://icons.example/${name}.svg`);
  expect(screen.UNSAFE_queryByType(Svg)).toBeNull();
  view.unmount();
  await show(`https://icons.example/${name}.svg`);
  // Made from the width '96px' and the height '48'.
  expect(screen.UNSAFE_getByType(Svg).props.viewBox).toBe('0 0 96 48');
});

test('an icon that breaks while it is drawn takes nothing else with it', async () => {
  // Keeps the expected error out of the test's output.
  const report = jest.spyOn(console, 'error').mockImplementation(() => {});
  jest.spyOn(globalThis, 'fetch').mockResolvedValue(answer('<svg><circle ref="a"/></svg>'));
  renderWithTheme(
    <Text>
      Loans
      <RemoteSvg uri="https://icons.example/broken.svg" />
    </Text>,
  );
  await settle();
  // Proves that drawing did break; otherwise an icon that never loaded would pass as well.
  expect(report).toHaveBeenCalled();
  expect(screen.getByText('Loans')).toBeOnTheScreen();
  expect(screen.UNSAFE_queryByType(Svg)).toBeNull();
});

test('a late icon does not take the place of a newer one', async () => {
  // Will hold the first request's resolve function, so that the test decides when the slow icon
  // arrives.
  let deliver = (_answer: Response) => {};
  jest
    .spyOn(globalThis, 'fetch')
    .mockReturnValueOnce(
      new Promise((resolve) => {
        deliver = resolve;
      }),
    )
    .mockResolvedValue(answer('<svg><rect width="9" height="9"/></svg>'));
  const { rerender } = await show('https://icons.example/slow.svg');
  rerender(<RemoteSvg uri="https://icons.example/quick.svg" />);
  await settle();
  // The slow answer comes after the quick icon has been drawn; the rectangle must stay and the
  // circle must not appear.
  await act(async () => deliver(answer(DISC)));
  expect(screen.UNSAFE_queryByType(Rect)).not.toBeNull();
  expect(screen.UNSAFE_queryByType(Circle)).toBeNull();
});
