/*
 * Provides the two cards of a sector's screen: its agents, and its attributes with the way to the
 * map. Both take raw records and read the fields only while drawing, so the caller need not shape
 * the data. They share the height of one column, where the agents' card may shrink and the
 * attributes' card takes the rest.
 */
import styled from 'styled-components/native';
import { Divider, OutlinedCard, SpreadRow } from '../../../components/layout/cardStyles';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { H12GreyText, H16PrimaryBoldText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { usePressGuard } from '../../../uikit/touchables/usePressGuard';
import { readShown, readText } from '../../../utils/read';
import { BdeDetails } from '../../team/shared/BdeDetails';

/**
 * Up to two agents the list takes its natural height; from the third on it is held at 150 and
 * scrolls.
 */
const MOST_UNSCROLLED_AGENTS = 2;

const AgentsCard = styled(OutlinedCard)`
  flex-shrink: 1;
  gap: ${Spacing.S8}px;
`;

/**
 * The minimum keeps some attributes in view even when the agents' card is tall.
 */
const AttributesCard = styled(OutlinedCard)`
  flex: 1;
  min-height: 160px;
  padding-top: 0;
`;

const HeadingRow = styled(SpreadRow)`
  min-height: ${Spacing.S48}px;
`;

const Attribute = styled.View`
  padding: ${Spacing.S8}px 0;
`;

/**
 * Without agents the card is left out, heading included. The index is part of each key because
 * phone numbers may repeat or be absent, and equal keys would confuse the list.
 */
export const SectorAgents = ({ users }: { users: readonly unknown[] }) =>
  users.length === 0 ? null : (
    <AgentsCard>
      <H16PrimaryBoldText role="heading">{AppConstants.BDE_LIST}</H16PrimaryBoldText>
      <GenericList
        data={users}
        style={users.length > MOST_UNSCROLLED_AGENTS && { height: 150 }}
        contentContainerStyle={{ gap: 8 }}
        showsVerticalScrollIndicator
        keyExtractor={(user, index) => `${readShown(user, 'phoneNumber')}-${index}`}
        renderItem={({ item }) => <BdeDetails details={item} />}
      />
    </AgentsCard>
  );

interface SectorAttributesProps {
  sectorId: string;
  attributes: readonly unknown[];
  /**
   * Runs only from the map button, which is drawn for users who hold the sector report permission.
   */
  onMap: () => void;
}

export const SectorAttributes = ({ sectorId, attributes, onMap }: SectorAttributesProps) => {
  const { theme } = useThemeInComp();
  const openMap = usePressGuard(onMap);
  // The attribute with key 'sectorId' is filtered out because the heading already shows that id.
  return (
    <AttributesCard>
      <HeadingRow>
        <H16PrimaryBoldText role="heading">{sectorId}</H16PrimaryBoldText>
        {checkUserPermission(AppConstants.SECTOR_REPORT) ? (
          <IconButton
            label="Sector map"
            svg={IconRegistry.Map}
            color={theme.color.icon.secondary}
            onPress={openMap}
          />
        ) : null}
      </HeadingRow>
      <GenericList
        data={attributes.filter((attribute) => readText(attribute, 'key') !== 'sectorId')}
        ItemSeparatorComponent={Divider}
        renderItem={({ item }) => (
          <Attribute>
            <H12GreyText>{readText(item, 'displayText')}</H12GreyText>
            <H16PrimaryText>{readShown(item, 'value')}</H16PrimaryText>
          </Attribute>
        )}
      />
    </AttributesCard>
  );
};
