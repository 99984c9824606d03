/*
 * Fetches a token and hands the view the ticket site's address with the token at its end. Each
 * attempt first resets the view to loading without an error, so the same method serves the first
 * load and a retry.
 */
import { encodeValue } from '../../../net/apiPath';
import { NetworkConstants } from '../../../net/NetworkConstants';
import { readText } from '../../../utils/read';
import { HelpDeskDataSource } from '../helpDesk/HelpDeskDataSource';
import { HelpDeskTexts } from '../helpDesk/HelpDeskTexts';

export interface TicketsError {
  showError: boolean;
  errMsg: string;
}

export interface TicketsView {
  loading: (isLoading: boolean) => void;
  error: (error: TicketsError) => void;
  ticketUrl: (url: string) => void;
}

export const NO_ERROR: TicketsError = { showError: false, errMsg: '' };

/** Signs the agent in to the ticket site. */
export class ViewTicketsProviderImpl {
  constructor(private readonly view: TicketsView) {}

  clearState(): void {
    this.view.loading(true);
    this.view.error(NO_ERROR);
  }

  async getTicketUrl(): Promise<void> {
    this.clearState();
    try {
      const token = await HelpDeskDataSource.getTicketToken();
      if (!token) {
        // The error has no message on purpose: readText then yields nothing and the default text
        // is shown.
        throw new Error();
      }
      this.view.ticketUrl(NetworkConstants.TICKETS_URL + encodeValue(token));
    } catch (error) {
      this.view.error({
        showError: true,
        errMsg: readText(error, 'message') || HelpDeskTexts.DEFAULT_ERROR,
      });
    }
    // Comes last on both paths, so the address or the error is already set when the loader goes.
    this.view.loading(false);
  }
}
