/*
 * Shows an error message and asks for the journey on mount and again when the button is pressed.
 * An answer that names a step leads away through fetchJourney; a failed one leaves the screen as
 * it is.
 */
import { useEffect } from 'react';
import { useDataProvider } from '../../../../components/hooks/useDataProvider';
import { AppConstants } from '../../../../constants/AppConstants';
import { FullScreenMessageView } from '../../../../screens/common/shared/FullScreenMessageView';
import { OneAtATime } from '../../../../utils/OneAtATime';
import { JourneyDataProvider } from '../../shared/JourneyDataProvider';

export const JourneyError = () => {
  const check = useDataProvider((life) => {
    const journey = new JourneyDataProvider(life);
    // Created once in the factory, so the mount effect and the button share it; a guard made on
    // each render would know nothing of a request already running.
    const guard = new OneAtATime();
    return () => void guard.run(() => journey.fetchJourney());
  });
  useEffect(() => check(), [check]);
  return (
    <FullScreenMessageView
      messageType={AppConstants.MSG_TYPE.ERROR}
      successText={AppConstants.SOMETHING_WENT_WRONG}
      autoRedirect={false}
      redirectButtonText={AppConstants.CHECK_AGAIN}
      redirectButtonHandler={check}
    />
  );
};
