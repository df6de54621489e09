import { digitsOf } from './contact';

const NUMBER = String.raw`\d{1,3}(?:[\s'\u2019]\d{3})+(?:[.,]\d+)?(?!\d)|[\d.,]*\d`;
const behindDollar = new RegExp(String.raw`\$\s*[-\u2212\u2013]?\s*(${NUMBER})`);
const firstNumber = new RegExp(`(${NUMBER})`);

/** As some servers write ten million and more: "1.25E7". */
const scientific = /^\s*-?\d+(?:\.\d+)?E[+-]?\d+\s*$/i;

/**
 * The amount that somebody else has written: what stands behind "$", else the first number. A comma before the last
 * two digits stands before cents, and a debt has a minus or stands in parentheses.
 */
export function readAmount(text: string): number | undefined {
  if (scientific.test(text)) return Number(text);
  const match = behindDollar.exec(text) ?? firstNumber.exec(text);
  if (!match) return undefined;
  const [, written = ''] = match;
  const end = match.index + match[0].length;
  const before = text.slice(0, end - written.length);
  const isDebt = /(?:^\s*[-\u2212\u2013]\s*|[-\u2212\u2013])\$?$/.test(before) || (/\(\$?$/.test(before) && text[end] === ')');
  const [, whole = written, cents = ''] = /^(.*),(\d{1,2})$/.exec(written) ?? /^([^.]*)\.(\d+)$/.exec(written) ?? [];
  const amount = Number(`${digitsOf(whole)}.${cents}`);
  return isDebt ? -amount : amount;
}
