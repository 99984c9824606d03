import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { getObjectValue } from '../../../utils/object';
import { readList, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { formatTime, isSuccess } from '../readFields';
import { StoreDetailsDataSource } from '../shared/StoreDetailsNetworkHelper';
import { TicketOrderConstants } from '../TicketOrderConstants';

export const MerchantTicketTexts = Object.freeze({
  TICKETS_TITLE: 'Tickets',
  ERROR_TITLE: 'Tickets Not Available',
  DEFAULT_ERROR: 'We are unable to fetch tickets for this store right now. Try again in some time.',
  NO_TICKETS: 'There are no tickets for this store right now.',
  CREATED_ON: 'Created on ',
  UPDATED_AT: 'Last Updated At: ',
  STATUS: 'Status: ',
  RETRY: 'RETRY',
});

const { PAGE_NO, PAGE_SIZE, DATE_FORMAT_Do_MMM_YYYY, DATE_FORMAT_Do_MMM_YYYY_TIME } = TicketOrderConstants;

const readTicket = (ticket: unknown) => ({
  ticketId: readShown(ticket, 'ticketId'),
  subject: readText(ticket, 'subject'),
  category: readText(ticket, 'category'),
  status: readText(ticket, 'status'),
  createdAt: formatTime(getObjectValue(ticket, 'createdAt'), DATE_FORMAT_Do_MMM_YYYY),
  updatedAt: formatTime(getObjectValue(ticket, 'updatedAt'), DATE_FORMAT_Do_MMM_YYYY_TIME),
});

export type MerchantTicket = ReturnType<typeof readTicket>;

export class MerchantTicketProviderImpl {
  readonly state = new ViewState({ isLoading: true, tickets: [] as MerchantTicket[], errMsg: '' });

  constructor(private readonly life: ScreenLife) {}

  async getMerchantTickets(merchantId: string): Promise<void> {
    const isNewest = this.life.newest();
    this.state.update({ isLoading: true });
    const result = await StoreDetailsDataSource.getMerchantTickets({
      merchantId,
      pageNo: PAGE_NO,
      pageSize: PAGE_SIZE,
    });
    if (!isNewest()) return;
    if (isSuccess(result)) {
      const tickets = readList(result.data, 'data.tickets').map(readTicket);
      this.state.set({ isLoading: false, tickets, errMsg: '' });
      postEvent(AnalyticsEvents.FETCH_MERCHANT_TICKETS_SUCESS, {
        bulk: false,
        eventData: { totalTickets: tickets.length },
      });
    } else {
      this.state.set({
        isLoading: false,
        tickets: [],
        errMsg: getErrorMsg(result, MerchantTicketTexts.DEFAULT_ERROR),
      });
      postEvent(AnalyticsEvents.FETCH_MERCHANT_TICKETS_ERROR, { bulk: false, eventData: {} });
    }
  }
}
