/*
 * Opens the SIM replacement: it records where the flow was started from and finds out which
 * speaker is meant. On opening, start stores the source parameters and may lead straight to the
 * details. Otherwise the agent scans the speaker's code, and a successful scan opens the same
 * details screen.
 */
import { useState } from 'react';
import { postBulkEvent } from '../../../analytics/postEvent';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { AnalyticsEvents } from '../../../constants/AnalyticsEvents';
import { ROUTERS } from '../../../constants/ROUTERS';
import type { ScreenProps } from '../../../navigation/routeRecords';
import { readText } from '../../../utils/read';
import { metaOf } from '../../shared/useScreenEvents';
import { SB_SIM_REPLACEMENT_STEPS } from '../core/SbFlowSteps';
import { ScanTQQR } from '../core/ScanTQQR';
import { SbSimReplProvider } from './SbSimReplProvider';

const TEXTS = SB_SIM_REPLACEMENT_STEPS.SbSimReplacement;

export class SbSimReplacementDataProvider extends SbSimReplProvider {
  /**
   * Runs when the screen opens. The source parameters and the flow identifier are set before the
   * troubleshooting check, since that check may open the details, which read both from the store.
   */
  start(params: unknown): void {
    this.setSourceParams(params);
    this.setSimReplaceFlowIdentifier();
    postBulkEvent(AnalyticsEvents.SB_REVERSE_PICKUP_FLOW_STARTED);
    // A start with a device id and isTroubleshoot: true goes on to the details without a scan. A
    // device id alone stays on this screen, and the scan must then match it.
    this.handleTroubleShootFlow(params, ROUTERS.SbSimReplDetails);
  }

  scan(qrType: string, params: unknown): void {
    // Runs ahead of each scan with the route's parameters, so a repeated scan starts from the same
    // source as the first.
    this.renewSource(params);
    this.onScanDeviceQr({
      headerTitle: TEXTS.headerTitle,
      qrType,
      successCallBack: () => this.moves.push(ROUTERS.SbSimReplDetails, 'successCallback'),
    });
  }
}

/** Step 1: which speaker gets a new SIM. */
export const SbSimReplacement = ({ route: { params } }: ScreenProps) => {
  const [isLoading, setLoader] = useState(false);
  // The loader's setter is handed over as part of the view, which lets the provider's code switch
  // the busy state of the scan button.
  const provider = useDataProvider((life) => new SbSimReplacementDataProvider(life, { setLoader }));
  useScreenTransition({
    ...provider.flowFields,
    meta: metaOf(params),
    merchantId: readText(params, 'merchantId'),
    storeId: readText(params, 'storeId'),
  });
  useOnOpen(() => provider.start(params));
  return (
    <ScanTQQR
      stepData={TEXTS}
      buttonLoader={isLoading}
      onButtonClick={(qrType) => provider.scan(qrType, params)}
    />
  );
};
