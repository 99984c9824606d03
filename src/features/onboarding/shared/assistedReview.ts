import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenRef } from '../../../navigation/openScreens';
import { wayOut } from '../../../routing/wayOut';
import { asHandler } from '../../../screens/common/shared/asHandler';
import { readText } from '../../../utils/read';
import { ONBOARDING_STEPS } from './leaveOnboarding';

/** What the review hub hands to a screen that the agent goes through with the merchant. */
export interface AssistedReviewParams {
  isAssistedReview?: boolean;
  assistedReviewStage?: string;
  postAssistedReviewHandler?: (isDone: boolean, stage: string) => void;
}

/** Tells the hub that the stage is saved, and goes back to it so that its review goes on. */
export const finishAssistedReview = (screen: ScreenRef, params: AssistedReviewParams): void => {
  if (params.isAssistedReview) {
    asHandler(params.postAssistedReviewHandler)(true, readText(params, 'assistedReviewStage'));
  }
  wayOut(screen, ROUTERS.ReviewDetails, { flow: ONBOARDING_STEPS });
};
