/*
 * Draws one sector: its outline and merchant markers on a map, with a back button, id field and
 * filter above it and the merchant list as a sheet. The component keeps hardly any state itself.
 * Field text and flags come from the provider's observable state; outline, filter options,
 * selection and merchants come from the store, which the provider's calls fill. Events go to the
 * provider, it dispatches, and the new store values return here as input for the map. The first
 * look-up starts in an effect after mounting.
 */
import { useEffect, useMemo, useState } from 'react';
import styled from 'styled-components/native';
import { FilterList } from '../../../components/filter/FilterList';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { InputForwardRef } from '../../../components/inputs/InputForwardRef';
import { OutlinedCard, SpreadRow } from '../../../components/layout/cardStyles';
import { Page } from '../../../components/layout/Page';
import { MapKit } from '../../../components/map/MapKit';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { lastAgentFix } from '../../../store/locationActions';
import { useAppSelector } from '../../../store/storeHooks';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getInversePolygonVertices, latLng, readLngLats } from '../../../utils/coordinates';
import { useObservable } from '../../../utils/useObservable';
import { readReportFilters, reportMarkers } from './reportItems';
import { SectorMerchantListing } from './SectorMerchantListing';
import { SectorReportProvider } from './SectorReportProvider';

/**
 * Route parameters, received as props. The sector is not among them: it is read from the store, so
 * it must have been put there before the screen opens.
 */
export interface SectorReportParams {
  /** Where back leads; by default the dashboard. */
  parentScreen?: string;
}

/**
 * Spread into the polygon beside its points. The low alpha keeps the streets under the fill
 * readable.
 */
const OUTLINE = { fillColor: '#4B0082', alpha: 0.35, strokeColor: '#4B0082', strokeWidth: 3 };

/** Ends beneath the lowered sheet's upper edge, so that the whole outline is in view. */
const MapFrame = styled(Flex1)`
  margin-bottom: 130px;
`;

/**
 * Lies over the map. With `box-none` the container itself takes no touches, so the map can still
 * be dragged between the controls, while the controls go on reacting.
 */
const Controls = styled.View`
  position: absolute;
  top: ${Spacing.S12}px;
  left: ${Spacing.S12}px;
  right: ${Spacing.S12}px;
  gap: ${Spacing.S8}px;
  pointer-events: box-none;
`;

const RoundButton = styled(IconButton)`
  border-radius: 22px;
  background-color: ${Color.Background.lite};
`;

/**
 * Takes the width that the round button leaves in the row.
 */
const Field = styled(OutlinedCard)`
  flex: 1;
  padding: 0 ${Spacing.S12}px;
`;

/**
 * Shrinks to its content at the right edge instead of stretching across the column.
 */
const FilterButton = styled.View`
  align-self: flex-end;
  border-radius: 15px;
  background-color: ${Color.Background.lite};
`;

/** One sector on the map, with the merchants and competitors that match a report filter. */
export const SectorReport = ({ parentScreen }: SectorReportParams) => {
  const { theme } = useThemeInComp();
  const provider = useDataProvider((life) => new SectorReportProvider(life));
  const { sectorText, showFilters, filterDisabled, selectedReportFilter } = useObservable(provider.state);
  const { vertices, filterOptions, selectedFilters, merchantsList } = useAppSelector(
    ({ sectorReport }) => sectorReport,
  );
  // The initialiser runs once, so a later fix does not move the map. A missing coordinate falls
  // back to 0.
  const [firstCentre] = useState(() => {
    const { latitude = 0, longitude = 0 } = lastAgentFix();
    return latLng(latitude, longitude);
  });
  // From the first outline on, the map stays where it is between two sectors.
  const centerLatLng = filterDisabled ? firstCentre : undefined;

  // `onMount` returns nothing, so this effect has no clean-up; it would run again only for another
  // provider object.
  useEffect(() => provider.onMount(), [provider]);
  // Shared by the round button and the system's back key, so that both ways out also clear the
  // filter and the merchants.
  const goBack = () => provider.goBack(parentScreen);
  useOnTopBackHandler(goBack);

  // These values are rebuilt only when their part of the store changes. Without that, each letter
  // typed into the id field would read the outline and build the markers anew.
  const outline = useMemo(() => readLngLats(vertices), [vertices]);
  const filters = useMemo(() => readReportFilters(filterOptions), [filterOptions]);
  // The filter options count as an input because the icons come from them: if the options arrive
  // after the merchants, the markers are built again with their pictures.
  const markers = useMemo(
    () => reportMarkers(merchantsList, filterOptions, selectedReportFilter),
    [merchantsList, filterOptions, selectedReportFilter],
  );
  // Without this permission the field still shows the sector, but under another label and locked,
  // so the report stays on the sector it was opened with.
  const maySearch = checkUserPermission(AppConstants.USER_PERMISSIONS.SECTOR_SEARCH);

  // Until the first outline has loaded, the camera gets the agent's last position as its centre;
  // from then on only the bounds of the outline steer it. The filter's open flag is kept in the
  // provider's state like the other flags, and the listing receives the provider itself, not the
  // merchants.
  return (
    <Page style={{ overflow: 'hidden' }}>
      <MapFrame>
        <MapKit
          camera={{
            centerLatLng,
            cameraZoom: 17,
            cameraTilt: 0,
            bearing: 360,
            bounds: getInversePolygonVertices(outline),
          }}
          polygons={[{ lngLat: outline, ...OUTLINE }]}
          markers={markers}
        />
      </MapFrame>
      <Controls>
        <SpreadRow>
          <RoundButton
            label="Back"
            svg={IconRegistry.ArrowLeft}
            color={theme.color.icon.dark}
            onPress={goBack}
          />
          <Field>
            <InputForwardRef
              fieldName={maySearch ? 'Enter Sector ID..' : 'Sector ID..'}
              // True locks this kind of field.
              editable={!maySearch}
              value={sectorText}
              autoCapitalize="characters"
              keyType="search"
              underlineColor={theme.transparent}
              handleChange={provider.onSectorText}
              onSubmit={provider.handleSectorId}
            />
          </Field>
        </SpreadRow>
        <FilterButton>
          <FilterList
            routeName="Report Filters"
            disabled={filterDisabled}
            filters={filters}
            selectedFilters={selectedFilters}
            showFilters={showFilters}
            providefilterOptions={provider.loadFilterOptions}
            openFilterList={() => provider.state.update({ showFilters: true })}
            onClose={() => provider.state.update({ showFilters: false })}
            didSelectFilter={provider.applyFilters}
            clearAllSelectedFilters={provider.clearFilters}
          />
        </FilterButton>
      </Controls>
      <SectorMerchantListing provider={provider} />
    </Page>
  );
};
