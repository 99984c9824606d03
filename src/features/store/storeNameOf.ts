import type { RootState } from '../../store/rootReducer';
import { readText } from '../../utils/read';

/** The name of this store, if it is the one that the application holds: the slice outlives a change of merchant. */
export const storeNameOf = ({ storeDetails }: RootState, storeId: string): string =>
  readText(storeDetails, 'storeDetails.storeId') === storeId
    ? readText(storeDetails, 'storeDetails.displayName')
    : '';
