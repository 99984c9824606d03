import { getObjectValue } from '../../../../utils/object';
import { readList, readText } from '../../../../utils/read';

export interface TermsDocument {
  /** Goes back to the server as it came. */
  id: unknown;
  name: string;
  url: string;
}

export const readTermsDocuments = (record: unknown, path: string): TermsDocument[] =>
  readList(record, path).map((entry) => ({
    id: getObjectValue(entry, 'id'),
    name: readText(entry, 'name'),
    url: readText(entry, 'url'),
  }));

export const SCROLLED_TO_END = 'scrollToEnd';

/** With fractional pixels, scrolling ends a little short of the page's height. */
const END_TOLERANCE_PX = 2;

/** Older web views know no "scrollend", and a page that fits the view never scrolls. */
export const REPORT_END_SCRIPT = `(function () {
  var isTold = false;
  function tellAtEnd() {
    var unseen = document.body.offsetHeight - Math.round(window.innerHeight + window.scrollY);
    if (isTold || unseen > ${END_TOLERANCE_PX}) return;
    isTold = true;
    window.ReactNativeWebView.postMessage('${SCROLLED_TO_END}');
  }
  document.addEventListener('scrollend', tellAtEnd);
  window.addEventListener('scroll', tellAtEnd);
  if (document.readyState === 'complete') tellAtEnd();
  else window.addEventListener('load', tellAtEnd);
})();
true;`;
