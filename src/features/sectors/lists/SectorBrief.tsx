/*
 * Draws one sector as a card with its id and three counts, and starts the way to its details or
 * its report map. Pressing the card prepares the store first and calls the parent's `onSelect`
 * afterwards, so navigation to the details is left to the parent. The map button dispatches its
 * own action instead. Permissions decide whether the card reacts and whether the map button is
 * drawn.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { useAppDispatch } from '../../../store/storeHooks';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRow, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H12AccentBoldText,
  H12GreyText,
  H16PrimaryBoldText,
  H16PrimaryText,
} from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { openSectorReport } from '../report/sectorReportActions';
import type { SectorSummary } from '../sectorRecords';
import { clearSectorDetail, loadSelectedSectorId } from '../shared/actions/sectorDetailActions';

const Card = styled(DebouncedTouchable)`
  padding: ${Spacing.S4}px ${Spacing.S4}px ${Spacing.S12}px ${Spacing.S16}px;
`;

const SectorId = styled(H16PrimaryBoldText)`
  flex: 1;
`;

const Details = styled(H12AccentBoldText)`
  padding: ${Spacing.S14}px ${Spacing.S12}px;
`;

const MapButton = styled(DebouncedTouchable)`
  padding: ${Spacing.S12}px;
`;

const Figure = ({ label, count }: { label: string; count: string }) => (
  <Flex1>
    <H12GreyText>{label}</H12GreyText>
    <H16PrimaryText>{count}</H16PrimaryText>
  </Flex1>
);

export interface SectorBriefProps extends SectorSummary {
  /** Opens the details, which find the sector's id in the store. */
  onSelect: () => void;
  /** Where the report map goes back to. */
  parentScreen?: string;
}

export const SectorBrief = ({
  sectorId,
  totalMerchants,
  dailyActive,
  monthlyActive,
  onSelect,
  parentScreen,
}: SectorBriefProps) => {
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  // Turns off the card and the map button together. The map button is drawn under a separate
  // permission, so it works only for a user who has both.
  const isDisabled = !checkUserPermission(AppConstants.USER_PERMISSIONS.SECTOR_PERFORMANCE_ACCESS);

  const select = () => {
    // The details may have been left by another way than back, with the last sector's agents and total still stored.
    dispatch(clearSectorDetail());
    // Comes after the clearing, so that the reset cannot undo it, and before the delayed
    // `onSelect`, whose target reads this id.
    dispatch(loadSelectedSectorId(sectorId));
    life.after(0.8, onSelect);
  };

  // With `accessible` off, a screen reader does not merge the card into one element, so the map
  // button within it can be reached by itself. Its icon has no text, which is why that button
  // carries a label with the sector id.
  return (
    <Card accessible={false} accessibilityRole="none" disabled={isDisabled} onPress={select}>
      <FlexRowAlignCenter>
        <SectorId>{sectorId}</SectorId>
        <Details>{AppConstants.DETAILS}</Details>
        {checkUserPermission(AppConstants.SECTOR_REPORT) ? (
          <MapButton
            aria-label={`Map of ${sectorId}`}
            disabled={isDisabled}
            onPress={() => dispatch(openSectorReport(sectorId, parentScreen))}
          >
            <SvgIcon svg={IconRegistry.Map} width={18} height={18} />
          </MapButton>
        ) : null}
      </FlexRowAlignCenter>
      <FlexRow>
        <Figure label="Total Merchants" count={totalMerchants} />
        <Figure label="Daily active" count={dailyActive} />
        <Figure label="Monthly active" count={monthlyActive} />
      </FlexRow>
    </Card>
  );
};
