import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { readList, readNumber, readText } from '../../../../utils/read';
import { useObservable } from '../../../../utils/useObservable';
import { ViewState } from '../../../../utils/ViewState';
import { DeviceStep } from '../../../shared/steps/DeviceStep';
import { errorHandlerMapping } from '../../common/JourneyUtils';
import { StepProvider } from '../../common/StepProvider';
import { useJourneyStep } from '../../common/useJourneyStep';
import { ButtonText } from '../../config/DmsFlowConstants';
import type { StepScreen } from '../../engine/stepContract';
import type { Placement } from './DeviceDetailsContent';
import { DeviceDetailsContent } from './DeviceDetailsContent';
import { DeviceDetailsRepository, DeviceMetaDataType } from './DeviceDetailsRepository';

class DeviceDetailsProviderImpl extends StepProvider {
  readonly state = new ViewState<{ isLoading: boolean; placement?: Placement }>({ isLoading: false });

  readonly fetchDeviceDetails = (): Promise<void> =>
    this.state.oneAtATime('isLoading', async () => {
      const { merchantId, subscriptionId, serviceType, workFlowId } = this.meta;
      const [plan, device] = await Promise.all([
        this.send(DeviceDetailsRepository.fetchPlanDetails(merchantId, subscriptionId)),
        this.send(
          DeviceDetailsRepository.fetchDeviceDetails(serviceType, {
            type: DeviceMetaDataType.MERIDEL_BASED,
            flowId: workFlowId,
          }),
        ),
      ]);
      if (!plan || !device) return;

      const failed = [plan, device].find(({ success }) => !success);
      if (failed) {
        const error = errorHandlerMapping(failed);
        this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_FETCH_DEVICE_DETAILS_FAILURE, {
          success: false,
          errorMsg: error.message,
        });
        return this.offer(error, ButtonText.RETRY, this.fetchDeviceDetails);
      }

      this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_FETCH_DEVICE_DETAILS_SUCCESS, { success: true });
      const [oldDevice] = readList(device.data, 'requestMetaData.oldServiceItemMetaData');
      this.state.update({
        placement: {
          storeName: readText(oldDevice, 'mappedStoreDetails.displayName'),
          language: readText(oldDevice, 'language'),
          amountPerCycle: readNumber(plan.body, 'amountPerCycle'),
          timeSpec: readText(plan.body, 'pricingCycle.window.timeSpec'),
          rollingPeriod: readNumber(plan.body, 'pricingCycle.window.rollingPeriod'),
        },
      });
    });

  readonly onContinue = (): void => {
    this.onComplete();
    this.dispatchEvent(AnalyticsEvents.SMART_DEVICE_DETAILS_SCREEN_CONTINUE_CLICKED);
  };
}

/** What the merchant has now, and keeps with the new device. */
export const DeviceDetails = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, DeviceDetailsProviderImpl);
  const { isLoading, placement } = useObservable(provider.state);
  useOnOpen(provider.fetchDeviceDetails);
  return (
    <DeviceStep {...provider.frame('stepTitle')} onPress={provider.onContinue} isBusy={isLoading}>
      <DeviceDetailsContent
        isLoading={isLoading}
        imageSource={provider.text('imageSource')}
        placement={placement}
        journeyFooterMessage={provider.text('journeyFooterMessage')}
      />
    </DeviceStep>
  );
};
