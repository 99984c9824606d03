/**
 * Files on the phone: pictures that were taken, picked, cropped or downloaded. The app knows them by path, with
 * or without "file://"; a browser can show them only by their data.
 */
const files = new Map<string, string>();

/** Keeps a file and gives its path; a file of the same name is replaced. */
export function addLocalFile(dataUri: string, name = `file-${files.size + 1}.jpg`): string {
  const path = `/storage/emulated/0/zub/${name}`;
  files.set(path, dataUri);
  return path;
}

/** A local file's path without scheme, which is how the host wants it. */
export const localPath = (uri: string): string => uri.replace(/^file:\/\//, '');

/** The data of a local file, or the address itself when it is no such file. */
export function resolveLocalFile(uri: string): string {
  return files.get(localPath(uri)) ?? uri;
}
