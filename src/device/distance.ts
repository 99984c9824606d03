import { getDistance } from 'geolib';
import { AppExceptionLogger } from '../errors/AppExceptionLogger';

/** Degrees, possibly from outside. */
export type Point = { latitude?: unknown; longitude?: unknown } | null | undefined;

const toDegrees = (value: unknown): number => {
  const degrees = typeof value === 'string' && value ? Number(value) : value;
  if (typeof degrees !== 'number' || !Number.isFinite(degrees)) {
    throw new TypeError('A point without valid coordinates');
  }
  return degrees;
};

const toCoordinates = (point: Point) => ({
  latitude: toDegrees(point?.latitude),
  longitude: toDegrees(point?.longitude),
});

/** Whole metres; 0 when a point is unusable. */
export const calculateDistance = (a: Point, b: Point): number => {
  try {
    return getDistance(toCoordinates(a), toCoordinates(b));
  } catch (error) {
    void AppExceptionLogger.captureException('calculateDistance', error);
    return 0;
  }
};

/** Whether the points lie at most `radius` metres apart; an unusable point is never inside. */
export const pointValidationWithInRadius = (a: Point, b: Point, radius: number): boolean => {
  try {
    return getDistance(toCoordinates(a), toCoordinates(b)) <= radius;
  } catch (error) {
    void AppExceptionLogger.captureException('pointValidationWithInRadius', error);
    return false;
  }
};
