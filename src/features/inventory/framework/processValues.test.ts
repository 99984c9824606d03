/*
 * Pins how templates are filled: which alternative of a placeholder counts, when a value keeps its
 * type, and what changes for rules and addresses.
 */
import { fillEndpoint, processValues } from './processValues';

const root = {
  args: { list: [7, 8], zero: 0, empty: '', off: false, none: null, text: 'abc', raw: '{{args.text}}' },
};

// A text that is one placeholder yields the value itself, so 0 stays a number and no value gives
// undefined; inside a longer text a placeholder without a value stays written out.
test.each<[unknown, unknown]>([
  [' {{ args.list }} ', [7, 8]],
  ['{{args.list.1}}/{{args.list.length}}', '8/2'],
  ['{{args.zero||args.text}}', 0],
  ['a{{args.empty||args.text}}b', 'ab'],
  ['{{args.off || args.none.deeper || "fallback"}}', 'fallback'],
  ['{{args.off}}', undefined],
  ['{{args.constructor}}', undefined],
  ['id={{ args.missing }}', 'id={{ args.missing }}'],
  ['{{args.raw}}', '{{args.text}}'],
  [{ rows: ['{{args.zero}}', { name: 'x{{args.text}}' }, null] }, { rows: [0, { name: 'xabc' }, null] }],
])('fills %j', (template, filled) => {
  expect(processValues(template, root)).toEqual(filled);
});

test('quotes only texts for a rule', () => {
  expect(processValues('{{args.text}} == {{args.zero}}', root, true)).toBe("'abc' == 0");
});

test('a value cannot leave its place in an address', () => {
  expect(fillEndpoint('a/{{type}}?id={{id}}', { type: '../b?c', id: '1&all=true' })).toBe(
    'a/..%2Fb%3Fc?id=1%26all%3Dtrue',
  );
});
