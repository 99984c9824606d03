import type { Pager } from '../../utils/Pager';
import { useObservable } from '../../utils/useObservable';

/**
 * A pager's state as the properties of `GenericList`. The caller adds what it offers: `ErrorComponent` for a failure
 * that leaves nothing to show, `onPullToRefresh={pager.refresh}`.
 */
export const usePagedList = <Item, Selection>(pager: Pager<Item, Selection>) => {
  const { items, loading, failure } = useObservable(pager.state);
  return {
    data: items,
    showLoader: loading === 'first',
    showError: failure !== undefined && items.length === 0,
    showRefreshLoader: loading === 'refresh',
    enablePagination: true,
    fetchNextPageData: pager.loadMore,
    showPaginationLoader: loading === 'more',
  };
};
