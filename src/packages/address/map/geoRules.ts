import type { LatLng } from '../../../utils/coordinates';
import { latLng } from '../../../utils/coordinates';

export interface GeoPoint {
  lat: number;
  lng: number;
}

const EARTH_RADIUS_KM = 6371;
const RADIANS = Math.PI / 180;
const KEPT_CHARACTERS = 8;
/** In degrees: about a decimetre. */
const OUTLINE_WIDTH = 0.000001;

/** Keeps the first characters of the number as it is written; it never rounds. */
export const cutDegrees = (degrees: number): number => {
  // Numbers this small are written with an exponent.
  const text = Math.abs(degrees) < 1e-6 ? degrees.toFixed(KEPT_CHARACTERS) : String(degrees);
  return Number(text.slice(0, KEPT_CHARACTERS));
};

/** The circle within which a shop may be pinned. The radius is no length: 100 reaches about 175 m. */
export const generateOuterGeolocations = (
  { lat, lng }: GeoPoint,
  radius: number,
  count: number,
): LatLng[] => {
  const distance = (radius * 100) / 1000;
  const step = 360 / count;
  const northward = distance / EARTH_RADIUS_KM;
  const eastward = distance / (EARTH_RADIUS_KM * Math.cos((lat * Math.PI) / 180));
  return Array.from({ length: count }, (_, index) => {
    const angle = index * step * RADIANS;
    return latLng(
      cutDegrees(lat + northward * Math.sin(angle)),
      cutDegrees(lng + eastward * Math.cos(angle)),
    );
  });
};

const edgesOf = (polygon: readonly LatLng[]): [LatLng, LatLng][] =>
  polygon.map((vertex, index) => [vertex, polygon.at(index - 1) ?? vertex]);

/** Inside, a ray to the east crosses the outline an odd number of times. */
export const isPointInsidePolygon = ({ lat, lng }: GeoPoint, polygon: readonly LatLng[]): boolean =>
  edgesOf(polygon).filter(
    ([[latA, lngA], [latB, lngB]]) =>
      latA > lat !== latB > lat && lng < (lngB - lngA) * ((lat - latA) / (latB - latA)) + lngA,
  ).length %
    2 ===
  1;

/** Measured to each edge between its two ends, not to the endless line through them. */
export const isPointOnPolygonBoundary = ({ lat, lng }: GeoPoint, polygon: readonly LatLng[]): boolean =>
  edgesOf(polygon).some(([[latA, lngA], [latB, lngB]]) => {
    const [north, east] = [latB - latA, lngB - lngA];
    const along = ((lat - latA) * north + (lng - lngA) * east) / (north ** 2 + east ** 2) || 0;
    const share = Math.min(1, Math.max(0, along));
    return Math.hypot(latA + share * north - lat, lngA + share * east - lng) < OUTLINE_WIDTH;
  });
