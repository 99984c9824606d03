/*
 * Turns the raw tracker entries of one day into the shapes that the map and the visit list draw.
 * Every entry is first read into a typed record, and the track, the pins and the visits are then
 * derived from those records in the order received. The row lengths at the end let the list
 * estimate where a visit lies before its row is measured.
 */
import type { MapFeature, MapMarker } from '../../../components/map/mapContent';
import { imageUrl } from '../../../constants/deploymentSettings';
import type { LatLng, LngLat } from '../../../utils/coordinates';
import { readLatLng, toLngLat } from '../../../utils/coordinates';
import { getObjectValue } from '../../../utils/object';
import { readList, readNumber, readShown, readText } from '../../../utils/read';
import { storeVisitDateFormatter } from '../../tasks/shared/taskDates';

export interface VisitActivity {
  displayText: string;
  eventTimestamp: number;
  status: string;
}

/** A visit to a store, or a fix of the agent's phone. */
export interface AgentTrackerEntry {
  /**
   * 'STORE' makes an entry a visit and 'GPS_TRACKING' a time pin; an entry of another type adds
   * only its position to the track.
   */
  entityType: string;
  place?: LatLng;
  /** Metres from the entry before. */
  distance: number;
  /**
   * Already formatted for display, and used as the pin's title.
   */
  time: string;
  /** The number on its pin. */
  index: string;
  isGrouped: boolean;
  /** The visits that share its pin, counted from 1. */
  groupedIndexes?: number[];
  storeId: string;
  storeName: string;
  merchantId: string;
  activities: VisitActivity[];
}

/** One day as the map and its list draw it. Entries without a position are listed, but not drawn. */
export interface AgentDay {
  track: LngLat[];
  timePins: MapMarker[];
  visitFeatures: MapFeature[];
  visits: AgentTrackerEntry[];
}

/**
 * Reads untyped data field by field. The shared numbers are kept only for a grouped entry that
 * holds an array, and members that are not integers are dropped: [1, '2', 3] becomes [1, 3].
 */
const readEntry = (entry: unknown): AgentTrackerEntry => {
  const isGrouped = readText(entry, 'markerType') === 'GROUPED';
  const grouped = getObjectValue(entry, 'groupedIndexes');
  return {
    entityType: readText(entry, 'entity.entityType'),
    place: readLatLng([
      getObjectValue(entry, 'location.latitude'),
      getObjectValue(entry, 'location.longitude'),
    ]),
    distance: readNumber(entry, 'location.distInMtsFromPrevLoc'),
    time: storeVisitDateFormatter(readNumber(entry, 'startTimestamp')),
    index: readShown(entry, 'index'),
    isGrouped,
    groupedIndexes: isGrouped && Array.isArray(grouped) ? grouped.filter(Number.isInteger) : undefined,
    storeId: readText(entry, 'entity.store.id'),
    storeName: readText(entry, 'entity.store.name'),
    merchantId: readText(entry, 'entity.merchant.id'),
    activities: readList(entry, 'entity.activities').map((activity) => ({
      displayText: readText(activity, 'displayText'),
      eventTimestamp: readNumber(activity, 'eventTimestamp'),
      status: readText(activity, 'status'),
    })),
  };
};

export const readAgentDay = (data: readonly unknown[]): AgentDay => {
  const entries = data.map(readEntry);
  const visits = entries.filter(({ entityType }) => entityType === 'STORE');
  const icon = imageUrl('/images/zub/map/last-visit.png');
  // Returning an empty array inside flatMap leaves out an entry without a place, while visits
  // keeps it. An index into visitFeatures may therefore differ from one into visits.
  return {
    visits,
    track: entries.flatMap(({ place }) => (place ? [toLngLat(place)] : [])),
    timePins: entries.flatMap(({ entityType, place, time }) =>
      entityType === 'GPS_TRACKING' && place ? { latLng: place, icon, title: time } : [],
    ),
    visitFeatures: visits.flatMap(({ place, index, time, isGrouped }): MapFeature[] =>
      place
        ? [{ latLng: place, label: index, title: time, customMarkerType: isGrouped ? 'GROUPED' : 'NUMBER' }]
        : [],
    ),
  };
};

/** With type of the usual size; larger type makes a row longer. */
export const visitRowLength = ({ activities }: AgentTrackerEntry): number => 160 + 60 * activities.length;

/**
 * Adds up the usual lengths of the rows before the index. With one and two activities in the first
 * two visits, index 2 starts at 220 + 280 = 500. An index without a visit gives zeros.
 */
export const getItemLayout = (visits: readonly AgentTrackerEntry[], index: number) => {
  const visit = visits[index];
  return visit
    ? {
        index,
        length: visitRowLength(visit),
        offset: visits.slice(0, index).reduce((sum, earlier) => sum + visitRowLength(earlier), 0),
      }
    : { index, length: 0, offset: 0 };
};
