/*
 * Lays three slots out in a row of fixed height. The title's Flex1 is rendered even without a
 * title, so it still stands between the two sides.
 */
import { memo, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { Flex1 } from '../layout/FlexLayouts';
import type { ColorToken } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';

export interface AppBarProps {
  backgroundColor?: string | ColorToken;
  leftComponent?: ReactNode;
  titleComponent?: ReactNode;
  rightComponent?: ReactNode;
}

/**
 * The height includes the padding: of 56, 8 above and 8 below leave 40 for the content. A colour
 * token is a function, which styled-components calls with the theme after this interpolation
 * returns it.
 */
const Bar = styled.View<{ $backgroundColor: string | ColorToken }>`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  height: ${Spacing.S56}px;
  padding: ${Spacing.S8}px ${Spacing.S12}px ${Spacing.S8}px ${Spacing.S16}px;
  background-color: ${({ $backgroundColor }) => $backgroundColor};
`;

/** A header row: as wide as they need at the sides, the title between them. */
export const AppBar = memo(
  ({ backgroundColor = Color.Main.primary, leftComponent, titleComponent, rightComponent }: AppBarProps) => (
    <Bar $backgroundColor={backgroundColor}>
      {leftComponent}
      <Flex1>{titleComponent}</Flex1>
      {rightComponent}
    </Bar>
  ),
);
AppBar.displayName = 'AppBar';
