import type { ReactNode } from 'react';
import { useState } from 'react';
import { FilterList } from '../../../components/filter/FilterList';
import type { FilterSelection } from '../../../components/filter/filterTypes';
import { showLongToast } from '../../../host/toast';
import { AccentText } from '../cards/cardStyles';
import { TaskConstants } from '../shared/TaskConstants';
import type { TaskFilterGroup } from '../shared/taskRecords';
import { BarButton } from './TaskSearchStyles';

interface FilterProps {
  filterData: readonly TaskFilterGroup[];
  selectedFiltersOptions: FilterSelection;
  didSelectFilter: (selection: FilterSelection) => void;
  clearAllSelectedFilters: () => void;
  renderFilterButton?: (open: () => void) => ReactNode;
}

/** A button that opens the filter sheet. */
export const Filter = ({ filterData, selectedFiltersOptions, ...sheet }: FilterProps) => {
  const [isShown, setIsShown] = useState(false);
  return (
    <FilterList
      {...sheet}
      isCategoryMultiSelectEnabled
      routeName="Filters"
      filters={filterData}
      selectedFilters={selectedFiltersOptions}
      showFilters={isShown}
      // Otherwise the sheet would come up by itself once the groups arrive.
      openFilterList={() => setIsShown(filterData.length > 0)}
      onClose={() => setIsShown(false)}
    />
  );
};

/** The filter control as a part of the bar at a tab's foot; it says so when there is nothing to filter by. */
export const BarFilter = ({
  title,
  onOpen,
  ...filter
}: FilterProps & { title: string; onOpen?: () => void }) => {
  const press = (open: () => void) => {
    if (filter.filterData.length === 0) return showLongToast(TaskConstants.FILTER_ERROR_MESSAGE);
    open();
    onOpen?.();
  };
  return (
    <Filter
      {...filter}
      renderFilterButton={(open) => (
        <BarButton onPress={() => press(open)}>
          <AccentText>{title}</AccentText>
        </BarButton>
      )}
    />
  );
};
