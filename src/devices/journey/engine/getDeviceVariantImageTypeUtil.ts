import type { UnknownRecord } from '../../../utils/object';
import { isRecord, ownEntry } from '../../../utils/object';
import { ALLOWED_IMAGE_PROPS } from '../config/DmsFlowConstants';

/** The pictures that a screen's settings ask for, of the device's variant or else the default ones. */
export const getDeviceVariantImageTypeUtil = (
  variantImageMap: unknown,
  imagesPropMappings: unknown,
  deviceVariant?: string,
): UnknownRecord => {
  const fallback = ownEntry(variantImageMap, 'default');
  const set = ownEntry(variantImageMap, deviceVariant) ?? fallback;
  if (!set || !isRecord(imagesPropMappings)) return {};
  return Object.fromEntries(
    Object.entries(imagesPropMappings)
      .filter(([name]) => ALLOWED_IMAGE_PROPS.includes(name))
      .map(([name, type]) => [name, ownEntry(set, type) ?? ownEntry(fallback, type)]),
  );
};
