const { createHash } = require('node:crypto');
const fs = require('node:fs');
const path = require('node:path');

const root = path.join(__dirname, '..');
const hashOf = (...parts) =>
  parts.reduce((hash, part) => hash.update(part).update('\0'), createHash('sha1')).digest('hex');

const tools = hashOf(
  process.version,
  ...['package-lock.json', 'babel.config.js', 'test/transform.js'].map((file) =>
    fs.readFileSync(path.join(root, file)),
  ),
);

let babel;

/**
 * Babel, with a cache key that costs less than Babel's own and doesn't name the checkout's folder: what one checkout
 * has translated serves the others.
 */
module.exports = {
  canInstrument: true,
  getCacheKey: (source, file, { instrument }) =>
    // Code that counts its coverage names its file in full.
    hashOf(
      tools,
      process.env.BABEL_ENV ?? process.env.NODE_ENV ?? '',
      instrument ? file : path.relative(root, file),
      source,
    ),
  process: (...args) => {
    babel ??= require('babel-jest').createTransformer();
    return babel.process(...args);
  },
};
