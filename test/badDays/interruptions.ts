import { STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { TimerDataProvider } from '../../src/session/TimerDataProvider';
import { isRecord } from '../../src/utils/object';
import { pressBack, settle, topRouteName } from '../deviceFlow';
import { openRouteNames } from '../renderScreen';
import { moveOf, type Road, type Step } from './Road';
import { requestKey, typedTexts, walk } from './walk';

/* A notification about somebody else opens above every step of a road, and the agent comes back. */

/** No road works for this store, its merchant or its tasks. */
function stranger() {
  const { merchantId, storeId } = remote.world().store(STORES.noor);
  const task = remote.world().tasks.find((sample) => sample.storeId === storeId);
  if (!task) throw new Error('The store that interrupts has no task');
  return { merchantId, storeId, taskInstanceId: task.taskInstanceId };
}

/**
 * An open store or task page is no second page's place: it takes such a payload itself, and the screens above it close.
 * So a road that has one open gets only the other notification.
 */
function notifications() {
  const { merchantId, storeId, taskInstanceId } = stranger();
  return [
    { route: ROUTERS.StoreDetail, nav: { key: 'store', params: { merchantId, storeId } } },
    { route: ROUTERS.TaskSteps, nav: { key: ROUTERS.TaskSteps, params: { taskInstanceId } } },
  ].filter(({ route }) => !openRouteNames().includes(route));
}

type Notification = ReturnType<typeof notifications>[number];

const NAMES_SUBJECT = /^(MID|SID)$|(merchant|store|entity|task|taskInstance|device)_?Ids?$|serialNumber$/i;

const subjectsIn = (value: unknown, name = ''): string[] => {
  if (Array.isArray(value)) return value.flatMap((entry) => subjectsIn(entry, name));
  if (isRecord(value)) return Object.entries(value).flatMap(([key, entry]) => subjectsIn(entry, key));
  return NAMES_SUBJECT.test(name) && value ? [`${name}=${value}`] : [];
};

/** Every request and event so far, each with whom it is about. */
const trace = () => ({
  requests: remote.requests().map((request) => {
    // A passcode's session ends with the turn to another merchant; a device flow's consent must last.
    const consent = request.merchantToken && !request.path.includes('merchant-onboarding') ? ['consent'] : [];
    const subjects = subjectsIn([request.query, request.body, request.form]);
    return [requestKey(request), ...subjects, ...consent].join(' ');
  }),
  events: remote.events().map(({ name, data }) => [name, ...subjectsIn(data)].join(' ')),
});

type Trace = ReturnType<typeof trace>;

const since = (then: Trace): string[] => {
  const { requests, events } = trace();
  return [...requests.slice(then.requests.length), ...events.slice(then.events.length)];
};

class InterruptedWalk {
  readonly found: string[] = [];
  /** What the notifications' own pages send and post. */
  private readonly ofLooks = new Set<string>();

  /** Opens a notification, lets something happen beneath it, and comes back. */
  private async look({ route, nav }: Notification, meanwhile?: () => void): Promise<void> {
    const timer = new TimerDataProvider();
    const hadSession = timer.isTimerRunning();
    const before = trace();
    await settle(() => remote.push(nav));
    for (const line of since(before)) this.ofLooks.add(line);
    if (topRouteName() !== route) throw new Error(`${route} does not open`);
    if (meanwhile) {
      await settle(meanwhile);
      await settle();
      const top = topRouteName();
      if (top !== route) throw new Error(`the answer opens ${top} over ${route}`);
    }
    await pressBack();
    // The session has ended with the turn to another merchant. Asking for a new passcode would lead off the road.
    if (hadSession && !timer.isTimerRunning()) await settle(() => timer.startTimer());
  }

  private async interrupt(): Promise<void> {
    for (const notification of notifications()) {
      const typed = typedTexts();
      await this.look(notification);
      if (typed.some((text) => !typedTexts().includes(text))) throw new Error('what was typed is lost');
    }
  }

  private async take(step: Step, commits: string | undefined): Promise<void> {
    await this.interrupt();
    if (!commits) return void (await moveOf(step)());
    const held = remote.hold(commits);
    await moveOf(step)();
    const [notification] = notifications();
    await (notification ? this.look(notification, () => held.answer()) : settle(() => held.answer()));
    await settle();
  }

  async run(road: Road, commits: (string | undefined)[]): Promise<string[]> {
    await walk(road, 0);
    const start = trace();
    for (const [index, step] of road.steps.entries()) {
      const from = topRouteName();
      try {
        await this.take(step, commits[index]);
      } catch (error) {
        this.found.push(`step ${index} on ${from}: ${String(error).split('\n')[0]}`);
        break;
      }
    }
    return since(start);
  }

  isOfLook(line: string): boolean {
    return this.ofLooks.has(line);
  }
}

/** `commits` has, for each step that commits, the request whose answer arrives under the notification. */
export async function interruptEachStep(road: Road, commits: (string | undefined)[]): Promise<string[]> {
  await walk(road, 0);
  const start = trace();
  for (const step of road.steps) await moveOf(step)();
  const undisturbed = new Set(since(start));

  const interrupted = new InterruptedWalk();
  const sent = new Set(await interrupted.run(road, commits));
  if (interrupted.found.length > 0) return interrupted.found;
  const strangers = Object.values(stranger());
  return [
    ...[...undisturbed].filter((line) => !sent.has(line)).map((line) => `missing: ${line}`),
    ...[...sent]
      .filter((line) => !interrupted.isOfLook(line) && strangers.some((id) => line.includes(id)))
      .map((line) => `about the stranger: ${line}`),
  ];
}
