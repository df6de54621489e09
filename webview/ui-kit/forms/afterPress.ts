let isPressed = false;
let waiting: (() => void)[] = [];

function release(): void {
  isPressed = false;
  const runs = waiting;
  waiting = [];
  runs.forEach((run) => run());
}

// Phones send the same events for a tap.
window.addEventListener('mousedown', () => (isPressed = true), true);
// After the click's own handlers: a checkbox drawn anew before them would lose its change.
window.addEventListener('click', release);
// A press that ends elsewhere than it began makes no click, and some clicks are kept from the window.
window.addEventListener('mouseup', () => setTimeout(release), true);

/**
 * Runs at once, or as soon as the press that is going on has made its click. What
 * shows up in between moves the button from under the pointer, and the click is lost.
 */
export function afterPress(run: () => void): void {
  if (isPressed) waiting.push(run);
  else run();
}

/** A form that begins anew on the press has no fields that were left. */
export function forgetWaiting(): void {
  waiting = [];
}
