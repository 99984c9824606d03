/*
 * Checks what the app does with a position that comes late, never, too coarse, or from a place the
 * agent has left. start sets how long a search takes and walks to a page; the test then presses,
 * lets the fake clock run and looks at the requests, the toasts, the spinner and the route. A
 * delay that is changed midway counts for later searches, while one already running keeps its own.
 * The first table tries its presses with a late position and with none. The rest deals with agents
 * who leave, change merchant or account, or come back from elsewhere.
 */
import { screen } from '@testing-library/react-native';
import { HOME } from '../../dev/backend/world/places';
import { STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { SAVED } from '../../test/badDays/leftChanges';
import {
  entersPasscode,
  findsStore,
  OPENS_SERVICES,
  opensHubAt,
  photographs,
} from '../../test/badDays/merchantMoves';
import { opens, scans, taps, types } from '../../test/badDays/moves';
import type { Move, Road } from '../../test/badDays/Road';
import { hasSpinner, leaveForDashboard, walk } from '../../test/badDays/walk';
import { FOS } from '../../test/onboarding';
import { letTimePass, pressBack, settle, topRoute, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { TurnmossFormsConfig } from '../config/families/TurnmossFormsConfig';
import { AppConstants } from '../constants/AppConstants';
import { ROUTERS } from '../constants/ROUTERS';
import { currentMerchant } from '../features/onboarding/storeReaders';
import { startSession } from '../session/startSession';
import { AppStore } from '../store/AppStore';

/* A phone needs seconds for a position, and each page's search has first cleared the one that was known. */

/** The moves that lead to a press take a second each. */
const SEARCH_MS = 14_000;
/**
 * A search with this delay never ends by itself. The tests still let only limited time pass, so it
 * is the app that has to give up waiting.
 */
const NEVER = Number.POSITIVE_INFINITY;
const GPS_NOTICE = 'GPS turned off';

const CHECK_IN = `POST ${FOS}/checkin/servicer`;
const ASSIGN = `POST ${FOS}/QR_CODE/:code/assign`;
const ADDRESS = `PUT ${FOS}/merchants/:merchantId/address`;
const COMMAND = 'POST apis/holvern/v1/task/instance/command';

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The delay is the first move of the lead-in, because a page begins its search on opening. The
 * road is spread first, so it can add a role or switches but can't replace the lead-in or the
 * steps.
 */
const start = (searchMs: number, leadIn: Move[], road: Partial<Road> = {}) =>
  walk(
    { ...road, leadIn: [async () => remote.delayPosition(searchMs), ...leadIn], steps: [], success: '' },
    0,
  );

/**
 * Each move is awaited before the next, as a tap needs the page that the one before has opened.
 */
const make = async (...moves: Move[]) => {
  for (const move of moves) await move();
};

const chaiPage = findsStore('9900034567', 'Chai Katta');
/**
 * This way ends on a form with the address already filled in, so the next REVIEW AND SUBMIT is the
 * press that needs the position.
 */
const opensStoredAddress = [
  taps('Pending Onboarding', 'BANK LINKED', 'GENERATE PASSCODE'),
  entersPasscode,
  taps('UPDATE BUSINESS DETAILS', 'REVIEW AND SUBMIT', 'UPDATE STORE LOCATION'),
];
const scansSticker = [taps('ADD QR STICKER'), scans('Unused sticker')];

/**
 * The way ends where the position is still being searched for, and the press is what needs it. The
 * request is the one to look for, and sends is the part of its body that must match; other fields
 * may be there too.
 */
interface Press {
  way: Move[];
  press: Move[];
  request: string;
  sends: object;
  /** What it sends without a position, or else what the agent reads. */
  without: object | string;
  road?: Partial<Road>;
}

/**
 * The outcome without a position differs from press to press. The start of a task still goes out,
 * with 0 for both coordinates, while its end sends nothing and shows an error. A change to the
 * shared waiting has to keep both kinds.
 */
const PRESSES: Record<string, Press> = {
  // First: the app reads the switch only once.
  "a manager's check-in": {
    road: { as: 'Manager', switches: ['Photo review card by card'] },
    way: [
      async () => remote.moveToStore(STORES.greenLeaf),
      opens(ROUTERS.StoreDetail, () => ({ merchantInfo: sampleIds('greenLeaf') })),
      taps('Interior Photos', 'Reject', 'CBS name does not match', 'SUBMIT FEEDBACK'),
    ],
    press: [taps('Check-In'), scans('Store with pending KYC')],
    request: `POST ${FOS}/checkin/servicer`,
    sends: sampleIds('greenLeaf'),
    without: AppConstants.LOCATION_ERROR,
  },
  "a new merchant's first sticker": {
    way: [opensHubAt('VERIFICATION_CALLBACK_PROCESSED')],
    press: scansSticker,
    request: ASSIGN,
    sends: HOME,
    without: { latitude: 0, longitude: 0 },
  },
  'the start of a task': {
    way: [...chaiPage, taps('VIEW TASKS', 'My Tasks')],
    press: [taps(/Go To\s+Task/)],
    request: COMMAND,
    sends: { actorCurrentLocation: { lat: HOME.latitude, lon: HOME.longitude } },
    without: { actorCurrentLocation: { lat: 0, lon: 0 } },
  },
  'the end of a task': {
    way: [opens(ROUTERS.TaskSteps, () => ({ taskInstanceId: 'TI-FLOW-9' }))],
    press: [taps('MARK COMPLETE')],
    request: COMMAND,
    sends: { actorCurrentLocation: { lat: HOME.latitude, lon: HOME.longitude } },
    without: AppConstants.LOCATION_ERROR,
  },
  'a stored address': {
    way: opensStoredAddress,
    press: [taps('REVIEW AND SUBMIT')],
    request: ADDRESS,
    sends: HOME,
    without: GPS_NOTICE,
  },
  "another provider's code": {
    way: [...chaiPage, taps('Add Other QR')],
    press: [scans('Other provider, unknown shop')],
    request: 'POST apis/merchant-onboarding/v1/fos-app/competitor/qrcode',
    sends: HOME,
    without: AppConstants.LOCATION_ERROR,
  },
  "a store's survey": {
    way: [
      () =>
        settle(() =>
          TurnmossFormsConfig.clazz.getInstance().Config.setTo({ executeFormWorkflowsOnV1: true }),
        ),
      ...chaiPage,
    ],
    press: [taps(AppConstants.STORE_SURVEY)],
    request: 'POST apis/holvern/v1/forms',
    sends: { agentLocation: HOME },
    without: { agentLocation: { latitude: 0, longitude: 0 } },
  },
};

describe.each(Object.entries(PRESSES))('%s', (_what, { way, press, request, sends, without, road }) => {
  const sent = () => remote.requests(request).map(({ body }) => body);
  // Some messages come as a toast and others as text on the page, so both places are searched.
  const reads = (text: string) => remote.toasts().includes(text) || screen.queryByText(text) !== null;

  test('waits for the position, visibly', async () => {
    await start(SEARCH_MS, way, road);
    await make(...press);
    // During the wait there must be a spinner, no request yet, and no complaint about positioning,
    // since the search has not failed.
    expect([sent(), hasSpinner(), reads(GPS_NOTICE), reads(AppConstants.LOCATION_ERROR)]).toEqual([
      [],
      true,
      false,
      false,
    ]);
    await letTimePass(SEARCH_MS);
    // The list has one entry, so a press that was sent twice after the wait would fail as well.
    expect(sent()).toEqual([expect.objectContaining(sends)]);
  });

  test('goes on when the phone finds none', async () => {
    await start(NEVER, way, road);
    await make(...press);
    await letTimePass(SEARCH_MS);
    // A text means that the press is given up with that message, an object that the request goes
    // out with these values instead.
    if (typeof without === 'string') expect([sent(), reads(without)]).toEqual([[], true]);
    else expect(sent()).toEqual([expect.objectContaining(without)]);
  });
});

describe('GENERATE LEAD in the first seconds of a store page', () => {
  const press = taps('GENERATE LEAD');

  test('leads to the form once there is a position', async () => {
    await start(SEARCH_MS, chaiPage);
    await press();
    // The press is remembered while the page stays put; the agent needn't press again once the
    // position is there.
    expect([topRouteName(), hasSpinner(), remote.toasts()]).toEqual([ROUTERS.StoreDetail, true, []]);
    await letTimePass(SEARCH_MS);
    expect(topRouteName()).toBe(ROUTERS.GenerateLeadFromStore);
  });

  test('says that there is no position, and has the phone search again', async () => {
    await start(NEVER, chaiPage);
    await press();
    // The search under way still ends in the error. Only the new one that follows the failure
    // finds a position at once.
    remote.delayPosition(0);
    await letTimePass(SEARCH_MS);
    expect([topRouteName(), remote.toasts(), hasSpinner()]).toEqual([
      ROUTERS.StoreDetail,
      [AppConstants.LOCATION_ERROR],
      false,
    ]);
    // This press succeeds without any time passing, which shows that the new search was begun by
    // the failure and not by the press.
    await press();
    expect(topRouteName()).toBe(ROUTERS.GenerateLeadFromStore);
  });

  test.each<[string, Move, string]>([
    ['gone back', pressBack, ROUTERS.MerchantSearch],
    ['gone on', taps('VIEW TASKS'), ROUTERS.TaskList],
  ])('opens nothing over an agent who has %s', async (_how, leave, route) => {
    // The press is part of the lead-in, so its wait is already running when the agent leaves. The
    // late position must then neither open the form nor show a message.
    await start(SEARCH_MS, [...chaiPage, press]);
    await leave();
    await letTimePass(SEARCH_MS);
    expect([topRouteName(), remote.toasts()]).toEqual([route, []]);
  });
});

test.each<[string, Move[]]>([
  ['store page', []],
  ['check-in', [taps('Check In'), scans('Store without a device')]],
])('no page opens under the notice of a search that has failed for a %s', async (_of, moves) => {
  await start(NEVER, [...chaiPage, ...moves]);
  await letTimePass(SEARCH_MS);
  // The check-in's own dialog offers a way out after four attempts.
  while (screen.queryByText('Retry')) {
    // Each attempt has to run out before the dialog can be used again. Cancel is preferred as soon
    // as it is offered, and the loop ends when the dialog is gone.
    await taps(screen.queryByText('Cancel') ? 'Cancel' : 'Retry')();
    await letTimePass(SEARCH_MS);
  }
  await leaveForDashboard();
  // The next search is made slow instead of endless, so it is still running at the check. A notice
  // seen then could only come from the failure before.
  remote.delayPosition(SEARCH_MS);
  await taps('Pending Onboarding', 'BANK LINKED')();
  expect([topRouteName(), screen.queryByText(GPS_NOTICE)]).toEqual([ROUTERS.ReviewDetails, null]);
});

const checksIn = [taps('Check In'), scans('Store without a device')];

describe('a check-in at a store', () => {
  test('shows that it runs, and is made once', async () => {
    await start(SEARCH_MS, [...chaiPage, ...checksIn]);
    expect(screen.getByText('Checking in')).toBeOnTheScreen();
    // The same check-in is made again while the first still waits, yet one request may come of the
    // two.
    await make(...checksIn);
    await letTimePass(SEARCH_MS);
    expect(remote.requests(CHECK_IN)).toHaveLength(1);
    expect([remote.toasts(), hasSpinner()]).toEqual([['Successful Checkin'], false]);
  });

  test('can be left after ten seconds, and is then made all the same', async () => {
    // The first step back comes at once and is ignored: the agent is still on the store page
    // afterwards.
    await start(SEARCH_MS, [...chaiPage, ...checksIn, pressBack]);
    expect(topRouteName()).toBe(ROUTERS.StoreDetail);
    await letTimePass(10_000);
    await pressBack();
    // After ten seconds the same step works, but the check-in isn't lost. It goes out once the
    // position arrives, although its page is closed.
    expect([topRouteName(), remote.requests(CHECK_IN)]).toEqual([ROUTERS.MerchantSearch, []]);
    await letTimePass(SEARCH_MS);
    expect(remote.toasts()).toEqual(['Successful Checkin']);
  });

  test('waits for the return from a notification that covers it', async () => {
    await start(SEARCH_MS, [...chaiPage, ...checksIn]);
    await settle(() => remote.push({ key: ROUTERS.HelpOptions }));
    await letTimePass(SEARCH_MS);
    // The position has arrived by now, but the check-in's page is covered. Nothing is sent until
    // the agent is back on it.
    expect(remote.requests(CHECK_IN)).toEqual([]);
    await pressBack();
    expect(remote.toasts()).toEqual(['Successful Checkin']);
  });

  // The agent stands at a distant store while saving the address, and that gives the shop its new
  // place. A check-in that still measured from the old one would find the agent too far away.
  test('measures from the place that the agent has just given the store', async () => {
    const isElsewhere = async () => remote.moveToStore(STORES.lakshmiFar);
    await start(0, [isElsewhere, ...OPENS_SERVICES, taps('Manage Address'), types('Street', 'Station Road')]);
    await make(taps('PROCEED'), pressBack, ...checksIn);
    expect(remote.toasts()).toEqual([AppConstants.SERVICE_FLOW_CHANGES_SUCCESS, 'Successful Checkin']);
  });
});

test('the checklist of a merchant who has just been activated gets the position', async () => {
  // The agent has gone back before the position arrives, so the checklist must get it from a wait
  // that outlives the page of the activation.
  await start(SEARCH_MS, [opensHubAt('QR_DOC_ADDED'), taps('Activate And Add Non-Zorvane QR'), pressBack]);
  await taps('Do a Transaction And Submit')();
  await letTimePass(SEARCH_MS);
  expect(topRoute()).toMatchObject({ name: ROUTERS.TurnmossSurvey, params: { context: { location: HOME } } });
});

test('the scanner for a further sticker opens once there is a position, and the agent sees why it waits', async () => {
  await start(SEARCH_MS, [opensHubAt('MAPPED'), opens(ROUTERS.AddQRPOS), taps('ADD ANOTHER QR CODE')]);
  // The two values are the notice of the wait and the scanner. They must swap, so the scanner
  // never lies open under the notice.
  const shown = () =>
    [AppConstants.UPDATING_LOCATION, 'Scan QR'].map((text) => screen.queryByText(text) !== null);
  expect(shown()).toEqual([true, false]);
  await letTimePass(SEARCH_MS);
  expect(shown()).toEqual([false, true]);
});

test.each<[string, Move[], string]>([
  ['the merchant search', chaiPage, ROUTERS.StoreDetail],
  [
    'the store scanner',
    [opens(ROUTERS.SbScanStoreQR), taps('SCAN'), scans('Store without a device')],
    ROUTERS.SbPlanDetails,
  ],
  [
    "a pickup's fee",
    [
      opens(ROUTERS.SbReversePickup),
      taps('SCAN DEVICE QR'),
      scans('Speaker in a store, top'),
      taps('Device Status', 'Not working', 'SAVE', 'CONTINUE'),
      taps('SIM*', 'DEVICE*', 'CHARGER', 'CONTINUE', 'PROCEED'),
    ],
    ROUTERS.SbPickupUploadImages,
  ],
  [
    "an order's payment",
    [
      opens(ROUTERS.SbScanStoreQR),
      taps('SCAN'),
      scans('Store without a device'),
      () => letTimePass(7000),
      taps('Merchant does not have a smartphone?', 'OKAY, UNDERSTAND'),
      taps('Select Variant', /TONQUIL 1.0/, 'SELECT DEVICE TYPE'),
      taps('Choose Rental Plan', '1 MONTH', 'SAVE PLAN', 'PROCEED'),
    ],
    ROUTERS.SbOCSetupFeesInit,
  ],
])('a search begun by %s covers nothing that needs no position when it fails', async (_of, moves, route) => {
  // The flow with an order's payment needs a switch that the others run without. It is derived
  // from the route, which only that row of the table has.
  const switches = route === ROUTERS.SbOCSetupFeesInit ? ['Speaker by order'] : [];
  await start(NEVER, moves, { switches });
  // The failure comes after the agent has gone on, to pages that need no position, and so an error
  // there would only be in the way.
  await letTimePass(SEARCH_MS);
  expect([topRouteName(), screen.queryAllByText('Location Error').length]).toEqual([route, 0]);
});

test('an address that is corrected during the wait is saved as it stands then', async () => {
  // The street is changed after the press. The saved address must therefore be read when the
  // position arrives, not copied at the press.
  await start(SEARCH_MS, [...opensStoredAddress, taps('REVIEW AND SUBMIT'), types('Street', 'Temple Road')]);
  await letTimePass(SEARCH_MS);
  expect(remote.requests(ADDRESS)).toMatchObject([{ body: { street: 'Temple Road' } }]);
});

// Leaving the form before anything was sent calls the request off, so the merchant isn't bothered
// with a passcode for an address that was given up. The changes in the next table go out in spite
// of the agent's leaving.
test('no passcode is sent to a merchant whose new address the agent has left', async () => {
  await start(SEARCH_MS, [
    taps('Onboard Merchant'),
    types('Shop Name', 'Ravi Tea'),
    types('Owner Name', 'Ravi Kumar'),
    types('Phone Number', '9845000001'),
    taps('Business Type', 'Food And Grocery', 'Shop Category', 'Tea Stall', 'PROCEED'),
    types('Building', '12'),
    types('Street', 'Main Road'),
    types('Pincode', '560095'),
  ]);
  await taps('SUBMIT & REQUEST PASSCODE')();
  expect(hasSpinner()).toBe(true);
  await pressBack();
  await letTimePass(SEARCH_MS);
  expect(remote.requests(`POST ${FOS}/otp/send`)).toEqual([]);
  expect([topRouteName(), screen.queryByText(GPS_NOTICE)]).toEqual([ROUTERS.AddMerchant, null]);
});

test.each<[string, Move[], Move[], string]>([
  ['a sticker', [opensHubAt('VERIFICATION_CALLBACK_PROCESSED')], scansSticker, ASSIGN],
  ['an address', opensStoredAddress, [taps('REVIEW AND SUBMIT')], ADDRESS],
])(
  '%s is sent for its own merchant when the agent has left before the position',
  async (_what, way, press, request) => {
    await start(SEARCH_MS, way);
    // The merchant is read before the agent leaves, since another may be the current one by the
    // time the request goes out.
    const { merchantId } = currentMerchant();
    await make(...press);
    await leaveForDashboard();
    expect([topRouteName(), remote.requests(request)]).toEqual([ROUTERS.ZubDashboard, []]);
    await letTimePass(SEARCH_MS);
    // The sticker names its merchant in the body and the address names it in the path, so the
    // whole request is searched as text.
    expect(JSON.stringify(remote.requests(request))).toContain(merchantId);
    expect(remote.toasts()).toEqual([SAVED]);
  },
);

test("a sticker that waits under another merchant's page is sent on the return, as its own", async () => {
  await start(SEARCH_MS, [opensHubAt('VERIFICATION_CALLBACK_PROCESSED'), ...scansSticker]);
  const { merchantId } = currentMerchant();
  await settle(() => remote.push({ key: 'store', params: sampleIds('noor') }));
  // Twice the search time is enough for the sticker's own search and for one that the covering
  // page has begun.
  await letTimePass(2 * SEARCH_MS);
  expect(remote.requests(ASSIGN)).toEqual([]);
  await pressBack();
  // The request must carry the merchant of the page it was scanned on, though another one was
  // shown in between.
  expect(remote.requests(ASSIGN)).toMatchObject([{ body: { merchantId, ...HOME } }]);
});

test.each<[string, Move[], string]>([
  ['a sticker', [opensHubAt('VERIFICATION_CALLBACK_PROCESSED'), ...scansSticker], ASSIGN],
  ['a check-in', [...chaiPage, ...checksIn], CHECK_IN],
])("%s that waits for the position is not sent in the next agent's name", async (_what, way, request) => {
  await start(SEARCH_MS, way);
  // A new session begins while the request still waits. Sending it now would record the first
  // agent's work under the second.
  await settle(() => startSession('AG2'));
  await letTimePass(SEARCH_MS);
  // Dropping the request must also end the loading state, or the next agent would be left with a
  // spinner for work that isn't theirs.
  expect([remote.requests(request), AppStore.getState().ajaxStatus.state]).toEqual([[], 'completed']);
});

describe('an agent who is back in the app at another shop, with the old page open,', () => {
  const { lakshmi, chai } = STORES;
  // The place is looked up at the time of the call, because the world of the running test holds
  // it.
  const placeOf = (storeId: string) => remote.world().store(storeId).place;
  // Task requests name their coordinates lat and lon, whereas the uploads use latitude and
  // longitude.
  const asFix = ({ latitude: lat, longitude: lon }: typeof HOME) => ({ lat, lon });
  const standsAt =
    (storeId: string): Move =>
    async () =>
      remote.moveToStore(storeId);
  /** The phone sleeps in a pocket: its clock goes on, the app's timers do not. */
  const isAway =
    (minutes: number): Move =>
    async () => {
      await settle(() => remote.setAppState('background'));
      // Moving the system time changes what Date gives without firing any timer. After 30 minutes
      // a stored position is thus 1,800,000 ms old, though nothing in the app has run. The app
      // must be in the background before this and active after it, as the return is what sets off
      // a new search.
      jest.setSystemTime(Date.now() + minutes * 60_000);
      await settle(() => remote.setAppState('active'));
    };
  const sleeps = isAway(30);
  const UPLOAD = 'POST apis/merchant-onboarding/v1/workflow/image/upload';
  // The last tap starts the task and so already sends one command. Counts of commands in these
  // tests include it.
  const opensSteps = taps('Task Listing', /^Lakshmi Provision Store$/, /Go To\s+Task/);

  test('ends the task there, and then finds the nearest ones listed first', async () => {
    await start(0, [standsAt(lakshmi), opensSteps, standsAt(chai)]);
    remote.delayPosition(3000);
    await make(sleeps, taps('MARK COMPLETE'));
    // The one command is the start of the task. Its completion waits for the new search, because
    // the known position is from before the absence.
    expect([remote.requests(COMMAND).length, hasSpinner()]).toEqual([1, true]);
    await letTimePass(3000);
    const there = asFix(placeOf(chai));
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({ actorCurrentLocation: there });
    await make(taps('CANCEL'), pressBack);
    // The list that opens on the return asks with the new place too, so the stored position has
    // been replaced and not just used for the command.
    expect(remote.lastRequest('POST apis/holvern/v1/task/search')?.body).toMatchObject({ location: there });
  });

  test('waits a few seconds at most where the phone finds no position: then the last one goes out', async () => {
    await start(0, [standsAt(lakshmi), opensSteps]);
    remote.delayPosition(NEVER);
    // The search never ends, yet the command is out after three seconds with the old place. An old
    // position serves as a fallback here, while a page that never had one shows an error instead.
    await make(sleeps, taps('MARK COMPLETE'), () => letTimePass(3000));
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({
      actorCurrentLocation: asFix(placeOf(lakshmi)),
    });
  });

  test('counts as where the new page has found them, also when the first search ends late and coarse', async () => {
    await start(0, [standsAt(STORES.lakshmiFar), ...chaiPage]);
    remote.delayPosition(SEARCH_MS);
    // This search begins on the return and is still running when the next page begins its own. It
    // will end last.
    await make(sleeps, pressBack);
    remote.delayPosition(0);
    await make(standsAt(chai), taps('Chai Katta'));
    const { latitude, longitude } = placeOf(chai);
    // The late answer is coarse. It must not replace the finer position that the newer page has
    // found, or the agent would no longer count as being at the store.
    remote.moveTo(latitude, longitude, 9000);
    await letTimePass(SEARCH_MS);
    await taps('GENERATE LEAD')();
    expect([topRouteName(), remote.toasts()]).toEqual([ROUTERS.GenerateLeadFromStore, []]);
  });

  test('counts as there though a search has found nothing before the ride', async () => {
    await start(0, [standsAt(lakshmi), opensSteps]);
    remote.delayPosition(NEVER);
    await make(opens(ROUTERS.StoreDetail, () => ({ merchantInfo: sampleIds('lakshmi') })));
    // This lets the other page's search fail. Its failure must not be held against the search that
    // the next return begins.
    await letTimePass(SEARCH_MS);
    remote.delayPosition(0);
    await make(pressBack, standsAt(chai), sleeps, taps('MARK COMPLETE'));
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({ actorCurrentLocation: asFix(placeOf(chai)) });
  });

  test('sends a shop photo with the new place', async () => {
    await start(0, [standsAt(lakshmi), opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES')]);
    remote.delayPosition(3000);
    // The photo is taken while the new search runs, and the upload waits for it instead of taking
    // the place of the shop left behind.
    await make(standsAt(chai), sleeps, photographs(0), () => letTimePass(3000));
    expect(remote.lastRequest(UPLOAD)?.form).toMatchObject(placeOf(chai));
  });

  test('ends a task whose page a notification has just opened: its own search still runs', async () => {
    await start(0, [standsAt(lakshmi)]);
    remote.delayPosition(3000);
    // One of the three seconds has passed when the notification opens the task, so the page
    // appears in the middle of a search and begins its own. The completion has to wait for that
    // one without an error.
    await make(standsAt(chai), sleeps, () => letTimePass(1000));
    await settle(() => remote.push({ key: ROUTERS.TaskSteps, params: { taskInstanceId: 'TI-FLOW-5' } }));
    await make(taps('MARK COMPLETE'), () => letTimePass(SEARCH_MS));
    expect(remote.toasts()).toEqual([]);
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({ actorCurrentLocation: asFix(placeOf(chai)) });
  });

  test('starts a task where its list has found them, though the page before has found nothing', async () => {
    // The search of the store page has failed for good before the agent moves on. The task list
    // then finds a position at once, and the start must use it.
    await start(NEVER, [...chaiPage, () => letTimePass(SEARCH_MS), leaveForDashboard, standsAt(lakshmi)]);
    remote.delayPosition(0);
    await opensSteps();
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({
      actorCurrentLocation: asFix(placeOf(lakshmi)),
    });
  });

  test('starts a task where the map has found them since', async () => {
    // The list has found one shop and the map, opened later, another. The task belongs to the
    // first shop but is started from where the agent was last found.
    await start(0, [standsAt(lakshmi), taps('Task Listing'), standsAt(chai), taps('VIEW MAP'), pressBack]);
    await taps(/^Lakshmi Provision Store$/, /Go To\s+Task/)();
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({ actorCurrentLocation: asFix(placeOf(chai)) });
  });

  test('starts a task where its list has found them, though the search before that has failed', async () => {
    await start(0, [standsAt(lakshmi), ...chaiPage, leaveForDashboard, standsAt(chai)]);
    // Only the search on the return fails. Positions can be found again before the list opens, so
    // its success has to outweigh the failure just before.
    remote.failPosition(2);
    await sleeps();
    remote.failPosition(null);
    await opensSteps();
    expect(remote.lastRequest(COMMAND)?.body).toMatchObject({ actorCurrentLocation: asFix(placeOf(chai)) });
  });

  // The last two columns are functions because neither the request nor the world with its stores
  // exists yet when the table is built.
  test.each<[string, Move[], Move, () => unknown, () => object]>([
    [
      'completion',
      [opensSteps],
      taps('MARK COMPLETE'),
      () => remote.lastRequest(COMMAND)?.body,
      () => ({ command: 'COMPLETE', actorCurrentLocation: asFix(placeOf(lakshmi)) }),
    ],
    [
      'photo',
      [opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES')],
      photographs(0),
      () => remote.lastRequest(UPLOAD)?.form,
      () => placeOf(lakshmi),
    ],
  ])(
    'sends a %s that was covered during the wait with the place of its press',
    async (_of, way, press, sent, there) => {
      await start(0, [standsAt(lakshmi), ...way]);
      remote.delayPosition(3000);
      await make(sleeps, press);
      await settle(() => remote.push({ key: 'store', params: sampleIds('chai') }));
      await letTimePass(SEARCH_MS);
      await make(
        standsAt(chai),
        sleeps,
        () => letTimePass(SEARCH_MS),
        pressBack,
        () => letTimePass(1000),
      );
      expect(sent()).toMatchObject(there());
    },
  );

  test('waits for no search that another page has begun', async () => {
    await start(0, [standsAt(lakshmi), opensSteps]);
    remote.delayPosition(NEVER);
    await make(
      opens(ROUTERS.StoreDetail, () => ({ merchantInfo: sampleIds('lakshmi') })),
      pressBack,
    );
    await taps('MARK COMPLETE')();
    expect(remote.requests(COMMAND)).toHaveLength(2);
    await make(taps('CANCEL'), opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES'), photographs(0));
    expect(remote.lastRequest(UPLOAD)?.form).toMatchObject(placeOf(lakshmi));
  });

  test('is not asked to switch positioning on', async () => {
    await start(0, [standsAt(lakshmi)]);
    const searches = () => remote.calls('Geolocation.getCurrentPosition').length;
    const before = searches();
    remote.setGps(false);
    await sleeps();
    expect(searches()).toBe(before);
    remote.setGps(true);
    await isAway(0.5)();
    expect(searches()).toBe(before + 1);
  });

  test('still counts as there when the phone has come to know only the quarter', async () => {
    await start(0, [standsAt(chai), ...chaiPage]);
    const { latitude, longitude } = placeOf(chai);
    remote.moveTo(latitude + 0.01, longitude, 900);
    await make(sleeps, taps('GENERATE LEAD'));
    expect([topRouteName(), remote.toasts()]).toEqual([ROUTERS.GenerateLeadFromStore, []]);
  });
});
