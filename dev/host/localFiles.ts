/**
 * Files on the phone: pictures that were taken, picked, cropped or downloaded. The app knows them by path, with
 * or without "file://"; a browser can show them only by their data.
 */
const files = new Map<string, string>();
let count = 0;

export function addLocalFile(dataUri: string, extension = 'jpg'): string {
  count += 1;
  const path = `/storage/emulated/0/zub/file-${count}.${extension}`;
  files.set(path, dataUri);
  return path;
}

/** The data of a local file, or the address itself when it is no such file. */
export function resolveLocalFile(uri: string): string {
  return files.get(uri.replace(/^file:\/\//, '')) ?? uri;
}

/** A shop front, drawn in place of a photograph. */
export const samplePicture = `data:image/svg+xml;utf8,${encodeURIComponent(
  `<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 480 360"><rect width="480" height="360" fill="#dfe7ef"/><rect y="300" width="480" height="60" fill="#a9a396"/><rect x="70" y="90" width="340" height="210" fill="#f4efe6"/><path d="M60 90h360l20 50H40z" fill="#c0483a"/><rect x="100" y="170" width="120" height="130" fill="#7b94a8"/><rect x="250" y="170" width="130" height="80" fill="#7b94a8"/><rect x="110" y="50" width="260" height="36" rx="4" fill="#2f4858"/><text x="240" y="75" text-anchor="middle" font-family="sans-serif" font-size="22" fill="#fff">General Store</text></svg>`,
)}`;
