/*
 * Runs the bundle's search for async functions on a small script in a separate Node process and
 * compares the line numbers it prints.
 */
import { execFileSync } from 'node:child_process';
import path from 'node:path';

/** The bundle's check is a module for Node itself, which the test runner cannot load. */
function linesWithAsync(script: string[]): number[] {
  const program = `
    import { findAsyncFunctions } from './scripts/lib/findAsyncFunctions.mjs';
    console.log(JSON.stringify(findAsyncFunctions(process.argv[1]).map(({ line }) => line)));
  `;
  // After `-e` the joined script is the first argument, hence `process.argv[1]`.
  const printed = execFileSync(process.execPath, ['--input-type=module', '-e', program, script.join('\n')], {
    cwd: path.join(__dirname, '..'),
    encoding: 'utf8',
  });
  return (JSON.parse(printed) as number[]).sort((a, b) => a - b);
}

test('the bundle finds every form of an async function, and not the mere word', () => {
  // Each entry is one line: the first five hold an async function each, the sixth has the word
  // only as a key, a text, a call, a property and a pattern.
  const script = [
    '__d(function(){return[,async({a})=>{await a}]});',
    'async function load(){}',
    'x={async load(){}};',
    'class A{static async*load(){}}',
    'function f(a=async b=>b){}',
    'x={async:true,text:"async () => {}"};async(x);x.async=/async function/;',
  ];
  expect(linesWithAsync(script)).toEqual([1, 2, 3, 4, 5]);
});
