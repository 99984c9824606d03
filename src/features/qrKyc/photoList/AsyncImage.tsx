/*
 * Shows a small picture of a document, preferring a file path remembered on this phone over a
 * download. The path is looked up asynchronously under a key made of file, merchant and category,
 * and a placeholder fills the gap until the answer is there.
 */
import { useEffect, useState } from 'react';
import { getData } from '../../../config/core/KeyValueStore';
import { AppConstants } from '../../../constants/AppConstants';
import { KefImage } from '../../../uikit/images/KefImage';
import { localCopyKey } from '../../onboarding/shared/actions/merchantDocumentActions';
import { storeImageUrl } from '../../storeImages/shared/storeImageUrl';

const THUMBNAIL_SIZE = 300;

const Thumbnail = KefImage`
  width: 68px;
  height: 40px;
  border-radius: 2px;
`;

interface AsyncImageProps {
  fileID: string;
  merchantID: string;
  category: string;
  isBranding?: boolean;
}

/** A document's thumbnail: the file that this phone uploaded, else the document store's copy. */
export const AsyncImage = ({ fileID, merchantID, category, isBranding }: AsyncImageProps) => {
  // The path is kept with the key it was found under. When the props change from document A to B,
  // A's path no longer matches and the placeholder shows instead of the wrong picture.
  const [found, setFound] = useState<{ key: string; path: unknown }>();
  const key = localCopyKey(fileID, merchantID, category);

  useEffect(() => {
    // Cleared on unmount or key change, so that a late answer for an old key cannot overwrite a
    // newer one.
    let isWanted = true;
    void getData(key).then((path) => isWanted && setFound({ key, path }));
    return () => {
      isWanted = false;
    };
  }, [key]);

  const sourceOf = (path: unknown) =>
    path && typeof path === 'string' ? AppConstants.FILE_PATH + path : storeImageUrl(fileID, THUMBNAIL_SIZE);
  const placeholder = AppConstants.IMAGE_URL[isBranding ? 'NO_BRANDING' : 'NO_BRANDING_QR'];
  const uri = found?.key === key ? sourceOf(found.path) : placeholder;
  return <Thumbnail source={{ uri }} resizeMode="contain" width={68} height={40} />;
};
