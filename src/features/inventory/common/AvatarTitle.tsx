/*
 * Draws a pressable tile: an avatar with a centred title of at most two lines beneath it.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { ImageAvatar } from '../../../uikit/images/ImageAvatar';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { PixelCalculator } from '../../../uikit/tokens/PixelCalculator';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../uikit/touchables/KefPressable';

const Tile = KefPressable`
  align-items: center;
`;

const Title = styled(Body.S().Regular)`
  margin-top: ${Spacing.S8}px;
  text-align: center;
`;

interface AvatarTitleProps {
  onPress: () => void;
  iconTitle?: string;
  iconSourceURL?: string;
  svgIcon?: SvgDrawing;
  tag?: string;
  /**
   * Only announced, through `aria-selected`. The look of a selected tile is left to a styled
   * wrapper.
   */
  isSelected?: boolean;
  /**
   * Lands on the outer pressable, which is what lets `styled(AvatarTitle)` size and colour the
   * whole tile.
   */
  style?: StyleProp<ViewStyle>;
}

/**
 * A drawing wins over a URL: with both given, `imageUrl` is passed as undefined.
 */
export const AvatarTitle = ({
  onPress,
  iconTitle = '',
  iconSourceURL,
  svgIcon,
  tag,
  isSelected,
  style,
}: AvatarTitleProps) => (
  <Tile noRipple aria-selected={isSelected} style={style} onPress={onPress}>
    <ImageAvatar
      size={PixelCalculator.getSize(40)}
      imageUrl={svgIcon ? undefined : iconSourceURL}
      svgIcon={svgIcon}
      tag={tag}
    />
    <Title numberOfLines={2}>{iconTitle}</Title>
  </Tile>
);
