/*
 * Shows the history of a lead: a card with its latest state, then the changes under day headings,
 * loaded page by page. LeadHistory turns the route params into a source and mounts History under a
 * key made from it, so a different source gets a fresh provider. History observes both the
 * provider's own state and its pager's state, starts the two loads and regroups the items by day.
 * Each row then gets its sentence, icon and colours from getHistoryInfo, using the templates
 * loaded alongside.
 */
import { useEffect, useMemo } from 'react';
import { FlatList } from 'react-native';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { Page } from '../../../components/layout/Page';
import { StringFormatter } from '../../../components/layout/StringFormatter';
import { useEndReached } from '../../../components/lists/useEndReached';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexColumnCenter, FlexRow } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import { H12GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { formatWith } from '../../../utils/date';
import type { UnknownRecord } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { TaskConstants } from '../../tasks/shared/TaskConstants';
import { LeadManagementConstants } from '../LeadManagementConstants';
import { BulletinBoardTable, BulletinBoardWidget } from './BulletinBoardWidget';
import type { HistorySource, LatestInfo, LeadChange } from './LeadHistoryDataProviderImpl';
import { getHistoryInfo, groupedByDay, LeadHistoryDataProviderImpl } from './LeadHistoryDataProviderImpl';

const Texts = LeadManagementConstants;
const TIME_FORMAT = 'hh:mm a';

const DayHeading = styled(H14PrimaryBoldText)`
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;

const Row = styled(FlexRow)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
`;

const IconBox = styled(FlexColumnCenter)`
  width: ${Spacing.S32}px;
  height: ${Spacing.S32}px;
  border-radius: ${Spacing.S8}px;
`;

const Footnote = styled(FlexRow)`
  flex-wrap: wrap;
  justify-content: space-between;
  margin-top: ${Spacing.S4}px;
`;

/**
 * Until the templates arrive, or when none fits the change, the text is empty and the theme's
 * colours stand in. Colours are read as texts, so an empty one also falls back through the ||
 * operator.
 */
const ChangeRow = ({ change, templates }: { change: LeadChange; templates: UnknownRecord }) => {
  const { theme } = useThemeInComp();
  const { text, icon, hideUserHistory, iconBgColor, textColor } = getHistoryInfo(change, templates);
  return (
    <Row>
      <IconBox style={{ backgroundColor: iconBgColor || theme.color.background.secondaryTint }}>
        <SvgIcon svg={icon} width={theme.n16} height={theme.n16} />
      </IconBox>
      <Flex1>
        <StringFormatter
          text={text}
          numberOfLines={2}
          style={{ color: textColor || theme.color.text.dark }}
        />
        <Footnote>
          {hideUserHistory ? null : (
            <H12GreyText>{`${change.updatedByName} (${change.updatedByRole})`}</H12GreyText>
          )}
          <H12GreyText>{change.updatedAt ? formatWith(change.updatedAt, TIME_FORMAT) : ''}</H12GreyText>
        </Footnote>
      </Flex1>
    </Row>
  );
};

/**
 * Turns the latest state into table rows. A rescheduledAt of 0 means no follow-up and leaves the
 * value blank, where formatting it would show a date in 1970.
 */
const boardRows = ({ currentAgentName, leadIntent, remarks, rescheduledAt, active }: LatestInfo) => [
  { key: Texts.CURRENT_AGENT, value: currentAgentName },
  { key: Texts.LEAD_STATUS, value: leadIntent },
  { key: Texts.REMARKS, value: remarks },
  {
    key: Texts.FOLLOW_UP_DATE,
    value: rescheduledAt ? formatWith(rescheduledAt, Texts.FOLLOW_UP_DATE_FORMAT) : '',
  },
  { key: Texts.TASK_STATE, value: active ? Texts.ACTIVE : Texts.INACTIVE },
];

const History = ({ source }: { source: HistorySource }) => {
  const provider = useDataProvider((life) => new LeadHistoryDataProviderImpl(life, source));
  const { latest, templates } = useObservable(provider.state);
  const { items, loading } = useObservable(provider.pager.state);
  // Regrouped only when the pager's items change, so a render caused by new templates keeps the
  // same array.
  const changes = useMemo(() => groupedByDay(items), [items]);
  // Paging is driven by the grouped list, the same array the FlatList shows.
  const endReached = useEndReached(provider.pager.loadMore, changes);
  // The two loads are independent and may finish in either order; rows that come first are drawn
  // again once the templates are there.
  useEffect(() => {
    void provider.fetchLeadHistoryTextMapping();
    void provider.pager.load();
  }, [provider]);

  // A heading is drawn where a row's day differs from the row before: days A, A, B give headings
  // above the first and third rows. The first row compares with undefined and so gets one too.
  // This relies on groupedByDay, since scattered days would repeat their headings. Rows have no id
  // of their own, so the index is the key. FlatList is a pure component; the inline renderItem is
  // new on each render, which lets fresh templates reach the rows.
  return (
    <FlatList
      data={changes}
      keyExtractor={(_change, index) => String(index)}
      renderItem={({ item, index }) => (
        <>
          {item.day === changes[index - 1]?.day ? null : <DayHeading role="heading">{item.day}</DayHeading>}
          <ChangeRow change={item} templates={templates} />
        </>
      )}
      {...endReached}
      ListHeaderComponent={
        <BulletinBoardWidget headerTitle={Texts.LATEST_UPDATE}>
          <BulletinBoardTable rows={boardRows(latest)} />
        </BulletinBoardWidget>
      }
      ListFooterComponent={loading ? <Loader /> : undefined}
    />
  );
};

/**
 * Either taskInstanceId is used, or entityDetail when fetchEntity is truthy; the three are never
 * combined.
 */
interface LeadHistoryProps {
  taskInstanceId?: unknown;
  fetchEntity?: unknown;
  entityDetail?: unknown;
}

export const LeadHistory = (props: LeadHistoryProps) => {
  useOnTopBackHandler();
  const detail = (name: string) => readText(props.entityDetail, name);
  // The two shapes must stay distinct, because the provider tells them apart by the presence of
  // taskInstanceId. Adding that field to the first one would send it to the task's history
  // instead.
  const source: HistorySource = props.fetchEntity
    ? {
        merchantId: detail('merchantId'),
        storeId: detail('storeId'),
        actionId: detail('actionId'),
        category: detail('category'),
      }
    : { taskInstanceId: readText(props, 'taskInstanceId') };
  // The source object is new on every render, but its JSON text is the same for equal contents, so
  // the key changes only when the history asked for does.
  return (
    <Page>
      <RootAppBar title={TaskConstants.LEAD_HISTORY} hideClose />
      <History key={JSON.stringify(source)} source={source} />
    </Page>
  );
};
