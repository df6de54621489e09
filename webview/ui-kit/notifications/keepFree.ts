/** Where the customer pressed last, and may want to press again after a failure. What stood there may be gone for a moment. */
let pressed = new DOMRect();

const placeOf = (element: Element) => element.getBoundingClientRect();

/** Moves the toasts below the places that they cover. */
function uncover(places: DOMRect[]) {
  const wrapper = document.querySelector<HTMLElement>('.toast-wrapper');
  for (const { left, right, top, bottom } of places.sort((one, other) => one.top - other.top)) {
    const isCovered = Array.from(wrapper?.children ?? [], placeOf).some(
      (toast) => toast.left < right && toast.right > left && toast.top < bottom && toast.bottom > top,
    );
    const room = (window.visualViewport?.height ?? window.innerHeight) - bottom;
    if (isCovered && room > wrapper!.offsetHeight) wrapper!.style.top = `${bottom}px`;
  }
}

/** A dialog stands anywhere, and the way out of it in its corner. */
const waysOut = () => Array.from(document.querySelectorAll('.close-btn, .back-btn'), placeOf);

/** For a toast that has just opened. */
export function keepFree(): void {
  uncover([...waysOut(), ...Array.from(document.querySelectorAll(':is(input, select, textarea):focus'), placeOf), pressed]);
}

export function watchPlaces(): void {
  const isOnToast = (element: Element) => element.closest('.toast-wrapper') !== null;
  const notePress = ({ target }: Event) => {
    const control = target instanceof Element && target.closest('a, button, input, label');
    if (control && !isOnToast(control)) pressed = placeOf(control);
  };
  document.addEventListener('click', notePress, true);
  // Dialogs and drawers take the focus once they stand. Nobody aims at a toast that moves.
  document.addEventListener('focusin', ({ target }) => isOnToast(target as Element) || uncover(waysOut()));
}
