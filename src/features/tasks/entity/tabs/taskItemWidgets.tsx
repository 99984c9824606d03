/*
 * Holds the small visual parts of an entity's task list: the action tile, the section header, the
 * view for an empty list and the status chip. Each is driven by a key or status that is looked up
 * in a table or compared, so a new action or status is added there and not in the markup. The
 * parts keep no state; presses go to the caller's handler or, in the empty view, to the
 * navigation.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { ImageComponent } from '../../../../uikit/images/KefImage';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { DisableView } from '../../../../uikit/layout/DisableView';
import { Flex1, Flex1ColumnCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12AccentBoldText, H12PrimaryBoldText, H14GreyText } from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { ownEntry } from '../../../../utils/object';
import { StatusChip } from '../../cards/TaskChips';
import { TaskStatus, TaskViewType } from '../../shared/taskEnums';
import type { TaskInstance } from '../../shared/taskRecords';
import { EntityTaskTexts } from '../EntityTaskTexts';

/**
 * The keys are what callers pass as `taskItemActions`, and the line break splits each label over
 * two lines. `as const` keeps the icon names as literals, so that they can index `IconRegistry`
 * with a type check.
 */
const TILES = {
  CALL_MERCHANT: { icon: 'CallMerchant', label: 'Call\nMerchant' },
  UPDATE_LEAD: { icon: 'UpdateLead', label: 'Update\nLead' },
  SELF_ASSIGN: { icon: 'SelfAssign', label: 'Self\nAssign' },
  START_TASK: { icon: 'SelfAssign', label: 'Go To\nTask' },
  SET_REMINDER: { icon: 'SetReminder', label: 'Set\nReminder' },
  EDIT_REMINDER: { icon: 'SetReminder', label: 'Edit\nReminder' },
  TASK_COMMENTS: { icon: 'TaskComments', label: 'View\nComments' },
} as const;

/**
 * Derived from the table, so a new entry there is at once a valid action, and a removed one
 * becomes a type error wherever it is used.
 */
export type TaskItemActionEnum = keyof typeof TILES;

/**
 * The `px` is written after each token, so the `Spacing` values must be bare numbers.
 */
const Tile = styled(DebouncedTouchable)`
  align-items: center;
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S8}px 0;
`;

const TileLabel = styled(H12AccentBoldText)`
  text-align: center;
`;

const Empty = styled(Flex1ColumnCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S16}px;
`;

const EmptyText = styled(H14GreyText)`
  text-align: center;
`;

export const ListSectionHeader = styled(H12PrimaryBoldText)`
  padding: ${Spacing.S12}px ${Spacing.S16}px ${Spacing.S4}px;
`;

interface TileProps {
  taskItemActions: TaskItemActionEnum;
  /**
   * Optional: a tile without a handler is drawn all the same and does nothing when pressed.
   */
  onClick?: () => void;
  isDisabled?: boolean;
}

/** One tile at the foot of a task's card. */
export const RenderTaskItemActions = ({ taskItemActions, onClick, isDisabled }: TileProps) => {
  // No fallback is needed, because the prop's type admits only keys of the table. `EDIT_REMINDER`
  // gives the `SetReminder` icon with the label "Edit Reminder".
  const { icon, label } = TILES[taskItemActions];
  return (
    <Flex1>
      <DisableView isDisabled={isDisabled}>
        <Tile onPress={onClick}>
          <SvgIcon svg={IconRegistry[icon]} />
          <TileLabel>{label}</TileLabel>
        </Tile>
      </DisableView>
    </Flex1>
  );
};

export interface EmptyListProps {
  /**
   * A plain string, so the compiler does not catch a misspelt view; such a value is treated like
   * the agent's own tab.
   */
  taskViewType: string;
  /** Beside All Tasks there is no tab of open tasks to switch to. */
  hasOtherTab?: boolean;
}

export const EmptyListView = ({ taskViewType, hasOtherTab = true }: EmptyListProps) => {
  // Message, button text and target have to stay in this order in both branches. Each branch
  // points at the opposite tab: an empty discovery view offers the agent's own tasks, and any
  // other view offers the open ones.
  const [message, buttonText, tab] =
    taskViewType === TaskViewType.DISCOVERY_VIEW
      ? [EntityTaskTexts.NoOpenTask, EntityTaskTexts.ViewMyTasksBtn, ROUTERS.TaskDetailsMyTasks]
      : [EntityTaskTexts.NoActiveTask, EntityTaskTexts.ViewOpenTasks, ROUTERS.TaskDetailsOpenTasks];
  return (
    <Empty>
      <ImageComponent url={AppConstants.IMAGE_URL.EMPTY_TASK_BG} width={280} height={120} />
      <EmptyText>{message}</EmptyText>
      <Button
        type={ButtonTypes.primary}
        text={buttonText}
        height={40}
        onPress={() => hasOtherTab && NavigationHelper.jumpTo(tab)}
      />
    </Empty>
  );
};

/** How the verification of a task stands. */
export const RenderTaskStatus = ({ task: { taskStatus = '' } }: { task: TaskInstance }) => {
  // The colours come from the theme in use, which is why the table below is built during the
  // render and not once for the module.
  const { tag, main } = useThemeInComp().theme.color;
  // `COMPLETED` means only that the agent is done, so it reads as verification pending; the text
  // for a completed task belongs to `VERIFICATION_SUCCESS`. A status outside these four, such as
  // `SELF_ASSIGNED`, has no entry.
  const badge = ownEntry(
    {
      [TaskStatus.COMPLETED]: {
        text: AppConstants.TASK_VERIFICATION_PENDING,
        fill: tag.bgPending,
        color: tag.alert,
      },
      [TaskStatus.VERIFICATION_SUCCESS]: {
        text: AppConstants.TASK_COMPLETED,
        fill: tag.bgSuccess,
        color: main.primary,
      },
      [TaskStatus.VERIFICATION_FAILED]: {
        text: AppConstants.TASK_FAILED,
        fill: tag.bgFailed,
        color: tag.error,
      },
      [TaskStatus.IN_PROGRESS]: {
        text: AppConstants.TASK_IN_PROGRESS,
        fill: tag.bgProgress,
        color: tag.alert,
      },
    },
    taskStatus,
  );
  // The entry is spread into the chip, so `text`, `fill` and `color` must keep the names of its
  // props. Without an entry no chip is drawn.
  return badge ? <StatusChip {...badge} /> : null;
};
