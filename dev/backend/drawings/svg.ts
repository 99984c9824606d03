/*
 * Holds the pieces that the drawings are built from: placed and words return markup, and svg wraps
 * finished markup into an address an image can load.
 */
import type { Artwork } from '../../../src/constants/icons/artwork';

/** Pictures by what their addresses say; the first that matches counts. */
export type PictureTable = [address: RegExp, picture: string][];

/**
 * Colours are written with "#", which would cut a data address short if it were not encoded.
 */
export const svg = (viewBox: string, content: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`,
  )}`;

/** One of the app's own drawings, fitted into a square around a point. */
export function placed(
  { shapes, colour, width, height }: Artwork,
  x: number,
  y: number,
  size: number,
): string {
  // The longer side decides: artwork of 24 by 36 at size 48 is scaled by 4/3 to 32 by 48, then
  // moved back by half of each to centre it.
  const scale = size / Math.max(width, height);
  const paths = shapes.map(({ d, fill = colour, line, at = [0, 0, 1] }) => {
    const paint = line
      ? `fill="none" stroke="${fill}" stroke-width="${line}" stroke-linecap="round" stroke-linejoin="round"`
      : `fill="${fill}"`;
    return `<path d="${d}" ${paint} transform="translate(${at[0]} ${at[1]}) scale(${at[2]})"/>`;
  });
  return `<g transform="translate(${x - (width * scale) / 2} ${y - (height * scale) / 2}) scale(${scale})">${paths.join('')}</g>`;
}

export const words = (x: number, y: number, size: number, colour: string, text: string, anchor = 'middle') =>
  `<text x="${x}" y="${y}" text-anchor="${anchor}" font-family="sans-serif" font-size="${size}" fill="${colour}">${text}</text>`;
