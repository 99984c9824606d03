import { openQuestion } from '../../device/askAgent';
import { isCovered } from '../../navigation/coveredWork';
import { runningFlow } from '../../navigation/flowScreens';
import { navigationRef } from '../../navigation/navigationRef';
import { openScreens, type ScreenRef, topScreen } from '../../navigation/openScreens';
import { wayOut } from '../../routing/wayOut';
import { LEAVE_FLOW_ALERT, PAID_SESSION_EXPIRED } from './constants/deviceFlowTexts';
import { isSessionExpiry } from './DeviceAnswer';

/*
 * Most steps of a device flow refuse the back key, so that no paid or half-recorded job is dropped by mistake. But only
 * the agent knows when the job cannot go on: the merchant says no, the speaker stays dark, there is nothing to scan.
 * Pressed once more, the key therefore asks whether to leave.
 */

const AGAIN_MS = 5000;

/** By the key of the screen where the flow began: the merchant may have paid, or the job may be done. */
const maybePaid = new Set<string>();

const startOf = (screen: ScreenRef): string => runningFlow(screen)[0]?.key ?? '';

export const mayBePaid = (step: ScreenRef): boolean => maybePaid.has(startOf(step));

let withdrawQuestion = (): void => {};

/**
 * From the moment a payment code shows, or the request goes out that records the job or charges its fee: until the
 * service says that it has come to nothing.
 */
export const noteMayBePaid = (step: ScreenRef, isPossible = true): void => {
  const start = startOf(step);
  if (!start || maybePaid.has(start) === isPossible) return;
  // Its words say otherwise.
  withdrawQuestion();
  const open = openScreens().map(({ key }) => key);
  for (const key of maybePaid) if (!open.includes(key)) maybePaid.delete(key);
  if (isPossible) maybePaid.add(start);
  else maybePaid.delete(start);
};

/** What the agent reads of a failure. Call it while the flow is open. */
export const wordsOf = (step: ScreenRef, message: string | undefined): string | undefined =>
  isSessionExpiry(message) && mayBePaid(step) ? PAID_SESSION_EXPIRED : message;

/** Closes the flow of the step on top down to where it began. */
const leaveFlow = (): void => {
  const flow = runningFlow().map(({ name }) => name);
  wayOut(topScreen(), undefined, { flow });
};

type LeaveTexts = Record<'TITLE' | 'MESSAGE' | 'BTN_PRIMARY' | 'BTN_SECONDARY', string>;

/** Asks whether to leave the step on top. One that moves on by itself takes the question away. */
export const askToLeaveFlow = (
  leave: () => unknown = leaveFlow,
  { TITLE, MESSAGE, BTN_PRIMARY, BTN_SECONDARY }: LeaveTexts = LEAVE_FLOW_ALERT,
): void => {
  const step = topScreen();
  withdrawQuestion();
  const withdraw = openQuestion({
    heading: TITLE,
    primaryMsg: mayBePaid(step) ? LEAVE_FLOW_ALERT.PAID_MESSAGE : MESSAGE,
    primaryBtnTxt: BTN_PRIMARY,
    secondaryBtnTxt: BTN_SECONDARY,
    onSecondaryBtnClick: leave,
  });
  const stopListening = navigationRef.current?.addListener('state', () => {
    if (topScreen().key !== step.key && !isCovered(step)) withdrawQuestion();
  });
  withdrawQuestion = () => {
    withdrawQuestion = () => {};
    stopListening?.();
    withdraw();
  };
};

let refused = { key: '', at: 0 };

/** For a press that the step on top refuses. False for the second one in a row, which asks whether to leave. */
export const refusesBack = (leave?: () => unknown): boolean => {
  const { key } = topScreen();
  const isAgain = refused.key === key && Date.now() - refused.at < AGAIN_MS;
  refused = isAgain ? { key: '', at: 0 } : { key, at: Date.now() };
  if (isAgain) askToLeaveFlow(leave);
  return !isAgain;
};
