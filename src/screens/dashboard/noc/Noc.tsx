import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../constants/AppConstants';
import { TurnmossButton } from '../../../forms/TurnmossButton';
import { useFocusedEffectWrapper } from '../../../navigation/useFocusedEffectWrapper';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { useAppSelector } from '../../../store/storeHooks';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { NOCNudge } from './NOCNudge';

/** Leads to the agent's NOC form, and insists on it while the form is missing. */
export const Noc = () => {
  const { lat, long } = useAppSelector(({ location }) => location);
  const agentLocation = { latitude: lat, longitude: long };
  const position = useLatest(agentLocation);
  const nudge = useDataProvider((life) => new NOCNudge(life, () => position.current));
  useFocusedEffectWrapper(() => void nudge.nudge());

  return checkUserPermission(AppConstants.USER_PERMISSIONS.NOC) ? (
    <TurnmossButton
      buttonText={AppConstants.NOC}
      fontSize={14}
      formType={AppConstants.SURVEY_FORM_ID.NOC}
      agentLocation={agentLocation}
      onFormSubmitCallback={(success) => nudge.syncAndUpdateNOCStatus(success)}
    />
  ) : null;
};
