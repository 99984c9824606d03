/*
 * Plays an agent's work up to the point where a change has been sent, leaves before the backend
 * answers, and checks what the agent still gets to read once the answer comes. Moves are small
 * functions run in order; a change joins a list of them to the request it should send and the text
 * expected afterwards. The table goes to describeLeftChanges, while the later tests call
 * leaveBeforeAnswer themselves because they act between leaving and answering. Moves that prepare
 * data come before the screen that shows it.
 */
import { screen } from '@testing-library/react-native';
import { addDocument } from '../../dev/backend/topics/onboarding/records';
import { approvalOptions } from '../../dev/backend/topics/storeImages/approvalOptions';
import { AGENT } from '../../dev/backend/world/people';
import { MERCHANTS, STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import {
  type Change,
  describeLeftChanges,
  leaveBeforeAnswer,
  REFUSAL,
  SAVED,
} from '../../test/badDays/leftChanges';
import { entersPasscode, findsStore, opensHubAt } from '../../test/badDays/merchantMoves';
import { opens, scans, taps, types } from '../../test/badDays/moves';
import type { Move } from '../../test/badDays/Road';
import { letTimePass, pressBack, settle, topRouteName } from '../../test/steps';
import { sampleIds } from '../../test/storeSteps';
import { entityOf, giveTasks } from '../../test/tasks';
import { ROUTERS } from '../constants/ROUTERS';
import { resumeMerchant } from '../features/onboarding/shared/actions/currentMerchantSetters';
import { ImageApprovalsController } from '../features/storeImages/shared/ImageApprovalsController';
import { ImageUploadController } from '../features/storeImages/shared/ImageUploadController';
import { TaskConstants } from '../features/tasks/shared/TaskConstants';
import { AppStore } from '../store/AppStore';

const FOS = 'apis/merchant-onboarding/v3/fos-app';
const HOLVERN = 'apis/holvern/v1';

const opensTasks = opens(ROUTERS.TaskList, () => ({ entityMeta: entityOf(STORES.chai) }));

/** The service menu of a store, with the merchant's passcode taken. */
const OPENS_SERVICES: Move[] = [
  ...findsStore('9900034567', 'Chai Katta'),
  taps('PROCEED'),
  taps('GENERATE PASSCODE'),
  entersPasscode,
];

const opensPhotos: Move = () =>
  settle(() => {
    const controller = ImageUploadController.getInstance();
    // The navigation call below takes no arguments, so the store has to be set on the controller
    // first.
    controller.setStoreDetails(sampleIds('chai'));
    controller.navigateToBrandingImageUpload();
  });

/**
 * Two changes start here, approving a photo and completing the review; they part at the taps after
 * OQC and end in different requests.
 */
const opensApprovals: Move = () =>
  settle(() => {
    const controller = ImageApprovalsController.getInstance();
    controller.setStoreDetails(sampleIds('chai'));
    // The option is picked by position: if the order of approvalOptions changes, these tests open
    // another one, and the tap on OQC may no longer find its text.
    controller.navigateToCategoryList('Photo Approval', approvalOptions[0]);
  });

/**
 * Fills in the PAN form; the final PROCEED sets off the KYC request. The date goes straight into
 * the open picker, where month 4 counts from zero, so it means 17 May 1990. If no picker is open,
 * the optional call does nothing and the trouble shows at a later step.
 */
const SENDS_PAN: Move[] = [
  types('Enter PAN Number', 'ABCDE1234F'),
  types('Enter name..', 'GANESH'),
  taps('Select date of birth'),
  () => settle(() => remote.datePicker()?.pick(new Date(1990, 4, 17))),
  taps('PROCEED'),
];

/**
 * Used twice, as an entry of the table and by the last test, which answers it by hand, so new
 * moves here affect both.
 */
const CATEGORY_CHANGE: Change = {
  moves: [
    ...OPENS_SERVICES,
    opens(ROUTERS.CategoryUpdate),
    taps('Business Type', 'Health', 'Shop Category', 'Clinic'),
    taps('PROCEED'),
  ],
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

/**
 * Each key is the title of a case, so no two may be the same. The order of moves matters: a
 * reminder is set a billion milliseconds ahead, about eleven and a half days, before the task list
 * opens, and the interior photo is added before Branding offers Image 3 for deletion. Some cases
 * share a request and differ in what came before, such as starting and completing a task. Patterns
 * cover labels that vary: \s+ accepts a line break in Go To Task, and ^Remove matches whatever
 * follows it.
 */
const CHANGES: Record<string, Change> = {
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
  'a task is started': {
    moves: [opensTasks, taps(/Go To\s+Task/)],
    request: `${HOLVERN}/task/instance/command`,
    told: SAVED,
  },
  'a task is completed': {
    moves: [opensTasks, taps(/Go To\s+Task/), taps('MARK COMPLETE')],
    request: `${HOLVERN}/task/instance/command`,
    told: 'You have successfully submitted the task',
  },
  "a task's reminder is deleted": {
    moves: [
      async () => giveTasks(STORES.chai, { reminderAt: Date.now() + 1e9 }),
      opensTasks,
      taps(/Go To\s+Task/, 'Edit reminder', 'DELETE'),
      taps('CONFIRM'),
    ],
    request: `${HOLVERN}/task/instance/reschedule`,
    told: SAVED,
  },
  'a task gets a comment': {
    moves: [
      opens(ROUTERS.TaskCommentsScreen, () => ({ taskInstanceId: remote.world().tasks[0]?.taskInstanceId })),
      types(TaskConstants.ADD_COMMENT_TEXT, 'Closed until Monday'),
      taps('Send comment'),
    ],
    request: `${HOLVERN}/comments/create`,
    told: SAVED,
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
  'a shop photo is deleted': {
    moves: [
      async () =>
        void addDocument(remote.world(), remote.world().store(STORES.chai), 'BRAND_IMAGE', 'INTERIOR_PHOTOS'),
      ...OPENS_SERVICES,
      opens(ROUTERS.Branding),
      taps('Delete Image 3'),
    ],
    request: `DELETE ${FOS}/documents/:id`,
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
  'a shop photo is uploaded': {
    moves: [opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES'), taps('Upload')],
    request: 'POST apis/merchant-onboarding/v1/workflow/image/upload',
    told: SAVED,
  },
  "a shop's photos are complete": {
    moves: [...OPENS_SERVICES, opensPhotos, taps('PROCEED')],
    request: 'POST apis/merchant-onboarding/v1/workflow/workflowStep/complete',
    told: SAVED,
  },
  'a photo is approved': {
    moves: [opensApprovals, taps('OQC'), taps('Image 1', 'APPROVE', 'Name matches'), taps('SUBMIT')],
    request: 'PUT apis/merchant-onboarding/v1/workflow/imageStatus/change',
    told: SAVED,
  },
  'a photo review is completed': {
    moves: [opensApprovals, taps('OQC'), taps('DONE')],
    request: 'POST apis/merchant-onboarding/v1/workflow/workflowStep/complete',
    told: SAVED,
  },
  "an agent's ID photo is approved": {
    as: 'Manager',
    moves: [opens(ROUTERS.TaskAgentPicture, () => ({ entityId: AGENT })), taps('APPROVE')],
    request: 'PUT apis/sarnet/v1/profile/image/status',
    told: SAVED,
  },
  'an agent is created': {
    as: 'Manager',
    moves: [
      opens(ROUTERS.AgentOnboardingAddress),
      types('Flat, Floor, House No, Apartment', '12'),
      types('Area, Street, Sector, Village', '5th Main'),
      types('Landmark', 'Water tank'),
      types('Pincode', '560034'),
      taps('SUBMIT ADDRESS'),
    ],
    request: 'POST apis/sarnet/v1/onboarding/profile/create',
    told: 'Agent Details Successfully Captured!',
  },
};

// Hooks at the top level hold for the tests that describeLeftChanges registers as well as for
// those below. Date.now() in a move, such as the one that sets the reminder, then reads the fake
// clock too.
beforeEach(() => jest.useFakeTimers());
// Runs after a failed test as well, so the fake clock does not leak into the next one.
afterEach(() => jest.useRealTimers());

describeLeftChanges(CHANGES);

test('the hub then asks for the next step', async () => {
  // Resolves with the request still open, so the agent can move on before answer.answer() lets the
  // reply through. This test judges the hub and does not read outcome, so the told text plays no
  // part in its expectations.
  const { answer } = await leaveBeforeAnswer({
    moves: [opensHubAt('PENNY_INIT'), taps('PROCEED TO ADD ID PROOF', 'Individual', 'PROCEED'), ...SENDS_PAN],
    request: 'POST apis/merchant-onboarding/v1/merchant/kyc',
    told: '',
  });
  await pressBack();
  // Makes sure that the hub is on top before the reply comes; otherwise a pass below might be due
  // to the hub opening later with fresh data.
  expect(topRouteName()).toBe(ROUTERS.ReviewDetails);
  await settle(() => answer.answer());
  await letTimePass(3000);
  // getByText throws unless exactly one element has this text, so a hub that still shows the
  // earlier step fails here.
  expect(screen.getByText('PROCEED TO SCAN QR')).toBeOnTheScreen();
});

// In the second row the refusal supplies both the reply and the expected text: the agent should
// read its own message, while a plain success gives SAVED.
test.each([
  [SAVED, { success: true }],
  [REFUSAL.message, REFUSAL],
])('an agent who has turned to another merchant reads "%s"', async (text, body) => {
  const { answer, outcome } = await leaveBeforeAnswer(CATEGORY_CHANGE);
  // The change was sent for Chai Katta, and another merchant becomes the current one while that
  // request is open. Dispatched after the answer, this would no longer test the switch.
  await settle(() => AppStore.dispatch(resumeMerchant(MERCHANTS.lakshmi)));
  await settle(() => answer.answer(body));
  // Compares the whole list, so a second message or none at all fails just as a wrong text does.
  expect(await outcome()).toEqual([text]);
});
