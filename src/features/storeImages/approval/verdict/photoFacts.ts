/*
 * Collects what the evaluation cards show as pairs of label and text. `readAnalysis` covers the
 * outside service's findings and also carries values that steer the screen and the request, while
 * `storeFactsOf` combines store and photo for the agent's card.
 */
import { formatIfDate } from '../../../../utils/date';
import { isRecord } from '../../../../utils/object';
import { readFlag, readShown, readText } from '../../../../utils/read';
import type { StoreImage } from '../../data/storeImageRecords';
import type { StoreImageContext } from '../../shared/StoreImageBaseController';
export type Fact = readonly [key: string, value: string];

/** What the outside service has found in a store's shop photos. */
export interface ShopImageAnalysis {
  /**
   * The score has to stay first, because the card highlights the first row.
   */
  facts: Fact[];
  mccMatched: boolean;
  /**
   * Kept as unknown, since they are passed on to the request without being interpreted.
   */
  categoryIds: Record<'superCategoryId' | 'subCategoryId' | 'categoryId', unknown>;
}

export const readAnalysis = (
  store: StoreImageContext,
  workFlowType: string,
): ShopImageAnalysis | undefined => {
  const analysis = store.storeImageAdditionalAttributes.idfyShopImageAnalysisResponse;
  // Undefined removes the second card, the radios and the need to choose an evaluation.
  if (!isRecord(analysis) || workFlowType !== 'BRAND_IMAGE_VERIFICATION') return undefined;
  const { superCategoryId, subCategoryId, categoryId } = analysis;
  return {
    facts: [
      ['Score', `${readShown(analysis, 'confidenceScore')} / 100`],
      ['Category', readText(analysis, 'category')],
    ],
    mccMatched: readFlag(analysis, 'mccMatched'),
    categoryIds: { superCategoryId, subCategoryId, categoryId },
  };
};

export const storeFactsOf = (store: StoreImageContext, image: StoreImage): Fact[] => {
  // Labels serve as React keys in the card, so each must be unique.
  const facts: Fact[] = [
    ['CBS Name', store.CBSname ?? ''],
    ['Phone number', store.PhoneNumber ?? ''],
    ['Category', [store.category, store.subCategory, store.superCategory].join('/')],
    ['Image Type ', image.type.replaceAll('_', ' ')],
    ['Image State', image.imageState],
    ['Acquired on: ', formatIfDate(image.createdAt, 'LL | LT')],
    ['Uploaded By', readText(image, 'createdBy.actorName')],
    ['Address', store.address ?? ''],
    ['Sector', store.sectorId ?? ''],
  ];
  // Facts with empty text get no row.
  return facts.filter(([, value]) => value);
};
