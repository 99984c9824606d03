import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { imageUrl } from '../../../constants/deploymentSettings';
import { StepperStatus } from '../../../uikit/stepper/StepIcon';
import { FilterOperator, NON_PENDING_STATES, PENDING_STATES } from './taskEnums';

const inStates = (values: readonly string[]) => [
  { filterType: FilterOperator.IN, fieldName: 'task_state', values },
];

/** Texts, limits, colours and storage keys of the task screens. Blanks at either end of a text belong to it. */
export const TaskConstants = Object.freeze({
  STEP_EXIT_ALERT: {
    TITLE: 'Leave task incomplete ?',
    MESSAGE:
      'You will not get points for the task if you don\'t click on "Mark Complete" after completing the task. Are you sure you want to leave the task incomplete ?',
    BTN_PRIMARY: 'No',
    BTN_SECONDARY: 'Yes, leave',
  },
  PENDING_STATUS_TEXT_MAP: {
    BOUNDED_ASSIGNED: 'Bounded Assigned',
    SELF_ASSIGNED: 'Self Assigned',
    STARTED: 'Started',
  },
  PENDING_FILTER: inStates(PENDING_STATES),
  NON_PENDING_FILTER: inStates(NON_PENDING_STATES),
  ONGOING_TASKS: 'Ongoing Tasks',
  COMPLETED_TASKS: 'Completed Tasks',
  APPLY: ' APPLY',
  MARK_COMPLETE: 'MARK COMPLETE',
  TASK_SUBMITTED: 'You have successfully submitted the task',
  START_ERROR_ALERT: { HEADER: 'Error', BTN_PRIMARY: 'CANCEL', BTN_SECONDARY: 'TRY AGAIN' },
  StatusToEventsMap: {
    Pending: AnalyticsEvents.MY_TASK_PENDING_PAGE,
    Approved: AnalyticsEvents.MY_TASK_APPROVED_PAGE,
    'Under Review': AnalyticsEvents.MY_TASK_REVIEW_PAGE,
    'In Review': AnalyticsEvents.MY_TASK_REVIEW_PAGE,
    Rejected: AnalyticsEvents.MY_TASK_REJECTED_PAGE,
  },
  StatusToDesMap: {
    Pending: 'There are available tasks worth',
    Approved: 'You will receive upto',
    'Under Review': 'You can get upto',
    'In Review': 'You can get upto',
    Rejected: 'You have missed out on ',
  },
  StatusToDesAfterPointMap: {
    Pending: '',
    Approved: '',
    'Under Review': ' pending approval',
    'In Review': ' pending approval',
    Rejected: '',
  },
  TASK_APPROVED_NOTES:
    'This is the maximum number of points agent can earn after the due diligence of his activity',
  TASK_APPROVED_NOTES_HEADER: 'Info',
  FIRST_PAGE: 1,
  LIMIT: 15,
  FILTER_ERROR_MESSAGE: 'No filters available. Please try again.',
  TASK_OBJECTIVE_ATTRIBUTE: 'OBJECTIVE',
  NO_ESCALATION_TASK: 'No escalation task available',
  HIGH_PRIORITY: 'HIGH_PRIORITY',
  ASSIGNED_TO: 'Assigned to  ',
  SERVICEABLE_AGENTS: 'Serviceable agents for this store',
  VIEW: 'VIEW',
  CALL: 'CALL',
  ALL: 'ALL',

  NO_SECTOR_FOR_LOCATION: 'You do not have access to any sectors at the selected location',
  NO_SECTOR_ASSIGNED: {
    TITLE: 'Oops, No Sector or Task assigned',
    MSG: 'Looks like there is no Sector or Task assigned to you. Please contact to your manager.',
  },
  DISCOVERY_SECTOR_ERROR_CODES: {
    NO_ACCESSIBLE_SECTOR_FOUND: 'NO_ACCESSIBLE_SECTOR_FOUND',
    NO_SECTOR_FOUND: 'NO_SECTOR_FOUND',
  },
  OUTSIDE_SECTOR_TEXT: 'You are outside of your assigned sectors',
  OUTSIDE_SECTOR_DESCRIPTION:
    'You seem to be in a new location. Kindly select a sector assigned to you to proceed',
  CHOOSE_SECTOR: 'CHOOSE SECTOR',
  CHANGE_SECTOR: 'CHANGE SECTOR',
  NO_SECTOR_DESCRIPTION:
    'You have not been assigned to any sector yet. Kindly contact your manager to assign a sector at the earliest',
  SEARCH_SECTOR_PLACEHOLDER: 'Search with complete Sector ID ',
  DEFAULT_SECTOR_TEXT: 'Selected Sectors:',
  SECTOR_NOT_FOUND_ERROR: 'Sector Not Found. Search Again',
  SELECT_SECTOR_TEXT: 'Select Sector',
  SECTOR_SEARCH_WORKFLOW: {
    SECTOR_VALIDATION: 'SECTOR_VALIDATION',
    SECTOR_ACCESSIBILITY: 'SECTOR_ACCESSIBILITY',
  },
  SECTOR_POLYGON_FILL_COLOR: '#456E8C',
  SECTOR_POLYGON_STROKE_COLOR: '#4B0082',

  EDIT_LEAD_STATUS: 'Edit Lead Status',
  CURRENT_LEAD_STATUS: 'Current Lead Status :',
  UPDATE_LEAD: 'UPDATE LEAD',
  LEAD_STATUS: 'Lead Status',
  CAPTURE_MERCHANT_INTEREST: 'Capture merchant interest',
  ADD_LEAD_STATUS: 'ADD LEAD STATUS',
  LEAD_HISTORY: 'Lead History',
  VIEW_HISTORY: 'View History',
  FILL_FORM_TITLE: 'EDC Form',
  FILL_FORM_SUBTITLE: 'View the EDC form filled by your team member',
  VIEW_FORM_BUTTON_TEXT: 'View Form',

  RECENT_COMMENTS: 'Recent Comments',
  RECENT_COMMENTS_LIMIT: 2,
  COMMENTS_TITLE: 'Comments',
  COMMENTS_COMPULSORY: '(Compulsory)',
  COMMENT_TIME_FORMAT: 'DD/MM/YYYY | hh:mm a',
  ALL_COMMENTS: 'All Comments',
  NO_COMMENTS_TEXT: 'No comments yet',
  NO_COMMENTS_ADDED_TEXT: 'No comments added',
  NO_COMMENTS_SUBTEXT: 'Comments added by agents and managers will appear here',
  COMMENT_VALIDATION_MSG: 'Please enter more than 2 characters',
  ADD_COMMENT_TEXT: 'Add a comment',

  NEARBY_TASK_HOTSPOT: 'Nearby Task Hotspots',
  ACCESS_HOTSPOT: 'ACCESS HOTSPOT',
  DISABLE_HOTSPOT: 'DISABLE HOTSPOT',
  CHANGE_HOTSPOT: 'CHANGE HOTSPOT',
  ACCESS_HOTSPOT_HEADER: 'Access Hotspot',
  HOTSPOT_VIEW: 'Hotspot View',
  HOTSPOT_STEPS: [
    { id: 'HOTSPOT_TYPE', title: 'Choose Hotspot Type', status: StepperStatus.FOCUSED },
    { id: 'HOTSPOT_SECTOR', title: 'Choose Sector', status: StepperStatus.PENDING },
  ],
  HOTSPOT_POLYGON_FILL_COLOR: '#FF1B8D',
  HOTSPOT_POLYGON_STROKE_COLOR: '#FF1B8D',
  SELECT_HOTSPOT: 'SELECT HOTSPOT',
  NO_HOTPOST_AVAILABLE: 'No Hotspots available for this sector',
  NO_HOTPOST_TYPE_AVAILABLE: 'No Hotspot type available',
  HOTSPOT_SUBHEADING: 'Save time by finding similar tasks near you',
  HOTSPOT_SELECTED_SUBHEADING: 'Disable hotspot to see all the tasks available',
  SAMPLE_MAP_URL: imageUrl('/images/zub/tasks/284/256/sample-map.png'),

  DISCOVERY_SELECTED_SECTORS: 'DISCOVERY_SELECTED_SECTORS',
  DISCOVERY_SELECTED_FILTERS: 'DISCOVERY_SELECTED_FILTERS',
} as const);

export const ERROR_IMAGE_URL = Object.freeze({
  ERROR_IMAGE_URL: imageUrl('/images/zub/tasks/720/420/error.png'),
});
