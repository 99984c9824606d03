/*
 * Checks which face the list shows for which flags, when it asks for the next page, and that a ref
 * and both refresh handlers reach the platform's list.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { createRef } from 'react';
import { type FlatList, RefreshControl, Text } from 'react-native';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { GenericList, type GenericListProps } from './GenericList';

const Failure = <Text>Failed</Text>;
const Paging = <Text>More</Text>;

/**
 * The props are spread last, so a test can replace the defaults, such as the single row that
 * renders as "0 A shop".
 */
const show = (props: Partial<GenericListProps<string>>) =>
  renderWithTheme(
    <GenericList
      testID="list"
      data={['A shop']}
      renderItem={({ item, index }) => <Text>{`${index} ${item}`}</Text>}
      PaginationLoaderComponent={Paging}
      {...props}
    />,
  );

// Each row holds the face's name, the props and the texts expected on screen. An error needs both
// its flag and its view: without the view, the loader gets its turn.
it.each<[string, Partial<GenericListProps<string>>, string[]]>([
  ['an error before the loader', { showError: true, ErrorComponent: Failure, showLoader: true }, ['Failed']],
  ['the loader when there is no error view', { showError: true, showLoader: true }, ['Loading']],
  ['its rows', { ErrorComponent: Failure }, ['0 A shop']],
  ['no paging without its flag', { showPaginationLoader: true }, ['0 A shop']],
  ['the next page on its way', { showPaginationLoader: true, enablePagination: true }, ['0 A shop', 'More']],
])('shows %s', (_face, props, expected) => {
  show(props);
  // A text is looked up first as content, then as an accessibility label. The filter keeps the
  // order of this array, so the expected texts must follow it too.
  const shown = ['Failed', 'Loading', '0 A shop', 'More'].filter(
    (text) => screen.queryByText(text) ?? screen.queryByLabelText(text),
  );
  expect(shown).toEqual(expected);
});

it('fetches the next page at its end, unless the caller does its own paging', () => {
  const fetchNextPageData = jest.fn();
  const reachEnd = () => fireEvent(screen.getByTestId('list'), 'endReached');
  const first = show({ fetchNextPageData });
  reachEnd();
  expect(fetchNextPageData).not.toHaveBeenCalled();
  // Two mounted lists would share one test ID, and `getByTestId` throws when it finds more than
  // one.
  first.unmount();

  const second = show({ fetchNextPageData, enablePagination: true });
  reachEnd();
  expect(fetchNextPageData).toHaveBeenCalledTimes(1);
  second.unmount();

  const onEndReached = jest.fn();
  show({ fetchNextPageData, enablePagination: true, onEndReached });
  reachEnd();
  expect(onEndReached).toHaveBeenCalledTimes(1);
  // Still the one call from the second list: the caller's `onEndReached` replaces the list's own
  // handler and doesn't run beside it.
  expect(fetchNextPageData).toHaveBeenCalledTimes(1);
});

it('hands its caller the platform list, for scrolling', () => {
  const list = createRef<FlatList<string>>();
  show({ ref: list });
  expect(list.current?.scrollToOffset).toBeInstanceOf(Function);
});

it.each(['onPullToRefresh', 'onRefresh'])('can be pulled with %s', (name) => {
  const refresh = jest.fn();
  // `showRefreshLoader` stands in for a missing `refreshing`, whichever of the two handler names
  // is used.
  show({ [name]: refresh, showRefreshLoader: true });
  const control = screen.UNSAFE_getByType(RefreshControl);
  expect(control.props.refreshing).toBe(true);
  fireEvent(control, 'refresh');
  expect(refresh).toHaveBeenCalledTimes(1);
});
