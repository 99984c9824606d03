/*
 * Shows one agent to their manager: a profile block on top, tabs below and a call button in the
 * app bar. The provider settles which agent is meant and loads the profile into its state, which
 * this screen observes. Header and tabs appear at once, while the profile block follows when the
 * answer is in. The store data filled along the way is emptied as the screen is left.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import type { UserInfo } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { Flex1, FlexRowAlignCenter } from '../../../uikit/layout/FlexLayouts';
import { H12GreyText, H16PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { Spacing } from '../../../uikit/tokens/Spacing';
import type { UnknownRecord } from '../../../utils/object';
import { readShown, readText } from '../../../utils/read';
import { useObservable } from '../../../utils/useObservable';
import { DailyActivityButton, NoteChip } from '../agentParts';
import { FseDetailsProvider } from './FseDetailsProvider';
import { FseTabs } from './FseTabs';

export interface FseDetailsParams {
  /** The agent's `agentId` and `name`; without it the agent whom the store holds as selected. */
  userInfo?: UnknownRecord;
}

const Profile = styled(FlexRowAlignCenter)`
  gap: ${Spacing.S12}px;
  padding: ${Spacing.S12}px;
`;

/**
 * Renders nothing until the profile has both a name and a role, because the daily activity button
 * hands both on to the next screen. The phone number is optional and merely drops its line.
 */
const ProfileBlock = ({ fseDetails }: { fseDetails: UserInfo }) => {
  const agent = {
    phoneNumber: readShown(fseDetails, 'phoneNumber'),
    userId: readText(fseDetails, 'userId'),
    name: readText(fseDetails, 'name'),
    role: readText(fseDetails, 'role'),
  };
  if (!agent.name || !agent.role) return null;
  return (
    <Profile>
      <SvgIcon svg={IconRegistry.ProfileImg} width={48} height={48} />
      <Flex1>
        <H16PrimaryBoldText>{agent.name}</H16PrimaryBoldText>
        <H12GreyText>{agent.role}</H12GreyText>
        {agent.phoneNumber ? <H12GreyText>{agent.phoneNumber}</H12GreyText> : null}
        <NoteChip icon={IconRegistry.Points} note={readText(fseDetails, 'shortNote')} />
      </Flex1>
      <DailyActivityButton agent={agent} open={NavigationHelper.push} />
    </Profile>
  );
};

const AgentDetails = (params: FseDetailsParams) => {
  const { theme } = useThemeInComp();
  // Built for one agent. The component is keyed by the agent id in its parameters, so another id
  // mounts it anew with another provider instead of changing this one.
  const provider = useDataProvider((life) => new FseDetailsProvider(life, params.userInfo));
  const { fseDetails } = useObservable(provider.state);
  // The provider's version, not the parameter: it is filled from the store when the parameter is
  // missing. It is therefore passed to the tabs after the spread parameters, where it overrides
  // theirs.
  const { userInfo } = provider;

  // Returns no cleanup; onMount registers that with the screen life itself.
  useEffect(() => provider.onMount(), [provider]);

  // The title uses the name the screen was opened with and does not wait for the profile. When
  // only an id came from the store, the general heading stands there.
  return (
    <TitledPage
      title={readText(userInfo, 'name') || AppConstants.FSE_DETAILS_HEADER_TEXT}
      isClipped
      onBack={(life) => {
        // Also runs when the screen ends, which covers ways out other than this button; clearing a
        // second time changes nothing.
        provider.clearAgentData();
        wayOut(life);
      }}
      rightComponent={
        <IconButton
          label="Call agent"
          svg={IconRegistry.PhoneWhite}
          color={theme.color.icon.lite}
          onPress={provider.call}
        />
      }
    >
      <ProfileBlock fseDetails={fseDetails} />
      <FseTabs {...params} userInfo={userInfo} fseDetails={fseDetails} />
    </TitledPage>
  );
};

/** One field agent, as their manager sees them. A link can bring another agent to the open screen: it starts anew. */
export const FseDetails = (params: FseDetailsParams) => (
  <AgentDetails key={readText(params, 'userInfo.agentId')} {...params} />
);
