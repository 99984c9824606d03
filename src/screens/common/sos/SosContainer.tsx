/*
 * Joins a hold-to-call countdown and an alert sender to the SOS page and keeps their reports as
 * React state. Holding the button runs the countdown; its end marks the alert as sent and sending,
 * then starts the call. The sender's report at the end of the request clears the sending mark and
 * sets or clears the failure.
 */
import { useEffect, useState } from 'react';
import { useBackHandler } from '../../../components/hooks/useBackHandler';
import { useDataProvider } from '../../../components/hooks/useDataProvider';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Sos } from './Sos';
import { HOLD_SECONDS, SosCountdown } from './SosCountdown';
import { NO_FAILURE, SosProviderImpl } from './SosProviderImpl';

/** Lets an agent in danger call the central response team. */
export const SosContainer = () => {
  const [timerTimeOut, setTimerTimeOut] = useState(HOLD_SECONDS);
  const [sosSentStatus, setSosSentStatus] = useState(false);
  const [sosErrStatus, setSosErrStatus] = useState(NO_FAILURE);
  const [isSending, setSending] = useState(false);
  const provider = useDataProvider(
    (life) =>
      new SosProviderImpl(
        {
          status: setSosSentStatus,
          // Told at the end of every request, with or without a failure.
          sosError: (failure) => {
            setSosErrStatus(failure);
            setSending(false);
          },
        },
        life,
      ),
  );
  const countdown = useDataProvider(
    (life) =>
      new SosCountdown(
        {
          secondsLeft: setTimerTimeOut,
          // The marks come before the call because calloutSOS can fail within the same call, when
          // no position is known. Its setSending(false) would otherwise be overwritten.
          ended: () => {
            setSosSentStatus(true);
            setSending(true);
            provider.calloutSOS();
          },
        },
        life,
      ),
  );

  useBackHandler();
  useEffect(() => {
    void provider.getSOSStatus();
  }, [provider]);

  return (
    <Sos
      close={() => NavigationHelper.goBack()}
      startTimer={() => countdown.start()}
      resetTimer={() => countdown.release()}
      sosSentStatus={sosSentStatus}
      sosErrStatus={sosErrStatus}
      isSending={isSending}
      timerTimeOut={timerTimeOut}
    />
  );
};
