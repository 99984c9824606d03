// Measures the start: time to the dashboard against a page that draws one text, and how much code runs for it.
import path from 'node:path';
import { chromium } from 'playwright-core';
import { buildWeb, serveWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/chromium.mjs';
import { root } from './lib/pages.mjs';

const RUNS = 15;
/** The sample agent's name: it shows when the dashboard has loaded. */
const HOME = 'Asha Nair';

const ownModules = new Set();
const countModules = (config) => {
  const { createModuleIdFactory } = config.serializer;
  config.serializer.createModuleIdFactory = () => {
    const idOf = createModuleIdFactory();
    return (file) => {
      const id = idOf(file);
      if (path.relative(root, file).startsWith('src')) ownModules.add(id);
      return id;
    };
  };
  return config;
};

await buildWeb('dev/web/phone.ts', 'phone.js', countModules);
await buildWeb('dev/web/oneText.tsx', 'oneText.js');

const server = await serveWeb();
const browser = await chromium.launch({
  executablePath: findChromium(),
  chromiumSandbox: process.getuid?.() !== 0,
});

const open = async (script, text, before = async () => {}) => {
  const context = await browser.newContext({ viewport: { width: 360, height: 800 } });
  // As on every start but the first: the question whether the agent may be tracked is answered.
  await context.addInitScript(() => localStorage.setItem('zub/@global/LOCATION_TRACTING_CONSENT', '"true"'));
  const page = await context.newPage();
  await page.route('**/phone.js', (route) => route.continue({ url: `${server.url}/${script}` }));
  await before(page);
  await page.goto(`${server.url}/phone.html?latency=0`, { waitUntil: 'commit' });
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

const times = { app: [], text: [] };
for (let run = 0; run < RUNS; run += 1) {
  for (const [name, script, text] of [
    ['text', 'oneText.js', 'Ready'],
    ['app', 'phone.js', HOME],
  ]) {
    const { time, close } = await open(script, text);
    times[name].push(time);
    await close();
  }
}
const median = (values) => values.toSorted((a, b) => a - b)[Math.floor(values.length / 2)];

// Each module is a function in the bundle; the browser tells which of them were called.
let session;
const { close } = await open('phone.js', HOME, async (page) => {
  session = await page.context().newCDPSession(page);
  await session.send('Profiler.enable');
  await session.send('Profiler.startPreciseCoverage', { callCount: true, detailed: false });
});
const { result } = await session.send('Profiler.takePreciseCoverage');
const bundle = result.find(({ url }) => url.includes('phone.js'));
const source = await (await fetch(`${server.url}/phone.js`)).text();
const modulesRun = bundle.functions.filter(({ ranges: [{ count, startOffset, endOffset }] }) => {
  const id = /^,(\d+)[,)]/.exec(source.slice(endOffset, endOffset + 12))?.[1];
  return count > 0 && source.endsWith('__d(', startOffset) && ownModules.has(Number(id));
}).length;
await close();
await browser.close();
server.close();

const app = median(times.app);
const text = median(times.text);
console.log(
  `Start to the dashboard: ${app.toFixed(0)} ms; a page with one text: ${text.toFixed(0)} ms; ratio ${(app / text).toFixed(2)}`,
);
console.log(`Modules of ours that have run by then: ${modulesRun} of ${ownModules.size}`);
process.exit(0);
