/*
 * Lists the merchants behind one scorecard period, page by page. The pager loads them,
 * usePagedList turns its state into list props, and useEndReached asks for more as the end comes
 * near. The period from the params sets both the query and the title. A press opens a store from
 * the listed ones, and a scan button opens the embedded scanner over the page.
 */
import { useEffect, useState } from 'react';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { EmptyState } from '../../../components/lists/EmptyState';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { usePagedList } from '../../../components/lists/usePagedList';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch } from '../../../store/storeHooks';
import { readText } from '../../../utils/read';
import { EmbeddedScanner, ScanButton } from '../../sectors/shared/EmbeddedScanner';
import { openListedStore } from '../../sectors/shared/merchantRow/merchantItem';
import { clearFseMerchants } from '../agentDetails/fseDetailsActions';
import { fseMerchantsPager } from './fseMerchantsPager';
import { MerchantListItem, storeKey } from './MerchantListItem';

/**
 * Comes with the navigation and is read through readText, so a missing period is allowed for.
 */
export interface BdeMerchantListParams {
  /** The key of the scorecard's period. */
  selectedFilter?: string;
}

/** The merchants behind a period of the scorecard. */
export const BdeMerchantList = (params: BdeMerchantListParams) => {
  const dispatch = useAppDispatch();
  // The pager factory itself serves as the builder, which receives the screen's life.
  const pager = useDataProvider(fseMerchantsPager);
  const list = usePagedList(pager);
  const paging = useEndReached(pager.loadMore, list.data);
  const [isScannerOpen, setScannerOpen] = useState(false);
  // A missing or empty filter becomes undefined, so the query names no period and the title falls
  // back to the general one.
  const reportsPeriod = readText(params, 'selectedFilter') || undefined;

  // Loads on mount and again when the period changes on an open screen. No agentId is sent here,
  // unlike the query in FseSummaryProvider.
  useEffect(() => void pager.load({ type: 'BOTH', reportsPeriod }), [pager, reportsPeriod]);

  // A press hands over the whole list with the index, not just the one item, along with this
  // screen's route name. The index therefore has to refer to the very list.data that is drawn.
  return (
    <TitledPage
      title={reportsPeriod === AppConstants.TODAY ? 'Today' : AppConstants.MERCHANT_LIST}
      isClipped
      rightComponent={<ScanButton onPress={() => setScannerOpen(true)} />}
      onBack={(life) => {
        // The stored merchants are cleared before leaving, while this screen's dispatch is still
        // at hand.
        dispatch(clearFseMerchants());
        wayOut(life);
      }}
    >
      <GenericList
        {...list}
        {...paging}
        keyExtractor={storeKey}
        contentContainerStyle={{ paddingVertical: 4 }}
        ListEmptyComponent={
          <EmptyState url={AppConstants.IMAGE_URL.NO_MERCHANT} text={AppConstants.NO_MERCHANTS_AVAILABLE} />
        }
        renderItem={({ item, index }) => (
          <MerchantListItem
            item={item}
            onPress={() => dispatch(openListedStore(list.data, index, ROUTERS.BdeMerchantList))}
          />
        )}
      />
      <EmbeddedScanner isOpen={isScannerOpen} setOpen={setScannerOpen} />
    </TitledPage>
  );
};
