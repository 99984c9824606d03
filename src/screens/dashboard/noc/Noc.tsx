/*
 * Shows the button to the NOC form and runs the nudge whenever the screen gains focus. Both share
 * one provider, so a form sent from the button is stored in the same record that the next nudge
 * reads.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import { awaitAgentFix } from '../../../device/locationActions';
import { TurnmossButton } from '../../../forms/TurnmossButton';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NOCNudge } from './NOCNudge';

/** Leads to the agent's NOC form, and insists on it while the form is missing. */
export const Noc = () => {
  const nudge = useDataProvider((life) => new NOCNudge(life));
  // Called before the permission is looked at, because hooks must run in every render; the nudge
  // checks the permission itself.
  useFocusedEffectWrapper(() => void nudge.nudge());

  return checkUserPermission(AppConstants.USER_PERMISSIONS.NOC) ? (
    <TurnmossButton
      buttonText={AppConstants.NOC}
      fontSize={14}
      formType={AppConstants.SURVEY_FORM_ID.NOC}
      agentLocation={awaitAgentFix}
      onFormSubmitCallback={(success) => nudge.syncAndUpdateNOCStatus(success)}
    />
  ) : null;
};
