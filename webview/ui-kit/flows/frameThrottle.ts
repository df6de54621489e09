export interface Throttled {
  (): void;
  cancel(): void;
}

/** Runs on the first call of a burst at once, and once more after the rest of it. */
export function frameThrottle(run: () => void): Throttled {
  let frame = 0;
  let isDue = false;
  const settle = () => {
    frame = 0;
    if (!isDue) return;
    isDue = false;
    run();
  };
  const call = () => {
    if (frame) {
      isDue = true;
      return;
    }
    run();
    frame = requestAnimationFrame(settle);
  };
  call.cancel = () => {
    cancelAnimationFrame(frame);
    frame = 0;
    isDue = false;
  };
  return call;
}
