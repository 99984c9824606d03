/*
 * Mounts `MapKit` and reads back through `mapView` what reached the map: outlines, pins, camera,
 * style and the agent's position. Taps and moves go in by the same way, and the handlers' calls
 * show what the component made of them.
 */
import { act, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { remote } from '../../../dev/host/remoteControl';
import { mapView } from '../../../test/mapView';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { deploymentSettings } from '../../constants/deploymentSettings';
import { getInversePolygonVertices, latLng, lngLat, readLngLats } from '../../utils/coordinates';
import { MapKit } from './MapKit';

/**
 * `lngLat` takes the longitude first, `latLng` the latitude. The sector spans latitudes 12.9 to
 * 13, so `near` at 12.95 lies inside it and `far` at 13.5 outside.
 */
const SECTOR = [lngLat(77.5, 12.9), lngLat(77.6, 12.9), lngLat(77.6, 13), lngLat(77.5, 13)];
const HOTSPOT = [lngLat(77.51, 12.91), lngLat(77.53, 12.91), lngLat(77.51, 12.93)];
const LOOK = { fillColor: '#4B0082', alpha: 0.3 };
const camera = { bounds: getInversePolygonVertices(SECTOR) };
const near = { id: 'near', latLng: latLng(12.95, 77.55), title: 'Asha Stores' };
const far = { id: 'far', latLng: latLng(13.5, 77.55) };
const pin = { latLng: latLng(12.96, 77.56), icon: 'https://images.test/pin.png', title: '09:30 AM' };

/**
 * The empty `act` lets promises that the first render started settle before anything is checked.
 */
const show = async (element: React.ReactElement) => {
  renderWithTheme(element);
  await act(async () => {});
};

it('draws outlines closed, and leaves out what is nowhere on earth', async () => {
  await show(
    <MapKit
      camera={camera}
      polygons={[
        { lngLat: readLngLats([...HOTSPOT, [77.5, 120], ['77.5'], null]), ...LOOK },
        { lngLat: [], ...LOOK },
      ]}
      polylines={[{ lngLat: HOTSPOT.slice(0, 1), strokeColor: '#0073D8', strokeWidth: 4 }]}
      markers={[{ ...pin, latLng: latLng(Number.NaN, 77) }, pin]}
    />,
  );
  // Latitude 120, a lone value and null drop out of the outline; its three good corners remain,
  // and the first is repeated to close it. The empty polygon isn't drawn at all.
  expect(mapView.polygons()).toMatchObject([{ lngLat: [...HOTSPOT, HOTSPOT[0]] }]);
  // One point makes no line.
  expect(mapView.polylines()).toEqual([]);
  expect(mapView.markers()).toMatchObject([{ latLng: [12.96, 77.56] }]);
});

// Bounds win over a centre, but an empty list of bounds counts as none. Bounds around a single
// place have no extent, so they turn into a centre with zoom 17. A latitude of 120 leaves no view
// at all.
it.each([
  [
    'bounds over the centre',
    { ...camera, centerLatLng: far.latLng },
    {
      bounds: [
        [12.9, 77.5],
        [13, 77.6],
      ],
    },
  ],
  [
    'the centre without bounds',
    { bounds: [], centerLatLng: far.latLng, cameraZoom: 20 },
    { centerLatLng: [13.5, 77.55], cameraZoom: 20 },
  ],
  [
    'bounds of one place as a centre',
    { bounds: [near.latLng, near.latLng] },
    { centerLatLng: [12.95, 77.55], cameraZoom: 17 },
  ],
  ['no impossible centre', { centerLatLng: latLng(120, 12) }, {}],
])('takes %s', async (_name, given, expected) => {
  await show(<MapKit camera={given} />);
  expect(mapView.camera()).toEqual(expected);
});

it('gives each tap to the one thing that it means', async () => {
  const taps: unknown[] = [];
  const keep = (tapped: unknown) => taps.push(tapped);
  await show(
    <MapKit
      camera={camera}
      polygons={[
        { lngLat: HOTSPOT, ...LOOK, onPress: () => keep('hotspot') },
        { lngLat: SECTOR, ...LOOK },
      ]}
      markers={[{ ...pin, latLng: near.latLng }, pin]}
      features={[{ id: 'nowhere', latLng: latLng(99, 0) }, near]}
      onMapClick={keep}
      onMarkerClick={keep}
      onFeatureClick={keep}
    />,
  );
  // A marker lies on the same spot, yet the feature wins. `near` is second in the list, so its
  // index must still count the impossible feature before it. No bubble opens, as `showInfoWindow`
  // isn't set.
  await mapView.tap(near.latLng);
  expect(screen.queryByText('Asha Stores')).toBeNull();
  // A marker's title shows without `showInfoWindow`.
  await mapView.tap(pin.latLng);
  expect(screen.getByText('09:30 AM')).toBeTruthy();
  // Inside the triangle: 0.005 past its corner both ways, where the two may add up to 0.02. The
  // sector is drawn over it but has no handler, so the tap goes on to the hotspot.
  await mapView.tap(latLng(12.915, 77.515));
  // Only the sector is here, so the tap counts as one on the ground. Any tap closes the open
  // bubble first.
  await mapView.tap(latLng(12.99, 77.59));
  expect(screen.queryByText('09:30 AM')).toBeNull();
  expect(taps).toEqual([near, pin, 'hotspot', [12.99, 77.59]]);
});

// With neither a title nor `onMarkerClick`, the markers aren't handed to the search for what was
// tapped.
it('lets a tap through a marker that is only a picture', async () => {
  const onMapClick = jest.fn();
  await show(<MapKit camera={camera} markers={[{ ...pin, title: undefined }]} onMapClick={onMapClick} />);
  await mapView.tap(pin.latLng);
  expect(onMapClick).toHaveBeenCalledWith(pin.latLng);
});

const reports: string[] = [];
/**
 * Passes a new array at every render and renders again after each report. If a new array alone
 * caused a report, the two would chase each other without end.
 */
const Screen = ({ features = [near], cameraTilt = 0 }) => {
  const [, setVisible] = useState<unknown>();
  return (
    <MapKit
      camera={{ ...camera, cameraTilt }}
      features={[...features, far]}
      onVisibleViewChange={(visible, cause) => {
        setVisible(visible);
        reports.push(`${cause}: ${visible.map(({ id }) => id)}`);
      }}
    />
  );
};

it('reports the features in view after every move and for new features, but not for a mere new drawing', async () => {
  await show(<Screen features={[]} />);
  screen.rerender(<Screen />);
  screen.rerender(<Screen cameraTilt={1} />);
  await mapView.moveTo(far.latLng);
  screen.rerender(<Screen cameraTilt={1} />);
  // In order: the first rest with only `far` given, the arrival of `near`, the new tilt, and the
  // move. The last render changes no value and adds nothing.
  expect(reports).toEqual(['camera: ', 'features: near', 'camera: near', 'camera: far']);
});

it("shows the agent's position only when asked", async () => {
  remote.moveTo(12.94, 77.54);
  await show(<MapKit camera={camera} />);
  expect(mapView.userLocation()).toBeUndefined();
  screen.rerender(<MapKit camera={camera} showUserLocation />);
  await act(async () => {});
  expect(mapView.userLocation()).toEqual([12.94, 77.54]);
});

it("draws on plain ground when the style can't be fetched", async () => {
  const setting = jest.replaceProperty(deploymentSettings, 'MAP_STYLE_URL', 'https://maps.test/style.json');
  await show(<MapKit camera={camera} features={[near]} />);
  // Can be restored this early because the component keeps the address from its first render in
  // state.
  setting.restore();
  expect(mapView.style()).toBe('https://maps.test/style.json');
  await mapView.fail();
  // The failure empties the style address, which brings in the plain style and, through the map's
  // key, a fresh map.
  expect(mapView.style()).toMatchObject({ sources: {} });
  expect(mapView.features()).toHaveLength(1);
});
