export const DELETE_KEY = '<';

/** The amount after a press on the keypad. Too much stands there as it was typed: without a digit it would be another amount. */
export function pressKey(amount: string, key: string): string {
  const text = amount === '0' ? '' : amount;
  if (key === DELETE_KEY) return text.slice(0, -1) || '0';
  if (key === '.') return text.includes('.') ? amount : text ? `${text}.` : '0.';
  return !/^\d$/.test(key) || /\.\d\d$/.test(text) ? amount : text + key;
}

/** What a key of the keyboard means here. */
export function readKeyboard(key: string): string | undefined {
  if (key === 'Backspace' || key === 'Delete') return DELETE_KEY;
  if (key === ',') return '.';
  return /^[\d.]$/.test(key) ? key : undefined;
}
