/*
 * Answers requests for the preview's fixed files: a generated font stylesheet, the map library,
 * font files and a few pages. Each path is matched against a fixed form or name and read from disk
 * at each request. Whatever matches nothing, or names a missing font or page, goes to `next`, so a
 * bundler or another server can stand behind it.
 */
import fs from 'node:fs';
import path from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = path.resolve(path.dirname(fileURLToPath(import.meta.url)), '../..');

const fontFolders = { roboto: 'latin', 'noto-sans-devanagari': 'devanagari' };
const faces = [
  ['Roboto-Regular', 400],
  ['Roboto-Medium', 500],
  ['Roboto-Bold', 700],
  ['sans-serif-medium', 500],
  ['Roboto', 400],
  ['Roboto', 700],
];
/**
 * The rupee sign, U+20B9, is left out of the first range and so comes from the Devanagari font.
 * Where both ranges hold a character, such as U+200C, the face declared later wins, so
 * `devanagari` must stay second in `fontFolders`.
 */
const ranges = {
  latin: 'U+0000-08FF,U+1000-20B8,U+20BA-FFFF',
  devanagari: 'U+0900-097F,U+1CD0-1CF9,U+200C-200D,U+20B9,U+A8E0-A8FF',
};

/** The phone's font families by the names that the styles use, Hindi included. */
const fontsCss = () =>
  faces
    .flatMap(([family, weight]) =>
      Object.entries(fontFolders).map(
        ([folder, script]) =>
          `@font-face{font-family:'${family}';font-weight:${weight};src:url(/fonts/${folder}/${folder}-${script}-${weight}-normal.woff2) format('woff2');unicode-range:${ranges[script]}}`,
      ),
    )
    .join('\n');

const types = {
  '.html': 'text/html',
  '.js': 'text/javascript',
  '.mjs': 'text/javascript',
  '.css': 'text/css',
  '.woff2': 'font/woff2',
};

/** The browser preview's fixed files, as a middleware; everything else goes on to `next`. */
export const pages = (request, response, next) => {
  const name = new URL(request.url, 'http://localhost').pathname;
  const send = (body, type) => {
    response.writeHead(200, { 'Content-Type': `${type}; charset=utf-8`, 'Cache-Control': 'no-cache' });
    response.end(body);
  };
  if (name === '/fonts.css') return send(fontsCss(), 'text/css');
  const mapFile = /^\/maplibre\/(maplibre-gl(?:-worker|-shared)?\.mjs|maplibre-gl\.css)$/.exec(name)?.[1];
  if (mapFile) {
    return send(
      fs.readFileSync(path.join(root, 'node_modules/maplibre-gl/dist', mapFile)),
      types[path.extname(mapFile)],
    );
  }
  // Neither part may hold a slash, and the folder no dot, so a match stays within one font
  // package's `files`.
  const font = /^\/fonts\/([a-z-]+)\/([a-z0-9-]+\.woff2)$/.exec(name);
  const file = font
    ? path.join(root, 'node_modules/@fontsource', font[1], 'files', font[2])
    : { '/': 'index.html', '/phone.html': 'phone.html', '/panel.js': 'panel.js' }[name] &&
      path.join(root, 'dev/web', name === '/' ? 'index.html' : name);
  if (!file || !fs.existsSync(file)) return next();
  return send(fs.readFileSync(file), types[path.extname(file)]);
};
