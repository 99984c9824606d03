/*
 * Drives the help screen through a scripted web page: a test says what the page would say, then
 * looks at what the page heard, which address it shows, and which events and toasts came out. The
 * cases follow the turn from help site to chat and back, a chat that may not open in place, a
 * ticket, a foreign site, the web view's history and failing input. The user and the hash answer
 * are set before each test, because the chat data is built from both.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { refusedEvents } from '../../../../test/events';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { topRouteName } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { HelpDeskConfigDefaultConfig } from '../../../config/families/HelpDeskConfig';
import { UserContext } from '../../../context/UserContext';
import { HelpFaqContainer } from './HelpFaqContainer';

const HASH = 'GET apis/merchant-onboarding/v1/agent/ticket/hash';
const { config } = HelpDeskConfigDefaultConfig;
/**
 * What the page must hear after asking with src FAQ: that one text fills both src and xtrnlTcktId,
 * and the rest comes from the user and the hash answer.
 */
const botData = { agentId: 'AG1', agentHash: 'hash-1', name: 'Asha', src: 'FAQ', xtrnlTcktId: 'FAQ' };

const open = async (params: object = {}, delivered?: object) => {
  // The config has to be stored before the render, since the screen reads it on mounting.
  if (delivered) {
    remote.store('HelpDesk_HelpDesk', JSON.stringify({ ...config, ...delivered }));
  }
  await renderScreen({ route: 'HelpDesk', screen: HelpFaqContainer, params, beneath: ['HelpOptions'] });
  await webPage.load();
};
const say = (message: object) => webPage.say(JSON.stringify(message));
const heard = () => webPage.heard().map((text) => JSON.parse(text));

beforeEach(() => {
  UserContext.getInstance().setUserInfo({ userId: 'AG1', name: 'Asha' });
  remote.answer(HASH, { success: true, data: { hashedId: 'hash-1' } });
});

test('tells the help site about the app, and forwards only the allowed part of its events', async () => {
  await open({ title: 'FAQs and Helpdesk' });
  expect(webPage.source()).toEqual({ uri: config.cmsUrl });
  await say({ eventName: 'RN_FETCH_APP_INFO' });
  expect(heard()).toEqual([
    { eventName: 'RN_FETCH_APP_INFO', appVersion: expect.any(String), locale: 'en', platform: 'android' },
  ]);
  const eventName = 'RN_ANALYTICS_EVENT_INGESTION';
  const eventData = { wp_cms_pageName: 'faq', wp_cms_category: 'Pay', wp_cms_type: 7, phone: '98' };
  // Of these three messages only the first may lead to an event: the second has no eventData, and
  // the third has a type that is not allowed.
  await say({ eventName, eventType: 'WP_CMS_EVENT_CLICK', eventData });
  await say({ eventName, eventType: 'WP_CMS_EVENT_CLICK' });
  await say({ eventName, eventType: 'LOGIN', eventData });
  const [event, ...others] = remote.events('WP_CMS_EVENT_CLICK');
  expect(JSON.stringify(event)).toContain('faq');
  // The type is dropped because 7 is not a text, the phone because its field is not on the allowed
  // list.
  expect(JSON.stringify(event)).not.toMatch(/wp_cms_type|phone/);
  expect([...others, ...remote.events('LOGIN')]).toEqual([]);
  expect(refusedEvents()).toEqual([]);
});

test('the chat opens in place of the site; back returns to the site, then leaves', async () => {
  await open();
  // A request without a src is ignored, so the site stays.
  await say({ eventName: 'RN_OPEN_CHATBOT' });
  expect(webPage.source().uri).toBe(config.cmsUrl);
  await say({ eventName: 'RN_OPEN_CHATBOT', src: 'FAQ' });
  expect(webPage.source().uri).toMatch(`${config.chatBotUrl}&uniqueId=`);
  await webPage.load(undefined, true);
  await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
  // The first of these messages uses up the kept data, so the second finds no src and gets no
  // answer.
  await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
  expect(heard()).toEqual([{ eventName: 'RN_OPEN_CHATBOT', botData }]);

  await act(async () => remote.pressBack());
  // The chat page was loaded with a history behind it, so this press moves the web view and leaves
  // the screen open.
  expect(webPage.orders('goBack')).toHaveLength(1);
  await webPage.load(config.cmsUrl);
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['HelpOptions']);
});

test('where the chat may not open in place, the site gets the data at once', async () => {
  await open({}, { killSwitchInlineBotFlow: true });
  await say({ eventName: 'RN_OPEN_CHATBOT', src: 'FAQ' });
  expect(heard()).toEqual([{ eventName: 'RN_OPEN_CHATBOT', botData }]);
  expect(webPage.source().uri).toBe(config.cmsUrl);
});

test('a ticket starts with the chat', async () => {
  // The ticket id alone makes the screen start with the chat.
  const chatBotData = { ...botData, xtrnlTcktId: 'T7' };
  await open({ chatBotData });
  expect(webPage.source().uri).toBe(config.chatBotUrl);
  await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
  expect(heard()).toEqual([{ eventName: 'RN_OPEN_CHATBOT', botData: chatBotData }]);
});

test('other sites do not learn who the agent is', async () => {
  await open({}, { killSwitchInlineBotFlow: true });
  await webPage.open('https://elsewhere.test/');
  // With the switch on, this message would be answered at once if it were heard, so the silence
  // shows that the sender's site is checked.
  await say({ eventName: 'RN_OPEN_CHATBOT', src: 'FAQ' });
  await say({ eventName: 'RN_FRESHBOT_INITIALISED' });
  expect(webPage.heard()).toEqual([]);
});

test('the first page has nothing behind it, though the web view started empty', async () => {
  await open();
  await webPage.load(config.cmsUrl, true);
  expect(webPage.orders('clearHistory').length).toBeGreaterThan(0);
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['HelpOptions']);
});

test('without a hash the page still shows; a text that is no JSON gives a message', async () => {
  // A successful answer that lacks hashedId counts as a failure and gives the first toast; the
  // text that cannot be parsed gives the second.
  remote.answer(HASH, { success: true, data: {} });
  await open();
  expect(remote.toasts()).toHaveLength(1);
  await webPage.say('hello');
  expect(remote.toasts()).toEqual(Array(2).fill('Something went wrong. Please try again'));
  fireEvent.press(screen.getByText('View Tickets'));
  expect(topRouteName()).toBe('ViewTickets');
});
