import { STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { TimerDataProvider } from '../../src/session/TimerDataProvider';
import { isRecord } from '../../src/utils/object';
import { openRouteNames } from '../renderScreen';
import { pressBack, settle, topRouteName } from '../steps';
import { inTurn, moveOf, type Road, type Step } from './Road';
import { requestKey, typedTexts, walk } from './walk';

/* A notification about somebody else opens above every step of a road, and the agent comes back. */

/** No road works for this store, its merchant or its task. */
function stranger() {
  const { merchantId, storeId } = remote.world().store(STORES.noor);
  const task = remote.world().tasks.find((sample) => sample.storeId === storeId);
  if (!task) throw new Error('The store that interrupts has no task');
  return { merchantId, storeId, taskInstanceId: task.taskInstanceId };
}

/**
 * The exception: an open store or task page takes such a payload itself, and the screens above it close. No second
 * page opens and nothing is covered, so a road that has one of them open gets only the other notification.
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

/** What it returns lists the requests and events since, each with whom it is about. */
function startTrace(): () => string[] {
  const [requestCount, eventCount] = [remote.requests().length, remote.events().length];
  return () => [
    ...remote
      .requests()
      .slice(requestCount)
      .map((request) => {
        // A passcode's session ends with the turn to another merchant; a device flow's consent must last.
        const hasConsent = request.merchantToken && !request.path.includes('merchant-onboarding');
        const subjects = subjectsIn([request.query, request.body, request.form]);
        return [requestKey(request), ...subjects, ...(hasConsent ? ['with consent'] : [])].join(' ');
      }),
    ...remote
      .events()
      .slice(eventCount)
      .map(({ name, data }) => [name, ...subjectsIn(data)].join(' ')),
  ];
}

/** Opens a notification, lets something happen beneath it, and comes back. Gives what its own page sent and posted. */
async function look({ route, nav }: Notification, meanwhile?: () => void): Promise<string[]> {
  const timer = new TimerDataProvider();
  const hadSession = timer.isTimerRunning();
  const sinceOpening = startTrace();
  await settle(() => remote.push(nav));
  const own = sinceOpening();
  if (meanwhile) await settle(meanwhile);
  if (topRouteName() !== route)
    throw new Error(`${topRouteName()} is on top, not the notification's ${route}`);
  const sinceBack = startTrace();
  await pressBack();
  own.push(...sinceBack().filter((line) => line.startsWith('SCREEN_EXIT')));
  // The session has ended with the turn to another merchant. Asking for a new passcode would lead off the road.
  if (hadSession && !timer.isTimerRunning()) await settle(() => timer.startTimer());
  return own;
}

async function takeInterrupted(step: Step, commits?: string): Promise<string[]> {
  const ofLooks: string[] = [];
  const typed = typedTexts();
  for (const notification of notifications()) ofLooks.push(...(await look(notification)));
  if (typed.some((text) => !typedTexts().includes(text))) throw new Error('What was typed is lost');

  if (typeof step === 'function' || !commits) {
    await moveOf(step)();
    return ofLooks;
  }
  const held = remote.hold(commits);
  await step.press();
  const [notification] = notifications();
  if (!notification) throw new Error('No notification is left to cover the commit');
  ofLooks.push(...(await look(notification, () => held.answer())));
  await inTurn(settle, ...step.aftermath)();
  return ofLooks;
}

/** `commits` has, for each step that commits, the request whose answer arrives under a notification. */
export async function interruptEachStep(road: Road, commits: (string | undefined)[]): Promise<string[]> {
  await walk(road, 0);
  const traceUndisturbed = startTrace();
  for (const step of road.steps) await moveOf(step)();
  const undisturbed = new Set(traceUndisturbed());

  await walk(road, 0);
  const traceInterrupted = startTrace();
  const ofLooks: string[] = [];
  for (const [index, step] of road.steps.entries()) {
    const from = topRouteName();
    try {
      ofLooks.push(...(await takeInterrupted(step, commits[index])));
    } catch (error) {
      return [`step ${index} on ${from}: ${String(error).split('\n')[0]}`];
    }
  }
  const interrupted = new Set(traceInterrupted());

  const isAboutStranger = (line: string) => Object.values(stranger()).some((id) => line.includes(id));
  return [
    ...[...undisturbed].filter((line) => !interrupted.has(line)).map((line) => `missing: ${line}`),
    ...[...interrupted]
      .filter((line) => isAboutStranger(line) && !ofLooks.includes(line))
      .map((line) => `about the stranger: ${line}`),
  ];
}
