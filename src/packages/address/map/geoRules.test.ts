/*
 * Checks the cut corners of a generated circle and which points around it count as inside or on
 * its outline.
 */
import { generateOuterGeolocations, isPointInsidePolygon, isPointOnPolygonBoundary } from './geoRules';

const circle = generateOuterGeolocations({ lat: 12.9716, lng: 77.5946 }, 100, 100);

it("cuts the circle's numbers and never rounds them", () => {
  // Index 25 is due north: 12.9716 + 10 / 6371 is about 12.9731696, cut to 12.97316 where rounding
  // gives 12.97317.
  expect([0, 25, 50, 75].map((index) => circle[index])).toEqual([
    [12.9716, 77.59621],
    [12.97316, 77.5946],
    [12.9716, 77.59298],
    [12.97003, 77.5946],
  ]);
});

it.each([
  ['the centre', 12.9716, 77.5946, true],
  ['a corner', 12.97316, 77.5946, true],
  ['the middle of the top edge', 12.97316, 77.59465, true],
  ['just north', 12.974, 77.5946, false],
  ['a kilometre along the line of the top edge', 12.97316, 77.6046, false],
])('%s', (_name, lat, lng, isAccepted) => {
  expect(isPointOnPolygonBoundary({ lat, lng }, circle) || isPointInsidePolygon({ lat, lng }, circle)).toBe(
    isAccepted,
  );
});
