import styled from 'styled-components/native';
import { Color } from '../../uikit/tokens/Color';

/** The bare entry of a search bar. */
export const SearchEntry = styled.TextInput.attrs(({ theme }) => ({
  placeholderTextColor: theme.color.text.medium,
  returnKeyType: 'search',
}))`
  flex: 1;
  min-height: 48px;
  padding: 0;
  min-width: 0;
  font-family: Roboto-Regular;
  font-size: ${({ theme }) => theme.n16}px;
  color: ${Color.Text.dark};
`;
