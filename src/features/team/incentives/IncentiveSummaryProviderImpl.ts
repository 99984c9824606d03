/*
 * Fetches the user's incentives and turns them into months that are ready to show. The request's
 * outcome is published through the state, either as months or as an error message, and an
 * analytics event goes with it. The readers flatten the raw answer into texts and flags, so the
 * view never touches the answer itself.
 */
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { getErrorMsg } from '../../../errors/getErrorMsg';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';
import { readFlag, readList, readShown, readText } from '../../../utils/read';
import { ViewState } from '../../../utils/ViewState';

export const IncentiveTexts = Object.freeze({
  INCENTIVE_TITLE: 'My Incentives',
  ERROR_TITLE: 'Incentive Not Available',
  DEFAULT_ERROR: 'We are unable to fetch your incentives right now. Please try again in some time.',
  ACTIVITY_COUNT: 'Activity Count',
  INCENTIVE_BREAKUP: 'Incentive Breakup',
  TOTAL_EARNED_INCETIVES: 'Total Incentives Earned',
  SEMICOLON: ': ',
  RETRY: 'RETRY',
} as const);

export const IncentiveNetworkHelper = {
  getIncentiveSummary: () => NetworkApiService.get(`${ServicePrefixes.SARNET}/v1/user/incentive`),
};

/**
 * Adds no step of its own: answers arrive here unconverted, and the provider does the reading.
 */
export const InncentiveDataSource = IncentiveNetworkHelper;

const readRow = (row: unknown) => ({
  field: readText(row, 'field'),
  value: readShown(row, 'value'),
  bold: readFlag(row, 'bold'),
});

/**
 * Blanks "0" and "0.00" alike, and an empty text stays empty as Number('') is 0. A text such as
 * "₹1950" gives NaN, which is not 0, and passes unchanged.
 */
const unlessZero = (amount: string): string => (Number(amount) === 0 ? '' : amount);

/** Amounts and dates are shown as they are sent. */
const readMonth = (month: unknown) => ({
  month: readText(month, 'month'),
  period: [readShown(month, 'startDate'), readShown(month, 'endDate')].filter(Boolean).join(' - '),
  totalIncentiveEarned: unlessZero(readShown(month, 'totalIncentiveEarned')),
  unit: readText(month, 'earningDetails.unit'),
  earnings: readList(month, 'earningDetails.incentiveData').map(readRow),
  activities: readList(month, 'activityDetails.incentiveData').map(readRow),
});

/**
 * Both types are taken from their readers, so a field added to a reader reaches the view's types
 * by itself.
 */
export type IncentiveRow = ReturnType<typeof readRow>;
export type MonthIncentive = ReturnType<typeof readMonth>;

export class IncentiveSummaryProviderImpl {
  /**
   * Loading is true from the start; otherwise the empty list would bring up the error view before
   * the first request.
   */
  readonly state = new ViewState<{ isLoading: boolean; months: MonthIncentive[]; errMsg: string }>({
    isLoading: true,
    months: [],
    errMsg: '',
  });

  constructor(private readonly life: ScreenLife) {}

  readonly getIncentiveData = () =>
    this.state.oneAtATime('isLoading', async () => {
      // The view shows months only while there is no message, so an old one would hide the result
      // of a successful retry.
      this.state.update({ errMsg: '' });
      const result = await InncentiveDataSource.getIncentiveSummary();
      // After the screen has closed, neither the state nor the events are touched.
      if (!this.life.isOpen) return;
      if (readFlag(result.data, 'success')) {
        // A successful answer without a list gives no months and still counts as a success, with a
        // length of 0.
        const months = readList(result.data, 'data.monthIncentiveReponseList').map(readMonth);
        this.state.update({ months });
        postEvent(AnalyticsEvents.FETCH_INCENTIVES_SUCESS, {
          bulk: false,
          eventData: { incentiveListLength: months.length },
        });
      } else {
        // The fallback matters beyond its wording: the view offers its retry button only when this
        // message is not empty.
        this.state.update({ errMsg: getErrorMsg(result, IncentiveTexts.DEFAULT_ERROR) });
        postEvent(AnalyticsEvents.FETCH_INCENTIVES_ERROR, { bulk: false, eventData: {} });
      }
    });
}
