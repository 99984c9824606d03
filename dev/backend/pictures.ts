import { deploymentSettings } from '../../src/constants/deploymentSettings';
import { speakerPictures } from './speakerPictures';

const svg = (viewBox: string, content: string): string =>
  `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="${viewBox}">${content}</svg>`,
  )}`;

/** A shop front, drawn in place of a photograph. */
export const sampleShop = svg(
  '0 0 480 360',
  '<rect width="480" height="360" fill="#dfe7ef"/><rect y="300" width="480" height="60" fill="#a9a396"/><rect x="70" y="90" width="340" height="210" fill="#f4efe6"/><path d="M60 90h360l20 50H40z" fill="#c0483a"/><rect x="100" y="170" width="120" height="130" fill="#7b94a8"/><rect x="250" y="170" width="130" height="80" fill="#7b94a8"/><rect x="110" y="50" width="260" height="36" rx="4" fill="#2f4858"/><text x="240" y="75" text-anchor="middle" font-family="sans-serif" font-size="22" fill="#fff">General Store</text>',
);

/** An agent's portrait. */
export const samplePortrait = svg(
  '0 0 200 200',
  '<rect width="200" height="200" fill="#cfe3dc"/><circle cx="100" cy="80" r="38" fill="#b9805a"/><path d="M60 78c0-60 80-60 80 0 0-20-80-20-80 0z" fill="#2b211c"/><path d="M30 200c0-90 140-90 140 0z" fill="#3c6e71"/>',
);

const TICK = '<path d="M91 72l7 7 12-14" fill="none" stroke="#fff" stroke-width="4"/>';
const PIN =
  '<path d="M100 86c-7-9-11-13-11-18a11 11 0 0122 0c0 5-4 9-11 18z" fill="#fff"/><circle cx="100" cy="68" r="4" fill="#0070d9"/>';
const letters = (text: string, size: number): string =>
  `<text x="100" y="${72 + size * 0.36}" text-anchor="middle" font-family="sans-serif" font-weight="bold" font-size="${size}" fill="#fff">${text}</text>`;

const drawing = (colour: string, symbol: string): string =>
  svg(
    '0 0 200 160',
    `<ellipse cx="100" cy="88" rx="86" ry="66" fill="#e3effa"/><rect x="62" y="30" width="76" height="108" rx="10" fill="#fff" stroke="${colour}" stroke-width="4"/><circle cx="100" cy="72" r="20" fill="${colour}"/>${symbol}<path d="M78 106h44M78 118h28" stroke="#9fc4e6" stroke-width="5"/>`,
  );

const mapPin = svg(
  '0 0 24 36',
  '<path d="M12 36C4 24 0 18 0 12a12 12 0 0124 0c0 6-4 12-12 24z" fill="#d5473d"/><circle cx="12" cy="12" r="5" fill="#fff"/>',
);

/** Drawings on the company's picture server, by what their addresses say; the last one stands for all others. */
const sampleDrawings: [RegExp, string][] = [
  ...speakerPictures.map(([name, viewBox, content]): [RegExp, string] => [name, svg(viewBox, content)]),
  [/\/(no[-_]|error)/, drawing('#e37400', letters('!', 30))],
  [
    /high-priority/,
    svg(
      '0 0 24 24',
      '<path d="M5 12l7-7 7 7M5 20l7-7 7 7" fill="none" stroke="#d64b40" stroke-width="3.5"/>',
    ),
  ],
  [
    /sample-map/,
    svg(
      '0 0 142 128',
      '<rect width="142" height="128" fill="#e6eddf"/><path d="M0 34l142 14M0 100l142-12M36 0l10 128M110 0l-8 128" stroke="#fff" stroke-width="7"/>',
    ),
  ],
  [
    /\/hotspot\.png/,
    svg(
      '-18 -12 60 60',
      '<circle cx="12" cy="18" r="28" fill="#ff1b8d" opacity=".2"/><path d="M12 36C4 24 0 18 0 12a12 12 0 0124 0c0 6-4 12-12 24z" fill="#ff1b8d"/><circle cx="12" cy="12" r="5" fill="#fff"/>',
    ),
  ],
  [/\/sos/, drawing('#d5473d', letters('SOS', 15))],
  [/shop-sample/, sampleShop],
  [/\/map\//, mapPin],
  [/\/banks\//, svg('80 52 40 40', `<circle cx="100" cy="72" r="20" fill="#2f4858"/>${letters('₹', 22)}`)],
  [
    /blurred/,
    svg(
      '0 0 288 120',
      '<path d="M24 60h1M76 44h150M76 78h100" stroke="#dfe3e8" stroke-width="22" stroke-linecap="round"/>',
    ),
  ],
  [/logo/, drawing('#0070d9', letters('Z', 26))],
  [/tracking|hotspot/, drawing('#0070d9', PIN)],
  [/./, drawing('#0070d9', TICK)],
];

/** A small icon: the first letter of its file's name on a disc. */
const icon = (name: string): string =>
  svg(
    '80 52 40 40',
    `<circle cx="100" cy="72" r="20" fill="#0070d9"/>${letters(name.charAt(0).toUpperCase(), 22)}`,
  );

const labelled = (content: string, label: string): string =>
  svg(
    '0 0 480 360',
    `<rect width="480" height="360" fill="#d9d4c7"/>${content}<text x="240" y="340" text-anchor="middle" font-family="sans-serif" font-size="20" fill="#2f4858">${label}</text>`,
  );

/** Photographs in the company's document store, by how their ids begin; any other id shows the shop front. */
const samplePhotos = {
  photo: samplePortrait,
  shop: sampleShop,
  interior: labelled(
    '<path d="M50 110h380M50 190h380" stroke="#7a5c3e" stroke-width="10"/><path d="M70 80h340M70 160h340" stroke="#c0483a" stroke-width="50" stroke-dasharray="34 17"/><rect x="120" y="230" width="240" height="75" fill="#7a5c3e"/>',
    'Inside the shop',
  ),
  sticker: labelled(
    '<rect x="140" y="40" width="200" height="260" rx="10" fill="#fff"/><rect x="140" y="40" width="200" height="50" rx="10" fill="#0070d9"/><path d="M176 126h40v40h-40zM264 126h40v40h-40zM176 224h40v40h-40zM268 228h12v12h-12zM292 252h12v12h-12zM234 188h12v12h-12z" fill="none" stroke="#222" stroke-width="12"/>',
    'Sticker at the counter',
  ),
  document: labelled(
    '<rect x="70" y="70" width="340" height="210" rx="12" fill="#fff"/><rect x="95" y="110" width="90" height="110" fill="#9fc4e6"/><path d="M210 120h170M210 160h140M210 200h160" stroke="#7b94a8" stroke-width="12"/>',
    'Document',
  ),
  device: labelled(
    '<rect x="160" y="60" width="160" height="230" rx="24" fill="#2f4858"/><circle cx="240" cy="200" r="55" fill="#7b94a8"/><circle cx="240" cy="100" r="8" fill="#4db5ff"/>',
    'Device',
  ),
};

/** The address of a photograph, for answers that hand one out. */
export const photoUrl = (kind: keyof typeof samplePhotos, id: string | number): string =>
  `${deploymentSettings.DOCSTORE_HOST.stage}/${kind}-${id}`;

/** What an address on the company's servers shows, for a browser that can't reach them. */
export function pictureFor(url: string): string | undefined {
  if (url.startsWith(deploymentSettings.IMAGE_SERVER)) {
    const iconName = /(\w+)\.svg$/.exec(url)?.[1];
    if (iconName) return icon(iconName);
    if (url.includes('/scorecard/')) return icon(url.slice(url.lastIndexOf('/') + 1));
    return url.includes('/agent-id/') ? samplePortrait : sampleDrawings.find(([name]) => name.test(url))?.[1];
  }
  // No real server has such a name.
  if (/^https?:\/\/[^/]+\.example\//.test(url)) {
    return Object.entries(samplePhotos).find(([kind]) => url.includes(`/${kind}-`))?.[1] ?? sampleShop;
  }
  return undefined;
}
