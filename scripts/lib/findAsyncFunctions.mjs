import { createRequire } from 'node:module';

const { parse } = createRequire(import.meta.url)('@babel/parser');

/** Where a script's `async` functions, arrows and methods begin, as `{ line, column }`. */
export function findAsyncFunctions(code) {
  const places = [];
  const open = [parse(code, { attachComment: false }).program];
  while (open.length > 0) {
    const node = open.pop();
    if (node.async === true) places.push(node.loc.start);
    for (const value of Object.values(node)) {
      for (const child of Array.isArray(value) ? value : [value]) {
        if (typeof child?.type === 'string') open.push(child);
      }
    }
  }
  return places;
}
