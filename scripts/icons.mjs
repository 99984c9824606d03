/**
 * Copies the icon shapes that the app draws from the icon package into a source file,
 * so that the phone's bundle carries only these. Run it after naming a new shape.
 */
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { root } from './lib/pages.mjs';

const require = createRequire(import.meta.url);
const shapes = require('@mdi/js');
const source = path.join(root, 'src');
const target = path.join(source, 'constants/icons/paths.ts');

const used = fs
  .readdirSync(source, { recursive: true })
  .map((file) => path.join(source, file))
  .filter((file) => /\.tsx?$/.test(file) && file !== target)
  .flatMap((file) => fs.readFileSync(file, 'utf8').match(/\bmdi[A-Z]\w+/g) ?? []);
const names = [...new Set(used)].sort();

const unknown = names.filter((name) => !shapes[name]);
if (unknown.length > 0) {
  console.error(`The icon package has no ${unknown.join(', ')}`);
  process.exit(1);
}

const lines = names.map((name) => `export const ${name} =\n  '${shapes[name]}';\n`);
fs.writeFileSync(target, `// Written by scripts/icons.mjs\n${lines.join('')}`);
execFileSync(process.execPath, [require.resolve('@biomejs/biome/bin/biome'), 'format', '--write', target]);
