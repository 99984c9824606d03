/*
 * Runs the script's source as a function with stubs for window and document, scrolls once and
 * compares the messages it posts.
 */
import { REPORT_END_SCRIPT, SCROLLED_TO_END } from './TermsDocument';

// 2000 - round(600 + 1398.2) leaves 2 px, which is within the tolerance; scrolled by 1390, 10 px
// remain and nothing is said.
test.each([
  [1398.2, [SCROLLED_TO_END]],
  [1390, []],
])('a page of 2000 px in a view of 600, scrolled by %d, says %j', (scrollY, said) => {
  const messages: string[] = [];
  let onScroll = () => {};
  const window = {
    innerHeight: 600,
    scrollY: 0,
    // The name can be ignored: with readyState complete, the script adds only its scroll listener
    // to window.
    addEventListener: (_name: string, listener: () => void) => {
      onScroll = listener;
    },
    ReactNativeWebView: { postMessage: (message: string) => messages.push(message) },
  };
  const document = { readyState: 'complete', body: { offsetHeight: 2000 }, addEventListener: () => {} };
  new Function('window', 'document', REPORT_END_SCRIPT)(window, document);
  window.scrollY = scrollY;
  onScroll();
  expect(messages).toEqual(said);
});
