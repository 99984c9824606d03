/*
 * Chooses where to go when a step of the photo journey ends. One path leaves the journey for the
 * flow that started it, the other opens a further step through the shared ImageUploadController.
 * Both post a navigation event before they move, so the event is also sent when no screen opens.
 */
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { wayOut } from '../../../routing/wayOut';
import { readFlag } from '../../../utils/read';
import { addStoreWithStep } from '../../onboarding/shared/addStoreWithStep';
import { finishAssistedReview } from '../../onboarding/shared/assistedReview';
import { returnToHub } from '../../onboarding/shared/leaveOnboarding';
import type { StoreIds } from '../../store/shared/StoreDetailsNetworkHelper';
import { postImageEvent } from '../data/StoreImageBaseDataProvider';
import { ImageUploadController } from '../shared/ImageUploadController';
import type { UploadStep } from './uploadStep';
import { ImageWorkflows } from './uploadStep';

const postMove = ({ isAddNewStore }: UploadStep, fields: object): void =>
  postImageEvent(AnalyticsEvents.QC_OQC_NAVIGATION_HANDLES, {
    ...fields,
    parentScreen: isAddNewStore ? ROUTERS.StoreDetail : ROUTERS.ReviewDetails,
  });

/** The journey is done: back to the flow that asked for the photos. */
export const handleCompletedWorkflow = (life: ScreenLife, step: UploadStep): void => {
  const { workFlowType, isAddNewStore, params } = step;
  postMove(step, { workFlowType, type: 'handleCompletedWorkflow' });
  // The workflow type is tested first, so isAddNewStore counts only in onboarding:
  // SERVICING_BRAND_IMAGE_UPLOAD leads to ServiceOptions even with that flag set.
  if (workFlowType !== ImageWorkflows.ONBOARDING) {
    wayOut(life, ROUTERS.ServiceOptions, {
      flow: [ROUTERS.ImageUploadCategories, ROUTERS.ImageUploadCategoryTypes],
    });
  } else if (isAddNewStore) {
    addStoreWithStep(AppConstants.STORE_ATTRIBUTE.MAP_STORE_QR);
  } else if (readFlag(params, 'isAssistedReview')) {
    // Looked at only after isAddNewStore, so a new store takes precedence when both flags are set.
    finishAssistedReview(life, params);
  } else {
    returnToHub(life);
  }
};

/** After "PROCEED" the next step opens even when it is this one again. */
export const handleNextStep = (
  store: StoreIds,
  step: UploadStep,
  next: string,
  fromReview: boolean,
): void => {
  const { stepName, isAddNewStore, params } = step;
  // True only when the step changes. The event can therefore carry false while a repeated step
  // still opens after "PROCEED".
  const isAllowed = next !== stepName;
  postMove(step, { stepName, type: 'handleNextStep', value: next, isFromReview: fromReview, isAllowed });
  // Only a repeat that comes from review is dropped, which keeps the reviewer from being sent to
  // the step already shown.
  if (isAllowed || !fromReview) {
    ImageUploadController.getInstance().openStep(store, next, {
      fromReviewFlow: false,
      isAddNewStore,
      params,
    });
  }
};
