import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { GenericList } from '../../../components/lists/GenericList';
import { ButtonTypes } from '../../../uikit/buttons/Button';
import { CSpace } from '../../../uikit/layout/CSpace';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { ErrorComponent } from '../../../uikit/status/ErrorComponent';
import { Body, Heading } from '../../../uikit/text/textStyles';
import { Color } from '../../../uikit/tokens/Color';
import { ScaledSizes } from '../../../uikit/tokens/ScaledSizes';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { CardNote, CardSeparator, ListCard } from '../ListCard';
import { LIST_ERROR_IMAGE } from '../TicketOrderConstants';
import type { MerchantTicket } from './MerchantTicketProviderImpl';
import { MerchantTicketProviderImpl, MerchantTicketTexts } from './MerchantTicketProviderImpl';

const T = MerchantTicketTexts;

const TopRow = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  gap: ${Spacing.S8}px;
`;

const CategoryTag = styled(Body.S().Bold)`
  flex-shrink: 1;
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S4}px;
  color: ${Color.Text.medium};
  background-color: ${Color.Background.mediumLite};
`;

const Title = styled(Heading.H5().Bold)`
  margin: ${Spacing.S12}px 0 ${Spacing.S8}px;
`;

const { Regular: StatusLine, Bold: StatusText } = Body.M();

const MerchantTickets = ({ listData: ticket }: { listData: MerchantTicket }) => (
  <ListCard>
    <TopRow>
      <CategoryTag numberOfLines={1}>{ticket.category}</CategoryTag>
      {ticket.createdAt ? <CardNote numberOfLines={1}>{T.CREATED_ON + ticket.createdAt}</CardNote> : null}
    </TopRow>
    <Title numberOfLines={1}>{`${ticket.subject}(#${ticket.ticketId})`}</Title>
    <StatusLine>
      {T.STATUS}
      <StatusText>{ticket.status}</StatusText>
    </StatusLine>
    {ticket.updatedAt ? (
      <>
        <CardSeparator />
        <CardNote numberOfLines={1}>{T.UPDATED_AT + ticket.updatedAt}</CardNote>
      </>
    ) : null}
  </ListCard>
);

interface MerchantTicketsProps {
  merchantId?: unknown;
}

/** The help-desk tickets that a merchant has raised. */
export const MerchantTicketsContainer = (params: MerchantTicketsProps) => {
  const merchantId = readText(params, 'merchantId');
  const provider = useDataProvider((life) => new MerchantTicketProviderImpl(life));
  const { isLoading, tickets, errMsg } = useObservable(provider.state);
  useEffect(() => void provider.getMerchantTickets(merchantId), [provider, merchantId]);

  return (
    <TitledPage title={T.TICKETS_TITLE} hasCards>
      <GenericList
        data={tickets}
        showLoader={isLoading}
        renderItem={({ item }) => <MerchantTickets listData={item} />}
        ListFooterComponent={tickets.length > 0 ? <CSpace V={ScaledSizes.n16} /> : null}
        ListEmptyComponent={
          <ErrorComponent
            errorImage={LIST_ERROR_IMAGE}
            errorText={T.ERROR_TITLE}
            extraMsg={errMsg || T.NO_TICKETS}
            buttonText={errMsg ? T.RETRY : null}
            buttonType={ButtonTypes.primary}
            buttonWidth={ScaledSizes.n96}
            onRetry={() => void provider.getMerchantTickets(merchantId)}
          />
        }
      />
    </TitledPage>
  );
};
