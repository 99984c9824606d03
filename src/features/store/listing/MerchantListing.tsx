/*
 * Shows the stores of the chosen sector as a paged list with a count, a filter panel and a search
 * button. The provider owns the loading, the pager and the navigation, while this component only
 * draws its state and passes gestures on. Filter choices and the total come from the app store,
 * but the rows come from the pager, which collects the pages. The start effect first loads the
 * filter options, and the rows follow once those have arrived.
 */
import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { FilterList } from '../../../components/filter/FilterList';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { usePagedList } from '../../../components/lists/usePagedList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { usePressGuard } from '../../../uikit/touchables/usePressGuard';
import { useObservable } from '../../../utils/useObservable';
import { openListedStore } from '../../sectors/shared/merchantRow/merchantItem';
import { ServiceMerchantRow } from '../../sectors/shared/merchantRow/ServiceMerchantRow';
import { useScrollBackToRow } from '../../sectors/shared/merchantRow/useScrollBackToRow';
import { EmptyListText, NoMerchants } from '../search/SearchResults';
import { clearSelectedFilters } from './listingActions';
import { MerchantListingProvider, readFilterGroups } from './MerchantListingProvider';

const { IMAGE_URL, NO_SERVICE_MERCHANT } = AppConstants;

const FilterBar = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  min-height: 52px;
  padding: 0 ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const Count = Body.M().Bold;

const Rows = styled.View`
  flex: 1;
  background-color: ${Color.Background.tertiaryTint};
`;

const Welcome = styled(Heading.H3().Bold)`
  text-align: center;
`;

/**
 * An error text brings the retry button; an empty string means that the sector simply has no
 * stores to show, so a greeting appears instead.
 */
const EmptyListing = ({ error, onRetry }: { error: string; onRetry: () => void }) => (
  <NoMerchants picture={IMAGE_URL.NO_SERVICE_MERCHANT}>
    {error ? (
      <>
        <EmptyListText role="alert">{error}</EmptyListText>
        <Button type={ButtonTypes.primary} text={AppConstants.RETRY_AGAIN} onPress={onRetry} />
      </>
    ) : (
      <>
        <Welcome>{NO_SERVICE_MERCHANT.NO_SERVICE_MERCHANT_HEADER}</Welcome>
        <EmptyListText>{NO_SERVICE_MERCHANT.NO_SERVICE_MERCHANT_HEADER1}</EmptyListText>
      </>
    )}
  </NoMerchants>
);

/** The stores of the chosen sector, from which the agent picks the next one to visit. */
export const MerchantListing = () => {
  const dispatch = useAppDispatch();
  const { theme } = useThemeInComp();
  const provider = useDataProvider((life) => new MerchantListingProvider(life, dispatch));
  // Two kinds of failure are tracked apart: `optionsError` stops the list before a page is
  // requested, while the pager's `failure` comes from the pages themselves.
  const { isLoadingOptions, optionsError, showFilters } = useObservable(provider.state);
  const { failure } = useObservable(provider.pager.state);
  const list = usePagedList(provider.pager);
  // A short first page can report its end straight after layout. Waiting for a gesture keeps that
  // from pulling in further pages which the agent hasn't scrolled for.
  const paging = useEndReached(provider.pager.loadMore, list.data, { waitsForGesture: true });
  const { filterOptions, selectedFilters } = useAppSelector((state) => state.filter);
  // The total lives in the app store and is written only by a page that holds stores. With 25
  // stores the count therefore stays at 25 when page 2 fails.
  const total = useAppSelector((state) => state.merchantsServiceList.total);
  const scrollBack = useScrollBackToRow<unknown>();
  const openSearch = usePressGuard(provider.openSearch);

  // The start is an effect and not part of the rendering, as it dispatches actions and sends a
  // request.
  useEffect(() => provider.start(), [provider]);
  // The hardware back button takes the same path as the arrow in the bar, so the filters are
  // cleared either way.
  useOnTopBackHandler(provider.goBack);

  // The index refers to `list.data` as drawn, so both calls must use the same array. The row is
  // remembered before the store opens, so that the list can return to it afterwards.
  const openStore = (index: number) => {
    scrollBack.remember(index);
    dispatch(openListedStore(list.data, index, ROUTERS.MerchantListing));
  };
  // The loader replaces the filter bar as well as the rows, so no filter can be changed while the
  // options or the first page are loading. Once it is gone, a failure of the options forces the
  // count to 0, since a total from an earlier load may still be in the store. That failure also
  // takes precedence over the pager's message in the empty list. The list's props are spread in
  // order, so a prop found in two of the spreads is taken from the later one.
  return (
    <Page>
      <RootAppBar
        title="Merchant List"
        hideClose
        onBackPress={provider.goBack}
        rightComponent={
          <IconButton
            label="Search"
            svg={IconRegistry.Search}
            color={theme.color.icon.lite}
            onPress={openSearch}
          />
        }
      />
      {isLoadingOptions || list.showLoader ? (
        <Loader />
      ) : (
        <>
          <FilterBar>
            <Count>{`${optionsError ? 0 : total} Merchant(s)`}</Count>
            <View>
              <FilterList
                routeName={AppConstants.FILTER_HEADER_TEXT}
                filters={readFilterGroups(filterOptions)}
                selectedFilters={selectedFilters}
                isCategoryMultiSelectEnabled
                showFilters={showFilters}
                disabled={filterOptions.length === 0}
                openFilterList={() => provider.state.update({ showFilters: true })}
                onClose={() => provider.state.update({ showFilters: false })}
                didSelectFilter={provider.applyFilters}
                clearAllSelectedFilters={() => dispatch(clearSelectedFilters())}
              />
            </View>
          </FilterBar>
          <Rows>
            <GenericList
              {...list}
              {...paging}
              {...scrollBack.listProps}
              renderItem={({ item, index }) => (
                <ServiceMerchantRow item={item} onPress={() => openStore(index)} />
              )}
              ListEmptyComponent={
                <EmptyListing error={optionsError || (failure?.message ?? '')} onRetry={provider.refresh} />
              }
              onPullToRefresh={provider.refresh}
            />
          </Rows>
        </>
      )}
    </Page>
  );
};
