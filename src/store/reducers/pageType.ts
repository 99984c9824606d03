/*
 * Keeps the image page type as a plain string, empty until it is first set and again after a
 * clear.
 */
import { ACTION_TYPE } from '../ACTION_TYPE';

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
    // Actions meant for other reducers must leave the string as it is.
    default:
      return pageType;
  }
};
