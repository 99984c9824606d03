import { screen } from '@testing-library/react-native';
import { failure } from '../../dev/backend/answers';
import { currentHost } from '../../dev/host/currentHost';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { OnceOnly } from '../../src/net/OnceOnly';
import { letTimePass, pressBack, settle, topRouteName } from '../steps';
import { type Complaint, inTurn, moveOf, type Road, type Step } from './Road';
import { attempt, dismissMessage, PATIENCE_MS, pressAny, RETRY, showsSuccess, walk } from './walk';

/* The server does what it was asked, and the phone never hears. */

/** A request that changes something, and the step that sends it. */
export interface Change {
  step: number;
  request: string;
}

/**
 * No request tells whether one of these has gone through, so the app sends it again: `docs/host.md` names them as the
 * servers' business.
 */
const REPEATED = new RegExp(
  [
    // The start of a device flow, and what belongs to it
    'meridel/.*/(init|step/context)$',
    'mandate/setup$',
    'transfer/init$',
    // A further picture takes the first one's place
    '(image|documents)/upload$',
  ].join('|'),
);

/** Codes, tokens and pictures are made anew for each question, and nobody counts them. */
const PASSING = /^(passcode-|merchant-session-|.*token-|verification-|PHOTO|PING)/;

const CALLED_A_FAILURE = /\bfailed\b|was not completed/i;

const { send } = OnceOnly.prototype;
const onceOnly = jest.spyOn(OnceOnly.prototype, 'send');

const countCreated = () => [...remote.world().created].filter(([kind]) => !PASSING.test(kind));

/** What a good run looks like: the screen on which each step begins, the toasts, and what the servers have created. */
async function learnRoad(road: Road) {
  await walk(road, 0);
  const screens: (string | undefined)[] = [];
  const onceOnlySteps = new Set<number>();
  for (const [index, step] of road.steps.entries()) {
    screens.push(topRouteName());
    onceOnly.mockClear();
    await moveOf(step)();
    if (onceOnly.mock.calls.length > 0) onceOnlySteps.add(index);
  }
  const toasts = new Set(remote.toasts());
  return { screens: [...screens, topRouteName()], toasts, created: new Map(countCreated()), onceOnlySteps };
}

type Learnt = Awaited<ReturnType<typeof learnRoad>>;

function refuseRepeats(request: string): void {
  const done = new Set<string>();
  remote.answerWith(request, (sent) => {
    const change = JSON.stringify(sent.body);
    if (done.has(change)) return failure(400, 'TRANSITION_NOT_FOUND', 'It is done already');
    done.add(change);
    return currentHost().network.askServer(sent);
  });
}

/** An agent who goes on as the app suggests. */
class Agent {
  readonly failuresRead = new Set<string>();
  private readonly tries: number[] = [];
  private toastCount = 0;

  constructor(
    private readonly road: Road,
    private readonly good: Learnt,
    private next: number,
  ) {}

  /** Takes up the road where the app has led. Says whether it ends with the road's success. */
  async goOn(): Promise<boolean> {
    const { road, good } = this;
    for (let turn = 0; turn < 2 * road.steps.length + 4; turn += 1) {
      this.toastCount = remote.toasts().length;
      const step = road.steps[this.next];
      const isTaken = step !== undefined && (await attempt(() => this.takes(step)));
      if (isTaken && topRouteName() === good.screens[this.next + 1] && !this.hasBadNews()) {
        this.next += 1;
      } else {
        if (await this.waitsForSuccess()) return true;
        this.reads();
        if ((await pressAny(RETRY)) && step && typeof step !== 'function')
          await attempt(inTurn(...step.aftermath));
        await dismissMessage();
        if (await this.waitsForSuccess()) return true;
        await this.choosesStep();
      }
    }
    return false;
  }

  /** The outside world does its part only where the agent is not told of a failure. */
  private async takes(step: Step): Promise<void> {
    if (typeof step === 'function') return void (await step());
    await step.press();
    if (!this.hasBadNews()) await inTurn(...step.aftermath)();
  }

  private hasBadNews(): boolean {
    const news = remote.toasts().slice(this.toastCount);
    return topRouteName() === ROUTERS.ErrorModal || news.some((toast) => !this.good.toasts.has(toast));
  }

  /** Some pages of success close by themselves. */
  private async waitsForSuccess(): Promise<boolean> {
    for (let waited = 0; waited < PATIENCE_MS && !showsSuccess(this.road); waited += 1000)
      await letTimePass(1000);
    return showsSuccess(this.road);
  }

  private reads(): void {
    const texts = screen.queryAllByText(CALLED_A_FAILURE).map(({ props }) => String(props.children));
    for (const text of [...texts, ...remote.toasts()])
      if (CALLED_A_FAILURE.test(text)) this.failuresRead.add(text);
  }

  /** Presses once more, then fills the screen in anew, then goes back. On a page off the road the world goes on. */
  private async choosesStep(): Promise<void> {
    const { screens } = this.good;
    const tries = (this.tries[this.next] ?? 0) + 1;
    this.tries[this.next] = tries;
    if (tries > 2 || this.next >= this.road.steps.length) await pressBack();
    const at = topRouteName();
    const ahead = screens.indexOf(at, this.next + 1);
    if (at === screens[this.next]) this.next = tries > 1 ? screens.indexOf(at) : this.next;
    else if (ahead >= 0) this.next = ahead;
    else this.next = screens.includes(at) ? screens.lastIndexOf(at) : this.next + 1;
  }
}

export type Finding = Change & { complaint: Complaint; detail: string };

/** The first press cannot even ask whether the change was made: then the next one must, before it sends that again. */
async function isSentUnasked(road: Road, { step, request }: Change): Promise<boolean> {
  await walk(road, step);
  const before = remote.requests(request).length;
  const press = moveOf(road.steps[step] ?? settle);
  let hasAsked = false;
  remote.loseAnswer(request);
  onceOnly.mockImplementationOnce(function (this: OnceOnly, change) {
    return send.call(this, change, async () => {
      hasAsked = true;
    });
  });
  await attempt(press);
  await dismissMessage();
  // Where the press was a sheet's or a passcode's, that has closed.
  if (!(await attempt(press))) await attempt(inTurn(moveOf(road.steps[step - 1] ?? settle), press));
  return hasAsked && remote.requests(request).length > before + 1;
}

/** Each change is carried out, its answer lost, and the agent goes on. */
export async function loseEachAnswer(road: Road, changes: Change[]): Promise<Finding[]> {
  const good = await learnRoad(road);
  const found: Finding[] = [];
  for (const change of changes) {
    await walk(road, change.step);
    if (road.refusesRepeats?.test(change.request)) refuseRepeats(change.request);
    remote.loseAnswer(change.request);
    const agent = new Agent(road, good, change.step);
    const isShown = await agent.goOn();
    const again = countCreated().filter(([kind, count]) => count > (good.created.get(kind) ?? 0));
    if (agent.failuresRead.size > 0)
      found.push({
        ...change,
        complaint: 'is called a failure',
        detail: [...agent.failuresRead].join(' / '),
      });
    if (again.length > 0 && !REPEATED.test(change.request))
      found.push({ ...change, complaint: 'is done twice', detail: again.map(([kind]) => kind).join() });
    if (!isShown)
      found.push({ ...change, complaint: 'never shows as done', detail: `ends on ${topRouteName()}` });
    if (good.onceOnlySteps.has(change.step) && (await isSentUnasked(road, change)))
      found.push({ ...change, complaint: 'is done twice', detail: 'a second press sends it without asking' });
  }
  return found;
}
