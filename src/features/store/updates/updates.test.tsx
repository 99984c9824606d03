/*
 * Runs the two update screens against the simulated service, each opened above the same two
 * routes. Every test starts with a signed-in agent, a loaded merchant and a current store, then
 * presses through the screen and checks the requests sent, the routes left open and the app's
 * state.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press, topRouteName } from '../../../../test/steps';
import { sampleIds, startAsAgent, withAnswers } from '../../../../test/storeSteps';
import { ROUTERS } from '../../../constants/ROUTERS';
import { AppStore } from '../../../store/AppStore';
import { getCategory } from '../../onboarding/shared/actions/categoryActions';
import { getMerchantDetails, WHOLE_MERCHANT } from '../../onboarding/shared/actions/getMerchantDetails';
import { loadCurrentStoreDetails } from '../../onboarding/shared/actions/storeActions';
import { CategoryUpdate } from './CategoryUpdate';
import { StoreDisplayNameUpdate } from './StoreDisplayNameUpdate';

const lakshmi = sampleIds('lakshmi');
/**
 * The last route lies directly under the tested screen, so a screen that closes itself leaves
 * ServiceOptions on top.
 */
const beneath = [ROUTERS.StoreDetail, ROUTERS.ServiceOptions];

// All of this has to be in the state before a screen renders, because both screens copy the
// current merchant on their first render.
beforeEach(async () => {
  await startAsAgent();
  await AppStore.dispatch(getMerchantDetails(lakshmi.merchantId, WHOLE_MERCHANT));
  // The name is set here because submit finds the text field by this very value.
  AppStore.dispatch(loadCurrentStoreDetails({ storeDetails: { ...lakshmi, displayName: 'Lakshmi' } }));
});

describe('the store’s name', () => {
  const SAVE = 'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId/store/:storeId';
  const submit = async (name: string) => {
    await renderScreen({ route: ROUTERS.StoreNameUpdate, screen: StoreDisplayNameUpdate, beneath });
    fireEvent.changeText(screen.getByDisplayValue('Lakshmi'), name);
    await press('PROCEED');
  };

  // The first row is a new valid name. The second is unchanged, so the screen closes without a
  // request. The last two break the name pattern and stay. Array(0) is empty, so one assertion
  // covers both counts.
  it.each([
    ["Ram's Tea-Stall", 1, 'ServiceOptions'],
    ['Lakshmi', 0, 'ServiceOptions'],
    ['AB', 0, 'StoreNameUpdate'],
    ['Tea/Coffee', 0, 'StoreNameUpdate'],
  ])('"%s" sends %s request and ends on %s', async (displayName, count, route) => {
    await submit(displayName);
    expect(remote.requests(SAVE).map(({ body }) => body)).toEqual(Array(count).fill({ displayName }));
    expect(topRouteName()).toBe(route);
  });

  // The agent goes back before the answer comes. The success callback still runs then, and must
  // not take the ServiceOptions screen away as well.
  it('closes no other screen when it is saved late', async () => {
    const save = remote.hold(SAVE);
    await submit('New name');
    await withAnswers(remote.pressBack);
    await withAnswers(() => save.answer());
    expect(openRouteNames()).toEqual(beneath);
  });
});

describe('the category', () => {
  const SAVE = 'PUT apis/merchant-onboarding/v3/fos-app/merchants/:merchantId';
  const open = async () => {
    await renderScreen({ route: ROUTERS.CategoryUpdate, screen: CategoryUpdate, beneath });
    await withAnswers();
  };
  const choose = async (picker: string, name: string) => {
    await press(picker);
    await press(name);
    await withAnswers();
  };
  // Looked up at each call, since the button is replaced by the loader while a request runs.
  const proceed = () => screen.getByRole('button', { name: 'PROCEED' });

  it('is saved with the whole merchant, and without a level that has no choice', async () => {
    await open();
    expect(proceed()).toBeDisabled();
    // Health has categories to choose from, so the business type alone is not whole: no category
    // is chosen although the list has entries.
    await choose('Business Type', 'Health');
    expect(proceed()).toBeDisabled();
    await choose('Shop Category', 'Clinic');
    await press('PROCEED');
    const { body } = remote.lastRequest(SAVE) ?? {};
    expect(body).toMatchObject({ superCategory: 'C2', category: 'C22', phoneNumber: '9845012345' });
    // toMatchObject ignores additional fields, so the absence of the level needs its own check.
    expect(body).not.toHaveProperty('subCategory');
    // Both stores must survive when the saved record is loaded into the state.
    expect(AppStore.getState().currentMerchantDetails.storeDetails).toHaveLength(2);
    expect(openRouteNames()).toEqual(beneath);
  });

  it.each([
    ['Business Type', 'Health'],
    ['Shop Category', 'Tea Stall'],
  ])('can’t be saved when the level below the %s failed to load', async (picker, name) => {
    await open();
    // Failing the request only after the screen has opened lets the first lists load, so just the
    // level below the new choice is lacking.
    remote.fail('GET apis/merchant-onboarding/v3/fos-app/categoryTree/node/:id');
    await choose(picker, name);
    expect(proceed()).toBeDisabled();
  });

  // The screen's own request is held back, so any category found in the state could only come from
  // the load before it.
  it('offers no list that the last merchant’s onboarding has left', async () => {
    await AppStore.dispatch(getCategory('Category', 'C2'));
    remote.hold('GET apis/merchant-onboarding/v3/fos-app/categoryTree/node/:id');
    await open();
    expect(AppStore.getState().categories.category).toEqual([]);
  });

  // Here the empty level comes with a successful answer, so the tree is known to end and saving is
  // allowed, unlike after the failed load above.
  it('can be a business type that has no categories', async () => {
    await open();
    remote.answer('GET apis/merchant-onboarding/v3/fos-app/categoryTree/node/:id', {
      success: true,
      data: {},
    });
    await choose('Business Type', 'Health');
    await press('PROCEED');
    expect(remote.lastRequest(SAVE)?.body).not.toHaveProperty('category');
  });
});
