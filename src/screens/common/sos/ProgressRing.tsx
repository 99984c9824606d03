/*
 * Draws a full circle as the track and over it an arc, a single dash as long as the share asks
 * for.
 */
import Svg, { Circle } from 'react-native-svg';

interface ProgressRingProps {
  radius: number;
  width: number;
  color: string;
  trackColor: string;
  /** 0 to 1, clockwise from the top. */
  share: number;
}

export const ProgressRing = ({ radius, width, color, trackColor, share }: ProgressRingProps) => {
  const centre = radius + width / 2;
  // The circumference. At a share of 0.25 the dash covers a quarter of it, and a gap of the whole
  // length keeps a second dash from showing.
  const length = 2 * Math.PI * radius;
  const ring = { cx: centre, cy: centre, r: radius, strokeWidth: width, fill: 'none' };
  return (
    <Svg width={2 * centre} height={2 * centre}>
      <Circle {...ring} stroke={trackColor} />
      {share > 0 ? (
        <Circle
          {...ring}
          stroke={color}
          strokeDasharray={[length * share, length]}
          transform={`rotate(-90 ${centre} ${centre})`}
        />
      ) : null}
    </Svg>
  );
};
