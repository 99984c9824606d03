/*
 * Makes up the track of an agent's day, computed afresh for each request with no stored state. The
 * requested start time decides what kind of day it is; a day with a track is a row of stops 35
 * minutes apart, with plain position fixes around the store visits. Each stop is then given its
 * time and its distance from the one before.
 */
import dayjs from 'dayjs';
import { getDistance } from 'geolib';
import { field, numberField, ok } from '../../answers';
import type { Service } from '../../types';
import { near, type Place } from '../../world/places';
import { STORES } from '../../world/sampleMerchants';
import type { World } from '../../world/World';

const MINUTE = 60_000;

/** The first store is visited twice. */
const ROUND = [STORES.lakshmi, STORES.chai, STORES.balaji, STORES.lakshmi, STORES.noor];

const fixAt = (place: Place) => ({ place, entity: { entityType: 'GPS_TRACKING' } });

function visit(world: World, storeId: string, index: number, time: number) {
  const { name, merchantId, place } = world.store(storeId);
  // Positions counted from 1 at which this store occurs in the round. The store visited twice gets
  // [1, 4] on both visits and is marked as grouped; a store with a single position gets no marker
  // type.
  const groupedIndexes = ROUND.flatMap((other, at) => (other === storeId ? at + 1 : []));
  // Visits show one, two or three activities in turn, five minutes apart: index 0 has the check-in
  // alone, index 2 has all three, index 3 starts over with one.
  const activities = [
    { displayText: 'Check-in', status: 'Verified' },
    { displayText: 'Check the QR code at the counter', status: 'STARTED' },
    { displayText: 'Deploy a speaker', status: 'COMPLETED' },
  ]
    .slice(0, 1 + (index % 3))
    .map((activity, step) => ({ ...activity, eventTimestamp: time + step * 5 * MINUTE }));
  return {
    place,
    index: index + 1,
    ...(groupedIndexes.length > 1 && { markerType: 'GROUPED', groupedIndexes }),
    entity: { entityType: 'STORE', store: { id: storeId, name }, merchant: { id: merchantId }, activities },
  };
}

/** Counted back from today, in turns of three: a day of visits (yesterday), a day of fixes only, a day off. */
function dayOf(world: World, startTime: number) {
  const kind = dayjs().startOf('day').diff(startTime, 'day') % 3;
  if (kind === 0) return [];
  // Step 0 is nine hours after the start time. Step 2 is 70 minutes later, so 10:10 for a day that
  // starts at midnight.
  const timeOf = (step: number) => startTime + (9 * 60 + step * 35) * MINUTE;
  // Two fixes precede the visits in `stops`, hence `index + 2`: it makes a visit's activities
  // begin at the timestamp that its stop gets below. Another fix in front would need a larger
  // offset.
  const visits =
    kind === 1 ? ROUND.map((storeId, index) => visit(world, storeId, index, timeOf(index + 2))) : [];
  const stops = [fixAt(near(-60, -70)), fixAt(near(4, -16)), ...visits, fixAt(near(70, 10))];
  // The first stop has no predecessor and is measured against itself, which gives 0.
  return stops.map(({ place, ...entry }, step) => ({
    ...entry,
    startTimestamp: timeOf(step),
    location: { ...place, distInMtsFromPrevLoc: getDistance(stops[step - 1]?.place ?? place, place) },
  }));
}

export const agentTrackerAnswers: Service = (world) => ({
  'POST apis/sarnet/v1/agent/tracker/fetch': (request) =>
    ok(
      world.person(field(request, 'userId')).status === 'ACTIVE'
        ? dayOf(world, numberField(request, 'startTime', 0))
        : [],
    ),
});
