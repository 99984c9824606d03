/*
 * Shows that the pickup is done and lets the agent leave the flow. It sends no requests of its
 * own, so the plain `PosCancelProvider` is enough.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenTransition } from '../../../components/hooks/useScreenTransition';
import { wayOut } from '../../../routing/wayOut';
import { forgetPickupImages } from '../../shared/pickup/imageCategories';
import { StepSuccess } from '../../shared/steps/successSteps';
import { metaOf } from '../../shared/useScreenEvents';
import { PosFlowConstants } from '../shared/PosFlowConstants';
import { CANCELLATION_SCREENS, PosCancelProvider } from './PosCancelProvider';

/** The machine is back with the agent. */
export const PosCancelSuccess = () => {
  const provider = useDataProvider((life) => new PosCancelProvider(life));
  // `outcomeFields` puts the flow id in the place of the flow identifier, as on the status screen.
  useScreenTransition({ ...provider.outcomeFields(), meta: metaOf(provider.store.getSourceParams()) });
  // The photos belong to the pickup just finished. Clearing them on opening keeps them out of the
  // next one, even if the agent never presses the button.
  useOnOpen(forgetPickupImages);
  return (
    <StepSuccess
      showCongratulations={false}
      successText={PosFlowConstants.POS_REVERSE_SUCCESS_TITLE}
      successSubText={PosFlowConstants.POS_REVERSE_SUCCESS_MESSAGE}
      redirectButtonText={PosFlowConstants.DONE}
      redirectButtonHandler={() => wayOut(provider.life, provider.homeRoute, { flow: CANCELLATION_SCREENS })}
    />
  );
};
