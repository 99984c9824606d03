/*
 * Tests both store searches through their rendered screens against a simulated backend. The tests
 * steer it through remote, which can hold, fail or replace answers and records requests and
 * toasts. The merchant search is opened inside each test, because its params differ, while the
 * search of merchants to service is rendered beforehand. Covered are what is sent, what is
 * refused, which of several answers is shown, and how the merchant search repeats itself when the
 * agent comes back from a store.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { HOME } from '../../../../dev/backend/world/places';
import { STORES } from '../../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRoute } from '../../../../test/steps';
import { sampleIds, startAsAgent, withAnswers } from '../../../../test/storeSteps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { UserContext } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { TimerDataProvider } from '../../../session/TimerDataProvider';
import { AppStore } from '../../../store/AppStore';
import { MerchantSearch } from './MerchantSearch';
import { MerchantsServiceSearch } from './MerchantsServiceSearch';
import { clearSearchMerchantDetails } from './merchantSearchActions';

/**
 * Types the text and submits it as the keyboard would, then waits for the answers. The submit
 * event carries the text too, as a real one does.
 */
const submit = async (placeholder: RegExp, text: string) => {
  const field = screen.getByPlaceholderText(placeholder);
  fireEvent.changeText(field, text);
  await withAnswers(() => fireEvent(field, 'submitEditing', { nativeEvent: { text } }));
};

beforeEach(startAsAgent);

describe('the merchant search', () => {
  const SEARCH = 'POST apis/merchant-onboarding/v1/stores/search';
  const search = (text: string) => submit(/Merchant ID/, text);
  // With a phoneNumber in the params the screen searches as it opens, and withAnswers waits for
  // that. Without one it sends nothing until a text is submitted.
  const open = async (params = {}) => {
    await renderScreen({
      route: ROUTERS.MerchantSearch,
      screen: MerchantSearch,
      params,
      beneath: [ROUTERS.AddMerchant],
    });
    await withAnswers();
  };

  // The first number keeps its leading blank although it is recognised as a phone number.
  // 4845012345 has ten digits too, but passes as a merchant id. The last case shows the change to
  // upper case.
  it.each([
    [
      ' 9845012345',
      {
        searchType: 'PHONENUMBER',
        value: ' 9845012345',
        onlyOnboardingCompletedMerchant: true,
        latitude: HOME.latitude,
      },
    ],
    ['4845012345', { searchType: 'MERCHANT_ID' }],
    ['m2301150001', { searchType: 'MERCHANT_ID', value: 'M2301150001' }],
  ])('sends "%s"', async (text, body) => {
    await open();
    await search(text);
    expect(remote.lastRequest(SEARCH)?.body).toMatchObject(body);
  });

  it.each([
    ['M-1', 'Please enter a valid Merchant Id'],
    ['9845012345', 'You do not have the required permissions for this operation'],
  ])('does not send "%s"', async (text, toast) => {
    // Grants the search by merchant id alone. M-1 then fails on its form, and the well-formed
    // mobile number on the permission it lacks.
    UserContext.getInstance().setRolePermissions(['mid_search_access']);
    await open();
    await search(text);
    expect([remote.requests(SEARCH), remote.toasts()]).toEqual([[], [toast]]);
  });

  it('shows no answer under a newer text', async () => {
    const held = remote.hold(SEARCH);
    await open({ phoneNumber: '9900034567' });
    // The field is only edited, not submitted: that alone must make the answer still out unwanted.
    fireEvent.changeText(screen.getByDisplayValue('9900034567'), '99');
    await withAnswers(() => held.answer());
    expect(screen.queryByText('Chai Katta')).toBeNull();
  });

  it('searches again, without a position, when pending merchants are let in', async () => {
    await open();
    await search('9741000046');
    expect(screen.getByText('No results were found in the sectors available to you')).toBeOnTheScreen();
    // Switching the filter off repeats the search without another submit, and now finds the store
    // whose onboarding is still under way.
    await withAnswers(() => fireEvent(screen.getByLabelText('Hide pending merchants'), 'valueChange', false));
    expect(remote.lastRequest(SEARCH)?.body).toMatchObject({ latitude: 0, longitude: 0 });
    expect(screen.getByText('DETAILS CAPTURED')).toBeOnTheScreen();
  });

  // The routes are those above the lowest one. An active store opens its page over the search,
  // READY_TO_SUBMIT opens no further screen, and with an unknown stage ReviewDetails takes the
  // place of the search.
  it.each([
    ['ACTIVE', ['MerchantSearch', 'StoreDetail']],
    ['READY_TO_SUBMIT', ['MerchantSearch']],
    ['UNKNOWN', ['ReviewDetails']],
  ])('opens a store at the stage %s without the last merchant’s session', async (onboardingStage, routes) => {
    remote.answer(SEARCH, {
      success: true,
      data: [{ merchantId: 'M1', storeId: 'S1', storeName: 'Shop', onboardingStage }],
    });
    // Plays the session left over from the merchant before. Opening the store must end it, as the
    // last expectation checks.
    new TimerDataProvider().startTimer();
    await open({ phoneNumber: '9900034567' });
    expect(screen.queryByText(/Last update/)).toBeNull();
    await press('Shop');
    expect(openRouteNames().slice(1)).toEqual(routes);
    // The touched store becomes the current one at each of the three stages, even where no new
    // screen opens.
    expect(AppStore.getState().currentMerchantDetails).toMatchObject({
      merchantId: 'M1',
      currentStoreId: 'S1',
      editFlow: true,
    });
    expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  });

  it('has found the store as it is now when the agent is back from its page', async () => {
    await open({ phoneNumber: '9900034567' });
    await press('Chai Katta');
    expect(remote.requests(SEARCH)).toHaveLength(1);
    // Renamed after the first search, so the new name can only come from a second request.
    remote.world().store(STORES.chai).name = 'Chai Corner';
    // As the exit of its service menu does.
    await withAnswers(() => AppStore.dispatch(clearSearchMerchantDetails()));
    await withAnswers(() => NavigationHelper.goBack());
    expect(screen.getByText('Chai Corner')).toBeOnTheScreen();
  });

  it.each([
    [true, []],
    [false, ['It did not work']],
  ])('tells of a search that fails on the way back only without results: %s', async (hasResults, toasts) => {
    await open({ phoneNumber: '9900034567' });
    await press('Chai Katta');
    // An empty list is what turns the silent failure of a reload into one that is told.
    if (!hasResults) await withAnswers(() => AppStore.dispatch(clearSearchMerchantDetails()));
    // Set only now, so the search on opening still succeeds and the repeat is the one that fails.
    remote.fail(SEARCH);
    await withAnswers(() => NavigationHelper.goBack());
    expect([remote.requests(SEARCH).length, remote.toasts()]).toEqual([2, toasts]);
  });

  it('keeps no button busy that the agent needs next while it searches on the way back', async () => {
    await open({ phoneNumber: '9900034567' });
    await press('Chai Katta');
    // The answer is never released, so the status below is read while the repeated search is still
    // out.
    remote.hold(SEARCH);
    await withAnswers(() => NavigationHelper.goBack());
    expect(remote.requests(SEARCH)).toHaveLength(2);
    // A reload carries no marks, so the shared status must not show it as running.
    expect(AppStore.getState().ajaxStatus.state).not.toBe('inprogress');
  });

  it('asks the same on the way back, though the position has switched pending merchants off since', async () => {
    await open({ phoneNumber: '9900034567' });
    await press('Chai Katta');
    await withAnswers(() => NavigationHelper.goBack());
    const [first, again] = remote.requests(SEARCH);
    // Whole bodies are compared, so the filter and the position must match as well as the text.
    expect(again?.body).toEqual(first?.body);
  });

  it('goes home on the back key', async () => {
    await open();
    // AddMerchant lies beneath the search, yet the dashboard alone must remain.
    await withAnswers(remote.pressBack);
    expect(openRouteNames()).toEqual(['ZubDashboard']);
  });
});

describe('the search of merchants to service', () => {
  const SEARCH = 'GET apis/merchant-onboarding/v3/fos-app/service/merchant/search';
  const search = (text: string) => submit(/Mobile Number/, text);
  beforeEach(() => renderScreen({ route: ROUTERS.MerchantsServiceSearch, screen: MerchantsServiceSearch }));

  it('takes only a mobile number', async () => {
    // The merchant search would send this same text as a merchant id; here it must not go out at
    // all.
    await search('4845012345');
    expect(screen.getByText('Please enter a valid mobile number to search')).toBeOnTheScreen();
    expect(remote.requests(SEARCH)).toEqual([]);
  });

  it('keeps all digits of a number that is pasted with a blank', () => {
    // Eleven characters go in, and the ten digits must remain in full.
    fireEvent.changeText(screen.getByLabelText('Type Mobile Number'), '98450 12345');
    expect(screen.getByLabelText('Type Mobile Number')).toHaveDisplayValue('9845012345');
  });

  it('shows the newest search, and opens its store', async () => {
    // The first search is held and the second answered at once, so the older answer comes last and
    // must not replace the newer list.
    const held = remote.hold(SEARCH);
    await search('9845012345');
    remote.restore(SEARCH);
    await search('9900034567');
    await withAnswers(() => held.answer());
    // Page and limit are compared as strings, since they travel in the query.
    expect(remote.lastRequest(SEARCH)?.query).toEqual({ phoneNumber: '9900034567', page: '1', limit: '20' });
    await press('Chai Katta');
    expect(topRoute()).toMatchObject({
      name: 'StoreDetail',
      params: { parentScreen: 'ZubDashboard', merchantInfo: sampleIds('chai') },
    });
  });
});
