import { drawings } from '../../../src/constants/icons/drawings';
import { type PictureTable, placed, svg, words } from './svg';

/* Drawn in place of photographs. None has a caption: screens lay dots and labels over a photo's edges. */

const photo = (ground: string, content: string): string =>
  svg('0 0 480 360', `<rect width="480" height="360" fill="${ground}"/>${content}`);

/**
 * The name is centred on a sign 260 wide at a fixed size of 22 and is not fitted to it, so it has
 * to be short.
 */
const shopFront = (name: string, awning: string): string =>
  photo(
    '#dfe7ef',
    `<rect y="300" width="480" height="60" fill="#a9a396"/><rect x="70" y="90" width="340" height="210" fill="#f4efe6"/><path d="M60 90h360l20 50H40z" fill="${awning}"/><rect x="100" y="170" width="120" height="130" fill="#7b94a8"/><rect x="250" y="170" width="130" height="80" fill="#7b94a8"/><rect x="110" y="50" width="260" height="36" rx="4" fill="#2f4858"/>${words(240, 75, 22, '#fff', name)}`,
  );

/**
 * The goods are one thick dashed line, and widths is its dash pattern. With "34 17" a line of 340
 * shows seven goods, since six steps of 51 make 306 and the last 34 fill the rest. The line is 50
 * thick around y = 80, so it ends at 105, just where the shelf begins.
 */
const shelves = (goods: string, widths: string): string =>
  photo(
    '#d9d4c7',
    `<rect y="300" width="480" height="60" fill="#a9a396"/><path d="M50 110h380M50 190h380" stroke="#7a5c3e" stroke-width="10"/><path d="M70 80h340M70 160h340" stroke="${goods}" stroke-width="50" stroke-dasharray="${widths}"/><rect x="120" y="240" width="240" height="75" fill="#7a5c3e"/><path d="M108 240h264" stroke="#5c4229" stroke-width="12"/>`,
  );

/**
 * Made for a box of 200 by 200, with the head in the middle at x = 100.
 */
const FACE =
  '<circle cx="100" cy="80" r="38" fill="#b9805a"/><path d="M60 78c0-60 80-60 80 0 0-20-80-20-80 0z" fill="#2b211c"/><path d="M30 200c0-90 140-90 140 0z" fill="#3c6e71"/>';
/**
 * Content given by a caller replaces the face, so a face with a mark has to be passed as FACE plus
 * the mark.
 */
const portrait = (ground: string, content = FACE): string =>
  svg('0 0 200 200', `<rect width="200" height="200" fill="${ground}"/>${content}`);

/** Photographs in the company's document store, by how their ids begin. */
export const photos = {
  photo: portrait('#cfe3dc'),
  shop: shopFront('General Store', '#c0483a'),
  interior: shelves('#c0483a', '34 17'),
  sticker: photo(
    '#d9d4c7',
    '<rect x="140" y="40" width="200" height="260" rx="10" fill="#fff"/><rect x="140" y="40" width="200" height="50" rx="10" fill="#0070d9"/><path d="M176 126h40v40h-40zM264 126h40v40h-40zM176 224h40v40h-40zM268 228h12v12h-12zM292 252h12v12h-12zM234 188h12v12h-12z" fill="none" stroke="#222" stroke-width="12"/>',
  ),
  document: photo(
    '#d9d4c7',
    '<rect x="70" y="70" width="340" height="210" rx="12" fill="#fff"/><rect x="95" y="110" width="90" height="110" fill="#9fc4e6"/><path d="M210 120h170M210 160h140M210 200h160" stroke="#7b94a8" stroke-width="12"/>',
  ),
  device: photo(
    '#d9d4c7',
    '<rect x="160" y="60" width="160" height="230" rx="24" fill="#2f4858"/><circle cx="240" cy="200" r="55" fill="#7b94a8"/><circle cx="240" cy="100" r="8" fill="#4db5ff"/>',
  ),
};

/**
 * Covers 144 to 192 across and 8 to 56 down, the top right corner, clear of the head that ends at
 * 138.
 */
const approved = placed(drawings.ImageApproved(), 168, 32, 48);
/**
 * Three faint copies, 14 apart, look like a photo taken with a moving hand.
 */
const shaken = [-14, 0, 14].map((x) => `<g opacity=".4" transform="translate(${x} 0)">${FACE}</g>`).join('');

/** The examples that show an agent what to photograph. */
export const examplePhotos: PictureTable = [
  [/exterior-1|shop-sample-1/, photos.shop],
  [/exterior-2|shop-sample-2/, shopFront('Medicals', '#3c9a5f')],
  [/interior-1|shop-sample-3/, photos.interior],
  [/interior-2|shop-sample-4/, shelves('#3c6e71', '18 8 44 8')],
  [/shop-sample-5/, shopFront('Tea Stall', '#e0b341')],
  [/shop-sample-6/, shopFront('Bakery', '#8a5a9e')],
  [/shop-sample-7/, photos.document],
  [/agent-id.*photo-1/, portrait('#cfe3dc', FACE + approved)],
  [/agent-id.*photo-2/, portrait('#cfe3dc', shaken + placed(drawings.ImageRejected(), 168, 32, 48))],
  [/agent-id.*photo-3/, portrait('#f0f0f0', FACE + approved)],
  [/agent-id/, photos.photo],
];
