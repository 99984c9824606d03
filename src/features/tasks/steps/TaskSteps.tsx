/*
 * Shows one task with its steps, reminder and lead status, and lets the agent complete it.
 * `TaskSteps` takes the id from the route and gives each id a page of its own. The page draws what
 * its `TaskStepsScreenProvider` publishes and hands it the presses for going back, the reminder,
 * the steps and the completion. Details are loaded whenever the page gains focus, so a return from
 * another screen brings them up to date.
 */
import { useEffect, useRef } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import type { AppLocation } from '../../../context/AppContext';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Loader } from '../../../uikit/status/Loader';
import { H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { formatWith } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { CardGround } from '../cards/cardStyles';
import { isSameDay, serverNow } from '../data/taskReminders';
import { TaskConstants } from '../shared/TaskConstants';
import { IntentWidget } from './IntentWidget';
import { StepList } from './StepList';
import { TaskStepsScreenProvider } from './TaskStepsScreenProvider';
import { HeadRow, RowText } from './taskStepsStyles';

/**
 * Today is judged by the server's clock. A reminder for today gets the word for today and the
 * pattern for today's reminders, one for another day the full date pattern.
 */
const reminderText = (time: number): string =>
  AppConstants.REMINDER_ALREADY_SET_TEXT +
  (isSameDay(time, serverNow())
    ? `${AppConstants.TODAY_TEXT} ${formatWith(time, AppConstants.REMINDER_TODAY_FORMAT)}`
    : formatWith(time, AppConstants.REMINDER_FULL_DATE_FORMAT));

interface TaskPageProps {
  taskInstanceId: string;
  params: UnknownRecord;
  /**
   * A holder shared with the provider and owned by `TaskSteps`, so a position found during one
   * task is there for the next.
   */
  position: { current?: AppLocation };
}

const TaskPage = ({ taskInstanceId, params, position }: TaskPageProps) => {
  const { color } = useThemeInComp().theme;
  const provider = useDataProvider((life) => new TaskStepsScreenProvider(life, taskInstanceId, position));
  const { task, openStep, reminderValue, objectives, isCompleting } = useObservable(provider.state);
  // The app bar and the device's back button share this handler, so both follow the same rules for
  // leaving.
  const goBack = () => provider.goBackHandler(params);
  const openReminder = () => provider.showReminderModal(readText(params, 'entityMeta.name'));
  useOnTopBackHandler(goBack);
  useFocusedEffectWrapper(() => void provider.fetchTaskDetails());
  // Looks for a position on opening only if an earlier task has not left one.
  useEffect(() => {
    if (!position.current) provider.updateLocation();
  }, [provider, position]);

  // During a completion the task counts as not loaded: a loader replaces the steps and the lead
  // widget, so neither can be pressed. The title and the footer button stay, and repeated presses
  // of that button are left to the provider.
  const shownTask = isCompleting ? undefined : task;
  return (
    <CardGround>
      <RootAppBar
        title={task?.description}
        hideClose
        onBackPress={goBack}
        rightComponent={
          task && !reminderValue ? (
            <IconButton
              label="Set reminder"
              svg={IconRegistry.AddBookmark}
              color={color.icon.lite}
              onPress={openReminder}
            />
          ) : null
        }
      />
      {objectives.length > 0 ? (
        <HeadRow>
          <RowText numberOfLines={2}>
            <H14PrimaryBoldText>{TaskConstants.TASK_OBJECTIVE_ATTRIBUTE}</H14PrimaryBoldText>
            {`: ${objectives.join(', ')}`}
          </RowText>
        </HeadRow>
      ) : null}
      {shownTask?.allowLeadIntentUpdate ? <IntentWidget task={shownTask} /> : null}
      {reminderValue > 0 ? (
        <HeadRow>
          <SvgIcon svg={IconRegistry.Timer} width={20} height={20} />
          <RowText>{reminderText(reminderValue)}</RowText>
          <IconButton
            label="Edit reminder"
            svg={IconRegistry.EditBlue}
            size={20}
            color={color.main.secondary}
            onPress={openReminder}
          />
        </HeadRow>
      ) : null}
      {shownTask ? <StepList task={shownTask} openStep={openStep} provider={provider} /> : <Loader />}
      <FullWidthFooterButton
        buttonTitle={TaskConstants.MARK_COMPLETE}
        buttonPress={() => void provider.submit()}
      />
    </CardGround>
  );
};

/** The screen on which the agent works a task. It stays open for the next one. */
export const TaskSteps = (params: UnknownRecord) => {
  const taskInstanceId = readText(params, 'taskInstanceId');
  // Kept above the keyed page, because a new id discards the page and its refs. As a ref, it can
  // be written without a redraw.
  const position = useRef<AppLocation>(undefined);
  return (
    <TaskPage key={taskInstanceId} taskInstanceId={taskInstanceId} params={params} position={position} />
  );
};
