/*
 * Shows the map on which the shop is pinned, with the pin's address and a confirm button beneath.
 * Mounting starts the provider's load, and a loader stands in until its state has a map. After
 * that, taps and the confirm button go to the provider, and the changed state redraws pin and
 * card.
 */
import { useEffect, useMemo } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { MapKit } from '../../../components/map/MapKit';
import { imageUrl } from '../../../constants/deploymentSettings';
import { FullWidthFooterButton } from '../../../uikit/buttons/FullWidthFooterButton';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { toLngLat } from '../../../utils/coordinates';
import { useObservable } from '../../../utils/useObservable';
import { translate } from '../../shared/texts/translate';
import { AddressScene } from '../AddressScene';
import type { AddressSceneProps } from '../addressRecords';
import { MapAddressData } from '../MapAddressData';
import type { PinnedMap } from './MapProviderImpl';
import { MapProviderImpl } from './MapProviderImpl';

const CIRCLE_LOOK = { fillColor: '#4B0082', alpha: 0.1 };

const PinMap = ({ map, provider }: { map: PinnedMap; provider: MapProviderImpl }) => {
  const { circle, pin, camera, pinnedAddress, isLookingUp } = map;
  // Pin moves copy the map record but keep the same circle array, so the polygon is not rebuilt on
  // each tap. It takes longitude first, unlike the marker, hence the conversion.
  const polygons = useMemo(() => [{ lngLat: circle.map(toLngLat), ...CIRCLE_LOOK }], [circle]);
  return (
    <>
      <Flex1>
        <MapKit
          camera={camera}
          polygons={polygons}
          markers={[{ latLng: pin, icon: imageUrl('/map/pin.png') }]}
          onMapClick={provider.onMapClick}
        />
      </Flex1>
      <MapAddressData address={pinnedAddress} />
      <FullWidthFooterButton
        buttonTitle={translate('addressCollection.enter_shop_details')}
        disabled={isLookingUp}
        buttonPress={provider.confirmLocation}
      />
    </>
  );
};

/** The agent pins the shop inside a circle around its known place. */
export const MapContainer = (scene: AddressSceneProps) => {
  const provider = useDataProvider((life) => new MapProviderImpl(life, scene));
  const { map, hasFailed } = useObservable(provider.state);
  // `void` makes the effect return undefined; React would otherwise take the promise for a cleanup
  // function. A new provider starts its own load.
  useEffect(() => void provider.handleAddressUpdateRoute(), [provider]);
  return (
    <AddressScene scene={scene} hasFailed={hasFailed} onRetry={provider.fireRetryEvent}>
      {map ? null : <Loader />}
      {map && provider.hasAddress ? <PinMap map={map} provider={provider} /> : null}
    </AddressScene>
  );
};
