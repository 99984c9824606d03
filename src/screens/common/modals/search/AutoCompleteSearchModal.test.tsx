/*
 * Drives the modal through two overlapping searches and a choice. The mock of fetchData keeps each
 * callback it is given, so the test decides when and in which order the searches are answered.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { openRoutes, renderScreen } from '../../../../../test/renderScreen';
import { AutoCompleteSearchModal } from './AutoCompleteSearchModal';

type OnFetched = (results: string[]) => void;

const onSelect = jest.fn();
const fetchData = jest.fn<void, [string, OnFetched]>();

const open = () =>
  renderScreen({
    route: 'AutoCompleteSearchModal',
    screen: AutoCompleteSearchModal,
    params: { placeholder: 'Search City', fetchData, onSelect },
    beneath: ['PosAddressDetails'],
  });

const type = (text: string) => fireEvent.changeText(screen.getByPlaceholderText('Search City'), text);
const answer = (request: number, results: string[]) => act(() => fetchData.mock.calls[request]?.[1](results));

it('asks from the third character on, shows the answer to the newest text and hands the choice over', async () => {
  await open();
  type('Pu');
  expect(fetchData).not.toHaveBeenCalled();
  type('Pun');
  expect(screen.getByLabelText('Loading')).toBeOnTheScreen();
  type('Pune');
  // The newer request, index 1, is answered first; the late answer to 'Pun' must then be dropped.
  answer(1, ['Pune']);
  answer(0, ['Pune', 'Punganur']);
  // Two characters are below the default minimum of three, so no third request goes out and the
  // list for 'Pune' stays.
  type('Pu');
  expect(fetchData.mock.calls.map(([query]) => query)).toEqual(['Pun', 'Pune']);
  expect(screen.queryByText('Punganur')).toBeNull();
  fireEvent.press(screen.getByText('Pune'));
  expect(onSelect.mock.calls).toEqual([['Pune']]);
  expect(openRoutes()).toHaveLength(1);
});
