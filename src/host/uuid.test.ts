/*
 * Checks that 100 ids differ and that each has the version 4 layout.
 */
import { uuidV4 } from './uuid';

test('each id is new and marked as a random one', () => {
  const ids = Array.from({ length: 100 }, uuidV4);
  expect(new Set(ids).size).toBe(100);
  for (const id of ids) {
    expect(id).toMatch(/^[0-9a-f]{8}-[0-9a-f]{4}-4[0-9a-f]{3}-[89ab][0-9a-f]{3}-[0-9a-f]{12}$/);
  }
});
