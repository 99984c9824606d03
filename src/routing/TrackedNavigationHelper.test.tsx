import { act, render } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { AppConfig } from '../config/families/general/AppConfig';
import { NavConfig } from '../config/families/navConfig/NavConfig';
import { AppContext } from '../context/AppContext';
import { UserContext } from '../context/UserContext';
import { NavigationBuilder } from '../navigation/NavigationBuilder';
import { navigationRef } from '../navigation/navigationRef';
import { RoutesStackBuilder } from '../navigation/RoutesStack';
import { SceneBuilder } from '../navigation/SceneBuilder';
import { checkUserPermission } from './checkUserPermission';
import { TrackedNavigationHelper } from './TrackedNavigationHelper';
import { userRoleCheck } from './userRoleCheck';

const Plain = () => null;

const start = () => {
  const routes = new RoutesStackBuilder();
  for (const name of ['A', 'B']) {
    routes.addScene(new SceneBuilder(name, Plain).build());
  }
  const group = { addToMainRoute: () => routes.build() };
  render(new NavigationBuilder({ routes: [group], initialScreen: 'A' }).build().initialize());
};

const stack = () => navigationRef.current?.getRootState()?.routes.map(({ name }) => name);
const events = () => remote.events('NAVIGATION_ACTION').map(({ data }) => data);

it('posts an event before each move once the stored flag is known', async () => {
  start();
  await NavConfig.clazz.getInstance().Config.setTo({ enableNavigationActionEvent: true });
  await act(async () => TrackedNavigationHelper.navigate('A'));
  expect(events()).toEqual([]);

  act(() =>
    TrackedNavigationHelper.navigate('B', {}, { workFlow: 'MAPPING', funcName: 'initConsent=>success' }),
  );
  expect(events()).toEqual([
    expect.objectContaining({
      action: 'navigate',
      to: 'B',
      from: 'A',
      funcName: 'initConsent=>success',
      workFlow: 'MAPPING',
      source: '',
      workFlowType: '',
    }),
  ]);

  act(() => TrackedNavigationHelper.navigate('A', {}, {}));
  expect(stack()).toEqual(['A']);
  expect(events()).toHaveLength(1);

  expect(TrackedNavigationHelper.goBack()).toBe(true);
  expect(events()).toHaveLength(1);
  TrackedNavigationHelper.goNavBack();
  expect(events()).toHaveLength(2);
});

it('pushes for a screen and navigates by name for code without one', () => {
  start();
  act(() => {
    TrackedNavigationHelper.routePush({}, 'B');
    TrackedNavigationHelper.routePush({}, 'B');
  });
  expect(stack()).toEqual(['A', 'B', 'B']);
  act(() => {
    TrackedNavigationHelper.routePush(undefined, 'A');
  });
  expect(stack()).toEqual(['A']);
});

it.each([
  ['goToPage', ['A', 'A']],
  ['navigateAndResetStack', ['A']],
  ['jumpTo', ['A']],
] as const)('%s moves as its name says, with the params', (move, routes) => {
  start();
  act(() => {
    TrackedNavigationHelper.navigate('B');
    TrackedNavigationHelper[move]('A', { p: 1 });
  });
  expect(stack()).toEqual(routes);
  expect(navigationRef.current?.getCurrentRoute()?.params).toEqual({ p: 1 });
});

it('asks the agent for their permissions', () => {
  expect(checkUserPermission('edc_access')).toBe(false);
  UserContext.getInstance().setRolePermissions(['edc_access']);
  expect(checkUserPermission('edc_access')).toBe(true);
  expect(checkUserPermission('edc')).toBe(false);
});

it.each([
  ['AGENT', 'AGENT_SUMMARY', true],
  ['TSM', 'AGENT_SUMMARY', false],
  ['TSM', 'NO_SUCH_FEATURE', true],
  ['TSM', 'toString', true],
])('lets %s see %s: %s', (role, feature, allowed) => {
  expect(userRoleCheck(role, feature)).toBe(allowed);
});

it('can keep a feature for a single role', async () => {
  AppContext.getInstance();
  await AppConfig.clazz.getInstance().Config.setTo({ generalConfig: { ROLE_BASED_FEATURE: { QC: 'TSM' } } });
  expect(['TSM', 'AGENT'].map((role) => userRoleCheck(role, 'QC'))).toEqual([true, false]);
});
