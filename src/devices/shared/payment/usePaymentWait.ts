import { useState } from 'react';
import { useOnOpen } from '../../../components/hooks/useOnOpen';
import { useScreenLife } from '../../../navigation/useScreenLife';
import type { ErrorSheet } from '../../../routing/showErrorModal';
import { useLatest } from '../../../uikit/hooks/useLatest';
import { OneAtATime } from '../../../utils/OneAtATime';
import { SB_ORDER_STATUS } from '../constants/deviceFlowConstants';
import { PAYMENT_ERROR_ALERT, PAYMENT_ERROR_SHEET } from '../constants/deviceFlowTexts';
import type { DeviceAnswer } from '../DeviceAnswer';
import { askToLeaveFlow, noteMayBePaid } from '../deadEnd';
import type { FlowMoves } from '../FlowMoves';

export interface PaymentSource {
  /** Gives the text of the QR code; nothing after a failure, which it has dealt with. `start` begins anew. */
  requestIntent: (start: () => void) => Promise<string | undefined>;
  /** Waits until that code is paid or the wait has ended otherwise, and leads on. */
  awaitPayment: (intent: string, start: () => void) => Promise<unknown>;
  /** Each new value, by identity, starts a new payment. */
  refresh?: unknown;
  /** The old code goes when a new one is asked for, not when that arrives. */
  dropsOldIntent?: boolean;
}

export interface PaymentWait {
  intent: string;
  /** From the request for a code to the end of its wait. */
  isRunning: boolean;
  /** The last request gave no code: nobody waits for the one that may still show. */
  hasNoNewIntent: boolean;
  /** Does nothing while a payment runs. */
  start: () => void;
}

/** One payment at a time: as the screen opens it asks for a QR code, then waits for the merchant to pay it. */
export const usePaymentWait = (source: PaymentSource): PaymentWait => {
  const life = useScreenLife();
  const latest = useLatest(source);
  const [intent, setIntent] = useState('');
  const [isRunning, setRunning] = useState(true);
  const [hasNoNewIntent, setNoNewIntent] = useState(false);
  const [payments] = useState(() => new OneAtATime(setRunning));

  const start = (): void =>
    void payments.run(async () => {
      if (!life.isOpen) return;
      setNoNewIntent(false);
      if (latest.current.dropsOldIntent) setIntent('');
      const newIntent = await latest.current.requestIntent(start);
      if (!life.isOpen) return;
      if (!newIntent) return setNoNewIntent(true);
      setIntent(newIntent);
      noteMayBePaid(life);
      await latest.current.awaitPayment(newIntent, start);
    });
  useOnOpen(start, source.refresh);

  return { intent, isRunning, hasNoNewIntent, start };
};

/** The codes with which the service refuses a new payment while an earlier one is still open. */
export const isPaymentUnderWay = ({ errorCode }: DeviceAnswer): boolean =>
  errorCode === SB_ORDER_STATUS.TRANSACTION_CANNOT_BE_INITIATED ||
  errorCode === SB_ORDER_STATUS.ANOTHER_TRANSACTION_IN_PROGRESS;

/** Whether the end of a wait leaves open if the merchant has paid. That of the merchant's session does, too. */
export const isPaymentOpen = ({ isUnanswered, isSessionExpired }: DeviceAnswer): boolean =>
  isUnanswered || isSessionExpired;

/** Asks before the deployment is given up for its first step. */
export const askToCancelDeployment = (moves: FlowMoves, startRoute: string): void =>
  askToLeaveFlow(
    () => moves.backTo(startRoute, 'showErrorActionSheet=>onSecondaryBtnClick'),
    PAYMENT_ERROR_ALERT,
  );

/** The "Payment Failed" sheet: another try, or the way back to the deployment's first step. */
export const showErrorActionSheet = (
  moves: FlowMoves,
  startRoute: string,
  retry: () => void,
  trackedAs?: ErrorSheet['trackedAs'],
): void => {
  noteMayBePaid(moves.life, false);
  moves.showError('showErrorActionSheet', {
    heading: PAYMENT_ERROR_SHEET.TITLE,
    body: PAYMENT_ERROR_SHEET.MESSAGE,
    isCancellable: false,
    trackedAs,
    primaryBTN: { actionText: PAYMENT_ERROR_SHEET.BTN_PRIMARY, action: retry },
    secondaryBTN: {
      actionText: PAYMENT_ERROR_SHEET.BTN_SECONDARY,
      action: () => askToCancelDeployment(moves, startRoute),
    },
  });
};
