/**
 * A name written from right to left, closed in itself: open, it would draw the numbers beside it to its other side, and
 * "$10.00" would read "10.00$".
 */
export const isolate = (name: string): string => (/[\u0590-\u08ff\ufb1d-\ufefc]/.test(name) ? `\u2068${name}\u2069` : name);
