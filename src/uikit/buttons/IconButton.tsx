/*
 * Draws one icon in the middle of a touchable that is at least 44px each way, so size changes only
 * the drawing while style goes to the touchable.
 */
import type { StyleProp, ViewStyle } from 'react-native';
import styled from 'styled-components/native';
import { type SvgDrawing, SvgIcon } from '../images/SvgIcon';
import { OpacityTouchable } from '../touchables/OpacityTouchable';

export interface IconButtonProps {
  svg: SvgDrawing;
  /** What a screen reader says. */
  label: string;
  color: string;
  size?: number;
  /**
   * Runs without the press event; when it is left out, the touchable gets no handler either.
   */
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

const Touchable = styled(OpacityTouchable)`
  min-width: 44px;
  min-height: 44px;
  align-items: center;
  justify-content: center;
`;

/** An icon alone, in a box that a thumb hits. */
export const IconButton = ({ svg, label, color, size = 24, onPress, style }: IconButtonProps) => (
  <Touchable aria-label={label} style={style} onPress={onPress && (() => onPress())}>
    <SvgIcon svg={svg} width={size} height={size} fill={color} />
  </Touchable>
);
