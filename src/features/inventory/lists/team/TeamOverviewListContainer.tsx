/*
 * Loads the active or the inactive part of a team and shows it as a list. The request runs on
 * mounting and writes its answer into the view's maps; the tab reads status and data back from
 * there and chooses between loader, error notice and list. Each view has its own action, which its
 * retry button executes again.
 */
import { Page } from '../../../../components/layout/Page';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { Loader } from '../../../../uikit/status/Loader';
import { readList, readNumber } from '../../../../utils/read';
import { InventoryNotice } from '../../common/ImageAndTextComponent';
import { readApiStatus } from '../../framework/ApiAction';
import { quenboView } from '../../framework/AppQuenboUI';
import { ActionTriggers } from '../../framework/frameworkEnums';
import type { ViewMaps } from '../../framework/frameworkTypes';
import { GET_TEAM_LIST, getAction } from '../../framework/inventoryUrls';
import { eventOperation, updateOperation } from '../../framework/Operation';
import { InventoryStrings } from '../../InventoryStrings';
import { readAgentAssetSummary, TeamOverviewList } from './TeamOverviewList';

const API_STATUS_KEYS = { TEAM_LIST: 'teamList' };

/**
 * The flag is built into the address here, whereas the agent remains a placeholder that is filled
 * from the view's props or the signed-in user.
 */
const createGetTeamList = (isActive: boolean) => {
  // The whole payload is stored, not just its list, since the tab also needs totalAssets from it.
  // That is why the list is read from a field of the same name inside.
  const setUserDetails = updateOperation('data.agentAssetSummaryList', '{{args}}');
  const setApiError = updateOperation('error.stats', '{{args.data}}');
  // The list holds names and phone numbers: it stays out of the event.
  const callSuccessEvent = eventOperation(AnalyticsEvents.TEAM_OVERVIEW_LIST_SUCCESS, {
    agentSummaryList: undefined,
  });
  const callFailureEvent = eventOperation(AnalyticsEvents.TEAM_OVERVIEW_LIST_FAILURE);

  return getAction(GET_TEAM_LIST(isActive), API_STATUS_KEYS.TEAM_LIST)
    .addTrigger(ActionTriggers.ON_MOUNTED)
    .onSuccess({ dataPath: 'data.data', operations: [setUserDetails, callSuccessEvent] })
    .onError({ operations: [setApiError, callFailureEvent] });
};

const TeamTab = ({ data, apiStatus, retry }: ViewMaps & { retry: () => void }) => {
  const { isLoading, isError, message } = readApiStatus(apiStatus, API_STATUS_KEYS.TEAM_LIST);
  const team = data.agentAssetSummaryList;

  // Loading is tested before the error, and both before the data, so the list is drawn only for a
  // request that is neither running nor failed.
  if (isLoading) return <Loader />;
  if (isError)
    return <InventoryNotice message={message || InventoryStrings.DEFAULT_ERROR_MSG} retryBtn={retry} />;
  return (
    <TeamOverviewList
      agents={readList(team, 'agentAssetSummaryList').map(readAgentAssetSummary)}
      total={readNumber(team, 'totalAssets')}
    />
  );
};

/** The active or the inactive agents of a team, with what each of them holds. */
export const TeamOverviewListContainer = quenboView<{ isActive: boolean; agentId?: string }>(
  (ui, { isActive }) => {
    // The registered action and the one behind the retry must be the same object, so that a retry
    // reports to the status this tab reads.
    const getTeamList = createGetTeamList(isActive);

    ui.addAction(getTeamList).addComponent((props) => (
      <Page>
        <TeamTab {...props} retry={() => void getTeamList.execute()} />
      </Page>
    ));
  },
);
