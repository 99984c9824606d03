/*
 * Drives the sector report through its rendered screen against a simulated backend, and checks
 * what reaches the map, the store and the request log. Each test calls `open`, which puts a known
 * sector id and an empty filter into the store before the screen mounts; the helpers then work the
 * filter sheet and the id field. Requests are read back as short strings, so their order and page
 * numbers are part of what is checked. Some tests hold or fail a route for a while and restore it
 * later, to place an answer after a newer step.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MANAGER } from '../../../../dev/backend/world/people';
import { near } from '../../../../dev/backend/world/places';
import { MERCHANTS, STORES } from '../../../../dev/backend/world/sampleMerchants';
import { HSR_LAYOUT, INDIRANAGAR, KORAMANGALA } from '../../../../dev/backend/world/sectors';
import { remote } from '../../../../dev/host/remoteControl';
import { mapView } from '../../../../test/mapView';
import { openAs } from '../../../../test/openAs';
import { openRouteNames } from '../../../../test/renderScreen';
import { scrollToEnd } from '../../../../test/scrollList';
import { tap, topRoute } from '../../../../test/steps';
import { AppConstants } from '../../../constants/AppConstants';
import { AppStore } from '../../../store/AppStore';
import { getObjectValue } from '../../../utils/object';
import { readList, readNumber, readText } from '../../../utils/read';
import { clearSelectedSectorFilters, loadSectorId } from './sectorReportActions';

// `void` keeps the hook from returning the jest object; a hook may return only nothing or a
// promise.
beforeEach(() => void jest.useFakeTimers());
afterEach(() => {
  // Pending timers are dropped while the fakes are still installed, so that none of them outlives
  // its test.
  jest.clearAllTimers();
  jest.useRealTimers();
});

const SECTOR = 'apis/merchant-onboarding/v3/fos-app/sector';
const PAGES = `POST ${SECTOR}/:id/merchants`;
/**
 * Gives one string per page request, made of sector id, filter values and page number. The id is
 * the last but one part of the path, just before `merchants`. Several values come out joined by
 * commas, because a list is put into a template string.
 */
const asked = () =>
  remote
    .requests(PAGES)
    .map(
      ({ path, body }) =>
        `${path.split('/').at(-2)} ${readList(body, 'filterValue')} ${readNumber(body, 'pageNo')}`,
    );
const stored = () => AppStore.getState().sectorReport.merchantsList;

/**
 * The id has to be in the store before the screen opens: the provider copies it into its field
 * once, at creation, and looks up an outline on mount only if that field is not empty.
 */
const open = async () => {
  AppStore.dispatch(loadSectorId(KORAMANGALA));
  AppStore.dispatch(clearSelectedSectorFilters());
  await openAs('Manager', 'SectorReport', { parentScreen: 'SectorPerformance' });
};

/**
 * CLEAR comes before the choices, so that they replace an earlier filter instead of adding to it.
 */
const filter = async (...choices: string[]) => {
  for (const text of ['Filters', 'CLEAR', ...choices, 'APPLY']) await tap(text);
};

const type = (text: string) => fireEvent.changeText(screen.getByLabelText('Enter Sector ID..'), text);
/**
 * Typing only changes the field; the submit event starts the look-up. The async `act` lets the
 * work that it sets off go on before the test continues.
 */
const submit = async (text: string) => {
  type(text);
  await act(async () => fireEvent(screen.getByLabelText('Enter Sector ID..'), 'submitEditing'));
};

it('draws outline and markers where their coordinates say, and reads the pages in order', async () => {
  await open();
  const corner = near(1500, -1100);
  // Outline points are longitude first, as in GeoJSON, while the markers further down are latitude
  // first.
  expect(mapView.polygons()[0]?.lngLat).toContainEqual([corner.longitude, corner.latitude]);
  // An outline without a chosen filter asks for no merchants.
  expect(asked()).toEqual([]);

  await filter('Gold', 'Silver', 'Bronze');
  const { place } = remote.world().store(STORES.lakshmi);
  expect(mapView.markers()[0]?.latLng).toEqual([place.latitude, place.longitude]);
  // The second page fails once. The pager then has to ask for page 2 again and not go on to 3,
  // hence the two 2s below.
  remote.fail(PAGES, 500);
  await scrollToEnd();
  remote.restore(PAGES);
  // Three gestures bring only two more requests. At 20 a page, 50 merchants fill pages of 20, 20
  // and 10, so the third gesture finds nothing left to load.
  for (let gesture = 0; gesture < 3; gesture += 1) await scrollToEnd();
  expect(asked().map((request) => request.at(-1))).toEqual(['1', '2', '2', '3']);
  expect(mapView.markers()).toHaveLength(50);
  expect(screen.getByText('50 Merchant(s)')).toBeTruthy();
}, 90_000);

it('a new filter starts at its first page and drops the page that is out', async () => {
  await open();
  await filter('Gold', 'Silver');
  // Page 2 of the first filter is held back, so that its answer arrives after the new filter has
  // been applied.
  const late = remote.hold(PAGES);
  await scrollToEnd();
  remote.restore(PAGES);
  await filter('Silver');
  await act(async () => late.answer());
  await scrollToEnd();
  // The first two requests, pages 1 and 2 of the old filter, are cut off; the new filter has to
  // count from 1 again.
  expect(asked().slice(2)).toEqual([`${KORAMANGALA} SILVER 1`, `${KORAMANGALA} SILVER 2`]);
  expect(new Set(stored().map((item) => readText(item, 'filterValue')))).toEqual(new Set(['SILVER']));
});

it('only the sector whose outline shows is asked for', async () => {
  await open();
  // Text that has not been submitted must not reach the request: the filter that follows still
  // asks for the sector on the map.
  type('typed');
  await filter('Gold');
  await submit('AB-12');
  // The refused id left no sector shown, so this filter is stored but sends nothing.
  await filter('Silver');
  expect([asked(), remote.toasts(), mapView.polygons()]).toEqual([
    [`${KORAMANGALA} GOLD 1`],
    ['Invalid SectorId'],
    [],
  ]);

  // The first of two look-ups is answered last. Its outline must not lead to a request, since a
  // newer id has been submitted in the meantime.
  const late = remote.hold(`GET ${SECTOR}/${INDIRANAGAR}/vertices`);
  await submit(INDIRANAGAR);
  await submit(HSR_LAYOUT.toLowerCase());
  await act(async () => late.answer());
  // SILVER is still the stored filter, so the new outline asks with it at once, without another
  // APPLY. The id was typed in lower case and is sent in capitals.
  expect(asked().slice(1)).toEqual([`${HSR_LAYOUT} SILVER 1`]);
  expect(AppStore.getState().sectorReport.sectorId).toBe(HSR_LAYOUT);
});

it('a row opens its store with the merchant’s id at the top of the record', async () => {
  // The merchant's id sits only in the nested `merchant` here, while both checks at the end expect
  // it at the top of the record.
  const item = {
    storeId: STORES.chai,
    storeName: 'Chai',
    distance: 1234,
    merchant: { merchantId: MERCHANTS.chai },
  };
  // Two empty records stand in front, so the tapped row has index 2, and the list has to cope with
  // items that lack every field.
  remote.answer(PAGES, { success: true, data: { total: 3, response: [{}, {}, item] } });
  await open();
  await filter('Gold');
  // The distance is divided by 1000 and keeps three decimals: 1234 gives 1.234.
  expect(screen.getByText('1.234 kms')).toBeTruthy();
  expect(screen.queryByLabelText(/^(Call|Directions)$/)).toBeNull();
  await tap('Chai');
  expect(topRoute()).toEqual({
    name: 'StoreDetail',
    params: {
      parentScreen: 'SectorReport',
      selectedStoreIndex: 2,
      merchantInfo: { ...item, merchantId: MERCHANTS.chai },
    },
  });
  expect(readList(AppStore.getState().storeDetails, 'merchantList')[2]).toMatchObject({
    merchantId: MERCHANTS.chai,
  });
});

// `true` opens the survey, `false` records the attempt but stays on the report, and `undefined`
// marks a tap that sends no survey event at all.
it.each([
  ['Juice Corner', true],
  ['Highway Dhaba', false],
  ['Flower Cart', false],
  ['Lakshmi Provision Store', undefined],
])('the survey on %s is allowed: %s', async (name, isAllowed) => {
  await open();
  await filter('Competition', 'Tagged', 'Untagged');
  await tap(name);
  expect(
    remote.events('UNTAGGED_MERCHANT_SELECTED').map(({ data }) => getObjectValue(data, 'isAllowed')),
  ).toEqual(isAllowed === undefined ? [] : [isAllowed]);
  expect(topRoute()).toMatchObject(
    isAllowed
      ? { name: 'TurnmossSurvey', params: { context: { agentId: MANAGER } } }
      : { name: 'SectorReport' },
  );
});

it('the agent sees that the survey waits for the position', async () => {
  await open();
  await filter('Competition', 'Untagged');
  // The position call is taken but not answered, so the waiting text stays up long enough to be
  // checked.
  remote.answerCall('Geolocation.getCurrentPosition', () => {});
  await tap('Juice Corner');
  expect(screen.getByText(AppConstants.UPDATING_LOCATION)).toBeTruthy();
});

it('back forgets filter and merchants', async () => {
  await open();
  await filter('Gold');
  await tap('Back');
  expect(openRouteNames().slice(1)).toEqual(['SectorPerformance']);
  expect(AppStore.getState().sectorReport).toMatchObject({
    selectedFilters: {},
    merchantsList: [],
    total: 0,
  });
});

it('the map stays on its sector after an id that leads nowhere', async () => {
  await open();
  const framed = mapView.camera();
  await submit('AB-12');
  expect(framed).toHaveProperty('bounds');
  // `framed` was read before the bad id and had bounds. Now there are neither bounds nor a centre,
  // so nothing tells the map to move.
  expect(mapView.camera()).toEqual({ centerLatLng: undefined });
});

it('without a fix no survey opens, and no later screen finds the GPS page raised', async () => {
  await open();
  await filter('Competition', 'Untagged');
  remote.failPosition(2);
  await tap('Juice Corner');
  await act(async () => remote.pressBack());
  expect(openRouteNames()).not.toContain('TurnmossSurvey');
  // The flag lives in the store and not in the screen, so a raised one would still be there for
  // the next screen.
  expect(AppStore.getState().modal.openGPS).toBe(false);
});

it('the sheet’s spinner ends after a failure that the session has dealt with', async () => {
  await open();
  remote.fail(PAGES, 400, 'SMS_VERIFICATION_EXPIRED');
  await filter('Gold');
  expect(screen.getByText('No merchants.')).toBeTruthy();
});
