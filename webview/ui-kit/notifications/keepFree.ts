const placeOf = (element: Element) => element.getBoundingClientRect();

/** What the customer pressed last, and may want to press again after a failure. It may be gone for a moment, or move. */
let pressed: { control?: Element; place: DOMRect } = { place: new DOMRect() };

const placeToPress = () => (pressed.control?.isConnected ? placeOf(pressed.control) : pressed.place);

/** Moves the toasts below the places that they cover. */
function uncover(places: DOMRect[]) {
  const wrapper = document.querySelector<HTMLElement>('.toast-wrapper');
  if (!wrapper) return;
  const toasts = Array.from(wrapper.children, placeOf);
  const start = placeOf(wrapper);
  // Counted, not measured again: what has just been moved may still be measured where it was.
  let moved = 0;
  for (const { left, right, top, bottom } of places.sort((one, other) => one.top - other.top)) {
    const isCovered = toasts.some(
      (toast) => toast.left < right && toast.right > left && toast.top + moved < bottom && toast.bottom + moved > top,
    );
    const room = (window.visualViewport?.height ?? window.innerHeight) - bottom;
    if (isCovered && room > start.height) moved = bottom - start.top;
  }
  if (moved) wrapper.style.top = `${start.top + moved}px`;
}

/** A dialog stands anywhere, and the way out of it in its corner. */
const waysOut = () => Array.from(document.querySelectorAll('.close-btn, .back-btn'), placeOf);

/** For a toast that has just opened. */
export function keepFree(): void {
  uncover([...waysOut(), ...Array.from(document.querySelectorAll(':is(input, select, textarea):focus'), placeOf), placeToPress()]);
}

export function watchPlaces(): void {
  const isOnToast = (element: Element) => element.closest('.toast-wrapper') !== null;
  const notePress = ({ target }: Event) => {
    const control = target instanceof Element && target.closest('a, button, input, label');
    if (control && !isOnToast(control)) pressed = { control, place: placeOf(control) };
  };
  document.addEventListener('click', notePress, true);
  // Dialogs and drawers take the focus once they stand, and give it back to what opened them. Nobody aims at a toast that moves.
  document.addEventListener('focusin', ({ target }) => {
    const element = target as Element;
    const inUse = element.matches('a, button, input') ? [placeOf(element)] : [];
    if (!isOnToast(element)) uncover([...waysOut(), ...inUse, placeToPress()]);
  });
}
