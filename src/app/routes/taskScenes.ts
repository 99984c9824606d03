import { ROUTERS } from '../../constants/ROUTERS';
import { TaskCommentsScreen } from '../../features/tasks/comments/TaskCommentsScreen';
import { TaskList } from '../../features/tasks/entity/TaskList';
import { AccessHotspot } from '../../features/tasks/hotspots/AccessHotspot';
import { HotspotMapView } from '../../features/tasks/hotspots/HotspotMapView';
import { SectorMap } from '../../features/tasks/map/SectorMap';
import { FilteredTaskList, ReminderScreen } from '../../features/tasks/search/filtered/FilteredTaskList';
import { TaskSearch } from '../../features/tasks/search/TaskSearch';
import { TaskSteps } from '../../features/tasks/steps/TaskSteps';
import { TaskSuccess } from '../../features/tasks/success/TaskSuccess';
import { lazyScreen } from '../../navigation/lazyScreen';
import type { SceneRecord } from '../../navigation/routeRecords';
import { SceneBuilder } from '../../navigation/SceneBuilder';
import { scene } from '../../navigation/SceneGroup';
import { TaskTabs } from './TaskTabs';

/** The agent's tasks: their lists, their steps, and the maps that show them. */
export const taskScenes = (): SceneRecord[] => [
  new SceneBuilder(
    ROUTERS.TaskSearch,
    lazyScreen(() => TaskTabs),
  )
    .addHideNavNar(false)
    .addNavNar(lazyScreen(() => TaskSearch))
    .build(),
  scene(ROUTERS.ReminderScreen, () => ReminderScreen),
  scene(ROUTERS.FilteredTaskList, () => FilteredTaskList, { replacesParams: true }),
  scene(ROUTERS.TaskList, () => TaskList, {
    replacesParams: true,
    // On the way back it hands all its params to that screen, past the screen's own rule.
    reservedParams: ['parentScreen'],
    // The rest is shown, dialled and handed to the tasks' steps: the service's own record takes its place.
    allowedFields: { entityMeta: ['entityId', 'entityType', 'listingRequestMeta'] },
  }),
  scene(ROUTERS.TaskSteps, () => TaskSteps, { replacesParams: true, reservedParams: ['entityMeta'] }),
  // It would call a task completed that nobody has sent.
  scene(ROUTERS.TaskSuccess, () => TaskSuccess, { leadsTo: ROUTERS.TaskSearch }),
  scene(ROUTERS.TaskCommentsScreen, () => TaskCommentsScreen, { replacesParams: true }),
  scene(ROUTERS.MapView, () => SectorMap, { replacesParams: true, reservedParams: ['filters', 'userInfo'] }),
  scene(ROUTERS.AccessHotspot, () => AccessHotspot),
  scene(ROUTERS.HotspotMapView, () => HotspotMapView),
];
