/*
 * Renders the escalation tab by wiring an `EscalationListDataProvider` to a list and a filter bar.
 * The provider's `state` drives the bar and its `pages` drive the list and the count, while taps
 * and filter choices go straight back to the provider's methods. A location request starts on
 * mount, and a changed `isRefresh` fetches the list again.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import type { UnknownRecord } from '../../../../utils/object';
import { useObservable } from '../../../../utils/useObservable';
import { CardGround } from '../../cards/cardStyles';
import { Listing } from '../../cards/Listing';
import { useTaskPages, useTaskReload } from '../../data/BatchedTasks';
import { useEffectOnChange } from '../../data/useEffectOnChange';
import { TaskConstants } from '../../shared/TaskConstants';
import { BarFilter } from '../Filter';
import { CountLine, FootBar } from '../TaskSearchStyles';
import { EscalationListDataProvider } from './EscalationListDataProvider';

/** The tab of the tasks that have been escalated. */
export const EscalationTaskSearch = ({ isRefresh }: UnknownRecord) => {
  const provider = useDataProvider((life) => new EscalationListDataProvider(life));
  const { filters, selectedFiltersOptions } = useObservable(provider.state);
  const { listing, taskCount, hasTasks } = useTaskPages(provider.pages);
  useScreenTransition();
  // The empty dependency list asks for the location once per mount. The method can be passed bare
  // because the provider declares it as an arrow function field, which keeps its `this`; the same
  // holds for the handlers below.
  useEffect(provider.fetchLocation, []);
  // Fetches with the location already known instead of asking for a new one.
  useEffectOnChange(provider.fetchTasksOnRefresh, [isRefresh]);
  useTaskReload(provider.pages, provider.fetchTasksOnRefresh);
  useFocusedEffectWrapper(provider.onPageFocus);

  return (
    <CardGround>
      {hasTasks ? <CountLine>{`All Tasks (${taskCount})`}</CountLine> : null}
      <Listing
        {...listing}
        islistPage
        showAttributesWithlabel
        emptyListMsg={TaskConstants.NO_ESCALATION_TASK}
        onSelect={provider.onTaskSelect}
      />
      <FootBar>
        <BarFilter
          title="Filters"
          filterData={filters}
          selectedFiltersOptions={selectedFiltersOptions}
          didSelectFilter={provider.onNewFilterPress}
          clearAllSelectedFilters={provider.clearSelection}
        />
      </FootBar>
    </CardGround>
  );
};
