import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import { Pager } from '../../../utils/Pager';
import { readMerchantPage } from '../../sectors/shared/actions/sectorRequest';
import { clearFseMerchants, getFseMerchants } from '../agentDetails/fseDetailsActions';

/** What all pages of one list of merchants are asked with. */
export interface FseMerchantsQuery {
  agentId?: string;
  type?: 'BOTH';
  status?: string[];
  reportsPeriod?: string;
  verificationStatus?: string;
}

/** Screens above each other share the stored list, so each one draws the rows that its own pager has read. */
export const fseMerchantsPager = (life: ScreenLife) =>
  new Pager<unknown, FseMerchantsQuery>({
    life,
    pageSize: 10,
    fetchPage: async ({ pageNo, pageSize, isWanted }, query) => {
      if (pageNo === 1) AppStore.dispatch(clearFseMerchants());
      const body = { ...query, pageNo, pageSize, sortOn: 'lastServiceAt' };
      return readMerchantPage(await AppStore.dispatch(getFseMerchants(body, undefined, isWanted)));
    },
    // The empty view alone would read as a fact.
    onFailure: ({ message }) => showLongToast(message),
  });
