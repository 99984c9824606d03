/*
 * Lets the agent pick why the speaker is replaced and passes the choice to the loader that opens
 * the flow at the service. The provider supplies the list of reasons, the tracking and the two
 * ways out of the screen, and the shared reason step draws them. Nothing is opened at the service
 * yet: going back from here leaves no replacement behind.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { ReasonStep } from '../../../shared/pickup/ReasonStep';
import type { ListSource } from '../../../shared/useStepList';
import { SB_DEVICE_REPLACEMENT_STEPS } from '../../core/SbFlowSteps';
import { SB_REPLACEMENT_REASON_FOR_PICKUP_TEXT } from '../../shared/constants/SbFlowTexts';
import { SB_DEVICE_ID_TEXT } from '../../shared/constants/SbServiceTexts';
import { SbReplacementDataSource } from '../SbReplacementNetworkHelper';
import { REPLACEMENT_SCREENS, SbReplacementProvider } from '../SbReplacementProvider';

export class SbReplacementReasonDataProvider extends SbReplacementProvider {
  /**
   * Read once when the provider is made, so the id on the screen and the one in the events stay
   * the same.
   */
  readonly deviceId = this.store.getDeviceId();

  readonly reasons: ListSource = {
    request: SbReplacementDataSource.getReasonsForDeviceReplacement,
    // Without reasons the flow cannot begin, so a failed list returns to the source. The item and
    // photo lists of later steps pass no such handler and offer a retry instead.
    onFailure: ({ errorMsg }) => this.returnToSource('fetchAndUpdateReasons=>failure', { body: errorMsg }),
  };

  /**
   * Leads back to the scan, or out of the flow when the scan was skipped after troubleshooting.
   */
  readonly backHandler = (): void => this.backToScan(REPLACEMENT_SCREENS);

  readonly onReasonSelect = (reason: string | undefined): void =>
    this.post(AnalyticsEvents.SB_REPLACEMENT_REASON_FOR_PICKUP_SELECTED, {
      dazezadiDeviceId: this.deviceId,
      flowId: this.flowId,
      reason,
    });

  /**
   * The loader is opened first and the returned promise then lasts until untilClosed settles, so
   * the press is not finished as soon as the route is pushed.
   */
  readonly onButtonClick = (reasonType: string): Promise<void> => {
    this.moves.push(ROUTERS.SbRpInitValidationLoader, 'onButtonClick', { reasonType });
    return this.untilClosed();
  };
}

/** Step 2: why the speaker is replaced. */
export const SbReplacementReason = () => {
  const provider = useDataProvider((life) => new SbReplacementReasonDataProvider(life));
  const { sourceFields, deviceId, flowId } = provider;
  // The source's fields are spread first, so the screen name, device and flow given here win over
  // fields of the same name.
  useScreenTransition({
    ...sourceFields,
    screenName: ROUTERS.SbReplacementReason,
    dazezadiDeviceId: deviceId,
    flowId,
  });
  return (
    <ReasonStep
      texts={SB_DEVICE_REPLACEMENT_STEPS.SbReplacementPickupReason}
      onBack={provider.backHandler}
      reasons={provider.reasons}
      deviceLabel={SB_DEVICE_ID_TEXT}
      deviceId={deviceId}
      label={SB_REPLACEMENT_REASON_FOR_PICKUP_TEXT}
      confirmText="Continue"
      onChoose={provider.onReasonSelect}
      onContinue={provider.onButtonClick}
    />
  );
};
