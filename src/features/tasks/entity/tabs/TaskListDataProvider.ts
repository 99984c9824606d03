import type { RefObject } from 'react';
import { AppContext } from '../../../../context/AppContext';
import { getErrorMsg, toastFailure } from '../../../../errors/getErrorMsg';
import { showLongToast } from '../../../../host/toast';
import { topScreen } from '../../../../navigation/openScreens';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { isUnanswered } from '../../../../net/resultHandlers';
import type { RestResult } from '../../../../net/types';
import { reloadOpenLists } from '../../../../routing/followUp';
import type { UnknownRecord } from '../../../../utils/object';
import { readRecord } from '../../../../utils/read';
import { ViewState } from '../../../../utils/ViewState';
import { TaskSuccessDataProvider } from '../../data/TaskSuccessDataProvider';
import { PointAndTaskDataSource } from '../../shared/PointAndTaskDataSource';
import { isAccepted } from '../../shared/PointAndTaskNetworkHelper';
import { readEntityMeta, readTaskSearchResult } from '../../shared/readTaskRecords';
import { TaskConstants } from '../../shared/TaskConstants';
import { TasksDataStore } from '../../shared/TasksDataStore';
import { TaskStatusCommand } from '../../shared/taskEnums';
import type { EntityMeta, TaskInstance, TasksEntity } from '../../shared/taskRecords';
import type { TaskCommandRequest } from '../../shared/taskRequests';

export const PAGE_LIMIT_TASK_ENTITY = 20;
export const NO_SIGNAL = -1;
/** The service's lists take a moment to show a change. */
const RELOAD_DELAY_MS = 1000;
const SIGNAL_MS = 2000;

export interface EntityTabProps {
  /** The screen's own. */
  params: UnknownRecord;
  entityMeta: EntityMeta;
  updateTitleCount: (count: number) => void;
  /** Any value but `NO_SIGNAL` makes the other tab reload. */
  updateTitleCountAsync: (signal: number) => void;
  otherTabsCount: number;
  updateParentEntityMeta: (firstTask?: TaskInstance) => void;
  /** Whether the screen beneath must reload on the way back. */
  updateRefreshNeeded: (isNeeded: boolean) => void;
}

export interface EntityTabState {
  /** The tab's tasks; in My Tasks the ongoing ones. */
  listed?: TasksEntity;
  completed: readonly TaskInstance[];
  /** Ids of the tasks that are on their way to the other tab: they no longer show. */
  leaving: readonly string[];
  isLoading: boolean;
}

export const shownTasks = ({ listed, leaving }: EntityTabState): TaskInstance[] =>
  listed?.taskList.filter(({ taskInstanceId }) => !leaving.includes(taskInstanceId)) ?? [];

/** What the three tabs of an entity share. Each shows the first page only. */
export abstract class TaskListDataProvider extends TaskSuccessDataProvider {
  readonly state = new ViewState<EntityTabState>({
    completed: [],
    leaving: [],
    isLoading: true,
  });
  /** Apart from the list, which would else be drawn twice for each command. */
  readonly command = new ViewState({ isCommandLoading: false });
  /** Nobody has answered the last move, which may have been made all the same. */
  private isInDoubt = false;

  constructor(
    readonly life: ScreenLife,
    private readonly latestProps: RefObject<EntityTabProps>,
  ) {
    super();
  }

  get tab(): EntityTabProps {
    return this.latestProps.current;
  }

  abstract getListData(): Promise<void>;

  readonly reloadSoon = (): void => void this.life.after(RELOAD_DELAY_MS, () => void this.getListData());

  /** Loads the tab's own list. A failure leaves it as it is. */
  protected async loadListed(
    requestType: string,
    listingRequestMeta?: UnknownRecord,
  ): Promise<TasksEntity | undefined> {
    const isNewest = this.life.newest('listed');
    const listed = await this.getTaskList(isNewest, requestType, listingRequestMeta);
    if (!isNewest()) return undefined;
    this.state.update({ isLoading: false, ...(listed && { listed }) });
    if (!listed) return undefined;
    if (this.isInDoubt) this.tab.updateRefreshNeeded(true);
    // Under another screen, the store belongs to the task that is being worked there.
    if (topScreen().key === this.life.key) TasksDataStore.getInstance().setTasksEntity(listed);
    this.tab.updateParentEntityMeta(listed.taskList[0]);
    return listed;
  }

  /** Nothing for a failure, of which the agent has been told, and for an answer that is no longer wanted. */
  protected async getTaskList(
    isWanted: () => boolean,
    requestType: string,
    listingRequestMeta?: UnknownRecord,
  ): Promise<TasksEntity | undefined> {
    const { entityMeta } = this.tab;
    const { entityId } = entityMeta;
    const result = await PointAndTaskDataSource.getTaskList({
      entityId,
      requestType,
      pageNo: TaskConstants.FIRST_PAGE,
      pageSize: PAGE_LIMIT_TASK_ENTITY,
      listingRequestMeta,
    });
    if (!isWanted()) return undefined;
    if (!isAccepted(result)) {
      toastFailure(result);
      return undefined;
    }
    // This is not the service's word that the entity has no tasks.
    if (readRecord(result.data, 'data').taskList === null) return undefined;
    const { taskList, taskCount, taskMetaMap } = readTaskSearchResult(result.data);
    return {
      entityId,
      entityMeta: readEntityMeta({ ...entityMeta, ...taskMetaMap }),
      taskList,
      taskCount,
    };
  }

  protected assignRequest({ taskInstanceId }: TaskInstance): TaskCommandRequest {
    const { lat, lon } = AppContext.getInstance().getCurrentLocation();
    return { command: TaskStatusCommand.ASSIGN, taskInstanceId, actorCurrentLocation: { lat, lon } };
  }

  /** The card goes at once, and comes back when the service refuses. */
  protected async moveToOtherTab(
    task: TaskInstance,
    command: Promise<RestResult>,
    message: string,
  ): Promise<boolean> {
    const { taskInstanceId } = task;
    this.state.update({ leaving: [...this.state.value.leaving, taskInstanceId] });
    this.onShownChange();
    const result = await command;
    const { listed, leaving } = this.state.value;
    const isMoved = isAccepted(result);
    this.state.update({
      leaving: leaving.filter((id) => id !== taskInstanceId),
      ...(isMoved &&
        listed && {
          listed: {
            ...listed,
            taskList: listed.taskList.filter((other) => other.taskInstanceId !== taskInstanceId),
          },
        }),
    });
    showLongToast(isMoved ? message : getErrorMsg(result));
    // Also after a refusal: a colleague was faster, and the lists beneath would go on offering the task. Without an answer
    // they wait until this one can be read: a reload that fails would empty them.
    this.isInDoubt = isUnanswered(result);
    if (!this.isInDoubt) this.tab.updateRefreshNeeded(true);
    if (!this.life.isOpen) {
      if (!this.isInDoubt) reloadOpenLists();
    } else if (isMoved) {
      const { updateTitleCountAsync } = this.tab;
      updateTitleCountAsync(shownTasks(this.state.value).length);
      this.life.after(SIGNAL_MS, () => updateTitleCountAsync(NO_SIGNAL));
    } else {
      this.onShownChange();
      void this.getListData();
    }
    return isMoved;
  }

  /** Cards have gone or come back without a new listing. */
  protected onShownChange(): void {
    const { value } = this.state;
    this.tab.updateTitleCount(shownTasks(value).length + value.completed.length);
  }
}
