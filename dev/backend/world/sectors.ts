import { isPointInPolygon } from 'geolib';
import { near, type Place } from './places';

export interface Sector {
  sectorId: string;
  name: string;
  /** The corners in their order; the first is not repeated at the end. */
  outline: Place[];
}

/** Where the phone is at first, with most of the shops. */
export const KORAMANGALA = 'BLRKOR05';
export const HSR_LAYOUT = 'BLRHSR02';
/** Has no shops, and is not one of the agent's. */
export const INDIRANAGAR = 'BLRIND01';

export const sampleSectors = (): Sector[] => [
  {
    sectorId: KORAMANGALA,
    name: 'Koramangala',
    outline: [near(1500, -1100), near(1500, 1200), near(200, 1700), near(-1200, 1500), near(-1200, -1400)],
  },
  {
    sectorId: HSR_LAYOUT,
    name: 'HSR Layout',
    outline: [near(-1200, 0), near(-1200, 2800), near(-3300, 3000), near(-3500, 300)],
  },
  {
    sectorId: INDIRANAGAR,
    name: 'Indiranagar',
    outline: [near(5200, 800), near(5200, 2900), near(3200, 2700), near(3000, 900)],
  },
];

export const sectorAt = (sectors: Sector[], place: Place): Sector | undefined =>
  sectors.find(({ outline }) => isPointInPolygon(place, outline));
