/*
 * Starts a pickup by having the merchant scan the speaker. Building the provider records where the
 * merchant came from and, on the platform path, sets the stored workflow and variant, on which the
 * later step tables depend. Opening the screen posts the start event and handles the
 * troubleshooting entry; a successful scan leads to the next step, from the table or straight to
 * the reason screen.
 */
import { useState } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import type { ScreenLife } from '../../../navigation/ScreenLife';
import { readText } from '../../../utils/read';
import type { StepTexts } from '../../shared/steps/DeviceStep';
import { PICK_UP_STEPS, stepTableOf } from '../core/FlowToActionMap';
import { SB_REVERSE_PICKUP_STEPS } from '../core/SbFlowSteps';
import { ScanTQQR } from '../core/ScanTQQR';
import { TQ_WORK_FLOWS } from '../shared/constants/SbFlowConstants';
import { SbPickupProvider } from './SbPickupProvider';

export class SbReversePickupDataProvider extends SbPickupProvider {
  /**
   * Field initialisers run right after `super()`, before the rest of the constructor has set the
   * variant. The default table is therefore named outright and not looked up through the store.
   */
  readonly texts: StepTexts | undefined = this.isPlatform
    ? stepTableOf(TQ_WORK_FLOWS.PICK_UP, PICK_UP_STEPS.DEFAULT)[PICK_UP_STEPS.SbReversePickup]
    : SB_REVERSE_PICKUP_STEPS.SbReversePickup;

  constructor(life: ScreenLife, routeParams: unknown, setLoader: (isLoading: boolean) => void) {
    super(life, { routeParams, setLoader });
    this.setSourceParams(routeParams);
    this.setReverseFlowIdentifier();
    // Replaces whatever workflow and variant the store held, so that an earlier flow does not
    // decide which step table is used.
    if (this.isPlatform) {
      this.store.setTQWorkFlow(TQ_WORK_FLOWS.PICK_UP);
      this.store.setTQVariant(PICK_UP_STEPS.DEFAULT);
    }
  }

  /**
   * Runs on opening, apart from the scan, and names the reason screen as the target of the
   * troubleshooting entry.
   */
  start(params: unknown): void {
    postBulkEvent(AnalyticsEvents.SB_REVERSE_PICKUP_FLOW_STARTED);
    this.handleTroubleShootFlow(params, ROUTERS.SbPickupReason);
  }

  /**
   * The source is renewed from the current route params at each scan, as these may differ from
   * those the provider was built with.
   */
  scan(qrType: string, params: unknown): void {
    this.renewSource(params);
    this.onScanDeviceQr({
      headerTitle: this.texts?.headerTitle ?? '',
      qrType,
      // Called only after a successful scan. The legacy path has one fixed successor, while the
      // platform path asks its table.
      successCallBack: () =>
        this.isPlatform
          ? this.handlesFlowNextStep(PICK_UP_STEPS.SbReversePickup)
          : this.moves.push(ROUTERS.SbPickupReason, 'successCallback'),
    });
  }
}

/** Step 1: which speaker is taken back. */
export const SbReversePickup = ({ route: { params } }: ScreenProps) => {
  // The setter goes into the provider, so that the scan's requests can drive the loader of the
  // button.
  const [isLoading, setLoader] = useState(false);
  const provider = useDataProvider((life) => new SbReversePickupDataProvider(life, params, setLoader));
  useOnOpen(() => provider.start(params));
  useScreenTransition({
    ...provider.sourceFields(ROUTERS.SbReversePickup),
    merchantId: readText(params, 'merchantId'),
    storeId: readText(params, 'storeId'),
  });
  return (
    <ScanTQQR
      stepData={provider.texts}
      buttonLoader={isLoading}
      onButtonClick={(qrType) => provider.scan(qrType, params)}
    />
  );
};
