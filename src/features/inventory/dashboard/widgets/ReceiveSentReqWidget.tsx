/*
 * Shows two cards with the numbers of sent and received transfer requests, each leading to its own
 * list. The provider loads both numbers in one request when the widget opens, and its state
 * decides what is drawn: a non-empty `errorText` puts a notice with a retry in place of both
 * cards.
 */
import styled from 'styled-components/native';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { KefPressable } from '../../../../uikit/touchables/KefPressable';
import { useObservable } from '../../../../utils/useObservable';
import { Padded } from '../../common/pageSpacing';
import { RowArrow } from '../../common/rowParts';
import { InventoryConstants } from '../../InventoryConstants';
import { InventoryStrings } from '../../InventoryStrings';
import { NoDataInlineErrMsg } from './NoDataInlineErrMsg';
import { ReceiveSentReqWidgetProviderImpl } from './ReceiveSentReqWidgetProviderImpl';
import { WidgetCardRow } from './WidgetSection';

/**
 * Equal flex gives the two cards the same width whatever the length of their texts.
 */
const Card = KefPressable`
  flex: 1;
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S12}px;
  border-radius: ${Spacing.S8}px;
  background-color: ${Color.Tag.bgPending};
`;

/**
 * Fills the row up to the arrow, which keeps the arrow at the right edge when the title wraps.
 */
const Title = styled(H14PrimaryBoldText)`
  flex: 1;
`;

const RecieveSentReqCard = ({
  title,
  message,
  onPress,
}: {
  title: string;
  message: string;
  onPress: () => void;
}) => (
  <Card onPress={onPress}>
    <FlexRowAlignCenter>
      <Title numberOfLines={2}>{title}</Title>
      <RowArrow />
    </FlexRowAlignCenter>
    <H12GreyText numberOfLines={2}>{message}</H12GreyText>
  </Card>
);

/** How many transfer requests wait for a decision, the agent's own and another's. */
export const ReceiveSentReqWidget = () => {
  const provider = useDataProvider((life) => new ReceiveSentReqWidgetProviderImpl(life));
  const { receivedCount, sentCount, errorText } = useObservable(provider.state);
  // `REQUESTS_PENDING` is appended straight to a number, so 3 and a text of " pending" give "3
  // pending". Any space between them has to be part of the string.
  const { REQUEST_SENT, REQUEST_RECEIVED, REQUESTS_PENDING } = InventoryStrings.TRANSFER_INVENTORY;
  useOnOpen(provider.getPendingRequest);

  // Both counts start at 0, so the cards read 0 until the first answer. During a retry the notice
  // stays, because the provider clears `errorText` only when an answer succeeds.
  return (
    <Padded>
      {errorText ? (
        <NoDataInlineErrMsg errorText={errorText} retry={provider.getPendingRequest} />
      ) : (
        <WidgetCardRow>
          <RecieveSentReqCard
            title={REQUEST_SENT}
            message={sentCount + REQUESTS_PENDING}
            onPress={() => provider.navigateToSentRequestDetails(InventoryConstants.SENT_REQUESTS)}
          />
          <RecieveSentReqCard
            title={REQUEST_RECEIVED}
            message={receivedCount + REQUESTS_PENDING}
            onPress={() => provider.navigateToRecieveRequestDetails(InventoryConstants.RECEIVED_REQUESTS)}
          />
        </WidgetCardRow>
      )}
    </Padded>
  );
};
