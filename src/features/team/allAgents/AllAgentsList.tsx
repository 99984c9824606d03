/*
 * Lists the agents who report to one manager in one period, with a search by name and loading by
 * pages. Manager and period go from the route's params into the provider, which holds the typed
 * text and the pager. The screen observes both and passes typing, clearing and scrolling back to
 * the provider. Pressing a row opens that agent's page. The exported component only sets a key,
 * which decides when the inner one starts over with a new provider.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { TitledPage } from '../../../components/layout/TitledPage';
import { EmptyContainer } from '../../../components/lists/EmptyContainer';
import { GenericList } from '../../../components/lists/GenericList';
import { useEndReached } from '../../../components/lists/useEndReached';
import { usePagedList } from '../../../components/lists/usePagedList';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H14PrimaryBoldText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { usePressGuard } from '../../../uikit/touchables/usePressGuard';
import { getObjectValue } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { readOptionalCount } from '../../sectors/shared/merchantRow/merchantItem';
import { CountRow, LastActive, WorkCount } from '../agentParts';
import { ScorecardTexts } from '../scorecard/ScorecardTexts';
import { AllAgentsListProvider } from './AllAgentsListProvider';

/**
 * Every field is optional, as a link may open the screen without it, so values are read through
 * readText, which also takes a fallback.
 */
export interface AllAgentsListParams {
  /** The manager whose reportees are listed. */
  userId?: string;
  /** The key of the scorecard's period, and its label. */
  selectedFilter?: string;
  durationText?: string;
  /**
   * The viewer's id and role serve the analytics event only and have no influence on the list.
   */
  viewerId?: string;
  viewerRole?: string;
}

const Heading = styled(H16PrimaryBoldText)`
  padding: ${Spacing.S12}px ${Spacing.S16}px;
`;

/**
 * The height is a minimum, so a row can grow when its counts wrap onto a second line.
 */
const Row = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  min-height: 80px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
`;

/**
 * Each entry is a field below userWorkContext, a key of IconRegistry and the label for screen
 * readers. The order here is the order on screen. The const assertion keeps the icon names
 * literal, so that they can index IconRegistry.
 */
const COUNTS = [
  ['kycedAcquiredCount', 'KYCMoRatio', 'KYC verified'],
  ['acquisitionCount', 'MerchantOnboarding', 'Onboarded'],
  ['serviceCount', 'MerchantServicing', 'Serviced'],
  ['tqDeployedCount', 'TQFront', 'Speakers deployed'],
] as const;

const AgentRow = ({ agent, onPress }: { agent: unknown; onPress: () => void }) => (
  <Row onPress={onPress}>
    <Flex1 style={{ gap: 2 }}>
      <H14PrimaryBoldText>{readText(agent, 'name')}</H14PrimaryBoldText>
      {getObjectValue(agent, 'lastActive') ? <LastActive agent={agent} /> : null}
      <CountRow>
        {COUNTS.map(([name, icon, label]) => {
          // Only an absent count is left out together with its picture. With a serviceCount of 0
          // and no tqDeployedCount, the row shows the servicing picture with 0 and no speaker
          // picture.
          const count = readOptionalCount(agent, `userWorkContext.${name}`);
          return count === undefined ? null : (
            <WorkCount key={name} label={label} icon={IconRegistry[icon]} count={count} />
          );
        })}
      </CountRow>
    </Flex1>
    <SvgIcon svg={IconRegistry.ArrowRight} />
  </Row>
);

const Reportees = (params: AllAgentsListParams) => {
  // Manager and period are fixed when the provider is constructed, which is why AllAgentsList
  // remounts this component when either of them changes.
  const provider = useDataProvider(
    (life) => new AllAgentsListProvider(life, readText(params, 'userId'), readText(params, 'selectedFilter')),
  );
  // The typed text follows each key press, while the list waits for the provider's search, so the
  // two can differ for a moment.
  const { typedText } = useObservable(provider.state);
  const list = usePagedList(provider.pager);
  const paging = useEndReached(provider.pager.loadMore, list.data);
  // The first press clears the search, and a second one would then find nothing to clear and close
  // the screen. The guard is there for such double presses.
  const clear = usePressGuard(provider.onClear);

  // Starts the first load, with no search text, once for each provider.
  useEffect(() => provider.search(''), [provider]);

  // The pressed record travels whole as userInfo. In the event, openedBy and viewerRole come from
  // the screen's params, the other two from that record.
  const openAgent = (userInfo: unknown) => {
    NavigationHelper.push(ROUTERS.FseDetails, { userInfo });
    postBulkEvent(AnalyticsEvents.TEAM_SCORECARD_OPENED, {
      openedBy: readText(params, 'viewerId'),
      openedFor: readText(userInfo, 'agentId'),
      viewerRole: readText(params, 'viewerRole'),
      userRole: readText(userInfo, 'agentType'),
    });
  };

  // Row keys join the id and the index, so a repeated or missing id still gives distinct keys: id
  // 7 at places 0 and 3 becomes 7-0 and 7-3. The heading waits for the first row, which leaves an
  // empty list with its message alone.
  return (
    <TitledPage title={AppConstants.ALL_AGENTS} onBack={wayOut} isClipped>
      <SearchBar
        placeholder="Search by Name"
        value={typedText}
        onChangeText={provider.onType}
        onCross={clear}
      />
      <GenericList
        {...list}
        {...paging}
        keyExtractor={(agent, index) => `${readShown(agent, 'id')}-${index}`}
        ListHeaderComponent={
          list.data.length > 0 ? (
            <Heading role="heading">{readText(params, 'durationText', AppConstants.AGENTS_LIST)}</Heading>
          ) : null
        }
        ListEmptyComponent={<EmptyContainer message={ScorecardTexts.NO_AGENTS_AVAILABLE} />}
        renderItem={({ item }) => <AgentRow agent={item} onPress={() => openAgent(item)} />}
      />
    </TitledPage>
  );
};

/** A link can bring another manager or period to the open screen: it starts anew. */
export const AllAgentsList = (params: AllAgentsListParams) => (
  <Reportees key={`${readText(params, 'userId')}/${readText(params, 'selectedFilter')}`} {...params} />
);
