/*
 * Runs the sector screens inside the whole app against a simulated backend, steered through
 * remote. Failures and held answers are mostly arranged before the step that triggers the request;
 * then the tests tap through the screens and check texts, open routes, toasts and requests. Route
 * checks slice off the lowest route, so they list only what was opened above it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { AGENT } from '../../../../dev/backend/world/people';
import { INDIRANAGAR, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { openAs } from '../../../../test/openAs';
import { openRouteNames } from '../../../../test/renderScreen';
import { nth, tap, topRouteName } from '../../../../test/steps';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { AppStore } from '../../../store/AppStore';
import { loadSectorListing } from '../shared/getUsersSectorList';

beforeEach(() => void jest.useFakeTimers());
// Pending timers are cleared while the fake clock is still installed, so none of them outlives its
// test.
afterEach(() => {
  jest.clearAllTimers();
  jest.useRealTimers();
});

/**
 * Names the list's request, and is also the stem for one sector's detail and for the search.
 */
const SECTORS = 'GET apis/merchant-onboarding/v3/fos-app/merchant/sector';
const back = () => act(async () => NavigationHelper.goBack());

it('a card opens its sector with agents, attributes and total; map and back return to it', async () => {
  await openAs('Manager', 'SectorPerformance');
  await tap(KORAMANGALA);
  for (const text of ['Agent List', 'Asha Nair', 'Koramangala', '50 Merchants'])
    expect(screen.getByText(text)).toBeTruthy();
  expect(screen.queryByText('Sector')).toBeNull();
  await tap('Sector map');
  // The map takes the detail screen's place in the stack, so going back has to open the detail
  // anew, total included.
  expect(openRouteNames().slice(1)).toEqual(['SectorPerformance', 'SectorReport']);
  await act(async () => remote.pressBack());
  expect(screen.getByText('50 Merchants')).toBeTruthy();
  await tap('VIEW ALL');
  expect(openRouteNames().slice(1)).toEqual(['SectorPerformance', 'MerchantListing']);
});

// A refusal can also arrive with status 200, so the HTTP status alone must not decide success. The
// row then reads "Merchants" with no number, as a 0 would pass for a real count.
it.each([500, 200])('a count refused with status %i is told, and is not 0', async (status) => {
  await openAs('Manager', 'SectorPerformance');
  remote.fail(
    'POST apis/merchant-onboarding/v3/fos-app/service/merchant/list',
    status,
    'NO',
    'No count today',
  );
  await tap(KORAMANGALA);
  expect(remote.toasts()).toEqual(['No count today']);
  expect(screen.getByText('Merchants')).toBeTruthy();
});

it('back leads home and forgets the sector', async () => {
  await openAs('Manager', 'SectorPerformance');
  await tap(KORAMANGALA);
  await act(async () => remote.pressBack());
  expect(topRouteName()).toBe('ZubDashboard');
  expect(AppStore.getState().sectorDetail).toMatchObject({ selectedSectorId: '', currentSectorUsers: [] });
  // Clearing the sector changes the id while the screen is still drawn. A second count request
  // here would mean that the effect ran on for the emptied id.
  expect(remote.requests('POST apis/merchant-onboarding/v3/fos-app/service/merchant/list')).toHaveLength(1);
});

it('"Details" of an agent takes the sector’s place, and the next sector shows nothing of the last', async () => {
  await openAs('Manager', 'SectorPerformance');
  await tap(KORAMANGALA);
  await tap(nth('Details', 0));
  expect(openRouteNames().slice(1)).toEqual(['SectorPerformance', 'FseDetails']);
  for (const text of ['FSE Details', 'Asha Nair']) expect(screen.getByText(text)).toBeTruthy();
  await back();
  await tap(INDIRANAGAR);
  // This sector has no merchants and no agents, so any total or agent list seen here would be left
  // over from the one before.
  expect(screen.getByText('0 Merchants')).toBeTruthy();
  expect(screen.queryByText('Agent List')).toBeNull();
});

it('a late answer on the sector before is dropped', async () => {
  // Holds the first sector's detail until the second is on screen, so the answers arrive in the
  // wrong order.
  const late = remote.hold(`${SECTORS}/${KORAMANGALA}`);
  await openAs('Manager', 'SectorPerformance');
  await tap(KORAMANGALA);
  await back();
  await tap(INDIRANAGAR);
  await act(async () => late.answer());
  expect(screen.getByText('Indiranagar')).toBeTruthy();
});

it('the list’s spinner ends after a failure that the session has dealt with', async () => {
  // Starts from an empty list, so the text checked below can appear only once the spinner is gone.
  AppStore.dispatch(loadSectorListing([]));
  remote.fail(SECTORS, 400, 'SMS_VERIFICATION_EXPIRED');
  await openAs('Agent', 'SectorPerformance');
  expect(screen.getByText('No Sector available, you can search here')).toBeTruthy();
});

it('without the permissions there is no search, no map and no way into a sector', async () => {
  // Permissions are emptied before the app opens, so the screen is drawn without them from the
  // start.
  remote.world().person(AGENT).permissions = [];
  await openAs('Agent', 'SectorPerformance');
  expect(screen.queryByLabelText(/^(Search|Map of)/)).toBeNull();
  await tap(KORAMANGALA);
  expect(topRouteName()).toBe('SectorPerformance');
});

it('the search keeps its results over one without hits, and sends its text as one value', async () => {
  await openAs('Agent', 'SectorPerformance');
  await tap('Search');
  const entry = screen.getByPlaceholderText('Enter Sector Id..');
  // The first text finds a sector and the second finds none. The second also holds & and =, which
  // would split into a separate parameter if the text were not encoded.
  for (const text of ['IND', 'X&all=1']) {
    fireEvent.changeText(entry, text);
    await act(async () => fireEvent(entry, 'submitEditing'));
  }
  expect(remote.lastRequest(`${SECTORS}/search`)?.query).toEqual({ sectors: 'X&all=1' });
  // The hit of the first search must still be there to tap.
  await tap(INDIRANAGAR);
  expect(openRouteNames().slice(1)).toEqual(['SectorPerformance', 'SectorDetail']);
});
