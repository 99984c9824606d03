import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ROUTERS } from '../../../constants/ROUTERS';
import { readText } from '../../../utils/read';
import { DeviceReadyPage } from '../../shared/steps/successSteps';
import { useScreenEvents } from '../../shared/useScreenEvents';
import { QrNudgingEntryButton } from '../core/QrNudgingEntryButton';
import { useSbImages } from '../core/sbImages';
import { SB_IMAGE_TYPE } from '../shared/constants/SbFlowImages';
import { DEPLOYMENT_SCREENS, SbDeploymentProvider } from './SbDeploymentProvider';

/** The deployment's last page. */
export const SbSuccess = () => {
  const provider = useDataProvider((life) => new SbDeploymentProvider(life));
  const imageOf = useSbImages();
  useScreenEvents(provider.screenFields(ROUTERS.SbSuccess), { isExitBulk: true });
  return (
    <DeviceReadyPage picture={imageOf(SB_IMAGE_TYPE.SUCCESS)}>
      <QrNudgingEntryButton
        merchantId={provider.merchantId}
        storeId={provider.storeId}
        sourceScreen={readText(provider.deployment.sourceParams, 'sourceScreen')}
        hostScreen={ROUTERS.SbSuccess}
        flow={DEPLOYMENT_SCREENS}
      />
    </DeviceReadyPage>
  );
};
