/*
 * Draws the app bar over the task tabs and decides where its back button leads.
 */
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import type { UnknownRecord } from '../../../utils/object';

/** The app bar above the task tabs. */
export const TaskSearch = ({ hotspotId, parentScreen }: UnknownRecord) => {
  const life = useScreenLife();
  // Either sign is enough, a hotspot id or the map as parent screen. Back then heads for the
  // dashboard; otherwise the given parent screen is handed on.
  const isFromHotspot = Boolean(hotspotId) || parentScreen === ROUTERS.HotspotMapView;
  const goBackHandler = () => wayOut(life, isFromHotspot ? ROUTERS.ZubDashboard : parentScreen);
  return (
    <RootAppBar
      title={AppConstants.TASK_SEARCH_HEADER}
      hideClose
      showReminderWidget
      onBackPress={goBackHandler}
    />
  );
};
