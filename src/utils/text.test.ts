/*
 * Checks the text helpers with small tables of input and expected output. Besides the usual case,
 * each group covers the edges: empty or missing text, repeated separators, and characters with a
 * special meaning in a pattern or a URL.
 */
import {
  capitalize,
  capitalizeFirstLetter,
  escapeHTML,
  extractServiceName,
  formatTextToTitleCase,
  getFirstLetterEachWord,
  getOrdinal,
  maskString,
  parseQueryParams,
} from './text';

test('letter case', () => {
  expect(capitalize('hELLO  wORLD')).toBe('Hello  World');
  expect(capitalizeFirstLetter('hELLO wORLD')).toBe('Hello world');
  expect(formatTextToTitleCase('IN_PROGRESS')).toBe('In Progress');
  expect([capitalize(undefined), capitalize(''), formatTextToTitleCase(null)]).toEqual([undefined, '', '']);
});

// The apostrophe is a word boundary, so "d'souza" has two initials. A single word gives its first
// two letters instead.
test.each([
  ['ram kumar singh', 'RK'],
  ['Ram', 'RA'],
  ['r', 'R'],
  ["d'souza", 'DS'],
  ['', ''],
])('initials of "%s" are "%s"', (name, initials) => {
  expect(getFirstLetterEachWord(name)).toBe(initials);
});

test('ordinals', () => {
  // 111 ends in 11 and takes "th", while 101 ends in 01 and takes "st".
  const numbers = [0, 1, 2, 3, 4, 11, 12, 13, 21, 101, 111];
  expect(numbers.map((number) => getOrdinal(number)).join(' ')).toBe(
    '0th 1st 2nd 3rd 4th 11th 12th 13th 21st 101st 111th',
  );
  expect(getOrdinal(22, true)).toBe('nd');
});

// `$&` must appear literally and not as the matched character. With "ABC" the kept ends overlap,
// so nothing is left to mask.
test.each<[Parameters<typeof maskString>, string]>([
  [['ABCDE1234F', 3, 2], 'ABCxxxxx4F'],
  [['AB-12 cd', 1, 0, '*'], 'A*-** **'],
  [['AB-12', 1, 1, '$&'], 'A$&-$&2'],
  [['ABC', 2, 2], 'ABC'],
])('masking %j gives "%s"', (args, masked) => {
  expect(maskString(...args)).toBe(masked);
});

test('HTML', () => {
  expect(escapeHTML(`<a href="x">Tom's & co</a>`)).toBe(
    "&lt;a href=&quot;x&quot;&gt;Tom's &amp; co&lt;/a&gt;",
  );
});

test.each([
  ['apis/merchant-onboarding/v1/x', 'merchant-onboarding'],
  ['apis/sarnet', ''],
  ['v1/apis/x', 'not-found'],
  ['/apis/x/y', 'not-found'],
  ['apis', 'not-found'],
  [undefined, 'not-found'],
])('the service of "%s" is "%s"', (path, service) => {
  expect(extractServiceName(path)).toBe(service);
});

// The later `pn` wins and is cut at its second `=`; everything after the second `?` is dropped.
test('query members stay as they are written', () => {
  expect(parseQueryParams('upi://pay?pa=shop%40bank&pn=My%20Shop&mode&pn=Last=x?q=1')).toEqual({
    pa: 'shop%40bank',
    pn: 'Last',
    mode: undefined,
  });
  expect([parseQueryParams('upi://pay'), parseQueryParams(null)]).toEqual([{}, {}]);
});
