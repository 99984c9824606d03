/*
 * Builds the two scorecard requests: one user's figures for a period and a kind, and the periods
 * to choose from.
 */
import { apiPath } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';

const { SARNET } = ServicePrefixes;

/**
 * The values are sent in the query and also serve as the provider's state keys.
 */
export const ScorecardType = { YOUR_SCORECARD: 'AS_EXECUTIONER', TEAM_SCORECARD: 'AGGREGATED' } as const;

export type ScorecardKind = (typeof ScorecardType)[keyof typeof ScorecardType];

export const ScoreCardNetworkHelper = {
  getScoreCard: (userId: string, query: { reportsPeriod: string; scorecardType: ScorecardKind }) =>
    NetworkApiService.get(apiPath`${SARNET}/v3/scorecard/user/${userId}`, query),

  getReportFilters: () => NetworkApiService.get(`${SARNET}/v3/scorecard/reportPeriod`),
};

export const ScoreCardDataSource = ScoreCardNetworkHelper;
