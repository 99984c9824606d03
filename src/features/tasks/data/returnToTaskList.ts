import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenRef } from '../../../navigation/openScreens';
import { wayOut } from '../../../routing/wayOut';
import type { TasksEntity } from '../shared/taskRecords';

/** Closes the screens of the task, and shows the entity's tasks anew. */
export const returnToTaskList = (screen: ScreenRef, { entityMeta }: TasksEntity): void =>
  void wayOut(screen, ROUTERS.TaskList, {
    flow: [ROUTERS.TaskSteps, ROUTERS.TaskSuccess],
    params: { entityMeta: { ...entityMeta }, refreshLastPage: true },
  });
