/*
 * A press on the bookmark posts an analytics event and then opens the filtered task list with
 * fixed parameters. The debounced touchable keeps a quick second tap from posting again or opening
 * a second list.
 */
import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { IconRegistry } from '../../constants/IconRegistry';
import { ROUTERS } from '../../constants/ROUTERS';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { SvgIcon } from '../images/SvgIcon';
import { useThemeInComp } from '../theme/useThemeInComp';
import { DebouncedTouchable } from '../touchables/OpacityTouchable';

/** How the reminder lists ask the task service for the agent's tasks. */
export const REMINDER_DEFAULT_SORTER = 'RESCHEDULE';

/**
 * One filter with three task states. The test of RootAppBar spells out the same values, so a
 * change here has to be made there too.
 */
export const REMINDER_DEFAULT_FILTER = [
  { filterType: 'IN', fieldName: 'task_state', values: ['BOUNDED_ASSIGNED', 'SELF_ASSIGNED', 'STARTED'] },
];

/**
 * Needs nothing from props or state, so it stands outside the component and stays the same
 * function from render to render.
 */
const openReminders = () => {
  postBulkEvent(AnalyticsEvents.ALL_REMINDERS_CLICKED);
  NavigationHelper.navigate(ROUTERS.FilteredTaskList, {
    appBarTitle: AppConstants.REMINDER_SCREEN_TITLE,
    sorter: REMINDER_DEFAULT_SORTER,
    filters: REMINDER_DEFAULT_FILTER,
    additionalPayload: { needScheduledTasks: true },
  });
};

/** The app bar's shortcut to all task reminders. */
export const ReminderWidget = () => {
  const { theme } = useThemeInComp();
  return (
    <DebouncedTouchable aria-label="Reminders" onPress={openReminders}>
      <SvgIcon svg={IconRegistry.Bookmark} width={20} height={20} fill={theme.color.background.lite} />
    </DebouncedTouchable>
  );
};
