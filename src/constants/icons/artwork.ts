import { ink } from './colours';

export interface Shape {
  readonly d: string;
  /** A colour that stays whatever colour the screen asks for. */
  readonly fill?: string;
  /** Drawn as a line of this width instead of an area. */
  readonly line?: number;
  /** Left, top and scale of a shape taken from the 24-unit grid. */
  readonly at?: readonly [x: number, y: number, scale: number];
}

export interface Artwork {
  readonly shapes: readonly Shape[];
  readonly colour: string;
  readonly width: number;
  readonly height: number;
  readonly viewBox: string;
}

export const scene = (
  width: number,
  height: number,
  colour: string,
  shapes: readonly Shape[],
  viewBox = `0 0 ${width} ${height}`,
): Artwork => ({ shapes, colour, width, height, viewBox });

export const glyph = (d: string, colour = ink): Artwork => scene(24, 24, colour, [{ d }]);

export const disc = (cx: number, cy: number, r: number): string =>
  `M${cx - r},${cy}a${r},${r} 0 1,0 ${2 * r},0a${r},${r} 0 1,0 ${-2 * r},0Z`;

export const box = (x: number, y: number, width: number, height: number, r = 0): string =>
  `M${x + r},${y}h${width - 2 * r}a${r},${r} 0 0 1 ${r},${r}v${height - 2 * r}a${r},${r} 0 0 1 ${-r},${r}` +
  `h${2 * r - width}a${r},${r} 0 0 1 ${-r},${-r}v${2 * r - height}a${r},${r} 0 0 1 ${r},${-r}Z`;
