/*
 * Draws the small pieces that describe an agent: a note, the last active date, counts with
 * pictures and the button to the activity map. They hold no data of their own: values come in as
 * props, and the button navigates through the callback it is given. Each piece has its own answer
 * to a missing value: the note disappears, the date reads N/A and the count leaves its number out.
 */
import styled from 'styled-components/native';
import { postBulkEvent } from '../../analytics/postEvent';
import { AnalyticsEvents } from '../../constants/AnalyticsEvents';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { Button } from '../../uikit/buttons/Button';
import { ImageComponent } from '../../uikit/images/KefImage';
import type { SvgDrawing } from '../../uikit/images/SvgIcon';
import { SvgIcon } from '../../uikit/images/SvgIcon';
import { FlexRowAlignCenter } from '../../uikit/layout/FlexLayouts';
import { H12GreyText, H14PrimaryText } from '../../uikit/text/TextVariants';
import { useThemeInComp } from '../../uikit/theme/useThemeInComp';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { getFormattedDate } from '../../utils/date';
import { readDateValue } from '../sectors/shared/merchantRow/merchantItem';

/** As in "December 17, 2026". */
export const LONG_DATE = 'MMMM D, YYYY';

/**
 * The chip is as wide as its content because of align-self, and max-width stops it at the edge of
 * its parent.
 */
const Chip = styled(FlexRowAlignCenter)`
  align-self: flex-start;
  max-width: 100%;
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S2}px ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.secondaryTint};
`;

/**
 * Text in a React Native row does not shrink by default; without this a long note would run past
 * the chip instead of wrapping.
 */
const ChipText = styled(H12GreyText)`
  flex-shrink: 1;
`;

export const CountRow = styled(FlexRowAlignCenter)`
  flex-wrap: wrap;
  column-gap: ${Spacing.S16}px;
`;

const Count = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S4}px;
`;

/**
 * An empty note renders nothing, so a caller can pass its text on without a check.
 */
export const NoteChip = ({ note, icon }: { note: string; icon?: SvgDrawing }) => {
  const { theme } = useThemeInComp();
  return note ? (
    <Chip>
      <SvgIcon svg={icon} fill={theme.color.icon.secondary} width={14} height={14} />
      <ChipText>{note}</ChipText>
    </Chip>
  ) : null;
};

export const LastActive = ({ agent }: { agent: unknown }) => {
  const date = readDateValue(agent, 'lastActiveDate');
  return (
    <H12GreyText>{AppConstants.LAST_ACTIVE + (date ? getFormattedDate(date, LONG_DATE) : 'N/A')}</H12GreyText>
  );
};

interface WorkCountProps {
  /** What a screen reader says in place of the picture. */
  label: string;
  count: number | undefined;
  icon?: SvgDrawing;
  url?: string;
}

/**
 * The picture and the number form one accessible element, read as "Onboarded 5" for a count of 5.
 * A count of 0 is still spoken and shown, as ?? replaces only null and undefined. When both a url
 * and an icon are given, the url wins.
 */
export const WorkCount = ({ label, count, icon, url }: WorkCountProps) => (
  <Count accessible aria-label={`${label} ${count ?? ''}`}>
    {url ? (
      <ImageComponent url={url} width={20} height={20} />
    ) : (
      <SvgIcon svg={icon} width={20} height={20} />
    )}
    <H14PrimaryText>{count}</H14PrimaryText>
  </Count>
);

interface DailyActivityButtonProps {
  agent: { phoneNumber: string; userId: string; name: string; role: string };
  open: (route: string, params: object) => void;
}

/** Leads to the map of an agent's day. */
export const DailyActivityButton = ({ agent, open }: DailyActivityButtonProps) => (
  <Button
    text={AppConstants.DAILY_ACTIVITY}
    onPress={() => {
      // The agent object itself becomes the route's params, so its fields are what the map
      // receives; the event carries only the userId.
      open(ROUTERS.AgentActivityMap, agent);
      postBulkEvent(AnalyticsEvents.USE_PROFILE_AGENT_ACTIVITY_TRACKER_CLICKED, { userId: agent.userId });
    }}
  />
);
