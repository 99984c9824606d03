import { memo } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { CSpace } from '../../../../uikit/layout/CSpace';
import { H10WhiteBoldText, H12AccentBoldText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { TightRow } from '../../cards/cardStyles';
import type { TaskStat } from '../../shared/taskRecords';

const Pill = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  flex-shrink: 1;
  gap: ${Spacing.S4}px;
  min-height: ${Spacing.S32}px;
  padding: 0 ${Spacing.S8}px;
  border-width: 1px;
  border-color: ${Color.Separator.medium};
  border-radius: ${Spacing.S16}px;
`;

/** The dates beside it give way. */
const FilterPill = styled(Pill)`
  flex-shrink: 0;
`;

/** Four buckets and a count share one row. */
const LARGEST_TYPE = 1.1;

const SmallText = styled(Body.S().Regular)<{ $color: string }>`
  flex-shrink: 1;
  color: ${({ $color }) => $color};
`;

const Bubble = styled.View<{ $fill: string }>`
  min-width: 18px;
  min-height: 18px;
  align-items: center;
  justify-content: center;
  padding: 0 ${Spacing.S4}px;
  border-radius: 9px;
  background-color: ${({ $fill }) => $fill};
`;

const SMALL_ICON = { width: 16, height: 16 };

interface StatItemProps {
  stat: TaskStat;
  isSelected: boolean;
  isLoading: boolean;
  /** Of the search, not of the bucket. */
  taskCount: number;
}

export const RenderStatItem = memo(({ stat, isSelected, isLoading, taskCount }: StatItemProps) => {
  const { color } = useThemeInComp().theme;
  return (
    <TightRow>
      {isSelected ? (
        <H12AccentBoldText maxFontSizeMultiplier={LARGEST_TYPE}>{stat.displayText}</H12AccentBoldText>
      ) : (
        <SmallText $color={color.text.dark} maxFontSizeMultiplier={LARGEST_TYPE}>
          {stat.displayText}
        </SmallText>
      )}
      {(isSelected || !stat.clickable) && !isLoading ? (
        <Bubble $fill={color.main.secondary}>
          <H10WhiteBoldText>{taskCount > 99 ? '99+' : String(taskCount)}</H10WhiteBoldText>
        </Bubble>
      ) : (
        <CSpace H={2} />
      )}
    </TightRow>
  );
});

interface DateSelectorProps {
  hasPendingFilter: boolean;
  dateSelected: string;
  onPress: () => void;
}

export const RenderDateSelector = memo(({ hasPendingFilter, dateSelected, onPress }: DateSelectorProps) => {
  const { color } = useThemeInComp().theme;
  const tone = hasPendingFilter ? color.main.medium : color.text.dark;
  return (
    <Pill disabled={hasPendingFilter} onPress={onPress}>
      <SvgIcon svg={IconRegistry.EventToday} {...SMALL_ICON} />
      <SmallText $color={tone}>{hasPendingFilter ? '-' : dateSelected}</SmallText>
      <SvgIcon svg={IconRegistry.ArrowDown} fill={tone} {...SMALL_ICON} />
    </Pill>
  );
});

export const RenderFilterButton = memo(
  ({ totalFiltersApplied, onPress }: { totalFiltersApplied: number; onPress: () => void }) => {
    const { color } = useThemeInComp().theme;
    return (
      <FilterPill onPress={onPress}>
        <SvgIcon svg={IconRegistry.FilterIcon} {...SMALL_ICON} />
        <SmallText $color={color.text.dark}>Filters</SmallText>
        {totalFiltersApplied > 1 ? (
          <Bubble $fill={color.tag.alert}>
            <H10WhiteBoldText>{totalFiltersApplied}</H10WhiteBoldText>
          </Bubble>
        ) : null}
        <SvgIcon svg={IconRegistry.ArrowDown} {...SMALL_ICON} />
      </FilterPill>
    );
  },
);
