import { memo } from 'react';
import type { DefaultTheme } from 'styled-components/native';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { showErrorModal } from '../../../../routing/showErrorModal';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../../../uikit/layout/FlexLayouts';
import { H12PrimaryBoldText } from '../../../../uikit/text/TextVariants';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { ownEntry } from '../../../../utils/object';
import { TaskConstants } from '../../shared/TaskConstants';

const Frame = styled(FlexRowAlignCenter)<{ $fill?: string }>`
  gap: ${Spacing.S8}px;
  min-height: 44px;
  padding: 0 ${Spacing.S8}px;
  border-width: 1px;
  border-color: ${Color.Separator.lite};
  border-radius: ${Spacing.S8}px;
  background-color: ${({ $fill = 'transparent' }) => $fill};
`;

const Plate = styled.View<{ $fill?: string }>`
  padding: ${Spacing.S4}px;
  border-radius: ${Spacing.S16}px;
  background-color: ${({ $fill = 'transparent' }) => $fill};
`;

const Sentence = styled(Body.S().Regular)`
  flex: 1;
`;

const tonesOf = ({ color }: DefaultTheme, displayName: string) => {
  const calm = { banner: color.background.secondaryTint, plate: color.main.secondary };
  const waiting = { banner: color.tag.bgPending, plate: color.tag.alert };
  const failed = { banner: color.tag.bgFailed, plate: color.tag.error };
  return ownEntry(
    { Pending: calm, Approved: calm, 'Under Review': waiting, 'In Review': waiting, Rejected: failed },
    displayName,
  );
};

/** What the listed tasks are worth. */
export const TaskPointsInfo = memo(({ value, displayName = '' }: { value: number; displayName?: string }) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const tones = tonesOf(theme, displayName);
  const explain = () =>
    showErrorModal(life, {
      heading: TaskConstants.TASK_APPROVED_NOTES_HEADER,
      body: TaskConstants.TASK_APPROVED_NOTES,
    });
  return (
    <Frame $fill={tones?.banner}>
      <Plate $fill={tones?.plate}>
        <SvgIcon
          svg={IconRegistry.PointInfo}
          width={18}
          height={18}
          fill={theme.color.icon[tones ? 'lite' : 'dark']}
        />
      </Plate>
      <Sentence>
        {ownEntry(TaskConstants.StatusToDesMap, displayName)}
        <H12PrimaryBoldText>{` ${value} points`}</H12PrimaryBoldText>
        {ownEntry(TaskConstants.StatusToDesAfterPointMap, displayName)}
      </Sentence>
      {displayName === 'Approved' ? (
        <IconButton
          label="Info"
          svg={IconRegistry.Info}
          size={18}
          color={theme.color.icon.medium}
          onPress={explain}
        />
      ) : null}
    </Frame>
  );
});
