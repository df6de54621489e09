import type { MouseEvent } from 'react';

let last = { pointerType: '', timeStamp: 0 };
window.addEventListener('pointerdown', ({ pointerType, timeStamp }) => (last = { pointerType, timeStamp }), true);

/**
 * Whether a finger has pressed, and no key, whose clicks aren't counted. Clicks in Safari say so from version 18.4 on;
 * before, the touch ahead of them does.
 */
export const isTap = ({ nativeEvent }: MouseEvent): boolean =>
  nativeEvent.detail > 0 && ((nativeEvent as Partial<PointerEvent>).pointerType ?? last.pointerType) === 'touch';

/** When a press began. A busy phone hands its click over much later. */
export const pressedAt = (event: MouseEvent): number => (isTap(event) ? last.timeStamp : performance.now());
