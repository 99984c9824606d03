/*
 * Searches for a user as soon as ten digits are entered, with no submit button. The entry's text
 * lives in the component, while the results and the loading flag live in the
 * UserSearchDataProvider. The length of the text decides both when a request goes out and whether
 * the results are visible, so the two share NUMBER_LENGTH.
 */
import { useState } from 'react';
import styled from 'styled-components/native';
import { useOnTopBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { filteredEntry } from '../../../components/inputs/filteredEntry';
import { SearchBar } from '../../../components/inputs/SearchBar';
import { Page } from '../../../components/layout/Page';
import { GenericList } from '../../../components/lists/GenericList';
import { useScreenLife } from '../../../navigation/useScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { Flex1 } from '../../../uikit/layout/FlexLayouts';
import { H12PrimaryBoldText } from '../../../uikit/text/TextVariants';
import { Spacing } from '../../../uikit/tokens/Spacing';
import { useObservable } from '../../../utils/useObservable';
import { UserSearchDataProvider } from './ManageUserDataProvider';
import { TeamManagementTexts } from './TeamManagementTexts';
import { EmptyListView, MyTeamItem } from './teamRows';

const NUMBER_LENGTH = 10;

const Results = styled(Flex1)`
  gap: ${Spacing.S8}px;
  padding: ${Spacing.S16}px;
`;

/** Finds any user by their whole phone number. */
export const UserSearch = () => {
  // Taken here because two parties need the same life: the provider and the way out.
  const life = useScreenLife();
  const provider = useDataProvider(() => new UserSearchDataProvider(life));
  const { isLoading, users } = useObservable(provider.state);
  const [text, setText] = useState('');

  const goBack = () => wayOut(life);
  // The system's back button takes the same path as the arrow in the search bar.
  useOnTopBackHandler(goBack);

  const onChangeText = (typed: string) => {
    setText(typed);
    // The second test stops a repeated change event with the same ten digits from searching again.
    // Deleting a digit and typing it anew does search, since the text was nine digits long in
    // between.
    if (typed.length === NUMBER_LENGTH && typed !== text) void provider.searchNumber(typed);
  };

  // Results are drawn only at full length, so Clear or a deleted digit hides them at once although
  // the provider still holds the users. filteredEntry is given the pattern for non-digits along
  // with the limit of ten. The cross is offered only while there is text to clear.
  return (
    <Page>
      <SearchBar
        placeholder={TeamManagementTexts.SEARCH_ZUB_PLACEHOLDER}
        keyboardType="numeric"
        {...filteredEntry(/\D/g, { value: text, maxLength: NUMBER_LENGTH, onChangeText })}
        onBack={goBack}
        onCross={text ? () => setText('') : undefined}
      />
      {text.length === NUMBER_LENGTH ? (
        <Results>
          {users.length > 0 ? (
            <H12PrimaryBoldText>{TeamManagementTexts.SHOWING_RESULT}</H12PrimaryBoldText>
          ) : null}
          <GenericList
            data={users}
            showLoader={isLoading}
            ListEmptyComponent={<EmptyListView />}
            renderItem={({ item }) => (
              <MyTeamItem record={item} isCard onPress={() => provider.onListItemPressed(item)} />
            )}
          />
        </Results>
      ) : null}
    </Page>
  );
};
