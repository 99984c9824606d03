import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { ROUTERS } from '../../../constants/ROUTERS';
import { wayOut } from '../../../routing/wayOut';
import { KefImage } from '../../../uikit/images/KefImage';
import { StepSuccess } from '../../shared/steps/successSteps';
import { useSbImages } from '../core/sbImages';
import { SB_IMAGE_TYPE } from '../shared/constants/SbFlowImages';
import { SbOCDataProvider } from './SbOCDataProvider';

/** What closes when the order is placed; the steps close as screens between these. */
const ORDER_SCREENS = [ROUTERS.SbScanStoreQR, ROUTERS.SbOCEmptyOrder, ROUTERS.SbOCSuccess];

const Hero = KefImage``;

/** The order is placed; its fulfilment comes as a task. */
export const SbOCSuccess = () => {
  const provider = useDataProvider((life) => new SbOCDataProvider(life));
  const imageOf = useSbImages();
  const variant = provider.store.getTQVariant();
  // The reports read the variant from this field.
  useScreenTransition({ ...provider.screenFields(ROUTERS.SbOCSuccess), registrationId: variant });
  return (
    <StepSuccess
      successComponent={
        <Hero
          source={{ uri: imageOf(SB_IMAGE_TYPE.HERO, variant.replace('.', '_')) }}
          width={240}
          height={240}
        />
      }
      successSubText="Please wait for a while before you can access the task in your task page"
      redirectButtonHandler={() => wayOut(provider.life, ROUTERS.SbMapping, { flow: ORDER_SCREENS })}
    />
  );
};
