/*
 * Checks when the NOC alert holds an agent and when it lets them go. The tests combine three
 * sources: the record stored on the phone, the server's status and the outcome of the form.
 * Whether the agent is held is read from the alert's button on the screen, and the number of
 * status requests tells whether the stored record was enough. Later tests hold answers back to see
 * what a late one does.
 */
import { act, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { renderScreen } from '../../../../test/renderScreen';
import { press, topRoute, topRouteName } from '../../../../test/steps';
import { UserContext } from '../../../context/UserContext';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { Noc } from './Noc';

const STATUS = 'GET apis/sarnet/v1/user/noc/status';
const FORM = 'POST apis/holvern/v2/formConfigAndFeedback';
/**
 * Taken once for the file, so that the records written and the records expected share the same
 * day.
 */
const today = new Date();
const [date, month, year] = [today.getDate(), today.getMonth(), today.getFullYear()];

/**
 * User and permission must be set before rendering, since the button and the first nudge both look
 * at them at once. The extra fields let a test add a status.
 */
const open = async (user: object = {}) => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1', ...user });
  UserContext.getInstance().setRolePermissions(['noc_access']);
  await renderScreen(<Noc />);
};
const isHeld = () => screen.queryByText('Fill NOC Form') !== null;
const stored = () => JSON.parse(remote.stored('NOC_STATUS') ?? 'null');

// The last value tells whether the record spares the request. The first record has no agentId and
// still counts, because a missing one is taken as the present agent; AG0 is a different agent and
// does not.
test.each<[string, object, boolean]>([
  ['of today', { nocStatus: true, date, month, year }, true],
  ['of the same day a month ago', { nocStatus: true, date, month: (month + 11) % 12, year }, false],
  ['of the same day a year ago', { nocStatus: true, date, month, year: year - 1 }, false],
  ['of the agent before', { nocStatus: true, date, month, year, agentId: 'AG0' }, false],
  ['from before months were kept', { nocStatus: true, date }, false],
  ['that says no', { nocStatus: false, date, month, year }, false],
])('a record %s', async (_case, record, suffices) => {
  remote.store('NOC_STATUS', JSON.stringify(record));
  remote.answer(STATUS, { success: true, data: { nocStatus: false } });
  await open();
  expect(remote.requests(STATUS)).toHaveLength(suffices ? 0 : 1);
  expect(isHeld()).toBe(!suffices);
});

// The last value tells whether the agent is held. Failure and refusal both count as a missing
// form, but an ended session is dealt with on the way and gives no answer to act upon.
test.each<[string, () => void, boolean]>([
  [
    'the server knows the form',
    () => remote.answer(STATUS, { success: true, data: { nocStatus: true } }),
    false,
  ],
  ['the server fails', () => remote.failEmpty(STATUS), true],
  ['the server refuses', () => remote.answer(STATUS, { success: false }), true],
  [
    "the merchant's session has ended, which is told elsewhere",
    () => remote.fail(STATUS, 400, 'SMS_VERIFICATION_EXPIRED'),
    false,
  ],
])('%s', async (_case, arrange, expected) => {
  arrange();
  await open();
  expect(isHeld()).toBe(expected);
});

test('a form that the server knows is not asked for again on the same day', async () => {
  remote.answer(STATUS, { success: true, data: { nocStatus: true } });
  await open();
  // The first opening stored the server's yes, and the second finds it on the phone.
  await open();
  expect(remote.requests(STATUS)).toHaveLength(1);
});

test('an agent whose onboarding has just begun is not held', async () => {
  remote.answer(STATUS, { success: true, data: { nocStatus: false } });
  await open({ status: 'ONBOARDING_INITIATED' });
  expect(isHeld()).toBe(false);
  // The button is still there, as it depends on the permission alone and not on the onboarding
  // status.
  screen.getByText('NOC');
});

test('quick returns to the screen bring one alert, not one each', async () => {
  const status = remote.hold(STATUS);
  await open();
  await act(async () => NavigationHelper.push('TaskList'));
  await act(async () => NavigationHelper.goBack());
  await act(async () => status.answer({ success: true, data: { nocStatus: false } }));
  // The first opening and the return each ask the server, as no answer had been stored yet. The
  // alert already open keeps a second one from being shown.
  expect(remote.requests(STATUS)).toHaveLength(2);
  expect(remote.events('NOC_BLOCKER_SHOWN')).toHaveLength(1);
});

test('without a page for the form none opens', async () => {
  remote.answer(STATUS, { success: true, data: { nocStatus: false } });
  remote.failEmpty(FORM);
  await open();
  await press('Fill NOC Form');
  expect(topRouteName()).toBe('TestedScreen');
  // The agent is told by one toast why the press led nowhere.
  expect(remote.toasts()).toHaveLength(1);
});

test.each([true, false])(
  'the form opens from the alert; that it was filled: %s, is kept',
  async (isFilled) => {
    remote.answer(STATUS, { success: true, data: { nocStatus: false } });
    remote.answer(FORM, { success: true, data: { turnmossFormUrl: 'https://forms.example/noc' } });
    await open();
    await press('Fill NOC Form');
    const form = topRoute();
    expect(form).toMatchObject({
      name: 'TurnmossSurvey',
      params: { formId: 'NOC', context: { userId: 'AG1', formType: 'NOC' } },
    });
    const survey = form?.params as { backHandler: (isFilled: boolean) => void } | undefined;
    // Plays the part of the survey screen, which reports through the handler in its params whether
    // the form was filled.
    await act(async () => survey?.backHandler(isFilled));
    expect(stored()).toEqual({ nocStatus: isFilled, date, month, year, agentId: 'AG1' });
    expect(topRouteName()).toBe('TestedScreen');
    // The server still says no here, so after a filled form only the stored record keeps the alert
    // away.
    expect(isHeld()).toBe(!isFilled);
  },
);

// The two rows cover the two waits of the nudge: for the status before the alert, and for the
// form's address after the button was pressed.
test.each([STATUS, FORM])(
  'a late answer to %s disturbs no other screen, and the agent is held on the return',
  async (request) => {
    remote.answer(STATUS, { success: true, data: { nocStatus: false } });
    const held = remote.hold(request);
    await open();
    if (request === FORM) await press('Fill NOC Form');
    await act(async () => NavigationHelper.push('AddMerchant'));
    // One answer serves both requests, since each reads only its own field.
    const data = { nocStatus: false, turnmossFormUrl: 'https://forms.example/noc' };
    await act(async () => held.answer({ success: true, data }));
    expect(topRouteName()).toBe('AddMerchant');
    expect(isHeld()).toBe(false);

    // Replaces the held answer, so that the check made on the return is answered at once.
    remote.answer(STATUS, { success: true, data });
    await act(async () => NavigationHelper.goBack());
    expect(isHeld()).toBe(true);
  },
);
