// Everything that must hold, in the order in which a fault shows soonest.
import { spawnSync } from 'node:child_process';
import { findChromium } from './lib/chromium.mjs';
import { install } from './lib/install.mjs';

install();
// Before the checks: nobody should wait through all of them to learn that the last one cannot run.
process.env.CHROMIUM_PATH = findChromium();

for (const script of ['check', 'unit', 'bundle', 'release', 'e2e']) {
  console.log(`\n> ${script}`);
  const { status } = spawnSync('npm', ['run', '--silent', script], {
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
}
