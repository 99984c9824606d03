/*
 * Shows where an agent was on one day: a map with the track and pins, a sheet that lists the
 * visits, and pickers for the day and the sector. The provider holds the state and handles the
 * taps, and this component draws whatever that state says. Control also runs the other way through
 * a ref, by which the provider scrolls or lowers the sheet. Loading takes both the map and the
 * sheet off the screen until the day has arrived.
 */
import { useEffect, useMemo, useRef } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { OutlinedCard } from '../../../components/layout/cardStyles';
import { TitledPage } from '../../../components/layout/TitledPage';
import { MapKit } from '../../../components/map/MapKit';
import { DateTimePickerModal } from '../../../components/pickers/DateTimePickerModal';
import { DropDown } from '../../../components/pickers/DropDown';
import { AppConstants } from '../../../constants/AppConstants';
import { AppServerTime } from '../../../context/AppServerTime';
import { wayOut } from '../../../routing/wayOut';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H12WhiteText, H16WhiteBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { TaskConstants } from '../../tasks/shared/TaskConstants';
import { getAgentActivityHeaderDateFormatter } from '../../tasks/shared/taskDates';
import type { ViewedAgent, VisitSheet } from './AgentActivityMapDataProvider';
import { AgentActivityMapDataProvider } from './AgentActivityMapDataProvider';
import { DaysToMs } from './activityTexts';
import { MultiVisitStoreModal } from './MultiVisitStoreModal';
import { VisitListSheet } from './VisitListSheet';

/**
 * Any of these may be missing from the route, so they are read with `readText` and not used
 * directly.
 */
export interface AgentActivityMapParams {
  userId?: string;
  name?: string;
  role?: string;
}

const TRACK = { strokeColor: '#0073D8', alpha: 0.2, strokeWidth: 4 };
const OUTLINE = { fillColor: '#4B0082', strokeColor: '#4B0082', alpha: 0.1, strokeWidth: 3 };
/**
 * Counted back from now, so with today 60 days can be picked.
 */
const OLDEST_DAY = 59;

/** Ends at the lowered sheet. */
const MapFrame = styled(Flex1)`
  margin-bottom: 60px;
`;

/**
 * Placed absolutely, so it lies over the map and takes no height from it.
 */
const SectorStrip = styled(OutlinedCard)`
  position: absolute;
  top: ${Spacing.S12}px;
  left: ${Spacing.S12}px;
  right: ${Spacing.S12}px;
  padding: 0 ${Spacing.S12}px;
`;

const AgentActivity = ({ name, ...agent }: ViewedAgent & { name: string }) => {
  // The sheet isn't mounted while a day loads. The provider therefore gets a function that reads
  // the ref at the moment of use, and has to expect null from it.
  const sheet = useRef<VisitSheet>(null);
  const provider = useDataProvider(
    (life) => new AgentActivityMapDataProvider(life, agent, () => sheet.current),
  );
  const state = useObservable(provider.state);
  const {
    isLoading,
    track,
    timePins,
    visits,
    visitFeatures,
    tasks,
    sectorList,
    selectedSector,
    groupedIndexes,
  } = state;
  // Keeps the same array until the visits or tasks change, so that a camera move or an opened
  // picker doesn't hand the map a new list of features.
  const features = useMemo(() => [...visitFeatures, ...tasks], [visitFeatures, tasks]);
  const now = AppServerTime.getAppDate();

  // The requests start after the first render, which already shows the loader because the state
  // begins as loading.
  useEffect(() => provider.onMount(), [provider]);

  const title = (
    <View>
      <H16WhiteBoldText role="heading" numberOfLines={1}>
        {AppConstants.AGENT_ACTIVITY}
      </H16WhiteBoldText>
      <H12WhiteText numberOfLines={1}>{name}</H12WhiteText>
    </View>
  );

  // The map and the sector field need a track, so a day without one shows only the sheet. A reload
  // keeps the old track in the state, so the sector field stays while the loader replaces the map.
  // A cluster reports a bare place, which is wrapped to fit the handler that the pins use. The
  // chooser has no flag of its own: it is open while `groupedIndexes` is set, and closing it
  // clears them.
  return (
    <TitledPage titleComponent={title} onBack={wayOut} isClipped>
      <MapFrame>
        {isLoading ? <Loader /> : null}
        {!isLoading && track.length > 0 ? (
          <MapKit
            camera={state.camera}
            polylines={[{ lngLat: track, ...TRACK }]}
            polygons={[{ lngLat: state.sectorVertices, ...OUTLINE }]}
            markers={timePins}
            features={features}
            onMarkerClick={provider.onPinTap}
            onFeatureClick={provider.onPinTap}
            onClusterClick={(place) => provider.onPinTap({ latLng: place })}
          />
        ) : null}
        {sectorList.length > 0 && track.length > 0 ? (
          <SectorStrip>
            <DropDown
              routeName={TaskConstants.SELECT_SECTOR_TEXT}
              dropdownItemList={sectorList}
              currentValue={selectedSector}
              currentItemValue={selectedSector || 'Select Sector...'}
              showSeparator={false}
              handleChange={provider.onSectorChosen}
            />
          </SectorStrip>
        ) : null}
      </MapFrame>
      {isLoading ? null : (
        <VisitListSheet
          ref={sheet}
          visits={visits}
          selectedDate={getAgentActivityHeaderDateFormatter(state.selectedDay)}
          startUp={visits.length === 0 && timePins.length === 0}
          onDatePickerPressed={provider.openDatePicker}
          onItemClicked={provider.onCardPress}
          onVisitInView={provider.followVisit}
        />
      )}
      <DateTimePickerModal
        isVisible={state.isDatePickerShown}
        value={new Date(state.selectedDay)}
        minimumDate={new Date(now.getTime() - DaysToMs(OLDEST_DAY))}
        maximumDate={now}
        onConfirm={provider.onDatePicked}
        onCancel={() => provider.state.update({ isDatePickerShown: false })}
      />
      <MultiVisitStoreModal
        isVisible={groupedIndexes !== undefined}
        header="Choose a visit"
        groupedIndexes={groupedIndexes}
        onClose={() => provider.state.update({ groupedIndexes: undefined })}
        onStoreIndexClicked={provider.onVisitChosen}
      />
    </TitledPage>
  );
};

/** An agent's day on the map. Its openers can bring another agent to the open screen: it starts anew. */
export const AgentActivityMap = (params: AgentActivityMapParams) => {
  // As the key, the user's id makes React discard the old component when another agent arrives,
  // and with it the camera, the chosen sector and the loaded day. A change of name or role alone
  // only renders again.
  const userId = readText(params, 'userId');
  return (
    <AgentActivity
      key={userId}
      userId={userId}
      name={readText(params, 'name')}
      role={readText(params, 'role')}
    />
  );
};
