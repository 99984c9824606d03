/*
 * Bundles an entry file for the browser into `build/web` and serves that folder over HTTP. A
 * request goes first to the preview's fixed pages; what they pass on is looked up among the
 * bundles. A bundle is read anew at each request, so it may be built before or after the server
 * starts.
 */
import fs from 'node:fs';
import http from 'node:http';
import { createRequire } from 'node:module';
import path from 'node:path';
import { pages, root } from './pages.mjs';

const require = createRequire(import.meta.url);
const { loadConfig, runBuild } = require('metro');

/** Builds one browser bundle for production; `change` may adapt the bundler's settings. */
export const buildWeb = async (entry, name, change = (config) => config) => {
  const config = change(await loadConfig({ cwd: root }));
  config.reporter = { update() {} };
  const out = path.join(root, 'build/web', name);
  fs.mkdirSync(path.dirname(out), { recursive: true });
  await runBuild(config, { entry, platform: 'web', dev: false, minify: true, out, sourceMap: false });
  return out;
};

/** Serves the built bundles and the preview's pages on a free port of this machine. */
export const serveWeb = async () => {
  const server = http.createServer((request, response) => {
    pages(request, response, () => {
      // Only the last part of the path counts: `/a/b/phone.js` looks for `build/web/phone.js`.
      const name = path.basename(new URL(request.url, 'http://localhost').pathname);
      const file = path.join(root, 'build/web', name);
      if (!name.endsWith('.js') || !fs.existsSync(file)) {
        response.writeHead(404).end();
        return;
      }
      response.writeHead(200, { 'Content-Type': 'text/javascript; charset=utf-8' });
      fs.createReadStream(file).pipe(response);
    });
  });
  // Port 0 lets the system choose a free one, which `address()` can tell only once the server
  // listens.
  await new Promise((resolve) => server.listen(0, '127.0.0.1', resolve));
  return { url: `http://127.0.0.1:${server.address().port}`, close: () => server.close() };
};
