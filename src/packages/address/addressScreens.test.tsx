/*
 * Runs the form and the map through the real framework object against a simulated backend. `start`
 * sends the init call, whose answer decides which of the two screens opens. Requests can be
 * answered, failed or held; holding one lets a test place a second press, a tap or a back step
 * before the answer. Fake timers are on throughout, so waiting is done by the step helpers.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { MERCHANTS, STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { mapView } from '../../../test/mapView';
import { openRouteNames, renderScreen, START } from '../../../test/renderScreen';
import { letTimePass, settle } from '../../../test/steps';
import { URL_CONFIG } from '../../host/UrlConfig';
import { navigate, pop, push, replace } from '../../navigation/navigationActions';
import { latLng } from '../../utils/coordinates';
import { ROUTE_KEYS } from '../shared/ROUTE_KEYS';
import { AddressFrameworkManager } from './shared/AddressFrameworkManager';
import type { AddressFormConfig } from './shared/addressHost';

const UPDATE = 'apis/merchant-onboarding/v1/address/merchant/:merchantId/store/:storeId/update';
const INIT = `POST ${UPDATE}/init`;
const SAVE = `PUT ${UPDATE}`;
const LOOKUP = 'GET apis/merchant-onboarding/v1/location/reverseGeocode';

const CENTRE = { latitude: 12.9716, longitude: 77.5946 };
/**
 * `floor` is a number and has no field of its own, so it shows whether unseen keys survive a save.
 * The saved key is `pinCode`, while a lookup gives `pincode`.
 */
const ADDRESS = { building: 'Shop 4', pinCode: '560001', city: 'Oldtown', state: 'Oldstate', floor: 2 };
const WORK_FLOW = {
  workflowId: 'W1',
  address: ADDRESS,
  editableFields: ['building', 'pinCode', 'city'],
  mapCenter: CENTRE,
  radialDistanceInMts: 175,
  mapRadius: 100,
};

/**
 * Six characters are the least for a building: 'Shop 4' just passes, 'No' doesn't. A regex with
 * the `g` flag keeps its position between calls of `test`, so repeated checks of a good text must
 * not depend on it. `editableKey` holds labels, whereas the server's `editableFields` holds keys.
 */
const config: AddressFormConfig = {
  addressParts: [
    { key: ['building'], label: 'Building', regexCheck: /^[\w ]{6,}$/g, errorMsg: 'Too short' },
    { key: ['pinCode'], label: 'Pincode' },
    { key: ['city'], label: 'City' },
    { key: ['state'], label: 'State' },
    { key: ['city', '/', 'street', 'floor'], label: 'Line' },
  ],
  buttonTitle: 'PROCEED',
  errorTitle: 'It failed',
  editableKey: ['Building', 'State'],
  mapCheckKey: 'city',
};

const onSaved = jest.fn();
const logEvent = jest.fn();
const happen = (event: () => unknown) => act(async () => void event());
/** Does not wait for the request that the press starts. */
const press = (text: string) => happen(() => fireEvent.press(screen.getByText(text)));
const field = (label: string) => screen.getByLabelText(label).props;
const type = (label: string, text: string) =>
  happen(() => fireEvent.changeText(screen.getByLabelText(label), text));
/**
 * The tests of the form don't call this in advance; their init is answered by the simulated
 * backend itself.
 */
const answerInit = (change: object = {}) =>
  remote.answer(INIT, { success: true, data: { ...WORK_FLOW, ...change } });

/**
 * The latitude in `locality` makes the card tell which lookup it shows. The numeric PIN code and
 * the empty city are there as edge cases for the form.
 */
const geocoded = (latitude: number, longitude: number) => ({
  success: true,
  data: {
    latitude,
    longitude,
    locality: `Near ${latitude}`,
    building: 'Pinned Hall',
    pincode: 560002,
    city: '',
    state: 'Newstate',
  },
});

/**
 * A successful or failed init replaces the screen on top. The second START is pushed to be that
 * screen, and the first stays below as the place to go back to.
 */
const start = async () => {
  await renderScreen({ route: START });
  await happen(() => push(START));
  const framework = AddressFrameworkManager.getAddressFrameworkBuilder()
    .apiConfig({ tenant: 'ZUB_APP', baseUrl: URL_CONFIG.BASE_URL })
    .workFlowData({ workflowType: 'ZUB_APP', config, logEvent, eventMetaData: { from: 'test' } })
    .entity({ entityId: MERCHANTS.chai, storeId: STORES.chai, clientContext: 'phone' })
    .callBacks({ addressUpdateSuccessCallback: onSaved })
    .appBarProps({ title: 'Edit Address', onBackPress: pop })
    .uiHandler({ push: navigate, replace, pop })
    .build();
  // The empty payload sets this init apart from a retry, which sends the `clientContext`.
  await happen(() =>
    framework.executeService(
      'INIT_SERVICE',
      {},
      { merchantId: MERCHANTS.chai, storeId: STORES.chai, workflowType: 'ZUB_APP' },
    ),
  );
};

// The lookup echoes the coordinates it was asked for, so each tap gets an answer of its own. The
// two mocks are shared by the whole module and must be cleared.
beforeEach(() => {
  jest.useFakeTimers();
  onSaved.mockClear();
  logEvent.mockClear();
  remote.answerWith(LOOKUP, ({ query }) => ({
    status: 200,
    body: geocoded(Number(query.latitude), Number(query.longitude)),
  }));
});
afterEach(() => jest.useRealTimers());

describe('the form', () => {
  it('opens at once when the store cannot move, checks what is typed and saves it once', async () => {
    await start();
    expect(openRouteNames()).toEqual([START, ROUTE_KEYS.addressCorrection]);
    // The server allows `city`, but its label isn't in `editableKey`; a field needs both.
    expect(field('City').editable).toBe(false);

    await type('Building', 'No');
    expect(screen.getByText('Too short')).toBeTruthy();
    await press('PROCEED');
    expect(remote.requests(SAVE)).toEqual([]);

    // The save is held so that the second PROCEED comes while the first is still open. One request
    // and one callback may result.
    const saving = remote.hold(SAVE);
    await type('Building', 'Tea House');
    await press('PROCEED');
    await settle();
    await press('PROCEED');
    await happen(() => saving.answer());
    expect(remote.requests(SAVE)).toHaveLength(1);
    expect(remote.world().store(STORES.chai).address.building).toBe('Tea House');
    expect(onSaved).toHaveBeenCalledTimes(1);
    expect(logEvent).toHaveBeenCalledWith(
      'ADDRESSCOLLECTION_FIELD_EDITED',
      expect.objectContaining({ from: 'test', newValue: expect.stringContaining('Tea House') }),
    );
  });

  // Going back during the update doesn't close the form: the refusal still appears on it. Once the
  // outcome is known, the same step leaves.
  it.each([
    ['key', () => happen(remote.pressBack)],
    ['arrow', () => happen(() => fireEvent.press(screen.getByLabelText('Back')))],
  ])('lets the back %s wait for the outcome of the update', async (_way, goBack) => {
    const saving = remote.hold(SAVE);
    await start();
    await press('PROCEED');
    await goBack();
    await happen(() => saving.answer({ success: false }));
    expect(screen.getByText('It failed')).toBeTruthy();
    await settle();
    await goBack();
    expect(openRouteNames()).toEqual([START]);
  });

  // After ten seconds the agent may leave although the save is still open. Its outcome then comes
  // as a toast, and `onSaved` isn't called, even on a success.
  it.each([
    ['Changes have been saved', true],
    ['It was refused', false],
  ])('says "%s" to an agent who has waited ten seconds and left', async (text, success) => {
    const saving = remote.hold(SAVE);
    await start();
    await press('PROCEED');
    await letTimePass(10_000);
    await happen(remote.pressBack);
    await settle();
    await happen(() => saving.answer({ success, message: 'It was refused' }));
    expect(remote.toasts()).toEqual([text]);
    expect(openRouteNames()).toEqual([START]);
    expect(onSaved).not.toHaveBeenCalled();
  });

  // The row with 200 shows that the HTTP status alone doesn't make a save succeed; the body has to
  // agree.
  it.each([200, 400])(
    'takes a refusal with status %i for a failure, and RETRY starts anew',
    async (status) => {
      remote.fail(SAVE, status, 'NO', 'Not this one');
      await start();
      await press('PROCEED');
      expect(onSaved).not.toHaveBeenCalled();
      expect(logEvent).toHaveBeenLastCalledWith('ADDRESSCOLLECTION_ERRORED', {
        from: 'test',
        apiFailed: 'updateAPI',
        code: 'NO',
        errorMsg: 'Not this one',
      });

      // Held so that the second RETRY falls into the first one's init. Two bodies in total, one
      // from `start` and one from the retry, prove that it was ignored.
      const init = remote.hold(INIT);
      await press('RETRY');
      await settle();
      await press('RETRY');
      await happen(() => init.answer());
      expect(remote.requests(INIT).map(({ body }) => body)).toEqual([{}, { clientContext: 'phone' }]);
      expect(screen.getByText('PROCEED')).toBeTruthy();
      // The stack is as deep as before, so the retry has replaced the form and not pushed another.
      expect(openRouteNames()).toEqual([START, ROUTE_KEYS.addressCorrection]);
    },
  );

  it('shows the error view after a failed init', async () => {
    remote.fail(INIT);
    await start();
    expect(screen.getByText('It failed')).toBeTruthy();
  });

  // The asking screen is popped while the init is under way. The START below it is now on top and
  // must not be replaced by the late answer.
  it('does not replace another screen when the init answers late', async () => {
    const init = remote.hold(INIT);
    await start();
    await happen(pop);
    await happen(() => init.answer());
    expect(openRouteNames()).toEqual([START]);
  });
});

describe('the map', () => {
  // Runs after the outer setup. This work flow has a map centre and a radial distance, which makes
  // the map open first.
  beforeEach(() => answerInit());

  it('saves exactly what the form shows, with the place of the pin', async () => {
    // An empty body counts as a success: `onSaved` is still called below.
    remote.answer(SAVE, {});
    await start();
    await settle();
    // The corners lie some 175 m from the centre along each axis, which matches
    // `radialDistanceInMts` and not the `mapRadius` of 100.
    expect(mapView.camera()).toEqual({ bounds: [latLng(12.97003, 77.59298), latLng(12.97316, 77.59621)] });
    // The marker keeps all decimals of the tap, while the save below rounds to five: 12.971634567
    // is sent as 12.97163.
    await mapView.tap(latLng(12.971634567, 77.594612345));
    expect(mapView.markers()).toMatchObject([{ latLng: [12.971634567, 77.594612345] }]);
    await press('ENTER SHOP DETAILS');

    // Building and PIN code come from the pin; city and state stay as saved, although the lookup
    // names 'Newstate'. State has its label in `editableKey` but is missing from the server's
    // list, so it is locked. The line joins several keys and can't be edited: '/' is a separator,
    // the absent `street` adds nothing, and 'Oldtown', '/' and 2 give 'Oldtown/2'.
    expect(
      ['Building', 'Pincode', 'City', 'State', 'Line'].map((label) => [
        field(label).value,
        field(label).editable,
      ]),
    ).toEqual([
      ['Pinned Hall', true],
      ['560002', false],
      ['Oldtown', false],
      ['Oldstate', false],
      ['Oldtown/2', false],
    ]);
    await type('Building', 'Typed Over');
    await press('PROCEED');
    // `floor` goes back as the number 2, although the form shows it just as part of a joined text.
    expect(remote.lastRequest(SAVE)?.body).toEqual({
      workflowId: 'W1',
      address: { ...ADDRESS, building: 'Typed Over', pinCode: '560002' },
      latitude: 12.97163,
      longitude: 77.59461,
    });
    expect(onSaved).toHaveBeenCalledWith('W1');
  });

  it('puts the pin back after a tap outside, and keeps it for EDIT MAP', async () => {
    await start();
    await mapView.tap(latLng(12.972, 77.5946));
    await press('ENTER SHOP DETAILS');
    await press('EDIT MAP');
    // Form and map take each other's place, so the stack doesn't grow with each switch.
    expect(openRouteNames()).toEqual([START, ROUTE_KEYS.addressMap]);
    expect(screen.getByText('Near 12.972')).toBeTruthy();

    // About 267 m north of the centre, beyond both distances of the work flow. The pin returns to
    // the centre, not to the last good place at 12.972, and the card follows it.
    await mapView.tap(latLng(12.974, 77.5946));
    expect(remote.toasts()).toEqual(['Put the pin of your shop inside the circle']);
    expect(mapView.markers()).toMatchObject([{ latLng: [12.9716, 77.5946] }]);
    expect(screen.getByText('Near 12.9716')).toBeTruthy();
  });

  it('waits for the newest tap, and after a failed lookup returns the pin to the card', async () => {
    await start();
    const first = remote.hold(LOOKUP);
    await mapView.tap(latLng(12.972, 77.5946));
    const second = remote.hold(LOOKUP);
    await mapView.tap(latLng(12.971, 77.5946));
    // The newest lookup is still open, so the press must not open the form with the address of an
    // earlier pin.
    await press('ENTER SHOP DETAILS');
    expect(openRouteNames()).toEqual([START, ROUTE_KEYS.addressMap]);

    // The answers come in reverse order. The older tap's late answer must not overwrite the card
    // of the newer one.
    await happen(() => second.answer(geocoded(12.971, 77.5946)));
    await happen(() => first.answer(geocoded(12.972, 77.5946)));
    remote.fail(LOOKUP);
    await mapView.tap(latLng(12.9725, 77.5946));
    expect(screen.getByText('Near 12.971')).toBeTruthy();
    // The failed lookup moves the pin from 12.9725 back to 12.971, so that pin and card speak of
    // the same place.
    expect(mapView.markers()).toMatchObject([{ latLng: [12.971, 77.5946] }]);
  });

  // The 0.4 rounds to 0, which leaves no area to put a pin in. That row replaces the init answer
  // of the setup, so `arrange` has to run before `start`.
  it.each([
    ['a failed lookup', () => remote.fail(LOOKUP)],
    ['a lookup without success', () => remote.answer(LOOKUP, { success: false })],
    ['a lookup without a place', () => remote.answer(LOOKUP, { success: true, data: {} })],
    ['a radial distance of 0', () => answerInit({ radialDistanceInMts: 0.4 })],
  ])('shows the error view after %s', async (_name, arrange) => {
    arrange();
    await start();
    expect(mapView.isShown()).toBe(false);
    await press('RETRY');
    // One init from `start` and one from RETRY; the latter puts a new map in the failed one's
    // place.
    expect(remote.requests(INIT)).toHaveLength(2);
    expect(openRouteNames()).toEqual([START, ROUTE_KEYS.addressMap]);
  });
});
