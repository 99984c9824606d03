/*
 * Gives the small pictures of rows, tiles and map markers, each as an SVG data address beside a
 * pattern for the address it replaces. Most of the artwork is the app's own, set plain, in blue or
 * on a pale disc, while map markers share one pin shape with a changing colour and mark. Patterns
 * are tried from the top, so a new one must not catch addresses meant for a later row.
 */
import { type Artwork, glyph } from '../../../src/constants/icons/artwork';
import { blue, gold, green, lightBlue, orange, red, silver } from '../../../src/constants/icons/colours';
import { drawings } from '../../../src/constants/icons/drawings';
import * as paths from '../../../src/constants/icons/paths';
import { type PictureTable, placed, svg, words } from './svg';

const plain = (artwork: Artwork): string => svg('0 0 48 48', placed(artwork, 24, 24, 48));

/**
 * The artwork's colour gives way to blue, but shapes with a fill of their own keep it. A square of
 * 30 has a diagonal of about 42, so its corners stay within the disc of 48.
 */
const onDisc = (artwork: Artwork): string =>
  svg(
    '0 0 48 48',
    `<circle cx="24" cy="24" r="24" fill="${lightBlue}"/>${placed({ ...artwork, colour: blue }, 24, 24, 30)}`,
  );

const inBlue = (artwork: Artwork): string => plain({ ...artwork, colour: blue });

/**
 * The inner rectangle runs the other way round from the outline, which leaves it open as a window
 * when the path is filled.
 */
const SIM_CARD = glyph('M10,2H18A2,2 0 0 1 20,4V20A2,2 0 0 1 18,22H6A2,2 0 0 1 4,20V8ZM8,11V19H16V11Z');

/**
 * The head is a circle of radius 12 around (12, 12) and the tip is at (12, 36), the bottom of the
 * 24 by 36 box. The hotspot picture uses the same path in a wider box.
 */
const PIN = 'M12 36C4 24 0 18 0 12a12 12 0 0124 0c0 6-4 12-12 24z';
const DOT = '<circle cx="12" cy="12" r="5" fill="#fff"/>';
/**
 * A mark is drawn in white, 16 wide at most, in the middle of the head; without one the pin gets
 * the white dot.
 */
const pin = (colour: string, mark?: string): string =>
  svg(
    '0 0 24 36',
    `<path d="${PIN}" fill="${colour}"/>${mark ? placed(glyph(mark, '#fff'), 12, 12, 16) : DOT}`,
  );

/** The small pictures of rows, tiles and maps. */
export const icons: PictureTable = [
  [/hotspot-tonquil|96\/tonquil\./, onDisc(drawings.Dazezadi())],
  [/96\/(edc|pos)\./, onDisc(drawings.PosDevice())],
  [/96\/sim[-_]card/, onDisc(SIM_CARD)],
  [/inventory.*\/audit\./, onDisc(drawings.Tasks())],
  [/96\/found/, onDisc(drawings.Search())],
  [/96\/receive/, onDisc(drawings.Inventory())],
  [/96\/health/, onDisc(drawings.SectorPerformance())],
  [/96\/kyc/, onDisc(drawings.MerchantKyc())],
  [/96\/loan/, onDisc(drawings.Earnings())],
  [/96\/dues/, onDisc(drawings.DuesCollectionHome())],
  [/96\/brenlow/, onDisc(drawings.LmsSchool())],
  [/\/banks\//, onDisc(drawings.Bank())],

  [/scorecard\/.*onboarding/i, plain(drawings.MerchantOnboarding())],
  [/scorecard\/kyc/, plain(drawings.KYCMoRatio())],
  [/scorecard\/Servicing/, plain(drawings.MerchantServicing())],
  [/scorecard\/Devices/, inBlue(drawings.Dazezadi())],

  [/zub_logo/, plain(drawings.ZubLogo())],
  [/zorvane-logo/, plain(drawings.ZorvaneLogo())],
  [/upi-logo/, inBlue(drawings.Smartphone())],
  [/checkout\/.*-logo/, onDisc(drawings.Earnings())],

  [/high-priority/, plain(drawings.HighPriorityTask())],
  [/tq.*\/watch/, plain(drawings.WatchDemo())],
  [
    /\/sos/,
    svg('0 0 48 48', `<circle cx="24" cy="24" r="24" fill="${red}"/>${words(24, 30, 17, '#fff', 'SOS')}`),
  ],

  [
    /\/hotspot\./,
    svg(
      '-18 -12 60 60',
      `<circle cx="12" cy="18" r="28" fill="#ff1b8d" opacity=".2"/><path d="${PIN}" fill="#ff1b8d"/>${DOT}`,
    ),
  ],
  [/map\/gold/, pin(gold, paths.mdiStar)],
  [/map\/silver/, pin(silver, paths.mdiStar)],
  [/map\/tagged/, pin(green, paths.mdiCheckBold)],
  [/map\/untagged/, pin(orange, paths.mdiQrcode)],
  [/map\/last-visit/, pin(blue, paths.mdiStoreOutline)],
  [/map\/flag/, pin(red, paths.mdiFlag)],
  [/map\/pin/, pin(red)],
];
