/*
 * Drives the survey screen through a simulated web page and a simulated service. Most tests open
 * the form above StoreDetail, let the page speak and then check the requests, what the page heard,
 * the toasts or the routes left open. They pin down who may speak to the app, when a form counts
 * as filled or up, and how the screen closes.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { webPage } from '../../../../test/webPage';
import { deploymentSettings } from '../../../constants/deploymentSettings';
import { UserContext } from '../../../context/UserContext';
import type { SurveyForm } from '../../../forms/showSurveyFormForMeta';
import { NavigationHelper } from '../../../routing/NavigationHelper';
import { isRecord } from '../../../utils/object';
import { TurnmossSurveyContainer } from './TurnmossSurveyContainer';

const V2 = 'POST apis/holvern/v2/feedbackAndAudit';
const V1 = 'POST apis/turnmoss/v2/feedback/agentuser/bulk';
const URI = 'https://forms.example/edc';
const context = { formType: 'EDC_MERCHANT_FORM_TD', merchantId: 'M1', storeId: 'S1', userId: 'U1' };
const answers = { campaignId: 'C1', response: { met: 'Yes' }, partialResponse: false };

/**
 * The params come last and replace the defaults, so passing context: undefined opens a form
 * without one.
 */
const open = async (params: object = {}) => {
  await renderScreen({
    route: 'TurnmossSurvey',
    screen: TurnmossSurveyContainer,
    params: { uri: URI, context, formId: context.formType, ...params },
    beneath: ['StoreDetail'],
  });
  await webPage.load();
};
const submit = () => webPage.say(JSON.stringify({ type: 'turnmoss', data: answers }));

/** The service answers under the id that the request came with. */
const answerWithStatus = (path: string, statusCode: number) =>
  remote.answerWith(path, ({ body }) => {
    const requests = isRecord(body) && Array.isArray(body.feedbackRequests) ? body.feedbackRequests : [];
    // The id is made anew for each submission, so it has to be copied from the request. Under a
    // fixed key the screen would find no status and take the form as refused.
    const createFeedbackStatus = { [requests[0].clientId]: { statusCode } };
    return { status: 200, body: { success: true, data: { createFeedbackStatus } } };
  });

// Differs from the context's U1, so that a request shows whose id was used.
beforeEach(() => UserContext.getInstance().setUserInfo({ userId: 'AG1' }));

test('answers go to the service with the context of the form and the device', async () => {
  const onFormSubmitCallback = jest.fn();
  const backHandler = jest.fn();
  remote.answerCall('DeviceInfo.getKestrumContext', async () => '{"device":1}');
  await open({ formMetaData: { workflow: 'EDC_FORM_CREATE', onFormSubmitCallback }, backHandler });
  screen.getByText('EDC Form');
  await submit();

  // The location check cannot be true with UNKNOWN_FORMS, which lists no forms, so this also shows
  // that settings were loaded before the submission.
  expect(remote.lastRequest(V2)?.body).toEqual({
    feedbackRequests: [
      {
        campaignId: 'C1',
        clientId: expect.stringMatching(/^[\da-f-]{36}$/),
        context,
        namespace: 'sarnet',
        partialResponse: false,
        userId: 'U1',
        userResponse: { met: 'Yes' },
        version: 1,
      },
    ],
    clientContext: '{"device":1}',
    locationValidation: true,
    formType: 'EDC_MERCHANT_FORM_TD',
    merchant: { merchantId: 'M1', storeId: 'S1' },
  });
  expect(webPage.heard()).toEqual(['{"success":true}']);
  expect(onFormSubmitCallback).toHaveBeenCalledWith(true);
  await webPage.say('closeWebview');
  // Filled, no unanswered try, and the object for asking about the page.
  expect(backHandler.mock.calls).toEqual([[true, 0, expect.anything()]]);
});

test('a workflow without a rule of its own for the location follows that of the form', async () => {
  // OTHER says the opposite of the default, so a lookup that took the wrong entry would show.
  const workflows = { default: { locationValidation: true }, OTHER: { locationValidation: false } };
  remote.store(
    'turnmossFormsConfig_turnmossFormsConfig',
    JSON.stringify({ forms: { [context.formType]: { workflows } } }),
  );
  await open({ formMetaData: { workflow: 'EDC_FORM_CREATE' } });
  await submit();
  expect(remote.lastRequest(V2)?.body).toMatchObject({ locationValidation: true });
});

test('the older service gets the answers alone', async () => {
  remote.store('turnmossFormsConfig_turnmossFormsConfig', JSON.stringify({ executeFormWorkflowsOnV1: true }));
  await open({ context: undefined, userId: 'U2' });
  await submit();
  // toEqual allows no further keys: neither clientContext nor locationValidation may reach this
  // service.
  expect(remote.lastRequest(V1)?.body).toEqual({
    feedbackRequests: [expect.objectContaining({ context: {}, userId: 'U2' })],
  });
});

test('a refused form does not count as filled; an accepted one stays so', async () => {
  const backHandler = jest.fn();
  const onFormSubmitCallback = jest.fn();
  await open({ backHandler, formMetaData: { onFormSubmitCallback } });
  // The request itself succeeds; the 201 inside it is what makes the form refused.
  answerWithStatus(V2, 201);
  await submit();
  // The handler is a mock that does not navigate, so the form stays open for the next two
  // submissions.
  await act(async () => remote.pressBack());
  answerWithStatus(V2, 200);
  await submit();
  answerWithStatus(V2, 500);
  await submit();
  fireEvent.press(screen.getByLabelText('Close'));
  expect(webPage.heard()).toEqual(['{"success":false}', '{"success":true}', '{"success":false}']);
  expect(onFormSubmitCallback.mock.calls).toEqual([[false], [true], [false]]);
  // The first call comes after the 201, the second after 200 and then 500: the later refusal does
  // not undo the acceptance. The count stays 0 because each request was answered with a status.
  expect(backHandler.mock.calls).toEqual([
    [false, 0, expect.anything()],
    [true, 0, expect.anything()],
  ]);
});

// The first two cases end in the catch of submitForm. The last returns before it, without a toast,
// because the page is still open and can show the failure itself.
test.each([
  ['a failed request', 500, { success: false, code: 'X', message: 'x' }, ['x']],
  [
    'an answer without a status list',
    200,
    { success: true, code: 'SUCCESS', message: 'Saved', data: {} },
    [expect.stringMatching(/Please try again/)],
  ],
  ['an answer that is no success', 200, { success: false }, []],
])('%s tells the page nothing', async (_, status, body, toasts) => {
  remote.answer(V2, body, status);
  await open();
  await submit();
  expect(webPage.heard()).toEqual([]);
  expect(remote.toasts()).toEqual(toasts);
  await act(async () => remote.pressBack());
  // No back handler was passed, so going back simply closes the form.
  expect(openRouteNames()).toEqual(['StoreDetail']);
});

test('earlier answers are sent when the form is ready', async () => {
  await open({ formMetaData: { prefilledData: { a: 1 } } });
  await webPage.say('{"type":"turnmoss_ui_ready"}');
  const [text = ''] = webPage.heard();
  expect(JSON.parse(text)).toEqual({
    type: 'turnmoss_prefill_data',
    data: { formData: { userResponse: '{"a":1}' } },
  });
  // Neither the close message nor JSON, so it ends in the parsing toast.
  await webPage.say('hello');
  expect(remote.toasts()).toEqual(['Error Occured while parsing JSON']);
});

const ready = () => webPage.say('{"type":"turnmoss_ui_ready"}');
// The steps run in order, and the page's state is read only after the last. In the first case the
// 404 is outweighed by the page speaking; in the second no load ever ends and the message alone is
// enough.
test.each<[string, boolean, (() => unknown)[]]>([
  ['that speaks, whatever its server has answered,', true, [() => webPage.refuse(404), ready]],
  ['whose last picture never comes', true, [ready]],
  [
    'that comes at the second try',
    true,
    [() => webPage.fail(), () => fireEvent.press(screen.getByText('RETRY')), () => webPage.load()],
  ],
  ['that has led to an error page', false, [() => webPage.load(), () => webPage.refuse(500)]],
])('a form %s counts as up: %s', async (_which, isUp, steps) => {
  const backHandler = jest.fn<void, Parameters<SurveyForm['backHandler'] & {}>>();
  // Rendered without open, which would load the page before the first step.
  await renderScreen({
    route: 'TurnmossSurvey',
    screen: TurnmossSurveyContainer,
    params: { uri: URI, backHandler },
  });
  for (const step of steps) await step();
  await act(async () => remote.pressBack());
  // The third argument is the page object, and isUp reads the state at the time it is called.
  expect(backHandler.mock.lastCall?.[2].isUp()).toBe(isUp);
});

test('a page that the form leads to can neither read answers nor send any', async () => {
  await open({ formMetaData: { prefilledData: { a: 1 } } });
  // The web view is the same, but its address is no longer one of the sites that are heard, so
  // neither message has an effect.
  await webPage.open('https://elsewhere.test/');
  await webPage.say('{"type":"turnmoss_ui_ready"}');
  await submit();
  expect(webPage.heard()).toEqual([]);
  expect(remote.requests()).toEqual([]);
});

test('a form of ours that a push opens may read the position', async () => {
  await open({ refresh: 'from-a-push', uri: deploymentSettings.SURVEY_PAGE_URLS.NOC });
  expect(webPage.mayLocate()).toBe(true);
});

// With refresh set, the form's own address no longer counts as heard, and forms.example is not
// among the known survey pages.
test('a push cannot make any page a form of ours', async () => {
  await open({ refresh: 'from-a-push' });
  await submit();
  expect(remote.requests()).toEqual([]);
});

test.each([
  ['by itself', {}],
  ['through its opener', { backHandler: () => NavigationHelper.goBack() }],
])(
  'a covered form that closes %s leaves the screen above, and goes when the agent is back',
  async (_how, params) => {
    await open(params);
    await act(async () => NavigationHelper.push('AddMerchant'));
    await webPage.say('closeWebview');
    // Said twice so that closing while covered is shown to end in a single step back: StoreDetail
    // must still be open at the end.
    await webPage.say('closeWebview');
    expect(openRouteNames()).toEqual(['StoreDetail', 'TurnmossSurvey', 'AddMerchant']);
    await act(async () => NavigationHelper.goBack());
    expect(openRouteNames()).toEqual(['StoreDetail']);
  },
);
