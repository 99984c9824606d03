import { memo } from 'react';
import { Image } from 'react-native';
import type { DefaultTheme } from 'styled-components/native';
import styled from 'styled-components/native';
import { GeneralConfigKeys } from '../../../config/families/general/GeneralConfigKeys';
import { getGeneralConfigValue } from '../../../config/families/general/getGeneralConfigValue';
import { IconRegistry } from '../../../constants/IconRegistry';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Body } from '../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { ownEntry } from '../../../utils/object';
import { readText } from '../../../utils/read';
import { capitalizeFirstLetter } from '../../../utils/text';
import type { ReminderWidgetInfo } from '../data/taskReminders';
import { LeadManagementHelper } from '../shared/LeadManagementHelper';
import { TaskConstants } from '../shared/TaskConstants';

const Chip = styled.View<{ $fill?: string }>`
  flex-direction: row;
  align-items: center;
  align-self: flex-start;
  gap: ${Spacing.S4}px;
  max-width: 100%;
  padding: ${Spacing.S2}px ${({ $fill, theme }) => ($fill ? theme.n8 : 0)}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${({ $fill = 'transparent' }) => $fill};
`;

const ChipText = styled(Body.S().Bold)<{ $color: string }>`
  flex-shrink: 1;
  color: ${({ $color }) => $color};
`;

const IntentText = styled(ChipText)`
  font-weight: 800;
`;

const Strip = styled.View<{ $color: string }>`
  position: absolute;
  top: 0;
  bottom: 0;
  left: 0;
  width: 8px;
  background-color: ${({ $color }) => $color};
`;

const badgeMeta = (badge: string, theme: DefaultTheme) => {
  const meta = ownEntry(getGeneralConfigValue(GeneralConfigKeys.BADGES_TO_META), badge);
  return {
    imageUri: readText(meta, 'imageUri'),
    text: readText(meta, 'text'),
    color: readText(meta, 'color') || theme.color.status.error,
  };
};

/** Along a card's left edge, in the colour of its first badge. */
export const PriorityTaskCardBorder = ({ badges: [first] }: { badges: readonly string[] }) => {
  const { theme } = useThemeInComp();
  return first === undefined ? null : <Strip $color={badgeMeta(first, theme).color} />;
};

/** A badge that the settings don't know has no chip. */
export const TaskPriorityView = memo(({ badges }: { badges: readonly string[] }) => {
  const { theme } = useThemeInComp();
  return [...new Set(badges)].map((badge) => {
    const { imageUri, text, color } = badgeMeta(badge, theme);
    return text || imageUri ? (
      <Chip key={badge}>
        {imageUri ? <Image source={{ uri: imageUri }} style={{ width: 14, height: 14 }} /> : null}
        <ChipText $color={color}>{text}</ChipText>
      </Chip>
    ) : null;
  });
});

export const getPendingStatusColors = ({ color }: DefaultTheme) => ({
  PENDING_STATUS_COLOR_MAP: {
    BOUNDED_ASSIGNED: color.tag.alert,
    SELF_ASSIGNED: color.tag.success,
    STARTED: color.main.secondary,
  },
  PENDING_STATUS_BG_COLOR_MAP: {
    BOUNDED_ASSIGNED: color.tag.bgPending,
    SELF_ASSIGNED: color.tag.bgSuccess,
    STARTED: color.background.secondaryTint,
  },
});

export const StatusChip = ({ text, color, fill }: { text: string; color: string; fill?: string }) => (
  <Chip $fill={fill}>
    <ChipText $color={color}>{text}</ChipText>
  </Chip>
);

export const PendingStatusView = memo(({ taskStatus = '' }: { taskStatus?: string }) => {
  const { theme } = useThemeInComp();
  const { PENDING_STATUS_COLOR_MAP, PENDING_STATUS_BG_COLOR_MAP } = getPendingStatusColors(theme);
  const text = ownEntry(TaskConstants.PENDING_STATUS_TEXT_MAP, taskStatus);
  const color = ownEntry(PENDING_STATUS_COLOR_MAP, taskStatus);
  return text && color ? (
    <StatusChip text={`${text} `} color={color} fill={ownEntry(PENDING_STATUS_BG_COLOR_MAP, taskStatus)} />
  ) : null;
});

export const IntentTags = ({ intent, textColor }: { intent?: string; textColor?: string }) => {
  const { theme } = useThemeInComp();
  if (!intent) return null;
  const colors = LeadManagementHelper.getIntentColorMapping().findLast((entry) => entry.intent === intent);
  return (
    <Chip $fill={colors?.textColor ?? theme.color.tag.success}>
      <IntentText $color={textColor ?? theme.color.text.lite}>
        {capitalizeFirstLetter(intent.replaceAll('_', ' '))}
      </IntentText>
    </Chip>
  );
};

export const ReminderPill = ({
  reminder: { text, textColor, backgroundColor },
}: {
  reminder: ReminderWidgetInfo;
}) => (
  <Chip $fill={backgroundColor}>
    <SvgIcon svg={IconRegistry.AccessTime} width={14} height={14} fill={textColor} />
    <ChipText $color={textColor}>{text}</ChipText>
  </Chip>
);
