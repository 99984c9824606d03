/*
 * Draws the task cards of an entity's tab and the list around them. A tab passes its rows and a
 * function that builds a card for each task, with tiles in its foot that call back into the item
 * provider. Nothing is loaded or stored here: the list's loader follows a prop, and the cover
 * follows the provider's observable command. What a card tells depends on whether its task is
 * open, pending or completed.
 */
import type { ReactElement, ReactNode } from 'react';
import styled from 'styled-components/native';
import { GenericList } from '../../../../components/lists/GenericList';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { Flex1, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../../uikit/status/Loader';
import {
  H12AccentBoldText,
  H12GreyText,
  H14GreenBoldText,
  H16PrimaryText,
} from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { formatWith } from '../../../../utils/date';
import { useObservable } from '../../../../utils/useObservable';
import { CardContent, CardFoot, CardGround, WrappingRow } from '../../cards/cardStyles';
import { openLeadHistory } from '../../cards/LeadActions';
import {
  IntentTags,
  PendingStatusView,
  PriorityTaskCardBorder,
  ReminderPill,
  TaskPriorityView,
} from '../../cards/TaskChips';
import { getReminderWidgetInfo, serverNow } from '../../data/taskReminders';
import { TaskConstants } from '../../shared/TaskConstants';
import { isPending } from '../../shared/taskEnums';
import type { EntityMeta, TaskInstance } from '../../shared/taskRecords';
import { EntityTaskTexts } from '../EntityTaskTexts';
import type { TaskListDataProvider } from './TaskListDataProvider';
import type { TaskListItemDataProvider } from './TaskListItemDataProvider';
import type { EmptyListProps } from './taskItemWidgets';
import { EmptyListView, ListSectionHeader, RenderTaskItemActions, RenderTaskStatus } from './taskItemWidgets';

const Card = styled.View`
  margin-top: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

/**
 * Text in a row does not shrink by default in React Native, so a long description would run past
 * the card's edge.
 */
const Description = styled(H16PrimaryText)`
  flex-shrink: 1;
`;

const PointsLine = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
`;

/**
 * Lies over the list instead of replacing it, so the rows stay visible and keep their scroll
 * position but take no presses.
 */
const Cover = styled.View`
  position: absolute;
  inset: 0;
  background-color: rgba(255, 255, 255, 0.6);
`;

/**
 * Defined once, so that the list gets the same style object on each render.
 */
const LIST_END = { paddingBottom: 24 };

interface EntityTaskCardProps {
  task: TaskInstance;
  /** An open task tells nothing of status, reminder and completion, and keeps quiet about 0 points. */
  isOpenTask?: boolean;
  /** The tiles at its foot, which only a task that is still to be done has. */
  actions?: ReactNode;
  /**
   * Left out for a task that cannot be given back, which also hides the button.
   */
  onUnassign?: () => void;
}

export const EntityTaskCard = ({ task, isOpenTask = false, actions, onUnassign }: EntityTaskCardProps) => {
  const { theme } = useThemeInComp();
  // With 0 points the agent's own task reads "0 Points" and an open one shows nothing; 20 points
  // read "20 Points" on both, and missing points show on neither.
  const { badges, resheduledAt, completedOn, points } = task;
  // Needs tiles as well as a time above 0, so a card with nothing left to do shows no reminder
  // even if a time is still stored.
  const reminder =
    !isOpenTask && actions && resheduledAt > 0
      ? getReminderWidgetInfo({ resheduledAt, serverTime: serverNow(), theme })
      : undefined;
  // Picks one of two places, so that a reminder never shows twice: grey text at the top while it
  // lies ahead, the pill at the bottom once it is today or has expired. It is undefined without a
  // reminder, which is why both places check `reminder` first.
  const isReminderDue = reminder?.isToday || reminder?.isExpired;
  // Also decides about the row around the chip, which would otherwise take up space with neither
  // badges nor a status in it.
  const showsStatus = !isOpenTask && isPending(task.taskStatus);
  return (
    <Card>
      <CardContent>
        {reminder && !isReminderDue ? <H12GreyText>{reminder.text}</H12GreyText> : null}
        {badges.length > 0 || showsStatus ? (
          <WrappingRow>
            <TaskPriorityView badges={badges} />
            {showsStatus ? <PendingStatusView taskStatus={task.taskStatus} /> : null}
          </WrappingRow>
        ) : null}
        <WrappingRow>
          <Description>{task.description}</Description>
          <IntentTags intent={task.leadIntent} />
          {isOpenTask ? null : <RenderTaskStatus task={task} />}
        </WrappingRow>
        <PointsLine>
          <Flex1>
            {points || (points === 0 && !isOpenTask) ? (
              <H14GreenBoldText>{`${points} Points`}</H14GreenBoldText>
            ) : null}
          </Flex1>
          <DebouncedTouchable onPress={() => openLeadHistory(task)}>
            <H12AccentBoldText>{TaskConstants.VIEW_HISTORY}</H12AccentBoldText>
          </DebouncedTouchable>
          {onUnassign ? (
            <IconButton
              label="Unassign"
              svg={IconRegistry.Delete}
              color={theme.color.tag.error}
              onPress={onUnassign}
            />
          ) : null}
        </PointsLine>
        {completedOn && !isOpenTask ? (
          <H12GreyText>{`${EntityTaskTexts.CompletedOn} ${formatWith(completedOn, 'll')}`}</H12GreyText>
        ) : null}
        {reminder && isReminderDue ? <ReminderPill reminder={reminder} /> : null}
      </CardContent>
      {actions ? <CardFoot>{actions}</CardFoot> : null}
      <PriorityTaskCardBorder badges={badges} />
    </Card>
  );
};

/**
 * Subscribes by itself, so that the start and end of a command render only this cover again and
 * not the list beneath.
 */
const CommandCover = ({ provider }: { provider: TaskListDataProvider }) =>
  useObservable(provider.command).isCommandLoading ? (
    <Cover>
      <Loader />
    </Cover>
  ) : null;

interface EntityTaskRowsProps {
  /**
   * Used only for its running command; the rows are passed separately, already filtered by the
   * tab.
   */
  provider: TaskListDataProvider;
  /**
   * Concerns the loading of the list, which has its own loader apart from the cover.
   */
  isLoading: boolean;
  /** Tasks, and the titles of the sections between them. */
  rows: readonly (TaskInstance | string)[];
  /**
   * Called for tasks only, as a title becomes a heading. The card is keyed by id and status: T1 in
   * STARTED gets "T1 STARTED", and a new status mounts a new card, without the state of the old
   * one. A title is its own key, so two sections in one list must not share a title.
   */
  renderTask: (task: TaskInstance) => ReactElement;
  /**
   * Shown when `rows` is empty, even if the tab has loaded tasks that it filtered out.
   */
  empty: EmptyListProps;
}

/** A tab's list, under a spinner while a command runs. */
export const EntityTaskRows = ({ provider, isLoading, rows, renderTask, empty }: EntityTaskRowsProps) => (
  <CardGround>
    <GenericList
      data={rows}
      // By id: a card that moves up must not inherit the guard of the press that took another away.
      keyExtractor={(row) =>
        typeof row === 'string' ? row : row.taskInstanceId && `${row.taskInstanceId} ${row.taskStatus}`
      }
      renderItem={({ item }) =>
        typeof item === 'string' ? (
          <ListSectionHeader role="heading">{item}</ListSectionHeader>
        ) : (
          renderTask(item)
        )
      }
      showLoader={isLoading}
      contentContainerStyle={LIST_END}
      ListEmptyComponent={<EmptyListView {...empty} />}
    />
    <CommandCover provider={provider} />
  </CardGround>
);

interface TilesProps {
  task: TaskInstance;
  /**
   * One provider can serve the tiles of many cards, so each press hands it the task concerned.
   */
  cardActions: TaskListItemDataProvider;
  /**
   * Without it the call tile stays away, while the lead tiles show all the same and pass on
   * undefined.
   */
  entityMeta?: EntityMeta;
}

/**
 * Whether the tile shows depends on the entity's phone number, but the call itself is started with
 * the task.
 */
export const CallTile = ({ task, cardActions, entityMeta }: TilesProps) =>
  entityMeta?.phoneNumber ? (
    <RenderTaskItemActions taskItemActions="CALL_MERCHANT" onClick={() => cardActions.onCall(task)} />
  ) : null;

/**
 * Checks nothing itself: the caller decides whether a task gets these tiles, as the tab of all
 * tasks does by `allowLeadIntentUpdate`.
 */
export const LeadTiles = ({ task, cardActions, entityMeta }: TilesProps) => (
  <>
    <RenderTaskItemActions
      taskItemActions="UPDATE_LEAD"
      onClick={() => cardActions.onUpdateLead(task, entityMeta)}
    />
    <RenderTaskItemActions
      taskItemActions="TASK_COMMENTS"
      onClick={() => cardActions.onViewCommentsPress(task)}
    />
  </>
);
