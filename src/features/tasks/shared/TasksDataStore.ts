import type { FilterSelection } from '../../../components/filter/filterTypes';
import { AppStore } from '../../../store/AppStore';
import { agentStore } from '../../../utils/agentStore';
import type { UnknownRecord } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';
import { DONE_STATES } from './taskEnums';
import type { TaskInstance, TasksEntity } from './taskRecords';

/** What the task screens hand each other: the entity being worked, the place in its tasks, the map's filters. */
export class TasksDataStore {
  static readonly getInstance = agentStore(() => new TasksDataStore());

  private tasksEntity?: TasksEntity;
  private selectedTaskIndex = 0;
  private selectedFiltersOptions: FilterSelection = {};
  private leadManagementConfig?: UnknownRecord;

  getTasksEntity(): TasksEntity | undefined {
    return this.tasksEntity;
  }

  setTasksEntity(entity: TasksEntity): void {
    this.tasksEntity = { ...entity };
  }

  setSelectedTaskIndex(index: number): void {
    this.selectedTaskIndex = index;
  }

  /** What it returns puts entity and place back as they are now. */
  hold(): () => void {
    const { tasksEntity, selectedTaskIndex } = this;
    return () => {
      // The same entity's list may have been loaded anew.
      if (tasksEntity?.entityId !== this.tasksEntity?.entityId) this.tasksEntity = tasksEntity;
      this.selectedTaskIndex = selectedTaskIndex;
    };
  }

  /** A push can open any task: its steps must not run with the ids of the store that was visited last. */
  workOn({ taskInstanceId, entityId }: TaskInstance): void {
    const place =
      this.tasksEntity?.taskList.findIndex((task) => task.taskInstanceId === taskInstanceId) ?? -1;
    if (place >= 0) this.selectedTaskIndex = place;
    else if (entityId && entityId !== this.tasksEntity?.entityId) this.tasksEntity = undefined;
  }

  /** The first task after the selected one that is not done; it becomes the selected one. The walk never wraps. */
  getNextTask(): TaskInstance | undefined {
    const tasks = this.tasksEntity?.taskList ?? [];
    const place = tasks.findIndex(
      ({ taskStatus = '' }, index) => index > this.selectedTaskIndex && !DONE_STATES.includes(taskStatus),
    );
    this.selectedTaskIndex = Math.max(place, 0);
    return tasks[place];
  }

  getSelectedFiltersOptions(): FilterSelection {
    return this.selectedFiltersOptions;
  }

  setSelectedFiltersOptions(selection: FilterSelection): void {
    this.selectedFiltersOptions = selection;
  }

  getAssignedSectors(): string[] {
    const { userDashboard } = AppStore.getState();
    return readList(userDashboard, 'usersSectorList')
      .map((sector) => readText(sector, 'sectorId'))
      .filter(Boolean);
  }

  getLeadManagementConfig(): UnknownRecord | undefined {
    return this.leadManagementConfig;
  }

  setLeadManagementConfig(config: UnknownRecord): void {
    this.leadManagementConfig = config;
  }
}
