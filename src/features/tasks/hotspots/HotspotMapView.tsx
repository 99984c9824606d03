/*
 * Draws the hotspots of one sector and type as tappable polygons, with the sector's outline beside
 * them once it is known. The route params become the area of a provider, which fetches both sets
 * of shapes and publishes them through its state. A tap on a hotspot selects it there, which opens
 * a sheet with its id, a summary and a button that goes on to its tasks.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { CopyToClipboard } from '../../../components/layout/CopyToClipboard';
import { ECopyToClipboardProperty } from '../../../components/layout/ECopyToClipboardProperty';
import { Page } from '../../../components/layout/Page';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import { MapKit } from '../../../components/map/MapKit';
import { BottomSheet } from '../../../components/sheets/BottomSheet';
import { AppConstants } from '../../../constants/AppConstants';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H14GreyText, H20PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getInversePolygonVertices } from '../../../utils/coordinates';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag, readRecord, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { useTasksConfig } from '../data/useTasksConfig';
import { TaskConstants } from '../shared/TaskConstants';
import type { Hotspot } from './HotspotMapViewDataProvider';
import { HotspotMapViewDataProvider } from './HotspotMapViewDataProvider';

const Sheet = styled.View`
  align-self: stretch;
  gap: ${Spacing.S12}px;
`;

const HotspotName = styled(H20PrimaryBoldText)`
  flex-shrink: 1;
`;

const HOTSPOT_LOOK = {
  fillColor: TaskConstants.HOTSPOT_POLYGON_FILL_COLOR,
  alpha: 0.15,
  strokeColor: TaskConstants.HOTSPOT_POLYGON_STROKE_COLOR,
  strokeWidth: 1.5,
};

const SECTOR_LOOK = {
  fillColor: TaskConstants.SECTOR_POLYGON_FILL_COLOR,
  alpha: 0.3,
  strokeColor: TaskConstants.SECTOR_POLYGON_STROKE_COLOR,
  strokeWidth: 2,
};

/**
 * A part whose flag is off becomes false and is filtered out, so no stray separator remains. With
 * 3 tasks and 40 points, both flags give "3 Tasks • 40 points", the count flag alone gives "3
 * Tasks", and no flag gives an empty line.
 */
const summaryOf = ({ totalCount, totalPoints }: Hotspot, flags: unknown): string =>
  [
    readFlag(flags, 'showHotspotTasksCount') && `${totalCount} Tasks`,
    readFlag(flags, 'showHotspotTasksPoints') && `${totalPoints} points`,
  ]
    .filter(Boolean)
    .join(' • ');

const HotspotMap = (area: { sectorId: string; hotspotType: string }) => {
  const provider = useDataProvider((life) => new HotspotMapViewDataProvider(life, area));
  const { hotspots, sectorVertices, selected } = useObservable(provider.state);
  const flags = readRecord(useTasksConfig(), 'tasksCommonConfig');
  // The two requests run side by side. The map waits for the hotspots but not for the outline,
  // which is added whenever it comes.
  useEffect(() => {
    void provider.fetchHotspotList();
    void provider.fetchSectorVertices();
  }, [provider]);

  // Undefined means that the answer is still due, an empty list that there is nothing to draw.
  // These returns have to stay below the hooks, which React needs in the same order on each
  // render.
  if (!hotspots) return <Loader />;
  if (hotspots.length === 0) return <EmptyContainer message={TaskConstants.NO_HOTPOST_AVAILABLE} />;
  // Joins the vertices of the hotspots into one list, so the camera frames them together. The
  // sector's outline has no part in the bounds.
  const bounds = getInversePolygonVertices(hotspots.flatMap(({ geofence }) => geofence));
  return (
    <Flex1>
      <MapKit
        camera={{ bounds, cameraZoom: 20, cameraTilt: 0, bearing: 360 }}
        showUserLocation
        polygons={[
          ...hotspots.map((hotspot) => ({
            ...HOTSPOT_LOOK,
            lngLat: hotspot.geofence,
            // The sector's polygon gets no such handler, so a press on it selects nothing.
            onPress: () => provider.select(hotspot),
          })),
          ...(sectorVertices.length > 0 ? [{ ...SECTOR_LOOK, lngLat: sectorVertices }] : []),
        ]}
      />
      {selected ? (
        <BottomSheet onBackDropPress={provider.closeSheet}>
          <Sheet>
            <CopyToClipboard
              showCopy
              value={selected.id}
              property={ECopyToClipboardProperty.hotspotId}
              renderValue={<HotspotName>{selected.id}</HotspotName>}
            />
            <H14GreyText>{summaryOf(selected, flags)}</H14GreyText>
            <Button
              type={ButtonTypes.primary}
              text={AppConstants.VIEW_TASKS_BTN}
              onPress={() => provider.viewTasks(selected)}
            />
          </Sheet>
        </BottomSheet>
      ) : null}
    </Flex1>
  );
};

/** The hotspots of a sector on a map; the agent applies one to the open tasks. */
export const HotspotMapView = (params: UnknownRecord) => {
  // Without a sectorId the provider sends no request for hotspots and ends with an empty list.
  const sectorId = readText(params, 'sectorId');
  const hotspotType = readText(params, 'hotspotType');
  // The key joins both params, so going from "S1 TQ" to "S1 POS" mounts HotspotMap anew. The
  // provider takes its area at construction and has no way to change it later.
  return (
    <Page>
      <RootAppBar title={TaskConstants.HOTSPOT_VIEW} hideClose />
      <HotspotMap key={`${sectorId} ${hotspotType}`} sectorId={sectorId} hotspotType={hotspotType} />
    </Page>
  );
};
