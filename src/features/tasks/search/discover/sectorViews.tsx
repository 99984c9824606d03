/*
 * Three views for the sector part of task discovery: a warning when the agent is outside the
 * sector, an empty state without any sector, and a header bar naming the chosen sectors. They hold
 * no state of their own. What they show comes from props and constants, and the views with a
 * button pass its press to `onChoose`, so the parent decides what choosing a sector means.
 */
import styled from 'styled-components/native';
import { AppConstants } from '../../../../constants/AppConstants';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { Button, ButtonTypes } from '../../../../uikit/buttons/Button';
import { ImageComponent } from '../../../../uikit/images/KefImage';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { Flex1, Flex1ColumnCenter, FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import {
  H12GreyText,
  H12PrimaryBoldText,
  H14GreyText,
  H20PrimaryBoldText,
} from '../../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { WrappingRow } from '../../cards/cardStyles';
import { TaskConstants } from '../../shared/TaskConstants';

/**
 * Serves both as the cut for the names shown and as the base of the "+ n" remainder, so the two
 * can't drift apart.
 */
const NAMED_SECTORS = 3;

const Centre = styled(Flex1ColumnCenter)`
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S24}px;
  background-color: ${Color.Background.lite};
`;

const Title = styled(H20PrimaryBoldText)`
  text-align: center;
`;

const Note = styled(H14GreyText)`
  text-align: center;
`;

const Header = styled(FlexRowAlignCenter)`
  padding: ${Spacing.S8}px 0 ${Spacing.S8}px ${Spacing.S16}px;
  background-color: ${Color.Background.lite};
`;

export const OutsideSectorView = ({ onChoose }: { onChoose: () => void }) => {
  const { theme } = useThemeInComp();
  return (
    <Centre>
      <SvgIcon svg={IconRegistry.ErrorDanger} width={72} height={72} fill={theme.color.tag.alert} />
      <Title role="heading">{TaskConstants.OUTSIDE_SECTOR_TEXT}</Title>
      <Note>{TaskConstants.OUTSIDE_SECTOR_DESCRIPTION}</Note>
      <Button type={ButtonTypes.primary} text={TaskConstants.CHOOSE_SECTOR} onPress={onChoose} />
    </Centre>
  );
};

export const NoSectorView = () => (
  <Centre>
    <ImageComponent url={AppConstants.IMAGE_URL.EMPTY_TASK_BG} width={280} height={120} />
    <Note>{TaskConstants.NO_SECTOR_DESCRIPTION}</Note>
  </Centre>
);

/**
 * Shortens the selection to one line. With 8 sectors offered and A, B, C, D, E chosen, it gives
 * "A, B, C + 2"; with A and B it gives "A, B".
 */
const sectorLabel = (sectorIds: readonly string[], offeredCount: number): string => {
  // Goes first so that a full selection reads as "all" even when it is short enough to be spelled
  // out, such as 2 of 2. Just the counts are compared, so the ids must be distinct and come from
  // the offered sectors.
  if (sectorIds.length === offeredCount) return TaskConstants.ALL;
  const named = sectorIds.slice(0, NAMED_SECTORS).join(', ');
  return sectorIds.length > NAMED_SECTORS ? `${named} + ${sectorIds.length - NAMED_SECTORS}` : named;
};

interface SelectedSectorViewProps {
  sectorIds: readonly string[];
  offeredCount: number;
  onChoose: () => void;
}

export const SelectedSectorView = ({ sectorIds, offeredCount, onChoose }: SelectedSectorViewProps) => (
  <Header>
    <Flex1>
      <WrappingRow>
        <H12GreyText>{TaskConstants.DEFAULT_SECTOR_TEXT}</H12GreyText>
        <H12PrimaryBoldText>{sectorLabel(sectorIds, offeredCount)}</H12PrimaryBoldText>
      </WrappingRow>
    </Flex1>
    <Button type={ButtonTypes.link} text={TaskConstants.CHOOSE_SECTOR} onPress={onChoose} />
  </Header>
);
