import { getData, removeData, saveData } from '../../../config/core/KeyValueStore';
import { isRecord } from '../../../utils/object';
import { parseJson } from '../../../utils/parseJson';
import { readList, readText } from '../../../utils/read';
import { REV_PICKUP_IMAGES_CACHE_KEY } from '../constants/deviceFlowConstants';

/* Fields of the service's own travel along in both records, and go back to it with the confirmation. */

export interface ImageSlot {
  imageType: string;
  isRequired?: boolean;
  /** The slot counts as filled only while this is not empty. */
  referenceId?: string;
  imageReferenceId?: string;
  imagePath?: string;
}

export interface ImageCategory {
  imageCategory: string;
  images: ImageSlot[];
}

/** Names a slot within the list of categories. */
export interface SlotPlace {
  categoryIndex: number;
  imageIndex: number;
}

export const readImageCategories = (list: unknown): ImageCategory[] =>
  (Array.isArray(list) ? list : []).filter(isRecord).map((category) => ({
    ...category,
    imageCategory: readText(category, 'imageCategory'),
    images: readList(category, 'images')
      .filter(isRecord)
      .map((slot) => ({ ...slot, imageType: readText(slot, 'imageType') })),
  }));

export const lacksRequiredPhoto = (categories: readonly ImageCategory[]): boolean =>
  categories.some(({ images }) => images.some(({ isRequired, referenceId }) => isRequired && !referenceId));

/** The list with this photo in a slot; without one, with that slot emptied. */
export const withPhoto = (
  categories: readonly ImageCategory[],
  { categoryIndex, imageIndex }: SlotPlace,
  photo?: { referenceId: string; imagePath: string },
): ImageCategory[] => {
  const change = ({ referenceId, imageReferenceId, imagePath, ...slot }: ImageSlot): ImageSlot =>
    photo ? { ...slot, ...photo, imageReferenceId: photo.referenceId } : slot;
  return categories.map((category, place) =>
    place === categoryIndex
      ? {
          ...category,
          images: category.images.map((slot, index) => (index === imageIndex ? change(slot) : slot)),
        }
      : category,
  );
};

/** A category as the device flows' confirmations take it. */
export const ImageCategoryMap = ({ imageCategory, images }: ImageCategory) => ({
  imageCategory,
  images: images.map(({ imageType, referenceId }) => ({ imageType, imageReferenceId: referenceId })),
});

/* The stored form is the list's JSON text, which the storage encodes once more. */

export const saveImageCategories = (key: string, categories: readonly ImageCategory[]): Promise<void> =>
  saveData(key, JSON.stringify(categories));

export const restoreImageCategories = async (key: string): Promise<ImageCategory[] | undefined> => {
  const text = await getData(key);
  const list = typeof text === 'string' ? parseJson(text) : undefined;
  return Array.isArray(list) ? readImageCategories(list) : undefined;
};

/** For the start and the end of a pickup: the next one must not find these photos. */
export const forgetPickupImages = (): Promise<unknown> => removeData(REV_PICKUP_IMAGES_CACHE_KEY);
