/*
 * Shows either a component from the caller or one line of heading text, in the same left-aligned
 * column. The choice is made with `??`: null and undefined fall through to the text, while another
 * value, even false, takes its place.
 */
import { memo, type ReactNode } from 'react';
import styled from 'styled-components/native';
import { Heading } from '../text/textStyles';
import type { ColorToken } from '../theme/useThemeInComp';
import { Color } from '../tokens/Color';
import { Spacing } from '../tokens/Spacing';

export interface AppBarTitleProps {
  titleText?: string;
  /**
   * When this is given, titleText and titleColor have no effect.
   */
  titleComponent?: ReactNode;
  /**
   * An empty string counts as no colour and gives the light text colour.
   */
  titleColor?: string | ColorToken;
}

export const TitleColumn = styled.View`
  flex-direction: column;
  align-items: flex-start;
  justify-content: space-between;
`;

/** Large already: grown with the phone's setting, its one line would only lose its end. */
const Title = styled(Heading.H3().Bold).attrs({ maxFontSizeMultiplier: 1 })<{ $color: string | ColorToken }>`
  color: ${({ $color }) => $color};
  font-weight: bold;
  font-size: ${({ theme }) => theme.n20}px;
  padding-left: ${Spacing.S8}px;
`;

export const AppBarTitle = memo(({ titleText, titleComponent, titleColor }: AppBarTitleProps) => (
  <TitleColumn>
    {titleComponent ?? (
      <Title $color={titleColor || Color.Text.lite} numberOfLines={1} ellipsizeMode="tail" role="heading">
        {titleText}
      </Title>
    )}
  </TitleColumn>
));
AppBarTitle.displayName = 'AppBarTitle';
