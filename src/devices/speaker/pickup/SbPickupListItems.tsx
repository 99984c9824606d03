/*
 * Lets the agent mark what is taken back with the speaker and sends the list to the service. The
 * pickup runs either on the platform, which has its own requests and decides the next step, or on
 * the older path, where the photo upload follows directly. The choice between the two is made by
 * isPlatform at each point. Skipping the merchant's code is offered on the platform alone, and the
 * choice is stored for the later checkout.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { AppConstants } from '../../../constants/AppConstants';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { RestResult } from '../../../net/types';
import { checkUserPermission } from '../../../routing/checkUserPermission';
import { SkipOtpCard } from '../../shared/fee/SkipOtpCard';
import type { PayloadItem } from '../../shared/pickup/pickupItems';
import { ReversePickupListItems } from '../../shared/pickup/ReversePickupListItems';
import { useScreenEvents } from '../../shared/useScreenEvents';
import { PICK_UP_STEPS } from '../core/FlowToActionMap';
import { SB_REVERSE_PICKUP_STEPS } from '../core/SbFlowSteps';
import { SbPickupProvider } from './SbPickupProvider';
import { SbReverseDataSource } from './SbReverseNetworkHelper';

export class SbPickupListItemsDataProvider extends SbPickupProvider {
  /**
   * Worked out once, when the provider is made: a permission that changes while the screen is open
   * has no effect until it is opened again. Both conditions must hold.
   */
  readonly maySkipOtp =
    this.isPlatform && checkUserPermission(AppConstants.USER_PERMISSIONS.SKIP_OTP_TQ_REVERSE_PICKUP);

  /**
   * Only the platform's list depends on the flow. The older path asks for the same list whatever
   * the pickup.
   */
  readonly getListofPickupItems = (): Promise<RestResult> =>
    this.isPlatform
      ? SbReverseDataSource.getPickupItemsPF(this.flowId)
      : SbReverseDataSource.getPickupItems();

  /** The choice of the fee tells the checkout whether the merchant's code is to be skipped. */
  async onContinue(items: PayloadItem[], { skipOtp }: { skipOtp: boolean }): Promise<void> {
    // Written before the request and for false as well as true, so an agent who skipped, came back
    // and then continued normally doesn't leave the old choice behind.
    this.store.setReversePickupSkipOTP(skipOtp);
    this.post(AnalyticsEvents.SB_REVERSE_SERVICE_REQUEST_INIT);
    // The method is picked here and called below without its object, so neither of the two may
    // rely on this.
    const addItems = this.isPlatform
      ? SbReverseDataSource.reversePickupAddItemsPF
      : SbReverseDataSource.reversePickupAddItems;
    const answer = await this.ask(addItems(this.flowId, { merchantId: this.merchantId, items }));
    // Without an answer no resolution is posted and the screen stays, but the choice about the
    // code has already been stored.
    if (!answer) return;

    const { success, errorMsg } = answer;
    this.post(AnalyticsEvents.SB_REVERSE_SERVICE_REQUEST_RESOLUTION, { success, errorMsg });
    // A failure shows the message and keeps the agent here to send again. After a success the
    // platform's flow is told which step is done, whereas the older path names the next screen
    // itself.
    if (!success) this.moves.showError('pickupAddItems=>failure', { body: errorMsg });
    else if (this.isPlatform) this.handlesFlowNextStep(PICK_UP_STEPS.SbPickupListItems);
    else this.moves.push(ROUTERS.SbPickupUploadImages, 'pickupAddItems=>success');
  }
}

/** What is taken back with the speaker. */
export const SbPickupListItems = () => {
  // Continue and the skip card both end in onContinue and differ only in skipOtp. The card passes
  // its callback through send, which supplies the chosen items, so the same list goes out either
  // way.
  const provider = useDataProvider((life) => new SbPickupListItemsDataProvider(life));
  useScreenEvents(provider.stepFields(ROUTERS.SbPickupListItems));
  return (
    <ReversePickupListItems
      texts={SB_REVERSE_PICKUP_STEPS.SbPickupListItems}
      onBack={provider.backOf(PICK_UP_STEPS.SbPickupListItems, { onLegacyPath: false })}
      items={{ request: provider.getListofPickupItems }}
      onContinue={(items) => provider.onContinue(items, { skipOtp: false })}
      footerContent={(isDisabled, send) =>
        provider.maySkipOtp && (
          <SkipOtpCard
            isDisabled={isDisabled}
            onSkip={() => send((items) => provider.onContinue(items, { skipOtp: true }))}
          />
        )
      }
    />
  );
};
