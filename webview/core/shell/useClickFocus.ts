import { useEffect } from 'react';

/** Marks the page while a pointer leads, so that only the keyboard's focus is outlined. */
export function useClickFocus(): void {
  useEffect(() => {
    const { classList } = document.body;
    const onPointer = () => classList.add('click-focus');
    const onKey = () => classList.remove('click-focus');
    document.addEventListener('pointerdown', onPointer, true);
    document.addEventListener('keydown', onKey, true);
    return () => {
      document.removeEventListener('pointerdown', onPointer, true);
      document.removeEventListener('keydown', onKey, true);
    };
  }, []);
}
