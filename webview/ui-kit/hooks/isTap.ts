import type { MouseEvent } from 'react';

let lastPointer = '';
window.addEventListener('pointerdown', ({ pointerType }) => (lastPointer = pointerType), true);

/** Whether a finger has pressed. Clicks in Safari say so from version 18.4 on; before, the touch ahead of them does. */
export const isTap = ({ nativeEvent }: MouseEvent): boolean =>
  ((nativeEvent as Partial<PointerEvent>).pointerType ?? lastPointer) === 'touch';
