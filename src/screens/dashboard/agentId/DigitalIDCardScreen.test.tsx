/*
 * Renders the ID card screen over a stubbed server and checks what it shows for different
 * employment types, when it blocks screenshots and where a failed load leads. Each test arranges
 * the server's answer before it opens the screen, since the request goes out on mount. The routes
 * placed beneath the card let the tests see where it returns to.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { topRoute } from '../../../../test/steps';
import { UserConfig } from '../../../config/families/UserConfig';
import { DigitalIDCardScreen } from './DigitalIDCardScreen';

const CARD = 'GET apis/sarnet/v1/profile/idcard/:id';
/**
 * Holds neither an employment type nor a photo address; a test adds the type it needs.
 */
const details = {
  agentName: 'Asha Nair',
  role: 'FSE',
  organization: 'Partner Ltd',
  validTill: '31 Dec 2030',
};
/**
 * TaskList is both the named parent and the route directly beneath, so a return lands on a screen
 * that is already open.
 */
const open = () =>
  renderScreen({
    route: 'DigitalIDCardScreen',
    screen: DigitalIDCardScreen,
    params: { agentId: 'AG1', parentScreen: 'TaskList' },
    beneath: ['ZubDashboard', 'TaskList'],
  });

// Columns: employment type, expected role text, organization line shown, conditions shown. For
// PAY_PER_PERFORMANCE the server's FSE gives way to Freelance Partner, because a role text from
// the settings wins over the role in the answer.
test.each<[string | undefined, string, boolean, boolean]>([
  ['FTE', 'FSE', true, false],
  ['FTC', 'FSE', false, true],
  ['PAY_PER_PERFORMANCE', 'Freelance Partner', false, true],
  [undefined, 'FSE', false, false],
])('the card of an agent of type %s', async (employmentType, role, hasOrganization, hasCondition) => {
  remote.answer(CARD, { success: true, data: { ...details, employmentType } });
  await open();
  screen.getByText(role);
  screen.getByText('Valid for the date :  31 Dec 2030');
  expect(screen.queryByText('Organization  : Partner Ltd') !== null).toBe(hasOrganization);
  expect(screen.queryByText(/This digital ID is issued/) !== null).toBe(hasCondition);
});

test('settings without employment types leave the card its own texts', async () => {
  const { Config } = UserConfig.clazz.getInstance();
  // Replaces the settings before the screen opens, so the lookup by employment type finds nothing
  // and the role falls back to the answer's FSE.
  await Config.setTo({ other: true });
  remote.answer(CARD, { success: true, data: { ...details, employmentType: 'PAY_PER_PERFORMANCE' } });
  await open();
  screen.getByText('Digital ID card');
  screen.getByText('FSE');
});

test('screenshots are blocked for as long as the card shows', async () => {
  remote.answer(CARD, { success: true, data: details });
  await open();
  expect(remote.calls('SECURITY.preventScreenshot')).toEqual([[true]]);
  await act(async () => remote.pressBack());
  expect(remote.calls('SECURITY.preventScreenshot')).toEqual([[true], [false]]);
});

test('a card that cannot be loaded leads back, and tells the screen there to read anew', async () => {
  remote.fail(CARD, 400, 'X', 'This agent has left');
  await open();
  expect(remote.toasts()).toEqual(['This agent has left']);
  // The nesting has two sources: useParentReturn wraps the refresh value in isRefresh, and this
  // screen's refresh value is itself { isRefresh: true }.
  expect(topRoute()).toEqual({ name: 'TaskList', params: { isRefresh: { isRefresh: true } } });
});

test('a failure that comes after the agent has left opens nothing', async () => {
  const held = remote.hold(CARD);
  await open();
  // The first press leaves the card for TaskList, the second leaves TaskList for ZubDashboard. The
  // late failure must not bring TaskList back.
  await act(async () => remote.pressBack());
  await act(async () => remote.pressBack());
  await act(async () => held.answer({ success: false }));
  expect(openRouteNames()).toEqual(['ZubDashboard']);
});
