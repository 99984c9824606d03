/*
 * Shows one agent's tasks as a paged list, with the status buckets above it and a button to the
 * map over it. A single provider serves all parts: its `state` gives the error and the chosen
 * bucket, and its `pages` feed the list. Its `onInit` is the shared way to load, used for a
 * changed `isRefresh`, by `useTaskReload` and for a retry.
 */
import { useEffect } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { CardGround } from '../cards/cardStyles';
import { Listing } from '../cards/Listing';
import { useTaskPages, useTaskReload } from '../data/BatchedTasks';
import { useEffectOnChange } from '../data/useEffectOnChange';
import { LocationErrorView } from '../search/LocationErrorView';
import { AssignedTaskDataProvider } from '../search/myTasks/AssignedTaskDataProvider';
import { StatsBlock } from '../search/myTasks/StatsBlock';
import { TaskConstants } from './TaskConstants';

/**
 * `as const` keeps "absolute" and "center" as literal types, which the style prop needs in place
 * of plain strings.
 */
const MAP_BUTTON = { position: 'absolute', bottom: 16, alignSelf: 'center' } as const;
/** The last card can be scrolled clear of the map button. */
const LIST_END = { paddingBottom: 64 };

const MyTasks = ({ agentId, isRefresh }: { agentId?: string; isRefresh: unknown }) => {
  const provider = useDataProvider((life) => new AssignedTaskDataProvider(life, agentId));
  const { error, displayName = '' } = useObservable(provider.state);
  const { listing, hasTasks } = useTaskPages(provider.pages);
  useOnTopBackHandler();
  useEffectOnChange(provider.onInit, [isRefresh]);
  useTaskReload(provider.pages, provider.onInit);
  // Runs on mount and whenever the bucket changes. A bucket without an entry in the map posts no
  // event.
  useEffect(() => {
    const eventName = ownEntry(TaskConstants.StatusToEventsMap, displayName);
    if (eventName) provider.postTabEvent(eventName);
  }, [provider, displayName]);
  useFocusedEffectWrapper(() =>
    provider.postTabEvent(AnalyticsEvents.MY_TASK_TAB, { screenName: NavigationHelper.getTopRoute() }),
  );

  // This return stands below all the hooks, because React needs them called in the same order
  // whether there is an error or not.
  if (error) return <LocationErrorView errorMsg={error.errorMsg} onRetry={provider.onInit} />;
  return (
    <CardGround>
      <StatsBlock provider={provider} />
      <Listing
        {...listing}
        islistPage
        onSelect={provider.onSelect}
        contentContainerStyle={hasTasks && LIST_END}
      />
      <Button
        type={ButtonTypes.primary}
        text="VIEW MAP"
        svgIcon={IconRegistry.MapWhite}
        svgIconSize={18}
        height={40}
        style={MAP_BUTTON}
        onPress={provider.mapNavHandler}
      />
    </CardGround>
  );
};

/** The tab of the agent's own tasks, or of those of `userInfo.agentId`. Each new `isRefresh` loads it again. */
export const AssignedTaskSearch = ({ userInfo, isRefresh }: { userInfo?: unknown; isRefresh?: unknown }) => {
  // An empty id becomes undefined, so the provider sees one form of "no agent given".
  const agentId = readText(userInfo, 'agentId') || undefined;
  // The key mounts `MyTasks` anew for another agent, so no provider or rows of the former agent
  // are carried over.
  return <MyTasks key={agentId} agentId={agentId} isRefresh={isRefresh} />;
};
