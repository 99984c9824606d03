import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenRef } from '../../../navigation/openScreens';
import type { NavigationMeta } from '../../../routing/TrackedNavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { readText } from '../../../utils/read';
import { JourneyRouteKeys } from '../config/JourneyRouteKeys';
import type { StepSettings } from './stepContract';

const JOURNEY_SCREENS = [ROUTERS.DevicesInitLanding, ...Object.values(JourneyRouteKeys)];

/** Where the agent came from, else the journey's own default, else the dashboard. */
export const getSourceScreen = ({
  taskParams,
  journeyMeta,
}: Pick<StepSettings, 'taskParams' | 'journeyMeta'>): string =>
  readText(taskParams, 'sourceScreen', journeyMeta.defaultSourceScreen ?? ROUTERS.ZubDashboard);

/** The one exit of all steps: none of the journey's screens stays open. */
export const leaveJourney = (screen: ScreenRef, target: string | undefined, meta?: NavigationMeta): void =>
  void wayOut(screen, target, { flow: JOURNEY_SCREENS, meta });
