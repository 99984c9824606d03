/** Where the tab bar of a tab set stands. */
export enum TabGravity {
  TOP = 0,
  BOTTOM = 1,
}

export enum NavigationTypes {
  stackNavigation = 'stackNavigation',
}

export enum ActionConst {
  JUMP = 0,
  PUSH = 1,
  REPLACE = 2,
  REPLACE_STACK = 3,
  NAVIGATE_AND_RESET = 4,
  REFRESH = 5,
}
