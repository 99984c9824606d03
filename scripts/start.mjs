// Serves the app in a browser, with the stand-in host and sample data.
import { createRequire } from 'node:module';
import { install } from './lib/install.mjs';

install();

const { pages, root } = await import('./lib/pages.mjs');
const require = createRequire(import.meta.url);
const { loadConfig, runServer } = require('metro');

const port = Number(process.env.PORT ?? 8081);
const config = await loadConfig({ cwd: root, port });

const bundle = '/dev/web/phone.bundle?platform=web&dev=true&minify=false&lazy=false';

config.server.enhanceMiddleware = (metro) => (request, response, next) => {
  if (request.url.startsWith('/phone.js')) request.url = bundle;
  pages(request, response, () => metro(request, response, next));
};

try {
  await runServer(config, { host: 'localhost', port });
} catch (error) {
  if (error.code !== 'EADDRINUSE') throw error;
  console.error(`Port ${port} is taken. Name a free one: PORT=${port + 1} npm start`);
  process.exit(1);
}
// The first page would stay white while the app is being built.
await fetch(`http://localhost:${port}/phone.js`).then((answer) => answer.text());
console.log(`\nThe app runs at http://localhost:${port}/ (the phone alone: /phone.html)\n`);
