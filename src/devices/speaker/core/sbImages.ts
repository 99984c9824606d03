import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { TQConfig } from '../../../config/families/TQConfig';
import { getObjectValue, isNullOrEmptyObject, isRecord, ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { SB_DEFAULT_VARIANT } from '../shared/constants/SbFlowConstants';
import type { SbImageType } from '../shared/constants/SbFlowImages';
import { SbDataStore } from './SbDataStore';

/** Fills the store's pictures from the settings, unless it has some. */
export const fetchVariantImages = async (): Promise<void> => {
  const store = SbDataStore.getInstance();
  if (!isNullOrEmptyObject(store.getVariantImageMap())) return;
  try {
    const images = getObjectValue(await TQConfig.clazz.getInstance().getConfig(), 'tqVariantImages');
    store.setVariantImageMap(isRecord(images) ? images : undefined);
  } catch {
    // The next screen asks again.
  }
};

/** A picture of a variant, by default of the flow's. "TQ" has none. */
export const getSbImage = (
  type: SbImageType,
  variant = SbDataStore.getInstance().getTQVariant(),
): string | undefined =>
  readText(ownEntry(SbDataStore.getInstance().getVariantImageMap(), variant || SB_DEFAULT_VARIANT), type) ||
  undefined;

/** `getSbImage` for a screen, which draws again when the pictures have been read. */
export const useSbImages = (): typeof getSbImage => {
  useObservable(SbDataStore.getInstance().variantImageMap);
  useOnOpen(fetchVariantImages);
  return getSbImage;
};
