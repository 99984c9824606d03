import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { TitledPage } from '../../sectors/shared/TitledPage';
import { WorkDetails } from './WorkDetails';

/** The signed-in agent's own scorecard. */
export const ScorecardScreen = () => {
  const user = UserContext.getInstance().getUserInfo();
  return (
    <TitledPage title={AppConstants.SCORE_CARD}>{user.role ? <WorkDetails user={user} /> : null}</TitledPage>
  );
};
