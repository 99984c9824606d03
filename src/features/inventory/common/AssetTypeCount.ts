import { getObjectValue } from '../../../utils/object';
import { readList, readText } from '../../../utils/read';

/** How many devices of one type an agent holds, or has to audit. */
export interface AssetTypeCount {
  assetType: string;
  assetName: string;
  iconUrl: string;
  count?: number;
}

export const readAssetTypeCounts = (record: unknown, path: string): AssetTypeCount[] =>
  readList(record, path).map((entry) => {
    const count = getObjectValue(entry, 'count');
    return {
      assetType: readText(entry, 'assetType'),
      assetName: readText(entry, 'assetName'),
      iconUrl: readText(entry, 'iconUrl'),
      count: typeof count === 'number' ? count : undefined,
    };
  });
