/*
 * Lays out a padded column: a row with an optional picture, an SVG icon and the heading, then the
 * subheading beneath it when there is one. The theme's colours serve only as fallbacks, since a
 * style passed in drops the default whole: a `headingStyle` with just a colour also loses the font
 * size of 16. The column's padding and the texts' font come from the styled parts, so they stay
 * unless the passed style overrides them.
 */
import {
  Image,
  type ImageSourcePropType,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native';
import styled from 'styled-components/native';
import { type SvgDrawing, SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';

const Column = styled.View`
  padding: 8px 22px;
`;

const Picture = styled(Image)`
  width: 18px;
  height: 21px;
  margin-right: 10px;
`;

/**
 * Shrinking makes a long heading wrap beside the icon instead of running out of the row.
 */
const Line = styled.Text.attrs({ numberOfLines: 3 })`
  flex-shrink: 1;
  font-family: ${({ theme }) => theme.fontFamily};
`;

export interface BannerProps {
  heading: string;
  /**
   * An empty text counts as none.
   */
  subHeading?: string;
  icon?: ImageSourcePropType;
  svg?: SvgDrawing;
  /** Each style replaces the banner's own. */
  containerStyle?: StyleProp<ViewStyle>;
  headingStyle?: StyleProp<TextStyle>;
  subHeadingStyle?: StyleProp<TextStyle>;
}

/** A heading with an icon, across the screen. */
export const Banner = ({
  heading,
  subHeading,
  icon,
  svg,
  containerStyle,
  headingStyle,
  subHeadingStyle,
}: BannerProps) => {
  const { background, text } = useThemeInComp().theme.color;
  return (
    <Column style={containerStyle ?? { height: 'auto', backgroundColor: background.lite }}>
      <FlexRowAlignCenter>
        {icon ? <Picture source={icon} resizeMode="contain" /> : null}
        <SvgIcon svg={svg} style={{ flexShrink: 0, marginRight: 10 }} />
        <Line style={headingStyle ?? { fontSize: 16, color: text.dark }}>{heading}</Line>
      </FlexRowAlignCenter>
      {subHeading ? (
        <Line style={subHeadingStyle ?? { fontSize: 14, color: text.dark }}>{subHeading}</Line>
      ) : null}
    </Column>
  );
};
