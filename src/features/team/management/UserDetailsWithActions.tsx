/*
 * Draws one user: a card with picture, name and role, a card with both managers, and the actions
 * grouped under headings. UserDetailsWithActions keys UserView by the user's id, so a change of
 * user remounts it and the provider is built again from the new record. The details are ready at
 * once from the provider, while the actions arrive later through its observable state.
 */
import { Fragment, useEffect } from 'react';
import { ScrollView } from 'react-native';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { OutlinedCard, SeperatorLine } from '../../../components/layout/cardStyles';
import { TitledPage } from '../../../components/layout/TitledPage';
import { wayOut } from '../../../routing/wayOut';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { Loader } from '../../../uikit/status/Loader';
import {
  H10GreyText,
  H12PrimaryText,
  H14GreyText,
  H14PrimaryBoldText,
  H20PrimaryBoldText,
} from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import type { TeamMember, TeamMemberRecord } from './ManageUserDataStore';
import { TeamManagementTexts } from './TeamManagementTexts';
import { ActionItem, UserPicture } from './teamRows';
import { UserDetailsWithActionDataProvider } from './UserDetailsWithActionDataProvider';

/**
 * Both the picture's size and the offsets that let it overlap the card follow from this number, so
 * it can be changed in one place.
 */
const PICTURE_SIZE = 100;

/**
 * The top margin leaves room for the half of the picture that rises above the card: 100 / 2 =
 * 50px.
 */
const UserCard = styled(OutlinedCard)`
  align-items: center;
  margin-top: ${PICTURE_SIZE / 2}px;
`;

/**
 * The negative top margin pulls the picture up by half its height and 12px more: -100 / 2 - 12 =
 * -62px. The background keeps the card's border from showing through a picture that has
 * transparent parts.
 */
const Overlapping = styled.View`
  margin: ${-PICTURE_SIZE / 2 - 12}px 0 ${Spacing.S8}px;
  border-radius: ${Spacing.S12}px;
  background-color: ${Color.Background.lite};
`;

const Name = styled(H20PrimaryBoldText)`
  text-align: center;
`;

const ManagerCard = styled(OutlinedCard)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S12}px;
  min-height: 61px;
`;

/**
 * Turns the separator into an upright line between the two managers.
 */
const Rule = styled(SeperatorLine)`
  width: 1px;
  height: 36px;
`;

/**
 * The role line is left out when there is no text for it, so no blank line remains under the name.
 */
const TeamUserItemLarge = ({ name, shownRole, profileImageUrl }: TeamMember) => (
  <UserCard>
    <Overlapping>
      <UserPicture url={profileImageUrl} size={PICTURE_SIZE} />
    </Overlapping>
    <Name>{name}</Name>
    {shownRole ? <H14GreyText>{shownRole}</H14GreyText> : null}
  </UserCard>
);

const TeamUserManagerCard = ({ directManager, skipManager }: TeamMember) => (
  <ManagerCard>
    <Flex1>
      <H10GreyText>{TeamManagementTexts.DIRECT_MANAGER}</H10GreyText>
      <H12PrimaryText>{directManager}</H12PrimaryText>
    </Flex1>
    <Rule />
    <Flex1>
      <H10GreyText>{TeamManagementTexts.SKIP_MANAGER}</H10GreyText>
      <H12PrimaryText>{skipManager}</H12PrimaryText>
    </Flex1>
  </ManagerCard>
);

const UserView = ({ record }: { record: TeamMemberRecord }) => {
  // The record is read when the provider is built. New params with the same userId keep the key
  // and therefore do not by themselves rebuild it; a different userId does, through the remount.
  const provider = useDataProvider((life) => new UserDetailsWithActionDataProvider(life, record));
  const { isLoading, groups } = useObservable(provider.state);

  // Runs after the first draw, which already shows the user and, as the state starts with
  // isLoading true, the loader.
  useEffect(() => void provider.getActionList(), [provider]);

  // Both cards take their fields straight from userDetails, so they do not wait for the actions
  // and stay when that request fails. Group names and action codes serve as React keys.
  return (
    <TitledPage title="View User" onBack={wayOut} isClipped>
      <ScrollView contentContainerStyle={{ gap: 12, padding: 16 }}>
        <TeamUserItemLarge {...provider.userDetails} />
        <TeamUserManagerCard {...provider.userDetails} />
        {isLoading ? <Loader /> : null}
        {groups.map(({ group, actionTypes }) => (
          <Fragment key={group}>
            <H14PrimaryBoldText role="heading">{group}</H14PrimaryBoldText>
            {actionTypes.map((action) => (
              <ActionItem
                key={action.action}
                action={action}
                onPress={() => provider.onActionItemPressed(action)}
              />
            ))}
          </Fragment>
        ))}
      </ScrollView>
    </TitledPage>
  );
};

/** The params are the user's record. For another user the open screen starts anew. */
export const UserDetailsWithActions = (record: TeamMemberRecord) => (
  <UserView key={readText(record, 'userId')} record={record} />
);
