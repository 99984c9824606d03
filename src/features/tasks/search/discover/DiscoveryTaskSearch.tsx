/*
 * Shows the tab of open tasks: an optional hotspot banner above, and below it an error view or the
 * list with its sector line and foot bar. The provider owns the data and the actions, while this
 * component reads its state and pages and keeps only the form of the banner for itself. Changed
 * route parameters start the provider anew, which is how a chosen sector or hotspot takes effect.
 */
import { useState } from 'react';
import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useFocusedEffectWrapper } from '../../../../navigation/useFocusedEffectWrapper';
import type { UnknownRecord } from '../../../../utils/object';
import { readFlag, readList, readRecord, readText, readTexts } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { AccentText, CardGround } from '../../cards/cardStyles';
import { Listing } from '../../cards/Listing';
import { useTaskPages, useTaskReload } from '../../data/BatchedTasks';
import { useEffectOnChange } from '../../data/useEffectOnChange';
import { useTasksConfig } from '../../data/useTasksConfig';
import { TaskConstants } from '../../shared/TaskConstants';
import { BarFilter } from '../Filter';
import { LocationErrorView } from '../LocationErrorView';
import { BarButton, CountLine, FootBar } from '../TaskSearchStyles';
import { DiscoveryDataProvider } from './DiscoveryDataProvider';
import { HotspotSection } from './HotspotSection';
import { NoSectorView, OutsideSectorView, SelectedSectorView } from './sectorViews';

/** Between these two offsets the hotspot banner keeps its form. */
const FULL_BANNER_OFFSET = 10;
const SHORT_BANNER_OFFSET = 150;

/** The tab of the tasks that the agent may take. */
export const DiscoveryTaskSearch = (params: UnknownRecord) => {
  const provider = useDataProvider((life) => new DiscoveryDataProvider(life));
  const { error, sectorErrorCode, selectedSectorIds, selectedFiltersOptions, filters } = useObservable(
    provider.state,
  );
  const { listing, taskCount, isLoading, hasTasks } = useTaskPages(provider.pages);
  const flags = readRecord(useTasksConfig(), 'tasksCommonConfig');
  const [isBannerShort, setIsBannerShort] = useState(false);
  // An empty text becomes undefined, so that "no hotspot" has a single form in the effect's
  // dependencies and in the provider's scope.
  const hotspotId = readText(params, 'hotspotId') || undefined;

  // The list of sectors is among the watched values, so a newly built list restarts the load even
  // when it names the same sectors.
  useEffectOnChange(
    () => provider.onInit({ sectorIds: readTexts(params, 'sectorIds'), hotspotId }),
    [params.isRefresh, params.sectorIds, hotspotId],
  );
  useTaskReload(provider.pages, provider.reload);
  useFocusedEffectWrapper(provider.onFocus);

  // Scrolled to 151 the banner turns short, back at 80 it is still short, and at 10 it is full
  // again. The wide gap keeps it from flickering between its forms around one offset.
  const onScroll = ({ nativeEvent: { contentOffset } }: NativeSyntheticEvent<NativeScrollEvent>) => {
    if (contentOffset.y <= FULL_BANNER_OFFSET) setIsBannerShort(false);
    else if (contentOffset.y > SHORT_BANNER_OFFSET) setIsBannerShort(true);
  };
  // The flags restrict the tab only while a hotspot is applied; without one the control is shown
  // regardless.
  const isAllowed = (hotspotFlag: string) => !hotspotId || readFlag(flags, hotspotFlag);

  // The order matters: a missing position comes before the sector errors, and these before the
  // list.
  const renderPage = () => {
    if (error) return <LocationErrorView errorMsg={error.errorMsg} onRetry={provider.retry} />;
    const { NO_ACCESSIBLE_SECTOR_FOUND, NO_SECTOR_FOUND } = TaskConstants.DISCOVERY_SECTOR_ERROR_CODES;
    // A retry leaves the old sector code in the state until a search starts, so the code counts
    // only when nothing is loading. Otherwise the error view would stay up during the retry.
    if (!isLoading && sectorErrorCode === NO_ACCESSIBLE_SECTOR_FOUND) {
      return <OutsideSectorView onChoose={provider.chooseSector} />;
    }
    if (!isLoading && sectorErrorCode === NO_SECTOR_FOUND) return <NoSectorView />;
    // Other sector codes end up here too, with the plain list. The sector line and the foot bar
    // wait until the listing has loaded, so they cannot be used on half-loaded data.
    return (
      <>
        {!listing.isLoading && isAllowed('showSectorSelectOnHotspotApplied') ? (
          <SelectedSectorView
            sectorIds={selectedSectorIds}
            offeredCount={readList(params, 'sectorList').length}
            onChoose={provider.changeSector}
          />
        ) : null}
        {hasTasks ? <CountLine>{`All Tasks (${taskCount})`}</CountLine> : null}
        <Listing {...listing} islistPage onSelect={provider.onTaskSelect} onScroll={onScroll} />
        {listing.isLoading ? null : (
          <FootBar>
            {isAllowed('showMapViewOnHotspotApplied') ? (
              <BarButton onPress={provider.mapNavHandler}>
                <AccentText>MAP VIEW</AccentText>
              </BarButton>
            ) : null}
            <BarFilter
              title="FILTER"
              filterData={filters}
              selectedFiltersOptions={selectedFiltersOptions}
              didSelectFilter={provider.setNewSelectedFilter}
              clearAllSelectedFilters={provider.clearAllSelectedFilters}
              onOpen={provider.onFilterOpen}
            />
          </FootBar>
        )}
      </>
    );
  };

  // The banner lies outside the page, so the hotspot can still be changed or disabled when the
  // page shows an error. Without tasks it takes the full form, whatever the last scroll offset
  // was.
  return (
    <CardGround>
      {readFlag(flags, 'showAccessHotspotInDiscovery') ? (
        <HotspotSection
          hotspotId={hotspotId}
          icon={readText(flags, 'hotspotDefaultIcon')}
          showShortHotspotSection={isBannerShort && hasTasks}
        />
      ) : null}
      {renderPage()}
    </CardGround>
  );
};
