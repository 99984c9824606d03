/*
 * Registers, for one road, a group of tests that replay its steps under failing, lost, late and
 * doubled answers. A good run first records which step sends which request between which screens,
 * and that list, kept for the group, drives most of the other tests. They walk the road anew up to
 * the step under test, disturb it through the shared `remote`, and collect what went wrong as
 * strings. A test passes when its list is empty, so one run names all the faults it found.
 * Complaints that the road declares as exceptions are dropped before that in the tests that look
 * for them.
 */
import { isDeepStrictEqual } from 'node:util';
import { screen } from '@testing-library/react-native';
import { SAMPLE_PASSCODE } from '../../dev/backend/topics/passcodes/passcodes';
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { refusedEvents } from '../events';
import { openRouteNames } from '../renderScreen';
import { letTimePass, pressBack, settle, topRouteName } from '../steps';
import { findDeadEnds, findHeldSteps, type LastingFailure } from './deadEnds';
import { interruptEachStep } from './interruptions';
import { loseEachAnswer } from './lostAnswers';
import { type Complaint, FAILURES, type Failure, inTurn, moveOf, type Road, type Step } from './Road';
import {
  attempt,
  dismissMessage,
  hasSpinner,
  leaveForDashboard,
  PATIENCE_MS,
  pressAny,
  RETRY,
  requestKey,
  showsSuccess,
  typedTexts,
  walk,
} from './walk';

const TIME_LIMIT_MS = 600_000;
const LEAVE = /^(YES|Yes, Leave|EXIT|LEAVE|CLOSE|CANCEL|GO HOME|GO BACK|Cancel deployment)$/i;

/**
 * A change may be sent again or refused with consequences, a read may not, so most tests split on
 * this. The method and the end of the path decide: "POST /tasks/search" counts as a read, "POST
 * /tasks/search/save" as a change unless the road's own `reads` matches it.
 */
const isRead = ({ reads }: Road, request: string): boolean =>
  /^GET |\/(list|listing|search|stats|filters)$/.test(request) || Boolean(reads?.test(request));

/** A request of the good run: the step that sends it, and the screens before and after that step. */
interface Sent {
  /**
   * Zero-based index into `road.steps`; walking to it stops just before the step is made.
   */
  step: number;
  request: string;
  from?: string;
  to?: string;
}

async function goodRun(road: Road): Promise<Sent[]> {
  await walk(road, 0);
  const sent: Sent[] = [];
  for (const [step, move] of road.steps.map(moveOf).entries()) {
    const from = topRouteName();
    const before = remote.requests().length;
    await move();
    // Only what was sent since `before` belongs to this step, and the set keeps a request sent
    // several times within it from being listed more than once.
    for (const request of new Set(remote.requests().slice(before).map(requestKey))) {
      // A read is tested only at the first step that sends it. A change is listed again for each
      // step that sends it, since its failure may show differently there.
      const isRepeatedRead = isRead(road, request) && sent.some((earlier) => earlier.request === request);
      if (!isRepeatedRead) sent.push({ step, request, from, to: topRouteName() });
    }
  }
  expect(showsSuccess(road)).toBe(true);
  expect(toldSecrets(road)).toEqual([]);
  expect(refusedEvents()).toEqual([]);
  return sent;
}

const reports = (): string[] =>
  remote.calls('ExceptionLogger.captureException').map((report) => JSON.stringify(report));

function toldSecrets({ secrets = [] }: Road): string[] {
  const told = JSON.stringify(remote.events()) + reports().join();
  const { session, merchantToken } = currentHost();
  // Missing and empty secrets are dropped, because an empty string would be found in every text.
  const words = [...secrets, session?.token, merchantToken].flatMap((secret) => secret || []);
  // The opening quote makes the passcode match only at the start of a JSON string, so the same
  // digits inside a longer number don't count.
  return [...words, `"${SAMPLE_PASSCODE}`].filter((secret) => told.includes(secret));
}

/** True when trying again, or else the back key, gets the agent off the screen. */
async function getsOn(road: Road, { step, from, to }: Sent): Promise<boolean> {
  const stuckOn = topRouteName();
  const before = remote.requests().length;
  // Being on another screen is enough, and so is any new request, which shows that a press still
  // has an effect.
  const isFree = () => topRouteName() !== stuckOn || remote.requests().length > before;
  if (stuckOn === ROUTERS.ZubDashboard || ((await pressAny(RETRY)) && isFree())) return true;

  // The road may have led on all the same, and its next moves may only fill in a form.
  const hasLedOn = stuckOn !== from && stuckOn === to;
  if (hasLedOn && step === road.steps.length - 1) return true;
  // On the screen where the step began, only that step is made again; on the one it leads to, the
  // rest of the road is tried. Anywhere else no move fits, and only the back key remains.
  const moves =
    stuckOn === from ? road.steps.slice(step, step + 1) : hasLedOn ? road.steps.slice(step + 1) : [];
  for (const move of moves.map(moveOf)) {
    if (!(await attempt(move))) break;
    if (isFree()) return true;
  }

  // The first press may only close a dialog of the screen.
  for (let press = 0; press < 2 && !isFree(); press += 1) {
    await pressBack();
    await pressAny(LEAVE);
  }
  return isFree();
}

async function complaintsAfter(road: Road, sent: Sent, failure: Failure): Promise<Complaint[]> {
  const { step, request, from, to } = sent;
  await walk(road, step);
  const typed = typedTexts();
  const reportsBefore = reports().length;
  // Set after the walk, so the steps before this one still get good answers.
  remote.answerWith(request, () => FAILURES[failure]);
  await attempt(moveOf(road.steps[step] ?? (async () => {})));
  await letTimePass(PATIENCE_MS);

  // A confirmation without data still confirms, and a failed read may show on the screen that it was for.
  const isRefusal = failure !== '`data` null' && !isRead(road, request);
  // Read before the message is dismissed, as that may change the screen. Where `from` and `to` are
  // the same, the route can't tell whether the app went on, and only the road's success counts.
  const wentOn = showsSuccess(road) || (to !== from && topRouteName() === to);
  await dismissMessage();
  const findings: Partial<Record<Complaint, boolean>> = {
    crashes: reports()
      .slice(reportsBefore)
      .some((report) => /TypeError|ReferenceError|RangeError|ErrorBoundary/.test(report)),
    'goes on as after a success': isRefusal && wentOn,
    'keeps a spinner': hasSpinner(),
    'loses what was typed': topRouteName() === from && typed.some((text) => !typedTexts().includes(text)),
    'tells a secret': toldSecrets(road).length > 0,
    'posts a field that the registry refuses': refusedEvents().length > 0,
    'holds the agent': false,
  };
  // The request works again from here, so a retry has a chance to succeed.
  remote.restore(request);
  // Comes last because it presses buttons and may leave the screen that the other findings are
  // read from.
  findings['holds the agent'] = !(await getsOn(road, sent));
  return (Object.keys(findings) as Complaint[]).filter((complaint) => findings[complaint]);
}

const isMeant = (
  { exceptions = [] }: Road,
  request: string,
  complaint: Complaint,
  failure?: Failure,
): boolean =>
  exceptions.some(
    (exception) =>
      exception.request.test(request) &&
      (!exception.failures || (failure !== undefined && exception.failures.includes(failure))) &&
      exception.allows.includes(complaint),
  );

async function failEachRequest(road: Road, requests: Sent[], failure: Failure): Promise<string[]> {
  const found: string[] = [];
  for (const sent of requests) {
    const complaints = await complaintsAfter(road, sent, failure);
    for (const complaint of complaints.filter((one) => !isMeant(road, sent.request, one, failure))) {
      found.push(`step ${sent.step} on ${sent.from}, ${sent.request}: ${complaint}`);
    }
  }
  return found;
}

/** The request that a step commits, if it is such a step. */
function committedBy(step: Step, index: number, requests: Sent[]): string | undefined {
  // A step that is a plain function commits nothing, and callers skip it on undefined.
  if (typeof step === 'function') return undefined;
  const { request } = requests.find((sent) => sent.step === index && step.commits.test(sent.request)) ?? {};
  // A `commits` pattern that matches nothing in the good run stops the test, which would otherwise
  // pass without trying the step.
  if (!request) throw new Error(`Step ${index} sends nothing like ${step.commits}`);
  return request;
}

/** A device flow or a transfer that is left before its last step has changed nothing. */
const STEP_OF_A_FLOW = new RegExp(
  [
    'apis/(meridel|cadra)/.*(/init|consent/verify|damage/params|suggestions/select|/items|order/create)$',
    'apis/meridel/v1/step/|/step/context$|mandate/setup$',
    'transfer/(init|add-asset|remove-asset)$',
  ].join('|'),
);

/** `hasLeft` is false where the screen keeps the agent until the answer is there. */
async function goesBack(): Promise<{ hasLeft: boolean; isCalledUndone: boolean }> {
  const from = topRouteName();
  await pressBack();
  // The first press may have closed only a dialog, or been ignored.
  if (topRouteName() === from) await pressBack();
  // Looked up before "Yes, leave" is pressed, since that closes the question.
  const isCalledUndone = screen.queryByText(/the job will not be completed/) !== null;
  await pressAny(/^Yes, leave$/);
  return { hasLeft: topRouteName() !== from, isCalledUndone };
}

async function pressTwiceAndLeave(road: Road, requests: Sent[]): Promise<string[]> {
  const found: string[] = [];
  for (const [index, step] of road.steps.entries()) {
    const request = committedBy(step, index, requests);
    if (!request) continue;
    await walk(road, index);
    const before = remote.requests(request).length;
    // Held back so that the second press falls while the first is still unanswered.
    const held = remote.hold(request);
    await moveOf(step)();
    // The second press may find nothing to press, which is fine here, so it is only attempted.
    await attempt(moveOf(step));
    const count = remote.requests(request).length - before;
    // With 3 such requests before and 5 after, the count is 2 and is reported; so is 0, when the
    // press sent nothing.
    if (count !== 1) found.push(`step ${index}, ${request}: sent ${count} times`);

    const { hasLeft, isCalledUndone } = await goesBack();
    if (isCalledUndone && !STEP_OF_A_FLOW.test(request) && !isMeant(road, request, 'is called undone')) {
      found.push(`step ${index}, ${request}: the agent reads that the job will not be completed`);
    }
    if (!hasLeft) await leaveForDashboard();
    await settle();
    // Taken once the leaving has settled and before the answer is released, so any later
    // difference comes from the answer or what follows it.
    const routes = openRouteNames();
    const toastCount = remote.toasts().length;
    await settle(() => held.answer());
    // The server may still wait for the outside world.
    if (typeof step !== 'function') await attempt(inTurn(...step.aftermath));
    await letTimePass(PATIENCE_MS);
    const isTold = remote.toasts().length > toastCount || STEP_OF_A_FLOW.test(request);
    if (hasLeft && !isTold && !isMeant(road, request, 'is told to nobody')) {
      found.push(`step ${index}, ${request}: its success is told to nobody`);
    }
    // Compares the whole stack and not just the top screen, so a page slipped in beneath is
    // noticed too.
    if (!isDeepStrictEqual(openRouteNames(), routes)) {
      found.push(`step ${index}, ${request}: its late answer leads to ${openRouteNames().join(' > ')}`);
    }
  }
  return found;
}

/**
 * Walks a road once to learn its requests. Then each of them fails in turn, in each way, each that changes something
 * loses its answer, and each press that commits is made twice and left unanswered. One more walk is interrupted at every
 * step.
 */
export function describeBadDays(name: string, road: Road): void {
  describe(name, () => {
    let requests: Sent[] | undefined;
    // Whichever test comes first makes the good run, and the others reuse it. If it throws,
    // nothing is stored and the next test tries again.
    const learnRequests = async () => (requests ??= await goodRun(road));

    beforeEach(() => jest.useFakeTimers());
    afterEach(() => jest.useRealTimers());

    // An empty list would let the tests that loop over it pass without checking anything.
    test('on a good day', async () => expect(await learnRequests()).not.toHaveLength(0), TIME_LIMIT_MS);

    test.each(Object.keys(FAILURES) as Failure[])(
      'each request meets %s',
      async (failure) => expect(await failEachRequest(road, await learnRequests(), failure)).toEqual([]),
      TIME_LIMIT_MS,
    );

    test(
      "the job stays with its merchant under notifications about another's",
      async () => {
        const sent = await learnRequests();
        // Keeps one entry per step, undefined for those that commit nothing, because the entries
        // are looked up by step index.
        const commits = road.steps.map((step, index) => committedBy(step, index, sent));
        expect(await interruptEachStep(road, commits)).toEqual([]);
      },
      TIME_LIMIT_MS,
    );

    test(
      'each change is carried out, and its answer lost',
      async () => {
        const changes = (await learnRequests()).filter(({ request }) => !isRead(road, request));
        // No failure is passed on, so an exception limited to certain failures doesn't excuse a
        // complaint here.
        const found = (await loseEachAnswer(road, changes)).filter(
          ({ request, complaint }) => !isMeant(road, request, complaint),
        );
        expect(found).toEqual([]);
      },
      TIME_LIMIT_MS,
    );

    if (road.steps.some((step) => typeof step !== 'function')) {
      test(
        'a second press sends nothing, and a late answer moves nothing but reaches the agent',
        async () => expect(await pressTwiceAndLeave(road, await learnRequests())).toEqual([]),
        TIME_LIMIT_MS,
      );
    }

    if (road.isDeviceFlow) {
      test(
        'the agent can give up at every step',
        async () => expect(await findHeldSteps(road)).toEqual([]),
        TIME_LIMIT_MS,
      );

      test.each<LastingFailure>(["the merchant's session ends", 'it is refused for good'])(
        'the agent gets out when, from one request on, %s',
        async (failure) => {
          const sent = await learnRequests();
          const commits = sent.filter(({ request }) => !isRead(road, request));
          // A lasting refusal is tried only on changes, while the session may end at any request,
          // reads included.
          const failing = failure === 'it is refused for good' ? commits : sent;
          expect(await findDeadEnds(road, failing, failure)).toEqual([]);
        },
        TIME_LIMIT_MS,
      );
    }
  });
}
