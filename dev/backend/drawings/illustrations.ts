/*
 * Makes the large pictures for messages, sheets and empty lists. Most rows go through about, which
 * lays a blue subject on a pale oval and may add a small mark at the lower right to say how things
 * stand. A few pictures, such as the rate card and the map, are drawn by hand. The first matching
 * pattern counts, so no-branding-qr has to stay above no-branding, which would match it too.
 */
import { type Artwork, disc, scene } from '../../../src/constants/icons/artwork';
import { blue, ink, lightBlue, orange } from '../../../src/constants/icons/colours';
import { drawings } from '../../../src/constants/icons/drawings';
import { mdiExclamationThick, mdiMagnify } from '../../../src/constants/icons/paths';
import { badge } from '../../../src/constants/icons/pictures';
import { type PictureTable, placed, svg, words } from './svg';

/** What a message is about, and a mark that says how it stands. */
const about = (subject: Artwork, mark?: Artwork): string =>
  svg(
    '0 0 200 160',
    `<ellipse cx="100" cy="80" rx="90" ry="72" fill="${lightBlue}"/>${placed({ ...subject, colour: blue }, 100, 80, 100)}${mark ? placed(mark, 146, 120, 42) : ''}`,
  );

/**
 * These four are the marks that about sets beside a subject. They keep their own colours, while
 * the subject is turned blue.
 */
const done = drawings.ImageApproved();
const off = drawings.ImageRejected();
const notFound = badge(orange, mdiMagnify);
const attention = badge(orange, mdiExclamationThick);

/**
 * The arcs have a line width, so they are stroked and left unfilled; the dot has none and is
 * filled.
 */
const WIFI = scene(24, 24, blue, [
  { d: 'M2,9a15,15 0 0 1 20,0M5.5,12.7a10,10 0 0 1 13,0M9,16a5,5 0 0 1 6,0', line: 2 },
  { d: disc(12, 19.5, 1.5) },
]);

/**
 * The first row is the heading. The constant type keeps each row a pair, so both parts are known
 * to be there when it is taken apart.
 */
const RATES = [
  ['Paid with', 'Fee'],
  ['UPI', 'Free'],
  ['Debit card', '0.9%'],
  ['Credit card', '1.8%'],
  ['Foreign card', '2.9%'],
] as const;

/**
 * Five rows of 44 below a margin of 5 end at 225, inside the height of 230. A sixth row needs a
 * taller box.
 */
const rateCard = svg(
  '0 0 360 230',
  RATES.map(([means, fee], row) => {
    const top = 5 + row * 44;
    // The heading is white on blue; below it odd rows are white and even rows pale blue, so row 1
    // is white and row 2 is tinted.
    const [ground, colour] = row === 0 ? [blue, '#fff'] : [row % 2 ? '#fff' : lightBlue, ink];
    // Both texts keep 16 from the edges of the row: the means starts at 32, and the fee ends at
    // 328 of 344.
    return `<rect x="16" y="${top}" width="328" height="44" fill="${ground}"/>${words(32, top + 27, 15, colour, means, 'start')}${words(328, top + 27, 15, colour, fee, 'end')}`;
  }).join(''),
);

/** The large pictures of messages, sheets and empty lists. */
export const illustrations: PictureTable = [
  [/\/error\./, about(drawings.FailedWarning())],
  [/no-gps/, about(drawings.Location(), off)],
  [/no-wifi/, about(WIFI, off)],
  [/no_banks/, about(drawings.Bank(), notFound)],
  [/no_notifications/, about(drawings.Notifications())],
  [/no-qr/, about(drawings.QR(), notFound)],
  [/no-branding-qr/, about(drawings.QrScan())],
  [/no-branding/, about(drawings.Camera())],
  [/no-(service-)?merchant/, about(drawings.ShopPlaceHolder(), notFound)],
  [/empty-task/, about(drawings.Assignment())],
  [/missed-call/, about(drawings.Call())],
  [/QR_Drop/, about(drawings.QR(), attention)],
  [/complete-audit/, about(drawings.Tasks(), attention)],
  [/tracking-consent/, about(drawings.MapRoute())],
  [/agent-onboarding\/success/, about(drawings.MerchantKyc(), done)],
  [/success-image/, svg('0 0 200 160', placed(drawings.SuccessCircle(), 100, 80, 144))],
  [/rate-card/, rateCard],
  [
    /sample-map/,
    svg(
      '0 0 142 128',
      '<rect width="142" height="128" fill="#e6eddf"/><path d="M0 34l142 14M0 100l142-12M36 0l10 128M110 0l-8 128" stroke="#fff" stroke-width="7"/>',
    ),
  ],
  [
    /blurred/,
    svg(
      '0 0 288 120',
      '<path d="M24 60h1M76 44h150M76 78h100" stroke="#dfe3e8" stroke-width="22" stroke-linecap="round"/>',
    ),
  ],
];
