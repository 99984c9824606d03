import type { Feature, FeatureCollection, Geometry } from 'geojson';
import { isOnEarth, type LatLng, type LngLat, toLatLng, toLngLat } from '../../utils/coordinates';

export interface MapPolygon {
  /** The outline, closed or not. */
  lngLat: readonly LngLat[];
  fillColor: string;
  /** Of the fill, 0 to 1. */
  alpha: number;
  strokeColor?: string;
  strokeWidth?: number;
  /** A polygon without it lets a tap through to what lies beneath. */
  onPress?: () => void;
}

export interface MapPolyline {
  lngLat: readonly LngLat[];
  strokeColor: string;
  strokeWidth: number;
  alpha?: number;
}

export interface MapMarker {
  latLng: LatLng;
  /** The address of a picture, whose foot stands on the place. Until it has loaded, a dot does. */
  icon: string;
  /** Shows above the marker once it is tapped. */
  title?: string;
}

/** A point that joins its neighbours in a cluster. */
export interface MapFeature {
  latLng: LatLng;
  /** Written on the point. */
  label?: string | number;
  /** Shows above the point once it is tapped, on a map with `showInfoWindow`. */
  title?: string;
  /** A task, the default, is a light disc, a numbered stop a dark one, several stops a dark one in a ring. */
  customMarkerType?: 'TASK' | 'NUMBER' | 'GROUPED';
}

/** A place as the map's package takes it. */
export const toPosition = (place: LatLng): [number, number] => {
  const [longitude, latitude] = toLngLat(place);
  return [longitude, latitude];
};

const collection = (features: Feature[]): string =>
  JSON.stringify({ type: 'FeatureCollection', features } satisfies FeatureCollection);

const feature = (geometry: Geometry, properties: Feature['properties']): Feature => ({
  type: 'Feature',
  geometry,
  properties,
});

/** The phone's map throws on a place that doesn't exist. */
const drawable = (vertices: readonly LngLat[]): number[][] =>
  vertices.filter((vertex) => isOnEarth(toLatLng(vertex))).map((vertex) => [...vertex]);

export const polygonData = (polygons: readonly MapPolygon[]): string =>
  collection(
    polygons.flatMap(({ lngLat, fillColor, alpha, strokeColor = fillColor, strokeWidth = 0 }) => {
      const ring = drawable(lngLat);
      const [first] = ring;
      if (!first || ring.length < 3) return [];
      const closed = String(first) === String(ring.at(-1)) ? ring : [...ring, first];
      return feature(
        { type: 'Polygon', coordinates: [closed] },
        { fillColor, alpha, strokeColor, strokeWidth },
      );
    }),
  );

export const polylineData = (polylines: readonly MapPolyline[]): string =>
  collection(
    polylines.flatMap(({ lngLat, strokeColor, strokeWidth, alpha = 1 }) => {
      const coordinates = drawable(lngLat);
      return coordinates.length < 2
        ? []
        : feature({ type: 'LineString', coordinates }, { strokeColor, strokeWidth, alpha });
    }),
  );

/** The map rounds the places that it hands back, so each point carries its `index` in the caller's list. */
export const pointData = <Point extends { latLng: LatLng }>(
  points: readonly Point[],
  describe: (point: Point) => Feature['properties'],
): string =>
  collection(
    points.flatMap((point, index) =>
      isOnEarth(point.latLng)
        ? feature({ type: 'Point', coordinates: toPosition(point.latLng) }, { ...describe(point), index })
        : [],
    ),
  );

export const featureData = (features: readonly MapFeature[]): string =>
  pointData(features, ({ label = '', customMarkerType = 'TASK' }) => ({
    label: String(label),
    customMarkerType,
  }));
