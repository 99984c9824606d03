/*
 * Covers changes an agent walks away from in leads, device inventory and photo reviews: each case
 * gives the moves that lead to a request, the request itself, and the text the agent should read
 * after the answer. The helpers before the table return moves or build parameters for a screen,
 * and the cases put them in front of their own taps. describeLeftChanges takes the whole table at
 * once; nothing here answers a request by hand.
 */
import { ASSETS, maskedAssetId } from '../../../dev/backend/topics/inventory/assets';
import { TRANSFERS } from '../../../dev/backend/topics/inventory/transfers';
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { describeLeftChanges, SAVED } from '../../../test/badDays/leftChanges';
import { opens, scans, taps, types } from '../../../test/badDays/moves';
import type { Move } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';
import { sampleIds } from '../../../test/storeSteps';
import { ROUTERS } from '../../constants/ROUTERS';

const FOS = 'apis/merchant-onboarding/v3/fos-app';
const HOLVERN = 'apis/holvern/v1';
/**
 * Entries put a path after this prefix with no HTTP method in front, unlike the image status and
 * check-in requests, which name PUT or POST.
 */
const PELMGARD = 'apis/pelmgard/v1';

/**
 * Both callers rely on the default requestType, so changing it affects the handover and the
 * rejection alike.
 */
const opensTransfer = (transferRequestId: string, requestType = 'receivedTransferRequests'): Move =>
  opens('TransferRequestDetails', () => ({ requestId: transferRequestId, requestType }));

/** The scanner of a new request for a colleague's devices. */
const ASKS_COLLEAGUE: Move[] = [
  opens('ReceiveInventory'),
  types('Enter agent phone number', '9876500101'),
  taps('PROCEED', 'Tonquil', 'PROCEED'),
];

/**
 * Looks up the first LEAD task on each call and is passed to opens uncalled: called while the
 * table is built, it would read the world before any test runs. With no such task the id is
 * undefined, while taskType is still LEAD.
 */
const openLead = () => ({
  taskInstanceId: remote.world().tasks.find(({ taskType }) => taskType === 'LEAD')?.taskInstanceId,
  taskType: 'LEAD',
});

/** Card by card, as the photos on a store's page can lead to it. */
const reviewsPhotosOf = (name: 'chai' | 'greenLeaf'): Move[] => [
  opens(ROUTERS.StoreDetail, () => ({ merchantInfo: sampleIds(name) })),
  opens(ROUTERS.StoreReview),
];

// Raising a lead answers the picker twice, under a label that asks for date and time. Each pick is
// a move of its own, so the second asks for the picker anew; 86,400,000 milliseconds put it one
// day ahead of the moment it runs. In the audit list a device is tapped by its masked id, while
// the field takes the full one. The agent is moved to the greenLeaf store before its pages open,
// ahead of the check-in there. The two photo cards share a request and differ in the button tapped
// and the text expected.
describeLeftChanges({
  'a lead is raised': {
    moves: [
      opens(ROUTERS.GenerateLeadFromStore, () => sampleIds('chai')),
      taps('Product Line', 'Speaker', 'CONFIRM', 'Warm', 'Select Remarks', 'Compares offers', 'CONFIRM'),
      taps('Select Followup Date and Time'),
      () => settle(() => remote.datePicker()?.pick(new Date(Date.now() + 86_400_000))),
      () => settle(() => remote.datePicker()?.pick(new Date(Date.now() + 86_400_000))),
      taps('GENERATE LEAD'),
    ],
    request: `${HOLVERN}/task/instance/command`,
    told: 'Lead generated successfully',
  },
  'a lead is updated': {
    moves: [opens(ROUTERS.UpdateLeadFromTask, openLead), taps('Not interested'), taps('UPDATE')],
    request: `${HOLVERN}/task/instance/meta`,
    told: 'Lead Status Updated',
  },
  "a lead's task is taken": {
    moves: [opens(ROUTERS.GenerateLeadSuccess, openLead), taps('ASSIGN TO ME')],
    request: `${HOLVERN}/task/instance/command`,
    told: 'Task has been assigned to you and moved to My Tasks',
  },
  'a device is audited': {
    moves: [
      opens('AuditInventory'),
      taps(maskedAssetId(ASSETS.dueForAudit), 'ENTER ID MANUALLY'),
      types('Enter Device ID', ASSETS.dueForAudit),
      taps('VERIFY'),
    ],
    request: `${PELMGARD}/ownership/claims/claim`,
    told: 'Device has been marked successfully audited',
  },
  'a device is reported lost': {
    moves: [
      opens('AuditInventory'),
      taps(maskedAssetId(ASSETS.dueForAudit), 'MARK AS LOST'),
      taps('CONFIRM'),
    ],
    request: `${PELMGARD}/assets/markAsLost`,
    told: 'Device marked as lost!',
  },
  'a device is found': {
    moves: [opens('FoundDevice', () => ({ assetType: 'TONQUIL' })), scans('Inventory: lost speaker')],
    request: `${PELMGARD}/assets/markAsFound`,
    told: 'Great job on finding a lost device. Device has been added back in your inventory.',
  },
  'a colleague is asked for a device by its id': {
    moves: [
      ...ASKS_COLLEAGUE,
      taps('ENTER ID MANUALLY'),
      types('Enter the Device ID', ASSETS.colleaguesSpeaker),
      taps('ADD'),
    ],
    request: `${PELMGARD}/zub/transfer/add-asset`,
    told: 'Successfully scanned',
  },
  'a colleague gets the request': {
    moves: [
      ...ASKS_COLLEAGUE,
      scans('Inventory: Arjun’s speaker'),
      taps('PROCEED'),
      taps('REQUEST TRANSFER'),
    ],
    request: `${PELMGARD}/zub/transfer/submit`,
    told: 'Please ask Arjun Reddy to approve the transfer request',
  },
  'devices are handed over': {
    moves: [
      opensTransfer(TRANSFERS.fromManager),
      taps('I consent to give the above mentioned items to the requestor.'),
      taps('ACCEPT'),
    ],
    request: `${PELMGARD}/zub/transfer/approve`,
    told: 'Inventory transfer successful!',
  },
  'a request for devices is rejected': {
    moves: [opensTransfer(TRANSFERS.fromManager), taps('REJECT')],
    request: `${PELMGARD}/zub/transfer/reject`,
    told: SAVED,
  },
  'a photo is approved on its card': {
    as: 'Manager',
    moves: [...reviewsPhotosOf('chai'), taps('Approve')],
    request: `PUT ${FOS}/documents/image-status`,
    told: 'Store Image Approved',
  },
  'a photo is rejected on its card': {
    as: 'Manager',
    moves: [
      ...reviewsPhotosOf('chai'),
      taps('Do Later', 'Reject', 'Wrong category tags'),
      taps('SUBMIT FEEDBACK'),
    ],
    request: `PUT ${FOS}/documents/image-status`,
    told: 'Image Rejected',
  },
  'a flagged store is checked in': {
    as: 'Manager',
    moves: [
      async () => remote.moveToStore(STORES.greenLeaf),
      ...reviewsPhotosOf('greenLeaf'),
      taps('Check-In'),
      scans('Store with pending KYC'),
    ],
    request: `POST ${FOS}/checkin/servicer`,
    told: 'Successful Checkin',
  },
});
