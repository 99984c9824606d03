/*
 * Lists changes an agent can set off and then walk away from: each entry gives the moves up to the
 * sending press, the request that press causes and the message the agent is to be told. The moves
 * are built from shared steps, and two local ones reach the photo screens through their
 * controllers instead of a route. The table goes to a common describer, while the test at the end
 * holds a later request of one of the same walks and answers it with a refusal.
 */
import { addDocument } from '../../../dev/backend/topics/onboarding/records';
import { approvalOptions } from '../../../dev/backend/topics/storeImages/approvalOptions';
import { AGENT } from '../../../dev/backend/world/people';
import { STORES } from '../../../dev/backend/world/sampleMerchants';
import { remote } from '../../../dev/host/remoteControl';
import { describeLeftChanges, leaveBeforeAnswer, REFUSAL, SAVED } from '../../../test/badDays/leftChanges';
import { OPENS_SERVICES, opensHubAt } from '../../../test/badDays/merchantMoves';
import { opens, taps, types } from '../../../test/badDays/moves';
import type { Move } from '../../../test/badDays/Road';
import { FOS } from '../../../test/onboarding';
import { settle } from '../../../test/steps';
import { sampleIds } from '../../../test/storeSteps';
import { entityOf, giveTasks } from '../../../test/tasks';
import { ROUTERS } from '../../constants/ROUTERS';
import { ImageApprovalsController } from '../../features/storeImages/shared/ImageApprovalsController';
import { ImageUploadController } from '../../features/storeImages/shared/ImageUploadController';
import { TaskConstants } from '../../features/tasks/shared/TaskConstants';

const HOLVERN = 'apis/holvern/v1';

/**
 * The store is named through the route's parameters, so the task list opens for the same sample
 * store to which the reminder entry gives its task.
 */
const opensTasks = opens(ROUTERS.TaskList, () => ({ entityMeta: entityOf(STORES.chai) }));

const opensPhotos: Move = () =>
  settle(() => {
    const controller = ImageUploadController.getInstance();
    // The navigation call below takes no store, so the shared controller has to hold the ids
    // before it.
    controller.setStoreDetails(sampleIds('chai'));
    controller.navigateToBrandingImageUpload();
  });

const opensApprovals: Move = () =>
  settle(() => {
    const controller = ImageApprovalsController.getInstance();
    controller.setStoreDetails(sampleIds('chai'));
    // The option comes from the dev backend's own list, so the category opened here is one that
    // the backend can answer for.
    controller.navigateToCategoryList('Photo Approval', approvalOptions[0]);
  });

// The moves run in order and end with the press that sends the request. Starting and completing a
// task use the same path, so only the extra MARK COMPLETE tells them apart. Data an entry needs is
// put in place first: the reminder lies 1e9 ms ahead, about eleven and a half days, so it is still
// to come when the list opens. Two entries act as a Manager.
describeLeftChanges({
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
  'a shop photo is uploaded': {
    moves: [opensHubAt('CREATED'), taps('PROCEED TO SHOP IMAGES'), taps('Upload')],
    request: 'POST apis/merchant-onboarding/v1/workflow/image/upload',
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
});

test('complete photos are no failure to an agent who has left, though the next step cannot be read', async () => {
  // These are the moves of the entry for complete photos, but the request named is the read of the
  // journey and not the POST that completes the step.
  const { answer, outcome } = await leaveBeforeAnswer({
    moves: [...OPENS_SERVICES, opensPhotos, taps('PROCEED')],
    request: 'GET apis/merchant-onboarding/v1/workflow/journey/:id/:type',
    told: SAVED,
  });
  await settle(() => answer.answer(REFUSAL, 500));
  // The whole list is compared, so a failure message beside the saved one would break the test.
  expect(await outcome()).toEqual([SAVED]);
});
