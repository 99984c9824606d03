/*
 * Tests the screen that replays an agent's day, as a manager sees it. Each screen test opens it
 * through the app's routes, then drives it with taps, picked days and replies set on `remote`, and
 * reads the outcome from the map's content, the sent requests, the posted events and the open
 * routes. The last two blocks check plain functions: the text for a distance and the position of a
 * list row.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AGENT, TEAM_LEAD } from '../../../../dev/backend/world/people';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { HSR_LAYOUT, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { mapView } from '../../../../test/mapView';
import { openAs } from '../../../../test/openAs';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { letTimePass, tap, topRoute } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { latLng } from '../../../utils/coordinates';
import { yesterday } from '../../../utils/date';
import { readFlag } from '../../../utils/read';
import { DaysToMs, MetreInUnits, NO_ACTIVITY_DONE } from './activityTexts';
import { getItemLayout, readAgentDay } from './agentDay';

// The camera's delayed move can then be reached by letting time pass, with no real wait.
beforeEach(() => void jest.useFakeTimers());
// Timers still pending are dropped before the real clock returns, so that none of them reaches
// into the next test.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

const DAY = 'POST apis/sarnet/v1/agent/tracker/fetch';
const ASHA = { userId: AGENT, name: 'Asha Nair', role: 'AGENT' };

const open = (agent: object = ASHA) => openAs('Manager', 'AgentActivityMap', agent);
/**
 * Reads the place from the sample world, so that the expected coordinates follow its data.
 */
const placeOf = (storeId: string) => {
  const { latitude, longitude } = remote.world().store(storeId).place;
  return latLng(latitude, longitude);
};
const eventsOf = (name: string) => remote.events(`AGENT_ACTIVITY_TRACKER_${name}`).map(({ data }) => data);

/**
 * The pattern finds the date label, such as "05 May 2024", whose press opens the picker.
 */
const pickDay = async (daysBack: number) => {
  await tap(/^\d\d \w{3} \d{4}$/);
  await act(async () => remote.datePicker()?.pick(new Date(Date.now() - DaysToMs(daysBack))));
};

it('shows yesterday: track, pins and visits, each in its own order of coordinates', async () => {
  await open();
  const body = remote.lastRequest(DAY)?.body;
  // The day ends at its last whole second: 86,400,000 ms less 1,000 is 86,399,000.
  expect(body).toEqual({
    userId: AGENT,
    startTime: yesterday().fromDate,
    endTime: yesterday().fromDate + 86_399_000,
  });
  const first = placeOf(STORES.lakshmi);
  expect(mapView.camera()).toEqual({ centerLatLng: first, cameraZoom: 20 });
  // The camera takes latitude first and the track longitude first, hence the swapped pair.
  expect(mapView.polylines()[0]?.lngLat).toContainEqual([first[1], first[0]]);
  expect(mapView.features().slice(0, 2)).toMatchObject([
    { latLng: first, customMarkerType: 'GROUPED' },
    { label: '2', customMarkerType: 'NUMBER' },
  ]);
  expect(mapView.markers()).toHaveLength(3);
  expect(screen.getByText('Store Visit (5)')).toBeTruthy();

  await tap('Open Chai Katta');
  expect(topRoute()?.params).toEqual({
    parentScreen: 'AgentActivityMap',
    merchantInfo: { storeId: STORES.chai, merchantId: MERCHANTS.chai },
  });
});

it('tells a shared pin, a single one and a time pin apart', async () => {
  await open();
  // The grouped pin opens the chooser, and Visit 4 from it posts the pin event with the flag. The
  // single pin posts that event without the flag, and the time pin posts only its own.
  await mapView.tap(placeOf(STORES.lakshmi));
  await tap('Visit 4');
  await mapView.tap(placeOf(STORES.chai));
  await mapView.tap(mapView.markers()[0]?.latLng ?? latLng(0, 0));
  expect(screen.queryByText('Choose a visit')).toBeNull();
  expect(eventsOf('ACTIONPIN_CLICKED').map((data) => readFlag(data, 'fromMultiVist'))).toEqual([true, false]);
  expect([eventsOf('ACTIONPIN_MULTI_CLICKED').length, eventsOf('TIME_PIN_CLICKED').length]).toEqual([1, 1]);
});

it('bears entries without a position and a grouped visit beyond the list', async () => {
  const entity = { entityType: 'STORE' };
  const location = { latitude: 12, longitude: 77 };
  // The null entry is dropped and the one without a location still counts, which makes two visits.
  remote.answer(DAY, {
    success: true,
    data: [null, { entity }, { entity, location, markerType: 'GROUPED', groupedIndexes: [2, 9] }],
  });
  await open();
  await mapView.tap(latLng(12, 77));
  // Visit 9 stands for index 8, which a list of two doesn't have, so the press must pass without
  // an error.
  await tap('Visit 9');
  expect(screen.getByText('Store Visit (2)')).toBeTruthy();
});

it('a day of fixes has a map and no visits, a day off has neither, and a failed day closes the screen', async () => {
  await open();
  await pickDay(2);
  expect([mapView.isShown(), screen.queryAllByText(NO_ACTIVITY_DONE).length]).toEqual([true, 1]);
  // Without a track there is neither a map nor the sector field over it.
  await pickDay(3);
  expect([mapView.isShown(), screen.queryByText('Select Sector...')]).toEqual([false, null]);
  remote.fail(DAY, 400, 'X', 'No such day');
  await pickDay(4);
  expect(openRouteNames().slice(1)).toEqual(['ErrorModal']);
  expect(shownErrorModal()).toMatchObject({ heading: 'Error', body: 'No such day' });
});

it('a failure after the manager has left closes nothing else', async () => {
  const held = remote.hold(DAY);
  await open();
  await act(async () => remote.pressBack());
  // The reply comes when the screen is already gone, so it must neither open an error nor close
  // the route beneath.
  await act(async () => held.answer({ success: false }, 500));
  expect(openRouteNames()).toEqual([START]);
});

it('frames a sector with its tasks and then goes to the agent, unless another sector was chosen', async () => {
  await open();
  await tap('Select Sector...');
  await tap(KORAMANGALA);
  expect(remote.lastRequest('POST apis/holvern/v1/task/list')?.body).toMatchObject({
    pageSize: '2000',
    sectorId: KORAMANGALA,
    reporteeId: AGENT,
    filters: [],
  });
  expect(mapView.features().length).toBeGreaterThan(5);
  expect(mapView.camera()).toHaveProperty('bounds');
  // Lets the delayed move run, which takes the camera from the sector's frame to the day's first
  // visit.
  await letTimePass(2000);
  expect(mapView.camera()).toMatchObject({ centerLatLng: placeOf(STORES.lakshmi) });

  // The second choice follows the first by about a second, while the first one's move to the agent
  // is still pending. In the open list the last match is the option, and the first is the field
  // itself.
  for (const sectorId of [KORAMANGALA, HSR_LAYOUT]) {
    fireEvent.press(screen.getAllByText(KORAMANGALA)[0] as never);
    await letTimePass(500);
    await act(async () => fireEvent.press(screen.getAllByText(sectorId).at(-1) as never));
    await letTimePass(500);
  }
  // This outlasts the delay of 3000 ms, so a frame that is still there proves that the pending
  // move was cancelled.
  await letTimePass(5000);
  expect(mapView.camera()).toHaveProperty('bounds');
});

it('loads anew for another agent, whose role may have no sectors on the map', async () => {
  await open();
  // Navigates to the route that is already open, so only its parameters change.
  await act(async () =>
    NavigationHelper.navigate('AgentActivityMap', { userId: TEAM_LEAD, name: 'Meera', role: 'TL' }),
  );
  expect(remote.lastRequest(DAY)?.body).toMatchObject({ userId: TEAM_LEAD });
  expect(screen.queryByText('Select Sector...')).toBeNull();
});

it.each([
  [999.5, '999.5 m'],
  [1000, '1.00 km'],
  [100_000, '100.00 km'],
  [150_500, '151 km'],
])('%s metres read %s', (metres, text) => expect(MetreInUnits(metres)).toBe(text));

// The figures come to 160 for a row and 60 more for each activity: three give 340, none 160 and
// one 220. The third row thus starts at 340 + 160 = 500, and an index past the end gets zeros.
it('a row begins where the rows before it end', () => {
  const { visits } = readAgentDay(
    [3, 0, 1].map((count) => ({ entity: { entityType: 'STORE', activities: Array(count).fill({}) } })),
  );
  expect([1, 2, 3].map((index) => getItemLayout(visits, index))).toMatchObject([
    { offset: 340, length: 160 },
    { offset: 500, length: 220 },
    { offset: 0, length: 0 },
  ]);
});
