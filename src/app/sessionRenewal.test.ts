/*
 * Plays out what happens to a half-finished form when the merchant's passcode session ends because
 * the agent has looked at another merchant. Each Work holds the moves that lead to a form and the
 * press that sends it. comeBackTo walks that way, makes the detour, goes back, and only then has
 * the server refuse changes that carry no merchant token. The tests thus begin on a filled form
 * whose next press is refused, and go on to the offer of a new passcode. The list named taken is
 * shared with the spy on the server and keeps growing while a test runs.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { STICKERS } from '../../dev/backend/world/sampleMerchants';
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { entersPasscode, MERCHANT_READS, opensHubAt } from '../../test/badDays/merchantMoves';
import { opens, scans, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { dismissMessage, hasSpinner, requestKey, typedTexts, walk } from '../../test/badDays/walk';
import { sees } from '../../test/deviceFlow';
import { FOS } from '../../test/onboarding';
import { pressBack, settle, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { ROUTERS } from '../constants/ROUTERS';
import { ImageUploadController } from '../features/storeImages/shared/ImageUploadController';
import { TimerDataProvider } from '../session/TimerDataProvider';
import { AppStore } from '../store/AppStore';

const SEND = `POST ${FOS}/otp/send`;
const OFFER = 'Session Expired';
const REFUSAL = { status: 400, body: { success: false, code: 'SMS_VERIFICATION_EXPIRED' } };

beforeEach(() => jest.useFakeTimers());
afterEach(() => jest.useRealTimers());

/**
 * The push goes out when the move is run, not when it is built, so such moves can be made before
 * the app is up.
 */
const notifies =
  (key: string, params?: object): Move =>
  () =>
    settle(() => remote.push({ key, params }));

/**
 * The same stranger is shown in two ways: as a service menu, which takes the ids under
 * merchantData, and as a store page, which takes them as they are.
 */
const showsStranger = notifies(ROUTERS.ServiceOptions, { merchantData: sampleIds('noor') });
const showsStrangersStore = notifies('store', sampleIds('noor'));

/** From now on the server changes nothing without a merchant's token. Gives the changes that it has taken. */
function guardChanges(): string[] {
  const { network } = currentHost();
  // The real method is kept, bound to its object, before the spy takes its place. Calling
  // network.askServer inside the spy would lead back into the spy without end.
  const askServer = network.askServer.bind(network);
  const taken: string[] = [];
  jest.spyOn(network, 'askServer').mockImplementation(async (request) => {
    const key = requestKey(request);
    // Reads pass without a token, including those sent as a POST whose path ends in list, search
    // or stats. The passcode's own requests pass too, or no new token could be had after a
    // refusal.
    if (/^GET |v3\/fos-app\/otp\/|\/(list|search|stats)$/.test(key) || MERCHANT_READS.test(key)) {
      return askServer(request);
    }
    // A refused change returns before it is noted, so taken holds only changes that came with a
    // token.
    if (!request.merchantToken) return REFUSAL;
    taken.push(key);
    return askServer(request);
  });
  // The caller gets the array itself, still empty here, and sees later changes in it without
  // asking again.
  return taken;
}

/**
 * The way must stop just before the request under test, because commit is pressed twice: once to
 * be refused and once to succeed. Without a look of its own, a Work shows the stranger's store
 * page.
 */
interface Work {
  way: Move[];
  commit: Move;
  look?: Move;
}

const unlocksMenu = [
  opens(ROUTERS.ServiceOptions, () => ({ merchantData: sampleIds('chai') })),
  taps('GENERATE PASSCODE'),
  entersPasscode,
];

const inMenu = (service: string): Move[] => [...unlocksMenu, taps(service)];

/**
 * The timer is cleared after the hub has opened, so that this way too begins its session with a
 * passcode entered by the agent.
 */
const inReview = [
  opensHubAt('CREATED'),
  () => settle(() => new TimerDataProvider().clearTimer()),
  taps('GENERATE PASSCODE'),
  entersPasscode,
  // A category without a lower level is confirmed by choosing it again.
  taps('UPDATE BUSINESS DETAILS', 'Shop Category', 'Repair Shop'),
];

const toKyc = [opensHubAt('PENNY_INIT'), taps('PROCEED TO ADD ID PROOF', 'Individual', 'PROCEED')];
/**
 * Months count from zero in a Date, so 4 is May and the birthday picked is 17 May 1990.
 */
const picksBirthday = [
  taps('Select date of birth'),
  () => settle(() => remote.datePicker()?.pick(new Date(1990, 4, 17))),
];
const proceeds = taps('PROCEED');

const storeName: Work = {
  way: [...inMenu('Manage Store Display Name'), types('Enter Store Name', 'Chai Corner')],
  commit: proceeds,
};

const shopPhoto: Work = {
  way: [opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES')],
  // Several pictures can offer an upload, and the first is taken. getAllByText throws when it
  // finds none, so the root is never really pressed.
  commit: () => settle(() => fireEvent.press(screen.getAllByText('Upload')[0] ?? screen.root)),
};

/**
 * The keys complete the test's title. Each entry ends in a request that changes something, which
 * the final check on taken needs.
 */
const WORK: Record<string, Work> = {
  'a bank account': {
    way: [
      opensHubAt('ACCOUNT_LINKED'),
      taps('PROCEED TO ADD BANK ACCOUNT'),
      types('Bank Account Number', '507312864'),
      types('Confirm Bank Account Number', '507312864'),
      types('IFSC Code', 'SMPL0001234'),
      taps('Account Type', 'Saving'),
    ],
    commit: proceeds,
  },
  'a PAN': {
    way: [
      ...toKyc,
      types('Enter PAN Number', 'ABCDE1234F'),
      types('Enter name..', 'KAVITHA'),
      ...picksBirthday,
    ],
    commit: proceeds,
  },
  'a KYC document': { way: [...toKyc, taps('SKIP KYC', 'Trade License')], commit: taps('TAKE A PHOTO') },
  'an address proof': {
    way: [
      ...unlocksMenu,
      opens(ROUTERS.AddPOADetails, () => ({ migrationStep: 'POA_KYC' })),
      taps('Voter ID'),
      types('Enter VOTER ID', 'ABC1234567'),
      types('Enter name..', 'GANESH'),
    ],
    commit: proceeds,
  },
  'edited business details': { way: [...inReview, types('Shop Name', 'Ravi Tea')], commit: taps(/REVIEW/) },
  'an edited address': {
    way: [...inReview, taps(/REVIEW/, 'UPDATE STORE LOCATION'), types('Street', 'Station Road')],
    commit: taps(/REVIEW/),
  },
  'a shop photo': shopPhoto,
  "a sticker's photo": {
    way: [opensHubAt('MAPPED'), taps('PROCEED TO QR DOCUMENTATION')],
    commit: taps('Take a photo'),
  },
  'a sticker': {
    way: inMenu('Manage QR Codes'),
    // Opening the scanner belongs to the commit, since the second attempt has to open it again.
    commit: async () => {
      await taps('ADD ANOTHER QR CODE')();
      await scans('Unused sticker')();
    },
  },
  'a receiver': {
    way: [
      ...inMenu('Manage QR Codes'),
      taps(`Add a receiver to ${STICKERS.chai}`),
      types('Mobile Number', '9000000001'),
    ],
    commit: taps('ADD'),
  },
  "a store's name": storeName,
  'a category': {
    way: [...inMenu('Manage Category'), taps('Business Type', 'Health', 'Shop Category', 'Clinic')],
    commit: proceeds,
  },
  "a store's address": {
    way: [...inMenu('Manage Address'), types('Street', 'Station Road')],
    commit: proceeds,
  },
};

/**
 * The order matters. The route, the typed texts and the current merchant are noted before the
 * detour can change them, and the guard comes last, so that the requests of the way are neither
 * refused nor counted.
 */
async function comeBackTo({ way, look = showsStrangersStore }: Work) {
  await walk({ steps: way, success: '' }, way.length);
  const before = {
    route: topRouteName(),
    typed: typedTexts(),
    ...AppStore.getState().currentMerchantDetails,
  };
  await look();
  await pressBack();
  // This is the premise of the tests: after the detour the first merchant's session no longer
  // runs, though their form is open again.
  expect(new TimerDataProvider().isTimerRunning()).toBe(false);
  return { ...before, taken: guardChanges() };
}

test.each(Object.entries(WORK))(
  '%s, refused after a look at another merchant, can be sent with a new passcode',
  async (_name, work) => {
    const { route, typed, merchantDetails, taken } = await comeBackTo(work);
    // Counted after the way, which may itself have sent a passcode, so that only new ones show up
    // below.
    const sent = remote.requests(SEND).length;
    await work.commit();
    await dismissMessage();
    // The refusal must leave the agent on the same page with no spinner left over it.
    expect([topRouteName(), hasSpinner()]).toEqual([route, false]);
    sees(OFFER);
    // The offer alone sends nothing to the merchant; that waits for the agent's tap.
    expect(remote.requests(SEND)).toHaveLength(sent);

    await taps('REGENERATE PASSCODE')();
    // The number comes from the details noted before the detour, so a passcode sent to the
    // stranger would fail here.
    expect(remote.lastRequest(SEND)?.body).toMatchObject({ phoneNumber: merchantDetails?.phoneNumber });
    await entersPasscode();
    expect(screen.queryAllByText(OFFER)).toHaveLength(0);
    // A new passcode restores the session but doesn't repeat the refused change. The form is as it
    // was, and taken stays empty until the agent presses again.
    expect([topRouteName(), typedTexts(), taken]).toEqual([route, typed, []]);
    expect(new TimerDataProvider().isTimerRunning()).toBe(true);
    await work.commit();
    expect(taken).not.toEqual([]);
  },
);

// The button of this form asks for a passcode itself, so the missing session leads to no refusal
// and no offer on the way.
test('a further store asks for its passcode by its own button', async () => {
  const { taken } = await comeBackTo({
    way: [
      notifies('store', sampleIds('chai')),
      taps('Add Store'),
      entersPasscode,
      types('Shop name', 'Chai Katta Two'),
      types('Building', '7'),
      types('Street', 'Station Road'),
    ],
    commit: proceeds,
    look: showsStranger,
  });
  await taps('SUBMIT & REQUEST PASSCODE')();
  sees('Passcode sent to 9900034567.');
  await entersPasscode();
  // Entering the passcode creates the store here without a further press, and does so exactly
  // once.
  expect(taken).toHaveLength(1);
  expect(remote.world().stores.at(-1)).toMatchObject({ name: 'Chai Katta Two' });
});

test("a merchant's token is on none of the requests of another one's store page", async () => {
  await comeBackTo(storeName);
  const { merchantId } = sampleIds('noor');
  // Sets are compared, so the test also fails if no request for the stranger was made at all: an
  // empty set doesn't equal one with an entry.
  const looks = remote.requests().filter(({ path }) => path.includes(merchantId));
  expect(new Set(looks.map(({ merchantToken }) => merchantToken))).toEqual(new Set(['']));
});

test('the offer can be closed, which keeps the form, and comes again with the next refusal', async () => {
  const { route, typed } = await comeBackTo(storeName);
  await proceeds();
  await taps('Close')();
  expect(screen.queryAllByText(OFFER)).toHaveLength(0);
  expect([topRouteName(), typedTexts()]).toEqual([route, typed]);
  // Closing the offer must not silence it for good, or the agent would be left with a form that
  // can't be sent.
  await proceeds();
  sees(OFFER);
});

test("a refusal that arrives under another merchant's page is answered on the return", async () => {
  await comeBackTo(storeName);
  // The answer is held back until the stranger's page lies on top. An offer shown there would
  // appear to concern the wrong merchant, so it has to wait for the return.
  const saving = remote.hold(`PUT ${FOS}/merchants/:merchantId/store/:storeId`);
  await proceeds();
  await showsStrangersStore();
  await settle(() => saving.answer());
  expect(screen.queryAllByText(OFFER)).toHaveLength(0);
  await pressBack();
  await taps('REGENERATE PASSCODE')();
  sees('Passcode sent to 9900034567.');
});

test("the photos of a device flow's store get no passcode of the merchant who is current", async () => {
  await comeBackTo(shopPhoto);
  // The controller is a single shared instance. Handing it a store is the one difference from the
  // shop photo in the table above, whose refusal does bring the offer.
  ImageUploadController.getInstance().setStoreDetails(sampleIds('chai'));
  await shopPhoto.commit();
  expect(screen.queryAllByText(OFFER)).toHaveLength(0);
});

// The agent leaves the app between ADD and the passcode, so the page must keep waiting for the
// code across the return.
test('the passcode of a new receiver can still be entered after the agent has phoned them for it', async () => {
  const steps = [
    ...unlocksMenu,
    opens(ROUTERS.AddQRPOS),
    taps(`Add a receiver to ${STICKERS.chai}`),
    types('Mobile Number', '9000000001'),
    taps('ADD'),
    () => settle(remote.leaveAndReturn),
    entersPasscode,
  ];
  await walk({ steps, success: '' }, steps.length);
  expect(remote.world().qrCode(STICKERS.chai).receivers).toContain('9000000001');
});
