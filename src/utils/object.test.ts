/*
 * Pins down how the object helpers treat odd input: missing members, falsy values, inherited
 * names, duplicates and values of the wrong type. Most cases are plain input and expected output,
 * many of them in tables. Where a helper could alter its arguments or must return the same list,
 * the test looks at the originals as well.
 */
import {
  commaSeparatedList,
  convertArrayToObject,
  convertFiltersToIconMap,
  deepCompareObjects,
  deepMerge,
  getCommonKeysInObjects,
  getMappedObjectValue,
  getObjectValue,
  getObjectValueWithDefault,
  isEmptyArray,
  isNullOrEmpty,
  isNullOrEmptyObject,
  itemExistsForKey,
  sanitizeScreenProps,
  setDefaultKey,
  shuffleArray,
  stringfyObject,
} from './object';

/**
 * `data` is an accessor on the prototype, not an own member. It must still be readable by path,
 * since only inherited functions and `__proto__` are held back.
 */
class Answer {
  _data = { success: true };
  get data() {
    return this._data;
  }
}

// Reading stops at the first falsy value, so `a.b.c` on `{ a: 0 }` gives 0, not undefined. An
// empty path has no step to take and returns the record itself.
test.each<[unknown, string, unknown]>([
  [{ data: { success: true } }, 'data.success', true],
  [{ a: { b: [{ c: 5 }] } }, 'a.b[0].c', 5],
  [{ a: { b: [1] } }, 'a.b[1]', undefined],
  [{ a: 0 }, 'a.b.c', 0],
  [{ a: '' }, 'a.b', ''],
  [null, 'a.b', null],
  [{ a: 1 }, '', { a: 1 }],
  [new Answer(), 'data.success', true],
  [{}, 'constructor.name', undefined],
  [{}, '__proto__', undefined],
  [{ list: [] }, 'list.map', undefined],
])('%j at "%s" reads %j', (record, path, value) => {
  expect(getObjectValue(record, path)).toEqual(value);
});

test('a fallback stands in for a missing value only', () => {
  expect(getObjectValueWithDefault({ a: 0 }, 'a', 9)).toBe(0);
  expect(getObjectValueWithDefault({ a: null }, 'a', 9)).toBe(9);
});

describe('deepMerge', () => {
  // `a` is a record on both sides and merges member by member, while `list` is replaced whole and
  // not joined to `[1, 2, 3]`.
  test('lays records over records and changes neither', () => {
    const base = { a: { x: 1, y: 2 }, list: [1, 2] };
    const over = { a: { y: 3 }, b: [1], list: [3] };
    expect(deepMerge(base, over)).toEqual({ a: { x: 1, y: 3 }, b: [1], list: [3] });
    expect(base).toEqual({ a: { x: 1, y: 2 }, list: [1, 2] });
    expect(over).toEqual({ a: { y: 3 }, b: [1], list: [3] });
  });

  test.each([null, 0, false, ''])('%j replaces a record', (value) => {
    expect(deepMerge({ a: { x: 1 } }, { a: value })).toEqual({ a: value });
  });

  test('a value that is no record leaves the base', () => {
    expect(deepMerge({ a: 1 }, 'text')).toEqual({ a: 1 });
    expect(deepMerge(null, { a: 1 })).toEqual({ a: 1 });
  });

  test('stored data cannot reach the prototype of other objects', () => {
    // JSON.parse makes `__proto__` an own key, whereas an object literal written this way would
    // set the prototype and leave nothing to merge.
    const merged = deepMerge({}, JSON.parse('{"__proto__": {"isAdmin": true}}'));
    expect(getObjectValue(merged, 'isAdmin')).toBeUndefined();
    expect(getObjectValue({}, 'isAdmin')).toBeUndefined();
  });
});

// The pair with `a` and `b` both undefined has equal sizes and equal values, so only the check
// that the key exists tells them apart.
test.each<[unknown, unknown, boolean]>([
  [{ a: [1, 2] }, { a: [1, 2] }, true],
  [{ a: 1 }, { a: 1, b: 2 }, false],
  [{ a: undefined }, { b: undefined }, false],
  [{ a: { b: 1 } }, { a: { b: 2 } }, false],
  [null, {}, false],
  ['1', 1, false],
])('comparing %j with %j gives %s', (a, b, isEqual) => {
  expect(deepCompareObjects(a, b)).toBe(isEqual);
});

test('emptiness', () => {
  expect([undefined, null, '', []].map(isNullOrEmpty)).toEqual([true, true, true, true]);
  // Only null, undefined and a length of 0 count as empty. Zero, false and `{}` have no length, so
  // they do not.
  expect([0, false, ' ', [0], {}].map(isNullOrEmpty)).toEqual([false, false, false, false, false]);
  expect([{ length: 1 }, 'text', [], undefined].map((value) => isEmptyArray(value))).toEqual(
    Array(4).fill(true),
  );
  expect(isEmptyArray([undefined])).toBe(false);
  expect([undefined, '', {}, { a: 1 }].map(isNullOrEmptyObject)).toEqual([true, true, true, false]);
});

test('lists', () => {
  const languages = [{ name: 'Hindi' }, { name: null }, { name: 'English' }];
  // A null name becomes an empty text and keeps its place, hence the two commas in a row.
  expect(commaSeparatedList(languages, 'name')).toBe('Hindi,,English');
  expect(commaSeparatedList({ name: 'Hindi' }, 'name')).toBe('');
  expect(itemExistsForKey([{ id: '1' }], 'id', 1)).toBe(false);
  expect(itemExistsForKey([{ id: 1 }], 'id', 1)).toBe(true);
  expect(
    convertArrayToObject(
      [
        { id: 'a', n: 1 },
        { id: 'a', n: 2 },
      ],
      'id',
    ),
  ).toEqual({ a: { id: 'a', n: 2 } });
});

// Each of the three items should lead about a third of the 200 rounds, so the chance that one
// never does is negligible and the test does not fail at random.
test('shuffling keeps the list and its items, and can put any item first', () => {
  const firsts = new Set<number | undefined>();
  for (let i = 0; i < 200; i += 1) {
    const list = [1, 2, 3];
    expect(shuffleArray(list)).toBe(list);
    expect([...list].sort()).toEqual([1, 2, 3]);
    firsts.add(list[0]);
  }
  expect(firsts.size).toBe(3);
});

test('a table with a default answers it for every member that it lacks', () => {
  const view = setDefaultKey({ first: 'one', second: 'two' }, 'first');
  // `toString` is inherited and not an own member of the table, so it gets the default like an
  // unknown key. An undefined key arrives as the text "undefined" and does the same.
  expect([view.second, view.third, view.toString, view[String(undefined)]]).toEqual([
    'two',
    'one',
    'one',
    'one',
  ]);
});

test('screen properties for events hold data only', () => {
  const props = { navigation: {}, route: {}, merchantId: 'M1', onBack: () => {} };
  expect(sanitizeScreenProps(props)).toEqual({ merchantId: 'M1' });
  // A given drop list replaces the default one, so `navigation` and `route` stay here. `onBack`
  // goes in either case because it is a function.
  expect(sanitizeScreenProps({ ...props, title: 'x' }, ['title'])).toEqual({
    navigation: {},
    route: {},
    merchantId: 'M1',
  });
  expect(sanitizeScreenProps('text')).toBe('text');
});

test('mappings of records', () => {
  // The order of the common keys follows the second record.
  expect(getCommonKeysInObjects({ a: 1, b: 1 }, { c: 1, b: 1, a: 1 })).toEqual(['b', 'a']);
  expect(getCommonKeysInObjects(null, { a: 1 })).toEqual([]);
  expect(getMappedObjectValue({ a: { b: 1 } }, [{ key: 'x', path: 'a.b' }])).toEqual({ x: 1 });
  expect(getMappedObjectValue({ a: 1 }, null)).toEqual({});
  const filters = [
    { key: 'status', options: [{ key: 'OPEN', icon: 'dot' }, { key: 'DONE' }] },
    { key: 'city', options: [{ key: 'PUNE' }] },
  ];
  // `DONE` has no icon and is left out, but `city` keeps its entry, though empty.
  expect(convertFiltersToIconMap(filters)).toEqual({ status: { OPEN: 'dot' }, city: {} });
  expect([stringfyObject(0), stringfyObject(null), stringfyObject({ a: 1 })]).toEqual([
    null,
    null,
    '{"a":1}',
  ]);
});
