// Builds the browser bundle and runs the journeys on it. Further words go to the test runner.
import { spawn } from 'node:child_process';
import { createRequire } from 'node:module';
import { buildWeb, serveWeb } from './lib/buildWeb.mjs';
import { findChromium } from './lib/chromium.mjs';
import { root } from './lib/pages.mjs';

const require = createRequire(import.meta.url);
const words = process.argv.slice(2);
const chromium = findChromium();
if (!words.includes('--no-build')) await buildWeb('dev/web/phone.ts', 'phone.js');
const server = await serveWeb();

// The server lives in this process, so the tests run in another one.

const tests = spawn(
  process.execPath,
  [
    require.resolve('jest/bin/jest'),
    '--config',
    'e2e/jest.config.js',
    ...words.filter((word) => word !== '--no-build'),
  ],
  { cwd: root, stdio: 'inherit', env: { ...process.env, APP_URL: server.url, CHROMIUM_PATH: chromium } },
);
tests.on('exit', (status) => process.exit(status ?? 1));
