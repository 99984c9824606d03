import type { ComponentType, ReactNode } from 'react';
import { useState } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { RemoteSvg } from '../../../components/images/RemoteSvg';
import { TitledPage } from '../../../components/layout/TitledPage';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { CSpace } from '../../../uikit/layout/CSpace';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { StoreProductEntry } from '../details/storeRecords';
import { readProduct, readProducts } from '../details/storeRecords';
import { ListCard } from '../ListCard';
import { entityIdOf, readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import type { DynamicAttribute } from '../summary/dynamicAttributes';
import { InfoRow } from '../summary/SummaryRow';

const Strip = styled.ScrollView.attrs(({ theme }) => ({
  horizontal: true,
  showsHorizontalScrollIndicator: false,
  contentContainerStyle: { gap: theme.n8, padding: theme.n12 },
}))`
  flex-grow: 0;
  flex-shrink: 0;
  background-color: ${Color.Background.lite};
`;

const Tile = styled(DebouncedTouchable)<{ $isSelected: boolean }>`
  width: ${Spacing.S80}px;
  min-height: ${Spacing.S80}px;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S4}px;
  border-width: 1px;
  border-radius: ${Spacing.S8}px;
  border-color: ${({ $isSelected }) => ($isSelected ? Color.Main.secondary : Color.Separator.lite)};
  background-color: ${({ $isSelected }) => ($isSelected ? Color.Background.secondaryTint : Color.Background.lite)};
`;

const TileText = styled(Body.S().Regular)`
  text-align: center;
`;

const SectionTitle = styled(Body.M().Bold)`
  flex: 1;
  margin-left: ${Spacing.S8}px;
`;

export const ProductCard = ({
  icon,
  title,
  children,
}: {
  icon: string;
  title: string;
  children: ReactNode;
}) => (
  <ListCard>
    <FlexRowAlignCenter>
      <RemoteSvg uri={icon} />
      <SectionTitle role="heading">{title}</SectionTitle>
    </FlexRowAlignCenter>
    {children}
  </ListCard>
);

export const InfoRows = ({ rows }: { rows: readonly DynamicAttribute[] }) =>
  rows.map((row) => <InfoRow key={`${row.field}/${row.displayName}`} {...row} />);

export interface ProductOverviewParams {
  merchantId?: unknown;
  storeId?: unknown;
  products?: unknown;
  /** The one that shows first. */
  selectedProduct?: unknown;
}

/** Which of a store's products is open. */
export const useProductChoice = (params: ProductOverviewParams) => {
  const ids = readStoreIds(params);
  const [selected, setSelected] = useState(() => readProduct(params.selectedProduct));
  const select = (product: StoreProductEntry) => {
    setSelected(product);
    const { displayName, productType } = product;
    postBulkEvent(AnalyticsEvents.STORE_DETAILS_PRODUCT_TAB_CLICK, { displayName, productType, ...ids });
  };
  return { ...ids, products: readProducts(params.products), selected, select };
};

interface ProductOverviewProps {
  choice: ReturnType<typeof useProductChoice>;
  children: ReactNode;
}

/** A strip of the store's products, over the cards of the selected one. */
export const ProductOverview = ({
  choice: { products, selected, select },
  children,
}: ProductOverviewProps) => (
  <TitledPage title={StoreDetailTexts.MERCHANT_OVERVIEW} hasCards>
    {products.length > 0 ? (
      <Strip>
        {products.map((product) => {
          const isSelected = product.displayName === selected.displayName;
          return (
            <Tile
              key={product.displayName}
              $isSelected={isSelected}
              aria-selected={isSelected}
              onPress={() => select(product)}
            >
              <RemoteSvg uri={product.imageUrl} />
              <TileText numberOfLines={2}>{product.displayName}</TileText>
            </Tile>
          );
        })}
      </Strip>
    ) : null}
    <ScrollView>
      {children}
      <CSpace V={ScaledSizes.n16} />
    </ScrollView>
  </TitledPage>
);

/** A link can turn an open page to another store: it then starts afresh, without the last store's cards. */
export const forOneStore =
  (Products: ComponentType<ProductOverviewParams>) => (params: ProductOverviewParams) => (
    <Products key={entityIdOf(readStoreIds(params))} {...params} />
  );
