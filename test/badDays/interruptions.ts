import { isDeepStrictEqual } from 'node:util';
import { CommonActions } from '@react-navigation/native';
import { STORES } from '../../dev/backend/world/sampleMerchants';
import { remote } from '../../dev/host/remoteControl';
import { ROUTERS } from '../../src/constants/ROUTERS';
import { navigationRef } from '../../src/navigation/navigationRef';
import { openScreens } from '../../src/navigation/openScreens';
import { TimerDataProvider } from '../../src/session/TimerDataProvider';
import { isRecord } from '../../src/utils/object';
import { openRouteNames } from '../renderScreen';
import { settle, topRouteName } from '../steps';
import { taps } from './moves';
import { inTurn, moveOf, type Road, type Step } from './Road';
import { attempt, pressAny, requestKey, typedTexts, walk } from './walk';

/*
 * A notification about somebody else opens above every step of a road. The agent leaves its page by one of its ways and
 * comes back.
 */

/** No road works for this store, its merchant or its task. */
function stranger() {
  const { merchantId, storeId } = remote.world().store(STORES.noor);
  const task = remote.world().tasks.find((sample) => sample.storeId === storeId);
  if (!task) throw new Error('The store that interrupts has no task');
  return { merchantId, storeId, taskInstanceId: task.taskInstanceId };
}

interface Visit {
  key: string;
  params: object;
  /** What the agent presses there, by its label; without it, or at the end, the back key. */
  presses?: string[];
}

/** Each is made in turn, over the whole road. A page on top takes such a notification itself, so it gets another one. */
function visits(): Visit[] {
  const { merchantId, storeId, taskInstanceId } = stranger();
  const ids = { merchantId, storeId };
  const entityMeta = { ...ids, entityId: `${merchantId}_${storeId}` };
  const store = { key: 'store', params: ids };
  const task = { key: ROUTERS.TaskSteps, params: { taskInstanceId } };
  const list = { key: ROUTERS.TaskList, params: { entityMeta } };
  const menu = { key: ROUTERS.ServiceOptions, params: { merchantData: ids } };
  return [
    store,
    task,
    { ...store, presses: ['PROCEED', 'Close'] },
    { ...task, presses: ['Back'] },
    { ...list, presses: ['Go To\nTask', 'Back'] },
    { ...menu, presses: ['Close'] },
    { key: ROUTERS.TaskSearch, params: {}, presses: ['Check the QR code at the counter'] },
    { ...store, presses: ['VIEW TASKS', 'Back'] },
    { ...menu, presses: ['Back'] },
    list,
  ].filter(({ key }) => topRouteName() !== (key === 'store' ? ROUTERS.StoreDetail : key));
}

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

/** Not "YES": a question of the covered step stays open above these pages. */
const LEAVE = /^(Yes, leave|EXIT)$/i;

/** Past a question of the covered step: it stays above the visit, and its buttons act only on the return. */
const stepBack = () => settle(remote.pressBack);

const openKeys = () => openScreens().map(({ key }) => key);

/** Opens a notification, lets something happen beneath it, and comes back. Gives what its own pages sent and posted. */
async function look({ key, params, presses = [] }: Visit, meanwhile?: () => void): Promise<string[]> {
  const timer = new TimerDataProvider();
  const hadSession = timer.isTimerRunning();
  const [covered, typed] = [openKeys(), typedTexts()];
  const sinceOpening = startTrace();
  await settle(() => remote.push({ key, params }));
  const own = sinceOpening();
  if (meanwhile) await settle(meanwhile);

  // What is open once the agent is back. A success, or an answer that has come meanwhile, then leads on by itself.
  let returned: string[] | undefined;
  const stopWatching = navigationRef.current?.addListener('state', ({ data }) => {
    const keys = data.state?.routes.map((route) => route.key ?? '') ?? [];
    if (covered.includes(keys.at(-1) ?? '')) returned ??= keys;
  });
  for (const way of [...presses.map((label) => taps(label)), stepBack, stepBack, stepBack]) {
    if (returned) break;
    const sinceWay = startTrace();
    await attempt(way);
    if (!returned) await pressAny(LEAVE);
    own.push(...sinceWay().filter((line) => !returned || line.startsWith('SCREEN_EXIT')));
  }
  stopWatching?.();

  const visit = `a look at ${[key, ...presses].join(' > ')}`;
  if (!isDeepStrictEqual(returned, covered))
    throw new Error(`${visit} leaves ${openRouteNames().join(' > ')}`);
  if (isDeepStrictEqual(openKeys(), covered) && typed.some((text) => !typedTexts().includes(text)))
    throw new Error(`${visit} loses what was typed`);
  // The session has ended with the turn to another merchant. Asking for a new passcode would lead off the road.
  if (hadSession && !timer.isTimerRunning()) await settle(() => timer.startTimer());
  return own;
}

/** Agents mostly begin on a task's or a store's page, which notifications name too. */
async function slipPagesBeneath(): Promise<void> {
  const root = navigationRef.current?.getRootState();
  if (!root) throw new Error('Nothing is open');
  const { storeId, merchantId } = remote.world().store(STORES.balaji);
  const task = remote.world().tasks.find((sample) => sample.storeId === storeId);
  const pages = [
    { name: ROUTERS.TaskSteps, params: { taskInstanceId: task?.taskInstanceId } },
    { name: ROUTERS.StoreDetail, params: { merchantInfo: { merchantId, storeId } } },
  ].filter(({ name }) => !openRouteNames().includes(name));
  const routes = [...root.routes.slice(0, 1), ...pages, ...root.routes.slice(1)];
  await settle(() =>
    navigationRef.current?.dispatch(CommonActions.reset({ ...root, routes, index: routes.length - 1 })),
  );
}

/**
 * Walks a road from above a task's and a store's page, and makes each step with `take`. Gives what was sent and posted,
 * with whom it was about.
 */
async function walkFromPages(
  road: Road,
  take: (step: Step, index: number) => Promise<void>,
): Promise<Set<string>> {
  await walk(road, 0);
  const trace = startTrace();
  let standsOnPages = false;
  for (const [index, step] of road.steps.entries()) {
    if (!standsOnPages && openRouteNames().length > 1) {
      await slipPagesBeneath();
      standsOnPages = true;
    }
    await take(step, index);
  }
  return new Set(trace());
}

/** `commits` has, for each step that commits, the request whose answer arrives under a notification. */
export async function interruptEachStep(road: Road, commits: (string | undefined)[]): Promise<string[]> {
  const undisturbed = await walkFromPages(road, async (step) => void (await moveOf(step)()));

  let made = 0;
  const ofLooks: string[] = [];
  const lookOnce = async (meanwhile?: () => void) => {
    const all = visits();
    const visit = all[made++ % all.length];
    if (visit) ofLooks.push(...(await look(visit, meanwhile)));
  };
  const faults: string[] = [];
  const interrupted = await walkFromPages(road, async (step, index) => {
    if (faults.length > 0) return;
    const from = topRouteName();
    const committed = commits[index];
    try {
      await lookOnce();
      await lookOnce();
      if (typeof step === 'function' || !committed) {
        await moveOf(step)();
        return;
      }
      const held = remote.hold(committed);
      await step.press();
      await lookOnce(() => held.answer());
      await inTurn(settle, ...step.aftermath)();
    } catch (error) {
      faults.push(`step ${index} on ${from}: ${String(error).slice(0, 300)}`);
    }
  });
  if (faults.length > 0) return faults;

  const isAboutStranger = (line: string) => Object.values(stranger()).some((id) => line.includes(id));
  return [
    ...[...undisturbed].filter((line) => !interrupted.has(line)).map((line) => `missing: ${line}`),
    ...[...interrupted]
      .filter((line) => isAboutStranger(line) && !ofLooks.includes(line))
      .map((line) => `about the stranger: ${line}`),
  ];
}
