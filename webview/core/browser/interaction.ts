import type { KeyboardEvent as ReactKeyboardEvent, MouseEvent, SyntheticEvent } from 'react';
import { emotion } from '@/core/theme/emotion';

/** Matches white space at the start or the end of a text. */
export const edgeWhitespacePattern = /^\s+|\s+$/;

export const pointerCursorClass = emotion.css({ cursor: 'pointer' });

type KeyEvent = Pick<KeyboardEvent, 'key' | 'preventDefault'> & { keyCode?: number };

const FORM_FIELDS = 'input, select, textarea';

export function focusFirstElement(container: Element | null | undefined, formFieldsOnly = false): void {
  const selector = formFieldsOnly
    ? `${FORM_FIELDS}, button[aria-haspopup="listbox"]`
    : `button, [href], ${FORM_FIELDS}, [tabindex]:not([tabindex="-1"])`;
  container?.querySelector<HTMLElement>(selector)?.focus();
}

export function onEnterKey<Event extends KeyEvent>(event: Event, handler: (event: Event) => void): void {
  if (event.key === 'Enter' || event.keyCode === 13) handler(event);
}

/** Enter and Space, as on a button. */
export function onActivationKey<Event extends KeyEvent>(event: Event, handler?: (event: Event) => void): void {
  const isActivation = ['Enter', ' ', 'Spacebar'].includes(event.key) || event.keyCode === 13 || event.keyCode === 32;
  if (!isActivation || !handler) return;
  event.preventDefault();
  handler(event);
}

/** Properties that let any element act as a button; without a handler only the class. */
export function getClickableProps(handler?: (event: SyntheticEvent) => void, className = '') {
  if (!handler) return { className };
  return {
    className: `${pointerCursorClass} ${className}`.trim(),
    tabIndex: 0,
    onClick: (event: MouseEvent) => handler(event),
    onKeyPress: (event: ReactKeyboardEvent) => onActivationKey(event, handler),
  };
}

/** Scrolls just far enough to show the element, and not at all when it is entirely visible. */
export function scrollIntoViewIfNeeded(element: Element | null | undefined): void {
  element?.scrollIntoView({ behavior: 'smooth', block: 'nearest', inline: 'nearest' });
}
