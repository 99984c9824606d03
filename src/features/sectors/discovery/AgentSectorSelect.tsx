/*
 * Lets an agent tick one or more sectors and submit them. The ticks belong to the parent: each
 * press computes a whole new selection and hands it up, and the rows change when it comes back as
 * a prop. Submitting passes on the chosen ids together with the full list, so the receiver can
 * tell a part from the whole.
 */
import styled from 'styled-components/native';
import { GenericList } from '../../../components/lists/GenericList';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../../uikit/buttons/Button';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H16PrimaryBoldText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { OnSectorSelect } from './SectorSearchDataProvider';

const Choice = styled(OpacityTouchable)`
  flex-direction: row;
  align-items: center;
  justify-content: space-between;
  gap: ${Spacing.S12}px;
  min-height: ${Spacing.S56}px;
  padding: 0 ${Spacing.S16}px;
`;

const Header = styled(FlexRowAlignCenter)`
  justify-content: space-between;
  padding-left: ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

/**
 * The whole row is the touch target, label and icon alike, and it reports its ticked state to
 * screen readers. It serves both the single sectors and "select all".
 */
const Checkbox = ({
  label,
  isTicked,
  onPress,
}: {
  label: string;
  isTicked: boolean;
  onPress: () => void;
}) => {
  const { theme } = useThemeInComp();
  return (
    <Choice accessibilityRole="checkbox" aria-checked={isTicked} onPress={onPress}>
      <H16PrimaryText>{label}</H16PrimaryText>
      <SvgIcon
        svg={isTicked ? IconRegistry.CheckboxChecked : IconRegistry.CheckboxUnchecked}
        fill={isTicked ? theme.color.tag.success : theme.color.text.dark}
      />
    </Choice>
  );
};

interface AgentSectorSelectProps {
  sectorList: string[];
  /**
   * Left out, it counts as nothing ticked.
   */
  selectedSectorIds?: string[];
  setSelectedSectorIds: (sectorIds: string[]) => void;
  onSectorSelect: OnSectorSelect;
}

export const AgentSectorSelect = ({
  sectorList,
  selectedSectorIds = [],
  setSelectedSectorIds,
  onSectorSelect,
}: AgentSectorSelectProps) => {
  // Only the counts are compared, so the selection must hold no duplicates and no ids from outside
  // the list.
  const areAllTicked = selectedSectorIds.length === sectorList.length;
  // Builds a new array rather than changing the old one, so React sees the difference. A newly
  // ticked id goes to the end, which makes the result follow the order of presses: [B] with A
  // ticked becomes [B, A]. "Select all" hands over the list's own order instead.
  const toggle = (sectorId: string) =>
    setSelectedSectorIds(
      selectedSectorIds.includes(sectorId)
        ? selectedSectorIds.filter((other) => other !== sectorId)
        : [...selectedSectorIds, sectorId],
    );
  // Ticking leaves sectorList the same array, so extraData is what tells the list that its rows
  // have to be drawn again. Submit stays disabled while nothing is ticked, so an empty selection
  // is not handed over from here.
  return (
    <>
      <Header>
        <H16PrimaryBoldText>{`${sectorList.length} sectors`}</H16PrimaryBoldText>
        <Checkbox
          label={AppConstants.SELECT_ALL}
          isTicked={areAllTicked}
          onPress={() => setSelectedSectorIds(areAllTicked ? [] : sectorList)}
        />
      </Header>
      <GenericList
        data={sectorList}
        extraData={selectedSectorIds}
        renderItem={({ item }) => (
          <Checkbox label={item} isTicked={selectedSectorIds.includes(item)} onPress={() => toggle(item)} />
        )}
      />
      <Button
        type={ButtonTypes.primary}
        text={AppConstants.BUTTON_SUBMIT}
        style={{ borderRadius: 0 }}
        disabled={selectedSectorIds.length === 0}
        onPress={() => onSectorSelect(selectedSectorIds, sectorList)}
      />
    </>
  );
};
