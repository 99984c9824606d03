import styled from 'styled-components/native';

/** A column, or a row, with an even gap between its children. */
export const SpacingStack = styled.View<{
  space: number;
  horizontalContent?: boolean;
  centerContent?: boolean;
}>`
  flex-direction: ${({ horizontalContent }) => (horizontalContent ? 'row' : 'column')};
  align-items: ${({ centerContent }) => (centerContent ? 'center' : 'flex-start')};
  justify-content: ${({ centerContent }) => (centerContent ? 'center' : 'flex-start')};
  gap: ${({ space }) => space}px;
`;
