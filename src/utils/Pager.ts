import { Newest } from './Newest';
import { ViewState } from './ViewState';

/** Which rows to ask for: a service takes either `pageNo` or `offset`. */
export interface PageRequest {
  /** Counted from 1. */
  pageNo: number;
  /** The number of rows before this page. */
  offset: number;
  pageSize: number;
  /** Ask it before storing anything else of the answer, such as counts or a copy in the store. */
  isWanted(): boolean;
}

/** Whether more follows is told by `hasMore`, else by `total`, else by the page being full. */
export interface Page<Item> {
  items: readonly Item[];
  total?: number;
  hasMore?: boolean;
}

export type PageAnswer<Item> = Page<Item> | { error: string };

export interface PageFailure {
  message: string;
  isFirstPage: boolean;
}

export interface PagerState<Item> {
  items: readonly Item[];
  /** As the service last told it, else the number of rows here. */
  total: number;
  /** The pages of the present selection that have arrived. */
  pageCount: number;
  hasMore: boolean;
  loading?: 'first' | 'refresh' | 'more';
  /** Of the last request; gone when the next one starts. */
  failure?: PageFailure;
}

interface PagerOptions<Item, Selection> {
  pageSize: number;
  fetchPage(request: PageRequest, selection: Selection): Promise<PageAnswer<Item>>;
  /** With it, a row that comes again on a later page is listed once. */
  keyOf?(item: Item): unknown;
  onFailure?(failure: PageFailure): void;
  /** The list's screen: once it has closed, no answer counts. */
  life?: { readonly isOpen: boolean };
}

const EMPTY = { items: [], total: 0, pageCount: 0, hasMore: false };

/** Reads a list page by page. `Selection` is what all its pages are asked with: filters, search text, position. */
export class Pager<Item, Selection = void> {
  readonly state = new ViewState<PagerState<Item>>(EMPTY);
  private readonly requests = new Newest();
  private chosen?: { selection: Selection };
  private offset = 0;

  constructor(private readonly options: PagerOptions<Item, Selection>) {}

  /** Starts over with a selection. With `keepItems` the old rows stay in view until its first page has arrived. */
  load(selection: Selection, { keepItems = false } = {}): Promise<void> {
    this.chosen = { selection };
    const { items, total } = keepItems ? this.state.value : EMPTY;
    return this.read('first', { ...EMPTY, items, total });
  }

  /** Reads the first page again; the rows stay until it has arrived. */
  readonly refresh = (): Promise<void> => this.read('refresh');

  readonly loadMore = async (): Promise<void> => {
    const { hasMore, loading } = this.state.value;
    if (hasMore && !loading) await this.read('more');
  };

  /** Asks again for the page that failed. */
  readonly retry = async (): Promise<void> => {
    const { failure } = this.state.value;
    if (failure) await this.read(failure.isFirstPage ? 'first' : 'more');
  };

  /** Forgets rows and selection, and drops the answer that is out. */
  readonly clear = (): void => {
    this.requests.begin();
    this.chosen = undefined;
    this.state.set(EMPTY);
  };

  /** Changes the rows in place. Rows taken out count as gone from the service too, so that the offset skips none. */
  edit(change: (items: readonly Item[]) => readonly Item[]): void {
    const before = this.state.value;
    const items = change(before.items);
    const removed = Math.max(before.items.length - items.length, 0);
    this.offset = Math.max(this.offset - removed, 0);
    this.state.update({ items, total: Math.max(before.total - removed, 0) });
  }

  private async read(loading: PagerState<Item>['loading'], from = this.state.value): Promise<void> {
    if (!this.chosen) return;
    const { pageSize, fetchPage, onFailure, life } = this.options;
    const isNewest = this.requests.begin();
    const isWanted = () => isNewest() && (life?.isOpen ?? true);
    const isFirstPage = loading !== 'more';
    const place = isFirstPage
      ? { pageNo: 1, offset: 0 }
      : { pageNo: from.pageCount + 1, offset: this.offset };

    this.state.set({ ...from, loading, failure: undefined });
    let answer: PageAnswer<Item>;
    try {
      answer = await fetchPage({ ...place, pageSize, isWanted }, this.chosen.selection);
    } catch (thrown) {
      if (isWanted()) this.state.update({ loading: undefined, failure: { message: '', isFirstPage } });
      throw thrown;
    }
    if (!isWanted()) return;
    if ('error' in answer) {
      const failure = { message: answer.error, isFirstPage };
      this.state.update({ loading: undefined, failure });
      onFailure?.(failure);
    } else {
      this.take(answer, place.pageNo);
    }
  }

  private take(page: Page<Item>, pageNo: number): void {
    const count = page.items.length;
    const items = this.join(pageNo === 1 ? [] : this.state.value.items, page.items);
    this.offset = (pageNo === 1 ? 0 : this.offset) + count;
    const seemsToGoOn = page.total === undefined ? count >= this.options.pageSize : this.offset < page.total;
    this.state.set({
      items,
      total: page.total ?? items.length,
      pageCount: pageNo,
      // An empty page ends the list, whatever total it claims.
      hasMore: page.hasMore ?? (count > 0 && seemsToGoOn),
    });
  }

  private join(earlier: readonly Item[], added: readonly Item[]): Item[] {
    const { keyOf } = this.options;
    if (!keyOf) return [...earlier, ...added];
    const known = new Set(earlier.map(keyOf));
    // Rows without a key cannot be told apart: all of them stay.
    return [...earlier, ...added.filter((item) => !keyOf(item) || !known.has(keyOf(item)))];
  }
}
