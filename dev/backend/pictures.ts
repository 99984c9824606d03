import { deploymentSettings } from '../../src/constants/deploymentSettings';
import { glyph } from '../../src/constants/icons/artwork';
import { grey } from '../../src/constants/icons/colours';
import { mdiImageMultipleOutline } from '../../src/constants/icons/paths';
import { devicePictures } from './drawings/devicePictures';
import { icons } from './drawings/icons';
import { illustrations } from './drawings/illustrations';
import { examplePhotos, photos } from './drawings/photos';
import { placed, svg } from './drawings/svg';

export const sampleShop = photos.shop;
export const samplePortrait = photos.photo;

const pictureServer = [...examplePhotos, ...icons, ...illustrations, ...devicePictures];
const unknownPicture = svg('0 0 24 24', placed(glyph(mdiImageMultipleOutline, grey), 12, 12, 24));

/** The address of a photograph, for answers that hand one out. */
export const photoUrl = (kind: keyof typeof photos, id: string | number): string =>
  `${deploymentSettings.DOCSTORE_HOST.stage}/${kind}-${id}`;

/** What an address on the company's servers shows, for a browser that can't reach them. */
export function pictureFor(url: string): string | undefined {
  if (url.startsWith(deploymentSettings.IMAGE_SERVER)) {
    return pictureServer.find(([address]) => address.test(url))?.[1] ?? unknownPicture;
  }
  // No real server has such a name.
  if (/^https?:\/\/[^/]+\.example\//.test(url)) {
    return Object.entries(photos).find(([kind]) => url.includes(`/${kind}-`))?.[1] ?? sampleShop;
  }
  return undefined;
}
