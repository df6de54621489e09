export const DELETE_KEY = '<';

/** The amount after a press on the keypad; what would break a rule changes nothing. */
export function pressKey(amount: string, key: string, maximum: number): string {
  const text = amount === '0' ? '' : amount;
  if (key === DELETE_KEY) return text.slice(0, -1) || '0';
  if (key === '.') return text.includes('.') ? amount : text ? `${text}.` : '0.';
  if (!/^\d$/.test(key) || /\.\d\d$/.test(text)) return amount;
  const next = text + key;
  return Number(next) > maximum ? amount : next;
}

/** What a key of the keyboard means here. */
export function readKeyboard(key: string): string | undefined {
  if (key === 'Backspace' || key === 'Delete') return DELETE_KEY;
  if (key === ',') return '.';
  return /^[\d.]$/.test(key) ? key : undefined;
}
