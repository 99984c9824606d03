import type { ReactNode } from 'react';
import styled from 'styled-components/native';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexColumnAlignCenter, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import {
  H10WhiteBoldText,
  H12AccentBoldText,
  H12GreyText,
  H12PrimaryBoldText,
  H14PrimaryBoldText,
  H16PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { UnknownRecord } from '../../../utils/object';
import { readFlag, readList, readShown, readText } from '../../../utils/read';
import { TaskViewType } from '../../tasks/shared/taskEnums';
import { ScanActionTexts } from './ScanActionTexts';

const ShopRow = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S8}px ${Spacing.S16}px ${Spacing.S16}px;
`;

const Texts = styled(Flex1)`
  align-items: flex-start;
  gap: ${Spacing.S2}px;
`;

const Vpa = styled(H12GreyText)`
  align-self: stretch;
`;

const Badge = styled.View<{ $color: string }>`
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S10}px;
  background-color: ${({ $color }) => $color};
`;

const TagState = styled(H12PrimaryBoldText)<{ $color: string }>`
  color: ${({ $color }) => $color};
`;

const ActionRow = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  min-height: ${Spacing.S64}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border-top-width: 1px;
  border-top-color: ${Color.Separator.lite};
`;

export const RenderVPAInfoRow = ({ isTagged, scanData }: { isTagged: boolean; scanData: UnknownRecord }) => {
  const { theme } = useThemeInComp();
  const { tag, status } = theme.color;
  const { OFFER, NO_OFFER } = ScanActionTexts.AVAILABLE_OFFER_TEXT_MAP;
  const isBusyShop = scanData.profileState === ScanActionTexts.VPA_PROFILE.HIGH;
  const hasOffer = readFlag(scanData, 'offerAvailable');
  const stateColor = isTagged ? status.success : status.alert;
  return (
    <ShopRow>
      <SvgIcon
        svg={isBusyShop ? IconRegistry.HighUp : IconRegistry.ShopPlaceHolder}
        width={theme.n40}
        height={theme.n40}
      />
      <Texts>
        <H16PrimaryBoldText>{readText(scanData, 'providerName')}</H16PrimaryBoldText>
        <Vpa>{readText(scanData, 'vpa')}</Vpa>
        <Badge $color={hasOffer ? tag.success : tag.alert}>
          <H10WhiteBoldText>{hasOffer ? OFFER : NO_OFFER}</H10WhiteBoldText>
        </Badge>
      </Texts>
      <FlexColumnAlignCenter>
        <SvgIcon svg={isTagged ? IconRegistry.GreenTick : IconRegistry.FailedOutlined} fill={stateColor} />
        <TagState $color={stateColor}>
          {isTagged ? ScanActionTexts.TAGGED : ScanActionTexts.NOT_TAGGED}
        </TagState>
      </FlexColumnAlignCenter>
    </ShopRow>
  );
};

interface ScanActionRowProps {
  icon: SvgDrawing;
  title: string;
  subtitle?: string;
  children?: ReactNode;
  onPress: () => void;
}

export const ScanActionRow = ({ icon, title, subtitle, children, onPress }: ScanActionRowProps) => {
  const { theme } = useThemeInComp();
  return (
    <ActionRow onPress={onPress}>
      <SvgIcon svg={icon} fill={theme.color.icon.medium} />
      <Texts>
        <H14PrimaryBoldText>{title}</H14PrimaryBoldText>
        {subtitle ? <H12GreyText>{subtitle}</H12GreyText> : null}
        {children}
      </Texts>
      <SvgIcon svg={IconRegistry.ArrowRight} fill={theme.color.icon.medium} />
    </ActionRow>
  );
};

export const RenderAvailableTasksRow = ({
  availableTasks,
  onClose,
}: {
  availableTasks: UnknownRecord;
  onClose: () => void;
}) => {
  const { theme } = useThemeInComp();
  const counts = readList(availableTasks, 'attributes');
  if (!readFlag(availableTasks, 'tasksPresent') || counts.length === 0) return null;

  const summary = counts
    .map((count) => `${readShown(count, 'value')} ${readText(count, 'displayText')}`)
    .join(' | ');
  const openTasks = () => {
    NavigationHelper.push(ROUTERS.TaskList, {
      taskViewType: TaskViewType.DISCOVERY_VIEW,
      entityMeta: availableTasks.entityMeta,
      parentScreen: ROUTERS.ZubDashboard,
    });
    onClose();
  };
  return (
    <ScanActionRow icon={IconRegistry.Assignment} title={ScanActionTexts.AVAILABLE_TASK} onPress={openTasks}>
      {summary.trim() ? (
        <Badge $color={theme.color.background.secondaryTint}>
          <H12AccentBoldText>{summary}</H12AccentBoldText>
        </Badge>
      ) : null}
    </ScanActionRow>
  );
};
