/*
 * Shows a text field over a list and fills the list through a callback that comes in as a route
 * param. Each change of the text goes through search, which stores it and, once it is long enough,
 * calls fetchData; the answer comes back into results and ends the loading sign. A press on a row
 * gives its text to onSelect and then leaves the screen.
 */
import { useState } from 'react';
import { ActivityIndicator } from 'react-native';
import styled from 'styled-components/native';
import { SearchEntry } from '../../../../components/inputs/SearchEntry';
import { Page } from '../../../../components/layout/Page';
import { GenericList } from '../../../../components/lists/GenericList';
import { IconRegistry } from '../../../../constants/IconRegistry';
import { useScreenLife } from '../../../../navigation/useScreenLife';
import { NavigationHelper } from '../../../../routing/NavigationHelper';
import { IconButton } from '../../../../uikit/buttons/IconButton';
import { Body } from '../../../../uikit/text/textStyles';
import { useThemeInComp } from '../../../../uikit/theme/useThemeInComp';
import { Color } from '../../../../uikit/tokens/Color';
import { Spacing } from '../../../../uikit/tokens/Spacing';
import { OpacityTouchable } from '../../../../uikit/touchables/OpacityTouchable';
import { readNumber, readText } from '../../../../utils/read';
import { asHandler } from '../../shared/asHandler';

interface AutoCompleteSearchModalProps {
  placeholder?: string;
  /** Length of the shortest text that is searched for. */
  minCharacters?: number;
  /** Calls `onFetched` with the texts that match. */
  fetchData?: (query: string, onFetched: (results: readonly string[]) => void) => void;
  onSelect?: (result: string) => void;
}

const SearchBar = styled.View`
  flex-direction: row;
  align-items: center;
  padding: ${Spacing.S4}px ${Spacing.S16}px ${Spacing.S4}px ${Spacing.S4}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.medium};
`;

const Row = styled(OpacityTouchable)`
  min-height: 48px;
  justify-content: center;
  padding: ${Spacing.S8}px ${Spacing.S16}px;
  border-bottom-width: 1px;
  border-bottom-color: ${Color.Separator.lite};
`;

const { Regular: Result } = Body.L();

const DEFAULT_MIN_CHARACTERS = 3;

/** A search over texts that the flow beneath fetches while the agent types. */
export const AutoCompleteSearchModal = (props: AutoCompleteSearchModalProps) => {
  const { theme } = useThemeInComp();
  const life = useScreenLife();
  const [isLoading, setIsLoading] = useState(false);
  const [query, setQuery] = useState('');
  const [results, setResults] = useState<readonly string[]>([]);
  const placeholder = readText(props, 'placeholder');

  // Text that is too short changes the field alone: the previous results, or a search still
  // running, stay as they are. With the default of 3, 'Pu' asks for nothing and 'Pun' does.
  const search = (text: string) => {
    setQuery(text);
    if (text.length >= readNumber(props, 'minCharacters', DEFAULT_MIN_CHARACTERS)) {
      // Taken before the call, so that it stands for this one request. When 'Pune' is typed while
      // 'Pun' is still out, the check made for 'Pun' fails from then on.
      const isNewest = life.newest();
      setIsLoading(true);
      asHandler(props.fetchData)(text, (found) => {
        // An outdated answer must leave isLoading alone too, because the newer request is still
        // out and ends the loading itself.
        if (!isNewest()) return;
        // The flow decides what it passes here; anything but an array becomes an empty list.
        setResults(Array.isArray(found) ? found : []);
        setIsLoading(false);
      });
    }
  };

  // The handler runs before the step back, so the modal is still open at that moment. Through
  // asHandler a missing onSelect does nothing, and the modal closes all the same.
  const select = (result: string) => {
    asHandler(props.onSelect)(result);
    NavigationHelper.goBack();
  };

  return (
    <Page>
      <SearchBar>
        <IconButton
          label="Back"
          svg={IconRegistry.ArrowBack}
          size={20}
          color={theme.color.text.dark}
          onPress={() => NavigationHelper.goBack()}
        />
        <SearchEntry
          autoFocus
          aria-label={placeholder || 'Search'}
          placeholder={placeholder}
          value={query}
          onChangeText={search}
        />
      </SearchBar>
      {isLoading ? (
        <ActivityIndicator
          size="large"
          color={theme.color.main.secondary}
          style={{ padding: 24 }}
          aria-label="Loading"
        />
      ) : (
        <GenericList
          data={results}
          renderItem={({ item }) => (
            <Row onPress={() => select(item)}>
              <Result>{item}</Result>
            </Row>
          )}
        />
      )}
    </Page>
  );
};
