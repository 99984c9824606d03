/*
 * Decides what a tap on the map hit. It asks the map for drawn points near the finger, turns the
 * nearest ones back into the caller's records, and falls back on polygons and then bare ground.
 * Clusters and features come before markers.
 */
import type { MapRef, PressEvent } from '@maplibre/maplibre-react-native';
import { isPointInPolygon } from 'geolib';
import { type LatLng, lngLat, readLngLats, toLatLng } from '../../utils/coordinates';
import { readList, readNumber } from '../../utils/read';
import type { MapFeature, MapMarker, MapPolygon } from './mapContent';
import { FEATURE_LAYERS, MARKER_LAYERS } from './mapLayers';

/**
 * Hits are resolved by index, so these lists need the same order as the ones that were drawn.
 */
interface Content<Feature, Marker> {
  features: readonly Feature[];
  markers: readonly Marker[];
  polygons: readonly MapPolygon[];
}

type Tapped<Feature, Marker> =
  | { kind: 'feature'; feature: Feature }
  | { kind: 'marker'; marker: Marker }
  | { kind: 'cluster'; clusterId: number; place: LatLng }
  | { kind: 'polygon'; polygon: MapPolygon }
  | { kind: 'ground'; place: LatLng };

/** How far a finger may miss. */
const SLOP = 8;

/**
 * geolib reads coordinates by name.
 */
const toPoint = ([latitude, longitude]: LatLng) => ({ latitude, longitude });

const nearest = async (map: MapRef, { point: [x, y], lngLat: tap }: PressEvent, layers: string[]) => {
  // Searches a square of 16 by 16 around the finger.
  const drawn = await map.queryRenderedFeatures(
    [
      [x - SLOP, y - SLOP],
      [x + SLOP, y + SLOP],
    ],
    { layers },
  );
  // A hit without a readable position drops out, and with no hits the result is undefined. The
  // distance is in degrees, good enough for ranking hits but not a length on the ground.
  return drawn
    .flatMap((hit) =>
      readLngLats([readList(hit, 'geometry.coordinates')]).map((place) => ({
        index: readNumber(hit, 'properties.index', -1),
        clusterId: readNumber(hit, 'properties.cluster_id', -1),
        place: toLatLng(place),
        distance: Math.hypot(place[0] - tap[0], place[1] - tap[1]),
      })),
    )
    .sort((a, b) => a.distance - b.distance)[0];
};

/** The one thing that a tap means, the topmost first. */
export const findTapped = async <Feature extends MapFeature, Marker extends MapMarker>(
  map: MapRef,
  press: PressEvent,
  { features, markers, polygons }: Content<Feature, Marker>,
): Promise<Tapped<Feature, Marker>> => {
  // Nearness counts only within each group: a feature in reach beats a marker that is closer.
  const [point, pin] = await Promise.all([
    nearest(map, press, FEATURE_LAYERS),
    nearest(map, press, MARKER_LAYERS),
  ]);
  // Cluster 0 is a valid one, and -1 marks a hit that is no cluster.
  if (point && point.clusterId >= 0)
    return { kind: 'cluster', clusterId: point.clusterId, place: point.place };
  // An index of -1 or past the end finds nothing, and the tap falls through to the next kind.
  const feature = point && features[point.index];
  if (feature) return { kind: 'feature', feature };
  const marker = pin && markers[pin.index];
  if (marker) return { kind: 'marker', marker };

  const place = toLatLng(lngLat(...press.lngLat));
  // Later polygons lie on top, so the search runs from the end. One without `onPress` lets the tap
  // through to those below.
  const polygon = polygons.findLast(
    ({ onPress, lngLat: outline }) =>
      onPress && isPointInPolygon(toPoint(place), outline.map(toLatLng).map(toPoint)),
  );
  return polygon ? { kind: 'polygon', polygon } : { kind: 'ground', place };
};
