import { useCallback, useState } from 'react';
import styled from 'styled-components/native';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { FlexRow } from '../../../../uikit/layout/FlexLayouts';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../../utils/useObservable';
import { useTaskPages } from '../../data/BatchedTasks';
import { chosenKeys, getTotalFilters } from '../../data/taskFilters';
import type { TaskStat } from '../../shared/taskRecords';
import { Filter } from '../Filter';
import type { AssignedTaskDataProvider } from './AssignedTaskDataProvider';
import { DAY_FORMAT, isPendingSelection, PENDING_BUCKET, POINTS_BUCKET } from './AssignedTaskDataProvider';
import { DateSelectorFilter } from './DateSelectorFilter';
import { RenderDateSelector, RenderFilterButton, RenderStatItem } from './statWidgets';
import { TaskPointsInfo } from './TaskPointsInfo';

const Block = styled.View`
  gap: ${Spacing.S8}px;
  margin-bottom: ${Spacing.S8}px;
  padding: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

const Row = styled(FlexRow)`
  justify-content: space-between;
  gap: ${Spacing.S8}px;
`;

const Box = styled(FlexRow)<{ $share: number }>`
  flex-grow: ${({ $share }) => $share};
  flex-shrink: 1;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S8}px;
`;

const Segment = styled(OpacityTouchable)<{ $isRuled: boolean }>`
  flex-grow: 1;
  flex-shrink: 1;
  min-height: ${Spacing.S40}px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S4}px;
  border-left-width: ${({ $isRuled }) => ($isRuled ? 1 : 0)}px;
  border-left-color: ${Color.Separator.medium};
`;

/** Dates, filters, buckets and points above the agent's tasks. */
export const StatsBlock = ({ provider }: { provider: AssignedTaskDataProvider }) => {
  const {
    stats,
    selectedFiltersOptions: selection,
    filterData,
    displayName,
    dateFlter,
    dateRange,
  } = useObservable(provider.state);
  const { taskCount, isLoading, hasTasks } = useTaskPages(provider.pages);
  const [showDatePickerModal, setShowDatePickerModal] = useState(false);
  const openDates = useCallback(() => {
    provider.postTabEvent(AnalyticsEvents.MY_TASK_DATE_OPEN);
    setShowDatePickerModal(true);
  }, [provider]);
  if (stats.length === 0) return null;

  const [chosenState = ''] = chosenKeys(selection.task_state);
  const renderStatusSegment = (stat: TaskStat, index: number) => {
    const isSelected = stat.keys.includes(chosenState);
    return (
      <Segment
        key={index}
        $isRuled={index > 0}
        aria-selected={isSelected}
        disabled={!stat.clickable}
        onPress={() => provider.selectStat(stat)}
      >
        <RenderStatItem stat={stat} isSelected={isSelected} isLoading={isLoading} taskCount={taskCount} />
      </Segment>
    );
  };
  const renderBox = (buckets: readonly TaskStat[]) =>
    buckets.length > 0 ? <Box $share={buckets.length}>{buckets.map(renderStatusSegment)}</Box> : null;
  const named = (name: string) => stats.filter(({ displayText }) => displayText === name);

  return (
    <Block>
      <Row>
        <RenderDateSelector
          hasPendingFilter={isPendingSelection(selection)}
          dateSelected={dateFlter}
          onPress={openDates}
        />
        <Filter
          filterData={filterData}
          selectedFiltersOptions={selection}
          didSelectFilter={provider.applyFilters}
          clearAllSelectedFilters={provider.clearFilters}
          renderFilterButton={(open) => (
            <RenderFilterButton
              totalFiltersApplied={getTotalFilters(selection)}
              onPress={() => {
                provider.postTabEvent(AnalyticsEvents.MY_TASK_FILTER_OPEN);
                open();
              }}
            />
          )}
        />
      </Row>
      <Row>
        {renderBox(named(PENDING_BUCKET))}
        {renderBox(
          stats.filter(({ displayText }) => displayText !== PENDING_BUCKET && displayText !== POINTS_BUCKET),
        )}
      </Row>
      {hasTasks ? (
        <TaskPointsInfo value={named(POINTS_BUCKET)[0]?.value ?? 0} displayName={displayName} />
      ) : null}
      <DateSelectorFilter
        showDatePickerModal={showDatePickerModal}
        setShowDatePickerModal={setShowDatePickerModal}
        dateSelected={dateFlter}
        dateFormatter={DAY_FORMAT}
        dateRange={dateRange}
        onApplyDateFilter={provider.onApplyDateFilter}
      />
    </Block>
  );
};
