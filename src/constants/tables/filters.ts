const durations = {
  title: 'Select Duration',
  options: [
    { key: 'TODAY', displayText: 'Today' },
    { key: 'YESTERDAY', displayText: 'Yesterday' },
    { key: 'THIS_MONTH', displayText: 'This Month' },
    { key: 'LAST_MONTH', displayText: 'Previous Month' },
  ],
} as const;

export const filters = {
  TODAY: 'TODAY',
  YESTERDAY: 'YESTERDAY',
  THIS_MONTH: 'THIS_MONTH',
  LAST_MONTH: 'LAST_MONTH',
  ALL: 'ALL',
  OVERALL: 'OVERALL',
  HEALTH: 'HEALTH',
  STORE_LISTING: 'STORE_LISTING',
  FLAGGED: 'FLAGGED',
  DASHBOARD_DURATION_FILTER: durations,
  DURATION_FILTER: durations,
  SCORECARD_DURATION_FILTER: durations,
  ALL_DURATION_FILTER: { title: 'Select Duration', options: [{ key: 'ALL', displayText: 'All' }] },
  TSM_REPORT_FILTER: {
    title: 'Select Report Type',
    options: [
      { key: 'OVERALL', displayText: 'Overall' },
      { key: 'STORE_LISTING', displayText: 'Store Listing' },
      { key: 'HEALTH', displayText: 'Health' },
    ],
  },
  FSE_REPORT_FILTER: {
    title: 'Select Report Type',
    options: [
      { key: 'APPROVED', displayText: 'Approved' },
      { key: 'PENDING', displayText: 'Pending' },
      { key: 'REJECTED', displayText: 'Rejected' },
    ],
  },
  REJECTION_FILTER: {
    title: 'Reasons For Rejection',
    options: [
      { key: 'INAPPROPRIATE_IMAGE', displayText: "Merchant images don't look right" },
      { key: 'INCORRECT_CATEGORY', displayText: 'Wrong category tags' },
      { key: 'INCORRECT_LOCATION', displayText: 'Merchant location wrong/missing' },
      { key: 'INVALID_MERCHANT_ID', displayText: 'Merchant not found' },
      { key: 'INCORRECT_CONTACT_DETAILS', displayText: 'Merchant contact details wrong/missing' },
    ],
  },
  OQC_REJECTION_FILTER: {
    title: 'Reasons For Rejection',
    options: [
      { key: 'CBS_NAME_MISMATCH', displayText: 'CBS name does not match' },
      { key: 'INCORRECT_CONTACT_DETAILS', displayText: 'Merchant contact details wrong/missing' },
    ],
  },
  STATS_HEADER: {
    APPROVED: 'Approved',
    UNDER_REVIEW: 'Under Review',
    REJECTED: 'Rejected',
    PENDING: 'Pending',
  },
  SELECT_REPORT_TYPE: 'Select Report Type',
  SELECT_DURATION_TYPE: 'Select Duration Type',
  FILTER_HEADER_TEXT: 'Filters',
} as const;
