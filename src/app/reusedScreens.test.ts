/*
 * Checks that a screen opened for a second store, task or agent neither takes over nor spoils the
 * data of the same screen opened earlier. Each test walks to the first screen, opens the second by
 * a push or a navigation call, and then looks at the requests sent, the simulated backend's
 * records or the open routes. Ids are the evidence: a request or route with the other one's id
 * means that state leaked between the two.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { MANAGER } from '../../dev/backend/world/people';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { KORAMANGALA } from '../../dev/backend/world/sectors';
import { remote } from '../../dev/host/remoteControl';
import { entersPasscode, findsStore } from '../../test/badDays/merchantMoves';
import { opens, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { walk } from '../../test/badDays/walk';
import { openRoutes } from '../../test/renderScreen';
import { letTimePass, pressBack, settle, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { webPage } from '../../test/webPage';
import { ROUTERS } from '../constants/ROUTERS';
import { openLeadHistory } from '../features/tasks/cards/LeadActions';
import type { TaskInstance } from '../features/tasks/shared/taskRecords';
import { showSurveyFormForMeta } from '../forms/showSurveyFormForMeta';
import { keepLowest } from '../navigation/navigationActions';
import { ROUTE_KEYS } from '../packages/shared/ROUTE_KEYS';
import { NavigationHelper } from '../routing/NavigationHelper';

jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());

/**
 * Only the lead-in is walked, with no steps after it; the tests go on from there with make or with
 * single moves.
 */
const start = (leadIn: Move[], switches?: string[]) => walk({ leadIn, switches, steps: [], success: '' }, 0);
const pushes = (key: string, params?: object) => () => settle(() => remote.push({ key, params }));
/**
 * One move after the other, since each needs the screen that the one before has left open.
 */
const make = async (...moves: Move[]) => {
  for (const move of moves) await move();
};

const opensFirstMenu = [...findsStore('9886023456', 'Sri Balaji Medicals'), taps('PROCEED')];
/** From a list that a notification has opened: the first store's page would take a payload itself. */
const opensSecondStore: Move[] = [
  pushes(ROUTERS.MerchantsServiceSearch),
  () => settle(() => NavigationHelper.push(ROUTERS.StoreDetail, { merchantInfo: sampleIds('lakshmi') })),
  taps('PROCEED'),
];

describe('with one store’s address form open beneath', () => {
  const UPDATE = /\/update$/;
  // Reads the whole request log on each call, so the expected list also proves that no further
  // address update was sent.
  const updates = () => remote.requests().filter(({ method, path }) => method === 'PUT' && UPDATE.test(path));
  // The text may be found more than once and the first is pressed. getAllByText throws when it
  // finds none, so screen.root is there for the type alone.
  const opensMap: Move = () =>
    settle(() => fireEvent.press(screen.getAllByText('Manage Address')[0] ?? screen.root));
  const toForm = [opensMap, taps('ENTER SHOP DETAILS')];
  const SWITCHES = ['Address correction with a map'];

  it('another store’s address is saved to that store, and the first form keeps what was typed', async () => {
    await start([...opensFirstMenu, ...toForm, types('Landmark', 'First')], SWITCHES);
    await make(...opensSecondStore, ...toForm, types('Landmark', 'Second'), taps('PROCEED'));
    expect(updates().map(({ path }) => path)).toEqual([expect.stringContaining(STORES.lakshmi)]);
    await letTimePass(2000);
    // Goes back until the first store's form is on top. The check on the number of routes ends the
    // loop at the lowest screen if that form is no longer there.
    while (topRouteName() !== ROUTE_KEYS.addressCorrection && openRoutes().length > 1) await pressBack();
    expect(screen.getByDisplayValue('First')).toBeTruthy();
  });

  it('a new try of the first store is not made for the one that was looked at meanwhile', async () => {
    await start([...opensFirstMenu, opensMap], SWITCHES);
    // Counts the routes up to the first store's map. Cutting back to this depth later removes all
    // that the second store opened, while that store has been the last one looked at.
    const depth = openRoutes().length;
    await make(...opensSecondStore, opensMap);
    await settle(() => keepLowest(depth));
    await taps('ENTER SHOP DETAILS')();
    const update = `PUT apis/merchant-onboarding/v1/address/merchant/${MERCHANTS.balaji}/store/${STORES.balaji}/update`;
    // The first attempt has to fail for a retry to be offered. It still counts as a request, which
    // is why two updates are expected below, both with the first store's id.
    remote.fail(update);
    await taps('PROCEED')();
    remote.restore(update);
    await make(taps('RETRY', 'ENTER SHOP DETAILS', 'PROCEED'));
    const forFirstStore = expect.stringContaining(STORES.balaji);
    expect(updates().map(({ path }) => path)).toEqual([forFirstStore, forFirstStore]);
  });
});

it('a service of another store opens above the same service of the first', async () => {
  // The same moves serve both stores, so the second one goes through its own passcode before its
  // form opens.
  const toForm = [taps('GENERATE PASSCODE'), entersPasscode, taps('Manage Store Display Name')];
  await start([...opensFirstMenu, ...toForm, types('Enter Store Name', 'First')]);
  await make(...opensSecondStore, ...toForm, types('Enter Store Name', 'Second'), taps('PROCEED'));
  expect(remote.world().store(STORES.lakshmi).name).toBe('Second');
  // 'First' was typed but not sent, so this store has to keep its original name.
  expect(remote.world().store(STORES.balaji).name).toBe('Sri Balaji Medicals');
});

it('a form opens above another one, and is sent with its own ids', async () => {
  // Given to the first form only. A submission of the second form that called it would have been
  // taken for the first one's.
  const first = jest.fn();
  const opensForm = (name: 'balaji' | 'chai', onFormSubmitCallback?: () => void) => () =>
    settle(() =>
      showSurveyFormForMeta({
        uri: 'https://forms.example/audit',
        formId: name,
        context: { ...sampleIds(name), formType: name },
        formMetaData: { onFormSubmitCallback },
      }),
    );
  // The help screen lies between the two forms, so the second opens while the first is further
  // down and still mounted with its own context.
  await start([opensForm('balaji', first), pushes(ROUTERS.HelpOptions), opensForm('chai')]);
  await webPage.load();
  await webPage.say(JSON.stringify({ type: 'turnmoss', data: { campaignId: 'C1', response: {} } }));
  expect(remote.lastRequest('POST apis/holvern/v2/feedbackAndAudit')?.body).toMatchObject({
    formType: 'chai',
    merchant: sampleIds('chai'),
  });
  expect(first).not.toHaveBeenCalled();
});

it('a task’s history is not that of the store whose history lies beneath', async () => {
  await start([pushes(ROUTERS.LeadHistory, { fetchEntity: true, entityDetail: sampleIds('chai') })]);
  await pushes(ROUTERS.HelpOptions)();
  // The history beneath was opened with fetchEntity and entityDetail. The expected params hold the
  // task's id alone, so anything carried over from that route would fail the comparison.
  await settle(() => openLeadHistory({ taskInstanceId: 'T1' } as TaskInstance));
  expect(openRoutes()).toContainEqual({ name: ROUTERS.LeadHistory, params: { taskInstanceId: 'T1' } });
});

it('another agent’s map that a payload takes over shows that agent’s tasks no longer', async () => {
  const sectors = { sectorIds: [KORAMANGALA], sectorList: [KORAMANGALA] };
  const askedSince = (count: number) => JSON.stringify(remote.requests().slice(count));
  await start([opens(ROUTERS.MapView, () => ({ ...sectors, userInfo: { agentId: MANAGER } }))]);
  expect(askedSince(0)).toContain(MANAGER);
  // Marks the end of the log before the second push. Without it the manager's id from the first
  // map's requests would be found again.
  const asked = remote.requests().length;
  // This payload has the same sectors but no userInfo, so the manager's id could only come from
  // params left over from the open map.
  await pushes(ROUTERS.MapView, sectors)();
  expect(askedSince(asked)).toContain(KORAMANGALA);
  expect(askedSince(asked)).not.toContain(MANAGER);
});

it.each([ROUTERS.MerchantProductDetails, ROUTERS.StoreProductDetails])(
  'a payload for %s never pairs its merchant with the open page’s store',
  async (route) => {
    // The second payload names a merchant and no store. Merged into the open page's params it
    // would join one merchant to the other's store, so the first store's id must be gone from the
    // routes altogether.
    await start([pushes(route, sampleIds('balaji')), pushes(route, { merchantId: MERCHANTS.chai })]);
    expect(JSON.stringify(openRoutes())).not.toContain(STORES.balaji);
  },
);
