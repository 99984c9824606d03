/*
 * Sends the GET requests behind the team screens and hands back whatever NetworkApiService.get
 * returns, so callers test the result for failure themselves.
 */
import { withQuery } from '../../../net/apiPath';
import { NetworkApiService, ServicePrefixes } from '../../../net/NetworkApiService';

const { SARNET } = ServicePrefixes;

export const ManageUserNetworkHelper = {
  getReporteesList: () => NetworkApiService.get(`${SARNET}/v1/basicProfile/getReportees`),

  searchProfile: (phoneNumber: string) =>
    NetworkApiService.get(
      withQuery(`${SARNET}/v1/basicProfile/search`, { searchType: 'PHONE_NUMBER', searchValue: phoneNumber }),
    ),

  getUserActionList: (targetUserId: string) =>
    NetworkApiService.get(withQuery(`${SARNET}/v1/agent/tracker/getTargetActions`, { targetUserId })),
};

/**
 * The same object under a second name, by which UserDetailsWithActionDataProvider calls it.
 */
export const ManageUserDataSource = ManageUserNetworkHelper;
