/*
 * Drives a `Pager` whose requests are answered by hand, so that answers can come late, fail or
 * overtake each other. `setUp` notes each request as a text and keeps its resolver; `answer`
 * settles one and lets the pager take it in before the expectations run.
 */
import { type PageAnswer, Pager } from './Pager';

const setUp = () => {
  const asked: string[] = [];
  const waiting: ((answer: PageAnswer<string> | Promise<never>) => void)[] = [];
  const life = { isOpen: true };
  const onFailure = jest.fn();
  const pager = new Pager<string, string>({
    pageSize: 2,
    life,
    onFailure,
    keyOf: (item) => item,
    fetchPage: ({ pageNo, offset }, filter) => {
      asked.push(`${filter} page ${pageNo} from ${offset}`);
      return new Promise((resolve) => waiting.push(resolve));
    },
  });
  // Settles the latest request unless an index picks an older one. The zero timeout lets the
  // pending promise callbacks, and with them the pager's own steps after its wait, run first.
  const answer = async (page: PageAnswer<string> | Promise<never>, request = waiting.length - 1) => {
    waiting[request]?.(page);
    await new Promise<void>((resolve) => setTimeout(resolve, 0));
  };
  const start = (page: PageAnswer<string> = { items: ['a', 'b'] }) =>
    Promise.all([pager.load('open'), answer(page)]);
  return { pager, asked, answer, start, life, onFailure };
};

test('one request at a time; a failed page is asked for again; a repeated row is listed once', async () => {
  const { pager, asked, answer, start, onFailure } = setUp();
  await start();
  void pager.loadMore();
  void pager.loadMore();
  await answer({ error: 'No network' });
  expect(onFailure.mock.calls).toEqual([[{ message: 'No network', isFirstPage: false }]]);
  void pager.loadMore();
  await answer({ items: ['b', 'c'] });
  expect(pager.state.value).toEqual({ items: ['a', 'b', 'c'], total: 3, pageCount: 2, hasMore: true });
  // Four rows were taken though 'b' is listed once, so the offset stands at 4; removing one row
  // makes it 3, while the page number still moves on to 3.
  pager.edit((items) => items.slice(1));
  void pager.loadMore();
  expect(asked).toEqual([
    'open page 1 from 0',
    'open page 2 from 2',
    'open page 2 from 2',
    'open page 3 from 3',
  ]);
});

// Without a total, a page short of two rows ends the list. With one, the offset decides: 1 < 5
// goes on, 2 < 2 does not. An empty page ends it whatever the total, and an explicit `hasMore`
// outranks both.
test.each([
  [{ items: ['a'] }, false],
  [{ items: ['a'], total: 5 }, true],
  [{ items: ['a', 'b'], total: 2 }, false],
  [{ items: [], total: 5 }, false],
  [{ items: ['a', 'b'], total: 5, hasMore: false }, false],
])('after %j more is asked for: %s', async (page, goesOn) => {
  const { pager, asked, start } = setUp();
  await start(page);
  void pager.loadMore();
  expect(asked).toHaveLength(goesOn ? 2 : 1);
});

test('a new selection drops older answers, and its pages never join the rows kept in view', async () => {
  const { pager, asked, answer, start } = setUp();
  await start();
  void pager.loadMore();
  void pager.load('done', { keepItems: true });
  await answer({ items: ['c', 'd'] }, 1);
  expect(pager.state.value).toMatchObject({ items: ['a', 'b'], loading: 'first' });
  await answer({ error: 'No network' });
  // Asks for nothing, because `load` reset `hasMore` to false although it kept the rows. Only
  // `retry` sends a request, for page 1.
  void pager.loadMore();
  void pager.retry();
  await answer({ items: ['x'] });
  expect(asked.slice(2)).toEqual(['done page 1 from 0', 'done page 1 from 0']);
  expect(pager.state.value.items).toEqual(['x']);
});

test('a refresh that throws ends the loading and keeps rows and place', async () => {
  const { pager, asked, answer, start } = setUp();
  await start();
  await Promise.all([
    expect(pager.refresh()).rejects.toThrow('broken'),
    answer(Promise.reject(new Error('broken'))),
  ]);
  // The failed refresh took no page, so offset and page count still point to page 2.
  void pager.loadMore();
  expect(pager.state.value.items).toEqual(['a', 'b']);
  expect(asked.at(-1)).toBe('open page 2 from 2');
});

test('no answer counts after clearing, or once the screen has closed', async () => {
  const { pager, answer, life, onFailure } = setUp();
  void pager.load('open');
  pager.clear();
  await answer({ items: ['a'] });
  expect(pager.state.value.items).toEqual([]);
  void pager.load('open');
  // The request is already out here; `isWanted` reads `life` again after the wait.
  life.isOpen = false;
  await answer({ error: 'No network' });
  expect(onFailure).not.toHaveBeenCalled();
});
