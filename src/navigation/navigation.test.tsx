/*
 * Runs the navigation as a whole, from the builders to the drawn screens. `start` registers small
 * screens and renders the container, `openAll` puts more on the stack, and a test then makes its
 * move and reads the result from `navigationRef` or from the screen. That reference and the ready
 * flag are shared by the whole process, so the test of a missing container resets the flag itself.
 */
import { act, render, screen } from '@testing-library/react-native';
import { useEffect } from 'react';
import { Text } from 'react-native';
import { CreateTabsComponent } from './CreateTabsComponent';
import { type NavigationTypes, TabGravity } from './enums';
import { lazyScreen } from './lazyScreen';
import { NavigationBuilder } from './NavigationBuilder';
import {
  getStackLength,
  jump,
  navigate,
  navigateAndReset,
  navigationCanGoBack,
  navigationGoBack,
  pop,
  popAndRefresh,
  popTo,
  popToTop,
  prevScene,
  push,
  pushMultipleScreens,
  refresh,
  replace,
  replaceMultipleScreens,
  setParams,
} from './navigationActions';
import { currentScene, isReadyRef, navigationRef } from './navigationRef';
import { RoutesStackBuilder } from './RoutesStack';
import type { ScreenComponent } from './routeRecords';
import { SceneBuilder } from './SceneBuilder';
import { StackMetaBuilder } from './StackMetaBuilder';
import { TabBuilder } from './TabBuilder';
import { TabStackBuilder } from './TabStackBuilder';
import { UseFocusEffectForComponent } from './UseFocusEffectForComponent';
import { useFocusedEffectWrapper } from './useFocusedEffectWrapper';

const Plain = () => null;

/**
 * Shows one property that can come from the params and one that the navigation gives, so a single
 * text tells whether either was displaced.
 */
const Named = ({ name, route }: { name: string; route: { name: string } }) => (
  <Text>{`${name} on ${route.name}`}</Text>
);

const Modal = () => <Text>above</Text>;

const Bar = ({ title }: { title: string }) => <Text>{`bar ${title}`}</Text>;

/**
 * Passed directly as an effect with no dependencies, it counts how often the screen is mounted,
 * not how often it is drawn.
 */
const mounted = jest.fn();

const Counted = () => {
  useEffect(mounted, []);
  return <Text>beneath</Text>;
};

const heard: string[] = [];

/**
 * Hears focus in both ways: the hook reports gain and loss, while the component for class screens
 * reports gains only.
 */
const Listening = () => {
  useFocusedEffectWrapper(() => {
    heard.push('in');
    return () => heard.push('out');
  });
  return <UseFocusEffectForComponent callback={(told) => heard.push(`class ${told}`)} params="p" />;
};

const TabSet = () =>
  CreateTabsComponent(
    new TabStackBuilder(TabGravity.TOP)
      .addTab(new TabBuilder('First', Plain).addTabDisplayName('One').build())
      .addTab(new TabBuilder('Second', Plain).addTabDisplayName('Two').build())
      .addTabStackMeta({ initialRoute: 'Second', screenOptions: () => ({ isLazy: true }) })
      .build(),
  );

/**
 * The fixed name is there to be overridden by a param, while the fixed `route` must hold against
 * one.
 */
const namedTab = new TabStackBuilder(TabGravity.TOP)
  .addTab(new TabBuilder('Named', Named).addProps({ name: 'nobody', route: { name: 'TabSet' } }).build())
  .build();

const start = (
  scenes: Record<string, ScreenComponent> = {},
  modals: Record<string, ScreenComponent> = {},
) => {
  const routes = new RoutesStackBuilder();
  // The given scenes come last, so a test can put its own component in place of a standard one,
  // even of the initial `A`.
  const all = { A: Plain, B: Plain, C: Plain, D: Plain, X: Plain, TabSet, ...scenes };
  for (const [key, component] of Object.entries(all)) {
    routes.addScene(new SceneBuilder(key, component).addHideNavNar(true).build());
  }
  for (const [key, component] of Object.entries(modals)) {
    routes.addModal(new SceneBuilder(key, component).addHideNavNar(true).build());
  }
  // A group needs no more than this one method, so a plain object will do.
  const group = { addToMainRoute: () => routes.build() };
  const navigation = new NavigationBuilder({ routes: [group], initialScreen: 'A' }).setConfig({}).build();
  return render(navigation.initialize());
};

const stack = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
const params = () => navigationRef.current?.getCurrentRoute()?.params;

/**
 * Each screen gets its own name as a param, so a test can tell whether old params were kept,
 * merged or replaced. All pushes run in one `act`, so each must build on the one before it without
 * a render between them.
 */
const openAll = (...names: string[]) =>
  act(() => {
    for (const name of names) {
      push(name, { from: name });
    }
  });

const p = { p: 1 };

describe('moves on the stack', () => {
  // Each row gives the screens opened above `A`, the move, the names left on the stack and the
  // params of the focused route. For example, from A, B, C a `navigate` to B leaves A, B with just
  // `p`, while the merging form keeps `from` as well. `replaceMultipleScreens` takes two screens
  // away by default, so A, B, C, D becomes A, B, X; asked for five of two, it takes both and
  // leaves X alone.
  it.each<[string, string[], () => void, string[], object | undefined]>([
    ['navigate opens a new route', ['B'], () => navigate('C', p), ['A', 'B', 'C'], p],
    ['navigate returns to an open route', ['B', 'C'], () => navigate('B', p), ['A', 'B'], p],
    ['navigate merges when asked', ['B', 'C'], () => navigate('B', p, true), ['A', 'B'], { from: 'B', ...p }],
    ['push repeats a name', ['B', 'C'], () => push('B', p), ['A', 'B', 'C', 'B'], p],
    ['replace', ['B', 'C'], () => replace('X', p), ['A', 'B', 'X'], p],
    ['pop', ['B', 'C'], pop, ['A', 'B'], { from: 'B' }],
    ['popToTop', ['B', 'C'], popToTop, ['A'], undefined],
    ['popTo tells the screen to merge', ['B', 'C'], () => popTo('B', p), ['A', 'B'], { ...p, merge: true }],
    ['popAndRefresh', ['B', 'C'], () => popAndRefresh(p), ['A', 'B'], { ...p, merge: true }],
    ['popAndRefresh without a way back', [], () => popAndRefresh(p), ['A'], undefined],
    ['navigateAndReset', ['B', 'C'], () => navigateAndReset('X', p), ['X'], p],
    ['replaceMultipleScreens', ['B', 'C', 'D'], () => replaceMultipleScreens('X', p), ['A', 'B', 'X'], p],
    [
      'replaceMultipleScreens of more than there are',
      ['B'],
      () => replaceMultipleScreens('X', p, 5),
      ['X'],
      p,
    ],
    ['pushMultipleScreens', ['B'], () => pushMultipleScreens({ name: 'X', params: p }), ['A', 'B', 'X'], p],
    ['setParams merges', ['B'], () => setParams(p), ['A', 'B'], { from: 'B', ...p }],
    ['refresh merges', ['B'], () => refresh(p), ['A', 'B'], { from: 'B', ...p }],
    ['goBack', ['B', 'C'], navigationGoBack, ['A', 'B'], { from: 'B' }],
    ['goBack on the last route', [], navigationGoBack, ['A'], undefined],
  ])('%s', (_, open, move, routes, focusedParams) => {
    start();
    openAll(...open);
    act(move);
    expect(stack()).toEqual(routes);
    expect(params()).toEqual(focusedParams);
  });

  it('leaves the stack alone for a name without a screen', () => {
    start();
    openAll('B');
    act(() => {
      navigate('DevSettings');
      push('DevSettings');
      replace('DevSettings');
      navigateAndReset('DevSettings');
      pushMultipleScreens({ name: 'DevSettings' });
      // React Navigation's own `navigate` also accepts an object with a name. `C` is a registered
      // screen, so this one would open if the value were passed on unchecked.
      for (const name of [undefined, 5, { name: 'C' }]) {
        navigate(name as unknown as string);
      }
    });
    expect(stack()).toEqual(['A', 'B']);
  });

  it('builds each reset on the moves before it, and keeps the other routes', () => {
    start();
    openAll('B');
    const kept = navigationRef.current?.getRootState()?.routes.slice(0, 2);
    // One `act` holds all three moves: A, B, C, then A, B, X, then A, B, X, D. A move that started
    // from the last drawn state would lose the work of the one before it.
    act(() => {
      push('C');
      replaceMultipleScreens('X', p, 1);
      pushMultipleScreens({ name: 'D' });
    });
    expect(stack()).toEqual(['A', 'B', 'X', 'D']);
    // Whole routes are compared, so the untouched ones must keep their keys too; a new key would
    // mount the screen again.
    expect(navigationRef.current?.getRootState()?.routes.slice(0, 2)).toEqual(kept);
  });

  it('refreshes the route with the given key', () => {
    start();
    openAll('B', 'C');
    // The key belongs to B, which lies beneath C, so the refresh must reach a route that isn't
    // focused.
    const source = navigationRef.current?.getRootState()?.routes[1]?.key;
    act(() => refresh(p, source));
    expect(navigationRef.current?.getRootState()?.routes[1]?.params).toEqual({ from: 'B', ...p });
  });

  it('tells where it is', () => {
    start();
    expect([navigationCanGoBack(), getStackLength(), currentScene(), prevScene()]).toEqual([
      false,
      1,
      'A',
      undefined,
    ]);
    openAll('B');
    expect([navigationCanGoBack(), getStackLength(), currentScene(), prevScene()]).toEqual([
      true,
      2,
      'B',
      'A',
    ]);
  });
});

it('does nothing before the container is there, and waits for its ready report', () => {
  // Earlier tests have left the flag on, so it is turned off to stand for a start of the app.
  isReadyRef.current = false;
  expect([currentScene(), prevScene(), navigationCanGoBack()]).toEqual([undefined, undefined, false]);
  // Both moves are dropped, not kept for later: the stack holds only `A` once the container is
  // there.
  navigate('B');
  push('B');
  start();
  expect(stack()).toEqual(['A']);
  expect(isReadyRef.current).toBe(true);
});

it('refuses a kind of navigation that does not exist', () => {
  const builder = new NavigationBuilder({ routes: [], initialScreen: 'A' });
  // The cast gets a value past the compiler that the enum doesn't have, so the check at run time
  // is what answers.
  expect(() => builder.setPlugin('other' as NavigationTypes).build()).toThrow(
    'Please implment Actions Interface for your library',
  );
});

describe('tab sets', () => {
  it('opens on its first tab, is switched by key and left by one step back', () => {
    start();
    openAll('TabSet');
    expect(currentScene()).toBe('Second');
    // The previous scene is the screen beneath the whole tab set, not another tab.
    expect(prevScene()).toBe('A');
    // A tab's title may be drawn more than once, so the test doesn't insist on a single match.
    expect(screen.getAllByText('One')[0]).toBeTruthy();
    act(() => jump('First'));
    expect(currentScene()).toBe('First');
    // Two switches lie behind by now, yet one step back leaves the tab set: changing tabs adds
    // nothing to the way back.
    act(() => jump('Second'));
    act(navigationGoBack);
    expect(stack()).toEqual(['A']);
  });

  // A tab is focused when each move is made, yet the move must act on the stack around the tabs.
  // So `replaceMultipleScreens` removes the tab set and `A` as its two screens, and leaves X.
  it.each<[string, () => void, string[]]>([
    ['push', () => push('X'), ['A', 'TabSet', 'X']],
    ['replace', () => replace('X'), ['A', 'X']],
    ['navigate', () => navigate('A'), ['A']],
    ['pop', pop, ['A']],
    ['popAndRefresh', popAndRefresh, ['A']],
    ['replaceMultipleScreens', () => replaceMultipleScreens('X'), ['X']],
    ['pushMultipleScreens', () => pushMultipleScreens({ name: 'X' }), ['A', 'TabSet', 'X']],
    ['navigateAndReset', () => navigateAndReset('X'), ['X']],
  ])('do not stand in the way of %s', (_, move, routes) => {
    start();
    openAll('TabSet');
    act(move);
    expect(stack()).toEqual(routes);
  });

  it('hand params to a tab, save those that the navigation gives', () => {
    start({ TabSet: () => CreateTabsComponent(namedTab) });
    openAll('TabSet');
    // The param `name` beats the fixed one. The params `route` and `navigation` must not get
    // through: a text in place of the route has no name to show.
    act(() => jump('Named', { name: 'Asha', route: 'no', navigation: 'no' }));
    expect(screen.getByText('Asha on TabSet')).toBeTruthy();
  });

  // React Navigation reads `screen`, `params` and `state` from a screen's params as instructions
  // for a navigator nested in it. Here they must count as plain data, even when they are
  // malformed.
  it('takes no orders from the params of the screen around it', () => {
    start();
    // Taken as an instruction, this would open the first tab instead of the initial one.
    act(() => push('TabSet', { screen: 'First', params: 5 }));
    expect(currentScene()).toBe('Second');
    act(() => setParams({ state: { routes: [null] } }));
    act(() => navigate('TabSet', { state: { routes: [null] } }));
    expect(currentScene()).toBe('Second');
  });

  it('stands on the first tab when the first one to show is unknown, also below the screen', () => {
    // The meta names no initial route here, so the first tab has to be chosen without it.
    const below = new TabStackBuilder(TabGravity.BOTTOM)
      .addTab(new TabBuilder('First', Plain).build())
      .addTab(new TabBuilder('Second', Plain).build())
      .addRootScene('TabSet')
      .addTabStackMeta({ screenOptions: () => ({ isLazy: true }) })
      .build();
    start({ TabSet: () => CreateTabsComponent(below) });
    openAll('TabSet');
    expect(currentScene()).toBe('First');
  });

  it('draws nothing without tabs', () => {
    // Called as a plain function, without a container: the result is null before anything is
    // drawn.
    expect(CreateTabsComponent(new TabStackBuilder(TabGravity.TOP).build())).toBeNull();
  });
});

describe('screens', () => {
  it('get the params as properties, save those that React would take for itself', () => {
    start({ Shown: lazyScreen(() => Named) });
    // React treats `key` and `ref` as its own, and `route` is given by the navigation, so of these
    // four only `name` may arrive as a param.
    act(() => push('Shown', { name: 'Asha', key: 'k', ref: 'r', route: 'no' }));
    expect(screen.getByText('Asha on Shown')).toBeTruthy();
  });

  it('keep their state when the navigation is drawn again, and stay visible under a modal', () => {
    start({ A: Counted }, { Modal });
    act(() => navigate('Modal'));
    expect(screen.getByText('above')).toBeTruthy();
    // The covered screen is hidden from ordinary queries, so the search has to include hidden
    // elements. It must still be mounted.
    expect(screen.getByText('beneath', { includeHiddenElements: true })).toBeTruthy();
    act(pop);
    // One mount in all: had the wrapper been made anew on a later render, React would have seen
    // another component type and thrown the screen's state away.
    expect(mounted).toHaveBeenCalledTimes(1);
  });

  it('of a stack group open like all others', () => {
    const grouped = new RoutesStackBuilder()
      .addStackMeta(new StackMetaBuilder('Group').build())
      .addScene(new SceneBuilder('Grouped', Plain).build())
      .build();
    const routes = new RoutesStackBuilder().addScene(new SceneBuilder('A', Plain).build()).addStack(grouped);
    const group = { addToMainRoute: () => routes.build() };
    render(new NavigationBuilder({ routes: [group], initialScreen: 'A' }).build().initialize());
    openAll('Grouped');
    // The group adds no level of its own; its scene stands on the root stack beside `A`.
    expect(stack()).toEqual(['A', 'Grouped']);
  });

  it('show a header only where one is named', () => {
    // Both calls are needed: the bar appears only if hiding is explicitly off and a bar is given.
    const scene = new SceneBuilder('Barred', Plain).addHideNavNar(false).addNavNar(Bar).build();
    const group = { addToMainRoute: () => new RoutesStackBuilder().addScene(scene).build() };
    const navigation = new NavigationBuilder({ routes: [group], initialScreen: 'Barred' }).build();
    render(navigation.initialize());
    // The bar gets the route's params as properties just as a screen does, so a changed title
    // reaches it.
    act(() => setParams({ title: 'tasks' }));
    expect(screen.getByText('bar tasks')).toBeTruthy();
  });

  it('hear when their focus comes and goes', () => {
    start({ Listening });
    openAll('Listening');
    openAll('B');
    act(pop);
    // The entries of the two listeners are filtered apart, so the test doesn't depend on which of
    // them hears first.
    expect(heard.filter((entry) => entry !== 'class p')).toEqual(['in', 'out', 'in']);
    expect(heard.filter((entry) => entry === 'class p')).toHaveLength(2);
  });
});
