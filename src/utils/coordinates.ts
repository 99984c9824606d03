/**
 * Servers write a place in either order. Each order is a type of its own, which only the functions of this file
 * make: a bare pair or a pair of the other order doesn't compile.
 */
export type LatLng = readonly [latitude: number, longitude: number] & { readonly order: 'latitude first' };
export type LngLat = readonly [longitude: number, latitude: number] & { readonly order: 'longitude first' };

export const latLng = (latitude: number, longitude: number) =>
  [latitude, longitude] as readonly number[] as LatLng;

export const lngLat = (longitude: number, latitude: number) =>
  [longitude, latitude] as readonly number[] as LngLat;

export const toLngLat = ([latitude, longitude]: LatLng): LngLat => lngLat(longitude, latitude);

export const toLatLng = ([longitude, latitude]: LngLat): LatLng => latLng(latitude, longitude);

/** An outline as the points that a camera fits. */
export const getInversePolygonVertices = (vertices: readonly LngLat[] = []): LatLng[] =>
  vertices.map(toLatLng);

export const getInversedPolygonVertices = getInversePolygonVertices;

export const isOnEarth = ([latitude, longitude]: LatLng): boolean =>
  Math.abs(latitude) <= 90 && Math.abs(longitude) <= 180;

const isPair = (value: unknown): value is [number, number] =>
  Array.isArray(value) && Number.isFinite(value[0]) && Number.isFinite(value[1]);

/** A [latitude, longitude] pair from outside. */
export const readLatLng = (value: unknown): LatLng | undefined =>
  isPair(value) ? latLng(value[0], value[1]) : undefined;

/** A list of [longitude, latitude] pairs from outside, without what is no pair. */
export const readLngLats = (value: unknown): LngLat[] =>
  Array.isArray(value) ? value.filter(isPair).map((pair) => lngLat(pair[0], pair[1])) : [];
