/*
 * Feeds one map with fixed shapes, pins and points around a single sector, and prints what its
 * callbacks report. Taps on the map, a pin, a point, a cluster or the hotspot overwrite one line
 * of text, and a change of view updates a count.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { MapKit } from '../../src/components/map/MapKit';
import type { MapFeature } from '../../src/components/map/mapContent';
import { imageUrl } from '../../src/constants/deploymentSettings';
import { Body } from '../../src/uikit/text/textStyles';
import { getInversePolygonVertices, latLng, lngLat } from '../../src/utils/coordinates';

const Text = Body.M().Regular;

/**
 * lngLat takes the longitude first, while latLng below takes the latitude first; swapping them
 * would move a shape far away.
 */
const SECTOR = [
  lngLat(77.614, 12.921),
  lngLat(77.634, 12.921),
  lngLat(77.634, 12.945),
  lngLat(77.614, 12.945),
];
const HOTSPOT = [lngLat(77.616, 12.937), lngLat(77.623, 12.937), lngLat(77.616, 12.943)];
/**
 * The first two pins stand on its two ends, and the points labelled 1 and 2 on its middle corners.
 */
const TRACK = [lngLat(77.616, 12.932), lngLat(77.62, 12.929), lngLat(77.628, 12.933), lngLat(77.631, 12.941)];

const PINS = [
  { latLng: latLng(12.932, 77.616), icon: imageUrl('/map/pin.png'), title: '09:30 AM' },
  { latLng: latLng(12.941, 77.631), icon: imageUrl('/map/pin.png'), title: '05:10 PM' },
  { latLng: latLng(12.942, 77.626), icon: '', title: 'No picture' },
];

/**
 * Spreads points in a spiral: n = 0 sits on the centre and the distance grows with n, staying
 * under 0.0003 degrees. Sine and cosine make the layout the same on every load. Labels run from 5
 * to 44 and then repeat, so n = 40 gets 5 again.
 */
const market = (count: number, latitude: number, longitude: number): MapFeature[] =>
  Array.from({ length: count }, (_, n) => ({
    latLng: latLng(
      latitude + Math.sin(n) * 0.0003 * (n / count),
      longitude + Math.cos(n) * 0.0003 * (n / count),
    ),
    label: 5 + (n % 40),
  }));

/**
 * Adds up to 3 + 7 + 140 + 1850 = 2000 points. Labels 1, 2 and 50 lie outside the range that
 * market gives out, so a tap on those is easy to tell apart.
 */
const FEATURES: MapFeature[] = [
  { latLng: latLng(12.929, 77.62), label: 1, customMarkerType: 'NUMBER' },
  { latLng: latLng(12.933, 77.628), label: 2, customMarkerType: 'GROUPED' },
  { latLng: latLng(12.928, 77.631), label: 50, title: 'Asha Stores' },
  ...market(7, 12.924, 77.617),
  ...market(140, 12.924, 77.624),
  ...market(1850, 12.924, 77.631),
];

/** Everything that a map can show; the lines beneath it tell what it reports. */
export const SampleMap = () => {
  // Holds the latest report only. A map tap is rounded to three decimals, so 12.93456 reads
  // "12.935".
  const [tapped, setTapped] = useState('nothing');
  const [inView, setInView] = useState(0);
  return (
    <View style={{ flex: 1 }}>
      <MapKit
        camera={{ bounds: getInversePolygonVertices(SECTOR) }}
        polygons={[
          {
            lngLat: HOTSPOT,
            fillColor: '#FF1B8D',
            alpha: 0.15,
            strokeWidth: 1.5,
            onPress: () => setTapped('hotspot'),
          },
          { lngLat: SECTOR, fillColor: '#4B0082', alpha: 0.1, strokeWidth: 3 },
        ]}
        polylines={[{ lngLat: TRACK, strokeColor: '#0073D8', strokeWidth: 4, alpha: 0.5 }]}
        markers={PINS}
        features={FEATURES}
        showInfoWindow
        showUserLocation
        onMapClick={(place) => setTapped(place.map((degrees) => degrees.toFixed(3)).join(', '))}
        onMarkerClick={() => setTapped('pin')}
        onFeatureClick={({ label }) => setTapped(`point ${label}`)}
        onClusterClick={() => setTapped('cluster')}
        onVisibleViewChange={(visible) => setInView(visible.length)}
      />
      <View style={{ height: 64, padding: 8 }}>
        <Text>{`Tapped: ${tapped}`}</Text>
        <Text>{`In view: ${inView}`}</Text>
      </View>
    </View>
  );
};
