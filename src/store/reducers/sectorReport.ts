/*
 * Holds the sector report: its filters, the sector's fence and the merchants found. Each action
 * touches its own fields, so filters, fence and merchants can change independently.
 */
import { isEmptyArray } from '../../utils/object';
import { ACTION_TYPE } from '../ACTION_TYPE';
import { createSliceReducer } from '../createSliceReducer';

interface SectorReportState {
  filterOptions: unknown[];
  selectedFilters: Readonly<Record<string, string | readonly string[]>>;
  /** Corners of the sector's fence. */
  vertices: unknown[];
  merchantsList: unknown[];
  sectorId?: string;
  total: number;
}

const initialState: SectorReportState = {
  filterOptions: [],
  selectedFilters: {},
  vertices: [],
  merchantsList: [],
  sectorId: undefined,
  total: 0,
};

export const filterReducer = createSliceReducer(initialState, {
  [ACTION_TYPE.LOAD_SECTOR_FILTER_OPTIONS]: 'filterOptions',
  [ACTION_TYPE.LOAD_SECTOR_VERTICES]: 'vertices',
  [ACTION_TYPE.CLEAR_SECTOR_VERTICES]: () => ({ vertices: [] }),
  [ACTION_TYPE.LOAD_SELECTED_SECTOR_FILTERS]: 'selectedFilters',
  // The options stay loaded; just the choices made from them are dropped.
  [ACTION_TYPE.CLEAR_SELECTED_SECTOR_FILTERS]: () => ({ selectedFilters: {} }),
  [ACTION_TYPE.LOAD_SECTOR_ID]: 'sectorId',
  // The caller sends the pages so far with the new one.
  [ACTION_TYPE.LOAD_SECTOR_MERCHANTS]: ({
    total = 0,
    merchantsList,
  }: {
    /**
     * Used when the list has rows: an undefined total counts as 0, while with an empty list the
     * total is 0 whatever was sent, and the filters and vertices remain.
     */
    total?: number;
    merchantsList?: unknown[];
  }) => (isEmptyArray(merchantsList) ? { total: 0, merchantsList: [] } : { total, merchantsList }),
});
