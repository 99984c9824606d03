/*
 * Finds an executable Chromium-based browser, and brings one if the machine has none. The search
 * goes from cheap to costly: a path named in the environment, the usual places, Playwright's own
 * download, then a Debian package or a new download. Each step gives a path or undefined, and the
 * first path ends the search. If nothing usable comes out, the process exits with status 1.
 */
import { spawnSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import os from 'node:os';
import path from 'node:path';

const require = createRequire(import.meta.url);

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];

/**
 * Combines each folder with each file, folder by folder, so earlier folders win. Empty entries are
 * dropped, such as a Windows variable that is not set.
 */
const inEach = (folders, files) =>
  folders.filter(Boolean).flatMap((folder) => files.map((file) => path.join(folder, file)));

/** Installers on these systems leave PATH alone. */
const usualPlaces = () => {
  const { LOCALAPPDATA, PROGRAMFILES, 'PROGRAMFILES(X86)': programFiles32 } = process.env;
  if (process.platform === 'darwin') {
    return inEach(
      ['/Applications', path.join(os.homedir(), 'Applications')],
      ['Google Chrome', 'Chromium', 'Microsoft Edge'].map((name) => `${name}.app/Contents/MacOS/${name}`),
    );
  }
  if (process.platform === 'win32') {
    return inEach(
      [PROGRAMFILES, programFiles32, LOCALAPPDATA],
      [
        'Google/Chrome/Application/chrome.exe',
        'Chromium/Application/chrome.exe',
        'Microsoft/Edge/Application/msedge.exe',
      ],
    );
  }
  return [];
};

const installed = () =>
  [...inEach((process.env.PATH ?? '').split(path.delimiter), names), ...usualPlaces()].find((file) =>
    fs.existsSync(file),
  );

const downloaded = () => {
  const file = require('playwright-core').chromium.executablePath();
  return fs.existsSync(file) ? file : undefined;
};

/**
 * The exit status is not looked at here: callers search for the browser again afterwards, and that
 * decides. The variable keeps apt from asking questions.
 */
const run = (command, args) =>
  spawnSync(command, args, { stdio: 'inherit', env: { ...process.env, DEBIAN_FRONTEND: 'noninteractive' } });

const installDebianPackage = () => {
  // apt needs root, and `getuid` does not exist on Windows, where the comparison also ends this
  // step.
  if (process.getuid?.() !== 0 || !fs.existsSync('/etc/debian_version')) return undefined;
  console.log('Installing Chromium…');
  run('apt-get', ['update']);
  run('apt-get', ['install', '-y', '--no-install-recommends', 'chromium']);
  return installed();
};

const download = () => {
  console.log('Downloading Chromium…');
  const driver = path.dirname(require.resolve('playwright-core/package.json'));
  run(process.execPath, [path.join(driver, 'cli.js'), 'install', '--no-shell', 'chromium']);
  return downloaded();
};

/** The browser for the journeys: CHROMIUM_PATH, else one that this machine has, else one that is brought now. */
export const findChromium = () => {
  const given = process.env.CHROMIUM_PATH;
  // An empty CHROMIUM_PATH counts as unset. A path that is given but does not exist is not
  // replaced by another browser: it fails the check below and is named in the message.
  const found = given || installed() || downloaded() || installDebianPackage() || download();
  if (found && fs.existsSync(found)) return found;
  console.error(
    `No browser found${given ? ` at ${given}` : ', and none could be brought'}. Install Chromium, or name one in CHROMIUM_PATH.`,
  );
  process.exit(1);
};
