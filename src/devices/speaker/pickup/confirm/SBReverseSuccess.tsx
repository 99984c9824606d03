/*
 * Tells the merchant that the pickup is recorded, and on "DONE" leaves for the screen from which
 * it began, closing the pickup's screens. It needs no requests of its own, so the shared provider
 * is used as it is.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../../components/hooks/useOnOpen';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { wayOut } from '../../../../routing/wayOut';
import { forgetPickupImages } from '../../../shared/pickup/imageCategories';
import { StepSuccess } from '../../../shared/steps/successSteps';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import { SB_REVERSE_SUCCESS_MESSAGE, SB_REVERSE_SUCCESS_TITLE } from '../../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';

/** The pickup's last page. */
export const SBReverseSuccess = () => {
  const provider = useDataProvider((life) => new SbPickupProvider(life));
  // The pickup is over, so its photos are dropped on opening, before the merchant can start
  // another.
  useOnOpen(forgetPickupImages);
  useScreenEvents(provider.sourceFields(ROUTERS.SbReverseSuccess));
  return (
    <StepSuccess
      showCongratulations={false}
      successText={SB_REVERSE_SUCCESS_TITLE}
      successSubText={SB_REVERSE_SUCCESS_MESSAGE}
      redirectButtonText="DONE"
      redirectButtonHandler={() => wayOut(provider.life, provider.sourceScreen, { flow: PICKUP_SCREENS })}
    />
  );
};
