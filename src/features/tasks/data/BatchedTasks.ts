import { useReloadAfterChange } from '../../../components/hooks/useReloadAfterChange';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { useLatest } from '../../../uikit/hooks/useLatest';
import type { PageAnswer, PageRequest, PagerState } from '../../../utils/Pager';
import { Pager } from '../../../utils/Pager';
import { useObservable } from '../../../utils/useObservable';
import type { ViewState } from '../../../utils/ViewState';
import { TaskConstants } from '../shared/TaskConstants';
import type { TaskInstance } from '../shared/taskRecords';

/** Tasks that come page by page as a list is scrolled: one scroll brings at most one more page. */
export class BatchedTasks<Selection> {
  readonly state: ViewState<PagerState<TaskInstance>>;
  protected readonly pager: Pager<TaskInstance, Selection>;
  private mayLoadMore = false;

  /** A failure shows its toast and keeps list and count, unless `emptiesOnFailedFirstPage`. */
  constructor(
    life: ScreenLife,
    fetchPage: (request: PageRequest, selection: Selection) => Promise<PageAnswer<TaskInstance>>,
    emptiesOnFailedFirstPage = false,
  ) {
    this.pager = new Pager({
      life,
      fetchPage,
      pageSize: TaskConstants.LIMIT,
      keyOf: ({ taskInstanceId }) => taskInstanceId,
      onFailure: (failure) => {
        showLongToast(failure.message);
        if (!failure.isFirstPage || !emptiesOnFailedFirstPage) return;
        this.pager.clear();
        this.state.update({ failure });
      },
    });
    this.state = this.pager.state;
  }

  /** At the start of a scroll, and for a new selection. */
  readonly allowLoadMore = (): void => {
    this.mayLoadMore = true;
  };

  readonly handleLoadMore = (): void => {
    const { loading, hasMore, items } = this.state.value;
    if (!this.mayLoadMore || loading) return;
    this.mayLoadMore = false;
    // Rows that a failed reload has left in view have no next page: the agent may have moved, and with them the order.
    void (hasMore || items.length === 0 ? this.pager.loadMore() : this.pager.retry());
  };
}

/** Loads a list again after a change that was made elsewhere, and when the agent is back on one that could not be read. */
export const useTaskReload = <Selection>(pages: BatchedTasks<Selection>, reload: () => void): void => {
  const latest = useLatest(reload);
  useReloadAfterChange(reload);
  useFocusedEffectWrapper(() => {
    if (pages.state.value.failure?.isFirstPage) latest.current();
  });
};

/** Their state as the properties of `Listing`, and their count. */
export const useTaskPages = <Selection>(pages: BatchedTasks<Selection>) => {
  const { items, total, loading } = useObservable(pages.state);
  const isLoading = loading !== undefined;
  return {
    taskCount: total,
    isLoading,
    hasTasks: items.length > 0,
    listing: {
      data: items,
      isLoading: isLoading && items.length === 0,
      isPaginationLoading: isLoading && items.length > 0,
      handleLoadMore: pages.handleLoadMore,
      setOnEndReached: pages.allowLoadMore,
    },
  };
};
