/*
 * Marks out square areas on the map and tells which tasks have their store inside one. The task
 * search uses the membership test for its hotspot view, and the endpoints here use it to sum up
 * the open tasks of each area. Nothing is stored with a task: membership follows from its store's
 * place at each request.
 */
import { isPointInPolygon } from 'geolib';
import { ok } from '../../answers';
import type { Service } from '../../types';
import { near } from '../../world/places';
import { HSR_LAYOUT, KORAMANGALA } from '../../world/sectors';
import type { Task } from '../../world/tasks';
import type { World } from '../../world/World';

/**
 * The corners run round the edge, since the polygon test joins them in list order; swapping two
 * would cross the sides. A reach of 450 around 0, 0 gives offsets from -450 to 450 both ways.
 */
const square = (north: number, east: number, reach: number) => [
  near(north + reach, east - reach),
  near(north + reach, east + reach),
  near(north - reach, east + reach),
  near(north - reach, east - reach),
];

const HOTSPOTS = [
  { id: 'HS-MARKET', type: 'TQ', sectorId: KORAMANGALA, geofence: square(0, 0, 450) },
  { id: 'HS-HSR-MAIN', type: 'TQ', sectorId: HSR_LAYOUT, geofence: square(-2200, 1500, 800) },
];

/**
 * An id that matches no hotspot gives false, and the store is then not looked up.
 */
export const isInHotspot = (world: World, { storeId }: Task, hotspotId: string): boolean =>
  HOTSPOTS.some(
    ({ id, geofence }) => id === hotspotId && isPointInPolygon(world.store(storeId).place, geofence),
  );

function hotspotRecord(world: World, hotspot: (typeof HOTSPOTS)[number]) {
  const open = world.tasks.filter(
    (task) => task.status === 'AVAILABLE' && isInHotspot(world, task, hotspot.id),
  );
  return {
    ...hotspot,
    stats: { totalCount: open.length, totalPoints: open.reduce((sum, { points }) => sum + points, 0) },
  };
}

export const hotspotAnswers: Service = (world) => ({
  'POST apis/holvern/v1/hotspots/accessDetails': ({ agentId }) =>
    ok({ details: [{ type: 'TQ', sectors: world.person(agentId).sectorIds }] }),
  'GET apis/holvern/v1/hotspots/:sectorId': ({ params, query }) =>
    ok(
      HOTSPOTS.filter(({ sectorId, type }) => sectorId === params.sectorId && type === query.hotspotType).map(
        (hotspot) => hotspotRecord(world, hotspot),
      ),
    ),
});
