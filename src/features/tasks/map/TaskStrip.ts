import { getErrorMsg } from '../../../errors/getErrorMsg';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import type { PageAnswer } from '../../../utils/Pager';
import { BatchedTasks } from '../data/BatchedTasks';
import { appendFilter } from '../data/taskFilters';
import { PointAndTaskDataSource } from '../shared/PointAndTaskDataSource';
import { isAccepted } from '../shared/PointAndTaskNetworkHelper';
import { readTaskSearchResult } from '../shared/readTaskRecords';
import { TaskConstants } from '../shared/TaskConstants';
import type { TaskInstance } from '../shared/taskRecords';
import type { TaskQuery } from '../shared/taskRequests';

interface Markers {
  ids: readonly string[];
  query: TaskQuery;
}

const { LIMIT, FIRST_PAGE } = TaskConstants;

/** The filters have shaped the markers already: a batch is asked for by its ids alone. */
const fetchBatch = async ({ ids, query }: Markers): Promise<PageAnswer<TaskInstance>> => {
  const result = await PointAndTaskDataSource.searchTasks({
    ...query,
    pageNo: FIRST_PAGE,
    pageSize: LIMIT,
    filters: appendFilter([], 'task_instance_id', ids),
  });
  return isAccepted(result)
    ? { items: readTaskSearchResult(result.data).taskList }
    : { error: getErrorMsg(result) };
};

/** The cards of the markers in view, fetched in batches as the strip is scrolled. */
export class TaskStrip extends BatchedTasks<Markers> {
  private markers?: Markers;
  private firstBatch?: Promise<void>;

  constructor(private readonly life: ScreenLife) {
    super(life, async ({ pageNo }, { ids, query }) => {
      const end = pageNo * LIMIT;
      return {
        ...(await fetchBatch({ ids: ids.slice(end - LIMIT, end), query })),
        hasMore: ids.length > end,
      };
    });
  }

  show(markers: Markers): void {
    this.markers = markers;
    if (markers.ids.length > 0) this.firstBatch = this.pager.load(markers);
    else this.pager.clear();
  }

  /** Appends the card of a tapped marker, unless the strip has it. */
  async add(taskInstanceId: string, query: TaskQuery): Promise<void> {
    const { markers } = this;
    const isWanted = () =>
      this.life.isOpen &&
      markers === this.markers &&
      !this.state.value.items.some((task) => task.taskInstanceId === taskInstanceId);
    // The first batch replaces the list.
    await this.firstBatch;
    if (!isWanted()) return;
    const batch = await fetchBatch({ ids: [taskInstanceId], query });
    if (!isWanted()) return;
    if ('error' in batch) showLongToast(batch.error);
    else this.pager.edit((tasks) => [...tasks, ...batch.items]);
  }
}
