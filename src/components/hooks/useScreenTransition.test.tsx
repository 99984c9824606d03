/*
 * Checks which analytics events screens post as focus moves, using a real stack of three routes.
 * The test opens List and then Detail, goes back once, and reads the posted events separately by
 * flowId.
 */
import { act, render } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { NavigationBuilder } from '../../navigation/NavigationBuilder';
import { push } from '../../navigation/navigationActions';
import { RoutesStackBuilder } from '../../navigation/RoutesStack';
import { SceneBuilder } from '../../navigation/SceneBuilder';
import { useBackHandler } from './useBackHandler';
import { useScreenTransition } from './useScreenTransition';

const Start = () => null;

const List = () => {
  useScreenTransition({ flowId: 'list' });
  return null;
};

const Detail = () => {
  // Without a handler of its own, the hook makes the back key leave this screen.
  useBackHandler();
  // The screenName given here replaces the current route's name in the event.
  useScreenTransition({ flowId: 'detail', screenName: 'own name' });
  return null;
};

const transitionsOf = (flow: string) =>
  remote
    .events()
    .map(({ name, data }) => ({ name, ...(data as { flowId: string; screenName: string }) }))
    .filter(({ flowId }) => flowId === flow)
    .map(({ name, screenName }) => [name, screenName]);

test('each gain and loss of focus posts an event, and the back key goes back one screen', () => {
  const routes = new RoutesStackBuilder();
  for (const [name, screen] of Object.entries({ Start, List, Detail })) {
    routes.addScene(new SceneBuilder(name, screen).addHideNavNar(true).build());
  }
  const group = { addToMainRoute: () => routes.build() };
  render(
    new NavigationBuilder({ routes: [group], initialScreen: 'Start' }).setConfig({}).build().initialize(),
  );
  // Separate act calls let the effects of one move run before the next begins.
  act(() => push('List'));
  act(() => push('Detail'));
  act(() => remote.pressBack());

  // The exit carries 'Detail' because the route's name is read when the event is posted, and by
  // then Detail is the current one.
  expect(transitionsOf('list')).toEqual([
    ['SCREEN_ENTER', 'List'],
    ['SCREEN_EXIT', 'Detail'],
    ['SCREEN_ENTER', 'List'],
  ]);
  // A fixed name is the same on entering and leaving, whichever route is current.
  expect(transitionsOf('detail')).toEqual([
    ['SCREEN_ENTER', 'own name'],
    ['SCREEN_EXIT', 'own name'],
  ]);
});
