/*
 * Drives WebPage through the webPage helper, which plays the browser's part: it loads, fails,
 * follows links and sends messages, and tells which source and orders it was given. The tests
 * cover loading and retrying, which addresses may be loaded or opened, and whose messages reach
 * onMessage.
 */
import { fireEvent, screen } from '@testing-library/react-native';
import { remote } from '../../../dev/host/remoteControl';
import { renderWithTheme } from '../../../test/renderWithTheme';
import { webPage } from '../../../test/webPage';
import { WebPage } from './WebPage';

const HELP = 'https://help.example/start';

test('shows a spinner until the page has loaded', async () => {
  renderWithTheme(<WebPage uri={HELP} />);
  expect(webPage.source()).toEqual({ uri: HELP });
  screen.getByLabelText('Loading');
  await webPage.load();
  expect(screen.queryByLabelText('Loading')).toBeNull();
});

test('a page that cannot be loaded can be tried again', async () => {
  renderWithTheme(<WebPage uri={HELP} />);
  await webPage.fail();
  fireEvent.press(screen.getByText('RETRY'));
  // The retry is a reload order to the web view, and the load that follows clears the button.
  expect(webPage.orders('reload')).toHaveLength(1);
  await webPage.load();
  expect(screen.queryByText('RETRY')).toBeNull();
});

// Script, file, app and empty addresses all end in an empty source, which leaves the web view
// nothing to load.
test.each(['javascript:alert(1)', 'file:///data/token', 'intent://pay', ''])('never loads "%s"', (uri) => {
  renderWithTheme(<WebPage uri={uri} />);
  expect(webPage.source()).toEqual({});
});

test('a link that is no web address is reported instead of opened; one to a phone number opens the dialler', async () => {
  const onNavigationStateChange = jest.fn();
  renderWithTheme(<WebPage uri={HELP} onNavigationStateChange={onNavigationStateChange} />);
  await webPage.load();
  expect(await webPage.open('https://help.example/next')).toBe(true);
  expect(await webPage.open('intent://pay')).toBe(false);
  // The refused address is still reported, with loading true, so the owner learns where the page
  // wanted to go.
  expect(onNavigationStateChange).toHaveBeenLastCalledWith({
    url: 'intent://pay',
    canGoBack: true,
    loading: true,
  });
  expect(await webPage.open('tel:100')).toBe(false);
  // The list holds the phone number alone, so the refused app link was not passed on to the
  // system.
  expect(remote.openedUrls()).toEqual(['tel:100']);
});

test('hears only pages of the given sites, whoever frames them', async () => {
  const onMessage = jest.fn();
  renderWithTheme(
    <WebPage uri={HELP} heardSites={[HELP]} onMessage={({ nativeEvent }) => onMessage(nativeEvent.data)} />,
  );
  await webPage.load();
  await webPage.say('own');
  // The page is a heard one, but the message comes from another origin.
  await webPage.say('advert', 'https://adverts.example');
  // The host merely begins with the heard name, so comparing by prefix would let it through.
  await webPage.open('https://help.example.evil.test/');
  await webPage.say('stranger');
  // Here the message has the heard origin, but the page around it is a stranger; both have to
  // match.
  await webPage.say('framed', 'https://help.example');
  // What stands before the @ is user information, and the host is what follows it.
  await webPage.open('https://help.example@evil.test/');
  await webPage.say('disguised');
  // The host is the same, but http instead of https makes it another origin.
  await webPage.open('http://help.example/');
  await webPage.say('unencrypted');
  expect(onMessage.mock.calls).toEqual([['own']]);
});
