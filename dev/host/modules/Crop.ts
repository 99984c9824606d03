/*
 * Cuts nothing: the picture's data goes unchanged into another local file, whose path is returned.
 */
import type { Crop as Binding } from '../../../src/host/Crop';
import { addLocalFile, resolveLocalFile } from '../localFiles';

export const Crop = (): typeof Binding => ({
  init() {},
  crop: async ({ srcUrl }) => addLocalFile(resolveLocalFile(srcUrl)),
});
