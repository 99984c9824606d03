/*
 * Draws the speakers, card machines, SIM cards and order pages that the app would load as images,
 * and pairs them with patterns for their addresses. Small pieces of SVG markup are nested: a face
 * goes on a body, a mark goes over the whole, and upright turns the result into a picture. The
 * first pattern that matches counts, so narrow ones must stay above broad ones:
 * card-machine-ordered comes before card-machine, and the pattern for nearly any tq file comes
 * last.
 */
import { drawings } from '../../../src/constants/icons/drawings';
import { type PictureTable, placed, svg, words } from './svg';

/**
 * A code of 60 by 60 with its top left corner at the point. At x = 70 it spans 70 to 130, which
 * centres it on a body whose middle is 100.
 */
const squares = (x: number, y: number) =>
  `<g transform="translate(${x} ${y})"><rect width="60" height="60" fill="#fff"/><path d="M8 8h14v14H8zM38 8h14v14H38zM8 38h14v14H8z" fill="none" stroke="#222" stroke-width="4"/><path d="M34 34h8v8h-8zM46 46h8v8h-8z" fill="#222"/></g>`;

/**
 * The face comes after the case in the markup, so it is painted on top of it.
 */
const body = (face: string) => `<rect x="45" y="20" width="110" height="180" rx="18" fill="#2f4858"/>${face}`;
/**
 * The colour is that of the small lamp at the top: grey for a speaker at rest, bright blue in the
 * pictures of success.
 */
const front = (light: string) =>
  body(
    `<circle cx="100" cy="38" r="6" fill="${light}"/>${squares(70, 56)}<circle cx="100" cy="158" r="28" fill="#7b94a8"/>`,
  );
/**
 * Drawn around x = 100, so it fits both alone and inside a body.
 */
const SIM =
  '<path d="M70 70h45l15 15v65H70z" fill="#fff" stroke="#7b94a8" stroke-width="3"/><rect x="83" y="100" width="34" height="34" rx="5" fill="#e0b341"/>';
/**
 * Each row starts 17 further right and 38 lower. The third runs from x = 44 to 234, and the box
 * cuts it off at 200.
 */
const confetti = ['#0070d9', '#e37400', '#3c9a5f']
  .map(
    (colour, row) =>
      `<path d="M${10 + row * 17} ${30 + row * 38}q90 -40 190 10" fill="none" stroke="${colour}" stroke-width="5" stroke-dasharray="5 29"/>`,
  )
  .join('');

/**
 * A line of 56 with dashes of 14 and gaps of 7 gives exactly three keys: 14 + 7 + 14 + 7 + 14.
 */
const KEYS =
  '<path d="M72 128h56M72 150h56M72 172h56" stroke="#dfe7ef" stroke-width="12" stroke-dasharray="14 7"/>';

const cardMachine = body(`<rect x="62" y="40" width="76" height="66" rx="4" fill="#9fc4e6"/>${KEYS}`);
const cardMachineBack = body(
  `<rect x="62" y="40" width="76" height="60" rx="6" fill="none" stroke="#7b94a8" stroke-width="3"/>${squares(70, 120)}`,
);
/**
 * Centred near the lower right corner of the body; it reaches 180 across and 212 down, still
 * inside the box of 200 by 220.
 */
const done = placed(drawings.ImageApproved(), 152, 184, 56);

/** The page of the merchant's own app on which a speaker is ordered. */
const orderPage = `<g transform="translate(14 16) scale(.75)">${front('#7b94a8')}</g><rect x="20" y="188" width="138" height="36" rx="18" fill="#0070d9"/>${words(89, 211, 14, '#fff', 'Order Tonquil')}`;

const upright = (content: string): string => svg('0 0 200 220', content);

/** Speakers, card machines and what comes with them. */
export const devicePictures: PictureTable = [
  [/card-machine-background/, svg('0 0 200 200', '<rect width="200" height="200" fill="#e3effa"/>')],
  [/card-machine-ordered|merchants.*\/success\./, upright(cardMachine + done)],
  [/card-machine/, upright(cardMachine)],
  // The same name is the machine's back in one size, and where its SIM goes in the other.
  [/500\/500\/profile-back/, upright(body(SIM))],
  [/PosScanQR|profile-back/, upright(cardMachineBack)],
  [
    /limited-offer/,
    svg(
      '0 0 115 12',
      '<path d="M0 0h115l-6 12H0z" fill="#3c9a5f"/><text x="6" y="9" font-family="sans-serif" font-size="8" fill="#fff">LIMITED PERIOD OFFER</text>',
    ),
  ],
  [/empty-order/, svg('0 0 178 247', orderPage)],
  [/celebration/, upright(confetti)],
  [
    /tq.*\/branding/,
    svg(
      '0 0 100 108',
      '<rect width="100" height="108" fill="#e3effa"/><text x="50" y="20" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="9" fill="#0070d9">Scan and pay</text><rect x="7" y="55" width="22" height="38" rx="4" fill="#2f4858"/><circle cx="18" cy="80" r="7" fill="#7b94a8"/>',
    ),
  ],
  [
    /qr-board/,
    upright(
      `<rect x="50" y="40" width="100" height="130" rx="8" fill="#0070d9"/>${squares(70, 80)}<path d="M40 176h120" stroke="#7b94a8" stroke-width="10"/>`,
    ),
  ],
  [/sim-packet/, upright(SIM)],
  [/tq.*sim\w*\.png/i, upright(body(SIM))],
  [
    /tq.*bottom/,
    upright(`<rect x="30" y="65" width="140" height="90" rx="18" fill="#2f4858"/>${squares(70, 80)}`),
  ],
  [/led-image|_LED/, upright(front('#4db5ff'))],
  [/success-tq|replace-success/, upright(front('#4db5ff') + done)],
  [/\/(tq[^/]*|nfc)\.png/, upright(front('#7b94a8'))],
];
