import type { RestResult } from '../../net/types';
import { readList, readShown, readText } from '../../utils/read';

/** A sector in the agent's list or among the results of a search. */
export interface SectorSummary {
  sectorId: string;
  totalMerchants: string;
  dailyActive: string;
  monthlyActive: string;
}

export const readSectorSummary = (sector: unknown): SectorSummary => ({
  sectorId: readText(sector, 'sectorId'),
  totalMerchants: readShown(sector, 'totalNumberOfMerchantInSector'),
  dailyActive: readShown(sector, 'dailyActiveMerchant'),
  monthlyActive: readShown(sector, 'monthlyActiveMerchant'),
});

/** The ids in an answer on accessible sectors. */
export const readSectorIds = (result: RestResult): string[] =>
  readList(result.data, 'data.sectors')
    .map((sector) => readText(sector, 'sectorId'))
    .filter(Boolean);
