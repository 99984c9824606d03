/*
 * Turns what a caller asks of the map's camera into the view the map package takes, and tests
 * whether a place lies in an area. Points outrank the centre: when they span an area, the view is
 * a box around them, otherwise it centres on a single place.
 */
import type { InitialViewState, LngLatBounds } from '@maplibre/maplibre-react-native';
import { isOnEarth, type LatLng } from '../../utils/coordinates';
import { toPosition } from './mapContent';

export interface CameraProps {
  centerLatLng?: LatLng;
  /** Points that all come into view. When there are any, they hold over centre and zoom. */
  bounds?: readonly LatLng[];
  cameraZoom?: number;
  cameraTilt?: number;
  bearing?: number;
}

const DEFAULT_ZOOM = 17;
const MARGIN = { top: 32, right: 32, bottom: 32, left: 32 };
const NO_MARGIN = { top: 0, right: 0, bottom: 0, left: 0 };

/** Nothing when the camera names no place: the map then stays where it is. */
export const viewOf = ({
  centerLatLng,
  bounds = [],
  cameraZoom = DEFAULT_ZOOM,
  cameraTilt = 0,
  bearing = 0,
}: CameraProps): InitialViewState | undefined => {
  const angles = { pitch: cameraTilt, bearing: bearing % 360 };
  const points = bounds.filter(isOnEarth);
  const latitudes = points.map((point) => point[0]);
  const longitudes = points.map((point) => point[1]);
  // Without points these are Infinity and -Infinity, so neither comparison below holds and the
  // centre is used.
  const [south, north] = [Math.min(...latitudes), Math.max(...latitudes)];
  const [west, east] = [Math.min(...longitudes), Math.max(...longitudes)];
  if (south < north || west < east) {
    return { bounds: [west, south, east, north], padding: MARGIN, ...angles };
  }
  // One point, or several on the same spot, span no box, so the first becomes the centre at the
  // given zoom.
  const centre = points[0] ?? centerLatLng;
  return centre && isOnEarth(centre)
    ? { center: toPosition(centre), zoom: cameraZoom, padding: NO_MARGIN, ...angles }
    : undefined;
};

export const isWithin = ([latitude, longitude]: LatLng, [west, south, east, north]: LngLatBounds): boolean =>
  latitude >= south && latitude <= north && longitude >= west && longitude <= east;
