/*
 * Feeds the dashboard's profile card from the stored user info, read anew at each render.
 */
import { View } from 'react-native';
import { CommonStrings } from '../../../components/layout/CommonStrings';
import { UserContext } from '../../../context/UserContext';
import { readRecord, readText } from '../../../utils/read';
import { useDashboardStyles } from '../widgets/useDashboardStyles';
import { Profile } from './Profile';

/**
 * Not the drawer's component of the same name.
 */
export const RenderProfile = () => {
  const styles = useDashboardStyles();
  const context = UserContext.getInstance();
  const agent = context.getUserInfo();
  // The fallbacks use ||, so an empty name or phone number gets the label just as a missing one
  // does; the raw lastActiveDate is checked in Profile.
  return (
    <View style={styles.profileContainer}>
      <Profile
        name={readText(agent, 'name') || CommonStrings.Name}
        phoneNumber={readText(agent, 'phoneNumber') || CommonStrings.PhoneNo}
        lastActiveDate={agent.lastActiveDate}
        shortNote={readText(agent, 'shortNote')}
        agentId={context.getAgentId()}
        kycInfo={readRecord(agent, 'userKycdetails')}
      />
    </View>
  );
};
