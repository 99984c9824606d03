/*
 * Shows the two endings of the dues question, a confirmed payment and speakers marked unavailable,
 * as timed success screens that move on without a tap. Both pass the pickup's screens as the flow
 * to leave and report their screen events through a provider.
 */
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { ROUTERS } from '../../../../constants/ROUTERS';
import { readText } from '../../../../utils/read';
import { TimedSuccess } from '../../../shared/steps/successSteps';
import { useScreenEvents } from '../../../shared/useScreenEvents';
import {
  DUES_SUCCESS_REDIRECTION_MSG,
  DUES_SUCCESS_TEXT,
  MARK_UNAVAILABLE_MSG,
  MARK_UNAVAILABLE_REDIRECTION_MSG,
} from '../../shared/constants/SbServiceTexts';
import { PICKUP_SCREENS, SbPickupProvider } from '../SbPickupProvider';
import { SbDuesCollectionDataProvider } from './SbDuesCollectionDataProvider';

export const SbDuesSuccess = () => {
  const provider = useDataProvider((life) => new SbDuesCollectionDataProvider(life));
  // Reads what the confirming tap stored just before the push; without a sourceScreen the target
  // falls back to TaskSteps.
  const source = provider.store.getSourceParams();
  useScreenEvents(provider.screenFields(ROUTERS.SbDuesSuccess, source));
  return (
    <TimedSuccess
      successText={DUES_SUCCESS_TEXT}
      redirectMessage={DUES_SUCCESS_REDIRECTION_MSG}
      target={readText(source, 'sourceScreen') || ROUTERS.TaskSteps}
      flow={PICKUP_SCREENS}
    />
  );
};

/**
 * The target is fixed here, so the stored params play no part in where this screen leads.
 */
export const SBMarkedUnavailable = () => {
  const provider = useDataProvider((life) => new SbPickupProvider(life));
  useScreenEvents(provider.sourceFields(ROUTERS.SBMarkedUnavailable));
  return (
    <TimedSuccess
      showCongratulations={false}
      successText={MARK_UNAVAILABLE_MSG}
      redirectMessage={MARK_UNAVAILABLE_REDIRECTION_MSG}
      target={ROUTERS.TaskSteps}
      flow={PICKUP_SCREENS}
    />
  );
};
