/*
 * Loads and searches the agents who report to one manager. The pager asks the data source for a
 * page, and the data source turns the network answer into items with a total, or into an error.
 * Typing becomes a search only after a pause, while clearing searches at once. The text of the
 * last started search is kept apart from the typed text, because the cross acts on the former.
 */
import { getErrorMsg } from '../../../errors/getErrorMsg';
import { dismissKeyboard } from '../../../host/keyboard';
import { showLongToast } from '../../../host/toast';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { wayOut } from '../../../routing/wayOut';
import type { PageAnswer } from '../../../utils/Pager';
import { Pager } from '../../../utils/Pager';
import { readList, readNumber } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { hasData } from '../../sectors/shared/actions/sectorRequest';

const SEARCH_PAUSE_MS = 300;

interface ReporteesRequest {
  reportPeriod: string;
  pageNo: number;
  pageSize: number;
  searchText: string;
}

export const AllAgentsNetworkHelper = {
  getAllAgentsList: (userId: string, body: ReporteesRequest) =>
    NetworkApiService.post(apiPath`${ServicePrefixes.SARNET}/v1/scorecard/${userId}/reportees/search`, body),
};

/**
 * An answer without data becomes an error value, and its message reaches onFailure through the
 * pager.
 */
export const AllAgentsDataSource = {
  async getAllAgentsList(userId: string, body: ReporteesRequest): Promise<PageAnswer<unknown>> {
    const result = await AllAgentsNetworkHelper.getAllAgentsList(userId, body);
    return hasData(result.data)
      ? {
          items: readList(result.data, 'data.userProfileWithWorkSummaryList'),
          total: readNumber(result.data, 'data.agentCount'),
        }
      : { error: getErrorMsg(result) };
  },
};

/** Those who report to one manager, by name. Any failure closes the screen. */
export class AllAgentsListProvider {
  readonly state = new ViewState({ typedText: '' });
  readonly pager: Pager<unknown, string>;
  /** Of the last search that was started. */
  private searchText = '';
  /**
   * Does nothing at first, so that it can be called before a timer has been set.
   */
  private stopTimer = (): void => {};

  constructor(
    private readonly life: ScreenLife,
    userId: string,
    reportPeriod: string,
  ) {
    this.pager = new Pager({
      life,
      pageSize: 15,
      fetchPage: async ({ pageNo, pageSize }, searchText) =>
        // A link may name no manager at all.
        userId
          ? AllAgentsDataSource.getAllAgentsList(userId, { reportPeriod, pageNo, pageSize, searchText })
          : { error: getErrorMsg() },
      onFailure: ({ message }) => {
        showLongToast(message);
        wayOut(life);
      },
    });
  }

  search(searchText: string): void {
    // Stored even when the text is empty, as onClear reads it to tell whether there is a search to
    // undo.
    this.searchText = searchText;
    void this.pager.load(searchText);
  }

  readonly onType = (typedText: string): void => {
    this.state.update({ typedText });
    // Each key press drops the waiting search and starts the pause again: keys at 0, 100 and 200
    // ms lead to one search, at about 500 ms.
    this.stopTimer();
    this.stopTimer = this.life.after(SEARCH_PAUSE_MS, () => this.search(typedText));
  };

  /** Without a search to clear, the cross closes the screen. */
  readonly onClear = (): void => {
    dismissKeyboard();
    // Otherwise a search still waiting for its pause would start after the clearing and filter the
    // list again.
    this.stopTimer();
    if (!this.searchText) {
      wayOut(this.life);
      return;
    }
    this.state.update({ typedText: '' });
    this.search('');
  };
}
