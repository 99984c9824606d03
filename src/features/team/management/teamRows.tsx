import { memo } from 'react';
import styled from 'styled-components/native';
import { EmptyState } from '../../../components/lists/EmptyState';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { KefImage } from '../../../uikit/images/KefImage';
import type { SvgDrawing } from '../../../uikit/images/SvgIcon';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H14GreyText, H16PrimaryBoldText, H16PrimaryText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import type { TeamMemberRecord } from './ManageUserDataStore';
import { readTeamMember } from './ManageUserDataStore';
import { TeamManagementTexts } from './TeamManagementTexts';
import type { UserAction } from './UserDetailsWithActionDataProvider';

const Row = styled(DebouncedTouchable)<{ $isCard: boolean }>`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S16}px;
  padding: ${Spacing.S12}px ${Spacing.S16}px;
  border: 0 solid ${Color.Separator.medium};
  ${({ $isCard }) => ($isCard ? 'border-width: 1px; border-radius: 8px;' : 'border-bottom-width: 1px;')}
`;

const Photo = KefImage`
  border: 1px solid ${Color.Separator.medium};
  border-radius: ${Spacing.S12}px;
`;

export const UserPicture = ({
  url,
  size,
  icon = IconRegistry.UserDefaultAvatar,
}: {
  url?: string;
  size: number;
  icon?: SvgDrawing;
}) =>
  url ? (
    <Photo source={{ uri: url }} resizeMode="cover" width={size} height={size} />
  ) : (
    <SvgIcon svg={icon} width={size} height={size} />
  );

interface TeamUserBaseItemProps {
  title: string;
  subTitle?: string;
  profileImageUrl?: string;
  /** Stands in place of a missing photo. */
  iconSVG?: SvgDrawing;
  iconSize?: number;
  isTitleBold?: boolean;
  /** In a frame of its own; else a line stands under it. */
  isCard?: boolean;
  onPress: () => void;
}

const TeamUserBaseItem = memo(
  ({
    title,
    subTitle,
    profileImageUrl,
    iconSVG,
    iconSize = 40,
    isTitleBold = false,
    isCard = false,
    onPress,
  }: TeamUserBaseItemProps) => {
    const Title = isTitleBold ? H16PrimaryBoldText : H16PrimaryText;
    return (
      <Row $isCard={isCard} onPress={onPress}>
        <UserPicture url={profileImageUrl} size={iconSize} icon={iconSVG} />
        <Flex1>
          {title ? <Title>{title}</Title> : null}
          {subTitle ? <H14GreyText>{subTitle}</H14GreyText> : null}
        </Flex1>
        <SvgIcon svg={IconRegistry.ArrowRight} />
      </Row>
    );
  },
);

export const MyTeamItem = ({
  record,
  ...row
}: {
  record: TeamMemberRecord;
  isCard?: boolean;
  onPress: () => void;
}) => {
  const { name, shownRole, profileImageUrl } = readTeamMember(record);
  return <TeamUserBaseItem {...row} title={name} subTitle={shownRole} profileImageUrl={profileImageUrl} />;
};

export const ActionItem = ({ action, onPress }: { action: UserAction; onPress: () => void }) => (
  <TeamUserBaseItem
    title={action.title}
    iconSVG={IconRegistry[action.iconSVG]}
    iconSize={24}
    isTitleBold
    isCard
    onPress={onPress}
  />
);

export const EmptyListView = ({
  title = TeamManagementTexts.NO_RESULT,
  desc = TeamManagementTexts.NO_RESULT_DESC,
}: {
  title?: string;
  desc?: string;
}) => <EmptyState url={AppConstants.IMAGE_URL.EMPTY_TASK_BG} title={title} text={desc} />;
