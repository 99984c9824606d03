import { deploymentSettings } from '../deploymentSettings';

/** A tile of the dashboard's grids. Remote settings bring their own lists: any field may be missing there. */
export interface HomeScreenButton {
  title: string;
  icon: string;
  iconBackgroundColor?: string;
  actionType: 'SCREEN_NAV' | 'DEEP_LINK' | 'GATE_MEETING' | 'OPEN_TRELVIN';
  routeName?: string;
  params?: Record<string, unknown>;
  url?: string;
  alert?: {
    title: string;
    message: string;
    primary: string;
    secondary: string;
    primaryEventType: string;
    secondaryEventType: string;
  };
  permission?: string;
  buCheckList?: string[];
  minimumVersion?: string;
  eventType?: string;
  badge?: { withBadge: boolean; badgeCountTarget: 'TASK_REMINDER' | 'LMS_TRELVIN' | 'VALUE'; value?: string };
}

/** The tiles that the built-in constants and the default settings have in common; the others differ in details. */
export const homeTiles = {
  inventory: {
    title: 'Inventory',
    icon: 'Inventory',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'InventoryDashboard',
    eventType: '',
  },
  userOnboarding: {
    title: 'User Onboarding',
    icon: 'MerchantOnboard',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'AgentOnboardingLeadGen',
    permission: 'user_onboarding_access',
    minimumVersion: '3.3.7',
    eventType: 'USER_ONBOARDING_CLICK',
  },
  accessHotspot: {
    title: 'Access Hotspot',
    icon: 'LocationWhite',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'AccessHotspot',
    badge: { withBadge: true, badgeCountTarget: 'VALUE', value: 'New' },
    minimumVersion: '3.4.8',
    eventType: 'ACCESS_HOTSPOT_DASHBOARD_CLICK',
  },
  pendingOnboarding: {
    title: 'Pending Onboarding',
    icon: 'PendingOnBoarding',
    actionType: 'SCREEN_NAV',
    routeName: 'PendingOnboarding',
    permission: 'pending_onboarding_access',
    eventType: 'HOMEPAGE_OPEN_PENDING_ONBOARDING',
  },
  sectorPerformance: {
    title: 'Sector Performance',
    icon: 'SectorPerformance',
    actionType: 'SCREEN_NAV',
    routeName: 'SectorPerformance',
    eventType: 'HOMEPAGE_OPEN_SECTOR_PERFORMANCE',
  },
  gateMeeting: { title: 'Gate Meeting', icon: 'GateMeeting', actionType: 'GATE_MEETING' },
  todaysReminders: {
    title: "Today's Reminders",
    icon: 'ReminderBadge',
    actionType: 'SCREEN_NAV',
    routeName: 'ReminderScreen',
    params: { reminderDuration: 'TODAY' },
    eventType: 'HOMEPAGE_OPEN_TASK_REMINDER',
    badge: { withBadge: true, badgeCountTarget: 'TASK_REMINDER' },
  },
  incentiveCalculator: {
    title: 'Incentive Calculator',
    icon: 'PayoutCalculator',
    actionType: 'SCREEN_NAV',
    routeName: 'WebView',
    params: {
      uri: deploymentSettings.INCENTIVE_CALCULATOR_URL,
      title: 'Incentive Calculator',
      paddingBottom: 0,
    },
    permission: 'incentive_calculator_access',
    eventType: 'HOMEPAGE_OPEN_INCENTIVE_CALCULATOR',
  },
  wow: {
    title: 'Wow',
    icon: 'Wow',
    actionType: 'DEEP_LINK',
    url: deploymentSettings.FEEDBACK_FORM_URL,
    permission: 'start_gate_meeting_access',
    eventType: 'HOMEPAGE_OPEN_WOW',
  },
  brenlow: {
    title: 'Brenlow',
    icon: 'LmsSchool',
    actionType: 'OPEN_TRELVIN',
    permission: 'trelvin_icon_access',
    eventType: 'HOMEPAGE_OPEN_TRELVIN',
    badge: { withBadge: true, badgeCountTarget: 'LMS_TRELVIN' },
  },
  myIncentives: {
    title: 'My Incentives',
    icon: 'Earnings',
    actionType: 'SCREEN_NAV',
    routeName: 'AgentIncentives',
    permission: 'fetch_incentive_access',
    minimumVersion: '3.4.9',
    eventType: 'HOMEPAGE_OPEN_AgentIncentives',
  },
} satisfies Record<string, HomeScreenButton>;
