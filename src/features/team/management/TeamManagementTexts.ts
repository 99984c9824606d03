/**
 * Wording shared by the team screens and by EmptyListView's defaults, frozen against changes at
 * run time; tests find elements by some of these texts, so rewording can break them.
 */
export const TeamManagementTexts = Object.freeze({
  ZUB_USER_SEARCH: 'ZUB User Search',
  TEAM_LIST_SUBTITLE: 'Search for any user with their registered phone number',
  SEARCH_PLACEHOLDER: 'Search by phone number',
  SEARCH_ZUB_PLACEHOLDER: 'Search by zub phone number',
  MY_TEAM: 'My Team',
  SHOWING_RESULT: 'Showing results ',
  NO_RESULT: 'No matches found. ',
  NO_RESULT_DESC: 'This number is not registered with ZUB. Check the phone number and try again',
  DIRECT_MANAGER: 'Direct Manager',
  SKIP_MANAGER: 'Skip Manager',
} as const);
