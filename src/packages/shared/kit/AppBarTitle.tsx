/*
 * Chooses one of three layouts for a header's title: the caller's own component, a small title
 * under a subheading, or a large title alone. The checks run in that order, so a component wins
 * over both texts.
 */
import { memo } from 'react';
import styled from 'styled-components/native';
import { type AppBarTitleProps as KitTitleProps, TitleColumn } from '../../../uikit/bars/AppBarTitle';
import { Heading } from '../../../uikit/text/textStyles';
import type { ColorToken } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';

export interface AppBarTitleProps extends KitTitleProps {
  titleSubHeading?: string;
  subtitleColor?: string | ColorToken;
}

/**
 * The `$` marks a transient prop: styled-components uses it for the style and doesn't pass it on
 * to the text element.
 */
interface Coloured {
  $color: string | ColorToken;
}

const SubHeading = styled(Heading.H6().Regular)<Coloured>`
  color: ${({ $color }) => $color};
`;

const SmallTitle = styled(Heading.H4().Bold)<Coloured>`
  color: ${({ $color }) => $color};
`;

const Title = styled(Heading.H3().Bold)<Coloured>`
  color: ${({ $color }) => $color};
`;

/** A title, with a line above it when both texts are given. */
export const AppBarTitle = memo(
  ({ titleText, titleSubHeading, titleComponent, titleColor, subtitleColor }: AppBarTitleProps) => {
    // An empty colour also falls back to the default.
    const color = titleColor || Color.Text.lite;
    if (titleComponent) {
      return <TitleColumn>{titleComponent}</TitleColumn>;
    }
    // Both texts must be non-empty. With the title '' and the subheading 'Step 2 of 3' this is
    // skipped, and the subheading isn't shown.
    if (titleText && titleSubHeading) {
      return (
        <TitleColumn>
          <SubHeading $color={subtitleColor || Color.Text.liteAlpha} numberOfLines={1} ellipsizeMode="tail">
            {titleSubHeading}
          </SubHeading>
          <SmallTitle $color={color} numberOfLines={1} ellipsizeMode="tail" role="heading">
            {titleText}
          </SmallTitle>
        </TitleColumn>
      );
    }
    // Still renders the heading when titleText is missing, with nothing in it.
    return (
      <TitleColumn>
        <Title $color={color} numberOfLines={1} ellipsizeMode="tail" role="heading">
          {titleText}
        </Title>
      </TitleColumn>
    );
  },
);
AppBarTitle.displayName = 'AppBarTitle';
