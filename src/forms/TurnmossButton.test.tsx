import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { remote } from '../../dev/host/remoteControl';
import { openRoutes, renderScreen } from '../../test/renderScreen';
import { withAnswers } from '../../test/storeSteps';
import { AppConfig } from '../config/families/general/AppConfig';
import { RnAppPrefsConfig } from '../config/families/rnAppPrefs/RnAppPrefsConfig';
import { TurnmossFormsConfig } from '../config/families/TurnmossFormsConfig';
import { AppContext } from '../context/AppContext';
import { UserContext } from '../context/UserContext';
import { NavigationHelper } from '../routing/NavigationHelper';
import { getTurnmossFormUrlAndUserId } from './getTurnmossFormUrlAndUserId';
import { handleErrorResponse } from './handleErrorResponse';
import { TurnmossButton } from './TurnmossButton';
import type { TurnmossPress } from './TurnmossButtonDataProvider';

const OLD = 'POST apis/holvern/v2/formConfigAndFeedback';
const NEW = 'POST apis/holvern/v1/forms';
const URL = 'https://forms.example/noc';
const LOCATION_TOAST = 'Unable to fetch current location. Please try again later.';
const SERVER_TOAST = 'We could not complete your request. Please try again after some time';
const merchant = { merchantId: 'M1', storeId: 'S1' };

const chooseService = (executeFormWorkflowsOnV1: boolean) =>
  TurnmossFormsConfig.clazz.getInstance().Config.setTo({ executeFormWorkflowsOnV1 });

const answer = (data?: object) => {
  for (const path of [OLD, NEW]) remote.answer(path, { success: true, data });
};

const pressButton = async (props: TurnmossPress) => {
  await renderScreen(<TurnmossButton buttonText="NOC" {...props} />);
  await act(async () => fireEvent.press(screen.getByRole('button', { name: 'NOC' })));
};

const openedForm = () => openRoutes().find(({ name }) => name === 'TurnmossSurvey')?.params;

beforeEach(async () => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1' });
  await chooseService(false);
});

test.each<[string, boolean, Partial<TurnmossPress>, string, object]>([
  [
    'the older service gets the risk context',
    false,
    { agentLocation: async () => ({ latitude: 1, longitude: 2 }) },
    OLD,
    {},
  ],
  [
    'the newer service gets the position given',
    true,
    { agentLocation: async () => ({ latitude: 1, longitude: 2 }) },
    NEW,
    { agentLocation: { latitude: 1, longitude: 2 } },
  ],
  ['the newer service gets a new fix', true, {}, NEW, { agentLocation: { latitude: 12.9, longitude: 77.6 } }],
])('%s', async (_case, isNew, press, path, expected) => {
  await chooseService(isNew);
  remote.moveTo(12.9, 77.6);
  answer({ turnmossFormUrl: URL });
  await pressButton({ formType: 'NOC', merchant, ...press });
  await waitFor(() => expect(openedForm()).toBeDefined());

  const { body } = remote.lastRequest(path) ?? {};
  const clientContext = isNew ? {} : { clientContext: expect.stringMatching(/^\{"device"/) };
  expect(body).toEqual({ formType: 'NOC', merchant, ...clientContext, ...expected });
  expect(remote.requests()).toHaveLength(1);
});

test('without a fix the agent is told and the form is asked for all the same', async () => {
  await chooseService(true);
  await RnAppPrefsConfig.clazz.getInstance().Config.setTo({ locationErrorConfig: { killSwitchOff: true } });
  remote.setPermission('android.permission.ACCESS_FINE_LOCATION', false);
  answer({ turnmossFormUrl: URL });
  expect(await getTurnmossFormUrlAndUserId('NOC')).toEqual({ uri: URL, userId: '' });
  expect(remote.toasts()).toContain(LOCATION_TOAST);
  expect(remote.lastRequest(NEW)?.body).toEqual({ formType: 'NOC' });
});

const onFormSubmitCallback = () => {};
const answered = { existingFeedbackPresent: true, feedbackUserResponse: [{ q: 1 }] };

test.each<[string, TurnmossPress, object, object]>([
  ['the agent fills a form', { formType: 'NOC' }, {}, { context: { formType: 'NOC', userId: 'AG1' } }],
  [
    'a store form belongs to store and agent',
    { formType: 'STORE_SURVEY', merchant, onFormSubmitCallback },
    {},
    {
      context: { formType: 'STORE_SURVEY', ...merchant, userId: 'M1|S1|AG1' },
      formMetaData: { onFormSubmitCallback },
    },
  ],
  [
    'so does an audit',
    { formType: 'STORE_AUDIT', merchant },
    {},
    { context: { formType: 'STORE_AUDIT', ...merchant, userId: 'M1|S1|AG1' } },
  ],
  [
    'the user of the service wins; half a store is no store',
    { formType: 'STORE_AUDIT', merchant: { merchantId: 'M1', storeId: '' } },
    { userId: 'U1' },
    { context: { formType: 'STORE_AUDIT', userId: 'U1' } },
  ],
  [
    'a new merchant form names its workflow',
    { formType: 'EDC_MERCHANT_FORM_TD' },
    {},
    {
      context: { formType: 'EDC_MERCHANT_FORM_TD', userId: 'AG1' },
      formMetaData: { workflow: 'EDC_FORM_CREATE' },
    },
  ],
  [
    'earlier answers go with the form',
    { formType: 'EDC_MERCHANT_FORM_TD', onFormSubmitCallback },
    answered,
    {
      context: { formType: 'EDC_MERCHANT_FORM_TD', userId: 'AG1' },
      formMetaData: { onFormSubmitCallback, prefilledData: [{ q: 1 }] },
    },
  ],
])('%s', async (_case, press, data, expected) => {
  answer({ turnmossFormUrl: URL, ...data });
  await pressButton(press);
  await waitFor(() =>
    expect(openedForm()).toEqual({
      uri: URL,
      formId: press.formType,
      userId: (expected as { context: { userId: string } }).context.userId,
      ...expected,
    }),
  );
  expect(remote.events('TURNMOSS_SURVEY_OPENED')).toEqual([
    expect.objectContaining({
      data: expect.objectContaining({ uri: URL, formId: press.formType, latitude: -1, agentId: '' }),
    }),
  ]);
});

test.each<[string, () => void, string[]]>([
  [
    'a refusal with a code',
    () => remote.fail(OLD, 400, 'DISTANCE_TOO_FAR'),
    ['Please go to the store and open the form there'],
  ],
  ['an answer without a page', () => answer({ userId: 'U1' }), [SERVER_TOAST]],
  [
    'words of success without a page',
    () => remote.answer(OLD, { success: true, code: 'SUCCESS', message: 'Form fetched', data: {} }),
    [SERVER_TOAST],
  ],
  ['an answer without data', () => answer(), [SERVER_TOAST]],
  [
    'no risk context from the host',
    () =>
      remote.answerCall('DeviceInfo.getKestrumContext', async () => {
        throw new Error('host');
      }),
    [SERVER_TOAST],
  ],
  ['a form for nobody', () => remote.answer(OLD, { success: false }), []],
])('%s opens nothing and gives the button back', async (_case, arrange, toasts) => {
  arrange();
  await pressButton({ formType: 'NOC' });
  await waitFor(() => expect(screen.getByRole('button', { name: 'NOC' })).not.toBeBusy());
  expect(remote.toasts()).toEqual(toasts);
  expect(openedForm()).toBeUndefined();

  expect(await getTurnmossFormUrlAndUserId('NOC')).toEqual({ uri: '', userId: '' });
  expect(remote.toasts()).toEqual([...toasts, ...toasts]);
  expect(remote.events('TURNMOSS_SURVEY_OPENED')).toEqual([]);
});

test('a refusal that the settings describe without a message still reaches the agent in words', async () => {
  AppContext.getInstance();
  await AppConfig.clazz.getInstance().Config.setTo({
    errorCodeMapping: {
      TURNMOSS_FORMS_SHUT: { title: 'Forms are shut' },
      TURNMOSS_FORMS_GONE: { image: 'x' },
    },
  });
  for (const code of ['SHUT', 'GONE']) await handleErrorResponse({ status: 400, data: { code } });
  expect(remote.toasts()).toEqual(['Forms are shut', 'Something went wrong. Please try again']);
});

test('the button is busy while the form is being fetched', async () => {
  const held = remote.hold(OLD);
  await pressButton({ formType: 'NOC' });
  await waitFor(() => expect(screen.getByRole('button', { name: 'NOC' })).toBeBusy());
  await act(async () => held.answer({ success: false }));
  await waitFor(() => expect(screen.getByRole('button', { name: 'NOC' })).not.toBeBusy());
});

test.each([
  ['covered', () => NavigationHelper.push('StoreDetail')],
  ['left', () => NavigationHelper.replace('StoreDetail')],
])('a form that comes when its screen was %s opens over no other', async (_case, turnAway) => {
  const held = remote.hold(OLD);
  await pressButton({ formType: 'STORE_AUDIT', merchant });
  await waitFor(() => expect(remote.requests(OLD)).toHaveLength(1));
  await waitFor(() => screen.getByRole('button', { busy: true }));
  await act(async () => turnAway());
  await withAnswers(() => held.answer({ success: true, data: { turnmossFormUrl: URL } }));
  expect(openedForm()).toBeUndefined();
});
