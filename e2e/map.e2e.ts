/*
 * Clicks at computed places on the map and reads from the page what has been loaded: nothing of
 * the map library before a map opens, and nothing from outside the app's own address by the end.
 */
import { openPhone } from './phone';

it('loads the map only when one opens; taps hit what lies at their place, and a cluster opens up', async () => {
  const { page, see, dontSee } = await openPhone();
  const fetched = () => page.evaluate(() => performance.getEntriesByType('resource').map(({ name }) => name));
  await see('ZUB Dashboard');
  expect((await fetched()).filter((address) => address.includes('maplibre'))).toEqual([]);

  await page.goto(`${process.env.APP_URL}/phone.html?gallery=components#Map`);
  await see('In view: 2000');

  // The sample sector, 0.02 degrees wide around 12.933, 77.624, is fitted into 296 of the map's 360 x 736 points.
  const pointsPerDegree = 296 / 0.02;
  // Turns a coordinate into a click. At 296 / 0.02 = 14800 points per degree, longitude 77.632
  // lies 0.008 degrees east of the middle, so x = 180 + 118.4 = 298.4. Dividing by the cosine of
  // the latitude allows for the map's stretch to the north. `above` lifts the click onto something
  // drawn over its place.
  const tap = async (latitude: number, longitude: number, above = 0) => {
    // The map must have settled, or the computed place would not match what is drawn.
    await page.locator('[aria-busy=false]').waitFor();
    const north = ((latitude - 12.933) * pointsPerDegree) / Math.cos((12.933 * Math.PI) / 180);
    await page.mouse.click(180 + (longitude - 77.624) * pointsPerDegree, 368 - north - above);
  };

  await tap(12.936, 77.632);
  await see('Tapped: 12.936, 77.632');
  await tap(12.939, 77.618);
  await see('Tapped: hotspot');
  await tap(12.928, 77.631);
  await see('Tapped: point 50');
  await see('Asha Stores');
  await tap(12.932, 77.616, 26);
  await see('09:30 AM');
  await dontSee('Asha Stores');

  await tap(12.924, 77.617);
  await see('Tapped: cluster');
  await see('In view: 7');
  expect((await fetched()).filter((address) => !address.startsWith(String(process.env.APP_URL)))).toEqual([]);
});
