/*
 * Shows one entity's header above its task tabs and decides where going back leads. The params are
 * read into entity meta here and passed down through the page, while two things come back up from
 * the tabs. A loaded task may complete the header, which the page keeps in state; a changed task
 * is noted in a ref, which is read only on leaving, to make the lists beneath reload.
 */
import { useMemo, useRef, useState } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { ROUTERS } from '../../../constants/ROUTERS';
import { refresh } from '../../../navigation/navigationActions';
import { openScreens } from '../../../navigation/openScreens';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import type { UnknownRecord } from '../../../utils/object';
import { CardGround } from '../cards/cardStyles';
import { readEntityMeta } from '../shared/readTaskRecords';
import type { EntityMeta, TaskInstance } from '../shared/taskRecords';
import { EntityDetails } from './EntityDetails';
import { EntityTaskTabs } from './EntityTaskTabs';
import { ShowIDInTask } from './ShowIDInTask';

/** What a task tells of its entity, where the opener knew too little. */
const completeHeader = (shown: EntityMeta, given: EntityMeta, task?: TaskInstance): EntityMeta => {
  // A header that has a name stays as it is. Without one the task's details win over both others.
  if (task?.entityMeta.name) {
    return shown.name ? shown : { ...given, ...shown, ...task.entityMeta, location: task.location };
  }
  // A task without a name can still lend its location, but only where the opener gave none.
  return task?.location && !given.location ? { ...shown, ...given, location: task.location } : shown;
};

interface EntityPageProps {
  params: UnknownRecord;
  entityMeta: EntityMeta;
  updateRefreshNeeded: (isNeeded: boolean) => void;
  onBackPress: () => void;
}

const EntityPage = ({ onBackPress, ...tabs }: EntityPageProps) => {
  const [completed, setCompleted] = useState<EntityMeta>();
  // Completed details count only for the entity they were made for, so another entity's header
  // shows at once, with no state to reset.
  const shown = completed?.entityId === tabs.entityMeta.entityId && completed ? completed : tabs.entityMeta;
  // The id is written last: if the task's meta could replace it, the comparison above would drop
  // the completed header.
  const updateParentEntityMeta = (task?: TaskInstance) =>
    setCompleted({ ...completeHeader(shown, tabs.entityMeta, task), entityId: shown.entityId });
  return (
    <CardGround>
      <RootAppBar title={shown.name} hideClose onBackPress={onBackPress} />
      <EntityDetails entityMeta={shown} />
      <ShowIDInTask />
      <EntityTaskTabs {...tabs} updateParentEntityMeta={updateParentEntityMeta} />
    </CardGround>
  );
};

/** One entity, as a rule a store, and its tasks. */
export const TaskList = ({ navigation: _navigation, route: _route, ...params }: UnknownRecord) => {
  const life = useScreenLife();
  // Keeps the same object between renders as long as the param itself is the same.
  const entityMeta = useMemo(() => readEntityMeta(params.entityMeta), [params.entityMeta]);
  const isRefreshNeeded = useRef(false);

  const goBackHandler = () => {
    const { parentScreen, ...inputs } = params;
    // The screens beneath reload for each new value.
    const reload = isRefreshNeeded.current ? { isRefresh: { isRefresh: true } } : undefined;
    // The map and the reminders lie above lists of the same tasks.
    const search = openScreens().findLast(({ name }) => name === ROUTERS.TaskSearch);
    // The search is addressed by its key, as it may lie further down than the screen that the way
    // out leads to.
    if (reload && search) refresh(reload, search.key);
    wayOut(life, parentScreen || ROUTERS.TaskSearch, { params: { ...reload, ...inputs } });
  };
  useOnTopBackHandler(goBackHandler);

  return (
    <EntityPage
      params={params}
      entityMeta={entityMeta}
      updateRefreshNeeded={(isNeeded) => {
        isRefreshNeeded.current = isNeeded;
      }}
      onBackPress={goBackHandler}
    />
  );
};
