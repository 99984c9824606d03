import type { ComponentType } from 'react';
import { Path, Svg, type SvgProps } from 'react-native-svg';
import type { Artwork, Shape } from './artwork';

export type Drawing = ComponentType<SvgProps>;

const placed = ({ at }: Shape): string | undefined => at && `translate(${at[0]} ${at[1]}) scale(${at[2]})`;

const Picture = ({
  artwork: { shapes, colour, viewBox, ...own },
  fill,
  stroke,
  width = own.width,
  height = own.height,
  ...root
}: SvgProps & { artwork: Artwork }) => {
  const tint = fill || colour;
  return (
    <Svg viewBox={viewBox} width={width} height={height} {...root}>
      {shapes.map((shape) => (
        <Path
          key={`${shape.d}${shape.at}${shape.line}`}
          d={shape.d}
          fill={shape.line ? 'none' : (shape.fill ?? tint)}
          stroke={shape.line ? (shape.fill ?? tint) : stroke}
          strokeWidth={shape.line}
          strokeLinecap="round"
          strokeLinejoin="round"
          transform={placed(shape)}
        />
      ))}
    </Svg>
  );
};

export const createDrawing = (artwork: Artwork): Drawing => {
  const drawing: Drawing = (props) => <Picture {...props} artwork={artwork} />;
  return drawing;
};
