/*
 * Tells the agent that the SIM has been replaced and closes the flow on "DONE". The way out
 * depends on the source parameters in the store: a start that named a source screen returns there,
 * and any other start goes to SbMapping.
 */
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { ROUTERS } from '../../../constants/ROUTERS';
import { readText } from '../../../utils/read';
import { StepSuccess } from '../../shared/steps/successSteps';
import { metaOf, useScreenEvents } from '../../shared/useScreenEvents';
import { SIM_REPLACED } from '../shared/constants/SbFlowTexts';
import { SbSimReplProvider, SIM_REPLACEMENT_SCREENS } from './SbSimReplProvider';

/** The SIM replacement's last page. */
export const SbSimReplSuccess = () => {
  const { store, moves, flowFields } = useDataProvider((life) => new SbSimReplProvider(life));
  // An empty text becomes undefined, since the ?? in the button handler would take '' for a route
  // name and not fall back to SbMapping.
  const sourceScreen = readText(store.getSourceParams(), 'sourceScreen') || undefined;
  useScreenEvents({ ...flowFields, screenName: ROUTERS.SbSimReplSuccess, meta: metaOf(sourceScreen) });
  return (
    <StepSuccess
      showCongratulations={false}
      successText={SIM_REPLACED}
      successSubText="Please break the replaced SIM before discarding it"
      redirectButtonText="DONE"
      redirectButtonHandler={() =>
        moves.backTo(sourceScreen ?? ROUTERS.SbMapping, undefined, { flow: SIM_REPLACEMENT_SCREENS })
      }
    />
  );
};
