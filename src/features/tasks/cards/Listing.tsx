/*
 * Turns an array of tasks into a `GenericList` of `RenderListTile` cards, either a vertical list
 * or a horizontal strip. The caller owns tasks, paging and selection; state such as that of
 * `useTaskPages` comes in as props, and scrolling and presses go back through callbacks. Each card
 * gets its reminder, its highlight and the button flags from the tasks config. The props are kept
 * stable where the memoised tile compares them, so a new page leaves earlier cards undrawn. In a
 * strip, the selected task is also scrolled into view.
 */
import { useCallback, useEffect, useImperativeHandle, useRef } from 'react';
import type { FlatList } from 'react-native';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import type { GenericListProps } from '../../../components/lists/GenericList';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { readFlag, readRecord } from '../../../utils/read';
import { getReminderWidgetInfo, serverNow } from '../data/taskReminders';
import { useTasksConfig } from '../data/useTasksConfig';
import { isPending } from '../shared/taskEnums';
import type { TaskInstance } from '../shared/taskRecords';
import type { OnTaskSelect } from './RenderListTile';
import { RenderListTile, STRIP_GAP, stripCardWidth } from './RenderListTile';

const SCROLL_DELAY_MS = 100;
/** Screens of rows that stay mounted, however many pages have come. */
const WINDOW_SIZE = 5;
/**
 * One shared array for the default: a literal in the parameter list would be new on each render
 * and, as a dependency, would run the scroll effect each time.
 */
const NO_TASKS: readonly TaskInstance[] = [];
/**
 * Cards in a strip have a margin on the left only, so this gives the last one its gap on the
 * right.
 */
const STRIP_END = { paddingRight: STRIP_GAP };

/**
 * Further list props are spread last onto `GenericList`, so a caller can replace defaults set
 * here, such as the window size or the empty component. `data` and `horizontal` are declared anew
 * because both are handled here.
 */
export interface ListingProps extends Partial<Omit<GenericListProps<TaskInstance>, 'data' | 'horizontal'>> {
  data?: readonly TaskInstance[];
  /**
   * Called near the end of the list. With `BatchedTasks` it does nothing until `setOnEndReached`
   * has allowed a page, so the two belong together.
   */
  handleLoadMore?: () => void;
  /** A scroll with momentum has begun. */
  setOnEndReached?: () => void;
  onSelect?: OnTaskSelect;
  /** A strip of cards of one width. */
  horizontal?: boolean;
  /** The strip highlights this task and scrolls to it. */
  selectedMarkerTaskId?: string;
  /**
   * `useTaskPages` sets this only while there are no rows, and `isPaginationLoading` only when
   * there are some.
   */
  isLoading?: boolean;
  isPaginationLoading?: boolean;
  /**
   * When left out, it is taken from `serverNow()` at each render, so reminders follow the clock
   * whenever the list is drawn.
   */
  serverTime?: number;
  /** The chips stand above the title. */
  islistPage?: boolean;
  emptyListMsg?: string;
  /** Facts with their labels, and who holds the task. */
  showAttributesWithlabel?: boolean;
}

/**
 * Gives the place of a card without measuring it, which lets `scrollToIndex` reach cards not yet
 * mounted. It must agree with the width and left margin of `StripCard`. In a window 400 wide the
 * card is min(308, 400 - 40) = 308, the length 324, and the card at index 2 starts at 648.
 */
const stripLayout = (_data: unknown, index: number) => {
  const length = stripCardWidth() + STRIP_GAP;
  return { length, offset: length * index, index };
};

/** The paged list of task cards. Tasks and paging are the screen's. */
export const Listing = ({
  data = NO_TASKS,
  handleLoadMore,
  setOnEndReached,
  onSelect,
  horizontal = false,
  selectedMarkerTaskId,
  isLoading,
  isPaginationLoading = false,
  serverTime = serverNow(),
  islistPage = false,
  emptyListMsg = AppConstants.NO_TASK,
  showAttributesWithlabel = false,
  ref,
  ...listProps
}: ListingProps) => {
  const { theme } = useThemeInComp();
  const config = readRecord(useTasksConfig(), 'tasksCommonConfig');
  const list = useRef<FlatList<TaskInstance>>(null);
  // The list needs a ref of its own for scrolling; this hands the same `FlatList` to the caller's
  // ref.
  useImperativeHandle<FlatList<TaskInstance> | null, FlatList<TaskInstance> | null>(ref, () => list.current);
  const latestOnSelect = useLatest(onSelect);
  // Keeps one identity for life, while a press still reaches the newest `onSelect`. Passing
  // `onSelect` straight on would redraw every card whenever a caller hands over an inline
  // function.
  const select = useCallback<OnTaskSelect>((...args) => latestOnSelect.current?.(...args), [latestOnSelect]);

  useEffect(() => {
    const index = selectedMarkerTaskId
      ? data.findIndex((task) => task.taskInstanceId === selectedMarkerTaskId)
      : -1;
    // Covers both no selection and a task that is not among the rows yet. When a later page brings
    // it, `data` changes and the effect looks again.
    if (index < 0) return;
    const timer = setTimeout(() => list.current?.scrollToIndex({ index, animated: true }), SCROLL_DELAY_MS);
    // A new selection, new data or unmounting within the delay cancels the pending scroll, whose
    // index may no longer fit.
    return () => clearTimeout(timer);
  }, [selectedMarkerTaskId, data]);

  const renderTask = ({ item: task }: { item: TaskInstance }) => {
    const { resheduledAt, taskStatus, taskInstanceId } = task;
    // Both are needed: a time above 0 and a pending status. A completed task with a time of 1 gets
    // no reminder.
    const hasReminder = resheduledAt > 0 && isPending(taskStatus);
    return (
      <RenderListTile
        task={task}
        reminder={hasReminder ? getReminderWidgetInfo({ resheduledAt, serverTime, theme }) : undefined}
        horizontal={horizontal}
        islistPage={islistPage}
        isHighlighted={taskInstanceId !== '' && taskInstanceId === selectedMarkerTaskId}
        showAttributesWithlabel={showAttributesWithlabel}
        showViewCommentsCTA={readFlag(config, 'showViewCommentsCTA')}
        showViewHistoryCTA={readFlag(config, 'showViewHistoryCTA')}
        onSelect={select}
      />
    );
  };

  return (
    <GenericList
      ref={list}
      data={data}
      renderItem={renderTask}
      horizontal={horizontal}
      getItemLayout={horizontal ? stripLayout : undefined}
      contentContainerStyle={horizontal ? STRIP_END : undefined}
      windowSize={WINDOW_SIZE}
      showLoader={isLoading}
      enablePagination
      fetchNextPageData={handleLoadMore}
      onEndReachedThreshold={0.01}
      onMomentumScrollBegin={setOnEndReached}
      showPaginationLoader={isPaginationLoading}
      ListEmptyComponent={<EmptyContainer message={emptyListMsg} horizontal={horizontal} />}
      {...listProps}
    />
  );
};
Listing.displayName = 'Listing';
