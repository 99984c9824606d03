/*
 * Fills and empties the store's lists of business types, categories and subcategories, giving each
 * entry a readable name on the way. The two lower levels share one `Newest`, keyed by level, which
 * both their requests and the clearing actions move on. Clear a level through those actions and
 * not by its bare action type, or a late answer could refill the list.
 */
import { toastFailure } from '../../../../errors/getErrorMsg';
import { apiPath } from '../../../../net/apiPath';
import { NetworkApiService } from '../../../../net/NetworkApiService';
import type { RequestAction } from '../../../../session/framedRequest';
import { framedRequest, Marks, reportOnly, unlessHandled } from '../../../../session/framedRequest';
import { ACTION_TYPE } from '../../../../store/ACTION_TYPE';
import type { AppThunk } from '../../../../store/AppStore';
import { Newest } from '../../../../utils/Newest';
import { isRecord } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';
import { formatTextToTitleCase } from '../../../../utils/text';
import { FOS_APP } from './servicePaths';

/**
 * The names are also the keys of `requests`, so the clearing actions must pass exactly these.
 */
export type CategoryLevel = 'Category' | 'SubCategory';

/** By level. Emptying a level also drops the answer that is out for it. */
const requests = new Newest();

/**
 * Entries that are not records are dropped and the others copied, so the answer itself stays
 * unchanged. `RETAIL_SHOP` becomes `Retail Shop`; a record without a `value` stays, with an empty
 * name.
 */
const titled = (nodes: unknown[]): unknown[] =>
  nodes.filter(isRecord).map((node) => ({ ...node, value: formatTextToTitleCase(readText(node, 'value')) }));

export const updateSuperCategoryDetails = ({ superCategory }: { superCategory: unknown[] }) => ({
  type: ACTION_TYPE.LOAD_SUPER_CATEGORY,
  superCategory: { superCategory: titled(superCategory) },
});

export const updateCategoryDetailsAPI = ({ category }: { category: unknown[] }) => ({
  type: ACTION_TYPE.LOAD_CATEGORY,
  category: { category: titled(category) },
});

export const updateSubCategoryDetailsAPI = ({ subCategory }: { subCategory: unknown[] }) => ({
  type: ACTION_TYPE.LOAD_SUB_CATEGORY,
  subCategory: { subCategory: titled(subCategory) },
});

export const clearCategoryDetails = (): AppThunk => (dispatch) => {
  // These calls send nothing: they only take the newest place on both levels, since the
  // subcategories hang on the category that goes.
  requests.begin('Category');
  requests.begin('SubCategory');
  dispatch({ type: ACTION_TYPE.CLEAR_CATEGORY_AND_SUB_CATEGORY });
};

export const clearSubCategoryDetails = (): AppThunk => (dispatch) => {
  requests.begin('SubCategory');
  dispatch({ type: ACTION_TYPE.CLEAR_SUB_CATEGORY });
};

/** Loads the business types. A silent call shows neither its progress nor an ordinary failure. */
export const getSuperCategory =
  (isSilent = false): RequestAction =>
  (dispatch) =>
    dispatch(
      framedRequest({
        name: 'getSuperCategory',
        marks: isSilent ? Marks.NONE : Marks.ALL,
        send: () => NetworkApiService.get(`${FOS_APP}/categoryTree/superCategories?allowInactive=false`),
        onSuccess: (data) => {
          // An empty or malformed list is no reason to lose the types already loaded, so it
          // changes nothing, even on a call that is not silent.
          if (Array.isArray(data) && data.length > 0)
            dispatch(updateSuperCategoryDetails({ superCategory: data }));
        },
        onRefusal: unlessHandled((result) => {
          // Leaving before both steps keeps the types loaded earlier, which a failed silent
          // refresh must not take away.
          if (isSilent) return;
          toastFailure(result);
          dispatch(updateSuperCategoryDetails({ superCategory: [] }));
        }),
        onException: reportOnly,
      }),
    );

/** Loads a node's children as the list of a level; a failure empties that list. Only the newest request counts. */
export const getCategory =
  (level: CategoryLevel, nodeId: string, callback?: (success: boolean) => void): RequestAction =>
  (dispatch) => {
    const store = (nodes: unknown[]) =>
      dispatch(
        level === 'Category'
          ? updateCategoryDetailsAPI({ category: nodes })
          : updateSubCategoryDetailsAPI({ subCategory: nodes }),
      );
    // The place is taken at dispatch and for this level only: a second request for `SubCategory`
    // outdates the first but leaves one for `Category` wanted.
    return dispatch(
      framedRequest({
        name: 'getCategory',
        isWanted: requests.begin(level),
        send: () => NetworkApiService.get(apiPath`${FOS_APP}/categoryTree/node/${nodeId}`),
        onSuccess: (data) => {
          // A node without `children` is a success with an empty list, which replaces the children
          // of the node chosen before.
          store(readList(data, 'children'));
          callback?.(true);
        },
        onRefusal: (result) => {
          toastFailure(result);
          store([]);
          callback?.(false);
        },
        onException: reportOnly,
      }),
    );
  };
