/*
 * Loads the agent's sectors when the screen appears and lists them from the store. The request's
 * promise serves just to end the loading state; the rows come from
 * `userDashboard.usersSectorList`, which the screen watches. From here a row leads to the sector's
 * details, and the app bar leads to the search if the permission allows it.
 */
import { useEffect, useState } from 'react';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { GreyPage } from '../../../components/layout/cardStyles';
import { EmptyState } from '../../../components/lists/EmptyState';
import { AppConstants } from '../../../constants/AppConstants';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { RootAppBar } from '../../../uikit/bars/RootAppBar';
import { IconButton } from '../../../uikit/buttons/IconButton';
import { Loader } from '../../../uikit/status/Loader';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { getUsersSectorList } from '../shared/getUsersSectorList';
import { SectorList } from './SectorList';

const { SECTOR_SEARCH } = AppConstants.USER_PERMISSIONS;

/** The agent's own sectors. */
export const SectorPerformance = () => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  const sectors = useAppSelector(({ userDashboard }) => userDashboard.usersSectorList);
  // Starts as true because the effect runs after the first render; otherwise the empty state, or a
  // list from an earlier visit, would flash up before the request begins.
  const [isLoading, setLoading] = useState(true);

  useEffect(() => {
    // Ends loading without looking at the result, so whatever the store holds by then is shown.
    void dispatch(getUsersSectorList()).then(() => setLoading(false));
  }, [dispatch]);
  const goHome = () => wayOut(life, ROUTERS.ZubDashboard);
  useOnTopBackHandler(goHome);

  // Goes to the rows for the report map and to the details as a route parameter, so that both can
  // lead back here.
  const parentScreen = ROUTERS.SectorPerformance;
  const body = () => {
    if (isLoading) return <Loader />;
    // Checked here because an untitled `SectorList` draws nothing for an empty list, which would
    // leave a blank page.
    if (sectors.length === 0)
      return <EmptyState url={AppConstants.IMAGE_URL.NO_MERCHANT} text={AppConstants.NO_SECTOR_AVAILABLE} />;
    return (
      <SectorList
        sectorList={sectors}
        parentScreen={parentScreen}
        onSelect={() => NavigationHelper.navigate(ROUTERS.SectorDetail, { parentScreen })}
      />
    );
  };

  return (
    <GreyPage>
      <RootAppBar
        title={AppConstants.SECTOR_PERFORMANCE}
        onBackPress={goHome}
        hideClose
        rightComponent={
          checkUserPermission(SECTOR_SEARCH) ? (
            <IconButton
              label="Search"
              svg={IconRegistry.Search}
              color={theme.color.icon.lite}
              onPress={() => NavigationHelper.navigate(ROUTERS.SectorSearch)}
            />
          ) : null
        }
      />
      {body()}
    </GreyPage>
  );
};
