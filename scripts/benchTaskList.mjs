// Measures the task list with few and with many tasks: rows mounted, time for a page, rows drawn again.
import { chromium } from 'playwright-core';
import { buildWeb, serveWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/chromium.mjs';

/**
 * Odd, so the median is a run that was measured: index floor(5 / 2) = 2 of the five sorted values.
 */
const RUNS = 5;
const PAGE_SIZE = 15;

await buildWeb('dev/web/taskListBench.tsx', 'taskListBench.js');
const server = await serveWeb();
const browser = await chromium.launch({
  executablePath: findChromium(),
  chromiumSandbox: process.getuid?.() !== 0,
});

const measure = async (count) => {
  const page = await browser.newPage({ viewport: { width: 360, height: 800 } });
  await page.route('**/phone.js', (route) => route.continue({ url: `${server.url}/taskListBench.js` }));
  await page.goto(`${server.url}/phone.html?tasks=${count}`);
  // Shops count from 0, so `Shop 14` on the screen means that the first page has been drawn to its
  // end.
  await page.getByText(`Shop ${PAGE_SIZE - 1}`).waitFor();
  // Forgets the rows drawn while loading, so that `drawn` later holds only those caused by the
  // press and the added pages.
  await page.evaluate(() => globalThis.bench.drawn.clear());
  await page.getByText('Shop 0').click();

  // The list draws its further rows by timers: the pages that count are added when it has come to rest.
  const addPage = async () => {
    await page.waitForTimeout(400);
    return page.evaluate(() => globalThis.bench.addPage());
  };
  const second = await addPage();
  // Adds pages untimed until at least `count - PAGE_SIZE` tasks are loaded, 4985 of 5000, so that
  // the page timed next is added to a nearly full list.
  await page.evaluate(async (last) => {
    while (globalThis.bench.loaded() < last) await globalThis.bench.addPage();
  }, count - PAGE_SIZE);
  const last = await addPage();
  // Only rows 0 to 14 count here: they were drawn before the clearing, so finding them in `drawn`
  // means they were drawn again.
  const drawnAgain = await page.evaluate(
    (size) => [...globalThis.bench.drawn].filter((row) => row < size).length,
    PAGE_SIZE,
  );

  // Scrolls away from the top and waits, so that the count shows what stays mounted after moving
  // through the list.
  await page.mouse.wheel(0, 2400);
  await page.waitForTimeout(800);
  const mounted = await page.getByText('A task').count();
  await page.close();
  return { second, last, mounted, drawnAgain };
};

const few = await measure(50);
const runs = [];
for (let run = 0; run < RUNS; run += 1) runs.push(await measure(5000));
await browser.close();
server.close();

const median = (name) => runs.map((run) => run[name]).toSorted((a, b) => a - b)[Math.floor(RUNS / 2)];
const [second, last] = [median('second'), median('last')];
console.log(`Task rows mounted: ${few.mounted} of 50, ${median('mounted')} of 5,000`);
console.log(
  `Adding the second page: ${second.toFixed(1)} ms; the last: ${last.toFixed(1)} ms; ratio ${(last / second).toFixed(2)}`,
);
console.log(`Rows drawn again by a press and all those pages: ${median('drawnAgain')}`);
process.exit(0);
