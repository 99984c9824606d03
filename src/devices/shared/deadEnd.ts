import { useOnOpen } from '../../components/hooks/useOnOpen';
import { askAgent } from '../../device/askAgent';
import { runningFlow } from '../../navigation/flowScreens';
import { openScreens, placeOf, type ScreenRef, topScreen } from '../../navigation/openScreens';
import type { ScreenLife } from '../../navigation/ScreenLife';
import { useScreenLife } from '../../navigation/useScreenLife';
import { wayOut } from '../../routing/wayOut';
import { LEAVE_FLOW_ALERT, PAID_SESSION_EXPIRED } from './constants/deviceFlowTexts';
import { isSessionExpiry } from './DeviceAnswer';

/*
 * Most steps of a device flow refuse the back key, so that no paid or half-recorded job is dropped by mistake. Once the
 * flow cannot go on, that would hold the agent for good: the key then asks whether to leave.
 */

const MANY = 2;

interface FlowRecord {
  /** Of the furthest step that has failed, and how often the flow has failed since it came there. */
  place: number;
  failures: number;
  mayBePaid: boolean;
}

/** By the key of the screen where the flow began: a flow that a push has covered keeps its own. */
const flows = new Map<string, FlowRecord>();

const recordOf = (screen: ScreenRef): FlowRecord | undefined => flows.get(runningFlow(screen)[0]?.key ?? '');

const update = (screen: ScreenRef, change: (record: FlowRecord) => Partial<FlowRecord>): void => {
  const start = runningFlow(screen)[0]?.key;
  if (!start) return;
  const open = openScreens().map(({ key }) => key);
  for (const key of flows.keys()) if (!open.includes(key)) flows.delete(key);
  const record = flows.get(start) ?? { place: 0, failures: 0, mayBePaid: false };
  flows.set(start, { ...record, ...change(record) });
};

/** Call it with what the agent is told, and without for a wait that has run out. After the end of the merchant's session no further try can help. */
export const noteFailure = (step: ScreenRef, message?: string): void =>
  update(step, ({ place, failures }) => {
    const weight = isSessionExpiry(message) ? MANY : 1;
    const own = placeOf(step);
    return own > place ? { place: own, failures: weight } : { failures: failures + weight };
  });

/** For a check that the agent has asked for. One that leaves them where they are was in vain: a merchant may refuse to pay. */
export const noteIfInVain = async (step: ScreenLife, check: Promise<unknown>): Promise<void> => {
  await check;
  if (step.isOnTop) noteFailure(step);
};

/** For a page that tells of a success: whatever has failed before, the flow goes on from here. */
export const useSuccess = (): void => {
  const life = useScreenLife();
  useOnOpen(() => update(life, () => ({ failures: 0 })));
};

/** From here on the merchant can pay, or has done so: until the service says that the payment has failed. */
export const noteMayBePaid = (step: ScreenRef, mayBePaid = true): void => update(step, () => ({ mayBePaid }));

export const mayBePaid = (step: ScreenRef): boolean => recordOf(step)?.mayBePaid ?? false;

/** What the agent reads of a failure. */
export const wordsOf = (step: ScreenRef, message: string | undefined): string | undefined =>
  isSessionExpiry(message) && mayBePaid(step) ? PAID_SESSION_EXPIRED : message;

/** For a flow that begins anew on its open first page. */
export const forgetFailures = (firstPage: ScreenRef): void => {
  flows.delete(runningFlow(firstPage)[0]?.key ?? '');
};

/** Neither this step nor an earlier one can get the flow past where it has failed. */
export const isDeadEnd = (step = topScreen()): boolean => {
  const { failures = 0, place = 0 } = recordOf(step) ?? {};
  return failures >= MANY && placeOf(step) <= place;
};

/** Asks whether to leave, and then closes the flow on top down to where it began. */
export const askToLeaveFlow = (isPaid = false): void => {
  const step = topScreen();
  const { TITLE, MESSAGE, PAID_MESSAGE, BTN_PRIMARY, BTN_SECONDARY } = LEAVE_FLOW_ALERT;
  askAgent({
    heading: TITLE,
    primaryMsg: isPaid || mayBePaid(step) ? PAID_MESSAGE : MESSAGE,
    primaryBtnTxt: BTN_PRIMARY,
    secondaryBtnTxt: BTN_SECONDARY,
    onSecondaryBtnClick: () => {
      // An answer may have led on behind the question.
      if (topScreen().key !== step.key) return;
      wayOut(step, undefined, { flow: runningFlow().map(({ name }) => name) });
    },
  });
};
