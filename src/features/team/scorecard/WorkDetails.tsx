/*
 * Shows one user's scorecard with a period filter, a tab each for own and team figures, and ways
 * to the merchants and agents behind them. A provider tied to the screen holds the data: the
 * effect asks it for the periods, which leads to the first figures. A choice in the filter goes
 * back to the provider, and its state redraws the view. Until a first answer arrives there is only
 * a loader; from then on each tab waits for its own list.
 */
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { CreateTabsComponent } from '../../../navigation/CreateTabsComponent';
import { TabGravity } from '../../../navigation/enums';
import { TabBuilder } from '../../../navigation/TabBuilder';
import { TabStackBuilder } from '../../../navigation/TabStackBuilder';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { getTopTabsConfig } from '../../../uikit/bars/getTopTabsConfig';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { Loader } from '../../../uikit/status/Loader';
import { H12GreyText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { getFormattedDate } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { FilterBar, FilterPill } from '../../sectors/shared/FilterPill';
import { RadioFilter } from '../shared/RadioFilter';
import type { ScorecardCategory } from './ScoreCardDataProvider';
import { ScoreCardDataProvider } from './ScoreCardDataProvider';
import { Scorecard } from './Scorecard';
import { ScorecardTexts } from './ScorecardTexts';

const UpdatedAt = styled(H12GreyText)`
  padding: 0 ${Spacing.S12}px;
`;

/**
 * The tabs are described anew on each render, which is how new lists reach them as props. A list
 * that is undefined makes its tab show a loader, an empty one the text for no data.
 */
const ScorecardTabs = ({ own, team }: Partial<Record<'own' | 'team', readonly ScorecardCategory[]>>) => {
  const { theme } = useThemeInComp();
  // The label doubles as the scorecardType prop, so the event for an opened tab reports the label
  // and not the kind sent to the server.
  const tab = (key: string, scorecardType: string, scoreCard?: readonly ScorecardCategory[]) =>
    new TabBuilder(key, Scorecard)
      .addTabDisplayName(scorecardType)
      .addProps({ scoreCard, scorecardType })
      .build();
  const stack = new TabStackBuilder(TabGravity.TOP);
  stack.addTab(tab('YourScoreCard', AppConstants.YOUR_SCORE_CARD, own));
  stack.addTab(tab('TeamScoreCard', AppConstants.TEAM_SCORE_CARD, team));
  return CreateTabsComponent(
    stack
      .addTabStackMeta({ initialRoute: 'YourScoreCard', screenOptions: () => getTopTabsConfig(theme) })
      .build(),
  );
};

/** The scorecard of any user: the signed-in agent's profile, or a list's row with the profile laid over it. */
export const WorkDetails = ({ user }: { user: UnknownRecord }) => {
  // A record without a userId is scored by its agentId: an empty userId with agentId "A7" gives
  // "A7". If both are empty, the provider sends no request for figures. The ref lets the provider
  // read the current id without being made anew.
  const scoredId = useLatest(readText(user, 'userId') || readText(user, 'agentId'));
  const provider = useDataProvider((life) => new ScoreCardDataProvider(life, () => scoredId.current));
  // The two list names are the values of ScorecardType, under which the provider stores each
  // answer.
  const { isLoading, periods, period, lastUpdatedAt, AS_EXECUTIONER, AGGREGATED } = useObservable(
    provider.state,
  );
  const [isChoosing, setChoosing] = useState(false);

  // The void matters: an effect may return only a cleanup function, not a promise.
  useEffect(() => void provider.getReportFilters(), [provider]);

  // Comes after the hooks, which must run in the same order on each render. A change of period
  // passes through here too, so the tabs are taken down and start again with their first category
  // open.
  if (isLoading) return <Loader />;

  // The empty text stands in when no period matches the key.
  const durationText = periods.find(({ key }) => key === period)?.displayText ?? '';
  const viewAllAgents = () => {
    const userId = readText(user, 'userId');
    const role = readText(user, 'role');
    // Pushed, since the list one level up may be open beneath.
    NavigationHelper.push(ROUTERS.AllAgentsList, {
      userId,
      viewerRole: role,
      viewerId: userId,
      selectedFilter: period,
      durationText,
    });
    postBulkEvent(AnalyticsEvents.ALL_AGENTS_OPENED, {
      openedBy: userId,
      openedFor: userId,
      viewerRole: role,
      userRole: role,
    });
  };

  // The date needs figures of the user's own: if that request fails, its list is empty and the
  // line stays away, even when the team's answer brought a date. The button for all agents depends
  // on the managerRole of the user shown.
  return (
    <Page>
      <FilterBar style={{ justifyContent: 'space-between' }}>
        <FilterPill icon={IconRegistry.FilterIcon} text={durationText} onPress={() => setChoosing(true)} />
        {checkUserPermission(AppConstants.USER_PERMISSIONS.SCORECARD_MERCHANT_LIST) ? (
          <Button
            text={AppConstants.VIEW_LIST}
            onPress={() => NavigationHelper.push(ROUTERS.BdeMerchantList, { selectedFilter: period })}
          />
        ) : null}
      </FilterBar>
      {AS_EXECUTIONER?.length && lastUpdatedAt ? (
        <UpdatedAt>
          {ScorecardTexts.LAST_UPDATED_AT +
            getFormattedDate(lastUpdatedAt, ScorecardTexts.LAST_UPDATED_AT_FORMAT)}
        </UpdatedAt>
      ) : null}
      <ScorecardTabs own={AS_EXECUTIONER} team={AGGREGATED} />
      {user.managerRole ? (
        <Button
          type={ButtonTypes.primary}
          style={{ borderRadius: 0 }}
          text={AppConstants.VIEW_ALL_AGENTS}
          onPress={viewAllAgents}
        />
      ) : null}
      {isChoosing ? (
        <RadioFilter
          filterTitle={AppConstants.SCORECARD_DURATION_FILTER.title}
          filterOptions={periods}
          selected={period}
          buttonText={AppConstants.APPLY_TEXT}
          onClose={() => setChoosing(false)}
          onSubmit={(key) => {
            // isChoosing outlives the loader, so without this the filter would be open again once
            // the new figures arrive.
            setChoosing(false);
            provider.changeFilter(key);
          }}
        />
      ) : null}
    </Page>
  );
};
