/*
 * Puts the signed-in user's scorecard on a titled page, whose body stays empty when the user's
 * record holds no role.
 */
import { TitledPage } from '../../../components/layout/TitledPage';
import { AppConstants } from '../../../constants/AppConstants';
import { UserContext } from '../../../context/UserContext';
import { wayOut } from '../../../routing/wayOut';
import { WorkDetails } from './WorkDetails';

/** The signed-in agent's own scorecard. */
export const ScorecardScreen = () => {
  const user = UserContext.getInstance().getUserInfo();
  return (
    <TitledPage title={AppConstants.SCORE_CARD} onBack={wayOut} isClipped>
      {user.role ? <WorkDetails user={user} /> : null}
    </TitledPage>
  );
};
