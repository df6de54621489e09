import { useEffect } from 'react';

const pressable = 'button, a[href], summary, [type="checkbox"], [type="radio"]';

/**
 * Marks the page while a pointer leads, so that only the keyboard's focus is outlined. Apple's browsers don't focus
 * what was pressed: it has the focus here all the same, since dialogs and drawers lead back to it.
 */
export function useClickFocus(): void {
  useEffect(() => {
    const { classList } = document.body;
    let pressed: HTMLElement | null = null;
    // What prevents the press, as the options below a text field do, wants the focus to stay.
    const onPress = (event: MouseEvent) => {
      pressed = event.defaultPrevented ? null : (event.target as Element).closest<HTMLElement>(pressable);
    };
    const onRelease = ({ target }: MouseEvent) => {
      if (pressed?.contains(target as Element) && pressed !== document.activeElement) pressed.focus({ preventScroll: true });
      pressed = null;
    };
    const onPointer = () => classList.add('click-focus');
    const onKey = () => classList.remove('click-focus');
    document.addEventListener('pointerdown', onPointer, true);
    document.addEventListener('keydown', onKey, true);
    document.addEventListener('mousedown', onPress);
    // Before the click, which may open what reads the focus.
    document.addEventListener('mouseup', onRelease);
    return () => {
      document.removeEventListener('pointerdown', onPointer, true);
      document.removeEventListener('keydown', onKey, true);
      document.removeEventListener('mousedown', onPress);
      document.removeEventListener('mouseup', onRelease);
    };
  }, []);
}
