/*
 * Draws the lower part of the asset list: a strip of counts by state above a paged list of
 * devices. It keeps no state of its own: the list state comes in through props, and loading goes
 * back through the actions, whose results arrive as new props.
 */
import { View } from 'react-native';
import { GenericList } from '../../../../components/lists/GenericList';
import { HorizontalScrollWrapper } from '../../../../components/lists/HorizontalScrollWrapper';
import { Color } from '../../../../uikit/tokens/Color';
import { readText } from '../../../../utils/read';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { retryOnScroll } from '../../common/rowParts';
import { StateTag } from '../../common/StateTag';
import { InventoryStrings } from '../../InventoryStrings';
import { InventoryItemRow } from './InventoryItemRow';
import type { AssetListState, InventoryListActions } from './InventoryListActions';

interface AssetListBodyProps extends AssetListState {
  assetType: string;
  actions: InventoryListActions;
}

const StateChips = ({ stateCounts }: Pick<AssetListState, 'stateCounts'>) => (
  <View>
    <HorizontalScrollWrapper
      contentContainerStyle={{ gap: 8, paddingHorizontal: 16, paddingVertical: 8 }}
      body={Object.entries(stateCounts).map(([state, count]) => (
        <StateTag key={state} state={state} text={`${state}:${count}`} color={Color.Text.dark} />
      ))}
    />
  </View>
);

/** The counts by state and the devices of the chosen type. */
export const AssetListBody = ({
  page,
  types,
  devices,
  stateCounts,
  assetType,
  actions,
}: AssetListBodyProps) => {
  // No devices means that no page has brought rows yet. This splits the failures: the first page's
  // takes over the whole body, a later one leaves the rows standing and is tried again on
  // scrolling.
  const isFirstPage = devices.length === 0;
  const handleLoadMore = () => void actions.handleLoadMore(assetType);

  // The retry runs the first-page action because handleLoadMore returns at once while the list is
  // empty.
  if (isFirstPage && page.isError) {
    return (
      <InventoryNotice
        message={page.message || InventoryStrings.DEFAULT_ERROR_MSG}
        retryBtn={() => actions.getSelectAssetList.execute({ assetType })}
      />
    );
  }
  if (types.length === 0) return null;

  // The index in the row key keeps two devices apart whose masked ids are equal.
  return (
    <>
      <StateChips stateCounts={stateCounts} />
      <GenericList
        {...retryOnScroll(() => page.isError && handleLoadMore())}
        data={devices}
        keyExtractor={(device, index) => `${readText(device, 'maskedAssetId')}-${index}`}
        renderItem={({ item }) => <InventoryItemRow device={item} />}
        showLoader={page.isLoading && isFirstPage}
        enablePagination
        showPaginationLoader={page.isLoading}
        fetchNextPageData={handleLoadMore}
        onEndReachedThreshold={0.7}
        ListEmptyComponent={<InventoryNotice message={InventoryStrings.AUDIT_INVENTORY.NO_DEVICES} />}
      />
    </>
  );
};
