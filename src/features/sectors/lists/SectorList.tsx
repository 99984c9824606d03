/*
 * Shows raw sector records as a card of `SectorBrief` rows, optionally under a title row. The
 * records are turned into summaries during rendering, and the press handler and parent screen pass
 * through unchanged to the rows.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../../analytics/postEvent';
import { Divider, OutlinedCard, SpreadRow } from '../../../components/layout/cardStyles';
import { GenericList } from '../../../components/lists/GenericList';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readSectorSummary } from '../sectorRecords';
import type { SectorBriefProps } from './SectorBrief';
import { SectorBrief } from './SectorBrief';

/**
 * Shrinking keeps the card within the height its parent leaves, so that a long list scrolls inside
 * it.
 */
const Card = styled(OutlinedCard)`
  flex-shrink: 1;
  margin: ${Spacing.S12}px;
  padding: 0;
`;

const TitleRow = styled(SpreadRow)`
  padding: ${Spacing.S8}px 0 0 ${Spacing.S16}px;
`;

const Title = styled(H14PrimaryBoldText)`
  flex: 1;
`;

interface SectorListProps extends Pick<SectorBriefProps, 'onSelect' | 'parentScreen'> {
  sectorList?: readonly unknown[];
  /** Adds a title row that leads to all of the agent's sectors. */
  title?: boolean;
}

const viewAll = () => {
  postBulkEvent(AnalyticsEvents.VIEW_ALL_SECTOR_PERFORMANCE);
  // Replaces the current screen, so the full list is not stacked on top of it.
  NavigationHelper.replace(ROUTERS.SectorPerformance);
};

/**
 * With no sectors and no title nothing is drawn, not even an empty card; with a title the row
 * stays, so its link can still be used. `card` holds `onSelect` and `parentScreen`, spread after
 * the summary so that they win over fields of the same name. Sector ids serve as row keys and
 * therefore have to differ within one list.
 */
export const SectorList = ({ sectorList = [], title, ...card }: SectorListProps) =>
  sectorList.length === 0 && !title ? null : (
    <Card>
      {title ? (
        <TitleRow>
          <SvgIcon svg={IconRegistry.GreenStar} width={18} height={18} />
          <Title>{AppConstants.SECTOR_PERFORMANCE_TITLE}</Title>
          <Button type={ButtonTypes.link} text={AppConstants.VIEW_ALL} onPress={viewAll} />
        </TitleRow>
      ) : null}
      <GenericList
        data={sectorList.map(readSectorSummary)}
        keyExtractor={({ sectorId }) => sectorId}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => <SectorBrief {...item} {...card} />}
      />
    </Card>
  );
