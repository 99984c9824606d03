/*
 * Pins down the edge of the radius, and that an unusable point gives 0 metres, is not inside and
 * is reported by both functions.
 */
import { remote } from '../../dev/host/remoteControl';
import { calculateDistance, pointValidationWithInRadius } from './distance';

const store = { latitude: 12.97, longitude: 77.59 };
/**
 * 0.0009 degrees of latitude are about 100 m. The strings show that numeric text is converted
 * before measuring.
 */
const nearby = { latitude: '12.9709', longitude: '77.59' };

test('the radius itself counts as inside', () => {
  const distance = calculateDistance(store, nearby);
  expect(distance).toBe(100);
  expect(
    [distance, distance - 1].map((radius) => pointValidationWithInRadius(store, nearby, radius)),
  ).toEqual([true, false]);
});

test.each([
  undefined,
  {},
  { latitude: null, longitude: 77.59 },
  { latitude: '', longitude: 77.59 },
  { latitude: 'x', longitude: 77.59 },
])('%j is never inside, and is reported', (point) => {
  expect(calculateDistance(store, point)).toBe(0);
  // Even the largest radius does not let a bad point in, so the fallback distance of 0 never
  // reaches the comparison.
  expect(pointValidationWithInRadius(store, point, Number.MAX_VALUE)).toBe(false);
  expect(remote.calls('ExceptionLogger.captureException').map(([tag]) => tag)).toEqual([
    '_calculateDistance',
    '_pointValidationWithInRadius',
  ]);
});
