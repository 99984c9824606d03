/*
 * Draws two separate cards of the store page that share InfoSection and ProductText: a list of
 * tappable products and a plain line of categories. Neither keeps state. A tap on a product
 * returns the whole entry, so the owner can choose what to open from fields that the row does not
 * show, such as productType.
 */
import styled from 'styled-components/native';
import { RemoteSvg } from '../../../../components/images/RemoteSvg';
import { CardTitle } from '../../../../components/layout/CardTitle';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { RightArrow } from '../../RightArrow';
import { categoryLineOf } from '../../readFields';
import { StoreDetailTexts } from '../../shared/StoreDetailTexts';
import type { StoreProductEntry } from '../storeRecords';

/**
 * The top margin makes the gap between cards, so stacked sections need no spacer of their own.
 */
const InfoSection = styled.View`
  margin-top: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

const ProductRow = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: ${Spacing.S56}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

/**
 * flex: 1 takes the width left between picture and arrow, which pushes the arrow to the right
 * edge.
 */
const ProductText = styled(Body.M().Regular)`
  flex: 1;
  margin: 0 ${Spacing.S12}px;
`;

interface StoreDetailsProductsProps {
  products: readonly StoreProductEntry[];
  onProductItemClick: (product: StoreProductEntry) => void;
}

/**
 * displayName is the React key, so it must be unique within products. An empty array still leaves
 * the card with its title.
 */
export const StoreDetailsProducts = ({ products, onProductItemClick }: StoreDetailsProductsProps) => (
  <InfoSection>
    <CardTitle title={StoreDetailTexts.MERCHANT_OVERVIEW} />
    {products.map((product) => (
      <ProductRow key={product.displayName} onPress={() => onProductItemClick(product)}>
        <RemoteSvg uri={product.imageUrl} />
        <ProductText>{product.displayName}</ProductText>
        <RightArrow />
      </ProductRow>
    ))}
  </InfoSection>
);

/** The line with the shop's categories. */
export const StoreDetailsAdditionalnfo = ({
  categories,
}: {
  categories: Record<'superCategory' | 'category' | 'subCategory', string>;
}) => {
  const { theme } = useThemeInComp();
  return (
    <InfoSection>
      <FlexRowAlignCenter>
        <SvgIcon svg={IconRegistry.Category} fill={theme.color.icon.medium} />
        <ProductText>{categoryLineOf(categories)}</ProductText>
      </FlexRowAlignCenter>
    </InfoSection>
  );
};
