/*
 * Runs the path from hotspot type to sector to map to task search on the real screens, against a
 * scripted backend. Most cases open a route, tap by visible text or map position, and then check
 * the open routes or the last request. The others cover screens that have nothing to show and an
 * answer that comes late.
 */
import { screen } from '@testing-library/react-native';
import { near } from '../../../../dev/backend/world/places';
import { HSR_LAYOUT, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { mapView } from '../../../../test/mapView';
import { openRouteNames, openRoutes, START } from '../../../../test/renderScreen';
import { settle, tap } from '../../../../test/steps';
import { bodies, navigate, open, shows, withTaskScreens } from '../../../../test/tasks';
import { ROUTERS } from '../../../constants/ROUTERS';
import { latLng, readLngLats } from '../../../utils/coordinates';

withTaskScreens();

const TYPES = 'POST apis/holvern/v1/hotspots/accessDetails';
const AREA = { hotspotType: 'TQ', sectorId: KORAMANGALA };

/**
 * Offsets of 0, 0 hit a hotspot in these tests, while 900 to the north misses them.
 */
const tapMap = async (north: number, east: number) => {
  const { latitude, longitude } = near(north, east);
  await mapView.tap(latLng(latitude, longitude));
  await settle();
};

it('back returns from the sectors to the types, and then leaves', async () => {
  // The second type has no sectors field, which must not keep it from being listed.
  remote.answer(TYPES, {
    success: true,
    data: { details: [{ type: 'TQ', sectors: ['S1'] }, { type: 'POS' }] },
  });
  await open('AccessHotspot');
  await tap('Tonquil');
  expect(shows('S1')).toBe(true);
  await tap('Back');
  expect(shows('POS')).toBe(true);
  await tap('Back');
  expect(openRouteNames()).toEqual([START]);
});

it('applies a tapped hotspot to Discover, from where the same map can be reached again', async () => {
  await open('HotspotMapView', AREA);
  const ring = readLngLats(mapView.polygons()[0]?.lngLat);
  // Four corners and the repeated first one make five.
  expect([ring.length, ring[0]]).toEqual([5, ring[4]]);
  await tapMap(900, 0);
  expect(shows('VIEW TASKS')).toBe(false);
  await tapMap(0, 0);
  // The match is an array, which the template below turns into its text: ["12"] reads as 12. So
  // Discover must list as many tasks as the sheet promised.
  const count = /\d+/.exec(screen.getByText(/^\d+ Tasks$/).props.children);
  await tap('VIEW TASKS');
  expect(['"HS-MARKET" Applied', `All Tasks (${count})`].every(shows)).toBe(true);
  await tap('CHANGE HOTSPOT');
  // One route after the start means that the map was not stacked on top of the search it came
  // from.
  expect(openRoutes().slice(1)).toEqual([{ name: 'HotspotMapView', params: AREA }]);
});

// Three ways to end up empty: no types in the answer, a type without hotspots in this sector, and
// no params, where no hotspots are requested.
it.each([
  ['AccessHotspot', {}, 'No Hotspot type available'],
  ['HotspotMapView', { ...AREA, hotspotType: 'POS' }, 'No Hotspots available for this sector'],
  ['HotspotMapView', {}, 'No Hotspots available for this sector'],
])('%s with %j and nothing to show steps back and says so', async (route, params, body) => {
  remote.answer(TYPES, { success: true, data: {} });
  await open(route, params);
  expect(openRouteNames()).toEqual([START, 'ErrorModal']);
  expect(shownErrorModal()).toMatchObject({ heading: 'Error', body });
});

it('a late failure does not disturb another screen', async () => {
  // Holds the request open until another screen covers this one. The failure then finds the screen
  // no longer on top, so no error modal opens and no route is closed.
  const types = remote.hold(TYPES);
  await open('AccessHotspot');
  await navigate(ROUTERS.TaskCommentsScreen);
  types.answer({ success: false }, 500);
  await settle();
  expect(openRouteNames()).toEqual([START, 'AccessHotspot', 'TaskCommentsScreen']);
});

it('a hotspot that was reached from Discover is disabled on its own screen, with its sectors', async () => {
  await open('TaskSearch', { initialScreen: 'Discovery' });
  await tap('ACCESS HOTSPOT');
  await tap('Tonquil');
  await tap(KORAMANGALA);
  await tapMap(0, 0);
  await tap('VIEW TASKS');
  // The search is already on top, so this changes its params and adds no route, as the list of
  // routes below confirms.
  await navigate('TaskSearch', { sectorIds: [HSR_LAYOUT], sectorList: [HSR_LAYOUT, KORAMANGALA] });
  await tap('DISABLE HOTSPOT');

  expect(openRouteNames()).toEqual([START, 'TaskSearch', 'AccessHotspot', 'HotspotMapView', 'TaskSearch']);
  // Disabling the hotspot also clears the sectors that had been chosen with it.
  expect(bodies('search').at(-1)).toMatchObject({
    taskSearchRequestType: 'SECTOR_DISCOVERY_VIEW',
    sectorIds: [],
  });
  expect(shows('ALL')).toBe(true);
});
