import { AppConstants } from '../../../constants/AppConstants';
import { encodeValue } from '../../../net/apiPath';
import { NetworkConstants } from '../../../net/NetworkConstants';

/** The document store's copy of a photo, scaled into a square of `size` pixels. */
export const storeImageUrl = (id: string, size: number = AppConstants.STORE_IMAGE_SIZE): string =>
  `${NetworkConstants.DOCSTORE_URL}${encodeValue(id)}/${size}/${size}`;
