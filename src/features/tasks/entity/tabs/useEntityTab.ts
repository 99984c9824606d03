/*
 * Sets up what a tab of an entity needs: its list provider, the actions of its cards and the
 * observed state. The caller passes the provider class, and the effects here decide when that
 * provider loads. Most loads are immediate, while a signal from the other tab leads to a delayed
 * one.
 */
import type { RefObject } from 'react';
import { postBulkEvent } from '../../../../analytics/postEvent';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useReloadAfterChange } from '../../../../components/hooks/useReloadAfterChange';
import type { ScreenLife } from '../../../../navigation/ScreenLife';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import { useLatest } from '../../../../uikit/hooks/useLatest';
import { useObservable } from '../../../../utils/useObservable';
import { entityEventData } from '../../data/TaskStepsDataProvider';
import { useEffectOnChange } from '../../data/useEffectOnChange';
import type { EntityTabProps, TaskListDataProvider } from './TaskListDataProvider';
import { NO_SIGNAL } from './TaskListDataProvider';
import { TaskListItemDataProvider } from './TaskListItemDataProvider';

/** A tab's provider and state. It loads with each focus, with a new record of its entity, and on the other tab's signal. */
export const useEntityTab = <Provider extends TaskListDataProvider>(
  TabProvider: new (life: ScreenLife, props: RefObject<EntityTabProps>) => Provider,
  props: EntityTabProps,
  viewEvent: string,
) => {
  const { entityMeta, otherTabsCount, params } = props;
  // The provider receives this reference instead of the props, so its `tab` getter gives the
  // current callbacks and entity even after an await.
  const latestProps = useLatest(props);
  const provider = useDataProvider((life) => new TabProvider(life, latestProps));
  const cardActions = useDataProvider(() => new TaskListItemDataProvider(provider));
  const state = useObservable(provider.state);

  // Brings the loading state back for a new entity record. `loadListed` clears it when the newest
  // request ends, failed or not.
  useEffectOnChange(() => provider.state.update({ isLoading: true }), [entityMeta]);
  useFocusedEffectWrapper(() => {
    void provider.getListData();
    postBulkEvent(viewEvent, entityEventData(entityMeta));
  }, [entityMeta, params.action_id]);
  useReloadAfterChange(() => provider.getListData());
  // `NO_SIGNAL` is -1, so a count of 0, sent when the other tab's last card has moved, still
  // reloads. The sender falls back to -1 after two seconds without a reload here, and a later move
  // with the same count is then a change again.
  useEffectOnChange(() => otherTabsCount > NO_SIGNAL && provider.reloadSoon(), [otherTabsCount]);

  return { provider, cardActions, state };
};
