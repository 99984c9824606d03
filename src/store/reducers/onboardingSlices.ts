/*
 * Holds what the onboarding steps need: the image page to show, the bank list with its search, the
 * three category levels, the document images and the pincode details. The page type is a bare
 * string with a hand-written switch, while the other slices are objects whose handlers return the
 * fields to change. Full lists stay beside derived data such as the bank search, so a filter can
 * be redone without a load.
 */
import { readList, readText } from '../../utils/read';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

type PageTypeAction =
  | { type: typeof ACTION_TYPE.UPDATE_PAGE_TYPE; pageType: string }
  | { type: typeof ACTION_TYPE.CLEAR_PAGE_TYPE };

/** Which image page an image step shows. */
export const pageTypeReducer = (pageType = '', action: PageTypeAction): string => {
  switch (action.type) {
    case ACTION_TYPE.UPDATE_PAGE_TYPE:
      return action.pageType;
    case ACTION_TYPE.CLEAR_PAGE_TYPE:
      return '';
    default:
      // Any other action must return the current value, or it would wipe the page type.
      return pageType;
  }
};

interface BankListState {
  bankList: unknown[];
  /** Bank name by IFSC prefix. */
  bankIfscMap: Record<string, string>;
  bankSearchList: unknown[];
}

const initialBankList: BankListState = { bankList: [], bankIfscMap: {}, bankSearchList: [] };

/**
 * Ignores case and looks for the text anywhere in either field, so 'bc' finds a bank with the
 * prefix 'ABCD' even if its name lacks those letters.
 */
const matches = (bank: unknown, text: string): boolean =>
  ['name', 'ifscPrefix'].some((field) => readText(bank, field).toLowerCase().includes(text.toLowerCase()));

export const bankListReducer = createSliceReducer(initialBankList, {
  // Sets all three fields together, so the map and the search never lag behind the list. When two
  // banks share a prefix, the later one in the list gives the name in the map.
  [ACTION_TYPE.UPDATE_BANK_LIST]: ({ bankList }: { bankList: unknown[] }) => ({
    bankList,
    bankSearchList: bankList,
    bankIfscMap: Object.fromEntries(
      bankList.map((bank) => [readText(bank, 'ifscPrefix'), readText(bank, 'name')]),
    ),
  }),
  // Starts from the full list each time, so a changed text is not limited by the previous result;
  // an empty or absent name shows every bank.
  [ACTION_TYPE.UPDATE_SEARCH_BANK_LIST]: ({ name }: { name?: string }, { bankList }) => ({
    bankSearchList: name ? bankList.filter((bank) => matches(bank, name)) : bankList,
  }),
});

interface Categories {
  superCategory: unknown[];
  category: unknown[];
  subCategory: unknown[];
}

const initialCategories: Categories = { superCategory: [], category: [], subCategory: [] };

/** By character code, so that the order is the same in every language of the phone. */
const byValue = (a: unknown, b: unknown): number => {
  const [first, second] = [readText(a, 'value'), readText(b, 'value')];
  // Equal values must give 0: the sort then leaves them in the order they arrived.
  if (first === second) {
    return 0;
  }
  return first < second ? -1 : 1;
};

/**
 * Copies before sorting, because sort works in place and would otherwise reorder the list that was
 * read from the payload.
 */
const sorted = (carried: object, name: keyof Categories): unknown[] =>
  [...readList(carried, name)].sort(byValue);

/** Each load carries a record that holds the list under the name of its own field. */
export const categoryReducer = createSliceReducer(initialCategories, {
  [ACTION_TYPE.LOAD_SUPER_CATEGORY]: ({
    superCategory,
  }: {
    superCategory: Pick<Categories, 'superCategory'>;
  }) => ({
    superCategory: sorted(superCategory, 'superCategory'),
  }),
  [ACTION_TYPE.LOAD_CATEGORY]: ({ category }: { category: Pick<Categories, 'category'> }) => ({
    category: sorted(category, 'category'),
  }),
  [ACTION_TYPE.LOAD_SUB_CATEGORY]: ({ subCategory }: { subCategory: Pick<Categories, 'subCategory'> }) => ({
    subCategory: sorted(subCategory, 'subCategory'),
  }),
  // Leaves superCategory alone, so the top level needs no reload when the two below it are
  // emptied.
  [ACTION_TYPE.CLEAR_CATEGORY_AND_SUB_CATEGORY]: () => ({ category: [], subCategory: [] }),
  [ACTION_TYPE.CLEAR_SUB_CATEGORY]: () => ({ subCategory: [] }),
});

export interface ImageGroup {
  headerName?: string;
  /** Of all its documents; the one group of QR photos has none. */
  type?: string;
  images: unknown[];
}

interface ImageListState {
  branding: ImageGroup[];
  qr: ImageGroup[];
  idProof: ImageGroup[];
  businessProof: ImageGroup[];
}

const { UPLOAD } = ACTION_TYPE;

const initialImageList: ImageListState = { branding: [], qr: [], idProof: [], businessProof: [] };

/** The current merchant's document images, grouped for display. */
export const uploadReducer = createSliceReducer(initialImageList, {
  [UPLOAD.UPDATE_BRANDING_IMAGES_LIST]: ({ brandingList }: { brandingList?: ImageGroup[] }) => ({
    branding: brandingList ?? [],
  }),
  // The photos arrive as a flat list and are wrapped in one group. An empty or absent list gives
  // no group at all, so no header stands without images.
  [UPLOAD.UPDATE_BRANDING_QR_IMAGES_LIST]: (payload: { qrList?: unknown[]; headerName?: string }) => ({
    qr: payload.qrList?.length ? [{ headerName: payload.headerName, images: payload.qrList }] : [],
  }),
  [UPLOAD.UPDATE_ID_PROOF_IMAGES_LIST]: ({ idProofList }: { idProofList?: ImageGroup[] }) => ({
    idProof: idProofList ?? [],
  }),
  [UPLOAD.UPDATE_BUSINESS_PROOF_IMAGES_LIST]: ({
    businessProofList,
  }: {
    businessProofList?: ImageGroup[];
  }) => ({
    businessProof: businessProofList ?? [],
  }),
  [UPLOAD.RESET_IMAGES_INIT_STATE]: () => initialImageList,
  // Leaving a merchant empties all four groups, so its images cannot show under the next one.
  [ACTION_TYPE.CLEAR_MERCHANT_DETAILS]: () => initialImageList,
});

const initialPincodeDetails: { list: unknown[] } = { list: [] };

export const pincodeReducer = createSliceReducer(initialPincodeDetails, {
  // Replaces the whole list; it stays until the next load, as no action here clears it.
  [ACTION_TYPE.UPDATE_PINCODE_DETAILS]: ({ details }: { details: unknown[] }) => ({ list: details }),
});
