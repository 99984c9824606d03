import type { NavigationMeta } from '../../routing/TrackedNavigationHelper';

export const LeadManagementConstants = Object.freeze({
  GENERATE_LEAD_HEADER: 'Generate Lead',
  MERCHANT_ID: 'Merchant ID',
  STORE_ID: 'Store ID',
  DISPLAY_NAME: 'Display Name',
  PRODUCT_LINE: 'Product Line',
  SELECT_PRODUCT_LINE: 'Select Product Line',
  SELECT_INTENT: 'Select Intent',
  SELECT_REMARKS: 'Select Remarks',
  FOLLOW_UP_DATE_AND_TIME: 'Select Followup Date and Time',
  CONFIRM: 'CONFIRM',
  CONTINUE: 'Continue',
  GENERATE_LEAD: 'GENERATE LEAD',
  UPDATE: 'UPDATE',
  FILL_MERCHANT_FORM: 'Please fill the Merchant Form to proceed',
  FILL_FORM: 'Fill Form',
  LEAD_GENERATED_SUCCESSFULLY: 'Lead generated successfully',
  LEAD_UPDATED_SUCCESSFULLY: 'Lead Updated successfully',
  TASK_AVAILABLE_ON_SELECTED_DATE: 'The lead is available for you. Please assign it to yourself to proceed ',
  CLOSE: 'CLOSE',
  ASSIGN_TO_ME: 'ASSIGN TO ME',
  TASK_HAS_BEEN_ASSIGNED: 'Task has been assigned to you and moved to My Tasks',
  EXISTING_TASK_ASSIGNED_TO_ANOTHER_USER: 'Oops! There is an existing task  assigned to user',
  LEAD_NOT_CREATED_ASSIGNED_TO_ANOTHER_USER:
    'This lead was not created. user has been assigned to a existing task',
  PROCEED: 'PROCEED',
  LEAD_STATUS_UPDATED: 'Lead Status Updated',
  LEAD_EXIT_ALERT: {
    TITLE: 'Lead not updated',
    MESSAGE:
      "The changes made by you for this lead are not updated since you are trying to exit the page without clicking on 'Update' button. Are you sure you want to leave this page without submitting these changes ?",
    BTN_PRIMARY: 'Yes, Leave',
    BTN_SECONDARY: 'Cancel',
  },
  LATEST_UPDATE: 'Latest update',
  CURRENT_AGENT: 'Current Agent',
  LEAD_STATUS: 'Lead Status',
  REMARKS: 'Remarks',
  FOLLOW_UP_DATE: 'Follow up date',
  TASK_STATE: 'Task State',
  ACTIVE: 'Active',
  INACTIVE: 'Inactive',
  LEAD_HISTORY_ERROR_TEXT: {
    EMPTY_MESSAGE: 'Lead history not available',
  },

  ASSIGNED_TASK_ALREADY_PRESENT: 'ASSIGNED_TASK_ALREADY_PRESENT',
  DISCOVERABLE_TASK_ALREADY_PRESENT: 'DISCOVERABLE_TASK_ALREADY_PRESENT',
  LEAD_INTENT: 'LEAD_INTENT',
  REMARK: 'REMARK',
  STORE: 'STORE',
  LEAD_MANAGEMENT_MODULE: 'LEAD_MANAGEMENT',
  CHANGE_LEAD: 'CHANGE_LEAD',
  DEFAULT_PAGE_SIZE: 10,
  DEFAULT_SORTER: 'UPDATED_AT',
  DATE_TYPE: 'DATE',
  FOLLOW_UP_DATE_FORMAT: 'DD/MM/YYYY',
  MAX_ALLOWED_TIME_FOR_RESCHEDULE_IN_DAYS: 90,
} as const);

export const LEAD_MANAGEMENT_TEST_IDS = {
  GENERATE_LEAD_FROM_STORE: 'GENERATE_LEAD_FROM_STORE',
  UPDATE_LEAD_FROM_TASK: 'UPDATE_LEAD_FROM_TASK',
  FILL_FORM_BANNER: 'FILL_FORM_BANNER',
  INTENT_VIEW: 'INTENT_VIEW',
  FOOTER_BUTTON_DISABLED: 'FOOTER_BUTTON_DISABLED',
  FOOTER_BUTTON_ENABLED: 'FOOTER_BUTTON_ENABLED',
} as const;

/** What a tracked move of the lead screens says of itself. */
export const leadMarker = (funcName: string): NavigationMeta => ({ workFlow: 'LEAD_MANAGEMENT', funcName });
