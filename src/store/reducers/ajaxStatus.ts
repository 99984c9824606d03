import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

export interface AjaxStatus {
  state?: '' | 'inprogress' | 'completed' | 'error';
  status?: boolean;
}

const initialState: AjaxStatus = {};

/** Shared by all requests that frame themselves with these types: the last one decides. */
export const ajaxStatusReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.BEGIN_AJAX_CALL]: () => ({ state: 'inprogress', status: true }),
  [ACTION_TYPE.END_API_CALL]: () => ({ state: 'completed', status: true }),
  [ACTION_TYPE.AJAX_CALL_ERROR]: () => ({ state: 'error', status: false }),
});
