// Measures the start: time to the dashboard against a page that draws one text, and how much code runs for it.
// `node scripts/bench.mjs --modules` also names the modules that have run.
import path from 'node:path';
import { chromium } from 'playwright-core';
import { buildWeb, serveWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/chromium.mjs';
import { root } from './lib/pages.mjs';

const RUNS = 15;
/** The sample agent's name: it shows when the dashboard has loaded. */
const HOME = 'Asha Nair';

const ownModules = new Map();
const countModules = (config) => {
  const { createModuleIdFactory } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const idOf = createModuleIdFactory();
    return (file) => {
      const id = idOf(file);
      const place = path.relative(root, file);
      if (place.startsWith('src')) ownModules.set(id, place);
      return id;
    };
  };
  return config;
};

await buildWeb('dev/web/phone.ts', 'phone.js', countModules);
await buildWeb('dev/web/oneTextPage.ts', 'oneText.js');

const server = await serveWeb();
const browser = await chromium.launch({
  executablePath: findChromium(),
  chromiumSandbox: process.getuid?.() !== 0,
});

const open = async ({ script, query = '', text }, before = async () => {}) => {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 } });
  // As on every start but the first: the question whether the agent may be tracked is answered.
  await context.addInitScript(() => localStorage.setItem('zub/@global/LOCATION_TRACTING_CONSENT', '"true"'));
  const page = await context.newPage();
  await page.route('**/phone.js', (route) => route.continue({ url: `${server.url}/${script}` }));
  await before(page);
  await page.goto(`${server.url}/phone.html?latency=0${query}`, { waitUntil: 'commit' });
  const time = await page.evaluate(
    (wanted) =>
      new Promise((resolve) => {
        const look = () => {
          if (document.body?.textContent.includes(wanted)) resolve(performance.now());
          else requestAnimationFrame(look);
        };
        look();
      }),
    text,
  );
  return { page, time, close: () => context.close() };
};

const PAGES = {
  text: { script: 'oneText.js', text: 'Ready' },
  // A browser reads the whole script before it starts, which a phone with bytecode does not.
  sameBundle: { script: 'phone.js', query: '&oneText', text: 'Ready' },
  app: { script: 'phone.js', text: HOME },
};

const times = { text: [], sameBundle: [], app: [] };
for (let run = 0; run < RUNS; run += 1) {
  for (const [name, page] of Object.entries(PAGES)) {
    const { time, close } = await open(page);
    times[name].push(time);
    await close();
  }
}
const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

// Each module is a function in the bundle; the browser tells which of them were called.
let session;
const { close } = await open(PAGES.app, async (page) => {
  session = await page.context().newCDPSession(page);
  await session.send('Profiler.enable');
  await session.send('Profiler.startPreciseCoverage', { callCount: true, detailed: false });
});
const { result } = await session.send('Profiler.takePreciseCoverage');
const bundle = result.find(({ url }) => url.includes('phone.js'));
const source = await (await fetch(`${server.url}/phone.js`)).text();
const modulesRun = bundle.functions.flatMap(({ ranges: [{ count, startOffset, endOffset }] }) => {
  const id = /^,(\d+)[,)]/.exec(source.slice(endOffset, endOffset + 12))?.[1];
  return (count > 0 && source.endsWith('__d(', startOffset) && ownModules.get(Number(id))) || [];
});
await close();
await browser.close();
server.close();

const app = median(times.app);
const against = (name) =>
  `${median(times[name]).toFixed(0)} ms; ratio ${(app / median(times[name])).toFixed(2)}`;
console.log(`Start to the dashboard: ${app.toFixed(0)} ms`);
console.log(`A page with one text: ${against('text')}`);
console.log(`The same bundle drawing one text: ${against('sameBundle')}`);
console.log(`Modules of ours that have run by then: ${modulesRun.length} of ${ownModules.size}`);
if (process.argv.includes('--modules')) console.log(modulesRun.toSorted().join('\n'));
process.exit(0);
