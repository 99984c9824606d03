// Builds what the host app loads on a phone: the Android bundle, then its bytecode.
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { root } from './lib/pages.mjs';

const require = createRequire(import.meta.url);
const { loadConfig, runBuild } = require('metro');

const folder = path.join(root, 'build/android');
const script = path.join(folder, 'zub.android.js');
const bytecode = path.join(folder, 'zub.android.bundle');
fs.rmSync(folder, { recursive: true, force: true });
fs.mkdirSync(folder, { recursive: true });

const stray = new Set();
const config = await loadConfig({ cwd: root });
config.reporter = { update() {} };
const { createModuleIdFactory } = config.serializer;
config.serializer.createModuleIdFactory = () => {
  const idOf = createModuleIdFactory();
  return (file) => {
    const place = path.relative(root, file);
    if (/^(dev|test|e2e)[\\/]/.test(place)) stray.add(place);
    return idOf(file);
  };
};
await runBuild(config, {
  entry: 'index.js',
  platform: 'android',
  dev: false,
  minify: true,
  out: script,
  sourceMap: false,
});
if (stray.size > 0) {
  console.error(`The phone bundle holds files of the preview or the tests:\n${[...stray].join('\n')}`);
  process.exit(1);
}

const systems = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
const compiler = path.join(
  path.dirname(require.resolve('hermes-compiler/package.json')),
  'hermesc',
  systems[process.platform],
  process.platform === 'win32' ? 'hermesc.exe' : 'hermesc',
);
execFileSync(compiler, ['-O', '-w', '-emit-binary', '-out', bytecode, script], { stdio: 'inherit' });
const size = (file) => `${(fs.statSync(file).size / 1024 / 1024).toFixed(2)} MB`;
console.log(`Android bundle ${size(script)}, bytecode ${size(bytecode)}: ${path.relative(root, bytecode)}`);
