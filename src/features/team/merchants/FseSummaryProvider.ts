/*
 * Holds the state of an agent's merchant summary and decides which merchants its pager loads. The
 * chosen filters live in the app store, and loadMerchants copies them into the view state before
 * each query, so pills and rows agree. The flagged mode and the stats belong to this provider
 * alone. Whoever changes a filter or the mode must do so before calling loadMerchants, which reads
 * both afresh.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { AppStore } from '../../../store/AppStore';
import type { UnknownRecord } from '../../../utils/object';
import type { Pager } from '../../../utils/Pager';
import { readRecord } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { hasData } from '../../sectors/shared/actions/sectorRequest';
import { openListedStore, readMerchantItem } from '../../sectors/shared/merchantRow/merchantItem';
import {
  getFseStats,
  loadSelectedDurationFilter,
  loadSelectedReportTypeFilter,
} from '../agentDetails/fseDetailsActions';
import type { FseMerchantsQuery } from './fseMerchantsPager';
import { fseMerchantsPager } from './fseMerchantsPager';

/**
 * These names are at once fields of the stored filter, fields of the view state and keys of the
 * screen's sheets, so renaming one touches all three.
 */
export type SummaryFilter = 'duration' | 'reportType';

interface SummaryState extends Record<SummaryFilter, string> {
  /** The flagged merchants are shown in place of the filtered ones. */
  isFlagged: boolean;
  /** This agent's own: the stored counts may be those of another screen's agent. */
  fseStats: UnknownRecord;
  /**
   * Undefined while no sheet is open.
   */
  openSheet?: SummaryFilter;
}

export class FseSummaryProvider {
  /**
   * Starts from the stored filter, so a choice made earlier is already on the pills at the first
   * draw.
   */
  readonly state = new ViewState<SummaryState>({
    ...AppStore.getState().fseDetails.filter,
    isFlagged: false,
    fseStats: {},
  });
  readonly pager: Pager<unknown, FseMerchantsQuery>;

  constructor(
    private readonly life: ScreenLife,
    private readonly agentId: string | undefined,
  ) {
    this.pager = fseMerchantsPager(life);
  }

  onMount(): void {
    postBulkEvent(AnalyticsEvents.AGENT_SUMMARY_SCREEN, { openedFor: this.agentId });
  }

  /**
   * The two requests run side by side; slow or failed stats do not hold up the merchants.
   */
  load(): void {
    void this.loadStats();
    this.loadMerchants();
  }

  /**
   * An arrow field, because the screen passes it on as a bare callback.
   */
  readonly showFlagged = (): void => {
    this.state.update({ isFlagged: true });
    this.loadMerchants();
  };

  applyFilter(filter: SummaryFilter, key: string): void {
    const isDuration = filter === 'duration';
    // The store comes first: loadMerchants reads the filter back from it. With reportType R
    // stored, applying duration D asks for status [R] and reportsPeriod D.
    AppStore.dispatch(isDuration ? loadSelectedDurationFilter(key) : loadSelectedReportTypeFilter(key));
    this.state.update({ openSheet: undefined, isFlagged: false });
    this.loadMerchants();
    postBulkEvent(
      isDuration ? AnalyticsEvents.DURATION_FILTER_SELECTED : AnalyticsEvents.REPORT_FILTER_SELECTED,
      {
        source: AnalyticsEvents.FSE_DETAILS_SCREEN,
        filters: JSON.stringify(key),
      },
    );
  }

  openStore(index: number): void {
    // Reads the pager's items at the time of the press; the index must come from that same list.
    const { items } = this.pager.state.value;
    postBulkEvent(AnalyticsEvents.STORE_REVIEW_SELECTED, { MID: readMerchantItem(items[index]).merchantId });
    AppStore.dispatch(openListedStore(items, index));
  }

  private async loadStats(): Promise<void> {
    if (!this.agentId) return;
    // Taken before the request and asked after it, so that the answer to an older load does not
    // overwrite a newer one.
    const isNewest = this.life.newest('stats');
    const result = await AppStore.dispatch(getFseStats(this.agentId, isNewest));
    // An answer without data leaves the earlier counts on screen.
    if (isNewest() && hasData(result?.data))
      this.state.update({ fseStats: readRecord(result?.data, 'data') });
  }

  private loadMerchants(): void {
    const { agentId } = this;
    const { duration, reportType } = AppStore.getState().fseDetails.filter;
    this.state.update({ duration, reportType });
    // Flagged merchants are asked for by verification status alone; otherwise the type, the report
    // type as a list of one, and the period narrow the query.
    void this.pager.load(
      this.state.value.isFlagged
        ? { agentId, verificationStatus: AppConstants.FLAGGED }
        : { agentId, type: 'BOTH', status: [reportType], reportsPeriod: duration },
    );
  }
}
