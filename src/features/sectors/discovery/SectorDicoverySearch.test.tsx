/*
 * Checks which sectors the search screen hands to its callback, in list mode and in text search,
 * and how it deals with refusals and late answers. Each test opens the screen above two other
 * routes, so closing it shows in the list of open routes. The callback is one shared mock, whose
 * recorded calls are compared whole and thus also catch extra ones.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { HSR_LAYOUT, INDIRANAGAR, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { shownErrorModal } from '../../../../test/errorModal';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { SectorDicoverySearch } from './SectorDicoverySearch';

const onSectorSelect = jest.fn();
/**
 * In the order in which the backend's list delivers them.
 */
const ALL = [KORAMANGALA, HSR_LAYOUT];

/**
 * Clears the calls of the test before and sets the permissions ahead of rendering, so the first
 * draw already sees them.
 */
const open = (params: object, permissions = ['sector_list_access']) => {
  onSectorSelect.mockClear();
  UserContext.getInstance().setRolePermissions(permissions);
  return renderScreen({
    route: 'SectorDicoverySearch',
    screen: SectorDicoverySearch,
    params: { onSectorSelect, ...params },
    beneath: ['ZubDashboard', 'TaskSearch'],
  });
};

/**
 * Submitting inside act lets the answer and the updates that follow it settle before the test goes
 * on.
 */
const search = async (text: string) => {
  const entry = screen.getByPlaceholderText('Search with complete Sector ID ');
  fireEvent.changeText(entry, text);
  await act(async () => void fireEvent(entry, 'submitEditing'));
};

// Opening with an empty selection ticks every sector, as the first case shows. In the last case
// "Select All" therefore unticks them all, submit is disabled and no call is expected. The second
// case keeps the order of ticking.
it.each([
  [[], [], ALL],
  [[HSR_LAYOUT], [KORAMANGALA], [HSR_LAYOUT, KORAMANGALA]],
  [[HSR_LAYOUT], ['Select All'], ALL],
  [[], ['Select All'], undefined],
])(
  'the list opened with %j hands over, after presses on %j, %j',
  async (selectedSectorIds, presses, chosen) => {
    await open({ selectedSectorIds });
    for (const text of [...presses, 'SUBMIT']) await press(text);
    expect(onSectorSelect.mock.calls).toEqual(chosen ? [[chosen, ALL]] : []);
  },
);

it('a failed list closes the screen and says why', async () => {
  remote.fail('GET apis/sarnet/v1/agent/accessible/sectors', 400, 'X', 'No list');
  // The failure must be set up before the screen opens, because the list is requested on opening.
  await open({});
  expect([openRouteNames(), remote.toasts()]).toEqual([['ZubDashboard', 'TaskSearch'], ['No list']]);
});

it('a sector that is not the agent’s shows the error inline, and the next one is handed over', async () => {
  await open({ workflowType: 'SECTOR_ACCESSIBILITY' }, []);
  await search(INDIRANAGAR);
  expect(screen.getByText('You have no access to this sector')).toBeTruthy();
  // Typed in lower case, the id is still handed over in its usual form. The second argument is
  // empty, as no list was loaded.
  await search(KORAMANGALA.toLowerCase());
  expect(onSectorSelect.mock.calls).toEqual([[[KORAMANGALA], []]]);
});

it('for a new agent any sector that exists will do, but no blank', async () => {
  await open({ workflowType: 'SECTOR_VALIDATION', showSectorList: false });
  await search(INDIRANAGAR);
  // The same id with a leading blank is refused, so the mock still holds just the call before it.
  await search(` ${INDIRANAGAR}`);
  expect(onSectorSelect.mock.calls).toEqual([[[INDIRANAGAR], []]]);
  expect(shownErrorModal()).toMatchObject({ heading: 'Error', body: 'Invalid sector' });
});

// Each body is the one that would have an effect: a failed list would raise a toast and close a
// screen, and a successful search would call the callback.
it.each([
  ['list', 'accessible/sectors', { success: false }],
  ['search', 'isAccessible/:id', { success: true }],
])('a late answer to the %s moves nothing once the agent has left', async (mode, path, body) => {
  const held = remote.hold(`GET apis/sarnet/v1/agent/${path}`);
  await open({ workflowType: 'SECTOR_ACCESSIBILITY', showSectorList: mode === 'list' });
  if (mode === 'search') await search(KORAMANGALA);
  await act(async () => remote.pressBack());
  await act(async () => held.answer(body));
  // The two lower routes must remain, which shows that the late answer did not close one more
  // screen.
  expect([openRouteNames(), remote.toasts(), onSectorSelect.mock.calls]).toEqual([
    ['ZubDashboard', 'TaskSearch'],
    [],
    [],
  ]);
});
