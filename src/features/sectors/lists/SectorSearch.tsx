/*
 * Sends the typed sector id on submit and shows the hits, which travel through the store:
 * `searchSector` writes `searchedSectorList` and this screen selects it. The text decides what is
 * shown: an empty field gives the empty state, any other text the stored results. Typing alone
 * sends nothing.
 */
import { useEffect, useState } from 'react';
import { StatusBar } from 'react-native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { GreyPage } from '../../../components/layout/cardStyles';
import { EmptyState } from '../../../components/lists/EmptyState';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import { dismissKeyboard } from '../../../host/keyboard';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { useAppDispatch, useAppSelector } from '../../../store/storeHooks';
import { useThemeInComp } from '../../../uikit/theme/useThemeInComp';
import { loadSearchedSectorList, searchSector } from './agentSectorActions';
import { SectorList } from './SectorList';

/** Finds any sector by its id. */
export const SectorSearch = () => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const dispatch = useAppDispatch();
  const results = useAppSelector(({ userDashboard }) => userDashboard.searchedSectorList);
  const [text, setText] = useState('');
  const displaySearchEmpty = text === '';

  useEffect(() => {
    // The field is also empty on opening, so the steps below remove the hits of an earlier visit
    // as well.
    if (!displaySearchEmpty) return;
    // Taking a new token and ignoring it makes a search that is still running outdated, so its
    // late hits cannot fill the list that is emptied next.
    life.newest('search');
    dispatch(loadSearchedSectorList([]));
  }, [displaySearchEmpty, dispatch, life]);

  const leave = () => {
    dismissKeyboard();
    return wayOut(life, ROUTERS.SectorPerformance);
  };
  useOnTopBackHandler(leave);

  const search = () => {
    // The token goes along as `isWanted`: after a search for `A1` and then one for `A12`, the
    // first is no longer the newest. No `onDone` is needed, since the hits arrive through the
    // store.
    if (text) void dispatch(searchSector(text, undefined, life.newest('search')));
  };

  // The details replace the search and name the sector list, not this screen, as their parent.
  return (
    <GreyPage>
      <StatusBar backgroundColor={theme.color.main.primary} barStyle="light-content" />
      <SearchBar
        placeholder="Enter Sector Id.."
        autoCapitalize="characters"
        value={text}
        onChangeText={setText}
        onSubmitEditing={search}
        onCross={leave}
        crossLabel="Close"
      />
      {displaySearchEmpty ? (
        <EmptyState url={AppConstants.IMAGE_URL.NO_MERCHANT} text={AppConstants.NO_MERCHANTS_AVAILABLE} />
      ) : (
        <SectorList
          sectorList={results}
          onSelect={() =>
            NavigationHelper.replace(ROUTERS.SectorDetail, { parentScreen: ROUTERS.SectorPerformance })
          }
        />
      )}
    </GreyPage>
  );
};
