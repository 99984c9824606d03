/*
 * Plays a half-done job, covers it with a pushed route or lets a late answer arrive beneath, and
 * checks what the job is like afterwards. `start` walks the lead-in and `make` plays the test's
 * own moves; both take moves, which do nothing until they are called, so lists of them can be
 * built once and reused. An answer has to be held or mocked before the move that asks for it, and
 * is released once the other work lies on top. The outcome is read from the open routes, the typed
 * texts, the merchant id, the session token and the requests that `remote` has recorded.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { entersPasscode, findsStore, opensHubAt } from '../../test/badDays/merchantMoves';
import { opens, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { typedTexts, walk } from '../../test/badDays/walk';
import { sees } from '../../test/deviceFlow';
import { FOS, merchantAt } from '../../test/onboarding';
import { openRouteNames } from '../../test/renderScreen';
import { letTimePass, pressBack, settle, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { ROUTERS } from '../constants/ROUTERS';
import { MerchantContext } from '../context/MerchantContext';
import * as filePicker from '../device/camera/filePicker';
import { LocationBridgeHelper } from '../device/LocationBridgeHelper';
import { NetworkBridge } from '../net/NetworkBridge';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppStore } from '../store/AppStore';
import { openSessionExpiredModal } from '../store/ModalActions';

/* More happens above a covered job than a look, or more arrives beneath than the answer to a request. */

jest.setTimeout(60_000);

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

const start = (leadIn: Move[], switches?: string[]) => walk({ leadIn, switches, steps: [], success: '' }, 0);
/**
 * Each move is awaited before the next begins, because a later one presses or fills what an
 * earlier one has brought on screen.
 */
const make = async (...moves: Move[]) => {
  for (const move of moves) await move();
};
/**
 * Gives back a move rather than pushing at once, so a push can take its place in a list between
 * taps and typing.
 */
const notifies =
  (key: string, params?: object): Move =>
  () =>
    settle(() => remote.push({ key, params }));

/**
 * Makes noor's store the current one: the test of the question that stays open reads noor's id
 * from `MerchantContext` after this push.
 */
const showsStore = notifies('store', sampleIds('noor'));
const showsMenu = notifies(ROUTERS.ServiceOptions, { merchantData: sampleIds('noor') });
/**
 * `getAllByText` throws when it finds nothing, so with index 0 the fallback is there for the type
 * and isn't reached.
 */
const pressesUpload: Move = () =>
  settle(() => fireEvent.press(screen.getAllByText('Upload')[0] ?? screen.root));

/**
 * Stops with the address typed but not submitted, so that a test can hold the request that creates
 * the merchant before it plays `confirms`. The number is a parameter because the merchants created
 * here need different ones, 9845000001 and 9845000002.
 */
const toAddress = (phoneNumber: string): Move[] => [
  types('Shop Name', 'Ravi Tea'),
  types('Owner Name', 'Ravi Kumar'),
  types('Phone Number', phoneNumber),
  taps('Business Type', 'Food And Grocery', 'Shop Category', 'Tea Stall', 'PROCEED'),
  types('Building', '12'),
  types('Street', 'Main Road'),
];
const confirms = [taps('SUBMIT & REQUEST PASSCODE'), entersPasscode];
/**
 * Takes a second merchant from the empty form through the passcode and the photos to its hub,
 * where `ReviewDetails` is on top. Index 1 presses the second Upload button of the first photo
 * page; the page after it needs one photo.
 */
const onboardsAnother = [
  notifies(ROUTERS.AddMerchant),
  ...toAddress('9845000002'),
  ...confirms,
  pressesUpload,
  () => settle(() => fireEvent.press(screen.getAllByText('Upload')[1] ?? screen.root)),
  taps('PROCEED'),
  pressesUpload,
  taps('PROCEED'),
];
/**
 * Leaves the account number typed and not sent. The tests that begin with this compare
 * `typedTexts()` with that one number, so a form that was closed and built anew would show up as
 * empty.
 */
const typesAccount = [
  opensHubAt('ACCOUNT_LINKED'),
  taps('PROCEED TO ADD BANK ACCOUNT'),
  types('Bank Account Number', '507312864'),
];

/** Each keeps an answer of the phone back, and gives what lets it come. */
const slowCrop = () => {
  // Does nothing until the crop has been asked for; the mock then puts the real release in its
  // place.
  let arrive = () => {};
  jest.spyOn(filePicker, 'crop').mockImplementationOnce(
    ({ srcUrl }) =>
      new Promise((resolve) => {
        // Resolves with the address it was given, so the picture counts as cropped without a
        // change.
        arrive = () => resolve(srcUrl);
      }),
  );
  // The wrapper looks `arrive` up when it is called. `slowCrop()` runs before the photo is taken,
  // so returning `arrive` itself would hand out the empty function of that moment.
  return () => arrive();
};
const slowFix = () => {
  // Swallows the first request for a position: its callbacks are kept in the mock's calls and
  // nobody is answered yet.
  const ask = jest.spyOn(LocationBridgeHelper, 'getCurrentPosition').mockImplementationOnce(() => {});
  // Asks again with the first call's own arguments. The one-time mock is used up by then, so this
  // call goes through and answers the callbacks that were waiting. If no position was asked for,
  // nothing happens.
  return () => ask.mock.calls[0] && LocationBridgeHelper.getCurrentPosition(...ask.mock.calls[0]);
};

/**
 * The way to the page and the press that takes the photo are kept apart, because the slow answer
 * has to be set up between them.
 */
const olderPhoto = {
  way: [opensHubAt('CREATED'), opens(ROUTERS.BrandingDocList), taps('Shop Images: Interior')],
  press: taps('TAKE A PHOTO'),
};
const newerPhoto = { way: [opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES')], press: pressesUpload };

test.each([
  ['a photo of the older page', olderPhoto, slowCrop],
  ['its position', olderPhoto, slowFix],
  ['a photo of the newer page', newerPhoto, slowCrop],
])('%s that comes under another store is sent on the return, as its own', async (_what, work, slow) => {
  // Lists the merchant id of each request that carries a file, so one comparison tells both how
  // many photos were sent and for whom.
  const uploads = () => remote.requests().flatMap(({ file, form }) => (file ? [form.merchantId] : []));
  await start(work.way);
  // Must come before the press, or the photo or position would be answered at once and nothing
  // would be left to arrive late.
  const arrives = slow();
  await make(work.press, showsStore);
  await settle(arrives);
  // The answer has come while noor's store is on top. Sending now could file the photo under noor,
  // so it has to wait for the way back.
  expect(uploads()).toEqual([]);
  await pressBack();
  expect(uploads()).toEqual([merchantAt('CREATED').merchantId]);
});

test("a question that stays above another merchant's page acts on the return", async () => {
  await start([
    taps('Onboard Merchant'),
    types('Shop Name', 'Ravi Tea'),
    pressBack,
    showsStore,
    taps('EXIT'),
  ]);
  // EXIT was pressed while the store page lay above the form. That page and its merchant must
  // still be the current ones; the answer to the question waits.
  expect(MerchantContext.getMerchantId()).toBe(sampleIds('noor').merchantId);
  // One press closes the store page and lets the waiting EXIT close the form too, which leaves the
  // dashboard alone.
  await pressBack();
  expect(openRouteNames()).toEqual([ROUTERS.ZubDashboard]);
});

test("the passcode of a merchant who is being created doesn't unlock another one's menu", async () => {
  await start([taps('Onboard Merchant'), ...toAddress('9845000001')]);
  // Held after the form is filled and before it is submitted, so the merchant is still being
  // created when noor's menu opens. This test doesn't answer it.
  remote.hold(`POST ${FOS}/merchants`);
  await make(...confirms, showsMenu);
  // Neither a countdown nor a token may have come from the other merchant's passcode, and the menu
  // must go on asking for its own.
  expect([new TimerDataProvider().isTimerRunning(), NetworkBridge.getSessionToken()]).toEqual([false, '']);
  sees('GENERATE PASSCODE');
});

test("another merchant's token stays behind, also when its countdown has ended", async () => {
  await start([...typesAccount, showsMenu, taps('GENERATE PASSCODE'), entersPasscode]);
  // Stops the countdown of the menu's passcode by hand, which gives the case of a session that has
  // ended before its page is left.
  await settle(() => new TimerDataProvider().clearTimer());
  await pressBack();
  // `holdToken` drops a token that is left without a running countdown and doesn't bring back a
  // passcode's token without one either, so the covered form ends with an empty token.
  expect([topRouteName(), NetworkBridge.getSessionToken()]).toEqual([ROUTERS.AddAccountDetails, '']);
});

// The first way leaves the new form untouched, so one press back is enough. The second ends on the
// new merchant's hub, where going back asks first and EXIT has to be pressed.
test.each<[string, Move[]]>([
  ['left at once', [notifies(ROUTERS.AddMerchant), pressBack]],
  ['taken to its hub', [...onboardsAnother, pressBack, taps('EXIT')]],
])("another merchant's onboarding, %s, leaves the covered form as it was", async (_how, moves) => {
  await start(typesAccount);
  await make(...moves);
  expect([topRouteName(), typedTexts()]).toEqual([ROUTERS.AddAccountDetails, ['507312864']]);
  expect(MerchantContext.getMerchantId()).toBe(merchantAt('ACCOUNT_LINKED').merchantId);
});

describe("a merchant who is onboarded above another one's hub", () => {
  test("isn't asked for the first one's passcode", async () => {
    // With the countdown cleared, the hub offers GENERATE PASSCODE again, which the test needs for
    // its request.
    await start([opensHubAt('CREATED'), () => settle(() => new TimerDataProvider().clearTimer())]);
    const sending = remote.hold(`POST ${FOS}/otp/send`);
    await make(taps('GENERATE PASSCODE'), notifies(ROUTERS.HelpOptions));
    // The answer arrives while the help page covers the hub, so the hub can't show its passcode
    // sheet at once. The sheet must not turn up later on the second merchant's hub, which is the
    // same route.
    await settle(() => sending.answer());
    await make(...onboardsAnother);
    expect(topRouteName()).toBe(ROUTERS.ReviewDetails);
    expect(screen.queryAllByText(/Passcode sent to/)).toHaveLength(0);
  });

  test("doesn't get the first one's activation", async () => {
    await start([
      opensHubAt('MAPPED'),
      taps('PROCEED TO QR DOCUMENTATION', 'Take a photo', 'PROCEED', 'MARK AS COMPLETE'),
    ]);
    const activating = remote.hold(`PUT ${FOS}/merchants/:merchantId/:storeId/activate`);
    await make(taps('Activate And Add Non-Zorvane QR'), notifies(ROUTERS.HelpOptions));
    // Activation succeeds beneath the help page. What should follow belongs to the first merchant,
    // so the second one's hub must stay on top once it is reached.
    await settle(() => activating.answer());
    await make(...onboardsAnother);
    expect(topRouteName()).toBe(ROUTERS.ReviewDetails);
  });
});

test.each<[string, Move[]]>([
  ['hub', [opensHubAt('BRANDING_ADDED'), taps('PROCEED')]],
  [
    'menu',
    [
      ...findsStore('9845012345', 'Lakshmi Provision Store'),
      taps('PROCEED', 'GENERATE PASSCODE'),
      entersPasscode,
      taps('KYC Servicing'),
    ],
  ],
])(
  "the host's verification returns to its own merchant's %s from under another's page",
  async (_where, moves) => {
    await start(moves);
    // Taken after the verification was started, so that it describes the place the host's journey
    // has to return to.
    const before = [openRouteNames(), MerchantContext.getMerchantId()];
    // The journey finishes while noor's page is on top. Comparing the whole list of routes also
    // shows that this page doesn't stay open above the right one.
    await make(showsStore, () => settle(remote.finishJourney));
    expect([openRouteNames(), MerchantContext.getMerchantId()]).toEqual(before);
  },
);

test("a closed page's refusal for a wrong stage replaces no other screen", async () => {
  const networkPath = `${FOS}/images`;
  await start(typesAccount);
  const reading = remote.hold(networkPath);
  await make(notifies('pwweb', { networkPath, method: 'GET' }), pressBack);
  // Shows that the page did send its request before it was closed; without this the last check
  // would pass even if nothing had been asked.
  expect(remote.requests(networkPath)).toHaveLength(1);
  // A refusal with this code would replace the screen of a page that is still open. Here it
  // reaches a page that has gone, with the account form on top.
  await settle(() => reading.answer({ success: false, code: 'INVALID_ONBOARDING_STAGE' }, 400));
  expect(topRouteName()).toBe(ROUTERS.AddAccountDetails);
});

// Each row finishes its work by another route: a back key, a failed load, an expired session, a
// button on a thank-you page, or a payment followed by a wait. All start from the same half-filled
// account form.
test.each<[string, Move[]]>([
  ['a page whose back key leads home', [notifies(ROUTERS.SectorPerformance), pressBack]],
  ['a search', [notifies(ROUTERS.MerchantSearch), pressBack]],
  [
    "a menu that can't be loaded",
    [async () => remote.fail('POST apis/merchant-onboarding/v2/merchants/:id'), showsMenu],
  ],
  [
    'the end of a passcode that is not renewed',
    [
      showsMenu,
      taps('GENERATE PASSCODE'),
      entersPasscode,
      () => settle(() => AppStore.dispatch(openSessionExpiredModal())),
      taps('Close'),
    ],
  ],
  [
    'the thanks for an ID photo',
    [notifies(ROUTERS.HelpOptions), opens(ROUTERS.AgentIDUploadYourPhotoSuccess), taps('GOT IT!')],
  ],
  [
    'a payment of dues',
    [
      notifies(ROUTERS.SbDuesCollection, { ...sampleIds('noor'), sourceScreen: ROUTERS.ReviewDetails }),
      taps('Yes', 'CONFIRM PAYMENT', 'CONFIRM'),
      () => letTimePass(2000),
    ],
  ],
])('%s ends on the covered form, not on the dashboard', async (_what, moves) => {
  await start(typesAccount);
  await make(...moves);
  // The text is compared along with the route, because a fresh form would have the same route name
  // but lack the number.
  expect([topRouteName(), typedTexts()]).toEqual([ROUTERS.AddAccountDetails, ['507312864']]);
  expect(MerchantContext.getMerchantId()).toBe(merchantAt('ACCOUNT_LINKED').merchantId);
});

test('a summary of documents that cannot be read closes no form above the service menu', async () => {
  await start([...findsStore('9900034567', 'Chai Katta'), taps('PROCEED', 'GENERATE PASSCODE')]);
  // Held before the passcode is entered, so the service menu's summary is still open when the form
  // for the store's name covers the menu.
  const summary = remote.hold(`GET ${FOS}/documents/summary/:merchantId`);
  await make(entersPasscode, taps('Manage Store Display Name'), types('Enter Store Name', 'Chai Corner'));
  await settle(() => summary.answer(undefined, 500));
  expect([topRouteName(), typedTexts()]).toEqual([ROUTERS.StoreNameUpdate, ['Chai Corner']]);
});

describe('a second one of the same kind, opened and left above a half-done one,', () => {
  test('leaves the new agent their details and sectors, and gets none of them', async () => {
    // Both agents go through the same pages with different names and numbers, so a value that
    // slips from one to the other can be told apart.
    const fillsDetails = (name: string, phoneNumber: string) => [
      taps('Field Agent', 'Graduate'),
      types('Enter Agent Name', name),
      types('Enter Mobile Number', phoneNumber),
      taps('Manager Name', 'Meera Kulkarni', 'PROCEED TO ADD SECTOR'),
    ];
    // Calls `walk` directly because `start` has no way to pass the role.
    await walk({ as: 'Manager', steps: [], success: '' }, 0);
    await make(taps('User Onboarding'), ...fillsDetails('Lata Rao', '9000012345'), taps('Search Sector ID'));
    await types('Search with complete Sector ID', 'BLRKOR05')();
    const search = screen.getByPlaceholderText('Search with complete Sector ID');
    // Typing alone doesn't start the search; it is submitted by this event, which carries the text
    // itself.
    await settle(() => fireEvent(search, 'submitEditing', { nativeEvent: { text: 'BLRKOR05' } }));
    await taps('PROCEED TO ADDRESS CAPTURE')();

    await make(notifies(ROUTERS.AgentOnboardingLeadGen), ...fillsDetails('Ravi Rao', '9000012346'));
    expect(topRouteName()).toBe(ROUTERS.AgentOnboardingSector);
    // The second agent's sector page must begin empty, although the first agent has just chosen
    // BLRKOR05 on the same kind of page.
    expect(screen.queryAllByText('BLRKOR05')).toHaveLength(0);
    // One press closes the sector page and one the details, which brings back the first agent's
    // address page.
    await make(pressBack, pressBack);
    await make(
      types('Flat, Floor, House No, Apartment', '12'),
      types('Area, Street, Sector, Village', '5th Main'),
      types('Landmark', 'Water tank'),
      types('Pincode', '560034'),
      taps('SUBMIT ADDRESS'),
    );
    // The request at the end gathers values from all the pages, so it shows whether name, number
    // and sector are still those of Lata Rao.
    expect(remote.lastRequest('POST apis/sarnet/v1/onboarding/profile/create')?.body).toMatchObject({
      userCreationRequestByManager: { name: 'Lata Rao', phoneNumber: '9000012345', sectors: ['BLRKOR05'] },
    });
  });

  test('leaves the new merchant their shop categories', async () => {
    await start([taps('Onboard Merchant', 'Business Type', 'Food And Grocery')]);
    await make(
      notifies(ROUTERS.HelpOptions),
      notifies(ROUTERS.AddMerchant),
      taps('Business Type', 'Clothing'),
    );
    // Back and EXIT close the second form, and the last press closes the help page between the
    // two.
    await make(pressBack, taps('EXIT'), pressBack);
    // Tea Stall is a category of Food And Grocery. Had the list loaded for Clothing stayed behind,
    // there would be nothing to tap here.
    await taps('Shop Category', 'Tea Stall')();
    sees('Tea Stall');
  });

  test.each([
    [ROUTERS.MerchantSearch, 'Type Merchant ID or Mobile Number'],
    [ROUTERS.MerchantsServiceSearch, 'Type Mobile Number'],
  ])('leaves the %s what it has found', async (route, entry) => {
    const searches = (text: string) => async () => {
      await types(entry, text)();
      const field = screen.getByPlaceholderText(entry);
      await settle(() => fireEvent(field, 'submitEditing', { nativeEvent: { text } }));
    };
    await start([opens(route), searches('9900034567')]);
    // Two presses back: the first closes the second search, the next the help page, and the first
    // search is on top again.
    await make(notifies(ROUTERS.HelpOptions), notifies(route), searches('9845012345'), pressBack, pressBack);
    expect([topRouteName(), typedTexts()]).toEqual([route, ['9900034567']]);
    sees('Chai Katta');
  });

  // `shown` reads the part of the store behind the page, so the test compares the data itself and
  // not how it is drawn.
  test.each([
    ['details', 'BLRHSR02', () => AppStore.getState().sectorDetail.currentSectorDetail],
    ['map', 'Map of BLRHSR02', () => AppStore.getState().sectorReport],
  ])("leaves the sector's %s", async (_page, opensSecond, shown) => {
    await walk({ as: 'Manager', steps: [], success: '', leadIn: [opens(ROUTERS.SectorPerformance)] }, 0);
    // Turns the second sector's button into the first one's: "Map of BLRHSR02" becomes "Map of
    // BLRKOR05".
    await make(taps(opensSecond.replace('BLRHSR02', 'BLRKOR05')), () => letTimePass(1000));
    const [before, depth] = [shown(), openRouteNames().length];
    expect(JSON.stringify(before)).toContain('BLRKOR05');
    await make(notifies(ROUTERS.SectorPerformance), taps(opensSecond), () => letTimePass(1000));
    // Makes sure that the second sector did overwrite the shared data; otherwise finding the first
    // one again would prove nothing.
    expect(JSON.stringify(shown())).toContain('BLRHSR02');
    // Goes back by depth rather than by a fixed number of presses, as the details and the map may
    // put different numbers of routes on top.
    while (openRouteNames().length > depth) await pressBack();
    expect(shown()).toEqual(before);
  });
});
