/**
 * Plays the agent on the map that was opened last, under the real `MapKit`. Nothing clusters here.
 *
 *   await mapView.tap(latLng(12.97, 77.59));   // a point or marker exactly there, else a polygon, else the ground
 *   await mapView.moveTo(latLng(12.97, 77.59)); // the features in view are reported
 *   expect(mapView.markers()).toMatchObject([{ latLng: [12.97, 77.59] }]);
 */

import { act } from '@testing-library/react-native';
import { toPosition } from '../src/components/map/mapContent';
import {
  getInversePolygonVertices,
  type LatLng,
  latLng,
  readLngLats,
  toLngLat,
} from '../src/utils/coordinates';
import { readList } from '../src/utils/read';
import { moveMap, type ShownMap, shownMaps } from './mapPackage';

const shown = (): ShownMap => {
  const map = shownMaps.at(-1);
  if (!map) throw new Error('No map shows');
  return map;
};

const drawn = (source: string) => shown().sources[source]?.features ?? [];

const placeOf = (pair: unknown) => getInversePolygonVertices(readLngLats([pair]))[0];

const points = (source: string) =>
  drawn(source).map((point) => ({
    ...point.properties,
    latLng: placeOf(readList(point, 'geometry.coordinates')),
  }));

export const mapView = {
  isShown: (): boolean => shownMaps.length > 0,

  tap: (place: LatLng): Promise<void> =>
    act(async () => {
      const map = shown();
      map.finger = toLngLat(place);
      map.props.onPress?.({ nativeEvent: { lngLat: map.finger, point: [0, 0] } } as never);
    }),

  moveTo: (centre: LatLng, zoom = 17): Promise<void> =>
    act(async () => moveMap(shown(), { center: toPosition(centre), zoom })),

  /** The map's style can't be fetched. */
  fail: (): Promise<void> => act(async () => shown().props.onDidFailLoadingMap?.({} as never)),

  style: () => shown().props.mapStyle,

  /** Either centre and zoom, or the south-west and north-east corners. */
  camera() {
    const { center, bounds, zoom } = shown().camera ?? {};
    return bounds
      ? { bounds: [latLng(bounds[1], bounds[0]), latLng(bounds[3], bounds[2])] }
      : { centerLatLng: placeOf(center), cameraZoom: zoom };
  },

  polygons: () =>
    drawn('zub-polygons').map((polygon) => ({
      ...polygon.properties,
      lngLat: readList(polygon, 'geometry.coordinates')[0],
    })),
  polylines: () =>
    drawn('zub-polylines').map((line) => ({
      ...line.properties,
      lngLat: readList(line, 'geometry.coordinates'),
    })),
  markers: () => points('zub-markers'),
  features: () => points('zub-features'),
  userLocation: (): LatLng | undefined => points('zub-position')[0]?.latLng,
};
