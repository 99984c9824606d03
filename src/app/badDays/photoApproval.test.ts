/*
 * Opens a store's photo categories through the controller, then approves one photo and completes
 * the step.
 */
import { approvalOptions } from '../../../dev/backend/topics/storeImages/approvalOptions';
import { describeBadDays } from '../../../test/badDays/describeBadDays';
import { taps } from '../../../test/badDays/moves';
import { commit } from '../../../test/badDays/Road';
import { settle } from '../../../test/steps';
import { sampleIds } from '../../../test/storeSteps';
import { ImageApprovalsController } from '../../features/storeImages/shared/ImageApprovalsController';

/**
 * Goes straight to the category list instead of tapping through the screens before it. The
 * controller is a shared instance, so the store's details are set on it first and the navigation
 * follows.
 */
const openCategories = () =>
  settle(() => {
    const controller = ImageApprovalsController.getInstance();
    controller.setStoreDetails(sampleIds('chai'));
    controller.navigateToCategoryList('Photo Approval', approvalOptions[0]);
  });

// Two requests are named in order: the photo's new status, then the completed workflow step.
describeBadDays('a photo is approved', {
  steps: [
    openCategories,
    taps('OQC', 'Image 1'),
    taps('APPROVE', 'Name matches'),
    commit(/imageStatus\/change/, taps('SUBMIT')),
    commit(/workflowStep\/complete/, taps('DONE')),
  ],
  success: 'Verified',
});
