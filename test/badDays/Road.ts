/** One thing that the agent or the outside world does, and the wait until the app has settled. */
export type Move = () => Promise<unknown>;

/** A press that creates, orders, pays or confirms, with the request that must go out only once. */
export interface Commit {
  press: Move;
  commits: RegExp;
  /** What the outside world does once the request is answered. */
  aftermath: Move[];
}

export type Step = Move | Commit;

export const FAILURES = {
  'no connection': { status: 780 },
  'status 500 without a body': { status: 500 },
  '`success` false': { status: 200, body: { success: false, code: 'REFUSED', message: 'It was refused' } },
  '`data` null': { status: 200, body: { success: true, data: null } },
};

export type Failure = keyof typeof FAILURES;

export type Complaint =
  | 'crashes'
  | 'goes on as after a success'
  | 'keeps a spinner'
  | 'loses what was typed'
  | 'holds the agent'
  | 'posts a field that the registry refuses'
  | 'tells a secret'
  // After a lost or late answer
  | 'is called a failure'
  | 'is done twice'
  | 'never shows as done'
  | 'is told to nobody'
  | 'is called undone';

/** What the app does on purpose, though it would be a fault elsewhere. */
export interface Exception {
  /** Of "METHOD path". */
  request: RegExp;
  /** All, unless given. */
  failures?: Failure[];
  allows: Complaint[];
  reason: string;
}

/** A main road of the app, walked from the dashboard over the real routes. */
export interface Road {
  as?: 'Manager' | 'New agent';
  switches?: string[];
  /** Its steps may refuse the back key: it must still let go of the agent when a failure lasts. */
  isDeviceFlow?: true;
  /** Brings the agent to where the road begins; its requests are another road's. */
  leadIn?: Move[];
  steps: Step[];
  /** Shows at the end, and after no failure. A text may also be a toast's. */
  success: string | RegExp;
  /** Requests other than GET that change nothing, beside the usual lists and searches. */
  reads?: RegExp;
  /** Changes that the service refuses to make again, though the sample backend, which also serves reviews, would. */
  refusesRepeats?: RegExp;
  /** Typed on this road, and in no event or report. */
  secrets?: string[];
  exceptions?: Exception[];
}

export const commit = (commits: RegExp, press: Move, ...aftermath: Move[]): Commit => ({
  commits,
  press,
  aftermath,
});

export const inTurn =
  (...moves: Move[]): Move =>
  async () => {
    for (const move of moves) await move();
  };

export const moveOf = (step: Step): Move =>
  typeof step === 'function' ? step : inTurn(step.press, ...step.aftermath);
