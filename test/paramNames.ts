import { readdirSync, readFileSync } from 'node:fs';
import { join } from 'node:path';

const SOURCES = join(__dirname, '../src');

const DECLARED = /^(?:export )?(?:interface|type) \w*(?:Props|Params)\b[^;]*?\{$([\s\S]*?)^\}/gm;
const FIELD = /^ {2}(?:readonly )?(\w+)\??[:(]/gm;
const READ = /\w\((?:this\.|route\.)?(?:props|params), '(\w+)/g;

const captures = (text: string, pattern: RegExp) =>
  [...text.matchAll(pattern)].map((match) => match[1] ?? '');

/** Every name that some screen or widget declares among its props or params, or reads from them. */
export function paramNames(): string[] {
  const names = readdirSync(SOURCES, { recursive: true, encoding: 'utf8' })
    .filter((file) => /(?<!\.test)\.tsx?$/.test(file))
    .map((file) => readFileSync(join(SOURCES, file), 'utf8'))
    .flatMap((text) => [...captures(captures(text, DECLARED).join('\n'), FIELD), ...captures(text, READ)]);
  return [...new Set(names)];
}
