import { IncentivesContainer } from '../../features/team/incentives/IncentivesContainer';
import { SceneGroup, scene } from '../../navigation/SceneGroup';

/** The home screen's quick link names this route; the table of route names does not. */
const ROUTE_KEYS = { AgentIncentives: 'AgentIncentives' } as const;

export class IncentiveSummaryRoutes extends SceneGroup {
  constructor() {
    super([scene(ROUTE_KEYS.AgentIncentives, () => IncentivesContainer)]);
  }
}
