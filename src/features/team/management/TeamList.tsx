/*
 * Shows the manager's reportees under a block that leads to the phone search. The screen builds a
 * TeamListDataProvider, asks it once for the reportees, and redraws from its observable state. A
 * press on a row goes back to the provider with that row's record, while the search button
 * navigates by itself.
 */
import { useEffect } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { TitledPage } from '../../../components/layout/TitledPage';
import { GenericList } from '../../../components/lists/GenericList';
import { IconRegistry } from '../../../constants/IconRegistry';
import { ROUTERS } from '../../../constants/ROUTERS';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { wayOut } from '../../../routing/wayOut';
import { SvgIcon } from '../../../uikit/images/SvgIcon';
import { H12GreyText, H14GreyText, H14PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Color } from '../../../uikit/tokens/Color';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { DebouncedTouchable } from '../../../uikit/touchables/OpacityTouchable';
import { useObservable } from '../../../utils/useObservable';
import { TeamListDataProvider } from './ManageUserDataProvider';
import { TeamManagementTexts } from './TeamManagementTexts';
import { EmptyListView, MyTeamItem } from './teamRows';

const SearchBlock = styled.View`
  gap: ${Spacing.S4}px;
  padding: ${Spacing.S16}px ${Spacing.S16}px ${Spacing.S4}px;
`;

/** Only looks like an entry: the number is typed on the search screen. */
const SearchButton = styled(DebouncedTouchable)`
  flex-direction: row;
  align-items: center;
  gap: ${Spacing.S8}px;
  min-height: ${Spacing.S48}px;
  margin: ${Spacing.S8}px 0 ${Spacing.S16}px;
  padding: 0 ${Spacing.S16}px;
  border: 1px solid ${Color.Main.medium};
  border-radius: ${Spacing.S24}px;
`;

export const TeamList = () => {
  // The provider gets the screen's life from useDataProvider, and its state is the one source of
  // both the rows and the loader.
  const provider = useDataProvider((life) => new TeamListDataProvider(life));
  const { isLoading, users } = useObservable(provider.state);

  // The void matters: an effect may return only a cleanup function, and getAllReporteesList's
  // result is not one. The provider is the sole dependency, so an ordinary redraw does not ask
  // again.
  useEffect(() => void provider.getAllReporteesList(), [provider]);

  // The empty view is given its own title and desc, because its defaults speak of a phone number
  // that is not registered, which would be wrong for a manager without reportees. Rows leave out
  // isCard, so each is closed by a line below and not by a frame as in the search results.
  return (
    <TitledPage title="Team Management" onBack={wayOut} isClipped>
      <SearchBlock>
        <H14PrimaryBoldText role="heading">{TeamManagementTexts.ZUB_USER_SEARCH}</H14PrimaryBoldText>
        <H12GreyText>{TeamManagementTexts.TEAM_LIST_SUBTITLE}</H12GreyText>
        <SearchButton onPress={() => NavigationHelper.navigate(ROUTERS.UserSearch)}>
          <SvgIcon svg={IconRegistry.SearchBlack} />
          <H14GreyText>{TeamManagementTexts.SEARCH_PLACEHOLDER}</H14GreyText>
        </SearchButton>
        <H14PrimaryBoldText role="heading">{TeamManagementTexts.MY_TEAM}</H14PrimaryBoldText>
      </SearchBlock>
      <GenericList
        data={users}
        showLoader={isLoading}
        ListEmptyComponent={<EmptyListView title="No reportees in your team" desc="" />}
        renderItem={({ item }) => (
          <MyTeamItem record={item} onPress={() => provider.onListItemPressed(item)} />
        )}
      />
    </TitledPage>
  );
};
