import { useEffect, useMemo } from 'react';
import { useWindowDimensions } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { MapKit } from '../../../components/map/MapKit';
import { DropDown } from '../../../components/pickers/DropDown';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, Flex1Row, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { readText, readTexts } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { TightRow } from '../cards/cardStyles';
import { Listing } from '../cards/Listing';
import { useTaskPages, useTaskReload } from '../data/BatchedTasks';
import { useEffectOnChange } from '../data/useEffectOnChange';
import { Filter } from '../search/Filter';
import { CountLine } from '../search/TaskSearchStyles';
import { readFilterGroups } from '../shared/readTaskRecords';
import { TaskConstants } from '../shared/TaskConstants';
import { TaskViewType } from '../shared/taskEnums';
import type { SectorMapInputs } from './SectorMapProvider';
import { SectorMapProvider } from './SectorMapProvider';

const RoundButton = styled(DebouncedTouchable)`
  width: 44px;
  height: 44px;
  align-items: center;
  justify-content: center;
  border-radius: 22px;
  background-color: ${Color.Background.lite};
  elevation: 3;
`;

const Recentre = styled(RoundButton)`
  position: absolute;
  bottom: ${Spacing.S12}px;
  right: ${Spacing.S12}px;
`;

const TopRow = styled(FlexRowAlignCenter)`
  position: absolute;
  top: ${Spacing.S12}px;
  right: ${Spacing.S12}px;
  left: ${Spacing.S12}px;
  gap: ${Spacing.S8}px;
`;

const SectorBar = styled(Flex1)`
  min-height: 44px;
  justify-content: center;
  padding: 0 ${Spacing.S12}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
  elevation: 3;
`;

const NoSector = styled(Body.M().Bold)`
  color: ${Color.Tag.alert};
`;

/** With ordinary type. Larger type gets more, up to half of the screen. */
const PANEL_HEIGHT = 240;

/** Of one height whatever it holds: a map that changes its size reports its markers anew. */
const Panel = styled.View<{ $minHeight: number }>`
  height: 33%;
  min-height: ${({ $minHeight }) => $minHeight}px;
  padding-bottom: ${Spacing.S8}px;
  background-color: ${Color.Background.lite};
`;

const readInputs = (params: UnknownRecord): SectorMapInputs => ({
  requestType: readText(params, 'requestType', TaskViewType.ASSIGNED_VIEW),
  filters: readFilterGroups(params, 'filters'),
  sectorList: readTexts(params, 'sectorList'),
  sectorIds: readTexts(params, 'sectorIds'),
  assignedTo: readText(params, 'userInfo.agentId') || undefined,
});

const OneMap = ({ inputs, isRefresh }: { inputs: SectorMapInputs; isRefresh: unknown }) => {
  const provider = useDataProvider((life) => new SectorMapProvider(life, inputs));
  const { sectorId, outline, camera, isLocating, features, isLoading, selection, selectedTaskId } =
    useObservable(provider.state);
  const { listing } = useTaskPages(provider.strip);
  const { height, fontScale } = useWindowDimensions();
  useOnTopBackHandler(provider.goBack);
  useEffect(() => void provider.updateLocation(), [provider]);
  useEffectOnChange(() => isRefresh && provider.refresh(), [isRefresh]);
  useTaskReload(provider.strip, provider.refresh);

  const polygons = useMemo(() => {
    const color = TaskConstants.SECTOR_POLYGON_STROKE_COLOR;
    return (
      outline && [
        { lngLat: outline.vertices, fillColor: color, alpha: 0.35, strokeColor: color, strokeWidth: 3 },
      ]
    );
  }, [outline]);

  return (
    <Page>
      <Flex1>
        {camera && !isLocating ? (
          <MapKit
            camera={camera}
            polygons={polygons}
            features={features}
            showInfoWindow
            onMapClick={provider.onMapClick}
            onFeatureClick={provider.onMarkerClick}
            onVisibleViewChange={provider.onVisibleViewChange}
          />
        ) : (
          <Loader />
        )}
        <Recentre aria-label="My location" onPress={provider.locateMe}>
          <SvgIcon svg={IconRegistry.Recentre} />
        </Recentre>
      </Flex1>
      <Panel $minHeight={Math.min(PANEL_HEIGHT * Math.max(fontScale, 1), height / 2)}>
        {isLoading || listing.isLoading ? (
          <Loader />
        ) : (
          <>
            <CountLine>{`Tasks Here (${listing.data.length})`}</CountLine>
            <Flex1Row>
              <Listing
                {...listing}
                horizontal
                selectedMarkerTaskId={selectedTaskId}
                onSelect={provider.onTaskSelect}
              />
            </Flex1Row>
          </>
        )}
      </Panel>
      <TopRow>
        <RoundButton aria-label="Back" onPress={provider.goBack}>
          <SvgIcon svg={IconRegistry.ArrowBack} />
        </RoundButton>
        <SectorBar>
          {inputs.sectorList.length > 0 ? (
            <DropDown
              currentItemValue={sectorId || 'Select Sector...'}
              currentValue={sectorId}
              dropdownItemList={inputs.sectorList}
              routeName={TaskConstants.SELECT_SECTOR_TEXT}
              showSeparator={false}
              handleChange={provider.onSectorSelect}
            />
          ) : (
            <TightRow>
              <SvgIcon svg={IconRegistry.Warning} />
              <NoSector>No Sector Assigned</NoSector>
            </TightRow>
          )}
        </SectorBar>
        {inputs.filters.length > 0 ? (
          <Filter
            filterData={inputs.filters}
            selectedFiltersOptions={selection}
            didSelectFilter={provider.setNewSelectedFilter}
            clearAllSelectedFilters={() => void provider.setNewSelectedFilter()}
            renderFilterButton={(open) => (
              <RoundButton aria-label="Filters" onPress={open}>
                <SvgIcon svg={IconRegistry.FilterIcon} />
              </RoundButton>
            )}
          />
        ) : null}
      </TopRow>
    </Page>
  );
};

/** The tasks of a sector on a map. Another agent's or sector's starts anew. */
export const SectorMap = (params: UnknownRecord) => {
  const inputs = readInputs(params);
  return <OneMap key={JSON.stringify(inputs)} inputs={inputs} isRefresh={params.isRefresh} />;
};
