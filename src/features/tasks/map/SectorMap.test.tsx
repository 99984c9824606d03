/*
 * Drives the sector map through a fake map view and a scripted backend, and checks markers, cards,
 * requests and toasts. Markers and cards come from two endpoints: the list gives the markers, and
 * the search gives the cards for the task ids it is sent. The cases fail, hold or change one of
 * the two to see how the map and the card strip get on without it. Time has to pass between steps,
 * since cards follow the markers that the map reports as visible.
 */
import { act } from '@testing-library/react-native';
import { near } from '../../../../dev/backend/world/places';
import { HSR_LAYOUT, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { mapView } from '../../../../test/mapView';
import { openRouteNames, START } from '../../../../test/renderScreen';
import { letTimePass, pressBack, settle, tap, topRoute } from '../../../../test/steps';
import {
  bodies,
  listedTasks,
  navigate,
  open,
  reachEnd,
  shows,
  TASK_API,
  withTaskScreens,
} from '../../../../test/tasks';
import { LocationHelper } from '../../../device/LocationHelper';
import { latLng } from '../../../utils/coordinates';
import { getObjectValue } from '../../../utils/object';
import { readNumber } from '../../../utils/read';
import { defaultTaskFilter } from '../data/taskFilters';

withTaskScreens();

const MARKERS = `${TASK_API}/list`;

/**
 * Gives each index its own spot: 500 steps north, then one step east. Index 1234 becomes 234 north
 * and 2 east.
 */
const place = (index: number) => {
  const { latitude, longitude } = near(index % 500, Math.floor(index / 500));
  return latLng(latitude, longitude);
};

/** So many tasks, T0 and on, each at a place of its own. */
const serve = (count: number) => {
  const taskDetails = Array.from({ length: count }, (_, index) => ({
    geometry: { coordinates: place(index) },
    properties: { task_instance_id: `T${index}`, points: 5 },
  }));
  remote.answer(MARKERS, { success: true, data: { taskDetails } });
  // Echoes the ids of the request, so the cards match whatever batch was asked for.
  remote.answerWith(`${TASK_API}/search`, ({ body }) => {
    const taskList = idsOf(body).map((taskInstanceId) => ({
      taskInstanceId,
      description: `Task ${taskInstanceId}`,
    }));
    return { status: 200, body: { success: true, data: { taskList } } };
  });
};

/**
 * A filter carries either a list of values or a single value. Both come out as a flat list, so
 * "T20" gives ["T20"].
 */
const idsOf = (body: unknown) =>
  [getObjectValue(body, 'filters[0].values') ?? getObjectValue(body, 'filters[0].value')].flat();

const openMap = async (params = {}) => {
  await open('MapView', {
    requestType: 'DISCOVERY_VIEW',
    sectorList: [HSR_LAYOUT, KORAMANGALA],
    filters: defaultTaskFilter,
    ...params,
  });
  await letTimePass(500);
};

it('shows the sector that the agent stands in, with 2,000 tasks in the map’s own layer and 15 as cards', async () => {
  serve(2000);
  await openMap();
  // The sector list starts with HSR_LAYOUT, so a request for KORAMANGALA proves that the agent's
  // position decided.
  expect(bodies('list')).toMatchObject([
    { pageNo: 1, pageSize: '2000', sectorId: KORAMANGALA, taskSearchRequestType: 'DISCOVERY_VIEW' },
  ]);
  expect(mapView.polygons()).toHaveLength(1);
  expect(mapView.features()).toHaveLength(2000);
  expect(shows('Tasks Here (15)')).toBe(true);
});

it('reads cards that could not be read when the agent is back', async () => {
  serve(5);
  // The markers still load; the count of 0 comes from the cards alone.
  remote.fail(`${TASK_API}/search`);
  await openMap();
  expect(shows('Tasks Here (0)')).toBe(true);
  serve(5);
  await navigate('HelpOptions');
  await pressBack();
  expect(shows('Tasks Here (5)')).toBe(true);
});

it('fetches the cards in batches, and a tapped marker’s card only once', async () => {
  serve(40);
  await openMap();
  // T20 lies beyond the first batch of 15, so its card has to be fetched by itself, and it joins
  // the end of the strip.
  await mapView.tap(place(20));
  await letTimePass(200);
  expect(listedTasks().at(-1)?.taskInstanceId).toBe('T20');
  // Three scrolls lead to two more batches, of 15 and 10.
  for (let scroll = 0; scroll < 3; scroll += 1) await reachEnd();
  expect(bodies('search').map((body) => [readNumber(body, 'pageNo'), idsOf(body).length])).toEqual([
    [1, 15],
    [1, 1],
    [1, 15],
    [1, 10],
  ]);
  expect(shows('Tasks Here (40)')).toBe(true);
});

// A number and a numeric text are both reported as a number. Without points the field is left out
// of the event.
it.each([
  [5, 5],
  ['5', 5],
  [undefined, undefined],
])('reports a tapped marker with %p points', async (points, taskPoint) => {
  const marker = { geometry: { coordinates: place(0) }, properties: { task_instance_id: 'T0', points } };
  remote.answer(MARKERS, { success: true, data: { taskDetails: [marker] } });
  await openMap();
  await mapView.tap(place(0));
  const events = remote.events('MAP_SARNET_MAPMARKER_CLICKED');
  expect(events.map(({ data }) => getObjectValue(data, 'taskPoint'))).toEqual([taskPoint]);
});

it('drops the cards of an area that the agent has left', async () => {
  serve(3);
  // The cards of the first view are still on their way when the map moves off. Their late answer
  // must not bring T0 into the strip.
  const slow = remote.hold(`${TASK_API}/search`);
  await openMap();
  await mapView.moveTo(latLng(20, 70));
  slow.answer({ success: true, data: { taskList: [{ taskInstanceId: 'T0' }] } });
  await settle();
  expect(shows('Tasks Here (0)')).toBe(true);
});

it('moves to a tapped sector, whose failed markers leave neither a loader nor the last sector’s tasks', async () => {
  serve(3);
  await openMap();
  // No sector lies here, so the tap brings a toast and the current sector stays.
  await mapView.tap(latLng(20, 70));
  await settle();
  expect(remote.toasts()).toEqual(['You do not have access to any sectors at the selected location']);
  remote.fail(MARKERS);
  const { latitude, longitude } = near(-2200, 1500);
  // This tap lies in HSR_LAYOUT, whose marker request fails. The second toast is for that failure.
  await mapView.tap(latLng(latitude, longitude));
  await letTimePass(500);
  expect([HSR_LAYOUT, 'Tasks Here (0)'].every(shows)).toBe(true);
  expect(mapView.features()).toEqual([]);
  expect(remote.toasts()).toHaveLength(2);
});

it('lists the whole sector after a change of the filters, and fetches the cards anew on a return', async () => {
  serve(3);
  await openMap();
  // Moves the markers out of view first. That two cards show after the filter change proves that
  // the strip then lists the sector and not the view.
  await mapView.moveTo(latLng(20, 70));
  serve(2);
  await tap('Filters');
  await tap('Approved');
  await tap('APPLY');
  await letTimePass(500);
  expect(bodies('list').at(-1)).toMatchObject({
    filters: [{ filters: [{ value: 'VERIFICATION_SUCCESS' }] }],
  });
  expect(shows('Tasks Here (2)')).toBe(true);

  const before = bodies('search').length;
  await tap('Task T1');
  expect(topRoute()).toMatchObject({
    name: 'TaskList',
    params: { parentScreen: 'MapView', taskViewType: 'DISCOVERY_VIEW' },
  });
  // A new object counts as a change of isRefresh, however equal it looks. One request with both
  // ids must follow.
  await navigate('MapView', { isRefresh: {} });
  expect(bodies('search').slice(before).map(idsOf)).toEqual([['T0', 'T1']]);
});

it('centres on an agent who stands in no sector', async () => {
  await openMap();
  // Moves the agent, not the map; the button has to pick up the new position.
  remote.moveTo(20, 70);
  await tap('My location');
  await letTimePass(500);
  expect(mapView.camera()).toMatchObject({ centerLatLng: [20, 70] });
  expect(shows(/^Tasks Here/)).toBe(true);
});

// OK in the dialog leaves the screen, and no markers may have been requested before that.
it('sends an agent without sectors back', async () => {
  await openMap({ sectorList: [] });
  await tap('OK');
  expect(openRouteNames()).toEqual([START]);
  expect(bodies('list')).toEqual([]);
});

it('loads the tasks of a sector that was chosen before the first fix', async () => {
  serve(3);
  const { enableLocation } = LocationHelper;
  // Makes the first request for a location finish without a fix, while its callback is kept for
  // later.
  const fix = jest.spyOn(LocationHelper, 'enableLocation').mockResolvedValueOnce();
  await openMap();
  const onFix = fix.mock.calls[0]?.[0];
  fix.mockRestore();
  // The first tap opens the drop-down by its current value, the second picks from it. Without a
  // location no tasks are loaded yet.
  await tap(HSR_LAYOUT);
  await tap(KORAMANGALA);
  // Delivers the fix through the original method. It leads to the sector that is already chosen,
  // whose tasks must be loaded all the same.
  await act(() => enableLocation.call(LocationHelper, onFix));
  await settle();
  await settle();

  expect(shows('Tasks Here (3)')).toBe(true);
});
