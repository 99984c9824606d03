/*
 * Shows the time left as a strip under the app bar and puts the expiry dialog up when the session
 * is over. Two channels feed it: SessionCountdown writes running and counter straight into React
 * state, while the end arrives as a flag in the store. At expiry the timer is cleared first and
 * the flag follows 100 ms later, so the strip goes before the dialog comes.
 */
import { useEffect, useState } from 'react';
import styled from 'styled-components/native';
import { useDataProvider } from '../../components/hooks/useDataProvider';
import { AppConstants } from '../../constants/AppConstants';
import { ROUTERS } from '../../constants/ROUTERS';
import { currentMerchantPhone } from '../../features/merchantPasscode/shared/currentMerchantPhone';
import { NavigationHelper } from '../../routing/NavigationHelper';
import { closeAllModal, closeSessionExpiredModal } from '../../store/ModalActions';
import { useAppDispatch, useAppSelector } from '../../store/storeHooks';
import { Body } from '../../uikit/text/textStyles';
import { Color } from '../../uikit/tokens/Color';
import { Spacing } from '../../uikit/tokens/Spacing';
import { countdownText } from '../../utils/countdownText';
import { type CountdownState, SessionCountdown } from './SessionCountdown';
import { SessionExpired } from './SessionExpired';

/** Below the app bar, which leaves a gap of the strip's height while a session runs. */
const Container = styled.View`
  position: absolute;
  top: 56px;
  width: 100%;
  align-items: center;
  pointer-events: none;
`;

const Strip = styled.View`
  flex-direction: row;
  align-items: center;
  justify-content: center;
  width: 100%;
  height: ${Spacing.S30}px;
  background-color: ${({ theme }) => theme.color.tag.bgFailed};
`;

const Label = styled(Body.S().Regular)`
  color: ${Color.Tag.error};
`;

const TimeLeft = styled(Body.M().Bold)`
  color: ${Color.Tag.error};
`;

/** The merchant session over every screen: its countdown, its end and its renewal. */
export const Timer = () => {
  const dispatch = useAppDispatch();
  const phoneNumber = useAppSelector(currentMerchantPhone);
  const openSessionExpired = useAppSelector((state) => state.modal.openSessionExpired);
  // Matches the countdown's own first state, so no strip appears until a running session has been
  // reported.
  const [{ running, counter }, draw] = useState<CountdownState>({ running: false, counter: 0 });
  // React keeps the state setter the same across renders, so the countdown can hold on to draw for
  // its whole life.
  const countdown = useDataProvider(() => new SessionCountdown(dispatch, draw));

  useEffect(() => {
    countdown.mount();
    // Unmounting also makes the countdown drop a host answer that is still on its way, which would
    // otherwise be drawn into a component that has gone.
    return () => countdown.unmount();
  }, [countdown]);

  // biome-ignore lint/correctness/useExhaustiveDependencies: a push may open another merchant, whose session has not expired
  useEffect(() => void dispatch(closeSessionExpiredModal()), [dispatch, phoneNumber]);

  // The dialog hangs on the store's flag, so it has to be closed there; navigating alone would
  // leave it standing over the dashboard.
  const closeSession = () => {
    dispatch(closeAllModal());
    NavigationHelper.navigateAndReset(ROUTERS.ZubDashboard);
  };

  return (
    <>
      <Container>
        {running ? (
          <Strip>
            <Label>{AppConstants.TIME_TEXT}</Label>
            <TimeLeft>{countdownText(counter)}</TimeLeft>
          </Strip>
        ) : null}
      </Container>
      {openSessionExpired ? (
        <SessionExpired closeSession={closeSession} onRenewed={() => dispatch(closeAllModal())} />
      ) : null}
    </>
  );
};
