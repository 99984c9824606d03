/**
 * Copies the icon shapes that the app draws from the icon package into a source file,
 * so that the phone's bundle carries only these. Run it after naming a new shape.
 */
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

const shapes = createRequire(import.meta.url)('@mdi/js');
const folder = path.join(path.dirname(fileURLToPath(import.meta.url)), '../src/constants/icons');

const used = ['drawings.ts', 'pictures.ts']
  .flatMap((file) => fs.readFileSync(path.join(folder, file), 'utf8').match(/\bpaths\.mdi\w+/g) ?? [])
  .map((name) => name.slice('paths.'.length));
const names = [...new Set(used)].sort();

const unknown = names.filter((name) => !shapes[name]);
if (unknown.length > 0) {
  console.error(`The icon package has no ${unknown.join(', ')}`);
  process.exit(1);
}

const lines = names.map((name) => `export const ${name} =\n  '${shapes[name]}';\n`);
fs.writeFileSync(path.join(folder, 'paths.ts'), `// Written by scripts/icons.mjs\n${lines.join('')}`);
