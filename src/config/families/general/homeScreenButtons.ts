import { deploymentSettings } from '../../../constants/deploymentSettings';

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

export const HOME_SCREEN_START_WITH_BUTTONS: HomeScreenButton[] = [
  {
    title: 'Task Escalations',
    icon: 'EscalationtaskIcon',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'TaskSearch',
    params: { initialScreen: 'Escalations' },
    permission: 'escalationSearch_access',
    buCheckList: ['APP_ACCESS'],
    eventType: 'HOMEPAGE_OPEN_ESCALAED_LISTING',
  },
  {
    title: 'Task Listing',
    icon: 'Tasks',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'TaskSearch',
    params: { initialScreen: 'Assigned' },
    minimumVersion: '10.0.0',
    eventType: 'HOMEPAGE_OPEN_TASK_LISTING',
  },
  {
    title: 'Task Listing',
    icon: 'Tasks',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'TaskSearch',
    params: { initialScreen: 'Assigned' },
    permission: 'taskListingIcon_access',
    buCheckList: ['APP_ACCESS'],
    eventType: 'HOMEPAGE_OPEN_TASK_LISTING',
  },
  {
    title: 'Onboard Merchant',
    icon: 'MerchantOnboard',
    iconBackgroundColor: '#0073D8',
    actionType: 'SCREEN_NAV',
    routeName: 'AddMerchant',
    permission: 'merchant_onboarding_access',
    eventType: 'HOMEPAGE_OPEN_ONBOARD_MERCHANT',
  },
  {
    title: 'Tonquil',
    icon: 'Dazezadi',
    iconBackgroundColor: '#0073D8',
    actionType: 'SCREEN_NAV',
    routeName: 'SbMapping',
    permission: 'dazezadi_access',
    eventType: 'HOMEPAGE_OPEN_DEPLOY_TQ',
  },
  {
    title: 'POS \nDevice',
    icon: 'PosDevice',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'PosLanding',
    permission: 'edc_access',
    buCheckList: ['TQRKAM', 'NKA', 'LKA', 'MASS_RETAIL'],
    eventType: 'HOMEPAGE_OPEN_POS',
  },
  {
    title: 'Inventory',
    icon: 'Inventory',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'InventoryDashboard',
    eventType: '',
  },
  {
    title: 'User Onboarding',
    icon: 'MerchantOnboard',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'AgentOnboardingLeadGen',
    permission: 'user_onboarding_access',
    minimumVersion: '3.3.7',
    eventType: 'USER_ONBOARDING_CLICK',
  },
  {
    title: 'Access Hotspot',
    icon: 'LocationWhite',
    iconBackgroundColor: '#0073d8',
    actionType: 'SCREEN_NAV',
    routeName: 'AccessHotspot',
    badge: { withBadge: true, badgeCountTarget: 'VALUE', value: 'New' },
    minimumVersion: '3.4.8',
    eventType: 'ACCESS_HOTSPOT_DASHBOARD_CLICK',
  },
];

export const HOME_SCREEN_QUICK_LINKS_BUTTONS: HomeScreenButton[] = [
  {
    title: 'Pending Onboarding',
    icon: 'PendingOnBoarding',
    actionType: 'SCREEN_NAV',
    routeName: 'PendingOnboarding',
    permission: 'pending_onboarding_access',
    eventType: 'HOMEPAGE_OPEN_PENDING_ONBOARDING',
  },
  {
    title: 'Sector Performance',
    icon: 'SectorPerformance',
    actionType: 'SCREEN_NAV',
    routeName: 'SectorPerformance',
    eventType: 'HOMEPAGE_OPEN_SECTOR_PERFORMANCE',
  },
  { title: 'Gate Meeting', icon: 'GateMeeting', actionType: 'GATE_MEETING' },
  {
    title: 'Agent O-Paper',
    icon: 'OPaper',
    actionType: 'DEEP_LINK',
    url: deploymentSettings.INVOICING_APP_URL,
    permission: 'invoice_access',
    eventType: 'HOMEPAGE_OPEN_AGENT_OPAPER',
    alert: {
      title: 'Agent O-Paper',
      message: 'You are leaving Zub App and getting redirected to O-Paper. Do you wish to continue?',
      primary: 'Confirm',
      secondary: 'Cancel',
      primaryEventType: 'OPAPER_INVOICE_ACCESS_CONFIRM',
      secondaryEventType: 'OPAPER_INVOICE_ACCESS_CANCEL',
    },
  },
  {
    title: "Today's Reminders",
    icon: 'ReminderBadge',
    actionType: 'SCREEN_NAV',
    routeName: 'ReminderScreen',
    params: { reminderDuration: 'TODAY' },
    eventType: 'HOMEPAGE_OPEN_TASK_REMINDER',
    badge: { withBadge: true, badgeCountTarget: 'TASK_REMINDER' },
  },
  {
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
  {
    title: 'Wow',
    icon: 'Wow',
    actionType: 'DEEP_LINK',
    url: deploymentSettings.FEEDBACK_FORM_URL,
    permission: 'start_gate_meeting_access',
    eventType: 'HOMEPAGE_OPEN_WOW',
  },
  {
    title: 'Brenlow',
    icon: 'LmsSchool',
    actionType: 'OPEN_TRELVIN',
    permission: 'trelvin_icon_access',
    eventType: 'HOMEPAGE_OPEN_TRELVIN',
    badge: { withBadge: true, badgeCountTarget: 'LMS_TRELVIN' },
  },
  {
    title: 'My Incentives',
    icon: 'Earnings',
    actionType: 'SCREEN_NAV',
    routeName: 'AgentIncentives',
    permission: 'fetch_incentive_access',
    minimumVersion: '3.4.9',
    eventType: 'HOMEPAGE_OPEN_AgentIncentives',
  },
];
