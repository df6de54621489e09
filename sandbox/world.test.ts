// @vitest-environment node
import { expect, test } from 'vitest';
import { Worlds } from './world';

test('visits without a cookie sign nobody out', () => {
  const worlds = new Worlds(() => 'bank');
  const visit = (cookie?: string) => worlds.of({ headers: { cookie } } as never, { setHeader() {} } as never);
  // The first visit sends no cookie and gets a random id; sent back under the same name, that id
  // leads to the same world.
  const maya = `bank=${visit().id}`;
  visit(maya).owner = 'customer';
  for (let i = 0; i < 1000; i++) visit();
  expect(visit(maya).owner).toBe('customer');
});
