import { useEffect } from 'react';
import { View } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ListFooterLoader } from '../../../components/lists/ListFooterLoader';
import { Color } from '../../../uikit/tokens/Color';
import { useObservable } from '../../../utils/useObservable';
import type { ProductOverviewParams } from './ProductOverview';
import { forOneStore, InfoRows, ProductCard, ProductOverview, useProductChoice } from './ProductOverview';
import { StoreProductDetailsProviderImpl } from './StoreProductDetailsProviderImpl';

const GroupSeparator = styled.View`
  height: 2px;
  margin-top: -1px;
  background-color: ${Color.Background.medium};
`;

/** A store's products, as the merchant data service knows them and the settings label them. */
export const StoreProductDetails = forOneStore((params: ProductOverviewParams) => {
  const choice = useProductChoice(params);
  const provider = useDataProvider((life) => new StoreProductDetailsProviderImpl(life));
  const { isLoading } = useObservable(provider.state);
  const { merchantId, storeId, selected } = choice;
  useEffect(() => void provider.readMapping(), [provider]);
  useEffect(
    () => void provider.getProductDetails(merchantId, storeId, selected.productType),
    [provider, merchantId, storeId, selected.productType],
  );

  return (
    <ProductOverview choice={choice}>
      <ProductCard icon={selected.imageUrl} title={selected.displayName}>
        {isLoading ? (
          <ListFooterLoader />
        ) : (
          provider.getSelectedProductProperties(selected).map((rows, place) => (
            // biome-ignore lint/suspicious/noArrayIndexKey: no field is sure to tell two devices apart
            <View key={place}>
              {place > 0 ? <GroupSeparator /> : null}
              <InfoRows rows={rows} />
            </View>
          ))
        )}
      </ProductCard>
    </ProductOverview>
  );
});
