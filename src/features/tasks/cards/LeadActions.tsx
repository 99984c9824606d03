import styled from 'styled-components/native';
import { postEvent } from '../../../analytics/postEvent';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H12AccentBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { TaskConstants } from '../shared/TaskConstants';
import type { TaskInstance } from '../shared/taskRecords';
import { CardFoot } from './cardStyles';

const Cell = styled(DebouncedTouchable)<{ $isRuled?: boolean }>`
  flex: 1;
  flex-direction: row;
  align-items: center;
  justify-content: center;
  gap: ${Spacing.S4}px;
  min-height: 44px;
  border-left-width: ${({ $isRuled }) => ($isRuled ? 1 : 0)}px;
  border-left-color: ${Color.Separator.lite};
`;

export const openLeadHistory = ({ taskInstanceId }: TaskInstance): void =>
  NavigationHelper.openAnew(ROUTERS.LeadHistory, { taskInstanceId });

export interface LeadActionFlags {
  showViewCommentsCTA: boolean;
  showViewHistoryCTA: boolean;
}

/** The foot of a card whose task carries a lead. */
export const LeadActions = ({
  task,
  showViewCommentsCTA,
  showViewHistoryCTA,
}: LeadActionFlags & { task: TaskInstance }) => {
  const { theme } = useThemeInComp();
  const { taskInstanceId, entityMeta, taskDefinitionId, leadIntent } = task;
  if (!leadIntent || !(showViewCommentsCTA || showViewHistoryCTA)) return null;

  const viewComments = () => {
    postEvent(AnalyticsEvents.TASK_CARD_VIEW_COMMENTS_CLICKED);
    NavigationHelper.openAnew(ROUTERS.TaskCommentsScreen, { taskInstanceId, entityMeta, taskDefinitionId });
  };
  const viewHistory = () => {
    postEvent(AnalyticsEvents.TASK_CARD_VIEW_HISTORY_CLICKED);
    openLeadHistory(task);
  };
  const icon = { width: 16, height: 16, fill: theme.color.main.secondary };
  return (
    <CardFoot>
      {showViewCommentsCTA ? (
        <Cell onPress={viewComments}>
          <SvgIcon svg={IconRegistry.Chat} {...icon} />
          <H12AccentBoldText>View Comments</H12AccentBoldText>
        </Cell>
      ) : null}
      {showViewHistoryCTA ? (
        <Cell $isRuled onPress={viewHistory}>
          <SvgIcon svg={IconRegistry.AccessTimeOutlined} {...icon} />
          <H12AccentBoldText>{TaskConstants.VIEW_HISTORY}</H12AccentBoldText>
        </Cell>
      ) : null}
    </CardFoot>
  );
};
