// Builds what the host app loads on a phone: the Android bundle, then its bytecode, and a source map of each.
import { execFileSync } from 'node:child_process';
import fs from 'node:fs';
import { createRequire } from 'node:module';
import path from 'node:path';
import { findAsyncFunctions } from './lib/findAsyncFunctions.mjs';
import { root } from './lib/pages.mjs';

const require = createRequire(import.meta.url);
const { loadConfig, runBuild } = require('metro');
const { Consumer, composeSourceMaps } = require('metro-source-map');

const folder = path.join(root, 'build/android');
const script = path.join(folder, 'zub.android.js');
const bytecode = path.join(folder, 'zub.android.bundle');
// Clears the folder first, so that a run that stops early cannot leave the bytecode or map of an
// older build behind.
fs.rmSync(folder, { recursive: true, force: true });
fs.mkdirSync(folder, { recursive: true });

const stray = new Set();
const config = await loadConfig({ cwd: root });
config.reporter = { update() {} };
const { createModuleIdFactory } = config.serializer;
// The bundler asks for an id for each module it puts in the bundle, which makes this the place to
// see their paths. The ids themselves pass through unchanged. `dev/web/phone.ts` would be noted as
// stray, `src/analytics/EventHandler.ts` would not.
config.serializer.createModuleIdFactory = () => {
  const idOf = createModuleIdFactory();
  return (file) => {
    const place = path.relative(root, file);
    if (/^(dev|test|e2e|release)[\\/]/.test(place)) stray.add(place);
    return idOf(file);
  };
};
const built = await runBuild(config, {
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

// The map is read on other machines than the one that made it.
const scriptMap = JSON.parse(built.map);
// Absolute paths become relative to the root, with forward slashes on Windows too; other names
// stay as they are.
scriptMap.sources = scriptMap.sources.map((file) =>
  path.isAbsolute(file) ? path.relative(root, file).replaceAll(path.sep, '/') : file,
);
fs.writeFileSync(`${script}.map`, JSON.stringify(scriptMap));

// The pinned compiler turns `async ({ a }) => { await … }` into a function that does not wait.
const leftOver = findAsyncFunctions(built.code);
if (leftOver.length > 0) {
  // Positions in the minified script mean little to a reader, so the map turns them into source
  // file and line. Code without a source keeps its place in the script.
  const origins = new Consumer(scriptMap);
  const places = leftOver.map((place) => {
    const { source, line } = origins.originalPositionFor(place);
    return source ? `${source}:${line}` : `${path.basename(script)}:${place.line}:${place.column}`;
  });
  console.error(`Babel has left async functions, which the compiler may break:\n${places.join('\n')}`);
  process.exit(1);
}

const systems = { linux: 'linux64-bin', darwin: 'osx-bin', win32: 'win64-bin' };
/**
 * The package holds one folder of executables for each system, so the path starts at its
 * `package.json` and goes on by platform.
 */
const compiler = path.join(
  path.dirname(require.resolve('hermes-compiler/package.json')),
  'hermesc',
  systems[process.platform],
  process.platform === 'win32' ? 'hermesc.exe' : 'hermesc',
);
// Throws when the compiler exits with a failure, so the steps below run only once the bytecode and
// its map are written.
execFileSync(compiler, ['-O', '-w', '-emit-binary', '-output-source-map', '-out', bytecode, script], {
  stdio: 'inherit',
});
// The compiler's own map leads only as far as the script.
const compilerMap = JSON.parse(fs.readFileSync(`${bytecode}.map`, 'utf8'));
// The order matters: the script's map comes first, the compiler's second. The result leads from a
// bytecode position through the script to the source, and replaces the compiler's map under the
// same name.
fs.writeFileSync(`${bytecode}.map`, JSON.stringify(composeSourceMaps([scriptMap, compilerMap])));

const size = (file) => `${(fs.statSync(file).size / 1024 / 1024).toFixed(2)} MB`;
console.log(`Android bundle ${size(script)}, bytecode ${size(bytecode)}: ${path.relative(root, bytecode)}`);
console.log(`Its source map, to be kept with the release: ${path.relative(root, bytecode)}.map`);
