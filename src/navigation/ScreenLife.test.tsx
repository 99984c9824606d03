/*
 * Checks what a ScreenLife reports while screens open, cover each other and close, and what
 * becomes of its requests, waiting steps and timers. A probe component puts the life of its screen
 * into a shared set, which is emptied before each test. The set keeps the order in which the lives
 * were first added, and the assertions rely on that order.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderScreen } from '../../test/renderScreen';
import { letTimePass } from '../../test/steps';
import { CreateTopTabBarNavigation } from './CreateTabsComponent';
import { navigate, pop, push } from './navigationActions';
import { navigationRef } from './navigationRef';
import type { ScreenLife } from './ScreenLife';
import { useScreenLife } from './useScreenLife';

/**
 * A set, because the probe adds its life on every render and the same life must not count twice.
 */
const lives = new Set<ScreenLife>();
const Probe = () => {
  lives.add(useScreenLife());
  return null;
};
/**
 * Gives one word per life. Being on top is asked first, since a life on top is also open.
 */
const standing = () =>
  [...lives].map(({ isOpen, isOnTop }) => (isOnTop ? 'top' : isOpen ? 'open' : 'closed'));
const rootKeys = () => navigationRef.current?.getRootState()?.routes.map(({ key }) => key);
/**
 * The async callback makes act() flush the renders and effects of the step before the test goes
 * on.
 */
const move = (step: () => void) => act(async () => step());
const open = async () => {
  await renderScreen({ route: 'Shop', screen: Probe, beneath: ['Home'] });
  return [...lives][0] as ScreenLife;
};

beforeEach(() => lives.clear());
// Done here rather than at the end of the timer test, so that real timers return even if that test
// fails.
afterEach(() => jest.useRealTimers());

test('a route that is open twice has two lives, and each knows of a step before it is drawn', async () => {
  await open();
  await move(() => push('Shop'));
  expect(standing()).toEqual(['open', 'top']);
  // slice(1) leaves out Home at the bottom, which draws no probe.
  expect([...lives].map(({ key }) => key)).toEqual(rootKeys()?.slice(1));
  // The expectation runs inside the step, before React draws the result: the answers come from the
  // navigation state, not from what is mounted.
  await move(() => {
    pop();
    expect(standing()).toEqual(['top', 'closed']);
  });
});

test('tabs have the key of the screen around them, and only the chosen one is on top', async () => {
  const tabs = ['Open', 'Done'].map((key) => ({ key, component: Probe }));
  await renderScreen({ route: 'Tasks', screen: () => CreateTopTabBarNavigation(tabs), beneath: ['Home'] });
  // Until it knows its width, the tab view draws the chosen tab alone.
  for (const view of screen.UNSAFE_root.findAllByType('View')) {
    if (view.props.onLayout)
      fireEvent(view, 'layout', { nativeEvent: { layout: { width: 360, height: 800 } } });
  }
  await move(() => navigate('Done'));
  expect(standing()).toEqual(['open', 'top']);
  // Index 1 is the Tasks route above Home; both tabs carry its key.
  expect([...lives].map(({ key }) => key)).toEqual([rootKeys()?.[1], rootKeys()?.[1]]);
  await move(() => push('Home'));
  expect(standing()).toEqual(['open', 'open']);
});

test('only the newest request of a topic counts, and none once the screen has closed', async () => {
  const life = await open();
  const requests = [life.newest('city'), life.newest('bank'), life.newest('city')];
  // The second 'city' request outdates the first, while 'bank' is a topic of its own and still
  // counts.
  expect(requests.map((counts) => counts())).toEqual([false, true, true]);
  await move(pop);
  expect(requests.map((counts) => counts())).toEqual([false, false, false]);
});

test('a step waits under another screen, runs once, and is dropped with its screen', async () => {
  const life = await open();
  const [step, dropped] = [jest.fn(), jest.fn()];
  await move(() => push('Shop'));
  life.whenOnTop(step);
  expect(step).not.toHaveBeenCalled();
  await move(pop);
  // Covers and uncovers the screen a second time: the step must not run again on the second focus.
  await move(() => push('Shop'));
  await move(pop);
  expect(step).toHaveBeenCalledTimes(1);
  await move(() => push('Shop'));
  life.whenOnTop(dropped);
  // Home lies beneath both Shop screens, so going there closes them and drops the waiting step.
  await move(() => navigate('Home'));
  expect(dropped).not.toHaveBeenCalled();
});

test('timers end with the screen, and none starts after it', async () => {
  const life = await open();
  jest.useFakeTimers();
  const heard: unknown[] = [];
  const hear = (what: unknown) => void heard.push(what);
  const type = life.debounce(50, hear);
  type('p');
  type('pune');
  // The call at the end uses the returned cancel at once, so this step is never heard.
  life.after(60, () => hear('cancelled'))();
  life.every(100, () => hear('tick'));
  life.after(500, () => hear('too late'));
  life.onEnd(() => hear('end'));
  void life.wait(120).then(hear);
  void life.wait(500).then(hear);
  // By 150 ms the debounce has fired at 50, the interval at 100 and the first wait at 120. The pop
  // then runs the endings in the order they were added: 'end', then false from the second wait.
  await letTimePass(150);
  await move(pop);
  life.after(10, () => hear('after the end'));
  await letTimePass(1000);
  expect(heard).toEqual(['pune', 'tick', true, 'end', false]);
  // No time has to pass: on a life that has ended, the wait is released at once, which clears its
  // timer and resolves false.
  expect(await life.wait(10)).toBe(false);
});
