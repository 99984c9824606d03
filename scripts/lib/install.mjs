/*
 * Checks the Node.js version, then runs `npm ci` if the installed packages are older than the lock
 * file.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..');

/**
 * A missing file gives 0, which makes it older than any that exists.
 */
const changed = (file) => fs.statSync(path.join(root, file), { throwIfNoEntry: false })?.mtimeMs ?? 0;

/** Installs the packages when there are none or the lock file is newer than them. */
export const install = () => {
  const [major, minor, patch] = process.versions.node.split('.').map(Number);
  // Joins the version into one number: 20.19.4 gives (20 * 1000 + 19) * 1000 + 4 = 20019004.
  if ((major * 1000 + minor) * 1000 + patch < 20_019_004) {
    console.error(`Node.js 20.19.4 or later is needed; this is ${process.version}.`);
    process.exit(1);
  }
  if (changed('node_modules/.package-lock.json') >= changed('package-lock.json')) return;
  console.log('Installing packages…');
  const { status } = spawnSync('npm', ['ci', '--no-progress'], {
    cwd: root,
    stdio: 'inherit',
    shell: process.platform === 'win32',
  });
  if (status !== 0) process.exit(status ?? 1);
  const now = new Date();
  // Marks the packages as newer than the lock file, so that the next call returns early.
  fs.utimesSync(path.join(root, 'node_modules/.package-lock.json'), now, now);
};
