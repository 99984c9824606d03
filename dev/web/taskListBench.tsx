/*
 * Draws the app's task listing with as many made-up tasks as the `tasks` query parameter says, and
 * puts a `bench` object on the global scope for measuring it. Pages are cut from one array made in
 * advance, `drawn` gathers the indexes of cards whose description was read, and `addPage` times
 * the loading of one more page. The first page is requested before the component is mounted.
 */
import { useLayoutEffect } from 'react';
import { AppRegistry } from 'react-native';
import { ThemeProvider } from 'styled-components/native';
import { Listing } from '../../src/features/tasks/cards/Listing';
import { BatchedTasks, useTaskPages } from '../../src/features/tasks/data/BatchedTasks';
import { readTask } from '../../src/features/tasks/shared/readTaskRecords';
import { ScreenLife } from '../../src/navigation/ScreenLife';
import { AppTheme } from '../../src/uikit/theme/AppTheme';
import { installBrowserHost } from '../host/installBrowserHost';

installBrowserHost({ latency: 0 });

/**
 * Without the parameter `Number(null)` gives 0, and the list is empty.
 */
const count = Number(new URLSearchParams(location.search).get('tasks'));
/** Whose cards have been drawn: nothing else reads a task's description. */
const drawn = new Set<number>();

const tasks = Array.from({ length: count }, (_, index) =>
  Object.defineProperty(
    readTask({
      taskInstanceId: `T${index}`,
      taskStatus: 'STARTED',
      resheduledAt: Date.now() + 86_400_000,
      entityMeta: { name: `Shop ${index}` },
      attributes: [{ displayText: 'pts', value: 15 }],
    }),
    'description',
    {
      // A getter takes the place of the plain value, so reading it leaves a trace. The set holds
      // an index once, however often its card is drawn again.
      get() {
        drawn.add(index);
        return 'A task';
      },
    },
  ),
);

/**
 * An offset of 20 with a page size of 10 gives tasks 20 to 29; past the end the slice is empty
 * while the total stays the same.
 */
const pages = new (class extends BatchedTasks<void> {
  start = () => this.pager.load();
})(new ScreenLife(), async ({ offset, pageSize }) => ({
  items: tasks.slice(offset, offset + pageSize),
  total: count,
}));

let onPageDrawn = () => {};

const TaskListBench = () => {
  const { listing, isLoading } = useTaskPages(pages);
  // Without a dependency list this runs after each commit of the component, when the rows are in
  // the DOM but not yet painted.
  useLayoutEffect(() => {
    if (!isLoading) onPageDrawn();
  });
  return (
    <ThemeProvider theme={AppTheme}>
      <Listing {...listing} islistPage />
    </ThemeProvider>
  );
};

Object.assign(globalThis, {
  bench: {
    drawn,
    loaded: () => pages.state.value.items.length,
    /** Milliseconds from the end of the list to the next page being in it. */
    addPage: () =>
      new Promise<number>((resolve) => {
        const start = performance.now();
        // Later commits call the same `resolve` again, which has no effect on a settled promise. A
        // second `addPage` replaces the callback, so wait for one before starting the next.
        onPageDrawn = () => resolve(performance.now() - start);
        pages.allowLoadMore();
        pages.handleLoadMore();
      }),
  },
});

void pages.start();
AppRegistry.registerComponent('tasks', () => TaskListBench);
AppRegistry.runApplication('tasks', { rootTag: document.getElementById('root') });
