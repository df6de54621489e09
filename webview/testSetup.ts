import { BroadcastChannel, MessageChannel } from 'node:worker_threads';
import { cleanup, configure, getConfig } from '@testing-library/react';
import { afterEach, vi } from 'vitest';

// What a test waits for may take its time on a busy machine; only a failure waits this long.
const patience = { timeout: 15_000 };
const { asyncWrapper } = getConfig();
// Kept before a test puts a clock of its own in its place.
const nextTurn = setImmediate;
configure({
  asyncUtilTimeout: patience.timeout,
  // After a press, a test goes on once React has drawn what follows from it and run its effects, each in a turn of
  // its own. The library itself waits for a timer, which comes first where drawing takes long.
  asyncWrapper: (press) =>
    asyncWrapper(async () => {
      const result = await press();
      for (let turn = 0; turn < 10; turn++) await new Promise((resolve) => nextTurn(resolve));
      return result;
    }),
});
const waitFor = vi.waitFor;
vi.waitFor = (check, options) => waitFor(check, options ?? patience);

/** Reaches the windows of this test alone: the engine's own channels lead to the tests in other threads, too. */
const own = `${Math.random()}`;
class OwnBroadcastChannel extends BroadcastChannel {
  constructor(name: string) {
    super(own + name);
  }
}
// Browsers have both, the test page has neither.
Object.assign(globalThis, { BroadcastChannel: OwnBroadcastChannel, MessageChannel });

// Components find the page global that the host page makes in a browser.
if (typeof window !== 'undefined') window.velto ??= { extensions: [] };

// The sanitiser asks nodes for their name through `Node`, where only browsers know it.
if (typeof window !== 'undefined') {
  Object.defineProperty(Node.prototype, 'nodeName', {
    configurable: true,
    get(this: Node) {
      let prototype = Object.getPrototypeOf(this);
      while (prototype !== Node.prototype && !Object.hasOwn(prototype, 'nodeName')) prototype = Object.getPrototypeOf(prototype);
      return prototype === Node.prototype ? '' : Reflect.get(prototype, 'nodeName', this);
    },
  });
}

afterEach(() => {
  cleanup();
  if (typeof window === 'undefined') return;
  window.localStorage.clear();
  window.sessionStorage.clear();
});
