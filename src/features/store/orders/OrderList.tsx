/*
 * Lists the device orders placed for a store, one card for each, and loads further pages as the
 * agent scrolls. The store's ids are read from `entityMeta` and handed to the provider, which is
 * itself the pager; its state supplies rows and failure. A failure shows an error picture with the
 * message, and an empty answer a note that nothing was ordered. The provider opens its own modal
 * on a failure, independently of what is drawn here.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { CardTitle } from '../../../components/layout/CardTitle';
import { TitledPage } from '../../../components/layout/TitledPage';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { usePagedList } from '../../../components/lists/usePagedList';
import { ImageComponent } from '../../../uikit/images/KefImage';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Body } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getObjectValue } from '../../../utils/object';
import { useObservable } from '../../../utils/useObservable';
import { CardNote, CardSeparator, ListCard } from '../ListCard';
import { readStoreIds } from '../shared/StoreDetailsNetworkHelper';
import { StoreDetailTexts } from '../shared/StoreDetailTexts';
import { LIST_ERROR_IMAGE } from '../TicketOrderConstants';
import { OrderListProviderImpl } from './OrderListProviderImpl';
import type { OrderCard } from './orderCards';

const ORDER_LIST_ERROR_SCREEN_CONSTANTS = {
  ERROR_TITLE: 'No orders placed',
  DEFAULT_ERROR: 'We are unable to fetch orders for this store right now. Try again in some time.',
};

/**
 * The keys are the variants a card can have. A new variant in `OrderCard` needs an entry here, or
 * the lookup in `StatusComponent` no longer compiles.
 */
const STATUS_COLORS = {
  Neutral: { background: Color.Background.mediumLite, text: Color.Main.medium },
  Pending: { background: Color.Tag.bgPending, text: Color.Tag.alert },
  Success: { background: Color.Background.primaryTint, text: Color.Tag.success },
  Error: { background: Color.Tag.bgError, text: Color.Tag.error },
  Warning: { background: Color.Tag.bgPending, text: Color.Text.tagBrown },
};

/**
 * The `$` prefix keeps the variant out of the props passed on to the native text. The width limit
 * leaves room for the title beside a long status.
 */
const StatusComponent = styled(Body.XS().Bold)<{ $variant: OrderCard['variant'] }>`
  max-width: 42%;
  padding: ${Spacing.S4}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  text-align: center;
  color: ${({ $variant }) => STATUS_COLORS[$variant].text};
  background-color: ${({ $variant }) => STATUS_COLORS[$variant].background};
`;

const TopRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S8}px;
`;

/**
 * Defined outside the component, so the list gets the same function at each render and has no
 * cause to redraw its rows for it.
 */
const renderOrderCard = ({ item: order }: { item: OrderCard }) => (
  <ListCard>
    <TopRow>
      <ImageComponent url={order.productImageUrl} width={40} height={40} />
      <Flex1>
        <CardTitle title={order.productType} subTitle={order.fulfillmentId} />
      </Flex1>
      <StatusComponent $variant={order.variant}>{order.status}</StatusComponent>
    </TopRow>
    {order.unitUpdatedAt ? (
      <>
        <CardSeparator />
        <CardNote>{` Last Updated At: ${order.unitUpdatedAt}`}</CardNote>
      </>
    ) : null}
  </ListCard>
);

interface OrderListProps {
  /** Holds the store's ids as `storeData`. */
  entityMeta?: unknown;
}

export const OrderList = ({ entityMeta }: OrderListProps) => {
  // The ids are taken out one by one so that the effect below can depend on them: a new
  // `entityMeta` object with the same id strings doesn't load the list again.
  const { merchantId, storeId } = readStoreIds(getObjectValue(entityMeta, 'storeData'));
  const orders = useDataProvider((life) => new OrderListProviderImpl(life));
  const { failure } = useObservable(orders.state);
  const list = usePagedList(orders);
  // Unlike the merchant list, this one doesn't wait for a gesture, so a first page that doesn't
  // fill the screen may fetch the next at once.
  const paging = useEndReached(orders.loadMore, list.data);
  useEffect(() => void orders.load({ merchantId, storeId }), [orders, merchantId, storeId]);

  const { ERROR_TITLE, DEFAULT_ERROR } = ORDER_LIST_ERROR_SCREEN_CONSTANTS;
  // Three cases share the empty area. A failure with a message shows the error picture; one with
  // an empty message shows neither picture, leaving the matter to the provider's modal; no failure
  // at all shows "No orders placed". The threshold of 0.5 asks for the next page when the end is
  // within half a screen of the visible part.
  return (
    <TitledPage title={StoreDetailTexts.ORDERS_PLACED}>
      <GenericList
        {...list}
        {...paging}
        showError={Boolean(failure?.message)}
        ErrorComponent={
          <ErrorComponent
            errorImage={LIST_ERROR_IMAGE}
            errorText={DEFAULT_ERROR}
            extraMsg={failure?.message}
          />
        }
        ListEmptyComponent={
          failure ? null : <ErrorComponent errorImage={LIST_ERROR_IMAGE} errorText={ERROR_TITLE} />
        }
        renderItem={renderOrderCard}
        onEndReachedThreshold={0.5}
      />
    </TitledPage>
  );
};
