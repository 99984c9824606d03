import { memo, type ReactNode, type Ref } from 'react';
import { FlatList, type FlatListProps, RefreshControl, View } from 'react-native';
import { Loader } from '../../uikit/status/Loader';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { ListFooterLoader } from './ListFooterLoader';

/** Besides its own, any property of the platform's list, which then replaces what this list sets by itself. */
export interface GenericListProps<Item> extends Omit<FlatListProps<Item>, 'data' | 'keyExtractor'> {
  data?: ArrayLike<Item> | null;
  /** Without a key, an item is known by its place. */
  keyExtractor?: (item: Item, index: number) => string | number | null | undefined;
  showLoader?: boolean;
  showError?: boolean;
  ErrorComponent?: ReactNode;
  enablePagination?: boolean;
  fetchNextPageData?: () => void;
  showPaginationLoader?: boolean;
  PaginationLoaderComponent?: ReactNode;
  onPullToRefresh?: () => void;
  showRefreshLoader?: boolean;
  ref?: Ref<FlatList<Item>>;
}

const GenericListBase = <Item,>({
  data,
  keyExtractor,
  contentContainerStyle,
  showLoader = false,
  showError = false,
  ErrorComponent,
  enablePagination = false,
  fetchNextPageData,
  showPaginationLoader = false,
  PaginationLoaderComponent,
  onPullToRefresh,
  showRefreshLoader = false,
  onRefresh = onPullToRefresh,
  refreshing = showRefreshLoader,
  ...listProps
}: GenericListProps<Item>) => {
  const { theme } = useThemeInComp();
  if (showError && ErrorComponent) {
    return <View style={{ flex: 1 }}>{ErrorComponent}</View>;
  }
  if (showLoader) {
    return (
      <View style={{ flex: 1 }}>
        <Loader />
      </View>
    );
  }
  return (
    <>
      <FlatList
        data={data}
        keyExtractor={(item, index) => String(keyExtractor?.(item, index) || index)}
        contentContainerStyle={[contentContainerStyle, { flexGrow: 1 }]}
        // Otherwise the first tap on a search result only puts the keyboard away.
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        showsVerticalScrollIndicator={false}
        onEndReached={enablePagination && fetchNextPageData ? () => fetchNextPageData() : undefined}
        refreshControl={
          onRefresh ? (
            <RefreshControl
              refreshing={refreshing ?? false}
              onRefresh={onRefresh}
              colors={[theme.color.main.secondary]}
            />
          ) : undefined
        }
        {...listProps}
      />
      {enablePagination && showPaginationLoader ? (PaginationLoaderComponent ?? <ListFooterLoader />) : null}
    </>
  );
};

/** The app's list: an error view, a loader or the items, with paging and pull-to-refresh. */
// memo forgets that the component is generic.
export const GenericList = memo(GenericListBase) as typeof GenericListBase;
