/*
 * Submits the photos of the old speaker and waits until the service has confirmed the pickup. The
 * upload step hands over the image categories through the route, and they are turned into the
 * request body here. A confirmed pickup drops the stored photos and opens the plan details. A
 * refusal ends the flow, while a missing answer leads back with the photos kept, so the same
 * request can be sent again.
 */
import { GeneralConfigKeys } from '../../../../config/families/general/GeneralConfigKeys';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { getConfigErrorCodeMessage } from '../../../../errors/errorHandler';
import type { ScreenProps } from '../../../../navigation/routeRecords';
import { followUp } from '../../../../routing/followUp';
import { getObjectValue } from '../../../../utils/object';
import { failureSheet } from '../../../shared/DeviceAnswer';
import { mailboxTimeout } from '../../../shared/deviceRequests';
import { hasGoneThrough } from '../../../shared/hasGoneThrough';
import { DeviceWait } from '../../../shared/login/DeviceWait';
import type { ImageCategory } from '../../../shared/pickup/imageCategories';
import {
  forgetPickupImages,
  ImageCategoryMap,
  readImageCategories,
} from '../../../shared/pickup/imageCategories';
import { SB_REVERSE_SUCCESS_TITLE } from '../../shared/constants/SbServiceTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { SbReplacementProvider, useReplacementStep } from '../SbReplacementProvider';

export class SbRpPickupActivationLoaderDataProvider extends SbReplacementProvider {
  async handleConfirmPolling(imageCategories: readonly ImageCategory[]): Promise<void> {
    const { merchantId, storeId, flowId } = this;
    const ids = { MID: merchantId, SID: storeId, flowId };
    const body = { merchantId, images: imageCategories.map(ImageCategoryMap) };
    // The waiting time comes from the configuration and goes with the request; the replacement
    // test sees 300000 for it.
    const wait = mailboxTimeout(GeneralConfigKeys.SB_REVERSE_PICKUP_CONFIRM_MAILBOX_TIMEOUT);
    // The result is taken apart without a check for emptiness, unlike that of ask in the other
    // steps, so a lost connection has to arrive as an answer of its own.
    const answer = await this.askForGood(SbReplacementDataSource.confirmWorkflow(flowId, body, true, wait));
    const { success, errorMsg } = answer;
    // The flow and the operation are weighed along with the answer, so this is not the same as the
    // success flag. That is why the event below states success itself instead of passing the flag
    // on.
    if (hasGoneThrough(flowId, 'submit/request', answer)) {
      this.post(AnalyticsEvents.SB_REPLACEMENT_DEVICE_PICKED_CONFIRMATION_SUCCESS, { ...ids, success: true });
      return followUp(
        this.life,
        () => {
          // Runs only for a confirmed pickup, since a repeated submission still needs the photos.
          // Navigation does not wait for the removal.
          void forgetPickupImages();
          this.moves.push(ROUTERS.SbReplacementPlanDetails, 'deviceReplaceConfirm=>success');
        },
        SB_REVERSE_SUCCESS_TITLE,
      );
    }
    // Compares message texts, not codes: the failure event is left out only when the answer
    // carries exactly the configured text for an unmapped device.
    if (errorMsg !== getConfigErrorCodeMessage('DEVICE_NOT_MAPPED_TO_MERCHANT'))
      this.post(AnalyticsEvents.SB_REPLACEMENT_DEVICE_PICKED_CONFIRMATION_FAILURE, { ...ids, success });
    // Nobody has refused it: the photos stay, and their button sends it once more.
    if (answer.isUnanswered) this.moves.failTo({}, 'handleNavigateToSource', { body: errorMsg });
    else this.returnToSource('handleNavigateToSource', failureSheet(answer));
  }
}

/** Waits until the service has recorded the pickup of the old speaker. */
export const SbReplacementPickupActivationLoader = ({ route: { params } }: ScreenProps) => {
  const provider = useReplacementStep(SbRpPickupActivationLoaderDataProvider);
  // Route params are untyped, so the categories go through a reader before they reach the
  // provider.
  return (
    <DeviceWait
      title="Attempting to confirm reverse pickup..."
      message=""
      wait={() =>
        provider.handleConfirmPolling(readImageCategories(getObjectValue(params, 'imageCategories')))
      }
    />
  );
};
