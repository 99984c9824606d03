/*
 * Turns untyped service and config answers into the typed records that the store page draws from.
 * readStoreRecord builds the store, with a layout telling it under which names an answer keeps its
 * attributes and images; readStoreSettings does the same for the page's switches, and smaller
 * readers cover tags, products and task counts. StoreDetailsRecord and StoreSettings are derived
 * from what these functions return, so a field added there reaches the type by itself.
 */
import type { UnknownRecord } from '../../../utils/object';
import { getObjectValue, isRecord } from '../../../utils/object';
import { readFlag, readList, readRecord, readShown, readText } from '../../../utils/read';
import type { StoreIds } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';

export interface StoreImage {
  id: string;
  category: string;
  imageState: string;
}

export interface StoreTag {
  value: string;
  bgColorCode: string;
  textColorCode: string;
}

/** A product row. The agent service names its details by `serviceEndPoint`, the settings by `apiResponseKey`. */
export interface StoreProductEntry {
  displayName: string;
  productType: string;
  imageUrl: string;
  serviceEndPoint?: string;
  apiResponseKey?: string;
}

export interface TaskStats {
  attributes: unknown[];
  entityMeta: UnknownRecord;
}

const { DEFAULT_TAG_BG_COLOR, DEFAULT_TAG_TEXT_COLOR } = StoreDetailTexts;

/**
 * A caller can supply value while the colours still come from tag: readTag({ value: 'A' }, 'B')
 * yields 'B' with both default colours. The tag's own value is read only when the argument is
 * undefined.
 */
export const readTag = (tag: unknown, value = readText(tag, 'value')): StoreTag => ({
  value,
  bgColorCode: readText(tag, 'bgColorCode') || DEFAULT_TAG_BG_COLOR,
  textColorCode: readText(tag, 'textColorCode') || DEFAULT_TAG_TEXT_COLOR,
});

/**
 * The two optional names turn from empty text into undefined, so a caller can tell a missing one
 * by a plain undefined check.
 */
export const readProduct = (product: unknown): StoreProductEntry => ({
  displayName: readText(product, 'displayName'),
  productType: readText(product, 'productType'),
  imageUrl: readText(product, 'imageUrl'),
  serviceEndPoint: readText(product, 'serviceEndPoint') || undefined,
  apiResponseKey: readText(product, 'apiResponseKey') || undefined,
});

/**
 * Anything but an array gives an empty list, and entries that isRecord turns down are dropped
 * before readProduct sees them.
 */
export const readProducts = (products: unknown): StoreProductEntry[] =>
  Array.isArray(products) ? products.filter(isRecord).map(readProduct) : [];

/** The two services keep the same things under different names. */
export interface StoreRecordLayout {
  attributes: string;
  images: string;
}

/**
 * The ids in asked stand in when the answer's attributes lack their own, so links built on the
 * record still name the store that was requested.
 */
export const readStoreRecord = (answer: unknown, layout: StoreRecordLayout, asked: StoreIds) => {
  const attributes = readRecord(answer, layout.attributes);
  // Bound to attributes, so the text fields below come from there, while the images and
  // storeImageAdditionalAttributes are read from the answer itself. Latitude and longitude bypass
  // it and are kept unconverted.
  const text = (name: string) => readText(attributes, name);
  return {
    /** As the service sent it, for what only one version of the page reads. */
    answer,
    /** As they came: other screens get them whole. */
    attributes,
    merchantId: text('merchantId') || asked.merchantId,
    storeId: text('storeId') || asked.storeId,
    displayName: text('displayName'),
    cbsName: text('cbsName'),
    superCategory: text('superCategory'),
    category: text('category'),
    subCategory: text('subCategory'),
    address: text('address'),
    displayState: text('displayState'),
    phoneNumber: readShown(attributes, 'phoneNumber'),
    merchantType: text('merchantType'),
    onboardingStage: text('onboardingStage'),
    sectorId: text('sectors[0]') || undefined,
    servicingBase: readFlag(attributes, 'servicingBase'),
    position: { latitude: attributes.latitude, longitude: attributes.longitude },
    storeImageAdditionalAttributes: readRecord(answer, 'storeImageAdditionalAttributes'),
    images: readList(answer, layout.images)
      .filter(isRecord)
      .map(
        (image): StoreImage => ({
          id: readShown(image, 'id'),
          category: readText(image, 'category'),
          imageState: readText(image, 'imageState'),
        }),
      ),
  };
};

export type StoreDetailsRecord = ReturnType<typeof readStoreRecord>;

/** What the page takes from the "StoreConfig" family. A key that a delivered value lacks counts as off. */
export const readStoreSettings = (config: unknown) => ({
  ticketVisibility: readFlag(config, 'enableMerchantTicketVisibility'),
  storeOrdersVisiblity: readFlag(config, 'enableStoreOrderListVisiblity'),
  showLeadHistory: readFlag(config, 'enableLeadHistory'),
  showCategoryForms: readFlag(config, 'categoryForms.showCategoryForms'),
  categoryForms: readList(config, 'categoryForms.forms')
    .filter(isRecord)
    .map((form) => ({ title: readText(form, 'title'), formType: readText(form, 'formType') })),
  enablePointValidationForStoreCheckin: readFlag(config, 'enablePointValidationForStoreCheckin'),
  displayNameMapping: readRecord(config, 'storeDetailsDisplayNameMapping'),
  tagColorMapping: readRecord(config, 'storeDetailsTagColorMapping'),
});

export type StoreSettings = ReturnType<typeof readStoreSettings>;

export type CategoryForm = StoreSettings['categoryForms'][number];

/**
 * Builds the task line and the button's state from the same entries. Values 3 for 'tasks' and 0
 * for 'visits' give '3 tasks | 0 visits' and an enabled button, because the entry whose
 * displayText is exactly 'tasks' has a non-zero value. An empty array gives an empty text and a
 * disabled button.
 */
export const getTaskInfo = (attributes: readonly unknown[]) => ({
  taskText: attributes
    .map((entry) => `${readShown(entry, 'value')} ${readText(entry, 'displayText')}`)
    .join(' | '),
  taskBtnDisabled: !attributes.some(
    (entry) => readText(entry, 'displayText') === 'tasks' && Boolean(getObjectValue(entry, 'value')),
  ),
});
