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
