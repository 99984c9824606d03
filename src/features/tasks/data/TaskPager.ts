import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { RestResult } from '../../../net/types';
import { deepCompareObjects } from '../../../utils/object';
import type { PageRequest } from '../../../utils/Pager';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { readTaskSearchResult } from '../shared/readTaskRecords';
import type { TaskQuery, TaskSearchRequest } from '../shared/taskRequests';
import { BatchedTasks } from './BatchedTasks';

export interface TaskPagerOptions {
  search?: (request: TaskSearchRequest) => Promise<RestResult>;
  emptiesOnFailedFirstPage?: boolean;
}

/** The pages of a task search. It shows as loading from the start. */
export class TaskPager extends BatchedTasks<TaskQuery> {
  private query?: TaskQuery;

  constructor(
    life: ScreenLife,
    { search = PointAndTaskDataSource.searchTasks, emptiesOnFailedFirstPage }: TaskPagerOptions = {},
  ) {
    const fetchPage = async ({ pageNo, pageSize }: PageRequest, query: TaskQuery) => {
      const result = await search({ pageNo, pageSize, ...query });
      if (!isAccepted(result)) return { error: getErrorMsg(result) };
      const { taskList, taskCount } = readTaskSearchResult(result.data);
      return { items: taskList, total: taskCount };
    };
    super(life, fetchPage, emptiesOnFailedFirstPage);
    this.expect();
  }

  /** Shows the loader ahead of a search that still waits for something, and drops the answer that is out. */
  expect({ keepItems = false } = {}): void {
    const { items, total } = this.state.value;
    this.pager.clear();
    this.state.update({ loading: 'first', ...(keepItems && { items, total }) });
  }

  /** The expected search will not come. */
  giveUp(): void {
    this.state.update({ loading: undefined, failure: { message: '', isFirstPage: true } });
  }

  /** Page 1. With `keepItems` the rows stay until it has come; if the query is the same, so does their paging. */
  load(query: TaskQuery, { keepItems = false } = {}): Promise<void> {
    const isReload = keepItems && this.state.value.pageCount > 0 && deepCompareObjects(query, this.query);
    this.query = query;
    return isReload ? this.pager.refresh() : this.pager.load(query, { keepItems });
  }
}
