/*
 * Holds one ready SVG string for each toast type, plus one for closing, all cut from the same 24
 * by 24 frame.
 */
import type { ToastType } from './types';

/**
 * Strokes use currentColor, so an icon takes the text colour of the element around it.
 */
const icon = (paths: string) =>
  `<svg viewBox="0 0 24 24" width="24" height="24" fill="none" stroke="currentColor" stroke-width="2" ` +
  `stroke-linecap="round" stroke-linejoin="round" aria-hidden="true">${paths}</svg>`;

const circle = '<circle cx="12" cy="12" r="10"/>';

/** Drawn like the kit's other icons, for toasts are made without the view library. */
export const statusIcons: Record<ToastType, string> = {
  success: icon(`${circle}<path d="m9 12 2 2 4-4"/>`),
  error: icon(`${circle}<path d="M12 8v4M12 16h.01"/>`),
  info: icon(`${circle}<path d="M12 16v-4M12 8h.01"/>`),
  warning: icon('<path d="M12 3 2 20h20Z"/><path d="M12 10v4M12 17h.01"/>'),
};

export const closeIcon = icon('<path d="M18 6 6 18M6 6l12 12"/>');
