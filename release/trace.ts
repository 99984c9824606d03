import { execFileSync } from 'node:child_process';
import path from 'node:path';

export const builtFile = (name: string): string => path.join(__dirname, '../build/android', name);

/** A stack of the script or the bytecode with its places in the source, by the tool that traces a crash report. */
export const trace = (stack: string, of: 'zub.android.js' | 'zub.android.bundle'): string =>
  execFileSync(process.execPath, [require.resolve('metro-symbolicate'), builtFile(`${of}.map`)], {
    input: stack,
    encoding: 'utf8',
  });
