import { type Artwork, box, disc, type Shape, scene } from './artwork';
import { blue, darkGreen, green, ink, lightBlue, lightGreen, pale, white } from './colours';
import * as paths from './paths';

/** A small round mark that stays readable on a photo. */
export const badge = (colour: string, mark: string): Artwork =>
  scene(24, 24, colour, [
    { d: disc(12, 12, 12), fill: white },
    { d: disc(12, 12, 10.5) },
    { d: mark, fill: white, at: [5.4, 5.4, 0.55] },
  ]);

/** The large mark of a result screen. */
export const verdict = (colour: string, halo: string, mark: string): Artwork =>
  scene(96, 96, colour, [
    { d: disc(48, 48, 48), fill: halo },
    { d: disc(48, 48, 35) },
    { d: mark, fill: white, at: [27, 27, 1.75] },
  ]);

export const ping = (colour: string, halo: string, mark: string): Artwork =>
  scene(96, 96, colour, [
    { d: disc(48, 48, 48), fill: halo },
    { d: paths.mdiSpeakerWireless, at: [18, 16, 2.5] },
    { d: disc(73, 73, 15), fill: white },
    { d: mark, at: [58, 58, 1.25] },
  ]);

export const portrait = (ground: string, figure: string): Artwork =>
  scene(24, 24, figure, [
    { d: disc(12, 12, 12), fill: ground },
    { d: disc(12, 9.3, 4.2) },
    { d: 'M4,20.94c1,-3.4 4.2,-5.44 8,-5.44s7,2.04 8,5.44a12,12 0 0 1 -16,0Z' },
  ]);

export const framedCode = (): Artwork =>
  scene(24, 24, ink, [{ d: paths.mdiCropFree }, { d: paths.mdiQrcode, at: [5.4, 5.4, 0.55] }]);

export const risingShop = (): Artwork =>
  scene(24, 24, blue, [
    { d: paths.mdiStoreOutline, at: [0, 3, 0.86] },
    { d: disc(18.5, 6, 5.5), fill: white },
    { d: paths.mdiArrowUpBoldCircle, fill: green, at: [12.8, 0.3, 0.475] },
  ]);

const device = (x: number, y: number, width: number, height: number): Shape[] => [
  { d: box(x, y, width, height, 4), fill: lightBlue },
  { d: box(x, y, width, height, 4), line: 2 },
];

const speaker = (...shapes: Shape[]): Artwork => scene(48, 48, blue, shapes);

export const speakerFront = (): Artwork =>
  speaker(
    ...device(10, 3, 28, 42),
    { d: 'M18,10h12M20,14h8', line: 2 },
    { d: box(14, 19, 20, 21, 2), fill: white },
    { d: paths.mdiQrcode, at: [14.4, 20, 0.8] },
  );

export const speakerBack = (): Artwork =>
  speaker(
    ...device(10, 3, 28, 42),
    { d: disc(24, 16, 7), line: 2 },
    { d: disc(24, 16, 2.5) },
    { d: 'M16,31h16M16,36h16M16,41h8', line: 2 },
  );

export const speakerTop = (): Artwork =>
  speaker(...device(3, 14, 42, 20), { d: `${disc(14, 24, 3)}${disc(24, 24, 3)}${disc(34, 24, 3)}` });

export const speakerBottom = (): Artwork =>
  speaker(
    ...device(3, 12, 42, 20),
    { d: 'M9,35h6M33,35h6', line: 3 },
    { d: paths.mdiBarcode, at: [14.4, 12.4, 0.8] },
  );

const volumeKeys: Shape = { d: 'M24,12v6M21,15h6M21,26h6', line: 2 };
const sockets: Shape[] = [
  { d: box(21, 12, 6, 10, 2), line: 2 },
  { d: 'M24,30v7', line: 3 },
];

export const speakerSide = (side: 'left' | 'right'): Artwork =>
  speaker(...device(16, 3, 16, 42), ...(side === 'left' ? [volumeKeys] : sockets));

export const speakerGlyph = (colour: string): Artwork =>
  scene(24, 24, colour, [{ d: paths.mdiSpeakerWireless }]);

export const returnedSpeaker = (): Artwork =>
  scene(24, 24, blue, [
    { d: paths.mdiSpeaker, at: [-2, 0, 1] },
    { d: disc(17.5, 17.5, 6.5), fill: white },
    { d: paths.mdiArrowLeftCircle, at: [11.5, 11.5, 0.5] },
  ]);

/** The agent's identity card with its photo, its lines and a tick. */
export const identityCheck = (): Artwork =>
  scene(220, 121, blue, [
    { d: 'M20,105a90,90 0 0 1 180,0Z', fill: lightBlue },
    { d: box(52, 26, 116, 76, 8), fill: white },
    { d: box(52, 26, 116, 76, 8), line: 3 },
    { d: 'M52,44v-10a8,8 0 0 1 8,-8h100a8,8 0 0 1 8,8v10Z' },
    { d: box(64, 54, 34, 38, 4), fill: lightBlue },
    { d: disc(81, 67, 7) },
    { d: 'M68,90c1,-8 6,-12 13,-12s12,4 13,12Z' },
    { d: 'M108,60h46M108,72h46M108,84h24', line: 4, fill: pale },
    { d: disc(166, 96, 19), fill: white },
    { d: paths.mdiCheckCircle, fill: green, at: [147, 77, 1.58] },
  ]);

/** A course paper under a mortarboard; the mark tells whether it must be taken. */
export const course = (colour: string, halo: string, mark: string): Artwork =>
  scene(112, 120, colour, [
    { d: disc(56, 62, 54), fill: halo },
    { d: box(28, 32, 56, 72, 6), fill: white },
    { d: 'M40,66h32M40,78h32M40,90h18', line: 4, fill: pale },
    { d: paths.mdiSchool, fill: ink, at: [23, 3, 2.75] },
    { d: disc(84, 96, 18), fill: white },
    { d: disc(84, 96, 15) },
    { d: mark, fill: white, at: [74.4, 86.4, 0.8] },
  ]);

const letters = {
  A: 'M0,11L3.5,0L7,11M1.4,7.2H5.6',
  U: 'M0,0V7.5A3.5,3.5 0 0 0 7,7.5V0',
  T: 'M0,0H7M3.5,0V11',
  O: 'M0,3.5A3.5,3.5 0 0 1 7,3.5V7.5A3.5,3.5 0 0 1 0,7.5Z',
  P: 'M0,11V0H3.8A3.1,3.1 0 0 1 3.8,6.2H0',
  Y: 'M0,0L3.5,5.5L7,0M3.5,5.5V11',
};

export const autoPayLogo = (): Artwork =>
  scene(94, 27, blue, [
    { d: paths.mdiAutorenew, fill: green, at: [0, 1.5, 1] },
    ...(['A', 'U', 'T', 'O', 'P', 'A', 'Y'] as const).map(
      (letter, index): Shape => ({
        d: letters[letter],
        line: 1.8,
        at: [26.5 + index * 9.8, 8, 1],
      }),
    ),
  ]);

/** A Z folded from one band. */
export const makerLogo = (): Artwork =>
  scene(115, 89, darkGreen, [
    { d: 'M22,9H93L72,27H22Z' },
    { d: 'M93,9V25L43,64H22V62Z', fill: green },
    { d: 'M22,80V62H93V80Z' },
  ]);

export const appLogo = (): Artwork =>
  scene(48, 48, blue, [
    { d: box(0, 0, 48, 48, 11) },
    { d: 'M15,15H33L15,33H33', line: 5, fill: white },
    { d: disc(37, 11, 4), fill: lightGreen },
  ]);
