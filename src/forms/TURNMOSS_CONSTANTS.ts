/** What the app and the pages of the forms service call their messages and answers. */
export const TURNMOSS_CONSTANTS = {
  TURNMOSS_NAMESPACE: 'sarnet',
  TURNMOSS: 'turnmoss',
  WEBVIEW_CLOSE: 'closeWebview',
  CLUSTER_PAGE_SIZE: 1000,
  TURNMOSS_UI_READY: 'turnmoss_ui_ready',
  TURNMOSS_PREFILLED_DATA: 'turnmoss_prefill_data',
  JSON_PARSING_ERROR: 'Error Occured while parsing JSON',
  TURNMOSS_FORM_SUBMIT: 'TURNMOSS_FORM_SUBMIT',
} as const;

export const DEFAULT_ERROR_MESSAGE = 'Something went wrong. Please try again later.';
export const FETCH_LOCATION_ERROR_MESSAGE = 'Unable to fetch current location. Please try again later.';

/** The forms' own error texts stand in the settings under keys that begin with this name. */
export const TURNMOSS_FORMS_MODULE = 'TURNMOSS_FORMS';
