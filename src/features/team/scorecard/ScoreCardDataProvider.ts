/*
 * Loads the report periods and then, for one chosen period, two lists of figures into a single
 * observable state. The first period is loaded as soon as the periods arrive, and a later choice
 * takes the same path through loadPeriod. That step clears the old figures before both kinds are
 * requested. Each answer fills only its own list, and answers for a period left behind are
 * dropped.
 */
import { postBulkEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { toastFailure } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readFlag, readList, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';
import { readDateValue } from '../../sectors/shared/merchantRow/merchantItem';
import type { FilterChoice } from '../shared/RadioFilter';
import type { ScorecardKind } from './ScoreCardNetworkHelper';
import { ScoreCardDataSource, ScorecardType } from './ScoreCardNetworkHelper';
import { ScorecardTexts } from './ScorecardTexts';

export interface ScorecardCategory {
  categoryName: string;
  categoryIcon: string;
  categoryValues: { key: string; displayText: string; value: string }[];
}

/** A list is absent while its answer is out. */
interface ScorecardState extends Partial<Record<ScorecardKind, ScorecardCategory[]>> {
  /**
   * Ends with the first of the two answers, so one list may still be absent when this is false.
   */
  isLoading: boolean;
  periods: FilterChoice[];
  period: string;
  lastUpdatedAt?: number | string;
}

const readChoice = (choice: unknown): FilterChoice => ({
  key: readText(choice, 'key'),
  displayText: readText(choice, 'displayText'),
});

/**
 * Values go through readShown so that a count of 0 is displayed as "0".
 */
const readCategory = (category: unknown): ScorecardCategory => ({
  categoryName: readText(category, 'categoryName'),
  categoryIcon: readText(category, 'categoryIcon'),
  categoryValues: readList(category, 'categoryValues').map((row) => ({
    ...readChoice(row),
    value: readShown(row, 'value'),
  })),
});

/** A user's own and their team's figures, always both of the one period that is chosen. */
export class ScoreCardDataProvider {
  readonly state = new ViewState<ScorecardState>({ isLoading: true, periods: [], period: '' });

  /**
   * The user is asked for through a function at each load, so a provider that lives on sees the
   * current id.
   */
  constructor(
    private readonly life: ScreenLife,
    private readonly getUserId: () => string,
  ) {}

  /** Without periods there is nothing to show, and the loader stays. */
  async getReportFilters(): Promise<void> {
    const result = await ScoreCardDataSource.getReportFilters();
    // The screen can close during the request; then neither the state nor a toast may follow.
    if (!this.life.isOpen) return;
    if (!readFlag(result.data, 'success')) return toastFailure(result);
    const periods = readList(result.data, 'data').map(readChoice);
    this.state.update({ periods });
    if (periods[0]) this.loadPeriod(periods[0].key);
  }

  changeFilter(toReportsPeriod: string): void {
    // Must be read before loadPeriod, which overwrites the period at once; the event would
    // otherwise name the new period twice.
    const fromReportsPeriod = this.state.value.period;
    this.loadPeriod(toReportsPeriod);
    postBulkEvent(AnalyticsEvents.SCORECARD_DURATION_FILTER_CHANGE, { fromReportsPeriod, toReportsPeriod });
  }

  private loadPeriod(period: string): void {
    // One check serves both requests of this load. Taking one per request would make the second
    // outdate the first.
    const isNewest = this.life.newest('period');
    // A link may name no agent at all.
    const hasUser = this.getUserId() !== '';
    // Undefined means still on its way, an empty list means nothing to show.
    const figures = hasUser ? undefined : [];
    this.state.update({
      period,
      isLoading: hasUser,
      AS_EXECUTIONER: figures,
      AGGREGATED: figures,
      lastUpdatedAt: undefined,
    });
    if (!hasUser) return;
    for (const scorecardType of Object.values(ScorecardType))
      void this.getScoreCard(period, scorecardType, isNewest);
  }

  private async getScoreCard(
    reportsPeriod: string,
    scorecardType: ScorecardKind,
    isNewest: () => boolean,
  ): Promise<void> {
    const result = await ScoreCardDataSource.getScoreCard(this.getUserId(), { reportsPeriod, scorecardType });
    // Stands before the success test, so an outdated failure raises no toast either.
    if (!isNewest()) return;
    if (readFlag(result.data, 'success')) {
      this.state.update({
        [scorecardType]: readList(result.data, 'data.scorecardBucketedResponseList').map(readCategory),
        lastUpdatedAt: readDateValue(result.data, 'data.lastUpdatedAt'),
      });
    } else {
      // The empty list ends the wait of this tab alone; the other kind's figures stay.
      this.state.update({ [scorecardType]: [] });
      toastFailure(result, ScorecardTexts.YOUR_SCORECARD_ERROR);
    }
    this.state.update({ isLoading: false });
  }
}
