/*
 * Covers changes to merchants that an agent sends and then leaves before the answer. The table
 * states request and text for each; the later tests release the answer themselves, to look at the
 * hub, to make reads fail, or to switch merchant in between. Their order is fixed:
 * leaveBeforeAnswer plays the moves, the situation is arranged, answer.answer() lets the reply
 * through, and then the messages or the screen are checked.
 */
import { screen } from '@testing-library/react-native';
import { MERCHANTS } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import {
  type Change,
  describeLeftChanges,
  leaveBeforeAnswer,
  REFUSAL,
  SAVED,
} from '../../../test/badDays/leftChanges';
import { entersPasscode, findsStore, OPENS_SERVICES, opensHubAt } from '../../../test/badDays/merchantMoves';
import { opens, scans, taps, types } from '../../../test/badDays/moves';
import type { Move } from '../../../test/badDays/Road';
import { FOS } from '../../../test/onboarding';
import { letTimePass, pressBack, settle, topRouteName } from '../../../test/steps';
import { ROUTERS } from '../../constants/ROUTERS';
import { resumeMerchant } from '../../features/onboarding/shared/actions/currentMerchantSetters';
import { AppStore } from '../../store/AppStore';

/**
 * Months count from zero in the Date constructor, so the picker gets 17 May 1990.
 * remote.datePicker() is asked when the move runs, after the tap on the date field.
 */
const SENDS_PAN: Move[] = [
  types('Enter PAN Number', 'ABCDE1234F'),
  types('Enter name..', 'GANESH'),
  taps('Select date of birth'),
  () => settle(() => remote.datePicker()?.pick(new Date(1990, 4, 17))),
  taps('PROCEED'),
];

/**
 * Opens the category screen by its route, whatever page the agent is on, so it can follow the
 * service menu or the store page.
 */
const CHANGES_CATEGORY: Move[] = [
  opens(ROUTERS.CategoryUpdate),
  taps('Business Type', 'Health', 'Shop Category', 'Clinic'),
  taps('PROCEED'),
];

const CATEGORY_CHANGE: Change = {
  moves: [...OPENS_SERVICES, ...CHANGES_CATEGORY],
  request: `PUT ${FOS}/merchants/:merchantId`,
  told: SAVED,
};

/** The review of a merchant whose onboarding goes on, at its first section. */
const OPENS_REVIEW: Move[] = [
  taps('Pending Onboarding'),
  taps('BANK LINKED'),
  taps('GENERATE PASSCODE'),
  entersPasscode,
  taps('UPDATE BUSINESS DETAILS'),
];

// Passcodes come at different points: creating a merchant ends with one, while a further store
// takes it before the form. The address case goes past the first REVIEW AND SUBMIT to the store
// location and submits again. The pattern ^ADD .*QR CODE$ ties both ends of the label, so a longer
// text around it does not match.
describeLeftChanges({
  'a merchant is created': {
    moves: [
      taps('Onboard Merchant'),
      types('Shop Name', 'Ravi Tea'),
      types('Owner Name', 'Ravi Kumar'),
      types('Phone Number', '9845000001'),
      taps('Business Type', 'Food And Grocery', 'Shop Category', 'Tea Stall', 'PROCEED'),
      types('Building', '12'),
      types('Street', 'Main Road'),
      taps('SUBMIT & REQUEST PASSCODE'),
      entersPasscode,
    ],
    request: `POST ${FOS}/merchants`,
    told: SAVED,
  },
  'a merchant gets a further store': {
    moves: [
      ...findsStore('9900034567', 'Chai Katta'),
      taps('Add Store'),
      entersPasscode,
      types('Shop name', 'Chai Katta Two'),
      types('Building', '7'),
      types('Street', 'Station Road'),
      taps('PROCEED'),
    ],
    request: `POST ${FOS}/store`,
    told: 'Store has been successfully created',
  },
  "a new merchant's details are corrected": {
    moves: [...OPENS_REVIEW, taps('REVIEW AND SUBMIT')],
    request: `PUT ${FOS}/merchants/:merchantId`,
    told: SAVED,
  },
  "a new merchant's address is corrected": {
    moves: [
      ...OPENS_REVIEW,
      taps('REVIEW AND SUBMIT', 'UPDATE STORE LOCATION'),
      types('Street', 'Temple Street'),
      taps('REVIEW AND SUBMIT'),
    ],
    request: `PUT ${FOS}/merchants/:merchantId/address`,
    told: SAVED,
  },
  'a merchant is activated': {
    moves: [opensHubAt('QR_DOC_ADDED'), taps('Activate And Add Non-Zorvane QR')],
    request: `PUT ${FOS}/merchants/:merchantId/:storeId/activate`,
    told: 'Udaya Tea Point can now take payments',
  },
  'an address is proved': {
    moves: [
      ...OPENS_SERVICES,
      opens(ROUTERS.AddPOADetails),
      types('Enter GST Number', '29ABCDE1234F1Z5'),
      taps('PROCEED'),
    ],
    request: 'POST apis/merchant-onboarding/v1/merchant/kyc',
    told: 'GST Number is Verified',
  },
  "a merchant's PAN is verified": {
    moves: [...OPENS_SERVICES, opens(ROUTERS.AddKycDetails), ...SENDS_PAN],
    request: 'POST apis/merchant-onboarding/v1/merchant/kyc',
    told: 'Merchant KYC document submitted successfully',
  },
  'a merchant declares to have no proof of business': {
    moves: [
      ...OPENS_SERVICES,
      opens(ROUTERS.PoBCollectionDocList, () => ({ isPoBFlow: true })),
      taps("Merchant doesn't have business proof", 'PROCEED', 'Proceed'),
      entersPasscode,
    ],
    request: 'POST apis/merchant-onboarding/v1/merchant/kyc/consent',
    told: 'PoB Documents collected successfully.',
  },
  'a document is photographed': {
    moves: [
      ...OPENS_SERVICES,
      opens(ROUTERS.MerchantKycDoclist),
      taps('Trade License'),
      taps('TAKE A PHOTO'),
    ],
    request: `POST ${FOS}/documents/upload`,
    told: SAVED,
  },
  "a merchant's category changes": CATEGORY_CHANGE,
  "a store's name changes": {
    moves: [
      ...OPENS_SERVICES,
      taps('Manage Store Display Name'),
      types('Enter Store Name', 'Chai Corner'),
      taps('PROCEED'),
    ],
    request: `PUT ${FOS}/merchants/:merchantId/store/:storeId`,
    told: SAVED,
  },
  'a sticker is assigned': {
    moves: [...OPENS_SERVICES, opens(ROUTERS.AddQRPOS), taps(/^ADD .*QR CODE$/), scans('Unused sticker')],
    request: `POST ${FOS}/QR_CODE/:code/assign`,
    told: SAVED,
  },
  'a receiver of payment messages is removed': {
    moves: [...OPENS_SERVICES, opens(ROUTERS.AddQRPOS), taps(/^Remove /)],
    request: `PUT ${FOS}/QR_CODE/:code/notification/deactivate`,
    told: 'Notification Receiver deleted successfully',
  },
});

// Each row holds words for the title, a change, and the button the hub should show after the
// answer: from PENNY_INIT a PAN leads to the QR scan, from ACCOUNT_LINKED a bank account leads to
// the ID proof. The type arguments fix a row as a tuple, so one with a part left out fails the
// type check.
test.each<[string, Change, string]>([
  [
    'a PAN',
    {
      moves: [
        opensHubAt('PENNY_INIT'),
        taps('PROCEED TO ADD ID PROOF', 'Individual', 'PROCEED'),
        ...SENDS_PAN,
      ],
      request: 'POST apis/merchant-onboarding/v1/merchant/kyc',
      told: '',
    },
    'PROCEED TO SCAN QR',
  ],
  [
    'a bank account',
    {
      moves: [
        opensHubAt('ACCOUNT_LINKED'),
        taps('PROCEED TO ADD BANK ACCOUNT'),
        types('Bank Account Number', '507312864'),
        types('Confirm Bank Account Number', '507312864'),
        types('IFSC Code', 'SMPL0001234'),
        taps('Account Type', 'Saving', 'PROCEED'),
      ],
      request: 'POST apis/merchant-onboarding/v3/merchant/add/account',
      told: '',
    },
    'PROCEED TO ADD ID PROOF',
  ],
])('after %s the hub then asks for the next step', async (_change, change, nextStep) => {
  const { answer } = await leaveBeforeAnswer(change);
  // Goes back only when another screen is on top, since leaving may already have ended on the hub;
  // one step too many would fail the next check.
  if (topRouteName() !== ROUTERS.ReviewDetails) await pressBack();
  expect(topRouteName()).toBe(ROUTERS.ReviewDetails);
  await settle(() => answer.answer());
  await letTimePass(3000);
  expect(screen.getByText(nextStep)).toBeOnTheScreen();
});

test.each([
  ['the service menu', OPENS_SERVICES],
  ['the store page', findsStore('9900034567', 'Chai Katta')],
])('%s stays as it is when it cannot be read anew', async (_page, moves) => {
  // The moves come after the spread and so replace those of CATEGORY_CHANGE, while its request and
  // text stay. For the store page this leaves out the service menu.
  const { answer, outcome } = await leaveBeforeAnswer({
    ...CATEGORY_CHANGE,
    moves: [...moves, ...CHANGES_CATEGORY],
  });
  // Sets the requests sent so far, apart from those with PUT, to fail by method and path. This has
  // to run after the moves, which fill the list, and before the answer, which may set off fresh
  // reads. PUT is left out so that the category change itself can still succeed.
  for (const { method, path } of remote.requests().filter((sent) => sent.method !== 'PUT'))
    remote.failEmpty(`${method} ${path}`);
  await settle(() => answer.answer());
  // Failed reads must neither add a message of their own nor hide the success.
  expect(await outcome()).toEqual([SAVED]);
  // The name is still shown, so the page has kept what it had read before.
  expect(screen.getByText('Chai Katta')).toBeOnTheScreen();
});

test.each([
  [SAVED, { success: true }],
  [REFUSAL.message, REFUSAL],
])('an agent who has turned to another merchant reads "%s"', async (text, body) => {
  const { answer, outcome } = await leaveBeforeAnswer(CATEGORY_CHANGE);
  // Comes between leaving and answering, so the reply arrives when the current merchant is no
  // longer the one it belongs to.
  await settle(() => AppStore.dispatch(resumeMerchant(MERCHANTS.lakshmi)));
  await settle(() => answer.answer(body));
  expect(await outcome()).toEqual([text]);
});
