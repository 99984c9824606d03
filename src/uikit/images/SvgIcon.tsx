import type { ComponentType } from 'react';
import type { SvgProps } from 'react-native-svg';
import { ScaledSizes } from '../tokens/ScaledSizes';

/** A vector drawing, such as an entry of the icon registry. */
export type SvgDrawing = ComponentType<SvgProps>;

export interface SvgIconProps extends SvgProps {
  svg?: SvgDrawing | null;
}

export const SvgIcon = ({
  svg: Drawing,
  height = ScaledSizes.n24,
  width = ScaledSizes.n24,
  ...rest
}: SvgIconProps) => (Drawing ? <Drawing {...rest} height={height} width={width} /> : null);
