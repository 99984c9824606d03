import { deploymentSettings } from '../../src/constants/deploymentSettings';

const svg = (viewBox: string, content: string): string =>
  `data:image/svg+xml;utf8,${encodeURIComponent(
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

/** What an address on the company's document server shows, for a browser that can't reach it. */
export function pictureFor(url: string): string | undefined {
  const isDocument = Object.values(deploymentSettings.DOCSTORE_HOST).some((host) => url.startsWith(host));
  return isDocument ? (url.includes('/photo-') ? samplePortrait : sampleShop) : undefined;
}
