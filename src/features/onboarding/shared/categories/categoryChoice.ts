import type { AppThunk } from '../../../../store/AppStore';
import type { CurrentMerchantDetails } from '../../../../store/reducers/currentMerchantSlices';
import { readText } from '../../../../utils/read';
import { clearCategoryDetails, clearSubCategoryDetails, getCategory } from '../actions/categoryActions';

/** The three levels by their names and their nodes' ids. */
export interface CategoryChoice {
  superCategory: string;
  superCategoryId: string;
  category: string;
  categoryId: string;
  /** Empty while none is chosen; null when the tree ends above this level. */
  subCategory: string | null;
  subCategoryId: string | null;
}

export const storedCategoryChoice = ({
  merchantDetails,
  categoryDetails,
}: CurrentMerchantDetails): CategoryChoice => {
  const isWithoutSub = categoryDetails?.subCategory === null;
  return {
    superCategory: readText(categoryDetails, 'superCategory'),
    superCategoryId: readText(merchantDetails, 'superCategory'),
    category: readText(categoryDetails, 'category'),
    categoryId: readText(merchantDetails, 'category'),
    subCategory: isWithoutSub ? null : readText(categoryDetails, 'subCategory'),
    subCategoryId: isWithoutSub ? null : readText(merchantDetails, 'subCategory'),
  };
};

/** The fields of the merchant record. */
export const categoryIdsOf = (choice: CategoryChoice) => ({
  superCategory: choice.superCategoryId,
  category: choice.categoryId,
  subCategory: choice.subCategoryId,
});

export const categoryNamesOf = ({ superCategory, category, subCategory }: CategoryChoice) => ({
  superCategory,
  category,
  subCategory,
});

export const isCategoryComplete = (
  { superCategory, category, subCategory }: CategoryChoice,
  subCategories: readonly unknown[],
): boolean =>
  Boolean(superCategory && category) &&
  (subCategory === null || (subCategory !== '' && subCategories.length > 0));

export type OnCategoryChange = (change: Partial<CategoryChoice>) => void;

export const chooseBusinessType =
  (superCategory: string, superCategoryId: string, onChange: OnCategoryChange): AppThunk =>
  (dispatch, getState) => {
    onChange({ superCategory, superCategoryId, category: '', subCategory: '' });
    dispatch(clearCategoryDetails());
    void dispatch(
      getCategory('Category', superCategoryId, (success) => {
        if (success && getState().categories.category.length === 0) onChange({ subCategory: null });
      }),
    );
  };

/** Reads what lies below a shop category. Nothing there settles that level; a failed read leaves it open. */
const loadSubCategories =
  (categoryId: string, onChange: OnCategoryChange): AppThunk =>
  (dispatch, getState) =>
    void dispatch(
      getCategory('SubCategory', categoryId, (success) => {
        if (success && getState().categories.subCategory.length === 0)
          onChange({ subCategory: null, subCategoryId: null });
      }),
    );

export const chooseShopCategory =
  (category: string, categoryId: string, onChange: OnCategoryChange): AppThunk =>
  (dispatch) => {
    onChange({ category, categoryId, subCategory: '', subCategoryId: null });
    dispatch(clearSubCategoryDetails());
    dispatch(loadSubCategories(categoryId, onChange));
  };

/**
 * Puts the lists that belong to a stored choice in place of those held, which may be the last merchant's. The service
 * stores no sub-category both where none was chosen and where there is none: only the list tells.
 */
export const loadCategoryLists =
  (choice: CategoryChoice, onChange: OnCategoryChange): AppThunk =>
  (dispatch) => {
    dispatch(clearCategoryDetails());
    if (!choice.category) return;
    if (choice.superCategoryId) void dispatch(getCategory('Category', choice.superCategoryId));
    if (choice.categoryId) dispatch(loadSubCategories(choice.categoryId, onChange));
  };
