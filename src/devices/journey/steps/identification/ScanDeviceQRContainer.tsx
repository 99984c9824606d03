import { imageUrl } from '../../../../constants/deploymentSettings';
import { readText } from '../../../../utils/read';
import { ScanStep } from '../../../shared/steps/ScanStep';
import { useJourneyStep } from '../../common/useJourneyStep';
import type { StepScreen } from '../../engine/stepContract';
import { ScanDeviceQRDataProviderImpl } from './ScanDeviceQRDataProviderImpl';

/** The scan of the device that the journey is about. */
export const ScanDeviceQRContainer = (screen: StepScreen) => {
  const provider = useJourneyStep(screen, ScanDeviceQRDataProviderImpl, {
    merchantId: readText(screen.params.taskParams, 'merchantId'),
    storeId: readText(screen.params.taskParams, 'storeId'),
  });
  return (
    <ScanStep
      {...provider.frame('title')}
      moves={provider.serviceMoves}
      picture={provider.text('imageSource') || imageUrl('/images/kef/assets/656/802/PosScanQR.png')}
      scanner={{ funcName: 'onScanPosDeviceQr' }}
      coversWhileChecking
      onOpen={provider.onScanPosDeviceQr}
      onCode={provider.fetchDeviceDetails}
    />
  );
};
