/*
 * Presses the app's doors one after another and collects what is wrong behind them: no visible
 * change, a crash, an error page, a lasting spinner or no way back to the dashboard.
 * `faultsBehind` does this for one door, comparing `whatShows()` before and after the press and
 * then going back step by step. Dashboard and drawer doors are read from the screen itself, those
 * of tasks from the sample data. Faults are gathered as sentences, so one run names all the broken
 * doors of a screen.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { flowTasks } from '../../dev/backend/world/flowTasks';
import { TASK_KINDS } from '../../dev/backend/world/taskKinds';
import { remote } from '../../dev/host/remoteControl';
import { opens, scans, taps } from '../../test/badDays/moves';
import type { Move, Road } from '../../test/badDays/Road';
import { hasSpinner, pressAny, walk } from '../../test/badDays/walk';
import { openRouteNames } from '../../test/renderScreen';
import { pressBack, settle, topRouteName } from '../../test/steps';
import { webPage } from '../../test/webPage';
import { ROUTERS } from '../constants/ROUTERS';
import { ErrorBoundary } from '../uikit/status/ErrorBoundary';
import { readText } from '../utils/read';

type Element = ReturnType<typeof screen.getByText>;

jest.setTimeout(180_000);

const JOURNEYS = 'Device journeys in place of the older flows';
/** It takes a press only while a photo is wanted. */
const APPROVED_PHOTO = 'Your ID photo';
const MOST_STEPS_BACK = 8;

/**
 * Spying on the prototype catches the errors of every boundary in the tree, and the boundary still
 * does its own work.
 */
const caught = jest.spyOn(ErrorBoundary.prototype, 'componentDidCatch');

beforeEach(() => jest.useFakeTimers());

const start = (road: Partial<Road>) => walk({ steps: [], success: '', ...road }, 0);

const partsOf = (element: Element, type: string): Element[] =>
  element.findAll((part: Element) => String(part.type) === type);

/**
 * Falls back from the label to the last text inside the button. A button with neither has no name,
 * which gives `undefined`.
 */
const nameOf = (button: Element): string =>
  button.props.accessibilityLabel ??
  button.props['aria-label'] ??
  partsOf(button, 'Text').at(-1)?.props.children;

/** Those of the screen on top; much faster than a query by role on a tree of this size. */
const buttons = (part: Element = screen.UNSAFE_root): Element[] => {
  // Leaves out the whole subtree of a hidden part, which is how covered screens are skipped.
  if (part.props['aria-hidden'] === true) return [];
  // A component and the host element it renders can both carry the role. Counting host elements
  // alone, whose type is a string, keeps one button from being listed twice. The search also stops
  // here, so a button inside a button isn't listed.
  if (typeof part.type === 'string' && (part.props.role ?? part.props.accessibilityRole) === 'button')
    return [part];
  return part.children.flatMap((child: Element | string) =>
    typeof child === 'string' ? [] : buttons(child),
  );
};

const presses =
  (name: string): Move =>
  () =>
    settle(() => fireEvent.press(buttons().findLast((button) => nameOf(button) === name) as Element));

/** Some doors open a sheet in place, or something of the phone's. */
const whatShows = () =>
  JSON.stringify([
    openRouteNames(),
    buttons().map(nameOf).sort(),
    remote.openedUrls(),
    remote.sharedTexts(),
    remote.toasts(),
  ]);

/** Goes through a door and back to the dashboard, and says what was wrong on the way. */
async function faultsBehind(door: Move, before = whatShows()): Promise<string[]> {
  // `before` has already been read by now, as a default argument is worked out on entry. Clearing
  // the spy keeps a crash behind an earlier door from being counted for this one.
  caught.mockClear();
  await door();
  await settle();
  // A web page has to be told that it has loaded, or its spinner would be taken for a fault.
  if (partsOf(screen.UNSAFE_root, 'RNCWebView').length > 0) await webPage.load();
  const faults = [
    whatShows() === before && 'leads nowhere',
    caught.mock.calls.length > 0 && 'crashes',
    topRouteName() === ROUTERS.ErrorModal && 'shows an error',
    hasSpinner() && `keeps a spinner on ${topRouteName()}`,
  ];
  // Stops as soon as one route is left, or after eight steps, so a screen that can't be left is
  // reported and doesn't hang the test.
  for (let step = 0; step < MOST_STEPS_BACK && openRouteNames().length > 1; step += 1) {
    await pressBack();
    // Going back may ask a question first; answering it counts as part of the same step.
    await pressAny(/^(EXIT|YES)$/);
  }
  const end = openRouteNames().join(' > ');
  return [...faults, end !== ROUTERS.ZubDashboard && `ends on ${end}`].filter((fault) => fault !== false);
}

describe.each([
  ['an agent', undefined],
  ['a manager', 'Manager'],
] as const)('for %s there is a working screen, and a way back, behind', (_who, as) => {
  it.each<[string, Move[], string]>([
    ['each tile and button of the dashboard', [], 'Onboard Merchant'],
    ['each item of the drawer', [presses('Menu')], 'My Team'],
  ])('%s', async (_doors, leadIn, oneOfThem) => {
    await start({ as });
    // The dashboard's buttons stay in the tree when the drawer opens. They are noted first and
    // taken out by identity, so only the drawer's own remain.
    const covered = leadIn.length > 0 ? buttons() : [];
    for (const move of leadIn) await move();
    const names = buttons()
      .filter((button) => !covered.includes(button))
      .map(nameOf)
      .filter((name) => name !== APPROVED_PHOTO);
    // Guards against an empty list of names, with which the loop would find no faults at all.
    expect(names).toContain(oneOfThem);
    const atTheDoors = whatShows();
    const faults: string[] = [];
    for (const name of names) {
      // A sheet or the drawer may still lie over the dashboard.
      if (whatShows() !== atTheDoors) await start({ as, leadIn });
      // The name goes in front, so a fault reads for example "Menu leads nowhere".
      faults.push(...(await faultsBehind(presses(name))).map((fault) => `${name} ${fault}`));
    }
    expect(faults).toEqual([]);
  });
});

describe.each([
  ['older flows', []],
  ['device journeys', [JOURNEYS]],
])('with the %s there is a working screen, and a way back, behind', (_flows, switches) => {
  // Built while the tests are being collected, before an app or a backend world has started, and
  // therefore from the sample definitions and not from `remote.world()`.
  const taskSteps = [...TASK_KINDS, ...flowTasks()].flatMap(({ description, steps }) =>
    steps
      .filter(({ action }) => action?.id === 'SCREEN_NAV')
      .map(({ title, action }) => [readText(action, 'meta.buttonText'), description, title] as const),
  );

  it.each(taskSteps)('%s in the task "%s"', async (button, description, title) => {
    // Runs when the screen is opened, by which time the world exists. It gives the sample task to
    // the first of the people and marks it as assigned, so that its steps can be worked on.
    const task = () => {
      const { tasks, people } = remote.world();
      const sample = tasks.find((other) => other.description === description);
      Object.assign(sample ?? {}, { status: 'BOUNDED_ASSIGNED', holderId: people[0]?.userId });
      return { taskInstanceId: sample?.taskInstanceId };
    };
    await start({ switches, leadIn: [opens(ROUTERS.TaskSteps, task)] });
    // A step may be folded up; pressing its title then brings out the button.
    if (!screen.queryByText(button)) await taps(new RegExp(title))();
    expect(await faultsBehind(taps(button))).toEqual([]);
  });

  it.each([ROUTERS.SbReversePickup, ROUTERS.SbSimReplacement, ROUTERS.SbReplacement])(
    'the chat bot’s hand-over to %s',
    async (screenName) => {
      await start({
        switches,
        leadIn: [
          taps('Tonquil', 'Service', 'SCAN QR'),
          scans('Speaker in a store, top'),
          taps('Troubleshoot'),
        ],
      });
      await webPage.load();
      // Speaks as the chat page would, with a message that names the screen to open, so the
      // hand-over goes through the web view's own channel.
      const handOver = () => webPage.say(JSON.stringify({ eventName: 'RN_FAQ_DEEPLINK', screenName }));
      expect(await faultsBehind(handOver)).toEqual([]);
    },
  );
});
