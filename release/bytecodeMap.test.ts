import fs from 'node:fs';
import { builtFile, trace } from './trace';

test("addresses in the bytecode are traced to the app's source, not only to the script", () => {
  // No engine here runs the bytecode, so the stack is written as the phone's would: addresses all over the file.
  const { size } = fs.statSync(builtFile('zub.android.bundle'));
  const stack = Array.from(
    { length: 200 },
    (_, step) => `    at anonymous (address at zub.android.bundle:1:${Math.floor((size * step) / 200)})`,
  ).join('\n');

  const places = [...trace(stack, 'zub.android.bundle').matchAll(/ (src\/[^:]+):(\d+)/g)];

  expect(new Set(places.map(([, file]) => file)).size).toBeGreaterThan(10);
});
