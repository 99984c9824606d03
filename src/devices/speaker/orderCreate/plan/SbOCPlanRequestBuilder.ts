/*
 * Builds the request bodies for the catalogue and for a new workflow. Each names the buyer in the
 * same form; the two catalogue bodies differ in their filter, by device type for the variants and
 * by base variant for its languages. Nothing is fetched or kept here.
 */
import { getEntryPoint } from '../../../shared/getEntryPoint';
import {
  CatalogueFilterType,
  CatalogueProductType,
  EntityType,
  SERVICE_TYPE,
} from '../../core/SbOrderConstants';
import type { OrderVariant } from './catalogueTransforms';

const buyerOf = (merchantId: string, storeId: string) => ({
  buyerType: EntityType.MERCHANT,
  merchantId,
  storeId,
});

/** The bodies that the plan step sends to the device service. */
export const SbOCPlanRequestBuilder = {
  getCatalogueProductFetchPayload: (merchantId: string, storeId: string, deviceType: string) => ({
    buyer: buyerOf(merchantId, storeId),
    supportedFilters: [{ filter: CatalogueFilterType.DEVICE_TYPE, deviceType }],
    product: { productType: CatalogueProductType.DEVICE, deviceType },
  }),

  getCatalogueLanguagePayloadWith: (
    merchantId: string,
    storeId: string,
    { deviceBaseVariantType }: OrderVariant,
  ) => ({
    buyer: buyerOf(merchantId, storeId),
    supportedFilters: [{ filter: CatalogueFilterType.DEVICE_BASE_VARIANT_TYPE, deviceBaseVariantType }],
    product: { productType: CatalogueProductType.VAS, vasType: 'LANGUAGE' },
  }),

  // The variant's productId travels as deviceVariant, beside the base variant type inside product.
  // An absent type stays undefined, so JSON leaves its key out.
  getWorkFlowIdReqPayload: (
    { productId, deviceBaseVariantType, deviceType }: OrderVariant,
    merchantId: string,
    storeId: string,
  ) => ({
    buyer: buyerOf(merchantId, storeId),
    clientServiceContext: {
      type: SERVICE_TYPE.REGISTRATION,
      deviceVariant: productId,
      product: { productType: CatalogueProductType.DEVICE, deviceBaseVariantType, deviceType },
    },
    entryPoint: getEntryPoint(),
  }),
};
