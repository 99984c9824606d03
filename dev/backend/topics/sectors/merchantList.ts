/*
 * Keeps a service record for each active store and builds the filtered, paged merchant list from
 * these records. Records are made when first asked for, with sample values that depend on the
 * store's position, and are then kept by store id so that changes to them last. A listing picks
 * the records by sector or by agent, narrows them by the filters of the request, turns them into
 * rows and cuts out one page.
 */
import dayjs from 'dayjs';
import { getDistance } from 'geolib';
import { readList, readNumber, readRecord } from '../../../../src/utils/read';
import { field, numberField, ok, textField } from '../../answers';
import type { ServerAnswer, ServerRequest } from '../../types';
import type { Store } from '../../world/merchants';
import { HOME } from '../../world/places';
import { state, type World } from '../../world/World';

const DAY = 86_400_000;

/** How a store does, and what came of the last visit to it. */
export interface StoreService {
  /**
   * Links the record to its store; name, place and merchant are looked up in the world when a row
   * is built.
   */
  storeId: string;
  lastServiceAt: number;
  status: 'PENDING' | 'APPROVED' | 'REJECTED';
  isFlagged: boolean;
  /** Until somebody checks in. */
  isDue: boolean;
  tag: string;
  lastTwoWeeksTransaction: number;
  lastSevenDaysTransaction: number;
}

/**
 * Starts over at the end of the list: with seven values, index 7 gives the first again. The list
 * must not be empty, since the cast would hide the undefined that results.
 */
const inTurn = <Value>(values: readonly Value[], index: number) => values[index % values.length] as Value;

const servicesOf = state(() => new Map<string, StoreService>());

/** One record for each active store, those that were signed up meanwhile included; change them in place. */
export const storeServicesOf = (world: World): StoreService[] =>
  world.stores
    .filter(({ merchantId }) => world.merchant(merchantId).stage === 'ACTIVE')
    .map(({ storeId }, index) => {
      // The position among the active stores matters just for a new record. Index 5, for example,
      // was serviced 9 days ago, is "REJECTED", flagged because 5 % 4 is 1, and "SILVER". An
      // existing record keeps its values even if its position shifts.
      const service = servicesOf(world).get(storeId) ?? {
        storeId,
        lastServiceAt: Date.now() - inTurn([0, 0, 0, 0, 1, 9, 35], index) * DAY,
        status: inTurn(['PENDING', 'PENDING', 'APPROVED', 'PENDING', 'PENDING', 'REJECTED'] as const, index),
        isFlagged: index % 4 === 1,
        isDue: index < 26,
        tag: inTurn(['GOLD', 'SILVER', 'BRONZE', 'SILVER'], index),
        lastTwoWeeksTransaction: 40 + (index % 5) * 20,
        lastSevenDaysTransaction: 50 + (index % 7) * 10,
      };
      // Without this the next call would make a new record, and a change in place would be lost.
      servicesOf(world).set(storeId, service);
      return service;
    });

/** The stores of the agent's sectors. */
export const servicedBy = (world: World, agentId: unknown): StoreService[] =>
  storeServicesOf(world).filter(({ storeId }) =>
    world.person(agentId).sectorIds.includes(world.store(storeId).sectorId),
  );

export const servicesIn = (world: World, sectorId: unknown): StoreService[] =>
  storeServicesOf(world).filter(({ storeId }) => world.store(storeId).sectorId === sectorId);

/**
 * Compares calendar units, not spans of hours: "YESTERDAY" means the previous date, "LAST_MONTH"
 * the whole previous month. No period lets any time pass, and a period that is not named here is
 * treated as today.
 */
export function isInPeriod(time: number, period: unknown): boolean {
  const unit = period === 'THIS_MONTH' || period === 'LAST_MONTH' ? 'month' : 'day';
  const back = period === 'YESTERDAY' || period === 'LAST_MONTH' ? 1 : 0;
  return !period || dayjs(time).isSame(dayjs().subtract(back, unit), unit);
}

/**
 * Coordinates that the request lacks are replaced by those of `HOME`, so a row still gets a
 * distance.
 */
const metresTo = ({ place }: Store, request: ServerRequest): number => {
  const agent = readRecord(request.body, 'location.pointLocation.currentLocation');
  return getDistance(place, {
    latitude: readNumber(agent, 'latitude', HOME.latitude),
    longitude: readNumber(agent, 'longitude', HOME.longitude),
  });
};

export function merchantRow(world: World, request: ServerRequest, service: StoreService) {
  // `isDue` is taken out so that it does not slip into `profile`, which is left with the tag and
  // the two transaction figures.
  const { storeId, lastServiceAt, status, isFlagged, isDue: _isDue, ...profile } = service;
  const store = world.store(storeId);
  const { merchantId, ownerName, phoneNumber, createdAt } = world.merchant(store.merchantId);
  return {
    storeId,
    merchantId,
    storeName: store.name,
    location: { lat: store.place.latitude, lon: store.place.longitude },
    distance: metresTo(store, request),
    merchant: { merchantId, name: ownerName, phoneNumber },
    profile,
    status,
    verificationStatus: isFlagged ? 'FLAGGED' : 'VERIFIED',
    lastServiceAt,
    createdAt,
  };
}

/**
 * Pages count from 1: page 3 with 10 rows starts at index 20. A page past the end is empty, not an
 * error.
 */
export function pageOf<Row>(request: ServerRequest, rows: Row[]): Row[] {
  const pageSize = numberField(request, 'pageSize', 10);
  const start = (numberField(request, 'pageNo', 1) - 1) * pageSize;
  return rows.slice(start, start + pageSize);
}

/**
 * The conditions are joined, and each one passes when its filter is absent. "now-7d" asks for
 * stores whose last service is more than seven days ago, so one visited 9 days back passes and one
 * visited yesterday does not.
 */
function passesListingFilters({ isDue, lastServiceAt, tag }: StoreService, request: ServerRequest): boolean {
  const since = field(request, 'lastServiceAt');
  const tags = readList(request.body, 'tags');
  return (
    (since !== 'due' || isDue) &&
    (since !== 'now-7d' || lastServiceAt < Date.now() - 7 * DAY) &&
    (tags.length === 0 || tags.includes(tag))
  );
}

/** A sector's stores; without a sector an agent's, by default those of the one who asks. */
export function listMerchants(world: World, request: ServerRequest): ServerAnswer {
  // Only a sector that is absent altogether leads to the agent's stores; the comparison is with
  // undefined.
  const sectorId = field(request, 'sectorId');
  const statuses = readList(request.body, 'status');
  const services =
    sectorId === undefined
      ? servicedBy(world, textField(request, 'agentId') || request.agentId)
      : servicesIn(world, sectorId);
  // An empty list of statuses means no restriction. "FLAGGED" is the one verification status that
  // narrows the list; with another value flagged and unflagged stores both stay.
  const rows = services
    .filter(({ status }) => statuses.length === 0 || statuses.includes(status))
    .filter(({ isFlagged }) => isFlagged || field(request, 'verificationStatus') !== 'FLAGGED')
    .filter(({ lastServiceAt }) => isInPeriod(lastServiceAt, field(request, 'reportsPeriod')))
    .filter((service) => passesListingFilters(service, request))
    .map((service) => merchantRow(world, request, service));
  // `total` counts the rows that passed the filters, before the page is cut, so it can exceed the
  // length of `response`.
  return ok({ total: rows.length, response: pageOf(request, rows) });
}
