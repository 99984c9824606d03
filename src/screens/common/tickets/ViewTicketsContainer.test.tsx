/*
 * Covers the ticket screen from sign-in to leaving, with the token request answered by the fake
 * remote and the page played by webPage. HelpDesk lies beneath the screen, so a route list of
 * HelpDesk alone proves that back has left it.
 */
import { act, fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../../dev/host/remoteControl';
import { openRouteNames, renderScreen } from '../../../../test/renderScreen';
import { press } from '../../../../test/steps';
import { webPage } from '../../../../test/webPage';
import { NetworkConstants } from '../../../net/NetworkConstants';
import { ViewTicketsContainer } from './ViewTicketsContainer';

const TOKEN = 'POST apis/vuzozu/v1/auth/init';
const open = () =>
  renderScreen({ route: 'ViewTickets', screen: ViewTicketsContainer, beneath: ['HelpDesk'] });

test('signs in to the ticket site; back steps through its pages first', async () => {
  remote.answer(TOKEN, { success: true, data: { accessToken: 'a+b&c' } });
  await open();
  const { uri } = webPage.source();
  // The token is encoded before it is appended: "+" becomes %2B and "&" becomes %26, so neither
  // can change the meaning of the address.
  expect(uri).toBe(`${NetworkConstants.TICKETS_URL}a%2Bb%26c`);
  await webPage.load();
  await webPage.open(`${uri}#1042`);
  fireEvent.press(screen.getByLabelText('Back'));
  expect(webPage.orders('goBack')).toHaveLength(1);
  await webPage.load();
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['HelpDesk']);
});

test('a page whose process the phone has ended loads anew, and can be left', async () => {
  await open();
  await webPage.load();
  await webPage.open(`${webPage.source().uri}#1042`);
  // Before this the page had a step to go back to. The page that loads anew has none, so a single
  // back must leave the screen.
  expect(await webPage.endProcess()).toBe(true);
  await webPage.load();
  await act(async () => remote.pressBack());
  expect(openRouteNames()).toEqual(['HelpDesk']);
});

test.each([
  ['a refusal', { success: false }, 'Something went wrong. Please try again'],
  ['an answer without a token', { success: true, data: {} }, 'Something went wrong..!! Please retry.'],
])('%s can be tried again', async (_, body, text) => {
  remote.answer(TOKEN, body);
  await open();
  screen.getByText(text);
  // Holding the second answer keeps the retry pending, so the loader can be seen in place of the
  // error.
  const held = remote.hold(TOKEN);
  await press('RETRY');
  screen.getByLabelText('Loading');
  await act(async () => held.answer());
  expect(webPage.source().uri).toContain(NetworkConstants.TICKETS_URL);
});
