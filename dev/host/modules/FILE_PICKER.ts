/*
 * Hands out the pictures that wait in host.pictures, one for each pick. buildMediaPicker must be
 * called before every pick, whichever of the three pick methods follows, since they share one
 * flag.
 */
import type { FILE_PICKER as Binding, PickedFile } from '../../../src/host/FilePicker';
import { sampleShop } from '../../backend/pictures';
import type { HostState } from '../HostState';
import { addLocalFile } from '../localFiles';

export function FILE_PICKER(host: HostState): typeof Binding {
  let isBuilt = false;
  const pick = async (): Promise<PickedFile[]> => {
    if (!isBuilt) {
      throw new Error('No media picker was built');
    }
    // Used up before the picture is looked at, so a cancelled pick needs a new build too.
    isBuilt = false;
    // An empty queue is no failure: the empty object leads to the sample picture.
    const picture = host.pictures.shift() ?? {};
    if (picture === 'cancel') {
      throw new Error('Cancelled');
    }
    const path = picture.path ?? addLocalFile(sampleShop);
    // The queued picture is spread last, so its own type or name wins over these defaults.
    return [{ path, type: 'image/jpeg', fileName: path.slice(path.lastIndexOf('/') + 1), ...picture }];
  };
  return {
    CAMERA_AND_DOCUMENTS: 'CAMERA_AND_DOCUMENTS',
    CAMERA_AND_GALLERY: 'CAMERA_AND_GALLERY',
    buildMediaPicker() {
      isBuilt = true;
    },
    pick,
    pickCamera: pick,
    pickGallery: pick,
  };
}
