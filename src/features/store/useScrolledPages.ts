import { useRef } from 'react';
import { usePagedList } from '../../components/lists/usePagedList';
import type { Pager } from '../../utils/Pager';

/**
 * `usePagedList`, but a further page is asked for only after the agent has scrolled: the list also reports its end
 * when the loader under it goes, which would repeat a failed request for ever.
 */
export const useScrolledPages = <Item, Selection>(pager: Pager<Item, Selection>) => {
  const hasScrolled = useRef(false);
  const noteScroll = () => {
    hasScrolled.current = true;
  };
  return {
    ...usePagedList(pager),
    onMomentumScrollBegin: noteScroll,
    // A slow drag has no momentum, nor has any scroll in a browser.
    onScroll: noteScroll,
    fetchNextPageData: () => {
      if (hasScrolled.current) void pager.loadMore();
      hasScrolled.current = false;
    },
  };
};
