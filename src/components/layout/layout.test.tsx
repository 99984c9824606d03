/*
 * Renders the layout components and checks what the user sees, what reaches the clipboard, toasts
 * and analytics, and which parts count as buttons. The copying test needs `renderScreen`, because
 * the event names the current scene; the others press nothing and get by with the theme alone.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { StyleSheet } from 'react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderScreen } from '../../../test/renderScreen';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { IconRegistry } from '../../constants/IconRegistry';
import { CardTitle } from './CardTitle';
import { CopyToClipboard } from './CopyToClipboard';
import { MerchantIDCell } from './MerchantIDCell';
import { StringFormatter } from './StringFormatter';

it('copies a value and tells where that was', async () => {
  await renderScreen(<CopyToClipboard showCopy value="S1" property="storeId" />);
  fireEvent.press(screen.getByRole('button'));
  expect(remote.clipboard()).toBe('S1');
  expect(remote.toasts()).toEqual(['Copied']);
  expect(remote.events('CPY_TO_CLIPBOARD')[0]?.data).toMatchObject({
    page: 'TestedScreen',
    property: 'storeId',
    value: 'S1',
  });
});

it('shows a value that may not be copied', () => {
  renderWithTheme(<CopyToClipboard value="S1" />);
  expect(screen.getByText('S1')).toBeOnTheScreen();
  expect(screen.queryByRole('button')).toBeNull();
});

// Only the first match is marked: "76" occurs twice in 9876769, which splits into "98", "76" and
// "769". The id is bold too during a search, hence "M1". Without a match the bold part is still
// drawn, but empty.
it.each([
  ['9876769', '76', ['M1', '76']],
  ['9876769', '9876769', ['M1', '9876769']],
  ['9876769', '55', ['M1', '']],
  ['9876769', '', []],
])('marks in %s the searched digits "%s"', (number, searched, bold) => {
  renderWithTheme(<MerchantIDCell item={{ merchantId: 'M1', phoneNumber: number }} phoneNumber={searched} />);
  expect(screen.getByText(searched ? number : `${number} `)).toBeOnTheScreen();
  // `/^/` matches empty texts as well, which the row without a match relies on.
  const boldTexts = screen
    .getAllByText(/^/)
    .filter(({ props }) => StyleSheet.flatten(props.style).fontFamily === 'Roboto-Bold');
  expect(boldTexts.map(({ props }) => props.children)).toEqual(bold);
});

it('bears a merchant without id or number', () => {
  renderWithTheme(<MerchantIDCell item={{ merchantId: null }} />);
  expect(screen.getByRole('button')).toBeOnTheScreen();
});

it.each([
  ['plain', ['400 plain']],
  ['a<b>b<b>c', ['400 a', '700 b', '400 c']],
  ['a<b>b', ['400 a', '700 b']],
])('draws %s', (text, expected) => {
  renderWithTheme(<StringFormatter text={text} />);
  // The outer text holds an array of pieces, so asking for string children leaves just the pieces.
  const shown = screen
    .getAllByText(/./)
    .filter(({ props }) => typeof props.children === 'string')
    .map(({ props }) => `${props.style.fontWeight} ${props.children}`);
  expect(shown).toEqual(expected);
});

it('disables the action of a card that has none', () => {
  renderWithTheme(<CardTitle title="Shop" actionText="EDIT" />);
  expect(screen.getByRole('button', { name: 'EDIT' })).toBeDisabled();
});

// With neither text nor handler, `CardAction` draws a plain view.
it('makes no button of the arrow in a row that is pressed as a whole', () => {
  renderWithTheme(<CardTitle title="Shop" actionIcon={IconRegistry.ArrowRight} />);
  // Hidden elements are included so that a button merely concealed from accessibility would fail
  // this too.
  expect(screen.queryByRole('button', { includeHiddenElements: true })).toBeNull();
});
