import fs from 'node:fs';
import path from 'node:path';

const names = ['chromium', 'chromium-browser', 'google-chrome', 'google-chrome-stable', 'chrome.exe'];

/** The browser for the journeys: CHROMIUM_PATH, else the first one on PATH. */
export const findChromium = () => {
  const given = process.env.CHROMIUM_PATH;
  const found =
    given ||
    (process.env.PATH ?? '')
      .split(path.delimiter)
      .flatMap((folder) => names.map((name) => path.join(folder, name)))
      .find((file) => fs.existsSync(file));
  if (found && fs.existsSync(found)) return found;
  console.error(
    `No browser found${given ? ` at ${given}` : ''}. Install Chromium, or name one in CHROMIUM_PATH.`,
  );
  process.exit(1);
};
