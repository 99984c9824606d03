import styled from 'styled-components/native';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../uikit/touchables/OpacityTouchable';
import type { FilterGroup, FilterSelection } from './filterTypes';

export interface FilterCategoryProps {
  filterObj: FilterGroup;
  isSelected: boolean;
  onPress: () => void;
  appliedFiltersCount: number;
  /** The category's entry in the selection. */
  appliedFilters?: FilterSelection[string];
}

const Cell = styled(OpacityTouchable)<{ $isSelected: boolean }>`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S48}px;
  padding: ${Spacing.S12}px ${Spacing.S8}px ${Spacing.S12}px ${Spacing.S16}px;
  background-color: ${({ $isSelected, theme }) =>
    $isSelected ? theme.color.background.lite : theme.color.background.mediumLite};
`;

const { Regular, Bold } = Body.M();

const Name = styled(Regular)`
  flex: 1;
`;

const SelectedName = styled(Bold)`
  flex: 1;
`;

const Badge = styled.View`
  align-items: center;
  justify-content: center;
  min-width: ${Spacing.S20}px;
  min-height: ${Spacing.S20}px;
  margin-left: ${Spacing.S4}px;
  padding: 0 ${Spacing.S4}px;
  border-radius: ${Spacing.S10}px;
  background-color: ${Color.Main.secondary};
`;

const Count = styled(Body.S().Bold)`
  color: ${Color.Text.lite};
`;

/** A cell of the sheet's left column. */
export const FilterCategory = ({
  filterObj,
  isSelected,
  onPress,
  appliedFiltersCount,
  appliedFilters,
}: FilterCategoryProps) => {
  const Text = isSelected ? SelectedName : Name;
  return (
    <Cell
      accessibilityRole="tab"
      aria-selected={isSelected}
      $isSelected={isSelected}
      onPress={() => onPress()}
    >
      {/* The column is narrow: a larger word would break in its middle. */}
      <Text maxFontSizeMultiplier={1.1}>{filterObj.displayText}</Text>
      {appliedFilters && appliedFiltersCount > 0 ? (
        <Badge>
          <Count>{appliedFiltersCount}</Count>
        </Badge>
      ) : null}
    </Cell>
  );
};
