/*
 * Maps each speaker variant to its pictures by type, adding one shared SIM packet picture to the
 * configured set of both variants.
 */
import { DeviceVariantImages } from '../../../../config/families/devicesJourney/DeviceVariantImages';
import { setDefaultKey } from '../../../../utils/object';
import { picture } from '../../../shared/constants/deviceFlowImages';
import { SB_DEFAULT_VARIANT } from './SbFlowConstants';

export const SB_IMAGE_TYPE = {
  HERO: 'HERO',
  FRONT: 'FRONT',
  BOTTOM: 'BOTTOM',
  SCAN_SIM: 'SCAN_SIM',
  INSERT_SIM: 'INSERT_SIM',
  LED_BLUE: 'LED_BLUE',
  SUCCESS: 'SUCCESS',
  SIM_IMAGE: 'SIM_IMAGE',
} as const;

/**
 * The record below is Partial over these keys, so a variant may lack a picture and a reader must
 * allow for undefined.
 */
export type SbImageType = keyof typeof SB_IMAGE_TYPE;

const { TQ_1_0, TQ_2_0 } = DeviceVariantImages.dazezadiVariantImages;
/**
 * Spread in last, so it replaces a SIM_IMAGE that the configured set might bring.
 */
export const SIM_IMAGE = picture('sim-packet');

/** Answers every other variant with the default's pictures. */
export const SB_VARIANT_IMAGES = setDefaultKey<Partial<Record<SbImageType, string>>>(
  { TQ_1_0: { ...TQ_1_0, SIM_IMAGE }, TQ_2_0: { ...TQ_2_0, SIM_IMAGE } },
  SB_DEFAULT_VARIANT,
);

export const TQ_EMPTY_ORDER_IMG = picture('empty-order');
